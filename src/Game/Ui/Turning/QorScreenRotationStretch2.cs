namespace Vantoria.Game.Ui.Turning;

/// <summary>The same, and with it other objects, their tweens or a place in a row. Nothing uses it yet.</summary>
public class QorScreenRotationStretch2 : TurnedPlace
{
    /// <summary>The object belongs to a row; another object has the distance between its entries.</summary>
    public bool positionDiffH, positionDiffV;
    public QorScreenRotationStretch2? positonDiffTarget;

    /// <summary>Distance between two objects of the row; read from the one that holds the step.</summary>
    public Vector3 positonDiffH, positonDiffV;

    public int positonIndex;

    /// <summary>Position of the first row; set on the object that holds the step.</summary>
    public Vector3 positonBase;

    public PositionOption[] positionOptionH = [], positionOptionV = [];

    /// <summary>For writing the template: each aspect's options fill the gaps of the other's.</summary>
    public bool positonObjSyncHV, positonTargetObjSyncHV;

    public PositionOptionZ[] positionOptionZ = [];

    public PositionOptionScale[] scaleOptionH = [], scaleOptionV = [];

    public bool scaleTweenOption;
    public TweenScaleOption[] tweenScaleOptionH = [], tweenScaleOptionV = [];

    /// <summary>Selects the aspect whose distance a row uses.</summary>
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

    /// <summary>Another object's size, or that of a third one.</summary>
    public class PositionOptionScale
    {
        public Transform? objTrans;
        public Vector3 scale;
        public Transform? targetTrans;
    }

    /// <summary>Another object's depth, or that of a third one.</summary>
    public class PositionOptionZ
    {
        public Transform? objTrans;
        public float posZ;
        public Transform? targetTrans;
    }

    /// <summary>Start and end of a tween, taken from another object.</summary>
    public class TweenScaleOption
    {
        public ScaleTween? tweenScale;
        public Vector3 from, to;
        public ScaleTween? tagetTweenScale;
    }

    public override void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is not { } scenes)
            return;
        var isUpright = IsUpright(scenes.ScreenAcpect);
        var factor = HeightFactor(aspectFit ? scenes.uiRoot.Alive() : null, isUpright);
        // Changes to the other aspect first, so that objects of this one are activated again.
        ChangeScreenRotationStretch(isUpright ? QorSceneManager.SCREEN_ACPECT.HORIZONTAL : QorSceneManager.SCREEN_ACPECT.VERTICAL, factor);
        ChangeScreenRotationStretch(scenes.ScreenAcpect, factor);
    }

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa, float hscl)
    {
        var isUpright = IsUpright(sa);
        if (!SwitchTarget(isUpright))
            return;
        if (positoinStretch)
        {
            var place = PlaceIn(isUpright, hscl);
            Transform.LocalPosition = place;
            setPositionOption(isUpright ? positionOptionV : positionOptionH);
            if (isUpright ? positionDiffV : positionDiffH)
                setObjcetSort(place, isUpright ? DefPositionDiff.V_ACTIVE : DefPositionDiff.H_ACTIVE);
            setPositionOptionZ(positionOptionZ);
        }
        TurnAndScale(isUpright);
        if (scaleStretch)
            setScaleOption(isUpright ? scaleOptionV : scaleOptionH);
        if (scaleTweenOption)
            setTweenScaleOption(isUpright ? tweenScaleOptionV : tweenScaleOptionH);
    }

    void setPositionOption(PositionOption[] options)
    {
        foreach (var option in options)
            option.objTrans.Alive()?.LocalPosition = option.targetTrans.Alive()?.LocalPosition ?? option.pos;
    }

    void setPositionOptionZ(PositionOptionZ[] options)
    {
        foreach (var option in options)
        {
            if (option.objTrans.Alive() is { } moved)
                moved.LocalPosition = moved.LocalPosition with { Z = option.targetTrans.Alive()?.LocalPosition.Z ?? option.posZ };
        }
    }

    void setScaleOption(PositionOptionScale[] options)
    {
        foreach (var option in options)
            option.objTrans.Alive()?.LocalScale = option.targetTrans.Alive()?.LocalScale ?? option.scale;
    }

    void setTweenScaleOption(TweenScaleOption[] options)
    {
        foreach (var option in options)
        {
            if (option.tweenScale.Alive() is { } tween)
                (tween.From, tween.To) = option.tagetTweenScale.Alive() is { } like ? (like.From, like.To) : (option.from, option.to);
        }
    }

    /// <summary>Puts the object at its place in the row.</summary>
    void setObjcetSort(Vector3 base_pos, DefPositionDiff which)
    {
        if (positonDiffTarget.Alive() is not { } row)
            return;
        var isUpright = which == DefPositionDiff.V_ACTIVE;
        var step = isUpright ? row.positonDiffV : row.positonDiffH;
        var start = row.positonBase = isUpright ? row.positionV : row.positionH;
        var first = row.Transform.LocalPosition;
        // Zeros in the row keep the base value.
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
}
