namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorVadiroStage
{
    public Vector3 GetBackPosition()
    {
        if (backs.Count == 0)
            CreateBackPositions();
        return Draw(usedBacks, backs.Count) is >= 0 and var place ? backs[place] : Vector3.Zero;
    }

    void CreateBackPositions()
    {
        if (QorBattleManager.Instance.Alive()?.princessUnit.Alive() is not { } princess)
            return;
        var step = (m_BackDistanceMinMax[1] - m_BackDistanceMinMax[0]) / m_MaxInBattleClaraDoll;
        for (var i = 0; i < m_MaxInBattleClaraDoll; i++)
            backs.Add(princess.basePosition + new Vector3(0, 0, m_BackDistanceMinMax[0] + step * (i + Rand.Range(-0.3f, 0.3f))));
    }
}
