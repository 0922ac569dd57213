namespace Vantoria.Game.Ui.Turning;

/// <summary>Lays something out in two ways: one for each way in which the screen is held.</summary>
public abstract class TurnedLayout : Component
{
    /// <summary>Heard from the screen when it was turned.</summary>
    public virtual void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is { } scenes)
            ChangeScreenRotationStretch(scenes.ScreenAcpect);
    }

    public abstract void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa);

    protected override void CreationStep() => ChangeScreenRotationStretch();

    protected static bool IsUpright(QorSceneManager.SCREEN_ACPECT aspect) => aspect == QorSceneManager.SCREEN_ACPECT.VERTICAL;
}
