// The game keeps its services in static fields, so tests cannot run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
