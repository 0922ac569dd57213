namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Makes one child each time it runs: a skill, or an object, mostly a unit that then acts by itself.</summary>
public partial class QorSkillSpawnElement2 : ListSpawningElement
{
    public PositionAdjustMode positionAdjustMode;

    /// <summary>Height of the spawn point above the owner's feet, for an owner of scale 1.</summary>
    public float parentHeight = 0.7f;

    /// <summary>Where the search for ground begins, and how it goes on.</summary>
    public Vector3 searchPositionOffset;
    public float ZLengthBase1st = 10, ZLengthBase2nd = -10, heightBase = 100;
    public bool doRetrySearch = true;

    /// <summary>Units and gimmicks are ground too.</summary>
    public bool hitOther;

    public Vector3 positionOffset;

    /// <summary>The skill starts where the element is; otherwise its position is relative to the owner.</summary>
    public bool inWorldSpace;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    public bool copySkillScale = true;
    public bool copyTargetID = true;

    /// <summary>Share of the owner's velocity.</summary>
    public float forceMultiply;

    /// <summary>Somewhere in the box that the element's scale makes.</summary>
    public bool isAreaSpawn;

    /// <summary>Also randomises the position in depth.</summary>
    public bool elanbeAreaSpawnX;

    /// <summary>Node of the owner's model.</summary>
    public string spawnNodeName = "";

    public bool spawnXZero;
    public bool copyOwnerEquipModel;
    public bool destroySpawnedObjectAtEnd;

    /// <summary>The element's place within the skill grows with the skill.</summary>
    public bool isUseSkillScaleObjPosition;

    internal SceneObject? spawnedObject;

    public enum PositionAdjustMode
    {
        Default = 0,
        FitParentFoot = 1,
        Ground = 2,

        /// <summary>Spawns at the skill's target and follows it.</summary>
        TargetLink = 3,
        Default_LocalPositionOffset = 4,
        Princess = 5,
        TargetPointBottomLowerPrincess = 6,

        /// <summary>Takes the place of a summon that is there.</summary>
        TargetLinkOverwrite = 7,
        PrincessXYZ = 8,

        /// <summary>On the princess's ground, and never in front of the enemies.</summary>
        BehindEnemies = 9,
    }

    protected override void Spawn(string name)
    {
        // A skill that runs by itself stands in for the unit that caused it.
        var maker = parentSkillManagerScr.Alive() ?? QorSkillPoolManager.Instance.GetSkillManager(GetTopOwnerID());
        var (position, rotation) = FindPlace(maker, out var ground);
        if (FindTemplate(name) is not { } template)
            return;

        if (template.Get<QorSkill2>() != null)
        {
            var target = copyTargetID ? parentBattleController.Alive()?.GetEnemyTargetID() ?? 0 : 0;
            StartSkill(name, position, Transform.Rotation, target);
            return;
        }
        spawnedObject = Create(template, position, rotation);
        if (spawnedObject.Alive()?.Get<QorBattleController2>() is { } unit)
            HandOver(unit, maker, ground);
    }

    public override void EndElement()
    {
        base.EndElement();
        if (destroySpawnedObjectAtEnd && spawnedObject != null)
            Destroy(spawnedObject);
    }

    void HandOver(QorBattleController2 unit, QorSkillManager2? maker, Vector3? ground)
    {
        var isGimmick = unit.myUnitType == UnitType.Gimmick;
        if (isGimmick)
        {
            EnterBattle(unit);
        }
        else
        {
            Join(unit);
            TakeSide(unit, maker, throughWallWithoutBullet);
        }
        SetScale(unit, copySkillScale ? maker.Alive()?.skillScaleSize ?? 1 : 1);

        if (ground is { } landing)
            unit.Transform.Position = landing;
        var isOverwriting = positionAdjustMode == PositionAdjustMode.TargetLinkOverwrite;
        var summon = isOverwriting && unit.myUnitType == UnitType.Summon ? unit as QorSummonBattleController2 : null;
        if ((isOverwriting || positionAdjustMode == PositionAdjustMode.TargetLink) && parentSkill!.GetSkillTargetNode() is { } target)
        {
            unit.AttachNode(target, parentSkill.skillTargetId);
            if (summon != null)
                summon.IsOverWriteObject = true;
        }

        TakeStrength(unit, parentBattleController.Alive() ?? maker.Alive()?.GetBattleController(), copyAtkPower);
        TakeVelocity(unit, forceMultiply);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);

        if (isGimmick && unit is QorGimmickBattleController3 gimmick)
        {
            QorBattleManager.Instance.Alive()?.AddBattleObject(gimmick.Object, gimmick.myUnitType);
            gimmick.m_IsSpawnedGimmick = true;
            if (!string.IsNullOrEmpty(gimmick.enterSkillName))
                gimmick.GoEnterSkill();
        }
        if (summon != null && summon.CheckAttachObjectAndOverwrite())
            summon.GoOverwriteEnterSkill();
    }
}
