namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Which of several struck units is hit first: the highest.</summary>
public class QorHitPriorityData : Component
{
    public int m_Priority;

    public int priority => m_Priority;

    public int GetPriority() => m_Priority;
}
