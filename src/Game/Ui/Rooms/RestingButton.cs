namespace Vantoria.Game.Ui.Rooms;

/// <summary>A button that looks as if it were off while there is nothing to do for it. A tap still says what is missing.</summary>
public class RestingButton : Component
{
    public ImageButton Button;
    public string UsualSprite = "", RestingSprite = "";
    public Label[] Words = [];

    /// <summary>Outline of the words while there is something to do.</summary>
    public Color Lip;

    internal void Show(bool rests)
    {
        Button.NormalSprite = rests ? RestingSprite : UsualSprite;
        foreach (var words in Words)
            (words.Color, words.EffectColor) = rests ? (RoomColors.Quiet, Color.White) : (Color.White, Lip);
    }
}
