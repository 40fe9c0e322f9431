// Makes its button open a web page.
sealed class OpenLink : Component
{
    public required string link;

    protected override void FirstStep() => Owner.Button.Action += () => Host.Current.OpenAddress(link);
}
