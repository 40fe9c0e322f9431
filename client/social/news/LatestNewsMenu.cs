using Quorvale.Api;

// The news that the player has not read yet.
sealed class LatestNewsMenu : SingleMenu<LatestNewsMenu>
{
    public static void ShowNews() { }

    public static void ReadNews() => UserApi.SetLastNewsReadDate(_ => { });
}
