namespace Vantoria.Game.Ui.Rooms;

/// <summary>A small button above a list. When the screen stands, it is operated with the thumb of the hand that holds it, and is larger.</summary>
public class ThumbButton : TurnedLayout
{
    /// <summary>Letters grow less than the button.</summary>
    const float LargerLetters = 1.2f;

    public BoxCollider Area;
    public Sprite Ground;
    public Label Words;

    /// <summary>Added to the size when the screen stands.</summary>
    public Vector2 More;

    /// <summary>Sizes when it lies: of the touched area, of the picture, and of the letters.</summary>
    public Vector2 Touched, Painted;
    public float Letters;

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        var isUpright = IsUpright(sa);
        var more = isUpright ? More : default;
        Area.Size = new(Touched + more, Area.Size.Z);
        Ground.Transform.LocalScale = new(Painted + more, 1);
        var letters = isUpright ? Letters * LargerLetters : Letters;
        Words.Transform.LocalScale = new(letters, letters, 1);
    }
}
