/// <summary>Marks the element to which gained loot boxes fly while it is on the screen.</summary>
sealed class LootBoxLandingPad : Component;
