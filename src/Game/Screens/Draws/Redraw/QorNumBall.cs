namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>One of the balls below pages, with the page's number.</summary>
public class QorNumBall : Component
{
    public Sprite Image;

    /// <summary>Small balls have none.</summary>
    public Label? Number;

    public string BigImage = "", SmallImage = "";

    /// <summary>Receives the taps; null: taps are ignored.</summary>
    internal QorSlotScene2TapManager? TapManager;

    int Index = -1;

    public void SetNumber(int index)
    {
        Index = index;
        Number.Alive()?.Text = index.ToString();
    }

    public void SetImage(bool big) => Image.SpriteName = big ? BigImage : SmallImage;

    public void TapNumBall() => TapManager.Alive()?.TapBallMove(Index);
}
