namespace Vantoria.Game.Battle.Skills;

/// <summary>Keeps skills and effects for reuse and knows all that run.</summary>
public partial class QorSkillPoolManager : Component
{
    static QorSkillPoolManager? instance;

    public static QorSkillPoolManager Instance => Objects.Only(ref instance);

    /// <summary>Ends the unit's skills whose names begin with one of these; all of them without a name.</summary>
    public void RemoveSkillsBySkillManager(QorSkillManager2? targetSkillManager, List<string>? skillNames) { }
}
