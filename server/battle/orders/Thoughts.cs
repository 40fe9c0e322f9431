/*
 * Keeps one Reader for each client that has turned the display on. A timer compares each legend's
 * current thought with what that client was last shown, and sends only the differences, as the
 * removal and creation of a visual effect. A new thought also goes to the text stream, unless the
 * client follows another legend.
 */
using Engine;

namespace Quorvale.Battlefield;

// Tells developers what the computer players have in mind: over each legend's head, and in a text stream, which can follow one legend.
sealed class Thoughts(Battle battle, Broadcaster broadcaster)
{
    const float Every = 0.25f;

    readonly Dictionary<ClientView, Reader> readers = [];
    /// <summary>
    /// Set at the first switch-on and not cleared, so that turning the display off and on again
    /// does not start a second timer.
    /// </summary>
    bool isBegun;

    sealed class Reader
    {
        public Unit? Followed { get; set; }

        // What stands over the heads.
        public Dictionary<Legend, (Aura Aura, string Text)> Shown { get; } = [];
    }

    public void Tell(ClientView view, bool isOn)
    {
        if (!isOn && readers.Remove(view, out var reader))
            foreach (var (aura, _) in reader.Shown.Values)
                view.Tell("e", Lasting.Removal(aura));
        else if (isOn)
            readers.TryAdd(view, new());
        if (isBegun || !isOn)
            return;
        isBegun = true;
        battle.Every(Every, Update);
    }

    public void Follow(ClientView view, Unit? unit)
    {
        // Does nothing for a client without the display. A null unit means that the stream covers
        // all legends again.
        if (readers.TryGetValue(view, out var reader))
            reader.Followed = unit;
    }

    void Update()
    {
        foreach (var view in broadcaster.Views)
            if (readers.TryGetValue(view, out var reader))
                foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
                    Update(view, reader, legend);
    }

    void Update(ClientView view, Reader reader, Legend legend)
    {
        bool isShown = reader.Shown.TryGetValue(legend, out var old),
            isThinking = legend.IsAlive && !legend.Directives.IsSteered && view.Knows(legend);
        string text = isThinking ? legend.Thought : "";
        // A change from one thought to another removes the old effect here and creates a new one
        // below. A thought that ends, or a legend that dies or gets steered, gives an empty text
        // and only the removal. For a legend not shown yet, old.Text is null, so a first thought
        // counts as new.
        if (isShown && text != old.Text)
        {
            reader.Shown.Remove(legend);
            view.Tell("e", Lasting.Removal(old.Aura));
        }
        if (text == "" || text == old.Text)
            return;
        var aura = new Aura(battle.NewVisualId(), "AiDebugTextEffect", legend, legend);
        reader.Shown[legend] = (aura, text);
        view.Tell("e", Lasting.Creation(aura).Put("m", text));
        if (reader.Followed is null || reader.Followed == legend)
            view.Tell("debugText", new Fields(1).Put("text", $"{legend.Name} {text}"));
    }
}
