using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A helper that a skill brings in; it attacks for some turns and leaves.</summary>
public partial class QorSummonBattleController2 : QorBattleController2
{
    /// <summary>Number of own turns until the unit leaves; 0 or less: it stays.</summary>
    public int destroyTurnCount = 3;

    /// <summary>Seconds from its end to its death skill.</summary>
    public float destroySkillDelayTime = 0.5f;

    /// <summary>Destroys the summon when the unit to which it is attached is gone.</summary>
    public bool destroyInvalidAttachLink;

    /// <summary>It doesn't turn with the unit to which it is attached: what hangs in front of that one is seen whichever way it looks.</summary>
    public bool hangsStill;

    /// <summary>The first of its turns in which it attacks.</summary>
    public int skillStartTurn = 1;

    public bool isSkillHit;
    public bool isSearchTarget;

    /// <summary>It stays put once it has rested on the ground for a while.</summary>
    public bool fixThePositionWhenStopOnGround;

    public float fixThePositionMeasureTime = 0.5f;
    public bool disableCollisionIfStopped;

    /// <summary>Asset from which a resumed battle creates it again; without one it is not stored.</summary>
    public string? myAssetPath;

    public bool forceMuteki;

    /// <summary>It stands alone once it has taken over from the unit that called it.</summary>
    public bool isParent;

    /// <summary>A floor that it brings along.</summary>
    public SceneObject? floorCollider;

    public bool enableEnemySearch;
    public string customSearchSkill = "";
    public CharaMode[] searchMode = [];
    public bool dontUseGravity;

    /// <summary>Enter skills by the number of summons of its kind that it has replaced.</summary>
    public string[]? overwriteEnterSkillNames;
    public OverwriteNormalSkillName[]? overwriteNormalSkillNames;

    /// <summary>Above 0: share of the damage that it gives back.</summary>
    public float damageReflectRate;

    /// <summary>Among units with the same attack order, the highest value attacks first.</summary>
    [Lasts("suborder")]
    internal int subAttackOrder;

    [Lasts("parentType")]
    internal UnitType parentUnitType;
    [Lasts("parentSkillLv")]
    internal int parentSkillLevel = 1;
    [Lasts]
    internal bool parentCopyWeapon;

    /// <summary>An interrupted battle is taken up again: it is there already and does not enter.</summary>
    internal bool isRecovery;

    [Lasts]
    internal int overwriteCount;

    bool fixPositionFlag, disableCollisionFlag;
    [Passing]
    int onGroundCount;
    float velocityZeroTime;
    Vector3 velocityOldPosition;

    [Lasts]
    string parentUnitName = "";

    bool isSearching;
    int overwriteSkillIndex;

    /// <summary>The summon is destroyed as soon as its skill has played.</summary>
    bool isLeaving;

    /// <summary>It hangs on a target, where it may replace one of its kind.</summary>
    [field: NotStored]
    [field: Lasts("isOverWriteObject")]
    public bool IsOverWriteObject { get; set; }

    public void SetSubAttackOrder(int suborder) => subAttackOrder = suborder;

    public int GetSubAttackOrder() => subAttackOrder;

    public void SetParentUnitType(UnitType ptype) => parentUnitType = ptype;

    public UnitType GetParentUnitType() => parentUnitType;

    public void SetCopyWeaponFlag(bool sw) => parentCopyWeapon = sw;

    public int GetParentSkillLevel() => parentSkillLevel;

    public void SetRecoveryFlag() => isRecovery = true;

    public override bool IsSkillHit() => isSkillHit;

    public override bool IsSkillSearchTarget() => isSearchTarget;

    protected override void CreationStep()
    {
        base.CreationStep();
        myUnitType = UnitType.Summon;
        nowMode = CharaMode.Bullet;
        QorBattleManager.Instance.Alive()?.AddBattleObject(Object, UnitType.Summon);
    }

    protected override void StartStep()
    {
        base.StartStep();
        GetAvatar()?.SetColliderLayer(Object.Layer);
        if (!isRecovery)
            EnterBattle();
        isRecovery = false;
        velocityOldPosition = Transform.Position;
        SetMuteki(forceMuteki);
        floorCollider.Alive()?.Layer = (int)Layer.WallWithoutBullet;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (fixThePositionWhenStopOnGround && !fixPositionFlag && GetSkillManager()?.IsHitStop() != true)
            RestOnGround();
        velocityOldPosition = Transform.Position;
        if (destroyInvalidAttachLink && (attachTransform == null || SkillPool?.GetBattleController(attachObjectId) is { } owner && !owner.IsBattle()))
            RunDestroy();
        DoSearch();
        if (dontUseGravity)
            GetRigidbody()?.UseGravity = false;
    }

    protected override void LateStep()
    {
        base.LateStep();
        if (hangsStill && attachTransform != null)
            Transform.LocalRotation = Quaternion.Identity;
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        CountGround(c, 1);
    }

    protected override void PartingStep(Contact c)
    {
        base.PartingStep(c);
        CountGround(c, -1);
    }

    static QorSkillPoolManager? SkillPool => QorSkillPoolManager.Instance.Alive();

    /// <summary>The unit at the top of the chain of owners.</summary>
    QorBattleController2? TopOwner => GetSkillManager() is { } skills ? SkillPool?.GetBattleController(skills.topOwnerID) : null;

    void EnterBattle()
    {
        TakeOver(GetParentBattleController());
        if (!string.IsNullOrEmpty(enterSkillName))
        {
            StartRoutine(RestoreDirection(dirMode));
            SetDirMode(DirMode.Free, true);
            GoEnterSkill();
        }
        if (!enableEnemySearch)
            return;
        DoSearch();
        if (isTargetPos)
            FixedTargetLeftRightTransform(targetPos);
        else if (TopOwner is { } owner)
            FixedTargetLeftRightTransform(owner.Transform.Position + 100 * owner.direction);
    }

    void TakeOver(QorBattleController2? parent)
    {
        if (parent == null)
            return;
        if (parent is QorPlayerBattleController2 player)
            parentSkillLevel = player.skillLevel;
        (parentUnitType, parentUnitName, atkOrder) = (parent.myUnitType, parent.Name, parent.atkOrder);
        subAttackOrder = QorBattleManager.Instance.Alive()?.GetNextSummonSubAttackOrder(atkOrder) ?? 0;
        if (isParent)
            SetParentBattleController(null);
    }

    IEnumerator RestoreDirection(DirMode mode)
    {
        yield return Wait.FrameEnd;
        SetDirMode(mode, false);
    }

    void CountGround(in Contact c, int by)
    {
        if (fixThePositionWhenStopOnGround && !fixPositionFlag && c.Object.Layer == (int)Layer.Default)
            onGroundCount += by;
    }

    /// <summary>Makes a body that has come to rest kinematic, so that collisions can't move it.</summary>
    void RestOnGround()
    {
        if (Vector3.Distance(Transform.Position, velocityOldPosition) >= 0.01f)
            velocityZeroTime = 0;
        else if (velocityZeroTime <= 0)
            velocityZeroTime = Time.Now;
        else if (Time.Now > velocityZeroTime + fixThePositionMeasureTime && onGroundCount > 0)
            Freeze(disableCollisionIfStopped);
    }

    void Freeze(bool withoutColliders)
    {
        fixPositionFlag = true;
        GetRigidbody()?.IsKinematic = true;
        disableCollisionFlag = withoutColliders;
        if (withoutColliders)
            SetColliderEnable(false);
    }

    /// <summary>Skills by the level of the unit that called the helper.</summary>
    public class OverwriteNormalSkillName
    {
        public string[]? normalSkillNames;

        public string[]? NormalSkillNames => normalSkillNames;

        public string GetNormalSkillName(int index) =>
            normalSkillNames != null && (uint)index < normalSkillNames.Length ? normalSkillNames[index] : "";
    }
}
