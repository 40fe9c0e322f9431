// The game keeps its services in static fields, as there is one of each: tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
