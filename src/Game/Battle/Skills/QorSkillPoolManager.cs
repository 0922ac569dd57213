/*
 * Keeps one registry each for skill managers, skills and effects, so that other code can get from
 * an object id to the living component. Owners enter and leave through the Add and Remove methods;
 * skills and effects are also moved below this object on entry. Lookups by id pass through Alive,
 * and walks over the values test for null, because an entry can outlast its component. Units and
 * avatars have no registry and are reached through their skill manager.
 */
namespace Vantoria.Game.Battle.Skills;

/// <summary>Knows every skill manager, skill and effect that lives, by object id; all skills and effects hang below it.</summary>
public partial class QorSkillPoolManager : Component
{
    /// <summary>Number of skills of each kind that are expected at once. There is room for more, but a frame of the battle has to make it.</summary>
    const int MostExpected = 512;

    static QorSkillPoolManager? instance;

    // Walked in the order in which they were entered.
    internal readonly OrderedDictionary<int, QorSkillManager2> id2sm = new(MostExpected);
    internal readonly OrderedDictionary<int, QorSkill2> id2skill = new(MostExpected);
    internal readonly OrderedDictionary<int, QorParticleManager> id2pm = new(MostExpected);

    /// <summary>
    /// DeleteAllSkillAndParticle empties both stores when it destroys the children of this object.
    /// </summary>
    internal readonly SpentSkills spent = new();
    internal readonly SpentEffects spentEffects = new();

    /// <summary>
    /// RemoveParticleManager tests for Delete alone, so any other value fades out.
    /// </summary>
    public enum ParticleStopMode
    {
        FadeOut = 0,
        Delete = 1,
    }

    public static QorSkillPoolManager Instance => Objects.Only(ref instance);

    protected override void CreationStep() => instance = this;

    protected override void DestructionStep()
    {
        // If another one has been created since, it has taken over the field and must stay there.
        if (instance == this)
            instance = null;
    }

    public void AddSkillManager(QorSkillManager2? sm)
    {
        // An id of 0 means that none has been set; the manager's CreationStep sets its id before
        // it calls this. Entering an id again replaces the component but keeps its place in the
        // order.
        if (sm != null && sm.uniqueID != 0)
            id2sm[sm.uniqueID] = sm;
        else
            Log.Warn("QorSkillPoolManager.AddSkillManager(). Invalid skill manager!");
    }

    public void RemoveSkillManager(QorSkillManager2? sm)
    {
        // Goes by id alone; an id that is not entered is passed over silently.
        if (sm != null && sm.uniqueID != 0)
            id2sm.Remove(sm.uniqueID);
        else
            Log.Warn("QorSkillPoolManager.RemoveSkillManager(). Invalid skill manager!");
    }

    /// <summary>
    /// An unknown id gives null without a warning, unlike GetSkill.
    /// </summary>
    public QorSkillManager2? GetSkillManager(int id) => id2sm.GetValueOrDefault(id).Alive();

    /// <summary>Finds the first manager whose object has this name.</summary>
    public QorSkillManager2? GetSkillManager(string? smName)
    {
        if (string.IsNullOrEmpty(smName))
            return null;
        // Walks all managers until one matches, in order of entry, and compares the full name
        // including case.
        foreach (var sm in id2sm.Values)
        {
            if (sm != null && sm.Object.Name == smName)
                return sm;
        }
        return null;
    }

    /// <summary>
    /// Null for an unknown id as well as for a manager without a living unit. Strike relies on this
    /// to pass over bodies that belong to no unit.
    /// </summary>
    public QorBattleController2? GetBattleController(int id) => GetSkillManager(id)?.myBattleController.Alive();

    public QorAvatar? GetAvatar(int id) => GetSkillManager(id)?.myAvatar.Alive();

    public void AddSkill(QorSkill2? s)
    {
        if (s != null && s.uniqueID != 0)
        {
            id2skill[s.uniqueID] = s;
            // DeleteAllSkillAndParticle destroys the children of this object, so a skill has to
            // hang here to be reached by it.
            s.Transform.Parent = Transform;
        }
        else
        {
            Log.Warn("QorSkillPoolManager.AddSkill(). Invalid skill!");
        }
    }

    public void RemoveSkill(QorSkill2? s)
    {
        if (s != null && s.uniqueID != 0)
            id2skill.Remove(s.uniqueID);
        else
            Log.Warn("QorSkillPoolManager.RemoveSkill(). Invalid skill!");
    }

    public QorSkill2? GetSkill(int id)
    {
        // An id that was never entered or is already removed warns; an entry whose skill is gone
        // returns null quietly.
        if (id2skill.TryGetValue(id, out var skill))
            return skill.Alive();
        Log.Warn("QorSkillPoolManager.GetSkill(). not found id! ->" + id);
        return null;
    }

    public void AddParticleManager(QorParticleManager? pm)
    {
        if (pm != null && pm.uniqueID != 0)
        {
            id2pm[pm.uniqueID] = pm;
            // As with skills, this puts the effect within reach of DeleteAllSkillAndParticle.
            pm.Transform.Parent = Transform;
        }
        else
        {
            Log.Warn("QorSkillPoolManager.AddParticleManager(). Invalid particle manager!");
        }
    }

    public void RemoveParticleManager(QorParticleManager? pm)
    {
        if (pm != null && pm.uniqueID != 0)
            id2pm.Remove(pm.uniqueID);
        else
            Log.Warn("QorSkillPoolManager.RemoveParticleManager(). Invalid particle manager!");
    }

    public QorParticleManager? GetParticleManager(int id) => id2pm.GetValueOrDefault(id).Alive();

    /// <summary>The effects whose names begin with this prefix.</summary>
    public QorParticleManager[] GetParticleManagers(string? pname) =>
        string.IsNullOrEmpty(pname) ? [] : [.. id2pm.Values.Where(pm => pm != null && IsNamed(pm, pname))];

    /// <summary>A missile flies that is a unit of its own.</summary>
    public bool CheckExistBulletObject()
    {
        // Looks at the units of the managers; a missile that is merely a skill in id2skill does
        // not count.
        foreach (var sm in id2sm.Values)
        {
            if (sm.Alive()?.myBattleController.Alive() is QorBulletBattleController2 or QorExBulletBattleController)
                return true;
        }
        return false;
    }

    /// <summary>
    /// Case counts: "fx_fire" finds "fx_fire(Clone)" but not "Fx_fire".
    /// </summary>
    static bool IsNamed(QorParticleManager pm, string beginning) => pm.Object.Name.StartsWith(beginning, StringComparison.Ordinal);
}
