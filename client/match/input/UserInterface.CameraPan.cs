public sealed partial class UserInterface
{
    // A scripted camera move that the player cannot interrupt.
    public sealed class CameraPan
    {
        /// <summary>
        /// The constructors store only the destinations. The first Advance puts the camera's place
        /// in front of them, so a queued pan starts from wherever the camera is when its turn
        /// comes.
        /// </summary>
        readonly List<Vector2> points = [];

        // Total and elapsed seconds.
        readonly float timeToMove;
        float t;

        // Holds the last position until another pan is queued.
        readonly bool holdAtEndOfPan;

        // Otherwise it eases in and out.
        readonly bool isLinear;

        public CameraPan(Vector3 target, float seconds, bool holdsAtEnd)
        {
            timeToMove = seconds;
            holdAtEndOfPan = holdsAtEnd;
            points.Add(target.AsVector2());
        }

        // From a server command.
        public CameraPan(Fields data)
        {
            timeToMove = data.Float("t");
            holdAtEndOfPan = data.Bool("h");
            isLinear = data.Bool("l");
            if (data.Has("positions"))
                points.AddRange(data.List("positions").Objects.Select(PlaceOf));
            else
                points.Add(PlaceOf(data));
        }

        static Vector2 PlaceOf(Fields data) => data.Point("x", "y");

        /// <summary>
        /// A pan that holds its end stays in the queue after its time is up, and so keeps the
        /// interface locked, until another pan waits behind it or the queue is cleared.
        /// </summary>
        public bool IsOver(bool isAnotherWaiting) => t >= timeToMove && (isAnotherWaiting || !holdAtEndOfPan);

        // Advances the pan and returns the camera's new position.
        public Vector2 Advance(Vector2 camera, float seconds)
        {
            if (t == 0)
                points.Insert(0, camera);
            t += seconds;
            // Testing the time first also keeps a duration of zero out of the division: such a pan
            // jumps straight to its end.
            float share = t >= timeToMove ? 1 : t / timeToMove;
            return PointAt(isLinear ? share : Ease.Smoother(share));
        }

        Vector2 PointAt(float share)
        {
            // Measures along the whole path, so long legs take more of the time than short ones.
            // With points (0,0), (4,0), (4,6) and a share of 0.7, 7 of 10 units are due: the first
            // leg uses 4, and the remaining 3 of 6 give (4,3).
            float left = share * Length();
            for (int i = 1; i < points.Count; i++)
            {
                float step = Vector2.Distance(points[i - 1], points[i]);
                if (left < step)
                    return Vector2.Lerp(points[i - 1], points[i], left / step);
                left -= step;
            }
            return points[^1];
        }

        float Length()
        {
            float length = 0;
            for (int i = 1; i < points.Count; i++)
                length += Vector2.Distance(points[i - 1], points[i]);
            return length;
        }
    }

    readonly List<CameraPan> cameraPans = [];

    public void AddCameraPan(CameraPan pan) => cameraPans.Add(pan);

    public void ClearCameraPans() => cameraPans.Clear();

    // Plays the pans in order. No unit is selected or controlled meanwhile.
    void PlayCameraPans()
    {
        if (cameraPans is not [var pan, ..] || CameraController.instance is not { } camera)
            return;
        ReleaseUnitsForPan();
        camera.SetPosition(pan.Advance(camera.Place, Time.RealStep));
        if (pan.IsOver(isAnotherWaiting: cameraPans.Count > 1))
            cameraPans.RemoveAt(0);
    }

    void ReleaseUnitsForPan()
    {
        // Must come first, since SelectUnit refuses to leave a unit that the camera is locked to.
        lockUnitId = -1;
        if (selectedUnit != null || followUnit != null)
            SelectUnit(null, justFollow: false, forceControlToEnd: false);
        // ControlUnit(null) would do nothing here, because a queued pan locks the interface. The
        // id is cleared too, or Step would take the legend back by it.
        if (controlUnitId != -1)
            SetControlUnit(-1);
    }
}
