namespace Vantoria.Game.Battle.Results;

/// <summary>Lays an object out in two ways, and with it other objects, their tweens or a place in a row.</summary>
public class QorScreenRotationStretch2 : Component
{
    /// <summary>Heights that positions with <see cref="aspectFit"/> are written for.</summary>
    const float HeightH = 614, HeightV = 1024;

    /// <summary>The y of the position follows the screen's height.</summary>
    public bool aspectFit;

    public bool positoinStretch;
    public Vector3 positionH, positionV;

    /// <summary>The object stands in a row whose step another one holds.</summary>
    public bool positionDiffH, positionDiffV;
    public QorScreenRotationStretch2? positonDiffTarget;

    /// <summary>From one object of the row to the next; read from the one that holds the step.</summary>
    public Vector3 positonDiffH, positonDiffV;

    public int positonIndex;

    /// <summary>Where the row begins; written on the one that holds the step.</summary>
    public Vector3 positonBase;

    public PositionOption[] positionOptionH = [], positionOptionV = [];

    /// <summary>For writing the template: each aspect's options fill the gaps of the other's.</summary>
    public bool positonObjSyncHV, positonTargetObjSyncHV;

    public PositionOptionZ[] positionOptionZ = [];

    /// <summary>Degrees.</summary>
    public bool rotationStretch;
    public Vector3 rotationH, rotationV;

    public bool scaleStretch;
    public Vector3 scaleH, scaleV;
    public PositionOptionScale[] scaleOptionH = [], scaleOptionV = [];

    public bool scaleTweenOption;
    public TweenScaleOption[] tweenScaleOptionH = [], tweenScaleOptionV = [];

    public bool activeSwitch;
    public SceneObject? activeTarget;
    public bool activeH = true, activeV = true;

    /// <summary>Which aspect's step a row follows.</summary>
    public enum DefPositionDiff
    {
        H_ACTIVE = 0,
        V_ACTIVE = 1,
    }

    /// <summary>Another object's place, or the place of a third one.</summary>
    public class PositionOption
    {
        public Transform? objTrans;
        public Vector3 pos;
        public Transform? targetTrans;
    }

    /// <summary>The same for its size.</summary>
    public class PositionOptionScale
    {
        public Transform? objTrans;
        public Vector3 scale;
        public Transform? targetTrans;
    }

    /// <summary>The same for its depth alone.</summary>
    public class PositionOptionZ
    {
        public Transform? objTrans;
        public float posZ;
        public Transform? targetTrans;
    }

    /// <summary>The same for the ends of a tween.</summary>
    public class TweenScaleOption
    {
        public ScaleTween? tweenScale;
        public Vector3 from, to;
        public ScaleTween? tagetTweenScale;
    }

    /// <summary>Heard from the screen when it was turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is not { } scenes)
            return;
        var isUpright = scenes.ScreenAcpect == QorSceneManager.SCREEN_ACPECT.VERTICAL;
        var factor = aspectFit && scenes.uiRoot.Alive() is { } root ? root.ManualHeight / (isUpright ? HeightV : HeightH) : 1;
        // By way of the other aspect, so that what is switched on here begins anew.
        ChangeScreenRotationStretch(isUpright ? QorSceneManager.SCREEN_ACPECT.HORIZONTAL : QorSceneManager.SCREEN_ACPECT.VERTICAL, factor);
        ChangeScreenRotationStretch(scenes.ScreenAcpect, factor);
    }

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa) => ChangeScreenRotationStretch(sa, 1);

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa, float hscl)
    {
        var isUpright = sa == QorSceneManager.SCREEN_ACPECT.VERTICAL;
        var isOn = isUpright ? activeV : activeH;
        if (activeSwitch && activeTarget != null && activeTarget.ActiveSelf != isOn)
        {
            activeTarget.SetActiveTree(isOn);
            if (!isOn)
                return;
        }
        if (positoinStretch)
        {
            var place = (isUpright ? positionV : positionH) * new Vector3(1, hscl, 1);
            Transform.LocalPosition = place;
            setPositionOption(isUpright ? positionOptionV : positionOptionH);
            if (isUpright ? positionDiffV : positionDiffH)
                setObjcetSort(place, isUpright ? DefPositionDiff.V_ACTIVE : DefPositionDiff.H_ACTIVE);
            setPositionOptionZ(positionOptionZ);
        }
        if (rotationStretch)
            Transform.LocalEuler = isUpright ? rotationV : rotationH;
        if (scaleStretch)
        {
            Transform.LocalScale = isUpright ? scaleV : scaleH;
            setScaleOption(isUpright ? scaleOptionV : scaleOptionH);
        }
        if (scaleTweenOption)
            setTweenScaleOption(isUpright ? tweenScaleOptionV : tweenScaleOptionH);
    }

    public void setPositionOption(PositionOption[] options)
    {
        foreach (var option in options)
            option.objTrans.Alive()?.LocalPosition = option.targetTrans.Alive()?.LocalPosition ?? option.pos;
    }

    public void setPositionOptionZ(PositionOptionZ[] options)
    {
        foreach (var option in options)
        {
            if (option.objTrans.Alive() is { } moved)
                moved.LocalPosition = moved.LocalPosition with { Z = option.targetTrans.Alive()?.LocalPosition.Z ?? option.posZ };
        }
    }

    public void setScaleOption(PositionOptionScale[] options)
    {
        foreach (var option in options)
            option.objTrans.Alive()?.LocalScale = option.targetTrans.Alive()?.LocalScale ?? option.scale;
    }

    public void setTweenScaleOption(TweenScaleOption[] options)
    {
        foreach (var option in options)
        {
            if (option.tweenScale.Alive() is { } tween)
                (tween.From, tween.To) = option.tagetTweenScale.Alive() is { } like ? (like.From, like.To) : (option.from, option.to);
        }
    }

    /// <summary>Puts the object at its place in the row.</summary>
    public void setObjcetSort(Vector3 base_pos, DefPositionDiff which)
    {
        if (positonDiffTarget.Alive() is not { } row)
            return;
        var isUpright = which == DefPositionDiff.V_ACTIVE;
        var step = isUpright ? row.positonDiffV : row.positonDiffH;
        var start = row.positonBase = isUpright ? row.positionV : row.positionH;
        var first = row.Transform.LocalPosition;
        // The row leaves open what it does not say.
        start = new(start.X == 0 ? base_pos.X : start.X, start.Y == 0 ? base_pos.Y : start.Y, start.Z == 0 ? base_pos.Z : start.Z);
        if (step.X != 0)
            Transform.LocalPosition = start with { X = first.X + step.X * positonIndex };
        if (step.Y != 0)
            Transform.LocalPosition = start with { Y = first.Y + step.Y * positonIndex };
    }

    /// <summary>Run when the template is written, not in the game.</summary>
    public void editorSetup()
    {
        if (!positonObjSyncHV)
            return;
        foreach (var (h, v) in positionOptionH.Zip(positionOptionV))
        {
            if (positonTargetObjSyncHV)
            {
                v.targetTrans = v.targetTrans.Alive() ?? h.targetTrans;
                h.targetTrans = h.targetTrans.Alive() ?? v.targetTrans;
            }
            else
            {
                v.objTrans = v.objTrans.Alive() ?? h.objTrans;
                h.objTrans = h.objTrans.Alive() ?? v.objTrans;
            }
        }
    }

    protected override void CreationStep() => ChangeScreenRotationStretch();
}
