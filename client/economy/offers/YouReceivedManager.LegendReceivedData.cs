public sealed partial class YouReceivedManager
{
    // Greets a new legend by name, while the view closes in and follows it through the gate.
    public sealed class LegendReceivedData(Champion champion) : ThingReceivedData
    {
        /// <summary>
        /// Both count from StartShowing. The second between them is for widening the view again
        /// before the next thing in the queue may start.
        /// </summary>
        const float SecondsToGreet = 4,
            SecondsInAll = 5;

        const float CloseUpWidth = 10,
            ZoomInSpeed = 0.05f,
            ZoomOutSpeed = 0.08f;

        /// <summary>
        /// Stays null if there is no town or no walker with this legend's key; then the greeting
        /// and the zoom still run, but nothing is followed.
        /// </summary>
        TownUnit? townUnit;
        /// <summary>
        /// Drops to false at the first menu that opens, so the pop-up is closed once at most.
        /// </summary>
        bool isGreeting = true;

        float SecondsShown => Time.Real - timeStartingShowing;

        public override void StartShowing()
        {
            // Sets timeStartingShowing, from which SecondsShown counts. Without it the time would
            // run from start-up, and the showing would be over almost at once.
            base.StartShowing();
            SoundManager.PlaySoundInterface("LevelingUpTraining");
            string welcome = $"{Localization.Localize("Welcome")} {Texts.Verbatim(champion.Name)}";
            PopUpMessage.ShowMessage(welcome, AssetCache.GetProfile(champion.ChampionClass), timeToShow: SecondsToGreet);
            townUnit ??= TownUnits.instance?.townUnits.Find(walker => walker.champion.Key == champion.Key);
            TownCameraController.instance?.SetTargetScreenWidthForCamera(CloseUpWidth, ZoomInSpeed);
        }

        public override void Update()
        {
            // Comes before the camera check, so that the greeting gives way even when there is no
            // camera controller.
            GiveWay();
            if (TownCameraController.instance is not { } view)
                return;
            if (SecondsShown > SecondsToGreet)
                view.SetTargetScreenWidthForCamera(view.screenWidthInGameUnits, ZoomOutSpeed);
            if (townUnit.Exists())
                view.FollowLegend(townUnit);
        }

        // The greeting would cover the buttons of a menu that the player opens meanwhile.
        void GiveWay()
        {
            if (!isGreeting || TownController.instance?.IsAMenuShowing() != true || TownTutorialManager.IsInTownTutorial())
                return;
            isGreeting = false;
            // After 4 seconds the greeting's own time is up, and there is nothing left to close.
            if (SecondsShown < SecondsToGreet)
                PopUpMessage.instance?.CloseMenu();
        }

        public override bool IsFinishedShowing() => SecondsShown > SecondsInAll;

        public override void FinishShowing()
        {
            Log.Info("Finish showing legend");
            TownCameraController.instance?.ReturnToUsualHeight();
        }
    }
}
