using Vantoria.Content.Art;
using Vantoria.Content.World;

namespace Vantoria.Content.Managers;

/// <summary>The cover between two screens, in front of every screen and behind the pop-ups: it has a camera of its own.</summary>
internal static class FadeCover
{
    /// <summary>Between the cameras of the screens and that of the pop-ups.</summary>
    const float CameraDepth = 10;

    /// <summary>Of a tip's picture: as wide as long phones, and as high as a screen of 16:9 held upright, which shows its middle.</summary>
    public const float Width = 1368, Height = 1100;

    /// <summary>Length of the strips outside the picture.</summary>
    const float Beyond = 1200;

    /// <summary>Night on the isles, rather than no light at all.</summary>
    const int Dark = 0x1A0F1C;

    public static Template Template() => Author.Template("Fades", Build);

    public static void Build(SceneObject o)
    {
        var fades = o.With<QorFadeSingleton>();
        fades.fadeUIRoot = o.Child("Root").With<UiRoot>();
        fades.tableText = new TextAsset(TipRows.ToJson()) { Name = "LoadingTips" };
        Fill(fades.fadeUIRoot.Object, fades);
        var eye = o.Child("Camera").At(0, 0, -100).With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = 1;
            camera.Far = 200;
            camera.Clear = ClearMode.Depth;
            (camera.Depth, camera.Mask) = (CameraDepth, 1 << (int)Layer.UI2D_3);
        });
        eye.Object.With<UiEvents>();
        o.SetLayerTree((int)Layer.UI2D_3);
    }

    /// <summary>The sheets and the card, in design units.</summary>
    public static void Fill(SceneObject root, QorFadeSingleton fades)
    {
        (fades.blackTexture, fades.whiteTexture) = (Plain("fade_black", Dark), Plain("fade_white", 0xFFFFFF));

        Renderer Sheet(string name, float x, float y, float w, float h) => root.Child(name).At(x, y).Scaled(w, h).With<MeshRenderer>(sheet =>
        {
            sheet.Object.With<MeshHolder>(holder => holder.SharedMesh = Quad);
            sheet.SharedMaterial = new Material(Shader.Find("Effect/Blend")!)
                { Name = "fade_" + name, MainTexture = fades.blackTexture, Color = Color.Clear };
        });
        const float sideways = (Width + Beyond) / 2, upwards = (Height + Beyond) / 2;
        fades.fadeRenderer = Sheet("Picture", 0, 0, Width, Height);
        Renderer[] strips =
        [
            Sheet("Left", -sideways, 0, Beyond, Height), Sheet("Right", sideways, 0, Beyond, Height),
            Sheet("Top", 0, upwards, Width + 2 * Beyond, Beyond), Sheet("Bottom", 0, -upwards, Width + 2 * Beyond, Beyond),
        ];
        fades.fadeBlackRenderers = strips;
        fades.fadeMainObject = fades.fadeRenderer.Object;
        (fades.fadeLeftObject, fades.fadeRightObject) = (strips[0].Object, strips[1].Object);
        (fades.fadeTopObject, fades.fadeBottomObject) = (strips[2].Object, strips[3].Object);
        fades.fadeCollisionObject = root.Child("Touches").At(0, 0, -20).With<BoxCollider>(area => area.Size = new(3 * Beyond, 3 * Beyond, 1)).Object;

        var tip = root.Child("Tip").At(0, -212, -10);
        fades.mainPanelObject = tip;
        tip.With<Panel>(panel => panel.Alpha = 0);
        fades.textColorTweens = [tip.With<AlphaTween>(fade => (fade.From, fade.To, fade.Enabled) = (0, 1, false))];
        fades.titleLabel = tip.Window(Kit.CardWidth, 140, "");
        fades.messageLabel = tip.Text("Message", "", 0, -14, width: Kit.CardWidth - 60, lines: 3);
        fades.titlePosH = fades.titlePosV = fades.titleLabel.Transform.LocalPosition;
        fades.messagePosH = fades.messagePosV = fades.messageLabel.Transform.LocalPosition;
    }

    internal static Mesh Quad { get; } = new()
    {
        Name = "quad",
        Vertices = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    static Texture Plain(string name, int color)
    {
        var texture = new Canvas(0, 0, 4, 4, 1).Fill(Shape.Box(2, 2, 8, 8), color).ToPicture().ToTexture();
        texture.Name = name;
        return texture;
    }
}
