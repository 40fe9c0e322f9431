/*
 * Plays emotes on a fighter that is already running and reads the animation on track 0 at once and
 * again after time has passed.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class EmoteAnimationTests : TownVisit
{
    /// <summary>
    /// Without a first animation the loop starts directly; without a loop the figure comes to rest.
    /// An unknown loop leaves the running untouched, even though "Cheer" exists.
    /// </summary>
    [Theory]
    [InlineData("", "EmoteJig", "EmoteJig", "EmoteJig")]
    [InlineData("Cheer", null, "Cheer", "Stand|Idle")]
    [InlineData("", "", "Stand|Idle", "Stand|Idle")]
    [InlineData("Cheer", "NoSuchDance", "Run", "Run")]
    public void An_emote_plays_what_it_names(string once, string? loop, string first, string later)
    {
        var model = new FigureImage(AssetCache.Figures + "fighter");
        model.Skeleton.Set(0, "Run", loops: true);
        EmoteMenu.PlayEmoteAnimation(model, Legend("knight"), new Emote { Animation = once, AnimationLoop = loop });
        Assert.Matches(first, model.Skeleton.Current(0)!.Name);
        model.Skeleton.Advance(10);
        Assert.Matches(later, model.Skeleton.Current(0)!.Name);
    }
}
