// Builds the round action buttons: spells, attack, emote and recall.
static class RoundButtons
{
    /// <summary>
    /// Spell buttons should not exceed this, because PrepareIcon prepares icons for this size: 88 ×
    /// 0.64 = 56.32 units.
    /// </summary>
    public const float LargestSpell = 88;

    /// <summary>
    /// The icon's part of a button's size. PrepareIcon uses it too, so that icons are prepared at
    /// the size at which they are shown.
    /// </summary>
    const float IconShare = 0.64f;

    // The lower right corner of what is said about a spell, from that of the screen. It covers neither the controls nor the items.
    static readonly Vector2 besideControls = new(-340, 120);

    // The strongest spell gets a golden button.
    public static SceneObject Spell(Place place, bool isStrongest = false)
    {
        // The parts are sized from the height alone, so the place is expected to be square. At 88
        // the padlock is 35.2 wide and sits 7.04 above the middle, with the level 17.6 below it.
        float size = place.Size.Y;
        var face = Kit.Piece("spell");
        var icon = Kit.Icon("spell-star", Place.Center(size * IconShare, size * IconShare));
        var mana = Texts.OverWorld("", Place.Bottom(0, -6, size, 18), 14, color: "#8FD6FF");
        var level = Texts.OverWorld("", Place.Center(0, -size * 0.2f, size, 18), 14);
        var padlock = Kit.Icon("lock", Place.Center(0, size * 0.08f, size * 0.4f, size * 0.4f));
        var locked = new SceneObject("Lock", Place.Fill()) { padlock, level };
        var cooldown = SpellDurationRemaining.Create(size);
        // The SpellButton holds references to the very parts that become its neighbours below, so
        // it can change them without searching. `isStrongest` affects only the usable face; the
        // disabled one is the same for all spells.
        var button = new SpellButton
        {
            face = face,
            icon = icon.Image,
            mana = mana.Label,
            lockPanel = locked,
            lockLevel = level.Label,
            duration = cooldown.Find<SpellDurationRemaining>()!,
            usable = Kit.PieceNamed(isStrongest ? "spell-ready" : "spell"),
            unusable = Kit.PieceNamed("spell-disabled"),
        };
        // The tooltip is placed relative to its button. Subtracting the button's own offset
        // cancels that out, so the text appears at the same spot of the screen for each spell.
        return new("Spell", place)
        {
            new HudControl(),
            face,
            button,
            new Button(),
            icon,
            cooldown,
            locked,
            mana,
            CustomTooltip.Create(button.Describe, besideControls - place.Offset),
        };
    }

    // So that the buttons don't appear without their icons when the legend is steered.
    public static void PrepareIcon(Unit.Spell spell) => SpellButton.IconOf(spell)?.PrepareFor(LargestSpell * IconShare, priority: 1);

    /// <summary>
    /// Reuses SpellButton with nothing but an icon. Its face, labels, lock and countdown stay unset
    /// here, so code in SpellButton that touches them has to allow for that.
    /// </summary>
    public static SceneObject Emote(Place place)
    {
        var icon = Kit.Icon("heart", Inside(place));
        var button = new SpellButton { icon = icon.Image };
        return new("Emote", place) { new HudControl(), Kit.Piece("spell"), button, new QuorvaleButton(button.OnTap), icon };
    }

    /// <summary>
    /// Centres an icon in a button by the same share as for spells: 132 gives 84.48.
    /// </summary>
    static Place Inside(Place around) => Place.Center(around.Size.X * IconShare, around.Size.Y * IconShare);

    /// <summary>
    /// The Button gets no action here, because ControlInterface adds its own OnPress to this
    /// object.
    /// </summary>
    public static SceneObject Attack(Place place) =>
        new("Attack", place) { new HudControl(), Kit.Piece("attack"), new Button(), Kit.Icon("attack", Inside(place)), Key("Space") };

    // A keycap at a control's lower edge that shows its keyboard shortcut: a word, or letters as `KeyLetters` writes them.
    public static SceneObject Key(string name = "", string letters = "")
    {
        var key = Texts.Name(name, Place.Center(0, 16), TextAlign.Center, Palette.OnCream);
        // KeyLetters takes over the label, so callers pass either a name or letters and leave the
        // other empty.
        if (letters != "")
            key.Add(new KeyLetters(key.Label, letters));
        key.Label.Fit = Fit.Width;
        var row = new Row
        {
            Fit = Fit.Width,
            Padding = new(8, 0, 8, 2),
            Align = new(0.5f),
        };
        // The width of 0 is no mistake: label and row both fit their width to the content, so
        // "Space" gets a wider cap than a single letter. Only the height of 22 is fixed.
        return new("Key", Place.Bottom(0, -10, 0, 22)) { Kit.Piece("keycap"), row, key };
    }

    /// <summary>
    /// CancelCast has to be part of this element, since ControlScreen looks it up here to hand it
    /// to the spell cast.
    /// </summary>
    public static SceneObject Cancel(Place place) =>
        new("Cancel", place) { Kit.Piece("attack"), new CancelCast(), Kit.Icon("close", Inside(place)) };

    // The selected legend's recall button and its progress bar.
    public static SceneObject Recall(Place place)
    {
        var countdown = SpellDurationRemaining.Create(place.Size.Y);
        var question = Texts.OverWorld("", Place.Top(0, -22, 160, 20), 14);
        var message = Texts.OverWorld("", Place.Top(0, 0, 360, 24), 18);
        var bar = ProgressBar.Create("blue", Place.Bottom(0, 0, 260, 16));
        var castingBar = new TeleportBar { message = message.Label, bar = bar.Find<ProgressBar>()! };
        var icon = Kit.Icon("recall", Inside(place));
        var button = new TeleportSpellButton
        {
            icon = icon.Image,
            duration = countdown.Find<SpellDurationRemaining>()!,
            question = question.Label,
            castingBar = castingBar,
        };
        // The outer object fills its parent, so that the button can go to `place` while the bar
        // keeps its own spot at the bottom centre. The TeleportSpellButton sits above both and
        // reaches the bar through `castingBar`.
        return new("Recall", Place.Fill())
        {
            button,
            new SceneObject("Recall Button", place)
            {
                new HudControl(),
                Kit.Piece("spell"),
                new QuorvaleButton(button.OnTap),
                icon,
                countdown,
                question,
            },
            new SceneObject("Recall Bar", Place.Bottom(0, 150, 360, 46)) { castingBar, message, bar },
        };
    }
}
