namespace Vantoria.Engine.Drawing;

/// <summary>The part of the window that a camera fills, in the window's pixels from the lower left, and what of it is drawn.</summary>
readonly record struct Port(int X, int Y, int Width, int Height, int SeenWidth, int SeenHeight)
{
    public int Left => Math.Max(0, X);

    public int Right => X + SeenWidth;

    public int Low => Math.Max(0, Y);

    public int High => Y + SeenHeight;

    /// <summary>From the world to the window's pixels.</summary>
    public Matrix4x4 ToPixels(in Matrix4x4 view) =>
        view * Matrix4x4.CreateScale(Width / 2f, Height / 2f, 1) * Matrix4x4.CreateTranslation(X + Width / 2f, Y + Height / 2f, 0);

    /// <summary>An area from 1 to −1 on both axes.</summary>
    public Vector4 ToView(int left, int low, int right, int high) =>
        new((left - X) * 2f / Width - 1, (low - Y) * 2f / Height - 1, (right - X) * 2f / Width - 1, (high - Y) * 2f / Height - 1);
}
