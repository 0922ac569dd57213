namespace Vantoria.Game.Ui.Turning;

/// <summary>Gives a text another size, width and number of lines when the screen is turned.</summary>
public class TurnedText : TurnedLayout
{
    /// <summary>Size of the letters, width and number of lines; names ending in H are for landscape, in V for portrait.</summary>
    public float SizeH, SizeV;
    public int WidthH, WidthV, LinesH = 1, LinesV = 1;

    public Label Text;

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        var (size, width, lines) = IsUpright(sa) ? (SizeV, WidthV, LinesV) : (SizeH, WidthH, LinesH);
        Text.Transform.LocalScale = new(size, size, 1);
        (Text.LineWidth, Text.MaxLines) = (width, lines);
    }
}
