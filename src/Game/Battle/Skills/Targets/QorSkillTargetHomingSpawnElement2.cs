namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets a shot fly after the owner's target, or straight ahead of the owner when there is none.</summary>
public class QorSkillTargetHomingSpawnElement2 : ListSpawningElement
{
    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    /// <summary>Distance that a shot without a target flies ahead.</summary>
    public float emptyTargetForwardLength = 20;

    protected override bool IsReady => parentBattleController.Alive() != null;

    protected override void Spawn(string name)
    {
        var owner = parentBattleController!;
        var (position, rotation) = FindPlace(false);
        if (MakeUnit(name, position, rotation * RandomTurn(MathF.Abs(rotationRandomAngle)), throughWallWithoutBullet) is not { } unit)
            return;
        SetScale(unit, SkillScale);
        if (unit is not QorBulletBattleController2 shot)
            return;
        var (start, id) = (owner.Transform.Position, owner.GetEnemyTargetID());
        var ahead = owner.Transform.Forward.Z < 0 ? -emptyTargetForwardLength : emptyTargetForwardLength;
        var goal = UnitOf(id)?.GetTargetPoint() ?? start + new Vector3(0, 0, ahead);
        shot.SetHomingTarget(start, goal with { X = 0 }, id);
    }
}
