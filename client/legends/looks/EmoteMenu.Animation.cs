public sealed partial class EmoteMenu
{
    /// <summary>Plays an emote on a legend's model. Without an emote the legend just stands.</summary>
    public static void PlayEmoteAnimation(FigureImage? skeleton, Champion champion, Emote? emote)
    {
        if (skeleton?.Skeleton is not { } figure)
            return;
        // Missing and empty names are dropped, so an emote may have an opening, a loop, both or
        // neither.
        string[] animations = [.. new[] { emote?.Animation, emote?.AnimationLoop }.OfType<string>().Where(name => name != "")];
        // If the model lacks even one of the animations, none is played and the figure goes on as
        // before. Without an emote the list is empty, so `emote` cannot be null inside.
        if (animations.Any(name => figure.Model.Find(name) == null))
        {
            Log.Info($"Could not set emote for: {champion.ChampionClass} {emote!.Name} {emote.Animation} {emote.AnimationLoop}");
            return;
        }
        string stand = StandAnimations.Pick(champion);
        if (emote != null)
            figure.Clear();
        // The opening plays once and standing follows. If there is a loop as well, it is queued
        // behind both.
        if (emote?.Animation is { Length: > 0 } once)
        {
            figure.Set(0, once, loops: false);
            figure.Queue(0, stand, loops: true);
        }
        if (emote?.AnimationLoop is { Length: > 0 } loop)
            figure.Queue(0, loop, loops: true)!.TimeScale = (float)(emote.TimeScale ?? 1);
        // Reached without an emote, or with one that names no animation.
        if (animations.Length == 0)
            StandAnimations.Start(figure, stand);
        else
            figure.Advance(Time.Step);
    }
}
