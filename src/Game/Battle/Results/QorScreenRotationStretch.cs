namespace Vantoria.Game.Battle.Results;

/// <summary>Lays an object out in two ways: one for each way in which the screen is held.</summary>
public class QorScreenRotationStretch : Component
{
    /// <summary>Heights that positions with <see cref="aspectFit"/> are written for.</summary>
    const float HeightH = 614, HeightV = 1024;

    /// <summary>The y of the position follows the screen's height.</summary>
    public bool aspectFit;

    public bool positoinStretch;
    public Vector3 positionH, positionV;

    /// <summary>Degrees.</summary>
    public bool rotationStretch;
    public Vector3 rotationH, rotationV;

    public bool scaleStretch;
    public Vector3 scaleH, scaleV;

    public bool activeSwitch;
    public SceneObject? activeTarget;
    public bool activeH = true, activeV = true;

    /// <summary>Heard from the screen when it was turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is not { } scenes)
            return;
        var height = scenes.ScreenAcpect == QorSceneManager.SCREEN_ACPECT.VERTICAL ? HeightV : HeightH;
        ChangeScreenRotationStretch(scenes.ScreenAcpect, aspectFit && UiRoot.Of(Transform) is { } root ? root.ManualHeight / height : 1);
    }

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa) => ChangeScreenRotationStretch(sa, 1);

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa, float hscl)
    {
        var upright = sa == QorSceneManager.SCREEN_ACPECT.VERTICAL;
        var active = upright ? activeV : activeH;
        if (activeSwitch && activeTarget != null && activeTarget.ActiveSelf != active)
        {
            activeTarget.SetActiveTree(active);
            if (!active)
                return;
        }
        if (positoinStretch)
            Transform.LocalPosition = (upright ? positionV : positionH) * new Vector3(1, hscl, 1);
        if (rotationStretch)
            Transform.LocalEuler = upright ? rotationV : rotationH;
        if (scaleStretch)
            Transform.LocalScale = upright ? scaleV : scaleH;
    }

    protected override void CreationStep() => ChangeScreenRotationStretch();
}
