namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// An enemy that may stand up again several times. Kinds with a trick of their own stand on it, and have lives only where their template gives some.
/// </summary>
public partial class QorRevivalEnemyBattleController : BackSteppingEnemy
{
    const string LivesKey = "revival_count";

    /// <summary>Status by the stage's level, from the first on.</summary>
    public List<StatusRankData> m_StatusRankDatas = [];

    /// <summary>False for subclasses that don't use lives.</summary>
    public bool HasLives => m_StatusRankDatas.Count > 0;

    /// <summary>The edge of the model pulses between two colours.</summary>
    public bool EdgePingPongAnimation;

    public Color EdgePingPongStartColor = new(0, 0, 0), EdgePingPongEndColor = new(0.705f, 0, 0);
    public float EdgePingPongColorTime = 1;
    public QorReviveController m_ReviveController = new();

    public class StatusRankData
    {
        public int RevivalCount;

        /// <summary>Percent of the most hit points.</summary>
        public int RevivalValue = 100;

        /// <summary>The guarded band of lives; below 1 there is none.</summary>
        public int IronStartCount, IronEndCount;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        if (HasLives)
            SetStatusByRank(StageLevel);
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (EdgePingPongAnimation)
            SetEdgeModelColorPingPong(EdgePingPongStartColor, EdgePingPongEndColor, EdgePingPongColorTime);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (HasLives)
            m_ReviveController.UpdateProcess(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_ReviveController.GetAssetBundleNames());
    }

    void SetStatusByRank(int rank)
    {
        if (StatusOf(rank) is { } status)
        {
            m_ReviveController.SetParameters(status.RevivalCount, status.RevivalValue, status.IronStartCount, status.IronEndCount);
            return;
        }
        Log.Warn($"このランク({rank})に適したステータスデータが見つかりません。");
        m_ReviveController.SetParameters(0, 0);
    }

    /// <summary>A hit that kills through all lives takes every one of them.</summary>
    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        if (addDamageData is { NonStopRevival: true, PercentType: PercentDamageType.Dead })
            addDamageData.NonStopRevivalLimitCount = Math.Max(StatusOf(StageLevel)?.RevivalCount ?? 0, m_ReviveController.CurrentRevivalCount);
        return base.AddPercentDamage(addDamageData);
    }

    public override QorReviveController? GetReviveController() => HasLives ? m_ReviveController : base.GetReviveController();

    /// <summary>A revival that was taken from it counts like one that it used.</summary>
    public void CheckItemDropAsReviveCount(QorBattleController2? assailant, Vector3 hitPos) =>
        checkItemDrop(assailant, hitPos, dead: false, isPopUp: true);

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(key + LivesKey, m_ReviveController.CurrentRevivalCount);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            m_ReviveController.CurrentRevivalCount = store.GetInt(key + LivesKey);
    }

    static int StageLevel => QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 0;

    StatusRankData? StatusOf(int rank) => m_StatusRankDatas.ElementAtOrDefault(rank - 1);
}
