// Where players give themselves a name.
sealed class ChangeUsernameMenu : SingleMenu<ChangeUsernameMenu> { }
