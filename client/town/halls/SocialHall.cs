// The chat of all players, and who is online.
sealed class SocialHall : SingleMenu<SocialHall> { }
