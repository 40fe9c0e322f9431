// One placed picture of the town. `Movement` is the speed or the travel distance of a piece that moves.
record struct TownPiece(string Name, Vector2 Place, float Scale, float Movement);
