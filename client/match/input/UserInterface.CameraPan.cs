public sealed partial class UserInterface
{
    // A scripted way of the camera. The player has to watch it.
    public sealed class CameraPan
    {
        readonly List<Vector2> points = [];

        // Seconds for the whole way, and those that have passed.
        readonly float timeToMove;
        float t;

        // Stays at the end until there is another.
        readonly bool holdAtEndOfPan;

        // Else it starts and ends softly.
        readonly bool isLinear;

        public CameraPan(Vector3 target, float seconds, bool holdsAtEnd)
        {
            (timeToMove, holdAtEndOfPan) = (seconds, holdsAtEnd);
            points.Add(target.AsVector2());
        }

        // As the server tells it.
        public CameraPan(Fields data)
        {
            (timeToMove, holdAtEndOfPan, isLinear) = (data.Float("t"), data.Bool("h"), data.Bool("l"));
            if (data.Has("positions"))
                points.AddRange(data.List("positions").Objects.Select(PlaceOf));
            else
                points.Add(PlaceOf(data));
        }

        static Vector2 PlaceOf(Fields data) => data.Point("x", "y");

        public bool IsOver(bool isAnotherWaiting) => t >= timeToMove && (isAnotherWaiting || !holdAtEndOfPan);

        // Where the camera is now, so many seconds later.
        public Vector2 Advance(Vector2 camera, float seconds)
        {
            if (t == 0)
                points.Insert(0, camera);
            t += seconds;
            float share = t >= timeToMove ? 1 : t / timeToMove;
            return PointAt(isLinear ? share : Ease.Smoother(share));
        }

        Vector2 PointAt(float share)
        {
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

    // One after the other. Meanwhile nothing is selected and nobody steered.
    void PlayCameraPans()
    {
        if (cameraPans is not [var pan, ..] || CameraController.instance is not { } camera)
            return;
        TakeView();
        camera.SetPosition(pan.Advance(camera.Place, Time.RealStep));
        if (pan.IsOver(isAnotherWaiting: cameraPans.Count > 1))
            cameraPans.RemoveAt(0);
    }

    void TakeView()
    {
        lockUnitId = -1;
        if (selectedUnit != null || followUnit != null)
            SelectUnit(null, justFollow: false, forceControlToEnd: false);
        if (controlUnitId != -1)
            SetControlUnit(-1);
    }
}
