// A full-width picture that moves with the camera according to its parallax.
record struct TownLayer(string Picture, float Parallax, float Y);
