// The best players.
sealed class HallOfFame : SingleMenu<HallOfFame> { }
