namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Priority in the order of hits when several units are struck; the highest is first.</summary>
public class QorHitPriorityData : Component
{
    public int m_Priority;

    public int priority => m_Priority;

    public int GetPriority() => m_Priority;
}
