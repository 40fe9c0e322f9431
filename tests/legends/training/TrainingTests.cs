/*
 * Plays trainings through from choosing a legend to the result, by clicking in a whole game whose
 * local server keeps the player. EnterSmithy comes first: it prepares the player on the server,
 * fetches the new state and enters the building. Train, FinishAt and MakeDue then start a training
 * and move its end, so that no test waits for real training time. ChangePlayer alters the server's
 * player, while State holds what the client last heard, so the tests poll or wait before they
 * compare the two.
 */
using Quorvale;
using Quorvale.Api;
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

// Training at the smithy, in the whole game on the local server.
public sealed class TrainingTests : LocalGame
{
    const int Coins = 50_000,
        Gems = 1_000_000;

    static TrainingFinalizeMenu Result => TrainingFinalizeMenu.instance!;

    /// <summary>
    /// Read anew at each use, because a poll puts another object into the state and a list kept
    /// from before would be stale.
    /// </summary>
    static List<Training> Running => State.training.t.Training!;

    /// <summary>
    /// Single makes the test fail if the smithy has no station for the stat or has more than one.
    /// </summary>
    static TrainingDisplay Station(string stat) =>
        BuildingInterior.Find("smithy")!.FindAllBelow<TrainingDisplay>().Single(station => station.stat == stat);

    // Every legend has two training points and level 28 in every attribute, unless `change` says otherwise.
    void EnterSmithy(Action<List<Champion>>? change = null)
    {
        StartGame();
        ChangePlayer(player =>
        {
            player.Progression.UnlockedBuildings!.Add("smithy");
            player.Profile.Coins = Coins;
            player.Profile.Gems = Gems;
            foreach (var legend in player.Legends)
            {
                legend.TrainingPoints = 2;
                // A level is the stored value in hundredths less one, so 0.29 is level 28 and 0.01
                // is level 0.
                legend.Stats!.ForEach(stat => stat.Current = 0.29);
            }
            // Runs after the defaults are set, so that a test can override them for single
            // legends.
            change?.Invoke(player.Legends);
        });
        State.progression.Update(true);
        Poll();
        // Poll waits for trainings, champions and profile but not for the progression, which
        // therefore needs a wait of its own before the building is entered.
        Await(() => BuildingRecord.IsUnlocked("smithy"));
        BuildingInterior.Enter("smithy");
        Host.Run(0.5f);
    }

    void Poll()
    {
        // The old objects are remembered and compared with the current ones, so the wait ends when
        // all three have been replaced, even if the new ones hold the same values.
        var old = (State.training.t, State.champions.t, State.profile.t);
        TrainingRequests.Poll();
        Await(() => State.training.t != old.Item1 && State.champions.t != old.Item2 && State.profile.t != old.Item3);
    }

    void Press(Component button)
    {
        Host.Press(button.Owner);
        Host.Run(0.4f);
    }

    void PickFirstLegend(string stat)
    {
        // The station opens the picker, whose first card belongs to a legend that can train, if
        // there is one.
        Press(Station(stat));
        Press(TrainingMenu.instance!.cards.Shown.First().beginTrainingButton);
    }

    void Train(string stat)
    {
        PickFirstLegend(stat);
        // The training must have come back from the server before its end can be moved, as
        // FinishAt looks it up by its stat.
        Await(() => TrainingMenu.GetTrainingForStat(stat) != null);
        // An end this far off keeps the training from finishing by itself while the test runs.
        FinishAt(stat, "2090-01-01T00:00:00Z");
    }

    void FinishAt(string stat, string date)
    {
        ChangePlayer(player => player.Trainings.Find(training => training.Stat == stat)!.DateToFinish = date);
        // Waits until the client has heard of the new date, polling again as long as it still
        // shows another.
        Waiting.Await(() => TrainingMenu.GetTrainingForStat(stat)?.DateToFinish == date, Poll); // an older answer may come first
    }

    void MakeDue(string stat) => FinishAt(stat, "2000-01-01T00:00:00Z");

    void AwaitMessage(string words) =>
        Await(() => MessagePrompt.instance is { Owner.IsActive: true } prompt && prompt.text.Text.Contains(words));

    [Fact]
    public void A_legend_trains_to_the_end_and_goes_on_with_the_next_level()
    {
        EnterSmithy();
        Train("attackDamage");
        // The step from level 28 to 29 costs 100 coins times the new level, 2900.
        Assert.Equal(Coins - 2900, State.profile.t!.Coins);
        MakeDue("attackDamage");
        Host.Press("FINISH");
        Await(Result.IsShowing);
        // The increment is the difference of the two stats, 12 - 11.6 = 0.4, and the last figure
        // is the price of the step to level 30.
        Assert.Equal(["28", "29", "+11.6", "+12", "+0.4", "3000"], ShownResult());

        Host.Press("TRAIN AGAIN");
        // Both steps are paid by now: 2900 + 3000 = 5900.
        Await(() => State.profile.t!.Coins == Coins - 5900 && Running.Count == 1);
        // The legend began with two points and each of the two trainings took one.
        Await(() => TrainingRequests.LegendOf(Running[0])!.TrainingPoints == 0);
    }

    /// <summary>
    /// The order is level before and after, stat before and after, increment, then the price of
    /// going on; the expected lists rely on it.
    /// </summary>
    static string[] ShownResult() =>
        [
            .. new[] { Result.levelBefore, Result.levelAfter, Result.stat1.original, Result.stat1.final, Result.stat1.increment }
                .Append(Result.costToContinue)
                .Select(label => label.Text),
        ];

    [Fact]
    public void A_queued_result_shows_its_own_level_and_one_of_a_lost_legend_is_dropped()
    {
        EnterSmithy();
        Train("armor");
        Train("attackDamage");
        MakeDue("armor");
        MakeDue("attackDamage");
        // The station's handler is called directly here and below, as the second call comes while
        // the first result is still open.
        Station("armor").TrainingButton();
        Await(Result.IsShowing);
        // Put between the two real results, so that closing the first has to pass over a legend
        // the player does not have to reach the second.
        TrainingFinalizeMenu.trainingsToFinalize.Add(new(new() { Champion = "retired", Stat = "mana" }, null, 0.5));
        Station("attackDamage").TrainingButton();
        // The two that wait are the lost legend's and that of attackDamage; the armor result on
        // show is no longer in the list.
        Await(() => TrainingFinalizeMenu.trainingsToFinalize.Count == 2);
        // Brings in the state after the training, from which the waiting result must not take a
        // later level: it still has to tell of 28 to 29.
        Poll();

        Host.Press("close");
        Await(() => Result.training!.Stat != "armor");
        Assert.Equal(["28", "29", "+11.6", "+12", "+0.4", "3000"], ShownResult());
        Assert.Empty(TrainingFinalizeMenu.trainingsToFinalize);
    }

    [Fact]
    public void Skipping_takes_gems_and_needs_enough_of_them()
    {
        EnterSmithy();
        Train("armor");
        ChangePlayer(player => player.Profile.Gems = 0);
        Press(Station("armor"));
        Host.Press("FINISH NOW");
        AwaitMessage("Not enough gems");
        Assert.False(Result.IsShowing());

        MessagePrompt.instance!.CloseMenu();
        ChangePlayer(player => player.Profile.Gems = Gems);
        Press(Station("armor"));
        Host.Press("FINISH NOW");
        // The bounds leave the price open: some gems must be gone, but not all of them.
        Await(() => Result.IsShowing() && State.profile.t!.Gems is > 0 and < Gems);
        Assert.Empty(Running);
    }

    [Fact]
    public void Cancelling_gives_back_the_coins_and_the_point()
    {
        EnterSmithy();
        Train("armor");
        Press(Station("armor"));
        Host.Press("CANCEL TRAINING");
        Host.Run(0.4f);
        Press(AreYouSureMenu.instance!.yesButton);
        // Trainings, profile and champions are separate parts of the state, so they are awaited
        // together. Asking for two points on all legends spares the test from knowing which one
        // had trained.
        Await(() =>
            Running.Count == 0 && State.profile.t!.Coins == Coins && State.champions.t.Values.All(legend => legend.TrainingPoints == 2)
        );
    }

    [Fact]
    public void The_progress_of_a_lost_legend_shows_nothing_of_the_one_before()
    {
        EnterSmithy();
        Train("armor");
        var progress = TrainingProgressMenu.instance!;
        // A real training is shown first, so that there is a level and a name that could be left
        // standing.
        progress.Show(Running[0], null);
        Assert.True(progress.levelBefore.Owner.IsActive);
        // No legend of the player has this key, so there is no level or name to show for it.
        progress.Show(new() { Champion = "retired", Stat = "mana" }, null);
        Host.Run(0.5f);
        Assert.True(progress.IsShowing());
        Assert.Equal(
            (false, false, ""),
            (progress.levelBefore.Owner.IsActive, progress.legendNameText.Owner.IsActive, progress.costText.Text)
        );
    }

    [Fact]
    public void The_last_level_can_be_trained_whatever_limit_was_stored_and_offers_no_next()
    {
        EnterSmithy(legends =>
            legends[0].Stats = [
                new()
                {
                    Name = "armor",
                    Current = 1,
                    MaxTrainable = 1,
                },
            ]
        );
        Train("armor");
        MakeDue("armor");
        Host.Press("FINISH");
        Await(Result.IsShowing);
        // Level 100 is the last, so the button for going on is hidden.
        Assert.Equal(("100", false), (Result.levelAfter.Text, Result.continueTrainingButton.Owner.IsActive));
    }

    [Fact]
    public void Every_level_shows_a_change_in_both_of_its_stats()
    {
        StartGame();
        foreach (string attribute in Tuner.Section("attributes").Keys)
        foreach (string stat in Tuner.GetAttributeParameter(attribute, "stats").Keys)
            for (var level = new AttributeLevel(0.01); !level.IsMaxed; level = level.Next)
            {
                // The legend is handed over as it stands after the training, and the method works
                // out the value before it. That is why the level's successor goes in here.
                Champion trained = new() { Stats = [new() { Name = attribute, Current = level.Next.Current }] };
                TrainingFinalizeMenu.FillStatIncrementData(trained, stat, Result.stat1, attribute);
                // The texts are compared and not the numbers, so a gain that vanishes in the
                // rounding of the label fails too.
                Assert.True(Result.stat1.original.Text != Result.stat1.final.Text, $"{stat} at level {level.After} of {attribute}");
            }
    }

    [Theory]
    [InlineData(0.02)]
    [InlineData(0.03)]
    public void A_result_tells_what_the_legend_s_page_tells(double current)
    {
        StartGame();
        Champion trained = new() { Stats = [new() { Name = "mana", Current = current }, new() { Name = "armor", Current = 0.01 }] };
        var (stat, gain) = StatsFromAttributesPanel.DetermineStats(trained).First();
        TrainingFinalizeMenu.FillStatIncrementData(trained, stat, Result.stat1, "mana");
        // Takes back one level, as 0.01 is one step, so that the panel gives the value from before
        // the training.
        trained.Stats[0].Current -= 0.01;
        float before = StatsFromAttributesPanel.DetermineStats(trained)[stat];
        Assert.Equal((gain, before, gain - before), (Read(Result.stat1.final), Read(Result.stat1.original), Read(Result.stat1.increment)));

        // Parses with the number format of the game; a leading plus sign and thousands separators
        // are accepted by default.
        static float Read(Label text) => float.Parse(text.Text, Languages.Numbers);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_training_ends_while_it_is_watched_unless_the_server_refuses(bool isDueOnServer)
    {
        EnterSmithy();
        Train("armor");
        if (isDueOnServer)
            MakeDue("armor");
        // Moves the end in the client's copy alone. The server still has either the past date or
        // the one in 2090, and so agrees or refuses when the client asks.
        Running[0].DateToFinish = Time.Utc.AddSeconds(2).ToString("o");
        TrainingProgressMenu.instance!.Show(Running[0], null);
        // Runs just past the two seconds, so that the countdown ends while the window is open.
        Host.Run(2.1f);
        if (isDueOnServer)
            Await(Result.IsShowing);
        else
            AwaitMessage("a little longer");
        // Either both hold or neither does: a refused end shows no result and leaves the training
        // running.
        Assert.Equal((isDueOnServer, isDueOnServer), (Result.IsShowing(), Running.Count == 0));
    }

    [Fact]
    public void A_training_whose_end_was_never_heard_of_does_not_block_its_station()
    {
        Expect("turned down: There is no such training");
        EnterSmithy();
        Train("armor");
        MakeDue("armor");
        // The server forgets the training while the client still lists it, so the station asks to
        // finish something unknown. The refusal must clear the client's entry, or the station
        // would stay taken.
        ChangePlayer(player => player.Trainings.Clear());
        Press(Station("armor"));
        Await(() => Running.Count == 0);
    }

    [Fact]
    public void At_the_cap_a_level_is_given_for_a_level()
    {
        // 0.36 is level 35 in each attribute of this legend, enough in sum to reach the cap.
        EnterSmithy(legends => legends[0].Stats!.ForEach(stat => stat.Current = 0.36));
        var choice = TrainingMenu.instance!.trainUntrainMenu;
        choice.Load(new() { Stats = [new() { Name = "speed", Current = 0.02 }, new() { Name = "mana", Current = 0.01 }] }, "armor", null);
        // Speed at 0.02 is level 1 and can give one up, while mana at 0.01 is level 0 and has
        // nothing to give.
        Assert.Equal(["Speed"], choice.cards.Shown.Select(card => card.attributeText.Text));
        choice.CloseMenu();

        choice.Load(State.championsOrdered[0], "armor", null);
        Assert.NotEqual("armor", choice.attributeToUntrain); // it would be paid for nothing
        choice.CloseMenu();
        string refusal = "";
        // Goes past the window to ask the server for the same trade, armor for armor, which it has
        // to refuse by itself.
        TrainingApi.StartTrainingWhenFullyTrained(
            State.championsOrdered[0].Key,
            "armor",
            "armor",
            _ => { },
            (_, reason) => refusal = reason
        );
        Await(() => refusal != "");
        Assert.Contains("has nothing to forget there", refusal);

        PickFirstLegend("attackDamage");
        // The price is that of level 36, 100 x 36 = 3600, and armor is the attribute picked in
        // advance.
        Assert.Equal((9, "armor", "3,600"), (choice.cards.Shown.Count(), choice.attributeToUntrain, choice.price.Text));
        Press(choice.cards.Shown.Single(card => card.attributeText.Text == "Mana"));
        Press(choice.beginTraining);
        Await(() => Running.Count == 1);
        MakeDue("attackDamage");
        Host.Press("FINISH");
        Await(Result.IsShowing);
        // Both began at level 35: the trained one gains a level and mana, which was chosen to pay
        // for it, loses one.
        Assert.Equal(
            (36, 34),
            (Player.Legends[0].Attribute("attackDamage")!.Level().Shown, Player.Legends[0].Attribute("mana")!.Level().Shown)
        );
    }

    [Fact]
    public void The_picker_puts_those_who_can_train_first_and_says_why_the_others_cannot()
    {
        EnterSmithy(legends =>
        {
            legends[1].TrainingPoints = 0;
            legends[2].Attribute("armor")!.Current = 1.01;
            legends[3].Attribute("armor")!.Current = 0.01;
        });
        // Occupies one legend, which is then expected at the end of the armor picker with the
        // training it is busy with.
        Train("attackDamage");
        Press(Station("armor"));
        // Those who can train come first, level 28 before level 0, although the legend at level
        // 100 stands higher. It follows as the first of those who cannot.
        Assert.Equal(
            [
                ("LVL 28", "", true),
                ("LVL 0", "", true),
                ("LVL 100", "", false),
                ("LVL 28", "Play matches to earn Training Points", false),
                ("LVL 28", "Training Attack", false),
            ],
            TrainingMenu.instance!.cards.Shown.Select(card =>
                (card.levelText.Text, card.currentlyTrainingText.Text, card.canvasGroup.TakesInput)
            )
        );
    }

    [Fact]
    public void Too_few_coins_leave_the_station_free()
    {
        EnterSmithy();
        ChangePlayer(player => player.Profile.Coins = 5);
        PickFirstLegend("armor");
        AwaitMessage("Not enough coins");
        // No poll followed the change on the server, so the client may still have believed in its
        // old coins when it asked. The station is looked at after the true sum has arrived.
        Await(() => State.profile.t!.Coins == 5);
        Assert.Equal((false, true), (Station("armor").IsLoading, Station("armor").startTrainingCard.Active));
    }

    [Fact]
    public void The_house_shows_who_trains_in_it_and_ticks_who_is_done()
    {
        EnterSmithy();
        Train("armor");
        Train("attackDamage");
        MakeDue("attackDamage");
        Host.Press("back");
        Host.Run(0.1f);
        // Ticks sorts by stat, so armor, still running, comes before attackDamage, which is due.
        Assert.Equal([false, true], Ticks());
        Scene.Load(Scene.SCENE.Town); // as after a match
        Host.Run(0.5f);
        Assert.Equal([false, true], Ticks());

        static IEnumerable<bool> Ticks() =>
            Engine.World.FindAll<TrainingPreview>().OrderBy(preview => preview.training!.Stat).Select(preview => preview.checkMark.Active);
    }

    [Fact]
    public void A_double_click_on_train_does_not_open_the_station_behind_the_window()
    {
        EnterSmithy();
        Press(BuildingInterior.Find("smithy")!.FindBelow<TrainingDisplay>()!);
        PartyMates.Tell("Somebody has left"); // a bubble is no window that the second click may mean
        // The spot is taken once, before the first click, since the second click has to land there
        // whatever the first one has opened or closed.
        var train = ClickMap.Find(TrainingMenu.instance!.cards.Shown.First().beginTrainingButton.Owner)!.Value.Area.Center;
        Host.Click(train);
        Host.Run(0.1f);
        Host.Click(train);
        Host.Run(0.5f);
        Assert.False(TrainingMenu.instance.overlayMenu!.IsShowing());
    }

    [Fact]
    public void Two_quick_clicks_on_back_leave_the_store_and_the_smithy_behind_it()
    {
        EnterSmithy();
        InAppPurchaseMenu.Show();
        Host.Run(0.5f);
        // Both clicks go to this one spot: the first closes the store and the second, 0.3 seconds
        // later, has to reach the smithy.
        var back = ClickMap.Find("back")!.Value.Area.Center;
        Host.Click(back);
        Host.Run(0.3f);
        Host.Click(back);
        Host.Run(0.5f);
        Assert.False(BuildingInterior.Find("smithy")!.IsActive);
    }
}
