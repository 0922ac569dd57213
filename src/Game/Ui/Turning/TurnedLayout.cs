namespace Vantoria.Game.Ui.Turning;

/// <summary>Lays something out in two ways: one for each way in which the screen is held.</summary>
public abstract class TurnedLayout : Component
{
    /// <summary>How the screen was held when this was switched off. What is off is not told that the screen turns.</summary>
    QorSceneManager.SCREEN_ACPECT? left;

    /// <summary>Heard from the screen when it was turned.</summary>
    public virtual void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is { } scenes)
            ChangeScreenRotationStretch(scenes.ScreenAcpect);
    }

    public abstract void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa);

    protected override void CreationStep() => ChangeScreenRotationStretch();

    protected override void EnableStep()
    {
        if (left is { } before && QorSceneManager.Instance is { } scenes && before != scenes.ScreenAcpect)
            ChangeScreenRotationStretch();
    }

    protected override void DisableStep() => left = QorSceneManager.Instance.Alive()?.ScreenAcpect;

    protected static bool IsUpright(QorSceneManager.SCREEN_ACPECT aspect) => aspect == QorSceneManager.SCREEN_ACPECT.VERTICAL;
}
