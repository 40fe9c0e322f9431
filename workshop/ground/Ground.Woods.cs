// Trees, stones and ruins. A tree stands only where it hides nothing that matters.
partial class Ground
{
    // On the cliff, in rows from back to front: trees at the rim, canopy behind.
    void Forest()
    {
        string[] canopy = { "canopy-a", "canopy-b", "canopy-c" };
        var forest = new List<Piece>();
        for (double row = 27.2; row > 2; row -= .98)
        {
            for (double column = -40 + dice.Between(0, 1); column < 40; column += 1.95)
            {
                double x = column + dice.Between(-.35, .35),
                    y = row + dice.Between(-.22, .22),
                    behindRim = y - CliffY(x);
                if (Math.Abs(x - .4) < 2.5 && y > 22)
                    continue;
                if (behindRim > 2.5)
                    Put(forest, canopy[dice.Index(3)], x, y, dice.Between(.95, 1.2), dice.Next() < .5);
                else if (behindRim > .75 && dice.Next() < .82)
                    Put(
                        forest,
                        rim[(int)(Math.Abs(Noise(x / 4, y / 4, 7)) * 5.9 + dice.Next()) % 6],
                        x,
                        y,
                        dice.Between(.8, 1.0),
                        dice.Next() < .5
                    );
                else if (behindRim > .3 && dice.Next() < .5)
                    Put(forest, dice.Next() < .5 ? "bush-round" : "rock-b", x, y, dice.Between(.8, 1), dice.Next() < .5);
            }
        }
        foreach (
            var (peakX, peakY, scale) in new[]
            {
                (-31.5, 17.5, 1.1),
                (-24.5, 21.6, .9),
                (-35.8, 10.2, .8),
                (30.6, 19.2, 1.15),
                (35.4, 12.4, .85),
                (23.2, 23.4, .8),
            }
        )
        {
            forest.RemoveAll(i => Math.Abs(i.X - peakX) < 2.6 * scale && i.Y < peakY + .9 && i.Y > peakY - .5);
            Put(forest, "peak", peakX, peakY, scale, peakX > 0);
        }
        flat.AddRange(forest.OrderByDescending(i => i.Y));
    }

    // Free spots in the jungle, far enough from everything, and the same on the other side.
    void TreeGroups()
    {
        string[] kinds = ["oak", "pine", "birch", "oak", "blossom"];
        for (double row = -22; row < 22; row += 1.9)
        for (double column = -35; column < -1.5; column += 2.3)
        {
            double x = column + dice.Between(-.5, .5),
                y = row + dice.Between(-.4, .4);
            if (!IsOpen(x, y))
                continue;
            double room = new[] { FromLane(x, y) - 1.3, FromTrail(x, y) - .3, FromRiver(x, y) - 1.6, FromCamp(x, y) + .2 }.Min();
            if (room >= .7)
                groups.Add((Math.Round(x, 1), Math.Round(y, 1), Math.Round(Math.Min(room, 1.7), 1), kinds[dice.Index(5)]));
        }
        groups = groups.Concat(groups.Select(g => (-g.x, g.y, g.radius, g.kind))).ToList();
    }

    // Trees in the middle of each group, where they hide nothing, and low growth round them.
    void JungleTrees()
    {
        string[] low = ["bush-round", "bush-berry", "bush-round", "rock-b", "bush-round", "log", "bush-round", "bush-berry", "rock-a"];
        var placed = new List<(double x, double y)>();
        foreach (var group in groups.Where(g => g.x < 0))
            for (int i = 0; i < 9; i++)
            {
                double angle = dice.Between(0, 6.283),
                    away = Math.Sqrt(dice.Next()) * group.radius,
                    x = group.x + Math.Cos(angle) * away,
                    y = group.y + Math.Sin(angle) * away * Squash;
                if (!IsOpen(x, y))
                    continue;
                double scale = dice.Between(.78, 1.0),
                    height =
                        scale
                        * group.kind switch
                        {
                            "blossom" => 2.5,
                            "pine" => 2.8,
                            _ => 3.0,
                        };
                bool isTree = i < 5 && HidesNothing(x, y, height) && HidesNothing(-x, y, height);
                string piece;
                if (isTree)
                    piece = "tree-" + (dice.Next() < (group.kind == "blossom" ? .45 : .8) ? group.kind : "oak");
                else
                {
                    piece = low[dice.Index(9)];
                    scale = dice.Between(.75, 1);
                }
                if (placed.Exists(p => Distance(p.x, p.y, x, y) <= (isTree ? 1.15 : 1)))
                    continue;
                placed.Add((x, y));
                bool mirrored = dice.Next() < .5;
                Put(upright, piece, x, y, scale, mirrored);
                Put(upright, piece, -x, y, scale, !mirrored);
            }
    }

    bool IsOpen(double x, double y) =>
        FromLane(x, y) > (Math.Abs(x) < 5 ? 3.2 : 1.9)
        && FromTrail(x, y) > .85
        && FromRiver(x, y) > 3.2
        && FromCamp(x, y) > .25
        && FromBase(x, y) > 6.6
        && FromBuilding(x, y) > .35
        && FromLane(-x, y) > 1.9
        && FromRiver(-x, y) > 3.2
        && FromBuilding(-x, y) > .35
        && y < CliffY(x) - 2.4
        && y < CliffY(-x) - 2.4
        && y > ShoreY(-x) + .7
        && y > ShoreY(x) + .7;

    // Whether a tree's crown leaves every lane, camp and pit in sight.
    bool HidesNothing(double x, double y, double height)
    {
        if (Hides(x, y, height))
            return false;
        foreach (var (aside, share) in new[] { (0, .45), (-.6, .65), (.6, .65), (0, .95) })
        {
            double leafX = x + aside,
                leafY = y + height * share;
            if (
                FromLane(leafX, leafY) < 1.35
                || FromTrail(leafX, leafY) < .4
                || FromCamp(leafX, leafY) < -.5
                || FromRiver(leafX, leafY) < 2
                || FromBase(leafX, leafY) < 5.6
            )
                return false;
        }
        return true;
    }

    // Ruins and carved stones at the mouths of the trails.
    void Landmarks()
    {
        foreach (int side in new[] { -1, 1 })
        {
            foreach (
                var (piece, x, y, scale) in new (string, double, double, double)[]
                {
                    ("ruin-arch", 11.6, 9.6, 1),
                    ("ruin-pillar", 4.4, 7.6, 1),
                    ("ruin-stone", 13.6, 2.6, 1),
                    ("rock-spire", 4.2, 14.6, 1),
                    ("ruin-stone", 15.6, 8.4, .9),
                    ("ruin-pillar", 5.0, -7.4, .95),
                    ("rock-spire", 12.2, -9.9, 1),
                    ("ruin-stone", 13.8, -2.9, 1),
                    ("ruin-arch", 12.4, -12.2, .85),
                }
            )
            {
                upright.RemoveAll(other => Distance(other.X, other.Y, side * x, y) < 1.5);
                Put(upright, piece, side * x, y, scale, side > 0);
            }
        }
        Put(upright, "ruin-pillar", pond.x - .4, pond.y + 2.1, 1);
        Put(upright, "rock-b", pond.x + .6, pond.y + 1.95, .9);
    }

    // Half a ring round the back of each camp, open where the trails come in.
    void CampStones()
    {
        string[] kinds = { "camp-stone-a", "camp-stone-gem", "camp-stone-b" };
        foreach (var camp in camps)
        {
            bool isBig = camp.name == "camp-big";
            int stones = isBig ? 13 : 9;
            for (int i = 0; i < stones; i++)
            {
                double angle = (i + .5) / stones * Math.PI,
                    radius = isBig ? 2.15 : 1.5,
                    x = camp.x - Math.Sign(camp.x) * Math.Cos(angle) * radius,
                    y = camp.y + Math.Sin(angle) * radius * Squash;
                if (FromTrail(x, y) > 1)
                    Put(upright, kinds[i % 3], x, y, i % 2 == 0 ? 1 : .85);
            }
        }
    }

    // Reeds on the banks, low growth on the southern rim.
    void BanksAndShore()
    {
        foreach (var q in riverCurve)
            if (dice.Next() < .10 && Math.Abs(q.y) > 3.4 && Math.Abs(q.y) < 19)
            {
                double side = dice.Next() < .5 ? -1 : 1;
                double x = q.x + side * 1.75;
                if (Distance(dragonPit.x, dragonPit.y, x, q.y) > 5.6 && Distance(pond.x, pond.y, x, q.y) > 4)
                    Put(upright, "reeds", x, q.y, dice.Between(.8, 1), side > 0);
            }
        foreach (var q in shore)
            if (Math.Abs(q.x) < 37 && Math.Abs(q.x + .4) > 4.2 && dice.Next() < .42)
            {
                double x = q.x + dice.Between(-.2, .2),
                    y = ShoreY(x) + dice.Between(.3, .7);
                if (FromLane(x, y) < 2.0)
                    continue;
                Put(
                    upright,
                    new[] { "bush-round", "rock-b", "bush-berry", "bush-round", "bush-round", "rock-a" }[dice.Index(6)],
                    x,
                    y,
                    dice.Between(.7, .95),
                    dice.Next() < .5
                );
            }
    }

    void WoodsBehindBases()
    {
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 60; i++)
            {
                double x = dice.Between(31.8, 38.2),
                    y = dice.Between(-3.2, 2.2);
                if (
                    y > CliffY(side * x) - 2
                    || y < ShoreY(side * x) + .6
                    || Distance(26.5, 0, x, y) < (y < -.3 ? 8.4 : 6.9)
                    || !upright.All(q => Distance(q.X, q.Y, side * x, y) > 1.2)
                )
                    continue;
                Put(upright, rim[dice.Index(4)], side * x, y, dice.Between(.8, 1), dice.Next() < .5);
            }
    }
}
