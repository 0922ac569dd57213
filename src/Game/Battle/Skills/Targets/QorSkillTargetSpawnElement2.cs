namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Shoots a child at the owner's enemy. A target too far up or down gets another kind of child, shot as steeply as possible.</summary>
public partial class QorSkillTargetSpawnElement2 : ListSpawningElement
{
    /// <summary>Assets for targets out of range; without an entry the usual asset is spawned.</summary>
    public string[] spawnOutAssetNames = [];

    /// <summary>Coins and items count as out of range.</summary>
    public bool itemTargetOutAsset;

    /// <summary>Steepest aim, in degrees from straight ahead.</summary>
    public float upRangeAngle = 20, downRangeAngle = 20;

    /// <summary>Degrees by which the aim is raised for each unit of distance, and the most that they add up to.</summary>
    public float oneMeterHoseiAngle, oneMeterHoseiLimitAngle = 15;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    public bool copySkillScale = true;

    /// <summary>Share of the owner's velocity.</summary>
    public float forceMultiply;

    /// <summary>Nodes of the owner's model.</summary>
    public List<string> spawnNodeNames = [];
    public SpawnNodeType spawnNodeType;
    public int spawnNodeNameIndex;

    public bool changeOwnerDirection;
    public bool copyOwnerEquipModel;

    /// <summary>Looks for a target of its own first.</summary>
    public bool isEnabledTargetSelector;

    /// <summary>Offset of the search from the owner.</summary>
    public Vector3 offsetPositionTargetSelector;

    /// <summary>Searches again only when no enemy is left.</summary>
    public bool onceTargetSelector = true;

    public QorSkillTargetSelector skillTargetSelector = new();

    public TargetType targetType;
    public SetSkillDataType setSkillDataType;
    public SetSkillTraceType setSkillTraceType;
    public SetTargetType setTargetType = SetTargetType.Position;
    public bool spawnToTargetPos;
    public bool spawnToSkillPos;
    public Vector3 positionOffset;

    /// <summary>Place at which a bullet without a target is aimed, from the bullet, for an owner that faces right.</summary>
    public Vector3 defaultTargetPosition = new(0, 0, 100);

    /// <summary>Largest random offset to either side.</summary>
    public Vector3 randamOffset;

    public bool isWeakPoint;

    /// <summary>Enemies whose weak points are no targets.</summary>
    public List<int> ignoreWeakPointPopEnemyIds = [];

    public TargetWeakPointTypes targetWeakPointType;
    public ChangeOwnerDirectionTypes changeOwnerDirectionType;

    bool doneTargetSelector;
    int weakPointIndex;

    public enum SpawnNodeType
    {
        None = 0,
        Loop = 1,
        Random = 2,
    }

    public enum TargetType
    {
        None = 0,
        UseOnlySkillTargetPosition = 1,
    }

    /// <summary>Source of a child skill's attack power.</summary>
    public enum SetSkillDataType
    {
        None = 0,
        ParentSkill = 1,
    }

    /// <summary>Object that a child skill follows.</summary>
    public enum SetSkillTraceType
    {
        None = 0,
        TargetTransform = 1,
    }

    /// <summary>Target of a bullet: a fixed position, or the moving unit.</summary>
    public enum SetTargetType
    {
        Position = 1,
        Transform = 2,
    }

    public enum TargetWeakPointTypes
    {
        OrderIndex = 0,
        Nearest = 1,
    }

    public enum ChangeOwnerDirectionTypes
    {
        EnemyTargetPoint = 0,
        EnemyWeakPoint = 1,
    }

    bool UsesSkillTarget => targetType == TargetType.UseOnlySkillTargetPosition;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(spawnOutAssetNames);
    }

    protected override void Spawn(string name)
    {
        if (isEnabledTargetSelector)
            ChangeTargetByTargetSelector();

        var shot = TakeAim();
        if (FindTemplate(NameFor(shot, name)) is not { } template || Create(template, shot.Position, shot.Rotation) is not { } child)
            return;
        if (child.Get<QorBattleController2>() is { } unit)
            HandOver(unit, shot);
        else if (child.Get<QorSkill2>() is { } skill)
            HandOver(skill, shot);
    }

    /// <param name="name">Fallback for an element without a list of names.</param>
    string? NameFor(in Shot shot, string name)
    {
        if (spawnAssetNames.Length == 0)
            return name;
        var names = shot.IsItem ? itemTargetOutAsset ? OutNames(shot.Unit) : spawnAssetNames
            : shot.IsInRange ? AimedNames(shot.Unit) : OutNames(shot.Unit);
        return names.ElementAtOrDefault(spawnIndex);
    }

    protected virtual string[] AimedNames(QorBattleController2? target) => spawnAssetNames;

    protected virtual string[] OutNames(QorBattleController2? target) =>
        spawnIndex < spawnOutAssetNames.Length ? spawnOutAssetNames : spawnAssetNames;

    void ChangeTargetByTargetSelector()
    {
        if (parentBattleController.Alive() is not { } owner || parentSkill.Alive() is not { } skill)
            return;
        if (!doneTargetSelector || QorBattleManager.Instance.Alive()?.CheckAliveEnemyCount() == 0)
        {
            var scale = owner.mySkillManager.Alive()?.skillScaleSize ?? 1;
            skillTargetSelector.SearchTarget(owner.Transform.Position + offsetPositionTargetSelector * scale,
                owner.GetHitLayerMask(skill.hitFriend, skill.hitEnemy, skill.hitGimmick, false), scale, searchCoin: true, skill.IsOfTap);
            doneTargetSelector = onceTargetSelector;
        }
        for (var left = skillTargetSelector.GetTargetCount(); left > 0; left--)
        {
            var id = skillTargetSelector.ChoiceTarget();
            if (QorSkillPoolManager.Instance.GetBattleController(id)?.IsRunning() != true)
                continue;
            owner.SetEnemyTargetData(id);
            weakPointIndex = 0;
            return;
        }
    }

    void HandOver(QorBattleController2 unit, in Shot shot)
    {
        var scale = copySkillScale ? SkillScale : 1;
        Join(unit);
        TakeSide(unit, parentSkillManagerScr.Alive(), throughWallWithoutBullet);
        SetScale(unit, scale);
        TakeStrength(unit, parentBattleController.Alive(), copyAtkPower);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
        TakeVelocity(unit, forceMultiply);

        if (unit is QorBulletBattleController2 && shot.Unit != null)
            unit.SetEnemyTargetID(shot.Unit.GetID());
        if (unit is not QorExBulletBattleController bullet)
            return;
        if (setTargetType == SetTargetType.Position)
            bullet.SetTargetPosition(shot.Target);
        else if (setTargetType == SetTargetType.Transform && shot.Unit != null)
            bullet.Seek(shot.Unit, TargetNode(shot));
        else if (setTargetType == SetTargetType.Transform)
        {
            bullet.SetTargetPosition(bullet.Transform.Position
                + (parentBattleController.Alive()?.CheckRightDirection() == false ? -defaultTargetPosition : defaultTargetPosition));
        }
        bullet.moveSpeed *= scale;
    }

    void HandOver(QorSkill2 skill, in Shot shot)
    {
        if (setSkillDataType == SetSkillDataType.ParentSkill && parentSkill.Alive() is { } own)
        {
            (skill.topOwnerID, skill.ownerID, skill.hitTargetID) = (own.topOwnerID, own.ownerID, own.hitTargetID);
            skill.SetSkillAtkPower(
                own.atkPower, own.atkAttributeType, own.atkTarget, own.atkWeak, own.atkWeakRitu, own.atkCriticalPower, own.atkHitRitu);
        }
        if (setSkillTraceType == SetSkillTraceType.TargetTransform && shot.Unit != null && TargetNode(shot) is { } node)
            Follow(skill, node);
        skill.SetSkillManager(parentSkillManagerScr.Alive());
    }

    Transform? TargetNode(in Shot shot) =>
        shot.WeakPoint.Alive()?.Transform ?? (UsesSkillTarget ? parentSkill!.GetSkillTargetNode() : shot.Unit!.GetTargetTransform());
}
