/*
 * Runs a training from Start to Complete, or to Cancel. Start makes its checks, takes coins and a
 * training point, and stores the training with its finishing time in the player. Nothing happens
 * by itself when that time comes: the attribute changes only when Complete is called. Skip merely
 * brings the time forward for gems, so Complete has to follow it as well.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Training legends. Each attribute and each legend can be in only one training at a time.
sealed class Trainings(World world)
{
    public AllTraining Mine(Call call) => new() { Training = call.Me.Trainings };

    public Training Start(Call call)
    {
        var me = call.Me;
        var legend = me.Legend(call["champion"]);
        var attribute = Attribute(legend, call["stat"]);
        if (!me.Progression.UnlockedBuildings!.Exists(building => world.Tables.Tuning.Trains(building, attribute.Name!)))
            throw new Refusal("Unlock this building first");
        // Either match is enough to refuse: the legend is busy, or another legend trains this
        // attribute.
        if (me.Trainings.Exists(training => training.Champion == legend.Key || training.Stat == attribute.Name))
            throw new Refusal("There is a training on already");
        if (attribute.Level().IsMaxed) // not by `MaxTrainable`, which is a level too low in older stored accounts
            throw new Refusal($"{legend.Name} can't get better at this");
        if (legend.TrainingPoints < 1)
            throw new Refusal("Play matches to earn Training Points");

        var training = new Training
        {
            Key = World.NewKey("training"),
            Champion = legend.Key,
            Stat = attribute.Name,
        };
        // A legend at the limit of levels has to give one up for the new one. The choice is kept
        // under the training's key until Complete applies it. ToUnlearn may refuse, so it runs
        // before anything is paid.
        if (Training.GetTrainingLevel(legend.Stats!) >= Training.MAX_TRAINING_LEVELS)
            me.Untraining[training.Key] = ToUnlearn(call, legend).Name!;
        me.PayCoins(attribute.Level().CoinCost);
        legend.TrainingPoints--;
        training.DateStarted = world.Now.ToText();
        training.DateToFinish = world.Now.AddSeconds(attribute.Level().TrainingSeconds).ToText();
        me.Trainings.Add(training);
        return training;
    }

    public StatusResponse Skip(Call call)
    {
        var training = Find(call);
        double secondsLeft = (training.DateToFinish!.ToTime() - world.Now).TotalSeconds;
        if (secondsLeft > 0)
        {
            // The cast cuts off fractions, so 90.7 seconds are priced as 90.
            call.Me.PayGems(Champion.GetGemCostForSkippingTime((int)secondsLeft));
            training.DateStarted = training.DateToFinish = world.Now.ToText();
        }
        return Answers.Done;
    }

    public StatusResponse Complete(Call call)
    {
        var training = Find(call);
        if (training.DateToFinish!.ToTime() > world.Now)
            throw new Refusal("This training takes a little longer");
        var legend = call.Me.Legend(training.Champion!);
        legend.Attribute(training.Stat!)!.Learn();
        // Only a training that began at the limit has an entry here; it takes one level from the
        // attribute chosen then.
        if (call.Me.Untraining.TryGetValue(training.Key!, out string? unlearned))
            legend.Attribute(unlearned)!.Learn(-1);
        // Rates the legend after both changes, so that the result covers the gain and the loss.
        legend.Rate();
        call.Me.EndTraining(training);
        return Answers.Done;
    }

    public StatusResponse Cancel(Call call)
    {
        call.Me.CancelTraining(Find(call));
        return Answers.Done;
    }

    static ChampionStats ToUnlearn(Call call, Champion legend)
    {
        if (call.Optional("statToUnTrain") is not { } name)
            throw new Refusal($"{legend.Name} has to forget something first");
        var attribute = Attribute(legend, name);
        // The attribute must have a level to lose and can't be the one in training, or the gain
        // and the loss would cancel out.
        return attribute.Level().Shown > 0 && name != call["stat"]
            ? attribute
            : throw new Refusal($"{legend.Name} has nothing to forget there");
    }

    static ChampionStats Attribute(Champion legend, string name) => legend.Attribute(name) ?? throw BadCall.Missing("attribute");

    static Training Find(Call call) =>
        call.Me.Trainings.Find(training => training.Key == call["trainingKey"]) ?? throw BadCall.Missing("training");
}
