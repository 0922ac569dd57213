/*
 * Builds two boards on one graph object and returns both to the caller, which keeps them and can
 * switch between them. The one for three attributes starts out shown, the one for light and dark
 * hidden.
 */
namespace Vantoria.Content.Hud;

/// <summary>Which attribute beats which: three in a circle, or light and dark that beat each other.</summary>
internal static class AttributeGraph
{
    const float Around = 34;

    static readonly string[] circle = ["sign_wood", "sign_flame", "sign_water"];

    public static (SceneObject Three, SceneObject Two) Fill(SceneObject graph)
    {
        var three = Ground("Three");
        for (var i = 0; i < circle.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / circle.Length);
            three.Piece(circle[i], sin * Around, cos * Around - 6, 36, 36);
            // Half a step further round than the signs, so each arrow lies between sign i and the
            // next. For i = 0 that is 60 degrees: x 29.4, y 11, turned by -60 to follow the circle
            // clockwise.
            var (sin2, cos2) = MathF.SinCos((i + 0.5f) * MathF.Tau / circle.Length);
            three.Piece("beats", sin2 * Around, cos2 * Around - 6, 22, 22, 3, "Beats" + i).Object.Turned(0, 0, -(i + 0.5f) * 360 / circle.Length);
        }
        var two = Ground("Two").Off();
        two.Piece("sign_light", -34, 0, 40, 40);
        two.Piece("beats", 0, 14, 22, 22, 3, "There");
        two.Piece("beats", 0, -14, 22, 22, 3, "Back").Object.Turned(0, 0, 180);
        two.Piece("sign_dark", 34, 0, 40, 40);
        return (three, two);

        SceneObject Ground(string name) => graph.Child(name, signs => signs.Long("speech", 0, 0, 128, 124, 0, "Back"));
    }
}
