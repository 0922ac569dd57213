namespace Vantoria.Game.Battle.Skills.Targets;

// Values that a child gets from its parent.
public partial class QorSkillTargetChoiceCountSpawnElement
{
    public SetTargetDataMode m_SetTargetDataMode;

    /// <summary>Share of the owner's velocity that a shot takes along.</summary>
    public float m_ForceMultiplyToBullet;

    /// <summary>Settings of shots.</summary>
    public bool throughWallWithoutBullet, copyOwnerEquipModel, copyAtkPower;

    /// <summary>A shot stays with the place from which it came.</summary>
    public bool isBulletTrace;

    /// <summary>The shot ends at its target.</summary>
    public bool isMaxMoveLength;

    /// <summary>A skill stays with its target.</summary>
    public bool isSkillTrace;

    /// <summary>Values of the target that a child gets.</summary>
    public enum SetTargetDataMode
    {
        None = 0,
        TargetId = 1,

        /// <summary>Passes the target's id and its position at the time of the spawn.</summary>
        TargetIdAndPosition = 2,

        /// <summary>Wherever it goes.</summary>
        TargetIdAndTransform = 3,
    }

    void Spawn(SpawnData spawn)
    {
        var place = FindPlace(spawn.Target.Alive(), spawn.NodeIndex);
        if (spawn.Asset.type == SpawnAllType.Bullet)
            SpawnBullet(spawn, place);
        else
            SpawnSkill(spawn, place);
    }

    void SpawnBullet(SpawnData spawn, Place place)
    {
        if (MakeUnit(spawn.Asset.name, place.Position, place.Rotation, throughWallWithoutBullet, copyAtkPower) is not { } unit)
            return;
        SetScale(unit, SkillScale);
        unit.Transform.LocalScale = new(Scale);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
        TakeVelocity(unit, m_ForceMultiplyToBullet);
        if (isMultiplyAtkPower)
            unit.atkPower *= spawn.Asset.rate;
        if (isBulletTrace && place.Origin != null)
            unit.Object.Get<QorObjectTracer2>()?.SetTraceTarget(place.Origin, null, LinkMode.RootTrace, null, false, 0, false);

        var shot = unit as QorExBulletBattleController;
        if (shot != null)
            shot.moveSpeed *= Scale;
        if (spawn.Target.Alive() is not { } target)
            return;
        if (m_SetTargetDataMode != SetTargetDataMode.None)
            unit.SetEnemyTargetData(target.GetID());
        if (shot == null)
            return;
        if (isMaxMoveLength)
            shot.maxMoveLength = Vector3.Distance(place.Position, place.Aim);
        if (m_SetTargetDataMode == SetTargetDataMode.TargetIdAndTransform && place.TargetNode != null)
            shot.SetTargetTransform(place.TargetNode);
        else if (m_SetTargetDataMode >= SetTargetDataMode.TargetIdAndPosition)
            shot.SetTargetPosition(place.Aim);
    }

    void SpawnSkill(SpawnData spawn, Place place)
    {
        var child = StartSkill(spawn.Asset.name, place.Position, place.Rotation, 0, spawn.Asset.type == SpawnAllType.MainSkill,
            isMultiplyAtkPower ? spawn.Asset.rate : 1);
        if (child.Alive()?.Get<QorSkill2>() is not { } skill || spawn.Target.Alive() is not { } target)
            return;
        if (m_SetTargetDataMode != SetTargetDataMode.None)
            skill.SetSkillTargetId(target.GetID());
        if (m_SetTargetDataMode == SetTargetDataMode.TargetIdAndTransform && place.TargetNode != null)
            skill.SetSkillTargetNode(place.TargetNode);
        else if (m_SetTargetDataMode >= SetTargetDataMode.TargetIdAndPosition)
            skill.SetSkillTargetPosition(place.Aim);
        if (isSkillTrace && place.TargetNode != null)
            Follow(skill, place.TargetNode);
    }
}
