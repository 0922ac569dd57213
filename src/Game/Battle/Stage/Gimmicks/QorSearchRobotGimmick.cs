namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A guard who attracts all hits near him.</summary>
public class QorSearchRobotGimmick : QorSearchGimmickBattleController
{
    /// <summary>Whether the gimmick is enabled, by the level of the stage.</summary>
    public bool[] m_EnableByRank = [];

    public override void SetRankStatus(int rank)
    {
        base.SetRankStatus(rank);
        if (rank >= 1 && rank <= m_EnableByRank.Length)
            Object.SetActive(m_EnableByRank[rank - 1]);
        AddFeature(UnitFeature.PriorityHit);
    }
}
