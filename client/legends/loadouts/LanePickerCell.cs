// One place of the lane picker: a legend with its button, or a free place.
sealed class LanePickerCell : Component
{
    public required ChampionAvatarCard card;
    public required Button choice;
    public required SceneObject free;
}
