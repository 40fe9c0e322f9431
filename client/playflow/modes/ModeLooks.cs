/*
 * Maps a game mode to the text and picture that present it. A match is first reduced to one of
 * four modes, whose picture is then taken; LevelPictures falls back to the training ground if a
 * level has no picture.
 */
using static PlayMenu.GAME_MODES;

// Description and picture of each game mode, shared by its card and the play menu.
static class ModeLooks
{
    public static string DescriptionOf(PlayMenu.GAME_MODES mode) =>
        mode switch
        {
            PRACTICE => "Try your legends against the computer.",
            QUICK_PLAY => "You lead the whole team alone. Your rating is at stake.",
            QUICK_PLAY_DUO => "You share the team with somebody. Your rating is at stake.",
            CASUAL => "Just for fun: your rating isn't at stake.",
            COOP_PLAY => "Two players side by side against the computer.",
            LOBBY => "Your legends for the lobby's match.",
            SELECT_LOADOUT => "Your party shares these five legends.",
            _ => "",
        };

    /// <summary>
    /// The order of the cases counts: no match or one without multiplayer is practice, and a ranked
    /// match looks like QUICK_PLAY even with two users in team A. Only unranked ones are told apart
    /// by that number.
    /// </summary>
    public static Picture PictureOf(Match? match) =>
        PictureOf(
            match switch
            {
                not { IsMultiplayer: true } => PRACTICE,
                { IsRanked: true } => QUICK_PLAY,
                { TeamAUsers.Count: > 1 } => COOP_PLAY,
                _ => CASUAL,
            }
        );

    /// <summary>
    /// Both ranked modes, the lobby and the party's loadout share the last picture.
    /// </summary>
    public static Picture PictureOf(PlayMenu.GAME_MODES mode) =>
        LevelPictures.Of(
            mode switch
            {
                PRACTICE => "practice",
                CASUAL => "level7",
                COOP_PLAY => "level10",
                _ => "level3",
            }
        );
}
