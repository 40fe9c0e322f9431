/*
 * Lists the stances given through `Directives.Be`; a legend starts at `Neutral`.
 */
namespace Quorvale.Battlefield;

enum Stance
{
    Defensive,
    Neutral,
    Aggressive,
}
