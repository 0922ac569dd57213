/*
 * Places a figure once, when Init runs, and then leaves it there, because updateBG is empty. Init
 * picks the height (Y) and the sideways place (Z) separately, and either one falls back to the
 * spawn position when the unit or screen it needs is missing. DispOn and ContinueTime pass their
 * time through WithFriend before the base class gets it. UpdatePlaneAlpha keeps the current alpha
 * in nowColor, which getNowPlaneColor hands out.
 */
namespace Vantoria.Game.Battle.Cameras;

/// <summary>A figure that appears behind the battle. It stands in the world, and longer when one of its friends attacks next.</summary>
public class QorBattleMikuBG : QorBattleUltimateBG
{
    /// <summary>Null for a plane.</summary>
    public QorAvatarBody? modelBody;

    /// <summary>Jobs of its friends.</summary>
    public List<int> linkCharacterIds = [];

    /// <summary>Seconds.</summary>
    public float linkAdditionalTime = 3;

    public PositionHeightType positionHeightType = PositionHeightType.Princess;
    public PositionWidthType positionWidthType = PositionWidthType.CameraScreenCenter;
    public Vector3 offsetPosition;

    /// <summary>
    /// White throughout; only its alpha changes, in UpdatePlaneAlpha.
    /// </summary>
    Color nowColor;

    public enum PositionHeightType
    {
        /// <summary>The place where the skill shows it.</summary>
        None = 0,

        Princess = 1,

        /// <summary>The princess, or the lower edge of the target when that is below her.</summary>
        TargetPointBottomLowerPrincess = 2,

        TargetPointCenter = 3,
        MyPointCenter = 4,
    }

    public enum PositionWidthType
    {
        /// <summary>The place where the skill shows it.</summary>
        None = 0,

        CameraScreenCenter = 1,
        TargetPointCenter = 2,
        MyPointCenter = 3,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // Starts wholly transparent, so the figure isn't seen before a fade raises its alpha.
        nowColor = Color.White with { A = 0 };
        UpdatePlaneAlpha(0);
    }

    public override void Init(Camera battleCamera, Transform cameraTransform, Vector3 spawnPosition, int stageId, int waveId,
        QorBattleController2? topBattleController)
    {
        // The base Init isn't called here, and cameraTransform isn't stored.
        targetCamera = battleCamera;
        var battle = QorBattleManager.Instance;
        var target = topBattleController == null
            ? null
            : QorSkillPoolManager.Instance.Alive()?.GetBattleController(topBattleController.GetEnemyTargetID());
        // Counts as 0 when there is no battle or no princess.
        var princessY = battle.Alive()?.princessUnit.Alive()?.Transform.Position.Y ?? 0;

        // The test for TargetPointBottomLowerPrincess compares the target point itself, and the
        // radius comes off only afterwards. With the princess at 0, a target point at -1 and a
        // radius of 0.5 give -1.5; a target point at 0.2 gives 0. Without a target this mode uses
        // the princess, while the two centre modes use the spawn height.
        var y = positionHeightType switch
        {
            PositionHeightType.Princess => princessY,
            PositionHeightType.TargetPointBottomLowerPrincess when target != null && target.GetTargetPoint().Y < princessY =>
                target.GetTargetPoint().Y - target.GetTargetRadius(),
            PositionHeightType.TargetPointBottomLowerPrincess => princessY,
            PositionHeightType.TargetPointCenter when target != null => target.GetTargetPoint().Y,
            PositionHeightType.MyPointCenter when topBattleController != null => topBattleController.Transform.Position.Y,
            _ => spawnPosition.Y,
        };
        var z = positionWidthType switch
        {
            PositionWidthType.CameraScreenCenter when battle.Alive()?.GetCameraScreenObject()?.Get<Collider>() is { } screen =>
                screen.Bounds.Center.Z,
            PositionWidthType.TargetPointCenter when target != null => target.GetTargetPoint().Z,
            PositionWidthType.MyPointCenter when topBattleController != null => topBattleController.Transform.Position.Z,
            _ => spawnPosition.Z,
        };
        Transform.Position = OffsetPosition(new(0, y, z), stageId, waveId);
        if (battle != null)
            Transform.Parent = battle.battleObjectsNode;
    }

    protected override Vector3 OffsetPosition(Vector3 pos, int stageId, int waveId) => base.OffsetPosition(pos, stageId, waveId) + offsetPosition;

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy) => base.DispOn(WithFriend(time, sm), sm, destroy);

    public override void ContinueTime(float addTime, QorSkillManager2? sm) => base.ContinueTime(WithFriend(addTime, sm), sm);

    float WithFriend(float time, QorSkillManager2? sm)
    {
        // A time of zero or less is passed on unchanged, and so is one whose skill doesn't belong
        // to a player unit.
        if (time <= 0 || sm.Alive()?.GetBattleController() is not QorPlayerBattleController2 unit)
            return time;
        var next = QorBattleManager.Instance.Alive()?.GetNextAttackCharacter(unit, true);
        // With the default 3 seconds extra, a showing of 2 seconds lasts 5 when the next
        // attacker's job is in the list.
        return next != null && linkCharacterIds.Contains(next.charaJob) ? time + linkAdditionalTime : time;
    }

    protected override Color getNowPlaneColor() => nowColor;

    protected override void UpdatePlaneAlpha(float alpha)
    {
        nowColor.A = alpha;
        // With a model the base method is skipped, so only the model takes the colour.
        if (modelBody == null)
            base.UpdatePlaneAlpha(alpha);
        else
            modelBody.SetColor(nowColor, true);
    }

    // Placed by its own template, so it doesn't follow the camera.
    protected override void updateBG() { }
}
