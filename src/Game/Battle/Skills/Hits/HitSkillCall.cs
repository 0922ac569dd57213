namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>A hit skill that is about to start on a unit, with all values of the attacking skill, which may have ended by then.</summary>
public readonly record struct HitSkillCall(int Id, QorSkillManager2 Manager, Vector3 Position, Quaternion Rotation, int TopOwnerId, int OwnerId,
    string Skill, float Atk, AttributeType Attribute, PartsType Part, bool IsWeak, float WeakRate, int Critical, int HitRate, bool IsRecovery)
{
    public float? Moment { get; init; }

    public void Start() => Manager.StartBlow(Skill, Position, Rotation,
        new(TopOwnerId, OwnerId, Atk, Attribute, Critical, HitRate, 0) { Part = Part, Weak = IsWeak, WeakRate = WeakRate, Recovery = IsRecovery, Moment = Moment });
}
