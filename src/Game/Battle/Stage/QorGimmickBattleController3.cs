namespace Vantoria.Game.Battle.Stage;

/// <summary>Scenery that acts, with skills of its own: it looks for targets, and may throw damage back.</summary>
public partial class QorGimmickBattleController3 : QorGimmickBattleController2
{
    /// <summary>Shots that only walls stop are stopped by it.</summary>
    public bool m_IsColliderLayerDefault;
    public SearchData m_SearchData = new();

    /// <summary>A skill brought it into the battle.</summary>
    internal bool m_IsSpawnedGimmick;

    QorGimmickAttachData? m_GimmickAttachData;

    int m_RankIndex;
    float m_SearchLastTime = float.NegativeInfinity;

    protected override Layer? ColliderLayer => m_IsColliderLayerDefault ? Layer.Default : base.ColliderLayer;

    protected override void CreationStep()
    {
        base.CreationStep();
        m_GimmickAttachData = Object.Get<QorGimmickAttachData>();
    }

    public override void SetRankStatus(int rank)
    {
        base.SetRankStatus(rank);
        m_RankIndex = rank - 1;
    }

    public override void updateEnemySearch()
    {
        if (!m_SearchData.m_IsEnabled || nowMode != CharaMode.Standby || Time.Now < m_SearchLastTime + m_SearchData.m_SearchIntervalTime)
            return;
        m_SearchLastTime = Time.Now;
        isTargetPos = searchTargetPoint(m_SearchData.m_IsSearchingFarTarget, m_SearchData.m_TargetUnitType, out targetPos, out targetR,
            out targetDist, out targetId);
    }

    /// <summary>The farther away the attacker stands, the more comes back.</summary>
    public override float GetDamageReflectRate(QorBattleController2? assailantBC)
    {
        if (m_GimmickAttachData.Alive() is not { } data)
            return base.GetDamageReflectRate(assailantBC);
        if (assailantBC == null || data.DamageReflectLevels.Count == 0)
            return 0;
        var level = data.DamageReflectLevels[Math.Clamp(m_RankIndex, 0, data.DamageReflectLevels.Count - 1)];
        return Math.Max(data.DamageReflectRate, 0) * Math.Max(level, 0) * ReflectRules.FactorAt(this, assailantBC);
    }

    public record SearchData
    {
        public bool m_IsEnabled;
        public bool m_IsSearchingFarTarget;
        public UnitType m_TargetUnitType;

        /// <summary>Seconds.</summary>
        public float m_SearchIntervalTime = 2;
    }
}
