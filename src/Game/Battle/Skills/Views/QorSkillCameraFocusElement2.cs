using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;
using EndLimitMode = Vantoria.Game.Battle.Cameras.Qor2DCameraController.EndLimitMode;

namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>
/// Turns the battle's camera to a place, a unit or a whole side. A size above 1 is the camera's, below 0 the least one; else it keeps its own.
/// </summary>
public class QorSkillCameraFocusElement2 : FocusElement
{
    /// <summary>Greatest distance of a followed unit from the picture's centre.</summary>
    const float FollowDistance = 5;

    public FocusMode focusMode;

    /// <summary>Node of the model; empty for the unit's middle.</summary>
    public string focusNodeName = "";

    /// <summary>Another size while the unit is big with sweets.</summary>
    public bool focusDoughnut;
    public float focusSizeByDoughnut;

    /// <summary>The camera may leave its height, and the stage.</summary>
    public bool freeY, limitOff;
    public EndLimitMode endLimitMode;

    /// <summary>A fallen unit does not move the camera.</summary>
    public bool disableIfDead;

    /// <summary>Moves the camera in the preview of a skill, too.</summary>
    public bool enablePreView;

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
        if (!disableIfDead || parentBattleController.Alive()?.IsRunning() == true)
            base.RunElement();
    }

    protected override bool IsForPreviews => enablePreView;

    protected override bool Turn(Qor2DCameraController camera, QorBattleController2 unit, float time)
    {
        // The first run's target decides the mode for all later runs.
        if (focusMode == FocusMode.TargetOrMyPositionNoTarget)
            focusMode = QorSkillPoolManager.Instance.Alive()?.GetBattleController(unit.GetEnemyTargetID()) == null
                ? FocusMode.MyPosition : FocusMode.Target;
        switch (focusMode)
        {
            case FocusMode.None:
                break;
            case FocusMode.Character or FocusMode.CharacterFix:
                var node = string.IsNullOrEmpty(focusNodeName) ? unit.GetTargetTransform() : unit.GetAvatar()?.GetNode(focusNodeName);
                if (node == null)
                    return false;
                camera.SetAutoCameraToCharacterLock(node.Object, FollowDistance, time, time, focusMode == FocusMode.CharacterFix,
                    focusSize, freeY, limitOff,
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
