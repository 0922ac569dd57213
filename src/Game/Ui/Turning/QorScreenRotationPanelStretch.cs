namespace Vantoria.Game.Ui.Turning;

/// <summary>Gives the panel beside it another window when the screen is turned.</summary>
public class QorScreenRotationPanelStretch : TurnedLayout
{
    public bool clipingStretch;

    /// <summary>Middle, width and height.</summary>
    public Vector4 clipPositionAndSizeH, clipPositionAndSizeV;

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        if (!clipingStretch || Object.Get<Panel>() is not { } panel)
            return;
        var window = IsUpright(sa) ? clipPositionAndSizeV : clipPositionAndSizeH;
        if (Object.Get<DraggablePanel>() is { } list)
            list.CutOut(window);
        else
            panel.ClipRange = window;
    }
}
