/*
 * Shows a dropdown of server versions and passes the chosen one to Quorvale.Version. Activation
 * selects the version now in force, Select stores another while the client is online, and the
 * close button calls Deactivate, which restores production before hiding the panel.
 */
using Quorvale.Api.Client;

// Picks the version of the game server and its tuning tables.
sealed class SelectGameServer : Component
{
    static readonly string[] versions = [TunerResponse.Production];

    public required DropDown dropdown;

    public static SceneObject Create()
    {
        var choice = Controls.DropDown(Place.Left(0, 0, 186, 48), Select, versions.Select(version => new DropDownOption(version)));
        var picker = new SelectGameServer { dropdown = choice.Find<DropDown>()! };
        return new("Server", Place.Center(240, 48)) { picker, choice, Buttons.Close(Place.Right(0, 0, 46, 46), picker.Deactivate) };
    }

    protected override void Activated()
    {
        // A version that is not in the list gives -1, and the dropdown then keeps its selection.
        int known = Array.LastIndexOf(versions, Quorvale.Version.GameServerVersion());
        if (known >= 0)
            dropdown.SetQuietly(known);
    }

    static void Select(int number)
    {
        Log.Info($"Select game server version: {versions[number]}");
        if (ApiClient.IsOnline())
            Quorvale.Version.SetGameServerVerision(versions[number]);
    }

    // Returns to the server that everybody plays on.
    public void Deactivate()
    {
        Quorvale.Version.SetGameServerVerision(TunerResponse.Production);
        Owner.Active = false;
    }
}
