namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Skills for a number of copies of a companion, by skill level.</summary>
public class CopySkills
{
    public string[] m_TapSkillNames = [], m_AttackSkillNames = [];

    /// <summary>Entry for the number of copies beyond the first; larger numbers use the last entry.</summary>
    internal static CopySkills? Of(CopySkills[] known, int copies) => known.Length == 0 ? null : known[Math.Clamp(copies, 0, known.Length - 1)];
}
