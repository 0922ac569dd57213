using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;
using EndLimitMode = Vantoria.Game.Battle.Cameras.Qor2DCameraController.EndLimitMode;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Turns the battle's camera to a place, a unit or a whole side.</summary>
public class QorSkillCameraFocusElement2 : QorSkillBaseElement2
{
    /// <summary>How far a followed unit may be from the middle.</summary>
    const float FollowDistance = 5;

    public FocusMode focusMode;

    /// <summary>Of the model; empty for the unit's middle.</summary>
    public string focusNodeName = "";

    /// <summary>Above 1 the camera's size; below 0 the least one; else it keeps its own.</summary>
    public float focusSize;

    /// <summary>Another size while the unit is big with sweets.</summary>
    public bool focusDoughnut;
    public float focusSizeByDoughnut;

    /// <summary>Seconds of the move.</summary>
    public float focusHokanTime = 0.5f;

    public Vector3 focusOffset;

    /// <summary>The camera may leave its height, and the stage.</summary>
    public bool freeY, limitOff;
    public EndLimitMode endLimitMode;

    /// <summary>A fallen unit does not move the camera.</summary>
    public bool disableIfDead;

    /// <summary>Also in the preview of a skill.</summary>
    public bool enablePreView;

    /// <summary>Also when another skill holds the camera.</summary>
    public bool ignoreCameraLockCheck;

    /// <summary>Not when the wave is over.</summary>
    public bool ignoreBattleWin;

    /// <summary>Seconds in which nobody else moves the camera.</summary>
    public float cameraLockTime;

    public enum FocusMode
    {
        None = 0,
        Character = 1,
        AllCharacter = 2,
        CharacterFix = 3,
        MyPosition = 4,
        AllEnemy = 5,
        AllEnemyAndCharacter = 6,
        Off = 7,
        MyPositionLocalOffset = 8,
        CharacterAndTarget = 9,
        CharacterAndFrontAllCharacter = 10,
        CharacterAndFrontAllEnemys = 11,
        CharacterAndFrontAllPlayers = 12,
        Target = 13,
        MyPositionLocalOffsetSkillScale = 14,
        MyPositionLocalOffsetModelScale = 15,
        TargetOrMyPositionNoTarget = 16,
        TargetEnableForcus = 17,
        CharacterPosition = 18,
        ResetPlayer = 19,
    }

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag && (!disableIfDead || parentBattleController.Alive()?.IsRunning() == true))
            adjustCamera();
    }

    void adjustCamera()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.battleMode != QorBattleManager.BattleMode.Game && !enablePreView
            || parentBattleController.Alive() is not { } unit)
        {
            return;
        }
        var camera = battle.battleCameraScr;
        if (ignoreCameraLockCheck)
            camera.ResetAutoCameraLockTime();
        if (ignoreBattleWin && battle.battleState is State.Win or State.Lose or State.NextWave or State.SelectExWave or State.SelectPayWave)
            return;
        // Whom the first run finds decides for all that follow.
        if (focusMode == FocusMode.TargetOrMyPositionNoTarget)
            focusMode = QorSkillPoolManager.Instance.Alive()?.GetBattleController(unit.GetEnemyTargetID()) == null ? FocusMode.MyPosition : FocusMode.Target;
        if (Turn(camera, unit, Math.Max(focusHokanTime, 0)) && cameraLockTime > 0)
            camera.SetAutoCameraLockTime(cameraLockTime);
    }

    /// <summary>False when there is nothing to look at.</summary>
    bool Turn(Qor2DCameraController camera, QorBattleController2 unit, float time)
    {
        switch (focusMode)
        {
            case FocusMode.None:
                break;
            case FocusMode.Character or FocusMode.CharacterFix:
                var node = string.IsNullOrEmpty(focusNodeName) ? unit.GetTargetTransform() : unit.GetAvatar()?.GetNode(focusNodeName);
                if (node == null)
                    return false;
                camera.SetAutoCameraToCharacterLock(node.Object, FollowDistance, time, time, focusMode == FocusMode.CharacterFix, focusSize, freeY, limitOff,
                    endLimitMode);
                break;
            case FocusMode.AllCharacter:
                camera.SetAutoCameraToAllCharacter(time, unit.Transform, focusSize, freeY, limitOff, endLimitMode, true);
                break;
            case FocusMode.Off:
                camera.setAutoCameraNone();
                break;
            case FocusMode.ResetPlayer:
                camera.SetAutoCameraToPlayerArea(0.1f, false, false);
                break;
            case FocusMode.MyPosition or FocusMode.CharacterPosition or FocusMode.MyPositionLocalOffset or FocusMode.MyPositionLocalOffsetModelScale
                or FocusMode.MyPositionLocalOffsetSkillScale:
                LookAtPlace(camera, unit, time);
                break;
            default:
                unit.AdjustBattleCamera(focusMode switch
                {
                    FocusMode.AllEnemy => CameraMode.AllEnemy,
                    FocusMode.AllEnemyAndCharacter => CameraMode.AllEnemyAndCharacter,
                    FocusMode.TargetEnableForcus => CameraMode.TargetEnableForcus,
                    // The rest has the same numbers.
                    _ => (CameraMode)focusMode,
                }, time, focusSize, null, freeY, limitOff, endLimitMode, enablePreView);
                break;
        }
        return true;
    }

    void LookAtPlace(Qor2DCameraController camera, QorBattleController2 unit, float time)
    {
        var place = Transform.Position;
        if (focusMode == FocusMode.CharacterPosition)
            place = unit.GetAvatar()?.GetNode(focusNodeName).Alive()?.Position ?? unit.GetTargetPoint();
        var turned = Transform.DirectionToWorld(focusOffset);
        place += focusMode switch
        {
            FocusMode.MyPositionLocalOffset => turned,
            FocusMode.MyPositionLocalOffsetModelScale => turned * (parentSkillManagerScr.Alive()?.GetModelScale() ?? 1),
            FocusMode.MyPositionLocalOffsetSkillScale => turned * (parentSkillManagerScr.Alive()?.skillScaleSize ?? 1),
            _ => focusOffset,
        };
        place.X = 0;

        // A size that is asked for passes the lock.
        if (focusSize > 1)
            camera.setAutoCameraToPosition(place, adjustFocusSize(focusSize), time, false, false, freeY, limitOff, endLimitMode);
        else if (focusSize < 0 && camera.nowCameraSize <= -focusSize)
            camera.setAutoCameraToPosition(place, Math.Abs(adjustFocusSize(focusSize)), time, false, false, freeY, limitOff, endLimitMode);
        else
            camera.SetAutoCameraToPosition(place, time, freeY, limitOff, endLimitMode);
    }

    float adjustFocusSize(float size) =>
        focusDoughnut && parentBattleController.Alive() is QorPlayerBattleController2 { powerUpSweets: true } ? focusSizeByDoughnut : size;
}
