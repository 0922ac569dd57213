namespace Vantoria.Game.Battle.Cameras;

/// <summary>How the plane of a background shows itself and keeps filling the picture.</summary>
static class CameraBgPlane
{
    /// <summary>Alpha below which a plane is not drawn.</summary>
    const float Visible = 0.01f;

    /// <summary>World units that the camera travels until the plane stands still again.</summary>
    const float LongestSlide = 200;

    static readonly int color = Shader.PropertyId("_Color");

    public static Color ColorOf(Renderer? plane) =>
        Colored(plane) is { } material ? material.GetColor(color) : Color.White;

    public static void SetAlpha(Renderer? plane, float alpha)
    {
        if (plane == null)
            return;
        plane.Enabled = alpha >= Visible;
        if (Colored(plane) is { } material)
            material.SetColor(color, material.GetColor(color) with { A = alpha });
    }

    static Material? Colored(Renderer? plane)
    {
        var material = plane.Alive()?.Material;
        return material != null && material.Has(color) ? material : null;
    }

    /// <summary>Grows when the camera shows more; a ratio of 0 leaves it as it is.</summary>
    public static void Zoom(Transform plane, Camera camera, float ratio, float baseSize, ref Vector3 shown)
    {
        var scale = ratio * (camera.Size / baseSize - 1) + 1;
        if (Maths.Near(scale, shown.X))
            return;
        shown = new(scale);
        plane.LocalScale = shown;
    }

    /// <summary>Drifts from one side to the other while the camera travels to the right.</summary>
    public static void Slide(Transform plane, float startX, float step, float travelled, ref float shown)
    {
        var x = startX + step * Math.Clamp(travelled, 0, LongestSlide);
        x = x < -startX ? -startX : Math.Min(x, startX);
        if (x == shown)
            return;
        shown = x;
        plane.LocalPosition = plane.LocalPosition with { X = x };
    }
}
