// All scenes of the game. The first two are loaded by their number.
public static class GameScenes
{
    public static void Add()
    {
        Scenes.Add("Splash", SplashScene.Create);
        Scenes.Add("Loading", LoadingScene.Create, LoadingScene.Prepare);
        Scenes.Add("Town", TownScene.Create, Kit.Prepare);
        Scenes.Add("ConnectToGame", ConnectToGameScene.Create);
        Scenes.Add("Game", GameScene.Create, FirstView.Prepare);
        Scenes.Add("MatchEnd", MatchEndScene.Create, MatchEndScene.Prepare);
        Scenes.Add("Introduction", IntroductionScene.Create);
        Scenes.Add("LegendRewards", LegendRewardsScene.Create, LegendRewardsScene.Prepare);
    }
}
