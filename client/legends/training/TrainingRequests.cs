// Starts and ends trainings on the server, for all the screens that offer it. A station may be absent.
static class TrainingRequests
{
    public static Champion? LegendOf(Training training) => State.champions.t.GetValueOrDefault(training.Champion ?? "");

    // A legend at the cap has to give up a level first, which `choice` asks for.
    public static void Start(Champion legend, string attribute, TrainingDisplay? station, TrainUntrainMenu choice)
    {
        station?.IsLoading = true;
        Log.Info("Attempt to start training");
        Tracker.Track(Event.training_start);
        SoundManager.PlaySoundInterface("StartTraining");
        int level = Training.GetTrainingLevel(legend);
        Log.Info($"Current training level is: {level}");
        if (level < Training.MAX_TRAINING_LEVELS)
            TrainingApi.StartTraining(
                legend.Key,
                attribute,
                training => Started(training, legend, station),
                (_, message) => NotStarted(message, station)
            );
        else
        {
            Log.Info("MAXED OUT LEGEND. SHOW NEW MENU HERE");
            choice.Load(legend, attribute, station);
        }
    }

    public static void StartAndUntrain(Champion legend, string attribute, string attributeToUntrain, TrainingDisplay? station)
    {
        station?.IsLoading = true;
        TrainingApi.StartTrainingWhenFullyTrained(
            legend.Key,
            attribute,
            attributeToUntrain,
            training => Started(training, legend, station),
            (_, message) => NotStarted(message, station)
        );
    }

    static void Started(Training? training, Champion legend, TrainingDisplay? station)
    {
        Log.Info("Start training");
        if (training != null)
            (State.training.t.Training ??= []).Add(training);
        State.training.Update(true);
        State.profile.Update(true);
        legend.TrainingPoints--;
        State.champions.Update(true);
        station?.IsLoading = false;
        station?.CheerStart();
    }

    static void NotStarted(string message, TrainingDisplay? station)
    {
        station?.IsLoading = false;
        Log.Info($"Show message for training: {message.Replace("\"", "")}");
        Refused(message);
    }

    // Ends a training that is due and shows its result. `answered` comes first, whatever the server says.
    public static void Finalize(Training training, TrainingDisplay? station, Action? answered = null, bool tellsFailure = false)
    {
        // read now: by the time of the answer a poll may have brought the new level
        var before = LegendOf(training) is { } legend ? AttributeLevel.Of(legend, training.Stat!).Current : (double?)null;
        Tracker.Track(Event.training_finish);
        TrainingApi.FinalizeTraining(
            training.Key,
            answer =>
            {
                station?.IsLoading = false;
                answered?.Invoke();
                if (answer?.Success != true)
                {
                    Refused(answer?.Message);
                    return;
                }
                TrainingFinalizeMenu.instance?.Show(training, station, isFromQueue: false, before);
                station?.keeper.Cheer();
                Ended(training);
            },
            (_, message) =>
            {
                station?.IsLoading = false;
                if (tellsFailure)
                    Refused(message);
                else
                    Poll(); // the request may have arrived all the same
            }
        );
    }

    public static void Ended(Training training)
    {
        State.training.t.Training?.RemoveAll(running => running.Key == training.Key);
        Poll();
    }

    // The records that made the request look possible may be out of date.
    public static void Refused(string? message)
    {
        MessagePrompt.ShowMessage(message?.Replace("\"", "") ?? "");
        Poll();
    }

    // The profile too: skipping costs gems, and cancelling gives the coins back.
    public static void Poll()
    {
        State.training.Update(true);
        State.champions.Update(true);
        State.profile.Update(true);
    }
}
