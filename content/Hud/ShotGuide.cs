using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>Marks in the field, in world units: the aim guide, the trail of a shot and the marks of weak points.</summary>
internal static class ShotGuide
{
    /// <summary>Units of the world for one design unit of a piece.</summary>
    const float Scale = 1 / 62f;

    /// <summary>Nearer to the eye than all units.</summary>
    const float Front = 12;

    public static void Build(SceneObject screen)
    {
        var field = screen.Child("Field").With<WorldSize>().Object;
        var guide = field.With<QorBattleShotLineManagerGUI>();
        (guide.navigateGroup, guide.trailGroup, guide.weakPointParent) =
            (field.Child("Guide").Transform, field.Child("Trail").Transform, field.Child("WeakPoints").Transform);
        (guide.navigatePointInterval, guide.navigatePointSpeed, guide.navigateMaxTime) = (0.8f, 1.2f, 2);
        guide.arrowPart = 0.75f;
        (guide.navigatePrefab, guide.contactPrefab, guide.lastPointSize) =
            (Dot("AimDot", "bead_aim", 1, 26), Dot("Contact", "aim_goal", 1, 72), 0.6f);
        guide.trailTemplates =
            [Dot("TrailCream", "bead_cream", 0.55f), Dot("TrailGold", "bead_gold", 0.5f), Dot("TrailSmall", "bead_cream", 0.4f),
                Dot("TrailTiny", "bead_gold", 0.35f), Dot("TapMark", "ready", 0.9f)];
        guide.weakPointTemplate = WeakPoint();
        guide.editorSetup();
    }

    static Template Dot(string name, string piece, float size, float points = 20) => Author.Template(name, o =>
        o.Faced().Scaled(Scale * size, Scale * size).Piece(piece, 0, 0, points, points));

    static Template WeakPoint() => Author.Template("WeakPoint", o =>
    {
        var mark = o.With<QorBattleWeakPointGUI>();
        var ring = o.Faced().Scaled(Scale, Scale).Child("Ring");
        mark.weakSprites = [ring.Piece("aim_ring", 0, 0, 56, 56)];
        mark.weakLabel = ring.Text("Text", "", 0, -36, 17, Ink.Number);
        mark.sclTween = ring.Grows(new(2.4f, 2.4f, 1), Vector3.One, 0.25f);
    });

    /// <summary>The battle is seen from the side.</summary>
    static SceneObject Faced(this SceneObject o) => o.Child("Face").At(Front, 0).Turned(0, 270, 0);
}
