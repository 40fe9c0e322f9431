public partial class UserInterface
{
    /// A scripted camera move.
    public class CameraPan
    {
        /// <summary>
        /// Takes the move as a set of data fields.
        /// </summary>
        public CameraPan(Fields data) { }

        /// <summary>
        /// The same kind of move from single values, timed in seconds.
        /// </summary>
        public CameraPan(Vector3 target, float seconds, bool holdsAtEnd) { }
    }
}
