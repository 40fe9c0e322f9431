using Quorvale.Api;

// The news that the player has not read yet.
public class LatestNewsMenu : OverlayContentMenu
{
    public static void ShowNews() { }

    public static void ReadNews() => UserApi.SetLastNewsReadDate(_ => { });
}
