using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Dunnock Ridge: Slides into the crowd and answers blows.</summary>
public partial class QorBC608PlayerBattleController : MasterPlayerBattleController
{
    /// <summary>The target that he slides to.</summary>
    public QorSkillTargetSelector targetSelector = new();

    /// <summary>Skills before he slides, and after his attack. Empty: none.</summary>
    public string startAttackSkill = "", endAttackSkill = "";

    /// <summary>Seconds of the slide, and from its end until he strikes.</summary>
    public float startAttackMoveTime, moveEndWaitTime;

    public EaseType attackMoveEaseType = EaseType.easeInSine;

    /// <summary>Distance from the target at which he stops: by its size, or this one.</summary>
    public MoveOffsetType offsetType;
    public AttackMoveParam[] customModelSizes = [];
    public float offsetLength = 5;

    /// <summary>Farther away when he has grown.</summary>
    public bool adjustAsPowerUpScale;

    /// <summary>He hangs in the air meanwhile.</summary>
    public bool disableGravity = true;

    /// <summary>By skill level, for party members other than the player.</summary>
    public string[] npcTapSkillNames = [], npcNormalSkillNames = [];

    /// <summary>How he answers blows while he waits. With his own weapon he answers as that says.</summary>
    public QorCounterSkillSystem counter = new();

    public string[] npcCounterSkillNames = [];

    /// <summary>The target of the first thing that he throws back.</summary>
    int counterTargetId;

    /// <summary>Place beside the target where a slide ends.</summary>
    public enum MoveOffsetType
    {
        /// <summary>The entries are for small, middle and large models, in this order.</summary>
        SML = 0,

        /// <summary>By the size in the entry; the last one that the target exceeds.</summary>
        Custom = 1,
    }

    public class AttackMoveParam
    {
        /// <summary>Size of the target's model.</summary>
        public float size;

        public Vector3 offset;
    }

    public override string GetTapSKillName(int index) => OfCompanion(npcTapSkillNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => OfCompanion(npcNormalSkillNames, index) ?? base.GetNormalSkillName(index);

    public override void GoTapSkill(int index)
    {
        if (Battle?.CheckStageOut(Transform.Position) == false)
            Begin(index, isTap: true);
    }

    public override void GoNormalSkill(int index, bool isMain) => Begin(index, isTap: false);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        CheckAndGoCounterSkill(addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        CheckAndGoCounterSkill(addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddPercentDamage(addDamageData);

    protected override bool FindsWeakColourOf(QorBattleController2 target) => IsEquippedSpecialWeapon();

    /// <summary>Only the first bullet after a hit gets a target.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (counterTargetId == 0)
            return;
        SetEnemyTargetData(counterTargetId);
        if (UnitOf(bulletID) is { } straw)
        {
            straw.SetEnemyTargetData(counterTargetId);
            straw.Transform.Rotation = Maths.Look((straw.GetEnemyTargetPoint() - straw.Transform.Position) with { X = 0 });
            FixedTargetLeftRightTransform(straw.GetEnemyTargetPoint());
        }
        counterTargetId = 0;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetMuteki(false);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [startAttackSkill, endAttackSkill]);
    }

    string? OfCompanion(string[] names, int index) =>
        IsCompanion && !IsEquippedSpecialWeapon() && ByLevel(names, index) is { Length: > 0 } name ? name : null;

    void Begin(int index, bool isTap)
    {
        Attack.End();
        Attack.Play(execAttack(index, isTap));
    }

    IEnumerator execAttack(int index, bool isTap)
    {
        targetSelector.SearchTarget(Transform.Position, GetHitLayerMask(false, true, false, false), 1, searchCoin: true);
        if (UnitOf(targetSelector.ChoiceTarget()) is not { } target)
            yield break;

        Attack.LeavePlane(takeGravity: disableGravity, takeCollider: true);
        SetMuteki(true);
        goSkill(startAttackSkill, true, false);
        // Somebody else may fell the target before he is there.
        for (QorBattleController2? next = target; next != null; next = NextAfter(target.GetID()))
        {
            target = next;
            var place = Beside(target);
            FixedTargetLeftRightTransform(place);
            Attack.Mover.Move(Transform.Position, place, startAttackMoveTime, attackMoveEaseType);
            yield return Attack.WaitMove();
            yield return Attack.WaitTime(moveEndWaitTime);
        }

        FixedTargetLeftRightTransform(target.GetTargetPoint());
        yield return null;
        yield return WaitSkillFinish(isTap ? GetTapSKillName(index) : GetNormalSkillName(index));
        if (endAttackSkill != "")
            yield return WaitSkillFinish(endAttackSkill);
    }

    IEnumerator WaitSkillFinish(string? skillName)
    {
        goSkill(skillName, true, false);
        do
            yield return null;
        while (GetSkillManager()?.IsSkillInterval() == true);
    }

    /// <summary>A place on the side on which fewer others stand.</summary>
    Vector3 Beside(QorBattleController2 target)
    {
        var point = target.GetTargetPoint();
        var crowd = 0;
        foreach (var id in targetSelector.GetTargetList())
        {
            if (UnitOf(id) is { } other && other != target && other.IsRunning())
                crowd += other.GetTargetPoint().Z > point.Z ? 1 : -1;
        }
        var side = crowd == 0 ? GetTargetPoint().Z > point.Z ? 1 : -1 : -MathF.Sign(crowd);
        var offset = OffsetTo(target) * (adjustAsPowerUpScale && CheckPowerUpSweets() ? GetPowerUpScale() : 1);
        return point + offset with { Z = offset.Z * side };
    }

    Vector3 OffsetTo(QorBattleController2 target)
    {
        if (offsetType == MoveOffsetType.SML && customModelSizes.Length > 0)
            return customModelSizes[Math.Min(target.GetModelSizeType(), customModelSizes.Length - 1)].offset;
        var size = target.GetAvatar()?.GetModelSize() ?? 1;
        return Array.FindLast(customModelSizes, entry => size > entry.size)?.offset ?? new(0, 0, offsetLength);
    }

    bool CheckAndGoCounterSkill(in QorAddDamageData hit)
    {
        if (!IsRunning() || hit.TopAssailantBc.Alive() is not { } assailant || assailant == this
            || !counter.UseCounterSkill(this, assailant, hit.AttackFeature))
            return false;
        NotifyBlock(NotifyBlockType.BattleController, hit.Hitpos);
        if (GetCounterSkill() is { Length: > 0 } answer && !IsBusy)
        {
            counterTargetId = assailant.GetID();
            GoAnswer(answer);
        }
        return true;
    }

    string GetCounterSkill() => IsEquippedSpecialWeapon() ? ByLevel(SpecialWeaponData!.GetExpantionSkillNames(0), skillLevel - 1)
        : isNpc ? ByLevel(npcCounterSkillNames, skillLevel - 1) : counter.GetCounterSkillName(skillLevel);
}
