// The play menu's panel with the two commander spells of the current loadout.
sealed class SelectSlots : SingleComponent<SelectSlots>
{
    public required PickCommanderSpellCard[] cards;

    static Json Spells => Tuner.Section("commanderSpells");

    public static SceneObject Create(Place place)
    {
        var cards = Several.Of(Loadout.SlotCount, PickCommanderSpellCard.Create);
        var caption = Texts.Body("COMMANDER SPELLS", Place.Center(0, 40), color: Palette.Second, size: 13);
        caption.Label.Weight = Weight.Bold;
        return new("Commander spells", place)
        {
            new SelectSlots { cards = cards.Each<PickCommanderSpellCard>() },
            Kit.Piece("panel-inset"),
            new Row
            {
                Spacing = Space.Tiny,
                Padding = new(14, 0, 6, 0),
                Align = new(0.5f),
            },
            caption.Wide(),
            cards,
        };
    }

    protected override void Activated() => this.Watch(Load, State.loadout);

    public void Load()
    {
        // Without a loadout there are no slots to check or to fill up.
        if (!State.loadout.HasState())
            return;
        // From here on Slots is not null: valid slots hold known spells, and FixSlots stores a new
        // list.
        if (!IsValidSlots())
            FixSlots();
        var slots = State.loadout.t.Slots!;
        Log.Debug($"Number of commander spells: {slots.Count}");
        foreach (var (slot, card) in cards.Index())
        {
            // A slot beyond the end of the list gets null and shows the plus sign. It gets no
            // action either, because SelectSlotsMenu reads the list at the slot's index.
            card.Show(slots.ElementAtOrDefault(slot));
            card.Owner.Button.Action = slot < slots.Count ? () => SelectSlotsMenu.instance?.SelectForSlot(slot) : null;
        }
    }

    /// <summary>
    /// Counts what remains without unknown and repeated spells. With two slots, [a, a] leaves one
    /// spell and is not valid.
    /// </summary>
    public static bool IsValidSlots() => KnownSpells().Count == Loadout.SlotCount;

    // Only on the client: the server hears of it with the next choice.
    public static void FixSlots()
    {
        var slots = KnownSpells();
        // Fills up with the first spells of the section that are in no slot yet. With two slots,
        // [b] and the keys a, b, c become [b, a].
        if (Spells.Keys.Count() > 1)
            slots.AddRange([.. Spells.Keys.Except(slots).Take(Loadout.SlotCount - slots.Count)]);
        State.loadout.t.Slots = slots;
    }

    /// <summary>
    /// Keeps the order of the slots and treats a missing list as empty.
    /// </summary>
    static List<string> KnownSpells() => [.. (State.loadout.t.Slots ?? []).Where(spell => spell != null && Spells.Has(spell)).Distinct()];
}
