// Expanding rings at a point of the minimap.
public class MiniMapPing : Component
{
    // Seconds.
    const float pingLifetime = 3;

    public required Image image;
    public required Animator anim;

    float lifeTime;

    public static SceneObject Create()
    {
        // One ring takes 0.75 seconds, so a lifetime of 3 seconds has room for 4 of them while
        // game time and real time run at the same pace.
        const float size = 48,
            once = 0.75f;
        var ping = new MiniMapPing
        {
            image = new(Kit.PieceNamed("map-ring")) { IsTouchable = false },
            anim = new()
            {
                IsInRealTime = true,
                States =
                {
                    new("pingAnimation", once, loops: true)
                    {
                        { "", Aspect.Scale, 0.2f, 1, Ease.Out },
                        { "", Aspect.Alpha, 1, 0, Ease.In },
                    },
                },
            },
        };
        var element = new SceneObject("Ping", Place.Center(size, size)) { ping, ping.image, ping.anim };
        element.Active = false;
        return element;
    }

    public void Show(Vector2 spot, Color color)
    {
        // The offset counts from the map's centre, as the result of `MiniMap.ToMap` does.
        Owner.Place!.Offset = spot;
        image.Color = color;
        // Restarting the countdown gives a reused ping its full time again.
        lifeTime = pingLifetime;
        Owner.Active = true;
        anim.Play("pingAnimation");
    }

    protected override void Step()
    {
        lifeTime -= Time.Step;
        // A finished ping is only hidden, because the array in `MiniMapNotifications` keeps it for
        // a later `Show`.
        Owner.Active = lifeTime > 0;
    }
}
