namespace Vantoria.Game.Battle.Results;

/// <summary>Gives the panel beside it another window when the screen is turned.</summary>
public class QorScreenRotationPanelStretch : Component
{
    public bool clipingStretch;

    /// <summary>Middle, width and height.</summary>
    public Vector4 clipPositionAndSizeH, clipPositionAndSizeV;

    /// <summary>Heard from the screen when it was turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is { } scenes)
            ChangeScreenRotationStretch(scenes.ScreenAcpect);
    }

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        if (clipingStretch && Object.Get<Panel>() is { } panel)
            panel.ClipRange = sa == QorSceneManager.SCREEN_ACPECT.VERTICAL ? clipPositionAndSizeV : clipPositionAndSizeH;
    }

    protected override void CreationStep() => ChangeScreenRotationStretch();
}
