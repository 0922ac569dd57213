using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Turns the battle's camera, and may hold it for a while.</summary>
public abstract class FocusElement : QorSkillBaseElement2
{
    public float focusSize;

    /// <summary>Seconds of the move.</summary>
    public float focusHokanTime = 0.5f;

    public Vector3 focusOffset;

    /// <summary>Moves the camera even when another skill has locked it.</summary>
    public bool ignoreCameraLockCheck;

    /// <summary>Leaves the camera alone when the wave is over.</summary>
    public bool ignoreBattleWin;

    /// <summary>Seconds for which the camera is locked for all others.</summary>
    public float cameraLockTime;

    protected virtual bool IsForPreviews => false;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            adjustCamera();
    }

    /// <summary>False when there is nothing to look at.</summary>
    protected abstract bool Turn(Qor2DCameraController camera, QorBattleController2 unit, float time);

    void adjustCamera()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.battleMode != QorBattleManager.BattleMode.Game && !IsForPreviews
            || parentBattleController.Alive() is not { } unit)
        {
            return;
        }
        var camera = battle.battleCameraScr;
        if (ignoreCameraLockCheck)
            camera.ResetAutoCameraLockTime();
        if (ignoreBattleWin && battle.battleState is State.Win or State.Lose or State.NextWave or State.SelectExWave or State.SelectPayWave)
            return;
        if (Turn(camera, unit, Math.Max(focusHokanTime, 0)) && cameraLockTime > 0)
            camera.SetAutoCameraLockTime(cameraLockTime);
    }
}
