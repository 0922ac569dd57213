/*
 * Writes the registered skill managers, skills and effects to the log, one registry per call,
 * through the shared Dump.
 */
namespace Vantoria.Game.Battle.Skills;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSkillPoolManager
{
    public Transform myTransform => Transform;

    public void debugDumpSkillManager() => Dump("===================== dump SkillManager ===============================", id2sm);

    public void debugDumpSkill() => Dump("===================== dump Skill ===============================", id2skill);

    public void debugDumpParticleManager() => Dump("==================== dump ParticleManager ===========================", id2pm);

    static void Dump<T>(string title, OrderedDictionary<int, T> registered) where T : Component
    {
        Log.Write(title);
        // Counts entries whose component is null too: three entries with one of them gone print 3,
        // then two lines with ok and one with null!.
        Log.Write("count->" + registered.Count);
        foreach (var (id, component) in registered)
            Log.Write($"id[{id}] = {(component != null ? "ok" : "null!")}");
    }
}
