namespace Quorvale.Battlefield;

// The magician's special animations, numbered as the client expects them.
enum MagicTrick
{
    IntoRabbits,
    OutOfRabbits,
    Catch,
}
