/// <summary>How a menu keeps up with the records that it shows.</summary>
static class Watching
{
    extension(Component menu)
    {
        /// <summary>Call in <c>Activated</c>: fills now and, while open, on every new record and change of language.</summary>
        public void Watch(Action fill, params IStatePoller[] pollers) => Start(menu, fill, pollers, evenWhileClosed: false);

        /// <summary>As <c>Watch</c>, for the few that must also take in new records while they are closed.</summary>
        public void WatchAlways(Action fill, params IStatePoller[] pollers) => Start(menu, fill, pollers, evenWhileClosed: true);
    }

    static void Start(Component menu, Action fill, IStatePoller[] pollers, bool evenWhileClosed)
    {
        if (!menu.Owner.Components.OfType<Watcher>().Any(known => known.Calls(fill)))
        {
            var watcher = new Watcher(menu, fill, pollers, evenWhileClosed);
            menu.Owner.Add(watcher);
            watcher.Listen();
        }
        fill();
    }
}
