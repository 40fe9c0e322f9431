namespace Quorvale.Server;

// Lets the simulated players chat now and then, and answer whoever speaks to them.
sealed class SmallTalk
{
    const int EarlierTalks = 8;
    const double SecondsBetweenLines = 5,
        SecondsToAnswer = 5,
        SecondsBetweenAnswers = 20;
    const int ShortestPause = 60,
        LongestPause = 180;

    readonly World world;
    readonly Action<ChatLine, DateTimeOffset> say;
    readonly Deck<List<ChatLine>> talks;
    readonly List<(List<string> To, Deck<ChatLine> Lines)> answers;
    TimeSpan answersFrom;

    public SmallTalk(World world, Action<ChatLine, DateTimeOffset> say)
    {
        this.world = world;
        this.say = say;
        talks = new(world.Tables.Chat.Talks, world.Dice);
        answers = world.Tables.Chat.Answers.ConvertAll(answer => (answer.To, new Deck<ChatLine>(answer.Lines, world.Dice)));
        TalkEarlier();
        world.Later(Pause(), Talk);
    }

    // A player who writes several messages in a row gets one answer.
    public void Answer(string message)
    {
        if (world.Uptime < answersFrom)
            return;
        answersFrom = world.Uptime + TimeSpan.FromSeconds(SecondsBetweenAnswers);
        string[] words = message.ToLowerInvariant().Replace("?", " ? ").Split([' ', ',', '.', '!'], StringSplitOptions.RemoveEmptyEntries);
        var fitting = answers.Find(answer => answer.To.Count == 0 || answer.To.Exists(words.Contains));
        world.Later(SecondsToAnswer, () => say(fitting.Lines.Draw(), world.Now));
    }

    int Pause() => world.Dice.Next(ShortestPause, LongestPause);

    // Begins with some earlier talks, so that the first visitor does not find an empty chat.
    void TalkEarlier()
    {
        var time = world.Now.AddSeconds(-EarlierTalks * LongestPause);
        for (int talk = 0; talk < EarlierTalks; talk++, time = time.AddSeconds(LongestPause))
            foreach (var (i, line) in talks.Draw().Index())
                say(line, time.AddSeconds(i * SecondsBetweenLines));
    }

    void Talk()
    {
        foreach (var (i, line) in talks.Draw().Index())
            world.Later(i * SecondsBetweenLines, () => say(line, world.Now));
        world.Later(Pause(), Talk);
    }
}
