using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Obstacles of a wave. Positions are relative to the middle of the wave: the party shoots from -2.6, enemies stand from 2.4 on, the roof is at 8.4.
/// Each layout
/// has a way that a careful player finds.</summary>
/// <param name="Boards">Middle, height, index of the width, and slope in degrees to the right.</param>
/// <param name="Crates">Position, and number of crates on top of each other.</param>
internal sealed record FieldLayout((float Z, float Y, int Size, float Degrees)[] Boards, params (float Z, int Count)[] Crates)
{
    /// <summary>
    /// Foes that sit on boards of their own, by their put points: companions on the ground hardly reach them, a well-aimed arc does.
    /// </summary>
    public (int Point, float Y)[] Perches { get; init; } = [];

    /// <summary>They hang there on threads.</summary>
    public bool HangsFree { get; init; }

    const float CrateSize = BoardLook.Crate / Landscape.Points;

    /// <summary>A board under a gimmick lies more behind it, so that shots from below come up to it.</summary>
    const float Behind = .75f;

    /// <summary>From the middle of a gate.</summary>
    const float OnSill = 1;

    /// <summary>Only one board: for the first stages, and for bosses, who need the room.</summary>
    static readonly FieldLayout open = new([(6.4f, 4.1f, 0, 0)]);

    /// <summary>A flat shot runs below them, a high one comes down over them step by step.</summary>
    static readonly FieldLayout stairs = new([(3.3f, 2.8f, 0, 0), (6.2f, 4, 0, 0), (9, 5.2f, 0, 0)]);

    /// <summary>One throws flat shots up, the other one throws them down again.</summary>
    static readonly FieldLayout slopes = new([(.4f, .6f, 0, 30), (6.4f, 5, 1, -18)]);

    static readonly FieldLayout[] all =
    [
        stairs,
        // A low wall: a flat shot bounces back.
        new([(7.6f, 3.9f, 1, 0)], (.1f, 2)),
        // A roof over the first ones: the way in is from behind, off the wall.
        new([(3.4f, 2.9f, 2, 0), (.3f, 4.6f, 0, 0)]),
        // A chute: units that fall onto it slide to the enemies.
        new([(3.8f, 4.2f, 1, -26), (9, 3.4f, 0, 28)]),
        // A window between the wall and the board above it.
        new([(.4f, 4.9f, 1, 0), (7.2f, 3.3f, 0, 0)], (.1f, 1)),
        // Three swings with room for a high arc between them.
        new([(.2f, 4.8f, 0, 0), (4.4f, 3, 0, 0), (8.4f, 4.8f, 0, 0)]),
        slopes,
    ];

    /// <summary>How high the last foe of a wave sits, the one before it, and so on. Aimless shots don't reach them all in time.</summary>
    static readonly (float[] Heights, (float Z, int Count)[] Crates)[] seats =
    [
        ([3.9f], []),
        ([4.1f, 2.9f], []),
        ([3.4f, 3.9f], [(.1f, 1)]),
        ([3.6f, 3.6f], []),
        ([3.9f], [(.1f, 2)]),
    ];

    /// <summary>Every other one that has a rank 6: from there on other boards hang in them, and some foes sit elsewhere.</summary>
    static readonly string[] changing = ["2-2", "2-4", "2-5", "2-6", "3-2", "3-3", "3-4", "3-5", "4-1", "4-2", "4-3", "4-4", "4-5"];

    /// <summary>Whether a wave looks different from rank 6 on.</summary>
    public static bool Changes(StageDef stage, int wave) => !stage.HasBoss(wave) && changing.Contains(OtherPlaces.UsualOf(stage.Layout) ?? stage.Layout);

    /// <summary>Waves with gimmicks have no other obstacles, except boards for gimmicks that stand on one.</summary>
    /// <param name="later">As it is from rank 6 on.</param>
    public static FieldLayout Of(StageDef stage, int wave, bool later = false)
    {
        if (Planets.Of(stage.Area)?.Boards.GetValueOrDefault((stage.Layout, wave)) is { } own)
            return own;
        if (stage.Boards is { } asked)
            return asked;
        later &= Changes(stage, wave);
        var gimmicks = GimmickPlaces.Of(stage.Layout, wave, later);
        // A bell hangs where no board is in its way.
        if (stage.HasBoss(wave) && (gimmicks.Length == 0 || gimmicks[0].Gimmick == "Hushed Bell")
            || stage.Number == 1 && stage.Area < 3 && wave == 1 && !gimmicks.Any(spot => spot.Up > 0))
            return open;
        if (gimmicks.Length > 0 || stage.IsOpen || PlaceKind.IsSpecial(stage))
        {
            // Whoever has his place on the sill of a gate rides up and down with it: otherwise he would stand inside.
            var riders = from spot in gimmicks
                         where spot.Gimmick == "Lock Gate"
                         from point in Enumerable.Range(1, stage.Waves[wave - 1].Length)
                         where stage.Waves[wave - 1][point - 1] != null && MathF.Abs(PlaceRules.EnemyAt(point) - spot.Z) < OnSill
                         select (point, StageGimmicks.Sill);
            return new([.. gimmicks.Where(spot => spot.Up > 0).Select(spot => (spot.Z + Behind, spot.Up, 0, 0f))]) { Perches = [.. riders], HangsFree = true };
        }
        if (HasSeats(stage, wave))
        {
            // On the second isle the same foes sit there in one stage after the other: their seats differ. The third begins with others than the second.
            var (first, step) = stage.Area switch { 2 => (2, 2), 3 => (6, 1), var area => (area, 1) };
            var (heights, crates) = seats[(first + stage.Number * step + wave + (later ? 2 : 0)) % seats.Length];
            var points = Enumerable.Range(1, stage.Waves[wave - 1].Length).Where(point => stage.Waves[wave - 1][point - 1] != null).Reverse();
            // The first ones that sit up there are weak: a low wall keeps flat shots away from them.
            return new([], stage.Area == 1 && stage.Boss == null ? [(.1f, 2)] : crates) { Perches = [.. points.Zip(heights, (point, height) => (point, height - AirBelow(point)))] };
        }
        var layout = all[(stage.Area + stage.Number + wave * 3 + (later ? 4 : 0)) % all.Length];
        // New players shoot straight ahead, and shall hit.
        return stage == Stages.All[0] || stage.Area == 1 && layout == slopes ? stairs : layout;

        // Whoever flies by itself would be under the roof.
        float AirBelow(int point) => Hush.Of(stage.Waves[wave - 1][point - 1]!.Choices[0].Enemy.Model).Air;
    }

    /// <summary>
    /// From the fourth stage on. The first wave has none up there, so that the player can look around; on later isles every other wave has them.
    /// </summary>
    static bool HasSeats(StageDef stage, int wave) =>
        wave > 1 && Stages.All.Contains(stage) && (stage.Area == 1 ? stage.Number > 3 : (stage.Number + wave) % 2 == 0);

    /// <param name="hasFlags">Tells those who know the place that the boards hang elsewhere.</param>
    public void Build(SceneObject wave, PlaceParts parts, bool hasFlags = false)
    {
        foreach (var (z, y, size, degrees) in Boards)
            AddBoard(size, z, y, degrees);
        foreach (var (z, count) in Crates)
        {
            for (var i = 0; i < count; i++)
                PlaceRules.AddCrate(parts.AddCrate(wave, z, i * CrateSize));
        }
        foreach (var (point, y) in HangsFree ? [] : Perches)
            AddBoard(0, PlaceRules.EnemyAt(point), y, 0);

        void AddBoard(int size, float z, float y, float degrees)
        {
            var board = parts.AddBoard(wave, size, z, y, degrees);
            PlaceRules.AddBoard(board, PlaceParts.BoardWidths[size] / Landscape.Points);
            // Those of a low board would hang into the ground.
            if (hasFlags && y > 1)
                parts.AddPainted(board.Child("Flags").At(-1.05f, 0, 0), $"flags {size}", () => BoardLook.PaintFlags(PlaceParts.BoardWidths[size]));
        }
    }
}
