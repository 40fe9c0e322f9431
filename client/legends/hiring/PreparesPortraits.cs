// Rasterises the portraits of all legends for sale while the player looks at something else, so that their cards never open blank.
sealed class PreparesPortraits(float size) : Component
{
    const int AfterWhatIsShown = 5;

    // Reading a figure takes a moment, so they take turns.
    const float SecondsApart = 0.05f;

    protected override void Activated() => Run(Prepare());

    IEnumerable<Wait> Prepare()
    {
        var units = Tuner.data["units"];
        foreach (string legendClass in units.Keys.Where(key => LegendClasses.IsForSale(units[key])))
        {
            yield return Wait.RealSeconds(SecondsApart);
            if (AssetCache.GetProfile(legendClass) is { } portrait)
                _ = portrait.Prepare(size * Interface.Scale / portrait.Size.X, AfterWhatIsShown);
        }
    }
}
