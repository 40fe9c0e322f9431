using Quorvale;
using Quorvale.Api.Model;

// One player's profile and recent matches.
sealed class ProfileMenu : SingleMenu<ProfileMenu>
{
    public static void Show(Profile profile) => instance?.ShowMenu();

    public static void ShowOwnProfile()
    {
        if (State.profile.t is { } own)
            Show(own);
    }
}
