namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Settings on a body that goes from door to door: which targets it searches, how it goes there, and with which skills.</summary>
public partial class QorWilhelmPlayerBodyData : QorAssetBundleCollection
{
    /// <summary>Point of its arc at which a dash begins: from 0.5 the unit only falls.</summary>
    public float m_HeightFromValueForITweenSystem;

    /// <summary>Dashes in their order; each needs a target.</summary>
    public List<Door> m_Attacks = [];

    /// <summary>Kinds of enemies at whose middle it aims, ignoring their weak points.</summary>
    public List<int> m_InvalidWeakPointEnemyIDList = [];

    /// <summary>When the dash ends inside another collider, the unit moves out of it.</summary>
    public bool m_EnableEscapeCollider;

    public class Door
    {
        /// <summary>Turns round before it looks.</summary>
        public bool m_TurnBefore;

        public DashSearch m_Search = new();

        public Dashes.MoveParameter m_Move = new();
        public Dashes.SkillTargetSetMode m_SkillTargetSetMode;

        /// <summary>
        /// By skill level: before the dash, the strike of a tap, the strike of later turns, the strike without a target, and the end of the last
        /// dash.
        /// </summary>
        public List<string> m_StartSkillNames = [], m_TapSkillNames = [], m_AttackSkillNames = [], m_SukaSkillNames = [], m_EndSkillNames = [];
    }

    /// <summary>Levels beyond a list use its last skill.</summary>
    internal static string GetSkillNameBase(List<string> skillNames, int useSkillIndex) =>
        skillNames.Count == 0 ? "" : skillNames[Math.Clamp(useSkillIndex, 0, skillNames.Count - 1)];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var door in m_Attacks)
            abnames.AddRange([.. door.m_StartSkillNames, .. door.m_TapSkillNames, .. door.m_AttackSkillNames, .. door.m_SukaSkillNames,
                .. door.m_EndSkillNames]);
    }
}
