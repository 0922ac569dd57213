/*
 * Takes position and rotation from a named node of the owner's model, or from the element itself
 * when the name is empty or the node isn't found. Spawn makes and sizes the unit there; a
 * QorExBulletBattleController also gets its speed scaled and then goes to Aim, which hands it a
 * target.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets its children, mostly shots with a target, come out of a part of the owner's model.</summary>
public class QorSkillNodeSpawnElement : ListSpawningElement
{
    /// <summary>Node of the owner's model.</summary>
    public string spawnNodeName = "";

    public TargetType targetType;
    public ScaleType scaleType;

    public enum TargetType
    {
        None = 0,

        /// <summary>The target of the skill that runs.</summary>
        DependOnSkillManager = 1,

        /// <summary>The owner's target.</summary>
        DependOnBattleController = 2,

        /// <summary>Present position of the owner's target.</summary>
        DependOnBCAndLockTargetPosition = 3,
    }

    public enum ScaleType
    {
        SkillScale = 0,
        ModelScale = 1,
    }

    protected override void Spawn(string name)
    {
        var node = spawnNodeName == "" ? null : parentBattleController.Alive()?.myAvatar.Alive()?.GetNode(spawnNodeName);
        var place = node != null ? node : Transform;
        if (MakeUnit(name, place.Position, place.Rotation, throughWallWithoutBullet) is not { } unit)
            return;
        var scale = scaleType == ScaleType.ModelScale ? parentSkillManagerScr.Alive()?.GetModelScale() ?? 1 : SkillScale;
        SetScale(unit, SkillScale);
        // Must follow SetScale, so that the chosen scale is the one that stays: with ModelScale
        // the size follows the model, though SetScale was given the skill's scale.
        unit.Transform.LocalScale = new(scale);
        if (unit is not QorExBulletBattleController shot)
            return;
        // Speed grows with size: at scale 2 the shot flies twice as fast.
        shot.moveSpeed *= scale;
        Aim(shot);
    }

    /// <summary>
    /// None hands over nothing, and neither does DependOnSkillManager without a running skill: it
    /// doesn't fall back on the owner's target.
    /// </summary>
    void Aim(QorExBulletBattleController shot)
    {
        if (targetType == TargetType.DependOnSkillManager)
        {
            if (parentSkillManagerScr.Alive()?.nowSkillScr.Alive() is { } skill)
                shot.SetEnemyTargetData(skill.skillTargetId);
        }
        else if (parentBattleController.Alive() is { } owner)
        {
            if (targetType == TargetType.DependOnBattleController)
                shot.SetEnemyTargetData(owner.GetEnemyTargetID());
            else if (targetType == TargetType.DependOnBCAndLockTargetPosition)
                shot.SetTargetPosition(owner.GetEnemyTargetPoint());
        }
    }
}
