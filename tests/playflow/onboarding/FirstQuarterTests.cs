/*
 * Plays through the onboarding with a simple loop: Follow calls LookAndAct until a condition
 * holds, and each look lets a moment pass and then has DoAsTold do the one thing the screen asks
 * for. PlayTo follows until a given step has been reached in town, and PlayToTheEnd goes on to the
 * last one and checks what the player has by then. Whenever the client is in a match, the loop
 * calls playMatch, which tests replace in order to lose, quit or miss one. A test typically plays
 * to some point, disturbs the client or the server there, and lets PlayToTheEnd show that the way
 * still leads to the open town.
 */
using Quorvale;
using Quorvale.Api.Client;
using static OnboardingManager;

namespace Tests;

// A new player who only presses what the hand points at, from the title screen to the open town.
public sealed class FirstQuarterTests : LocalGame
{
    // Seconds between two looks at the screen.
    const float Attention = 0.4f;

    /// <summary>
    /// Makes LookAndAct add stray input while the client is in town.
    /// </summary>
    bool isRestless;
    /// <summary>
    /// Runs at every look that finds the client in a match. A replacement meant for one match only
    /// has to put WinMatch back itself.
    /// </summary>
    Action playMatch;

    /// <summary>
    /// Set here because a field initialiser cannot refer to an instance method.
    /// </summary>
    public FirstQuarterTests() => playMatch = WinMatch;

    [Fact]
    public void The_hand_leads_to_the_open_town() => PlayToTheEnd();

    [Fact]
    public void So_it_does_with_stray_clicks_and_Escape()
    {
        isRestless = true;
        PlayToTheEnd();
    }

    [Fact]
    public void So_it_does_after_quitting_at_every_chapter()
    {
        // GetValues returns the steps ordered by value, so each PlayTo goes on from the chapter
        // before it.
        foreach (
            var step in Enum.GetValues<OnboardingStep>()
                .Where(step => step is > OnboardingStep.InGameTutorialMatch and not OnboardingStep.TryAgainPracticeMatch)
        )
        {
            PlayTo(step);
            Host.Run(3);
            StartAgain();
        }
        PlayToTheEnd();
    }

    [Theory]
    [InlineData(OnboardingStep.InGameTutorialMatch)]
    [InlineData(OnboardingStep.TownStartPracticeMatch)]
    public void So_it_does_after_quitting_in_a_match(OnboardingStep step)
    {
        // PlayTo waits for the town, but this step is played in a match before it. So only the
        // title is opened, and PlayToTheEnd walks into the match.
        if (step == OnboardingStep.InGameTutorialMatch)
            OpenTitle();
        else
            PlayTo(step);
        playMatch = () =>
        {
            // Put back before the restart, so the match is played properly when the client enters
            // it again.
            playMatch = WinMatch;
            StartAgain();
        };
        PlayToTheEnd();
    }

    [Fact]
    public void The_lesson_about_the_first_key_begins_when_its_message_has_been_read()
    {
        PlayTo(OnboardingStep.TownStartPracticeMatch);
        Follow(() => Scenes.Current == "MatchEnd");
        // The key must be known before the town opens, or its message could come later than the
        // test looks for it.
        Await(() => State.progression.t.Keys > 0);
        Scene.Load(Scene.SCENE.Town);
        Await(() => MessagePrompt.instance?.IsShowing() == true);
        // Five seconds of waiting must neither close the message nor replace it; only Escape lets
        // the lesson begin.
        Host.Run(5);
        Assert.True(MessagePrompt.instance!.IsShowing());
        Host.Key(Keys.Escape);
        Host.Run(1);
        Assert.True(TownTutorialManager.IsInTownTutorial());
    }

    [Theory]
    [InlineData(OnboardingStep.TownOrientation, false)]
    [InlineData(OnboardingStep.TownBuyLegend, true)]
    [InlineData(OnboardingStep.TownStartPracticeMatch, true)]
    public void Six_clicks_on_the_herald_lead_out_of_a_chapter_until_the_next_start(OnboardingStep step, bool isInMenu)
    {
        PlayTo(step);
        // Chapters show the herald over the open town or over a menu, and the row says which case
        // is meant. Waiting for it makes the clicks fall into that very situation.
        Follow(() => Herald.IsActive && TownController.instance!.IsAMenuShowing() == isInMenu);
        Host.Run(2);
        for (int i = 0; i < 6; i++)
            Host.Press(Herald);
        Host.Run(3);
        Assert.False(TownTutorialManager.IsInTownTutorial() || Herald.IsActive);
        // The clicks only silence the chapter. Its step is kept, so the next start takes it up
        // again.
        Assert.Equal(step, currentOnboardingStep);
        StartAgain();
        PlayToTheEnd();
    }

    static SceneObject Herald => PopUpMessage.instance!.announcer;

    [Fact]
    public void So_it_does_after_a_lost_match()
    {
        PlayTo(OnboardingStep.TownStartPracticeMatch);
        // Set only after the town has been reached, so the tutorial match is still won and the
        // practice match is the one that is lost.
        playMatch = LoseMatch;
        PlayToTheEnd();
    }

    [Fact]
    public void So_it_does_when_the_server_goes_and_comes_back()
    {
        AllowNoServer();
        PlayTo(OnboardingStep.TownBuyLegend);
        string address = Configuration.DefaultApiClient.BasePath;
        Configuration.DefaultApiClient.BasePath = "http://127.0.0.1:9";
        // Half a minute without answers is enough to bring the connecting overlay back. It has to
        // be up before the address is restored, or nothing would have been interrupted.
        Host.Run(30);
        Assert.True(LoginConnectingOverlay.instance!.Owner.IsActive);
        Configuration.DefaultApiClient.BasePath = address;
        PlayToTheEnd();
    }

    [Fact]
    public void So_it_does_when_the_first_match_was_found_before_its_start_seems_to_have_failed()
    {
        AllowNoServer();
        OpenTitle();
        OnboardingManager.instance!.OnboardingAllowedToStartOrContinueUserAction();
        Configuration.DefaultApiClient.BasePath = FreshGame.Nowhere;
        Scenes.Load("ConnectToGame"); // at the end of the frame that asks for the match
        Host.Frame();
        LoginConnectingOverlay.SkipWelcomeScreen(); // as who enters a match does
        PlayToTheEnd();
    }

    [Fact]
    public void So_it_does_when_the_lesson_cannot_be_started_again_at_once()
    {
        AllowNoServer();
        Expect("Could not start the tutorial");
        OpenTitle();
        playMatch = () =>
        {
            // Restored first, since the lesson that finally starts again has to be won.
            playMatch = WinMatch;
            SFSManager.Send("resign", new());
            Await(() => Scenes.Current == "MatchEnd");
            Scene.Load(Scene.SCENE.Town);
            Await(() => TownController.instance is { IsReady: true });
            // Taken away only when the town is ready, so that starting the lesson again is what
            // fails. Once the message shows, the address is put back and the next try can succeed.
            Configuration.DefaultApiClient.BasePath = FreshGame.Nowhere;
            Await(() => MessagePrompt.instance!.IsShowing());
            Configuration.DefaultApiClient.BasePath = Server.Address;
        };
        PlayToTheEnd();
    }

    [Theory]
    [InlineData("Game")]
    [InlineData("Game", true)]
    [InlineData("Town")]
    [InlineData("another machine")]
    public void Nobody_plays_the_first_real_match_again_whose_victory_was_missed(string whereItEnds, bool isKnownToBeOver = false) =>
        MissOneMatch(match =>
        {
            // A player in town may return after 30 seconds. On another machine the match goes on
            // without this client, which therefore stays away for good.
            if (whereItEnds != "Game")
            {
                Leave(whereItEnds == "Town" ? 30 : float.PositiveInfinity);
                Host.Run(3);
            }
            Win(match);
            // Lets the client learn of the end while it is still in the match; in the other rows
            // the battle stops straight after the win.
            if (isKnownToBeOver)
                Await(() => State.currentMatch.t?.Key == null);
            Server.World.Battles.Stop(match);
            Await(() => Scenes.Current == "Town");
        });

    [Fact]
    public void Nor_if_it_ends_while_the_town_is_asking() =>
        MissOneMatch(match =>
        {
            Leave(30);
            Await(() => MissedMatch.instance is { IsAsking: true });
            Http.AwaitAnswers(); // the match goes on
            // The town has just been told that the match is running, and that answer is now out of
            // date. The update that follows brings the news while the town still acts on the old
            // answer.
            Win(match);
            State.currentMatch.Update(true); // a poll that is under way
            Http.AwaitAnswers();
            Host.Frame();
        });

    // It asks for the matches, the reward and what has been won.
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Nor_if_the_server_falls_silent_while_the_town_is_asking(int answers)
    {
        AllowNoServer();
        MissOneMatch(match =>
        {
            Win(match);
            // The client must know that the match is over before it gets to town, so that it
            // starts asking there.
            Await(() => State.currentMatch.t?.Key == null);
            Server.World.Battles.Stop(match);
            Await(() => Scenes.Current == "Town");
            AskInVain(answers);
        });
    }

    // Plays on from the first real match, which must be the only one. `miss` gets its key.
    void MissOneMatch(Action<string> miss)
    {
        Allow("LOST CONNECTION");
        // Comes before playMatch is replaced, so the tutorial match is not counted.
        PlayTo(OnboardingStep.TownStartPracticeMatch);
        int matches = 0;
        playMatch = () =>
        {
            matches++;
            Await(() => Game.instance!.IsReady());
            // The callback has to leave the match before it returns; otherwise the next look would
            // find the client still in it and count it twice.
            miss(Game.match!.Key!);
        };
        PlayToTheEnd();
        Assert.Equal(1, matches);
    }

    void Win(string match) => Server.World.Change(() => Server.World.Matches.End(match, new() { Winner = 0, Reason = "core" }));

    /// <summary>
    /// Lets the given number of questions be answered and the next one fail, then brings the server
    /// back. With 1, question 0 gets its answer and question 1 goes nowhere; with 0, the very first
    /// one fails.
    /// </summary>
    void AskInVain(int answers)
    {
        var server = Configuration.DefaultApiClient;
        string address = server.BasePath;
        for (int question = 0; question <= answers; question++)
        {
            if (question == answers)
                server.BasePath = FreshGame.Nowhere;
            // The address is changed before this frame, because the next question may go out
            // during it.
            Host.Frame();
            Await(() => MissedMatch.instance is { IsAsking: true });
            Http.AwaitAnswers();
        }
        server.BasePath = address;
        Host.Frame();
    }

    // As after a connection that took too long, or that another machine has taken over.
    void Leave(float seconds)
    {
        // Must come before the town is loaded, or the client could return to the match from there.
        ConnectToGameController.KeepAwayFrom(Game.match, seconds);
        Scene.Load(Scene.SCENE.Town);
        Await(() => Scenes.Current == "Town");
    }

    void PlayToTheEnd()
    {
        PlayTo(OnboardingStep.None);
        Waiting.Await(() => ClickMap.Find("Legends") != null, () => Host.Key(Keys.Escape)); // a stray click may have opened something
        Assert.True(State.profile.t!.HasSetUsername);
        Assert.NotNull(TownTutorialManager.Archer);
        // Contains with a predicate asks for at least one unlocked training house, not for all of
        // them.
        Assert.Contains(Keeper.TrainingHouses, BuildingRecord.IsUnlocked);
    }

    void PlayTo(OnboardingStep step)
    {
        // Only the first call in a test opens the title, so PlayTo can be called again to continue
        // from where the client is, also after a restart.
        if (Host == null)
            OpenTitle();
        // The step and the scene can be right already while the connecting overlay still covers
        // the town.
        Follow(() => currentOnboardingStep == step && Scenes.Current == "Town" && !LoginConnectingOverlay.instance!.Owner.IsActive);
    }

    void Follow(Func<bool> isDone) => Waiting.Await(isDone, LookAndAct, Details());

    // Read only if the waiting fails.
    static IEnumerable<string> Details()
    {
        yield return $"The step is {currentOnboardingStep}";
    }

    void LookAndAct()
    {
        Host.Run(Attention);
        DoAsTold();
        // Stray input comes only in town and only when the dice reach 0.7, so most looks still
        // make progress.
        if (!isRestless || Scenes.Current != "Town" || Dice.Between(0, 1) < 0.7f)
            return;
        Host.Key(Keys.Escape);
        Host.Click(new(Dice.Between(0, 1280), Dice.Between(0, 720)));
    }

    void LoseMatch()
    {
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        Host.Run(1);
        SFSManager.Send("resign", new());
        Await(() => Scenes.Current == "MatchEnd");
        // Only one match is lost; the next one has to be won for the onboarding to go on.
        playMatch = WinMatch;
    }

    /// <summary>
    /// The order of the cases is the order of what covers what: a message goes before the scene
    /// beneath it, and the connecting overlay and the name menu before the pointing hand. One look
    /// does one thing, and whatever remains is left to the next look.
    /// </summary>
    void DoAsTold()
    {
        if (Scenes.Current == "Game")
            playMatch();
        else if (MessagePrompt.instance is { IsRunning: true, okayButton.Owner: var okay })
            Host.Click(ClickMap.Find(okay)?.Area.Center ?? default);
        else if (ClickMap.Find("NEVER HEARD OF IT") is { } answer)
            Host.Click(answer.Area.Center);
        else if (Scenes.Current != "Town")
            Press("CONTINUE");
        else if (LoginConnectingOverlay.instance is { Owner.IsActive: true })
            Press("PLAY");
        else if (ChangeUsernameMenu.instance is { IsRunning: true })
        {
            Host.Type("Newcomer");
            Press("Okay");
        }
        else if (World.Find<PointAtInterface>() is { pointer.IsActive: true } hand)
            Host.Click(hand.pointer.Position.AsVector2());
        else
            Press("Okay");
    }

    /// <summary>
    /// Does nothing if there is no such button. The loop often presses on a guess, and a later look
    /// tries again.
    /// </summary>
    void Press(string text)
    {
        if (ClickMap.Find(text) is { } button)
            Host.Click(button.Area.Center);
    }
}
