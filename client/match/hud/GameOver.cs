/// Victory or defeat, and the way back.
public class GameOver : Component
{
    public void SetVictory() => Owner.Active = true;

    public void SetDefeat() => Owner.Active = true;
}
