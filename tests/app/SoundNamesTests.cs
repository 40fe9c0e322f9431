/*
 * Holds lists of sound names against the clip lists in which they are looked up, so that a failure
 * names the missing ones. Missing splits a list and keeps the names without an entry; the one test
 * feeds it the constants, the last of them after a prefix for each side is added.
 */
namespace Tests;

public sealed class SoundNamesTests
{
    /// <summary>
    /// Names may stand in World too, as "lvlup" does; both are looked up in the scene's list.
    /// </summary>
    const string Interface = """
        AddCoins AddGems AllyBuyItem ButtonDown ButtonRelease BuySkin ChangeRank choose-a-username crack currencySwoosh DragonRoar
        EpicItem EquipSkin FlipUISwitch GemPickup groundSpray IngameClick ItemPurchaseSlotBounce ItemSell its-very-important-to-buy-items
        KillFeedTing KillFeedWoosh LegendaryItem lets-spend-someofthis-gold LevelingUpTraining lvlup match-loading-ping MatchFound
        NewLootbox NexusExplosion NexusPing NoCash NotEnoughCurrency Oh-no-goblins OldBuyItem PlatformSlam postGameLevelUp RaritySelected
        RecieveCoins RecieveGems season-reward select-skin-emote serverlist-select SkipTraining StanceSelection StartTraining swords-clang
        swords-fall swords-swosh UnitControlSelect unlock-a-building UnselectUnit victory-banner VoiceDefeated VoiceVictory
        """;

    const string World = """
        chickenBurst CoinSound CollectItem currencySwoosh EquipSkin lvlup Recall RecallLand tower-explosion-1 towerCrumble
        """;

    const string Units = """
        ArcherFireArrowShot BasicAttack BasicAttack2 BasicAttack3 BasicAttack4 BasicAttackFast CannonExplosion CardBurst CardReturn Death
        Death2 DeathLand DragonFireAttack flap PostAttack PostAttack2 PostAttack3 PostSpell PostSpell2 PostSpell3 PreAttack PreAttack2
        PreAttack3 PreSpell PreSpell2 PreSpell3 Spell Spell2 Spell3 SpellFlame TakeControl Understood WakeUpRoar
        """;

    /// <summary>
    /// Split at single blanks, so it must hold no line breaks; the blank after "Immortal" keeps two
    /// names apart.
    /// </summary>
    const string SideVoices =
        "Killed TowerDestroyed DoubleKill TripleKill QuadraKill KillingSpree Unstoppable Indestructible Immortal "
        + "Legendary DragonDefeated AncientCrabCaptured";

    /// <summary>
    /// A null separator splits at all white space, line breaks included. The cast chooses the
    /// overload.
    /// </summary>
    static string[] Missing(AssetCacheStaticAudioClipList among, string names) =>
        [.. names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(name => !among.Sounds.ContainsKey(name))];

    [Fact]
    public void No_sound_is_missing()
    {
        var scene = new SoundManager().allSoundsForScene;
        Assert.Empty(Missing(scene, Interface));
        Assert.Empty(Missing(scene, World));
        Assert.Empty(Missing(new("units"), Units));
        // "Killed" becomes "AllyKilled EnemyKilled"; twelve names give 24, and two without a side
        // are added.
        var voices = SideVoices.Split(' ').Select(name => $"Ally{name} Enemy{name}").Append("Annihilation Ludicrous");
        Assert.Empty(Missing(scene, string.Join(' ', voices)));
    }
}
