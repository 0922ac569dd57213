using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Bells;

// The three-dimensional parts of the loft.
internal static partial class BellLoft
{
    /// <summary>How far the wall and the night behind it are away, and the length of the lens.</summary>
    const float WallZ = 7, SkyZ = 10, Distance = 17.6f;

    /// <summary>Small bells: place to the side, size, and how far each hangs down.</summary>
    static readonly (float Side, float Size, float Low)[] others =
        [(-2.9f, .92f, .1f), (2.9f, .92f, .25f), (-5.4f, .78f, .45f), (5.4f, .78f, .0f), (-7.7f, .66f, .1f), (7.7f, .66f, .4f)];

    static Template Stage { get; } = Author.Template(nameof(LoftStage), o => o.With<LoftStage>(stage =>
    {
        // Drawn before the screens, which clear only the depth.
        stage.Eye = o.Child("Eye").At(0, 0, -Distance).With<Camera>(eye =>
        {
            eye.Clear = ClearMode.Color;
            eye.Background = Color.Black;
            eye.Far = 100;
            eye.Depth = 0;
            eye.Mask = 1 << (int)Layer.UI;
        });
        stage.Floor = o.Child("Floor").Transform;
        var walls = o.Child("Walls");
        stage.Walls = walls.Transform;
        Sheet(walls, "sky", SkyZ);
        Sheet(walls, "room", WallZ);

        stage.Sides = [.. others.Select(bell => bell.Side)];
        stage.Others = [.. others.Select(bell =>
        {
            var knot = o.Child("Small");
            Hang(knot.Shape("bell"), 9).At(0, -1.1f - bell.Low).Scaled(bell.Size, bell.Size, bell.Size);
            return knot.Transform;
        })];
        stage.Row = o.Child("Row").Transform;
        // By the bells' numbers; the first one is for a bell that this world does not have.
        var pictures = Draws.All.ToDictionary(draw => draw.Number, draw => draw.Picture);
        stage.Bells = [.. Enumerable.Range(0, pictures.Keys.Max() + 1).Select(number => Author.Template("Bell" + number,
            bell => Hang(bell.Child("Bell").Shape("bell" + pictures.GetValueOrDefault(number)), 9)))];

        var pull = o.Child("Pull");
        stage.Rope = pull.Transform;
        pull.Shape("rope").Scaled(1.6f, 12, 1.6f).At(0, 11.9f);
        pull.Shape("grip").Scaled(1.25f, 1.25f, 1.25f);

        stage.Dark = Colored(o.Sheet("dark", "Effect/Blend").At(0, 0, -1.5f).Scaled(60, 60).Off(), "loft_darkness", new(.07f, .03f, .16f, 0));
        stage.Wave = Colored(o.Light("ring", 0), "loft_wave", new(1, .88f, .6f, 0));
        o.SetLayerTree((int)Layer.UI);
    }));

    static MeshRenderer Colored(SceneObject sheet, string name, Color color)
    {
        var renderer = sheet.Get<MeshRenderer>()!;
        (renderer.SharedMaterials[0].Name, renderer.SharedMaterials[0].Color) = (name, color);
        return renderer;
    }

    static SceneObject Hang(SceneObject bell, float length)
    {
        bell.Shape("rope").Scaled(1.1f, length, 1.1f).At(0, length + .95f);
        return bell;
    }

    static void Sheet(SceneObject walls, string picture, float z)
    {
        var size = 2 * LoftArt.Half / LoftStage.Unit * (Distance + z) / Distance;
        walls.Sheet(picture, "Paper/Layer").At(0, 0, z).Scaled(size, size);
    }
}
