namespace Vantoria.Game.Ui.Rooms;

/// <summary>
/// On short screens the card and the figure beside or above it shrink a little, so that neither covers the other. On long ones the figure grows.
/// </summary>
public class RoomFit : TurnedLayout
{
    /// <summary>Length of a screen, in design units, on which everything has its full size: lying and upright.</summary>
    const float Comfortable = 1066, ComfortableUpright = 1090;

    /// <summary>Figures grow up to this on upright screens that are longer.</summary>
    const float MostFigure = 1.12f;

    /// <summary>Holds the card, from the lower right corner of the screen.</summary>
    public SceneObject Desk;

    /// <summary>Holds the stage, from the lower left corner.</summary>
    public SceneObject? Stage;

    /// <summary>More than one figure stands on it, which would reach behind the card of a short screen that lies.</summary>
    public bool IsStageWide;

    /// <summary>The painting of an upright screen: the floor is seen above the card.</summary>
    public SceneObject? Wall;

    /// <summary>The painting of a lying screen, its length, and the middle of its rug.</summary>
    public SceneObject? LongWall;
    public float LongWallLength;
    public Vector2 Rug;

    /// <summary>Middle of an upright screen, and where its floor begins.</summary>
    public Vector2 Middle;

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        if (UiRoot.Of(Transform) is not { } root)
            return;
        if (IsUpright(sa))
        {
            FitUpright(root.ManualHeight, (float)root.ManualHeight * Screen.Width / Screen.Height);
            return;
        }
        var length = (float)root.ManualHeight * Screen.Width / Screen.Height;
        var size = Math.Min(length / Comfortable, 1);
        Place(Desk, default, size);
        // Beside the card there is room enough for one figure.
        if (Stage != null)
            Place(Stage, default, IsStageWide ? size : 1);
        if (LongWall == null)
            return;
        // On the longest screens it grows around the rug, or it would end before the right edge.
        var wall = Math.Max((length - Rug.X) / (LongWallLength - Rug.X), 1);
        Place(LongWall, Rug * (1 - wall), wall);
    }

    void FitUpright(float height, float width)
    {
        var size = Math.Min(height / ComfortableUpright, 1);
        // Without a stage the card hangs in the middle by itself.
        var aside = Stage != null ? width / 2 - Middle.X * size : 0;
        Place(Desk, new(-aside, 0), size);
        if (Stage == null)
            return;
        var figure = Math.Clamp(height / ComfortableUpright, size, MostFigure);
        var feet = new Vector2(width / 2, Middle.Y * size);
        Place(Stage, feet - Middle * figure, figure);
        if (Wall == null)
            return;
        // The painted rug lies below the feet, and the painting reaches to both sides.
        var wall = Math.Max(figure, width / (2 * Middle.X));
        Place(Wall, feet - Middle * wall, wall);
    }

    static void Place(SceneObject part, Vector2 at, float size)
    {
        part.Transform.LocalPosition = new(at, part.Transform.LocalPosition.Z);
        part.Transform.LocalScale = new(size, size, 1);
    }
}
