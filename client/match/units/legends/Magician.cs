// Plays his tricks on the server's command: turning into rabbits and back, and catching a thrown card.
public sealed class Magician : Unit
{
    public enum SkinType
    {
        Classic,
        Hatter,
        Headliner,
    }

    public SkinType skinType;

    public override void CustomServerCommand(Fields data)
    {
        if (isDead || !data.Has("r"))
            return;
        switch (data.Int("r"))
        {
            case 0:
                Show("IntoRabbits")?.MixDuration = 0;
                skeletalAnimation?.Skeleton.Queue(0, "RabbitsStill", loops: true);
                break;
            case 1:
                Show("OutOfRabbits");
                QueueStand();
                break;
            case 2:
                Show("CardCatch");
                QueueStand();
                break;
        }
    }

    TrackEntry? Show(string trick) => PlaySkeletalAnimation(trick, loop: false);
}
