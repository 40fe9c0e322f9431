sealed class LootBoxMenu : SingleMenu<LootBoxMenu>;
