namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets something fly. A pilot gives each one another of the enemies around him to look for.</summary>
public class QorSkillHomingSpawnElement2 : SpawningElement
{
    public string[] spawnAssetNames = [];
    public SpawnMode spawnMode;

    /// <summary>Of the last one; it goes on when the element is used again.</summary>
    public int spawnIndex = -1;

    /// <summary>Where the element is; otherwise its place is seen from the owner.</summary>
    public bool inWorldSpace;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    public bool copyAtkPower = true;

    /// <summary>Share of the owner's velocity.</summary>
    public float forceMultiply;

    /// <summary>Somewhere in the box that the element's scale makes.</summary>
    public bool isAreaSpawn;

    public bool copyOwnerEquipModel;
    public bool throughWallWithoutBullet;

    /// <summary>So far around the pilot there may be targets, and so far ahead they fly without one.</summary>
    public float enemySearchRadius = 20, emptyTargetForwardLength = 20;

    internal QorPilotPlayerBattleController2? pilotbc;

    public override void GetAssetBundles(List<string> list) => list.AddRange(spawnAssetNames);

    public override void SetupElement()
    {
        base.SetupElement();
        pilotbc = parentBattleController.Alive() as QorPilotPlayerBattleController2;
    }

    public override void RunElement()
    {
        if (recoveryFlag || onceFlag || spawnAssetNames.Length == 0)
            return;
        spawnIndex = NextIndex(spawnMode, spawnIndex, spawnAssetNames.Length);
        var (position, rotation) = FindPlace();
        if (FindTemplate(spawnAssetNames[spawnIndex]) is not { } template
            || Create(template, position, rotation * RandomTurn(MathF.Abs(rotationRandomAngle)))?.Get<QorBattleController2>() is not { } unit)
        {
            return;
        }
        Join(unit);
        TakeSide(unit, parentSkillManagerScr.Alive(), throughWallWithoutBullet);
        SetScale(unit, SkillScale);
        TakeStrength(unit, parentBattleController.Alive(), copyAtkPower);
        TakeVelocity(unit, forceMultiply);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
        if (pilotbc.Alive() is { } pilot)
            GiveTarget(unit, pilot);
    }

    (Vector3 Position, Quaternion Rotation) FindPlace()
    {
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        if (!inWorldSpace && parentSkillManagerScr.Alive()?.Transform is { } owner)
        {
            position = owner.Position + owner.DirectionToWorld(Transform.LocalPosition) * parentSkill!.Transform.LocalScale;
            rotation = owner.Rotation * Transform.LocalRotation;
        }
        if (!isAreaSpawn)
            return (position, rotation);
        var half = Transform.LocalScale / 2;
        return (position + Transform.Up * Rand.Range(-half.Y, half.Y) + Transform.Forward * Rand.Range(-half.Z, half.Z), rotation);
    }

    void GiveTarget(QorBattleController2 unit, QorPilotPlayerBattleController2 pilot)
    {
        pilot.SearchHomingTarget(enemySearchRadius, emptyTargetForwardLength);
        var node = pilot.GetHomingTarget();
        var place = node != null ? node.Position : pilot.Transform.Position + pilot.Transform.Forward * (emptyTargetForwardLength * SkillScale);
        if (unit is QorBulletBattleController2 shot)
            shot.SetHomingTarget(pilot.GetHomingStartPosition(), place, pilot.GetID());
        else if (unit is QorExBulletBattleController bullet && node != null)
            bullet.SetTargetTransform(node);
        else if (unit is QorExBulletBattleController lost)
            lost.SetTargetPosition(place);
    }
}
