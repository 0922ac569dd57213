using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Thunder Sheet: Gets up to the height of his foe and shakes his sheet of tin. With the trolley that is made for him he leaves the field, rides in
/// beside the princess and lets the thunder go from there.
/// </summary>
public class QorMamiPlayerBattleController : Puppet
{
    /// <summary>Target of the thunder when there is no stage, from the trolley.</summary>
    static readonly Vector3 farOff = new(0, 0, 50);

    /// <summary>Seconds in which he fades on his way up: on a device held upright the picture reaches higher than he leaps.</summary>
    const float Fading = .4f;

    /// <summary>Seconds until he moves after a tap, and the way that he makes then.</summary>
    public float tapDelayTime, tapMoveTime;
    public Vector3 tapMovePos;
    public EaseType tapMoveEaseType;

    /// <summary>Seconds until he rises in his turn, and of the way up.</summary>
    public float jumpDelayTime, jumpMoveTime;
    public EaseType jumpMoveEaseType;

    /// <summary>Seconds that he shakes the sheet up there.</summary>
    public float attackWaitTime, tapAttackWaitTime;

    public ArcLanding Landing = new() { landingSearchPos = default, landingSearchWidth = new(3, 0), landingMoveTime = 1 };
    public ArcLanding TapLanding = new() { landingSearchPos = default, landingSearchWidth = new(3, 0), landingMoveTime = 1 };

    public Trolley cannon = new();

    /// <summary>His place, while he is above the picture.</summary>
    Vector3? stood;

    protected override IEnumerable<IEnumerator> Scenes()
    {
        yield return waitHitStop();
        if (IsVadiroNormalSkill() && CheckSpecualWeapon())
        {
            yield return RideIn();
            yield return Thunder();
            yield return GoHome(cannon.Landing);
            yield break;
        }
        var before = Transform.Position.Y;
        yield return IsVadiroTapSkill() ? StepAside() : Rise();
        yield return waitTime(IsVadiroTapSkill() ? tapAttackWaitTime : attackWaitTime);
        // From where he was: high up he would find other ground.
        yield return GoHome(IsVadiroTapSkill() ? TapLanding : Landing, before - Transform.Position.Y);
    }

    /// <summary>When somebody else has won the wave meanwhile no trolley brings him back.</summary>
    protected override void EndAct()
    {
        base.EndAct();
        if (stood is not { } place)
            return;
        // He may still be on his way up.
        StopSkill();
        GetSkillManager()?.StopMovingAnimationFlagOnly();
        (Transform.Position, stood) = (place, null);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        if (!CheckSpecualWeapon())
            IgnoreVadiroSkillPreviewData();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [cannon.cannonJumpStartSkillName, cannon.cannonJumpEndSkillName, cannon.cannonFireSkillName,
            cannon.Landing.landingSkillName, cannon.trainAssetName], cannon.cannonAttackSkillName);
    }

    IEnumerator StepAside()
    {
        EnterStage();
        PlayOwnSkill();
        yield return waitTime(tapDelayTime);
        var way = tapMovePos with { Z = tapMovePos.Z * Facing } * (GetSkillManager()?.GetModelScale() ?? 1);
        startMove(Transform.Position, Transform.Position + way, tapMoveTime, tapMoveEaseType);
        yield return waitTime(tapMoveTime);
    }

    IEnumerator Rise()
    {
        EnterStage();
        PlayOwnSkill();
        yield return waitTime(jumpDelayTime);
        if (FindsFoe())
            startMove(Transform.Position, Transform.Position with { Y = hookTargetPosition.Y }, jumpMoveTime, jumpMoveEaseType);
        yield return waitTime(jumpMoveTime);
    }

    /// <summary>The trolley comes from behind the princess, and he drops onto it.</summary>
    IEnumerator RideIn()
    {
        EnterStage();
        CloseHpPoint();
        // He leaves upwards: where there is no princess, the trolley would stop out of sight.
        var left = Transform.Position;
        stood = left;
        Attack.SetVisible(false, Fading);
        yield return Play(cannon.cannonJumpStartSkillName);
        var place = cannon.GetPlace(left);
        if (spawnBullet(cannon.trainAssetName, place - new Vector3(0, 0, cannon.trainMoveZ), Quaternion.Identity, true, true) is { } trolley)
            trolley.Transform.LocalScale = new(cannon.trainBaseScale);
        if (cannon.useTrainCamera && Battle is { battleMode: QorBattleManager.BattleMode.Game } battle && battle.GetCameraScr().Alive() is { } camera
            && !camera.CheckAutoCameraLock())
        {
            camera.setAutoCameraToPosition(place + cannon.trainCameraOffsetPosition, cannon.trainCameraFocusSize, cannon.trainCameraFocusTime,
                enearea: false, notify: false, freeY: true);
        }
        yield return waitTime(cannon.cannonDropDelayTime);

        var height = colliderHeight * (powerUpSweets ? GetPowerUpScale() : 1) + cannon.mamiDropStartY;
        Transform.Rotation = Quaternion.Identity;
        stood = null;
        Attack.SetVisible(true);
        Transform.Position = place + cannon.mamiDropOffsetPosition * cannon.trainBaseScale + new Vector3(0, height, 0);
        ExecSkill(true, cannon.cannonJumpEndSkillName);
        yield return waitTime(cannon.cannonAttackDelayTime);
    }

    IEnumerator Thunder()
    {
        ExecSkill(true, cannon.cannonFireSkillName);
        var place = FindAim();
        yield return waitTime(cannon.cannonAttackCameraDelayTime);
        if (cannon.useFireCamera)
        {
            AdjustBattleCamera(QorBattleCameraFocusInfo.CameraMode.AllEnemy, cannon.fireCameraFocusTime,
                cannon.fireCameraFocusSize, null, freeY: false,
                limitOff: false, Qor2DCameraController.EndLimitMode.None, enablePreView: false);
        }
        yield return waitTime(cannon.cannonAttackHitDelayTime);
        GoDirectSkill(ByLevel(cannon.cannonAttackSkillName, skillLevel - 1), false, place, Quaternion.Identity, 1);
        yield return waitTime(cannon.cannonAttackWaitTime);
    }

    /// <summary>Target of his cannon as his body's data demands: a foe, the centre of all foes, or a fixed place.</summary>
    Vector3 FindAim()
    {
        var stage = Battle?.nowStageScr.Alive();
        Vector3? found = (CannonAim)(vadiroPlayrBodyData.Alive()?.GetIntData(0) ?? 0) switch
        {
            CannonAim.Middle => Battle?.GetAllEnemyBoundingBox().Center,
            CannonAim.Foe when ChooseFoe() => GetEnemyTargetPoint(),
            _ => null,
        };
        if (found is not { } place)
            return stage == null ? Transform.Position + farOff : stage.enemyAreaObject!.Transform.Position + cannon.trainAttackPositionOffset;
        if (stage == null)
            return place;
        // Never so near that it falls on the party.
        var (own, least) = (GetTargetPoint(), vadiroPlayrBodyData.Alive()?.GetFloatData(0) ?? 0);
        if (place.Z - own.Z <= least)
            place = own + new Vector3(0, 0, least);
        return stage.AdjustPositionBetweenPlayerAndEnemyArea(place, endless: true) + cannon.trainAttackPositionOffset;
    }

    bool ChooseFoe()
    {
        var chosen = cannon.cannonAttackTargetSelector;
        chosen.targetSelectMode = (QorSkillTargetSelector.TargetSelectMode)(vadiroPlayrBodyData.Alive()?.GetIntData(1) ?? 0);
        chosen.SearchTarget(Transform.Position,
            GetHitLayerMask(hitFriend: false, hitEnemy: true, hitGimmick: false, includeWeakPoint: false), SkillScale,
            QorSkillTargetSelector.SearchMode.SearchCoin);
        if (chosen.ChoiceTarget() is var id and not 0)
            SetEnemyTargetData(id);
        return GetEnemyTargetID() != 0;
    }

    /// <summary>The first number of his body.</summary>
    public enum CannonAim
    {
        Over = 0,
        Foe = 1,
        Middle = 2,
    }

    /// <summary>Settings of the trolley that is made for him.</summary>
    public class Trolley
    {
        /// <summary>Skills with the trolley: leaving, dropping onto it, and lifting the sheet.</summary>
        public string cannonJumpStartSkillName = "", cannonJumpEndSkillName = "", cannonFireSkillName = "";

        /// <summary>By skill level: the trolley's shot.</summary>
        public string[] cannonAttackSkillName = [];

        public string trainAssetName = "";
        public float trainBaseScale = 1;

        /// <summary>How far it rolls, and where it stops, from the princess.</summary>
        public float trainMoveZ;
        public Vector3 trainEndPositionPrincessOffset;

        /// <summary>Place of the companion on the trolley, and the height from which he drops.</summary>
        public Vector3 mamiDropOffsetPosition;
        public float mamiDropStartY;

        /// <summary>Seconds until he drops, until he lifts the sheet, until all foes are seen, until it thunders, and after that.</summary>
        public float cannonDropDelayTime, cannonAttackDelayTime, cannonAttackCameraDelayTime, cannonAttackHitDelayTime, cannonAttackWaitTime;

        public bool useTrainCamera = true;
        public float trainCameraFocusTime = 0.2f, trainCameraFocusSize = 5;
        public Vector3 trainCameraOffsetPosition;

        public bool useFireCamera = true;
        public float fireCameraFocusTime = 0.2f, fireCameraFocusSize = 5;

        /// <summary>Offset from his position to the place that he aims at.</summary>
        public Vector3 trainAttackPositionOffset;

        public QorSkillTargetSelector cannonAttackTargetSelector = new();

        public ArcLanding Landing = new() { landingSearchPos = default, landingSearchWidth = new(3, 0), landingMoveTime = 1 };

        /// <param name="from">Result without a stage.</param>
        internal Vector3 GetPlace(Vector3 from) =>
            (QorBattleManager.Instance.Alive()?.nowStageScr.Alive()?.PrincessAreaObject.Alive()?.Transform.Position is { } princess
                ? princess + trainEndPositionPrincessOffset * trainBaseScale : from) with { X = 0 };
    }
}
