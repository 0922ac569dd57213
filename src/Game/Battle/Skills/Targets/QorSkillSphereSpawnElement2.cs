namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Makes its children somewhere around its place, mostly near the middle.</summary>
public class QorSkillSphereSpawnElement2 : ListSpawningElement
{
    /// <summary>Makes units; otherwise skills begin.</summary>
    public bool isBulletSpawn;

    /// <summary>Skills start where the element is; otherwise its position is relative to the owner.</summary>
    public bool inWorldSpace;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    /// <summary>Share of the owner's velocity that a unit gets.</summary>
    public float forceMultiply;

    public float radius = 5;
    public bool copyOwnerEquipModel;

    protected override void Spawn(string name)
    {
        var (position, rotation) = FindPlace(inWorldSpace);
        position += calcSpawnArea();
        rotation *= RandomTurn(Math.Abs(rotationRandomAngle));
        if (isBulletSpawn)
            bulletSpawn(name, position, rotation, SkillScale);
        else
            StartSkill(name, position, rotation, 0);
    }

    /// <summary>Random offset from the middle, in the plane of the battle.</summary>
    protected virtual Vector3 calcSpawnArea() => (Rand.InSphere with { X = 0 }) * radius;

    void bulletSpawn(string name, Vector3 position, Quaternion rotation, float scale)
    {
        if (MakeUnit(name, position, rotation, throughWallWithoutBullet) is not { } unit)
            return;
        SetScale(unit, scale);
        TakeVelocity(unit, forceMultiply);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
    }
}
