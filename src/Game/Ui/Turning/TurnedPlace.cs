namespace Vantoria.Game.Ui.Turning;

/// <summary>Two positions for an object: names ending in H are for landscape, in V for portrait.</summary>
public abstract class TurnedPlace : TurnedLayout
{
    /// <summary>Heights that positions with <see cref="aspectFit"/> are written for.</summary>
    const float HeightH = 614, HeightV = 1024;

    /// <summary>Height of the shortest upright screen, on which everything has room.</summary>
    const float ShortestV = 950;

    /// <summary>The y of the position follows the screen's height.</summary>
    public bool aspectFit;

    public bool positoinStretch;
    public Vector3 positionH, positionV;

    /// <summary>Degrees.</summary>
    public bool rotationStretch;
    public Vector3 rotationH, rotationV;

    public bool scaleStretch;
    public Vector3 scaleH, scaleV;

    /// <summary>Upright, the object grows with a screen that is longer than <see cref="ShortestV"/>, at most by this factor.</summary>
    public float mostGrowth = 1;

    public bool activeSwitch;
    public SceneObject? activeTarget;
    public bool activeH = true, activeV = true;

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa) => ChangeScreenRotationStretch(sa, 1);

    /// <param name="hscl">Factor of the position's y.</param>
    public abstract void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa, float hscl);

    protected static float HeightFactor(UiRoot? root, bool isUpright) => root != null ? root.ManualHeight / (isUpright ? HeightV : HeightH) : 1;

    /// <summary>False when the target was just switched off: then nothing is laid out.</summary>
    protected bool SwitchTarget(bool isUpright)
    {
        var isOn = isUpright ? activeV : activeH;
        if (!activeSwitch || activeTarget == null || activeTarget.ActiveSelf == isOn)
            return true;
        activeTarget.SetActiveTree(isOn);
        return isOn;
    }

    protected Vector3 PlaceIn(bool isUpright, float heightFactor) => (isUpright ? positionV : positionH) * new Vector3(1, heightFactor, 1);

    protected void TurnAndScale(bool isUpright)
    {
        if (rotationStretch)
            Transform.LocalEuler = isUpright ? rotationV : rotationH;
        if (scaleStretch)
            Transform.LocalScale = isUpright ? scaleV * Growth() : scaleH;
    }
    Vector3 Growth()
    {
        var growth = mostGrowth > 1 && QorSceneManager.Instance is { } scenes
            ? Math.Clamp(scenes.GetVerticalManualHeight() / ShortestV, 1, mostGrowth) : 1;
        return new(growth, growth, 1);
    }
}
