namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>A hit skill about to start on a struck unit, with all that it needs when the striking skill is over by then.</summary>
public readonly record struct HitSkillCall(int Id, QorSkillManager2 Manager, Vector3 Position, Quaternion Rotation, int TopOwnerId, int OwnerId,
    string Skill, float Atk, AttributeType Attribute, PartsType Part, bool IsWeak, float WeakRate, int Critical, int HitRate, bool IsRecovery)
{
    public void Start() => Manager.ExecParallelAssetPoolSkill(
        Position, Rotation, TopOwnerId, OwnerId, Skill, Atk, Attribute, Part, IsWeak, WeakRate, Critical, HitRate, 0, IsRecovery);
}
