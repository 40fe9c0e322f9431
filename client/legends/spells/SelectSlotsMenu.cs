// Where the player replaces the commander spell of one slot.
sealed class SelectSlotsMenu : SingleMenu<SelectSlotsMenu>
{
    public required RowList<SelectCommanderSpellCard> cards;

    int slotSelectingFor;

    public void SelectForSlot(int index)
    {
        // Comes first, since the cards are marked and given their actions for this slot.
        slotSelectingFor = index;
        UpdateSlotSelectButtons();
        ShowMenu();
    }

    public void UpdateSlotSelectButtons()
    {
        // A local copy, so that each card's action keeps the slot for which it was drawn, even
        // when the field changes later.
        int slot = slotSelectingFor;
        var slots = State.loadout.t.Slots!;
        cards.Show(
            Tuner.Section("commanderSpells").Keys,
            (card, spell) =>
            {
                card.Show(spell, isInSlot: slots[slot] == spell, isInLoadout: slots.Contains(spell));
                card.button.Action = () => Choose(spell, slot);
                Log.Debug($"Slot to select for: {slot}");
            }
        );
    }

    void Choose(string spell, int slot)
    {
        var slots = State.loadout.t.Slots!;
        // With slots [a, b], choosing b for slot 0 gives [b, a]. The old spell has to move before
        // the slot is overwritten below, or it would be lost.
        if (slots.IndexOf(spell) is >= 0 and var other) // the two change places
            slots[other] = slots[slot];
        slots[slot] = spell;
        State.loadout.InvalidateSentRequests(); // their answers would undo the choice
        LoadoutApi.CreateLoadout(State.loadout.t, _ => { }, Sending.TakeBack);
        // Shows the choice at once, without waiting for the server's answer.
        SelectSlots.instance?.Load();
        CloseMenu();
    }
}
