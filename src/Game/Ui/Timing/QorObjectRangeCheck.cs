namespace Vantoria.Game.Ui.Timing;

/// <summary>Marks a row that is switched off while it lies outside the window of its list.</summary>
public class QorObjectRangeCheck : Component
{
    /// <summary>Width and height of the row before its own scale.</summary>
    public Vector2 checkScale;

    public bool isCheck = true;

    public Vector2 GetcheckScale()
    {
        var scale = Transform.LocalScale;
        return new(checkScale.X * scale.X, checkScale.Y * scale.Y);
    }
}
