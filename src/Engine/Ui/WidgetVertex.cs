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

    /// <summary>0 a picture, 1 a letter; 2 more where it adds to what lies below.</summary>
    public float Mode;

    public float Outline;
}
