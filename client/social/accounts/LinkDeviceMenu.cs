// Moves the account to another machine.
sealed class LinkDeviceMenu : SingleMenu<LinkDeviceMenu> { }
