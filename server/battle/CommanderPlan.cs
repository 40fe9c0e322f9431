/*
 * Carries one commander's identity into a battle, within a `SidePlan`'s commander list.
 */
namespace Quorvale.Battlefield;

sealed record CommanderPlan(string Key, string Name, bool IsHuman);
