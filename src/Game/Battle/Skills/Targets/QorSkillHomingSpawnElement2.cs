namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets something fly. A pilot gives each one another of the enemies around him to look for.</summary>
public class QorSkillHomingSpawnElement2 : ListSpawningElement
{
    /// <summary>Skills start where the element is; otherwise its position is relative to the owner.</summary>
    public bool inWorldSpace;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    /// <summary>Share of the owner's velocity.</summary>
    public float forceMultiply;

    /// <summary>Somewhere in the box that the element's scale makes.</summary>
    public bool isAreaSpawn;

    public bool copyOwnerEquipModel;

    /// <summary>Radius around the pilot in which targets are sought, and distance that the skills fly ahead without one.</summary>
    public float enemySearchRadius, emptyTargetForwardLength = 20;

    QorPilotPlayerBattleController2? pilotbc;

    public override void SetupElement()
    {
        base.SetupElement();
        pilotbc = parentBattleController.Alive() as QorPilotPlayerBattleController2;
    }

    protected override void Spawn(string name)
    {
        var (position, rotation) = FindPlace(inWorldSpace);
        if (isAreaSpawn)
            position += SomewhereInBox();
        if (MakeUnit(name, position, rotation * RandomTurn(MathF.Abs(rotationRandomAngle)), throughWallWithoutBullet) is not { } unit)
            return;
        SetScale(unit, SkillScale);
        TakeVelocity(unit, forceMultiply);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
        if (pilotbc.Alive() is { } pilot)
            GiveTarget(unit, pilot);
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
