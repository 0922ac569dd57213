using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Companions out of the wardrobe as the engine draws them, in the middle of their clips, without packing.</summary>
internal static class CastClips
{
    const int Cell = 230;
    const float High = 3.9f;

    static readonly string[] clips = ["idle", "walk", "pull", "fly", "attack1", "attack3", "hurt", "win", "dead"];

    public static int Run(string folder, string[] names)
    {
        Host.Start(new() { Window = true, Width = 640, Height = 360, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            // With names a row of clips for each, otherwise all figures at rest.
            var rows = names.Length > 0
                ? [.. names.Select(name => clips.Select((clip, i) => (name, clip, i * .31f)).ToArray())]
                : CastPictures.Names.Select((name, i) => (name, "idle", i * .3f)).Chunk(9).ToArray();
            Draw(Path.Combine(folder, "cast clips.png"), rows);
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    static void Draw(string path, (string Name, string Clip, float Time)[][] rows)
    {
        var width = rows[0].Length * Cell;
        var all = new Picture(width, Cell * rows.Length);
        for (var row = 0; row < rows.Length; row++)
        {
            var root = new SceneObject("Row");
            for (var i = 0; i < rows[row].Length; i++)
            {
                var toy = Put(Trades.Of(rows[row][i].Name), root.Child("Spot").At(0, 0, (i - (rows[row].Length - 1) / 2f) * High).Transform);
                var player = toy.GetBelow<ClipPlayer>()!;
                if (player[rows[row][i].Clip] is not { } state)
                    continue;
                player.Play(rows[row][i].Clip);
                // Loops in another moment each, the others where they show most.
                (state.Time, state.Speed) = (rows[row][i].Clip == "idle" ? rows[row][i].Time % state.Length : state.Length * .45f, 0);
            }
            var target = new RenderTexture(width, Cell);
            root.Child("Camera").At(50, High * .40f, 0).Turned(0, 270, 0).With<Camera>(camera =>
            {
                camera.Orthographic = true;
                camera.Size = High / 2;
                camera.Clear = ClearMode.Color;
                camera.Background = Kit.Rgb(0xE8CFA4);
                camera.Target = target;
            });
            Host.StepFrame();
            Host.StepFrame();
            Picture.FromTexture(target).Rgba.CopyTo(all.Rgba, row * Cell * width * 4);
            Objects.DestroyNow(root);
            Objects.DestroyNow(target);
        }
        File.WriteAllBytes(path, all.ToPng());
        Console.WriteLine(path);
    }

    static SceneObject Put(Trade trade, Transform parent)
    {
        var figure = Figure.Make(trade);
        var body = Objects.Instantiate(Author.Template("Body", o => ToyParts.AddBody(o, figure.Skeleton, figure.Height,
            ClipMaker.ForToy(trade.Manner))), parent)!;
        var worn = Objects.Instantiate(ToyParts.Skin("Skin", figure.Skeleton, figure.M.Build(), ToyParts.Faces(trade.Face)), body.Transform)!;
        var renderer = worn.GetBelow<SkinnedMeshRenderer>()!;
        renderer.Bones = Array.ConvertAll(renderer.Bones, bone => body.Transform.FindBelow(bone!.Name));
        Objects.DestroyNow(worn.Transform.Find("Turn")!.Object);
        var tool = new Model(null, 320);
        trade.Tool(tool);
        foreach (var node in (string[])(trade.InBothHands ? ["Grip", "Grip2"] : ["Grip"]))
            Objects.Instantiate(ToyParts.Thing<QorAvatarNormalEquip>("Tool", tool.Build(), node), body.Transform.FindBelow(node)!);
        return body;
    }
}
