namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Each unit has its turn only so often, also when more skills would be left.</summary>
public class QorSkillSearchTargetsOneSpawnElement : QorSkillSearchTargetsSpawnElement
{
    public int m_MaxLoopSpawnCount;

    protected override int MostLoops => Math.Max(m_MaxLoopSpawnCount, 1);
}
