namespace Vantoria.Game.Ui.Rooms;

/// <summary>On short screens the card and the figure beside or above it shrink a little, so that neither covers the other.</summary>
public class RoomFit : TurnedLayout
{
    /// <summary>Length of a screen, in design units, on which everything has its full size: lying and upright.</summary>
    const float Comfortable = 1066, ComfortableUpright = 1090;

    /// <summary>Holds the card, from the lower right corner of the screen.</summary>
    public SceneObject Desk;

    /// <summary>Holds the stage, from the lower left corner.</summary>
    public SceneObject? Stage;

    /// <summary>The painting of an upright screen: the floor is seen above the card.</summary>
    public SceneObject? Wall;

    /// <summary>Middle of an upright screen, and where its floor begins.</summary>
    public Vector2 Middle;

    public override void ChangeScreenRotationStretch(SCREEN_ACPECT sa)
    {
        if (UiRoot.Of(Transform) is not { } root)
            return;
        var isUpright = IsUpright(sa);
        var length = isUpright ? root.ManualHeight : (float)root.ManualHeight * Screen.Width / Screen.Height;
        var size = Math.Min(length / (isUpright ? ComfortableUpright : Comfortable), 1);
        var aside = isUpright ? Middle.X * (1 - size) : 0;
        Place(Desk, -aside, size);
        // Beside the card there is room enough.
        if (Stage != null)
            Place(Stage, aside, isUpright ? size : 1);
        if (Wall != null)
            Wall.Transform.LocalPosition = Wall.Transform.LocalPosition with { Y = -Middle.Y * (1 - size) };
    }

    static void Place(SceneObject part, float x, float size)
    {
        part.Transform.LocalPosition = part.Transform.LocalPosition with { X = x };
        part.Transform.LocalScale = new(size, size, 1);
    }
}
