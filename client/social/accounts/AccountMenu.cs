// What the player can do with the account.
sealed class AccountMenu : SingleMenu<AccountMenu> { }
