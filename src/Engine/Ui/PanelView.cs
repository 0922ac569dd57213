namespace Vantoria.Engine.Ui;

/// <summary>
/// What a panel lets see of its widgets: how much of their alpha, and for each place in the world the distances to the left, right,
/// lower and upper edge of the cut-out, one being fully inside.
/// </summary>
readonly record struct PanelView(float Alpha, Vector4 X, Vector4 Y, Vector4 Z, Vector4 Origin)
{
    public static readonly PanelView Everything = new(1, default, default, default, new(1000));

    public Vector4 At(Vector4 place) => Along(place) + Origin;

    /// <summary>How the distances change along a direction.</summary>
    public Vector4 Along(Vector4 direction) => direction.X * X + direction.Y * Y + direction.Z * Z;
}
