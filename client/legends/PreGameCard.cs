/*
 * Builds a card that ignores presses, hides the lane state and can face either way; Show then
 * loads a legend into the avatar that Create kept.
 */
using Quorvale.Api.Model;

/// A legend that is about to fight.
sealed class PreGameCard : Component
{
    const float Width = 132,
        Height = 172;

    public required ChampionAvatarCard avatar;

    /// Team B looks to the left.
    public static SceneObject Create(bool isMirrored)
    {
        var card = ChampionAvatarCard.Create(Place.Center(Width, Height), 1.15f);
        var avatar = card.Find<ChampionAvatarCard>()!;
        avatar.doesNotShowLoadoutState = true;
        avatar.actionButton.IsInteractable = false;
        // Mirrors only the stage with the figure, so name and rating stay readable.
        if (isMirrored)
            avatar.stage.LocalScale = new(-1, 1, 1);
        card.Add(new PreGameCard { avatar = avatar });
        return card;
    }

    public void Show(Champion legend) => avatar.Load(legend);
}
