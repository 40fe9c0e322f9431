/*
 * Tells what an `Objective` aims at; only `ReturnToBase` needs no living target.
 */
namespace Quorvale.Battlefield;

enum ObjectiveKind
{
    TargetEntity,
    TargetCamp,
    ReturnToBase,
}
