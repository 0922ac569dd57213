namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws packed toys and their clips with the engine, to be looked at.</summary>
internal static class ToyPictures
{
    const int Width = 1800, Row = 240, Moments = 14;

    /// <summary>Height of a row in units.</summary>
    const float RowHeight = 3.8f;

    static readonly Color wall = Kit.Rgb(0xE8CFA4);

    /// <summary>A picture of all figures, optionally in the middle of a clip, or one of all clips of a figure.</summary>
    /// <param name="what">The name of a figure, or of a clip for all figures that have it.</param>
    public static int Run(string outFolder, string? what)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        Host.Start(new() { Window = true, Width = 640, Height = 360, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            var toys = new PackedToys(outFolder);
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            if (PackedToys.Names.Contains(what))
                DrawClips(toys, what!, Path.Combine(outFolder, "look", $"clips {what}.png"));
            else
                DrawAll(toys, what ?? "idle", Path.Combine(outFolder, "look", "toys.png"));
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    /// <summary>All on shelves, each in another moment.</summary>
    static void DrawAll(PackedToys toys, string clip, string path)
    {
        const int perRow = 12;
        string[] names = [.. PackedToys.Names];
        Draw(path, (names.Length + perRow - 1) / perRow, (row, root) =>
        {
            var on = names.AsSpan(row * perRow, Math.Min(perRow, names.Length - row * perRow));
            for (var i = 0; i < on.Length; i++)
                Freeze(toys.Put(on[i], Spot(root, i, perRow)), clip, .3f * i);
        });
    }

    static void DrawClips(PackedToys toys, string who, string path)
    {
        var first = toys.Put(who, new SceneObject("First").Transform);
        string[] clips = [.. first.GetBelow<ClipPlayer>()!.States.Select(state => state.Name)];
        Objects.DestroyNow(first.Transform.Parent!.Object);
        Draw(path, clips.Length, (row, root) =>
        {
            for (var i = 0; i < Moments; i++)
            {
                var toy = toys.Put(who, Spot(root, i, Moments));
                Freeze(toy, clips[row], toy.GetBelow<ClipPlayer>()![clips[row]]!.Length * i / Moments);
            }
        });
    }

    /// <summary>Toys are put where they stay: felt gives when it is moved.</summary>
    static Transform Spot(Transform row, int number, int count) =>
        row.Object.Child("Spot").At(0, 0, (number - (count - 1) / 2f) * RowHeight * Width / Row / count).Transform;

    static void Freeze(SceneObject toy, string clip, float time)
    {
        var player = toy.GetBelow<ClipPlayer>()!;
        if (player[clip] is not { } state)
            return;
        player.Play(clip);
        (state.Time, state.Speed) = (time % state.Length, 0);
    }

    static void Draw(string path, int rows, Action<int, Transform> fill)
    {
        var all = new Picture(Width, Row * rows);
        for (var row = 0; row < rows; row++)
        {
            var root = new SceneObject("Row");
            fill(row, root.Transform);
            var target = new RenderTexture(Width, Row);
            // The direction of a battle's camera: from the side, facing right.
            root.Child("Camera").At(50, RowHeight * .40f, 0).Turned(0, 270, 0).With<Camera>(camera =>
            {
                camera.Orthographic = true;
                camera.Size = RowHeight / 2;
                camera.Clear = ClearMode.Color;
                camera.Background = wall;
                camera.Target = target;
            });
            Host.StepFrame();
            Host.StepFrame();
            Picture.FromTexture(target).Rgba.CopyTo(all.Rgba, row * Row * Width * 4);
            Objects.DestroyNow(root);
            Objects.DestroyNow(target);
        }
        File.WriteAllBytes(path, all.ToPng());
        Console.WriteLine(path);
    }
}
