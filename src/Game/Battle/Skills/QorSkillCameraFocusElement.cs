using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Turns the battle's camera to the owner.</summary>
public class QorSkillCameraFocusElement : QorSkillBaseElement2
{
    const float LeastSize = 0.01f;

    /// <summary>0 keeps the size.</summary>
    public float focusSize;

    /// <summary>Seconds of the move.</summary>
    public float focusHokanTime = 0.5f;

    /// <summary>From the owner's middle, in its own space.</summary>
    public Vector3 focusOffset;

    /// <summary>Also when another skill holds the camera.</summary>
    public bool ignoreCameraLockCheck;

    /// <summary>Not when the wave is over.</summary>
    public bool ignoreBattleWin;

    /// <summary>Seconds in which nobody else moves the camera.</summary>
    public float cameraLockTime;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            adjustCamera();
    }

    void adjustCamera()
    {
        if (QorBattleManager.Instance.Alive() is not { battleMode: QorBattleManager.BattleMode.Game } battle || parentBattleController.Alive() is not { } unit)
            return;
        var camera = battle.battleCameraScr;
        if (ignoreCameraLockCheck)
            camera.ResetAutoCameraLockTime();
        if (ignoreBattleWin && battle.battleState is State.Win or State.Lose or State.NextWave or State.SelectExWave or State.SelectPayWave)
            return;
        var place = unit.GetTargetPoint() + unit.Transform.DirectionToWorld(focusOffset);
        camera.SetAutoCameraToPosition(place with { X = 0 }, focusSize >= LeastSize ? focusSize : camera.nowCameraSize, Math.Max(focusHokanTime, 0));
        if (cameraLockTime > 0)
            camera.SetAutoCameraLockTime(cameraLockTime);
    }
}
