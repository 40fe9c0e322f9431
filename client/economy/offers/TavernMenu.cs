/// <summary>The inside of the tavern.</summary>
sealed class TavernMenu : Menu;
