/*
 * Plays each wave of the chosen stages up to the moment of aiming and reports what is covered
 * there. Run begins a new battle for every wave, steps it until somebody stands ready to be
 * thrown, and hands it to Look. Look has Draw and Fill turn foes and things into Shapes, coarse
 * grids that keep the depth nearest to the eye, and compares them cell by cell through Hidden.
 * Signs adds the rectangles of sprites on the screen, which count as lying over everything. An
 * instance belongs to one camera, so each wave gets its own.
 */
using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Lists what nobody sees who is about to aim: gimmicks, coins and things behind foes or behind signs of the screen, and foes behind gimmicks. Each wave
/// is looked at as it begins.
/// </summary>
internal sealed class HiddenThings
{
    /// <summary>Pixels to a cell of the grid.</summary>
    const int Cell = 3;

    /// <summary>Share of a thing, and of a foe, that may be hidden.</summary>
    const float Part = 0.4f, PartOfFoe = 0.3f;

    /// <summary>Seconds after which the camera rests on whoever is thrown first, and until a wave has to have begun.</summary>
    const float Rest = 1.4f, Longest = 60;

    /// <summary>Fainter signs hide nothing, and larger ones are veils.</summary>
    const float Faint = 0.4f, Veil = 0.5f;

    /// <summary>
    /// Whole cells only: a screen 1,000 pixels wide has 333 of them, and its last pixel belongs to
    /// none.
    /// </summary>
    readonly int wide = Screen.Width / Cell, high = Screen.Height / Cell;

    /// <summary>
    /// The battle's camera. It decides where shapes fall on the grid, and sprites that it watches
    /// itself are not signs.
    /// </summary>
    readonly Camera camera;

    HiddenThings(Camera camera) => this.camera = camera;

    /// <param name="words">Stages, "upright", "rank6", "seed2" for others who may stand there, "told" for all that overlaps, and "seen" for pictures.</param>
    public static int Run(string outFolder, string[] words)
    {
        // Kept because the console is silenced while battles run. Findings go through this writer,
        // and it is put back before the total is printed.
        var screen = Console.Out;
        var (rank, isUpright, isSeen, hidden, waves) = (Sparring.NumberOf(words, "rank"), words.Contains("upright"), words.Contains("seen"), 0, 0);
        Console.SetOut(TextWriter.Null);
        foreach (var stage in words.Where(Sparring.IsStage).SelectMany(Sparring.Chosen))
        {
            for (var wave = 1; wave <= stage.Waves.Length; wave++)
            {
                using var ground = new BattleGround(outFolder, Sparring.NumberOf(words, "seed"), window: isSeen, isUpright: isUpright);
                // Set before Begin, so that the battle opens with this wave and the earlier ones
                // need not be played.
                Objects.First<QorBattleTest3>()!.startWaveNo = wave;
                var battle = ground.Begin(stage.Id, BattleGround.LevelFor(stage.Id, rank), rank: rank);
                // Ends once a living companion has been in Set for longer than Rest. If that takes
                // until Longest, the wave is looked at as it then stands, and still counted.
                while (Time.Now < Longest && !(battle.battleState == QorBattleManager.BattleState.Battle
                    && battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } next && Time.Now > next.modeStartTime + Rest))
                {
                    if (isSeen)
                        BlowPictures.StepUnseen();
                    else
                        Host.StepFrame();
                }
                waves++;
                if (isSeen)
                    Save(Path.Combine(outFolder, "look", $"hidden {stage.Id}-{wave}{(isUpright ? " upright" : "")}.png"));
                // Look yields its lines one by one, so it works while this loop runs, before the
                // ground is disposed of at the end of the round.
                foreach (var text in new HiddenThings(battle.battleCameraScr.GetCamera()).Look(battle, words.Contains("told")))
                {
                    hidden++;
                    screen.WriteLine($"{stage.Id} wave {wave}: {text}");
                }
            }
        }
        Console.SetOut(screen);
        Console.WriteLine($"{hidden} things are hidden in {waves} waves.");
        return 0;
    }

    /// <summary>
    /// Seen is read only after two more frames with the eye open. Look comes later still, so with
    /// "seen" it judges the battle two frames further on.
    /// </summary>
    static void Save(string path)
    {
        new SceneObject("Eye").With<Eye>(eye => eye.IsOpen = true);
        Host.StepFrame();
        Host.StepFrame();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Objects.First<Eye>()!.Seen!.ToPng());
    }

    IEnumerable<string> Look(QorBattleManager battle, bool all)
    {
        Shape[] foes = [.. battle.enemyUnits.Concat(battle.supporterUnits).OfType<QorBattleController2>().Where(foe => foe.Alive()?.IsRunning() == true)
            .Select(foe => Draw(NameOf(foe), foe))];
        Shape[] things =
        [
            .. battle.gimmickUnits.OfType<QorBattleController2>().Where(unit => unit.Alive()?.IsRunning() == true)
                .Select(unit => Draw(unit.GetBelow<SkinnedMeshRenderer>()?.SharedMesh.Alive()?.Name ?? unit.Name, unit)),
            .. battle.Field.Items.Concat(battle.Field.Coins).Where(unit => unit.Alive() != null).Select(unit => Draw(unit.Name.Replace("(Clone)", ""), unit)),
        ];
        var signs = Signs();
        foreach (var thing in things)
        {
            // Nothing of it fell on the grid. Without this, the shares below would divide by zero.
            if (thing.Size == 0)
                continue;
            foreach (var foe in foes)
            {
                // With "told" five percent is enough to be listed, here and for foes and signs.
                if (Hidden(thing, foe) is var part && part > (all ? 0.05f : Part))
                    yield return $"{part:0%} of {thing} behind {foe}";
                if (Hidden(foe, thing) is var ofFoe && ofFoe > (all ? 0.05f : PartOfFoe))
                    yield return $"{ofFoe:0%} of {foe} behind {thing}";
            }
            // Counts cells that at least one foe covers. Two foes that each hide another 30% give
            // 60% and are reported here, though neither passes Part alone. If one does, the line
            // above has told it already. A cell without a foe reads as float.MinValue and so never
            // covers.
            if (foes.Length > 1 && thing.Depths.Count(cell => foes.Any(foe => foe.Depths.GetValueOrDefault(cell.Key, float.MinValue) > cell.Value)) / (float)thing.Size
                is var together && together > Part && !foes.Any(foe => Hidden(thing, foe) > Part))
            {
                yield return $"{together:0%} of {thing} behind several foes";
            }
            foreach (var (name, from, to) in signs)
            {
                // A sign has no depth: each cell within its rectangle counts as hidden, the lower
                // edges included and the upper ones not.
                var part = thing.Depths.Count(cell => cell.Key.X >= from.X && cell.Key.X < to.X && cell.Key.Y >= from.Y && cell.Key.Y < to.Y) / (float)thing.Size;
                if (part > (all ? 0.05f : Part))
                    yield return $"{part:0%} of {thing} behind {name}";
            }
        }
    }

    /// <summary>
    /// Units that are no QorEnemyBattleController2, or whose id is not in the list, go by the name
    /// of their object.
    /// </summary>
    static string NameOf(QorBattleController2 foe) =>
        Enemies.All.FirstOrDefault(enemy => enemy.Id == (foe as QorEnemyBattleController2).Alive()?.popEnemyID)?.Name.En ?? foe.Name;

    /// <summary>
    /// Share of the thing's cells where the other shape is nearer; a greater depth is nearer, and
    /// equal ones hide nothing. With 90 of 200 cells covered it is 0.45. An empty thing gives 0 / 1
    /// = 0.
    /// </summary>
    static float Hidden(Shape thing, Shape before) =>
        thing.Depths.Count(cell => before.Depths.TryGetValue(cell.Key, out var depth) && depth > cell.Value) / (float)Math.Max(thing.Size, 1);

    /// <summary>
    /// Multiplies the alpha of all panels upwards. A sprite of 0.8 in a panel of 0.7 within another
    /// of 0.7 comes to 0.39, which is below Faint.
    /// </summary>
    static float SeenThrough(Panel? panel) => panel == null ? 1 : panel.Alpha * SeenThrough(panel.Transform.Parent.Alive()?.Object.GetAbove<Panel>());

    /// <summary>What lies over the battle, in cells. Words without a ground cover little, and the bonuses of the party soon go.</summary>
    List<(string Name, Vector2 From, Vector2 To)> Signs()
    {
        var signs = new List<(string, Vector2, Vector2)>();
        foreach (var sprite in Objects.All<Sprite>())
        {
            if (sprite.ListPlace < 0 || sprite.Alpha * SeenThrough(sprite.Panel) < Faint || Camera.Watching(sprite.Object.Layer) is not { } eye || eye == camera
                || sprite.Object.GetAbove<QorBuffLabelGUI>() != null)
            {
                continue;
            }
            var (size, pivot) = (sprite.RelativeSize, sprite.PivotOffset);
            // The upper left corner in the sprite's own space; the opposite one lies a width to
            // the right and a height down. Min and Max then put the projected corners in order.
            var corner = pivot * size;
            Vector3 one = eye.WorldToScreen(sprite.Transform.ToWorld(new(corner, 0))),
                other = eye.WorldToScreen(sprite.Transform.ToWorld(new(corner.X + size.X, corner.Y - size.Y, 0)));
            Vector2 from = Vector2.Min(new(one.X, one.Y), new(other.X, other.Y)) / Cell, to = Vector2.Max(new(one.X, one.Y), new(other.X, other.Y)) / Cell;
            // Only what reaches half the grid in both directions is a veil. On 400 by 240 cells, a
            // sign of 300 by 100 stays and one of 300 by 150 is left out.
            if (to.X - from.X < wide * Veil || to.Y - from.Y < high * Veil)
                signs.Add(($"the sign {sprite.Transform.Parent.Alive()?.Object.Name}/{sprite.Object.Name}", from, to));
        }
        return signs;
    }

    Shape Draw(string name, QorBattleController2 unit)
    {
        var shape = new Shape(name, unit.Transform.Position - QorBattleManager.Instance.Field.Stage!.Transform.Position);
        // The avatar's list comes first; a unit without one, or with an empty one, is drawn from
        // all renderers below it. They all go into the same shape.
        IEnumerable<Renderer?> renderers = unit.GetAvatar()?.GetRendererList() is { Count: > 0 } worn ? worn : unit.Object.GetAllBelow<Renderer>();
        foreach (var renderer in renderers)
        {
            if (renderer.Alive() is not { Enabled: true, Object: { Active: true, Name: not "Sheer" } } seen)
                continue;
            if ((seen as SkinnedMeshRenderer).Alive()?.SharedMesh.Alive() is { } skin)
                Draw(shape, seen, skin);
            else if (seen is MeshRenderer && seen.Get<MeshHolder>()?.SharedMesh.Alive() is { } mesh)
                Draw(shape, seen, mesh);
        }
        return shape;
    }

    /// <summary>Each corner goes with the bone that moves it most.</summary>
    void Draw(Shape shape, Renderer renderer, Mesh mesh)
    {
        // Three rows for each bone: the first gives a point's X in the world, the second Y, the
        // third Z.
        Span<Vector4> rows = stackalloc Vector4[Mesh.MaximumBones * 3];
        renderer.WriteMatrices(mesh, rows);
        var isSkin = renderer is SkinnedMeshRenderer && mesh.Binding.Length > 0;
        var corners = new Vector3[mesh.Packed.Length];
        // X is the depth here. The steps on the grid for one unit of Z and of Y are measured once,
        // and every corner is placed by them, so its X doesn't shift it on the screen. That holds
        // only for a view without perspective.
        Vector3 eye = camera.Transform.Position with { X = 0 }, origin = camera.WorldToScreen(eye);
        Vector2 along = At(camera.WorldToScreen(eye + Vector3.UnitZ) - origin), up = At(camera.WorldToScreen(eye + Vector3.UnitY) - origin), middle = At(origin);
        for (var i = 0; i < corners.Length; i++)
        {
            ref readonly var corner = ref mesh.Packed[i];
            // The lowest byte of Bones is the bone's number: 4 leads to rows 12 to 14. A rigid
            // mesh uses the first three rows.
            var (bone, place) = (isSkin ? (int)(corner.Bones & 255) * 3 : 0, new Vector4(corner.Place, 1));
            // In cells from the lower left, and towards the eye.
            corners[i] = new(middle + along * (Vector4.Dot(rows[bone + 2], place) - eye.Z) + up * (Vector4.Dot(rows[bone + 1], place) - eye.Y),
                Vector4.Dot(rows[bone], place));
        }
        foreach (var part in mesh.PackedParts)
        {
            for (var i = 0; i + 2 < part.Length; i += 3)
                Fill(shape, corners[part[i]], corners[part[i + 1]], corners[part[i + 2]]);
        }

        static Vector2 At(Vector3 pixel) => new Vector2(pixel.X, pixel.Y) / Cell;
    }

    /// <summary>
    /// Fills the cells whose whole-numbered point lies in the triangle, edges included. A triangle
    /// that falls between such points leaves no mark.
    /// </summary>
    void Fill(Shape shape, Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 from = Vector3.Min(a, Vector3.Min(b, c)), to = Vector3.Max(a, Vector3.Max(b, c));
        // Twice the area, with a sign for the direction of turning. The divisions below cancel the
        // sign, so both sides of a surface are drawn; a triangle seen edge-on has none and is
        // skipped.
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (area == 0)
            return;
        for (var y = Math.Max((int)MathF.Ceiling(from.Y), 0); y <= Math.Min(to.Y, high - 1); y++)
        {
            for (var x = Math.Max((int)MathF.Ceiling(from.X), 0); x <= Math.Min(to.X, wide - 1); x++)
            {
                var ofB = ((x - a.X) * (c.Y - a.Y) - (y - a.Y) * (c.X - a.X)) / area;
                var ofC = ((b.X - a.X) * (y - a.Y) - (b.Y - a.Y) * (x - a.X)) / area;
                if (ofB < 0 || ofC < 0 || ofB + ofC > 1)
                    continue;
                // The corners' depths, weighted. For (0, 0), (4, 0) and (0, 4) with depths 1, 3
                // and 5, cell (1, 1) has ofB = ofC = 4 / 16 = 0.25 and a depth of 1 + 0.5 + 1 =
                // 2.5.
                var depth = a.Z + ofB * (b.Z - a.Z) + ofC * (c.Z - a.Z);
                if (!shape.Depths.TryGetValue((x, y), out var before) || depth > before)
                    shape.Depths[(x, y)] = depth;
            }
        }
    }

    /// <summary>The cells that a unit fills, each with its nearest point.</summary>
    sealed record Shape(string Name, Vector3 Place)
    {
        public Dictionary<(int X, int Y), float> Depths { get; } = [];

        public int Size => Depths.Count;

        /// <summary>
        /// Z and Y measured from the stage's own position, not from the world's origin.
        /// </summary>
        public override string ToString() => $"{Name} ({Place.Z:0.0} {Place.Y:0.0})";
    }
}
