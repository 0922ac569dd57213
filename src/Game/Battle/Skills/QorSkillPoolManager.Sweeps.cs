namespace Vantoria.Game.Battle.Skills;

// Stops and removes many at once.
public partial class QorSkillPoolManager
{
    /// <summary>Everything stands still for so many seconds.</summary>
    public void AllHitStop(float stopTime) => throw new NotImplementedException();

    /// <summary>Everything stands still until <see cref="EndAllTimeStop"/>.</summary>
    public void StartAllTimeStop() => throw new NotImplementedException();

    public void EndAllTimeStop() => throw new NotImplementedException();

    public void DeleteAllSkillAndParticle() => throw new NotImplementedException();

    /// <summary>Ends the effects whose names begin so.</summary>
    public void RemoveParticleManager(string? pname, ParticleStopMode stopMode) => throw new NotImplementedException();

    /// <summary>Ends the unit's skills whose names begin with one of these; all of them without a name.</summary>
    public void RemoveSkillsBySkillManager(QorSkillManager2? targetSkillManager, List<string>? skillNames) { }

    /// <summary>Ends the skills and effects of these names.</summary>
    public void RemoveSkillsByName(List<string> skillNames, bool instant) => throw new NotImplementedException();

    /// <summary>What follows the name of the bundle; empty when there is nothing or no bundle.</summary>
    public string GetOriginalSkillName(string? skillName) => throw new NotImplementedException();

    /// <summary>A missile flies that is a unit of its own.</summary>
    public bool CheckExistBulletObject() => throw new NotImplementedException();
}
