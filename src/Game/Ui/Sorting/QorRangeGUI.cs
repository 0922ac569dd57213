namespace Vantoria.Game.Ui.Sorting;

/// <summary>Marks a row that counts for the ends of its list, and how large it is.</summary>
public partial class QorRangeGUI : Component
{
    /// <summary>Size of a row that is not measured.</summary>
    const float UsualWidth = 300, UsualHeight = 150;

    public Transform GUITrans;
    public float xScale, yScale;

    /// <summary>Icon that is shown with the row, unless its sprites are measured.</summary>
    public SceneObject? Icon;

    /// <summary>The largest sprite of a measured row.</summary>
    public Sprite? ScaleSprite;

    public bool isSPrite = true;

    /// <summary>The row hangs from its upper edge.</summary>
    public bool isTop;

    public void CheckMaxScale()
    {
        GUITrans = Transform;
        if (!isSPrite)
        {
            (xScale, yScale) = (UsualWidth, UsualHeight);
            return;
        }
        foreach (var sprite in GetAllBelow<Sprite>())
        {
            var size = sprite.Transform.LocalScale;
            if (size.X > xScale)
                (xScale, ScaleSprite) = (size.X, sprite);
            if (size.Y > yScale)
                (yScale, ScaleSprite) = (size.Y, sprite);
        }
    }

    public bool isActive() => isSPrite ? ScaleSprite.Alive() is { Enabled: true } : Icon.Alive() is { Active: true };
}
