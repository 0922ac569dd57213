namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Makes a unit, mostly a bullet, that is turned towards each target.</summary>
public class QorSkillAreaTargetSpawnElement : QorSkillAreaTargetElement2
{
    /// <summary>A bullet flies to where the target was.</summary>
    public bool isLockTargetPosition;

    /// <summary>Bullets of a greater skill are faster.</summary>
    public bool powerUpSpeed;

    /// <summary>Largest share of its speed that a bullet gains by chance.</summary>
    public float randomBulletSpeed;

    public float spawnOffsetX, targetOffsetX;

    /// <summary>Range of a random turn upwards, in degrees.</summary>
    public bool spawnXRandomRotation;
    public float spawnXRandomRotationMin, spawnXRandomRotationMax;

    protected override void generateSkill(int targetId)
    {
        if (parentSkillManagerScr.Alive() is not { } manager || parentBattleController.Alive() is not { } owner
            || QorSkillPoolManager.Instance.GetBattleController(targetId) is not { } target || FindTemplate(choiceSkill()) is not { } template)
        {
            return;
        }
        var node = target.GetTargetTransform();
        var way = node.Position - Transform.Position;
        var rotation = Maths.FromTo(Transform.Forward, way) * Transform.Rotation;
        if (spawnXRandomRotation)
        {
            rotation = Maths.AngleAxis(
                Rand.Range(spawnXRandomRotationMin, spawnXRandomRotationMax), way.Z >= 0 ? Vector3.UnitX : -Vector3.UnitX) * rotation;
        }

        if (Create(template, Transform.Position + new Vector3(spawnOffsetX, 0, 0), rotation)?.Get<QorBattleController2>() is not { } unit)
            return;
        Join(unit);
        TakeSide(unit, manager, throughWalls: false);
        SetScale(unit, SkillScale);
        TakeStrength(unit, owner, copyAtkPower: true);
        if (unit is not QorExBulletBattleController bullet)
            return;
        if (isLockTargetPosition)
            bullet.SetTargetPosition(node.Position);
        else
            bullet.SetTargetTransform(node);
        bullet.targetLockOffset = new(targetOffsetX, 0, 0);
        if (powerUpSpeed)
            bullet.moveSpeed *= SkillScale;
        if (randomBulletSpeed > 0)
            bullet.moveSpeed += Rand.Range(0, randomBulletSpeed * bullet.moveSpeed);
    }
}
