// Tells developers what a computer player has in mind, over the head of its unit.
public sealed class AiDebugTextEffect : Effect
{
    public required WorldText text;

    // "m" is the text, "f" the unit.
    public override void Init(Fields data)
    {
        text.Block.Text = data.Text("m") ?? "";
        if (Game.FindUnit(data.Int("f", -1)) is not { } thinker)
            return;
        var overHead = new Vector3(0, thinker.Height, 0);
        Owner.Position = thinker.Owner.Position + overHead;
        Owner.Find<FollowUnit>()?.offset = overHead;
    }
}
