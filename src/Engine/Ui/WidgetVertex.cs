using System.Runtime.InteropServices;

namespace Vantoria.Engine.Ui;

/// <summary>A corner as the graphics card takes it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct WidgetVertex
{
    public Vector3 Place;

    public Vector2 Uv;

    public Color32 Color;

    /// <summary>How far inside the four edges of the panel's cut-out.</summary>
    public Vector4 Clip;

    /// <summary>How far it covers the picture below: 1, or 0 for additive blending.</summary>
    public float Cover;

    /// <summary>Number of pixels by which letters are widened for their outline, in their distance field.</summary>
    public float Outline;
}
