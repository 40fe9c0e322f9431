using Quorvale.Api.Client;

// Shows the REST server in use and keeps a developer's own address. This client always stays with the live server: switching only
// logs in anew.
public sealed class ApiEndpointMenu : SingleComponent<ApiEndpointMenu>
{
    const string CustomEndpoint = "customEndpoint",
        IsInCustomMode = "isInCustomMode",
        CustomToken = "token.custom";

    public required Label currentEndpointText;
    public required TextField inputCustomEndpoint;

    protected override void Activated()
    {
        currentEndpointText.Text = LoginConnectingOverlay.GetEndpoint();
        inputCustomEndpoint.SetQuietly(GetCustomEndpoint());
    }

    public static bool GetIsInCustomMode() => false;

    public static string GetCustomEndpoint() => Preferences.GetText(CustomEndpoint);

    public static void SetCustomEndpoint(string endpoint)
    {
        Preferences.Set(CustomEndpoint, endpoint);
        Preferences.Save();
    }

    public void SetCustomEndpoint()
    {
        Log.Info($"Set to custom endpoint: {inputCustomEndpoint.Text}");
        SetCustomEndpoint(inputCustomEndpoint.Text);
        SetIsInCustomMode(1);
    }

    public void SetLiveEndpoint() => SetIsInCustomMode(0);

    // 1 is custom, 0 is live.
    public static void SetIsInCustomMode(int v)
    {
        Preferences.Delete(CustomToken);
        Preferences.Set(IsInCustomMode, v);
        Preferences.Save();
        Configuration.ApiKey.Remove("Authorization");
        State.Clear();
        Scene.Load(Scene.SCENE.Town);
    }
}
