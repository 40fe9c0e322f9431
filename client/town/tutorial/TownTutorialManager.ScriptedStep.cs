public sealed partial class TownTutorialManager
{
    // One step of a chapter. What it refers to is found when it is needed, since menus and lists are made while the town runs.
    public sealed class ScriptedStep
    {
        const float SecondsBetweenSearches = 0.1f,
            CloseUpWidth = 14,
            ZoomSpeed = 0.01f;

        // No limit: the message stays until it is closed.
        const float UntilClosed = int.MaxValue;

        // Names the step for whoever edits the chapter; the game does not use it.
        public string id = "";

        // In English. Its translation is found by `voiceOver`, or else by the text itself.
        public string dialogue = "";
        public string voiceOver = "";
        public PopUpMessage.EdgeToStickTo dialogueEdge = PopUpMessage.EdgeToStickTo.BOTTOM;
        public Picture? spriteToShowWithMessage;

        // What the view moves to, and how fast. Any `cameraZoom` but 0 shows less of the town around it.
        public Func<SceneObject?>? panToTransform;
        public float cameraPanSpeed = 2,
            cameraZoom;

        // Stays open during the step. Without one, the town is kept clear of menus.
        public Func<Menu?>? menuToShow;

        // The only button that works. Without one, the pop-up message has a button that leads on.
        public Func<Button?>? buttonToHit;

        // Another button for the same thing, such as the sign of a house.
        public Func<Button?>? buttonToHitAsWell;

        // Which other buttons work too, although the step doesn't ask for them.
        public Func<Button, bool>? leavesOn;

        // Each ends the step: when the player is in this menu, or when this object is active or inactive.
        public Func<SceneObject?>? transitionIfInMenu,
            transitionIfEnabled,
            transitionIfDisabled;

        // Seconds. An automatic step ends after them; otherwise the message's button appears after half of them.
        public float transitionTime = 4;
        public bool shouldAutoTransitionWithoutOkay;

        // Seconds after the step has begun.
        public float popUpMessageDelay = 0.4f,
            pointDelay = 0.6f;

        // Called every frame while the step waits, and at its beginning and end.
        public Action? checkForTransition,
            runOnEnter,
            runOnExit;

        // `None` leaves the onboarding where it is.
        public OnboardingManager.OnboardingStep stepToSet;

        // The buttons that this step has switched off.
        readonly HashSet<Button> buttonsToEnable = [];
        bool hasShownMessage;
        float searchedAt;

        public void Enter()
        {
            hasShownMessage = false;
            buttonsToEnable.Clear();
            SwitchOffOtherButtons(World.FindAll<Button>(withInactive: true));
            runOnEnter?.Invoke();
        }

        public void Update(TownTutorialManager town)
        {
            LoginConnectingOverlay.instance?.Owner.Active = false;
            KeepButtonsOff();
            if (TownCameraController.instance?.IsClearing == true)
                return; // or the herald would speak of what nobody can see yet
            if (dialogue != "" && !hasShownMessage && town.t > popUpMessageDelay)
                ShowMessage(town);
            MoveCamera();
            if (town.t > pointDelay && buttonToHit?.Invoke() is { } target)
                town.pointAtInterface.PointAtUserInterface(target.Owner, isThumb: false);
            town.t += Time.Step;
            if (IsOver(town.t))
            {
                town.Transition();
                return;
            }
            checkForTransition?.Invoke();
            if (town.currentSteps?[town.stepIndex] == this)
                KeepMenu();
        }

        // Lists make new buttons while they fill.
        void KeepButtonsOff()
        {
            foreach (var button in buttonsToEnable)
                button.Enabled = false;
            if (Time.Real - searchedAt < SecondsBetweenSearches)
                return;
            SwitchOffOtherButtons(World.FindAll<Button>());
        }

        void SwitchOffOtherButtons(List<Button> buttons)
        {
            searchedAt = Time.Real;
            var target = buttonToHit?.Invoke();
            var second = buttonToHitAsWell?.Invoke();
            foreach (var button in buttons)
                if (button != target && button != second && !IsAlwaysUsable(button) && leavesOn?.Invoke(button) != true)
                {
                    button.Enabled = false;
                    buttonsToEnable.Add(button);
                }
            SwitchOn(target);
            SwitchOn(second);
        }

        void SwitchOn(Button? button)
        {
            if (button == null)
                return;
            buttonsToEnable.Remove(button);
            button.Enabled = true;
        }

        // Whoever is told of a refusal must be able to close the message, and whoever is asked for an account to choose one.
        static bool IsAlwaysUsable(Button button) =>
            button == PopUpMessage.instance?.okayButton
            || button.Owner.FindAbove<OverlayMenu>() is { } frame
                && (frame == MessagePrompt.instance?.overlayMenu || frame == FirebaseAccountPickerMenu.instance?.overlayMenu);

        void ShowMessage(TownTutorialManager town)
        {
            hasShownMessage = true;
            dialogue = dialogue.TrimEnd('.', ' ');
            if (dialogue == "")
                return;
            if (!dialogue.EndsWith('!'))
                dialogue += ".";
            PopUpMessage.ShowMessage(
                Localization.Localize(dialogue, voiceOver),
                isAnnouncer: true,
                timeToShow: shouldAutoTransitionWithoutOkay ? transitionTime : UntilClosed,
                buttonAction: buttonToHit == null && !shouldAutoTransitionWithoutOkay ? SkipToNextButton : null,
                okayButtonShowDelay: transitionTime * 0.5f,
                edge: dialogueEdge,
                auxillarySprite: spriteToShowWithMessage
            );
            if (voiceOver != "")
                HeraldVoice.Say(voiceOver);
        }

        void MoveCamera()
        {
            if (panToTransform?.Invoke() is not { } place || TownCameraController.instance is not { } view)
                return;
            view.MoveToLinear(place.X, place.Y, cameraPanSpeed);
            view.SetTargetScreenWidthForCamera(cameraZoom == 0 ? view.screenWidthInGameUnits : CloseUpWidth, ZoomSpeed);
        }

        bool IsOver(float seconds) =>
            shouldAutoTransitionWithoutOkay
                && transitionIfInMenu == null
                && transitionIfEnabled == null
                && transitionIfDisabled == null
                && seconds > transitionTime
            || transitionIfInMenu != null && InMenu(transitionIfInMenu())
            || transitionIfEnabled?.Invoke() is { IsActive: true }
            || transitionIfDisabled != null && transitionIfDisabled() is not { IsActive: true };

        // Whether the player sees this part of a menu, with no other frame in front.
        internal static bool InMenu(SceneObject? part)
        {
            if (part is not { IsActive: true })
                return false;
            if (part.FindAbove<OverlayMenu>() is not { } frame)
                return true;
            foreach (var other in TownController.instance!.overlayMenus)
                if (other is { ignoreCloseAll: false, IsRunning: true } && other.Owner.SiblingIndex > frame.Owner.SiblingIndex)
                    return false;
            return true;
        }

        void KeepMenu()
        {
            if (menuToShow == null)
            {
                if (TownController.instance!.IsAMenuShowing())
                    CloseMenus();
            }
            else if (menuToShow() is { Owner.IsActive: false } menu)
                menu.ShowMenu();
        }

        public void Leave(TownTutorialManager town)
        {
            foreach (var button in buttonsToEnable)
                button.Enabled = true; // does no harm to those that are gone
            buttonsToEnable.Clear();
            town.pointAtInterface.Disable();
            PopUpMessage.instance?.CloseMenu();
            if (stepToSet != OnboardingManager.OnboardingStep.None)
                OnboardingManager.SetStep(stepToSet);
            runOnExit?.Invoke();
        }

        public void SkipToNextButton() => instance?.Transition();
    }
}
