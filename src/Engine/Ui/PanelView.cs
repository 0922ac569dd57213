namespace Vantoria.Engine.Ui;

/// <summary>
/// Visibility of a panel's widgets: a factor on their alpha, and for each position in the world the distances to the left, right, lower and upper
/// edge of the clipped area, where 1 is fully inside.
/// </summary>
readonly record struct PanelView(float Alpha, Vector4 X, Vector4 Y, Vector4 Z, Vector4 Origin)
{
    public static readonly PanelView Everything = new(1, default, default, default, new(1000));

    public Vector4 At(Vector4 place) => Along(place) + Origin;

    /// <summary>Change of the distances along a direction.</summary>
    public Vector4 Along(Vector4 direction) => direction.X * X + direction.Y * Y + direction.Z * Z;
}
