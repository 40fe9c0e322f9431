/*
 * Follows the background loops as the player moves between the street, the smithy and the hall of
 * fame. Heard puts the running loops and their volumes into one text, so a loop that is missing,
 * left over or at the wrong volume fails the comparison.
 */
namespace Tests;

public sealed class TownSoundsTests : TownVisit
{
    // The ambience that plays, each loop with its volume.
    static string Heard
    {
        get
        {
            var sounds = TownSounds.instance!;
            QuorvaleSound[] loops = [sounds.nature, sounds.village, sounds.harbour, sounds.blacksmith, sounds.market];
            return string.Join(' ', loops.Where(l => l.IsRunning).Select(l => $"{l.Owner.Name} {l.Owner.Find<SoundSource>()!.Volume:0.0}"));
        }
    }

    [Fact]
    public void Each_room_fades_into_its_own_sounds_and_back()
    {
        const string outdoors = "nature 0.8 village 0.8 harbour 0.3";
        Enter();
        Host.Run(8);
        Assert.Equal(outdoors, Heard);

        BuildingInterior.Enter("smithy");
        // No time has passed: the new loop already runs, but silently, and the others are still at
        // full volume. After the fade they have stopped and drop out of the text.
        Assert.Equal(outdoors + " blacksmith 0.0", Heard);
        Host.Run(8);
        Assert.Equal("blacksmith 0.8", Heard);

        BuildingInterior.Find("smithy")!.Find<Menu>()!.CloseMenu();
        Host.Run(0.5f);
        HallOfFame.instance!.ShowMenu();
        Host.Run(8);
        Assert.Equal("", Heard);

        Scenes.Load("Town"); // from within a room
        Host.Run(8);
        Assert.Equal(outdoors, Heard);
    }
}
