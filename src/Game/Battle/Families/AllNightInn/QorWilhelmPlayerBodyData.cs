namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Of a body that goes from door to door: whom it looks for at each, how it goes there, and with which skills.</summary>
public partial class QorWilhelmPlayerBodyData : QorAssetBundleCollection
{
    /// <summary>Where in its arc a dash begins: from 0.5 it only falls.</summary>
    public float m_HeightFromValueForITweenSystem;

    /// <summary>One after another, as long as somebody is there.</summary>
    public List<Door> m_Attacks = [];

    /// <summary>Kinds of enemies at whose middle it aims, whatever weak points they have.</summary>
    public List<int> m_InvalidWeakPointEnemyIDList = [];

    /// <summary>It looks for room where it has ended.</summary>
    public bool m_EnableEscapeCollider;

    public class Door
    {
        /// <summary>Turns round before it looks.</summary>
        public bool m_TurnBefore;

        public DashSearch m_Search = new();

        /// <summary>When nobody is found, the foe before, if that is still ahead.</summary>
        public bool m_TryLastTargetIdIfSuka;

        public Dashes.MoveParameter m_Move = new();
        public Dashes.SkillTargetSetMode m_SkillTargetSetMode;

        /// <summary>By skill level: before it goes, what strikes, by tap and in later turns, when nobody is there, and when this was the last one.</summary>
        public List<string> m_StartSkillNames = [], m_TapSkillNames = [], m_AttackSkillNames = [], m_SukaSkillNames = [], m_EndSkillNames = [];
    }

    /// <summary>Levels beyond a list use its last skill.</summary>
    internal static string GetSkillNameBase(List<string> skillNames, int useSkillIndex) =>
        skillNames.Count == 0 ? "" : skillNames[Math.Clamp(useSkillIndex, 0, skillNames.Count - 1)];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var door in m_Attacks)
            abnames.AddRange([.. door.m_StartSkillNames, .. door.m_TapSkillNames, .. door.m_AttackSkillNames, .. door.m_SukaSkillNames, .. door.m_EndSkillNames]);
    }
}
