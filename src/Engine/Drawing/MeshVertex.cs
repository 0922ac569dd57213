using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing;

/// <summary>A corner of a mesh as the graphics card takes it and as bundles keep it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct MeshVertex
{
    internal const int Bytes = 44;

    public Vector3 Place, Normal;
    public Vector2 Uv;

    /// <summary>Four bytes: red lowest, then green, blue and alpha.</summary>
    public uint Color;

    /// <summary>Four bytes each: numbers of bones and their weights, which add up to 255; the heaviest lowest.</summary>
    public uint Bones, Weights;

    internal static uint Pack(Color c) => Level(c.R) | Level(c.G) << 8 | Level(c.B) << 16 | Level(c.A) << 24;

    internal static Color Unpack(uint c) => new((c & 255) / 255f, (c >> 8 & 255) / 255f, (c >> 16 & 255) / 255f, (c >> 24) / 255f);

    static uint Level(float v) => (uint)(Math.Clamp(v, 0, 1) * 255 + 0.5f);
}
