using System.Collections;

namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Draws among the units around it. Each one drawn gets a single child: the more often it was drawn, the better that is.</summary>
public partial class QorSkillTargetChoiceCountSpawnElement : SpawningElement
{
    /// <summary>Scale of the search, of fixed offsets and of shots.</summary>
    public ScaleMode m_ScaleMode = ScaleMode.SkillScale;

    public QorSkillTargetSelector m_SkillTargetSelector = new();
    public bool m_IsSearchFriend, m_IsSearchEnemy, m_IsSearchGimmick;

    /// <summary>Searches coins when there is no unit.</summary>
    public bool m_IsSearchCoin = true;

    /// <summary>Offset of the search, for an element that faces right.</summary>
    public Vector3 m_SearchOffsetPosition;
    public SearchAreaMode m_SearchAreaMode;
    public SearchTimingMode m_SearchTimingMode;

    /// <summary>Number of draws.</summary>
    public int m_TargetChoiceCount = 1;

    /// <summary>Seconds before the first child, and after each one.</summary>
    public float m_SpawnWaitTime, m_SpawnIntervalTime;

    /// <summary>For a unit drawn once, twice and so on; the last one also for all that were drawn more often.</summary>
    public SpawnAssetData[] m_SpawnAssetDatas = [];

    /// <summary>Child to spawn when no target is found.</summary>
    public SpawnAssetData? m_SpawnSukaAssetData;

    /// <summary>The rate of an asset counts.</summary>
    public bool isMultiplyAtkPower;

    // Number of draws by target id, in the order in which they were first drawn.
    readonly Dictionary<int, int> draws = [];

    public enum ScaleMode
    {
        None = 0,
        SkillScale = 1,
        ModelScale = 2,
    }

    public enum SearchTimingMode
    {
        SearchEveryTime = 0,

        /// <summary>Later runs draw from the targets that the first one found.</summary>
        SearchFirstTime = 1,

        /// <summary>Later runs begin with the first of them again.</summary>
        SearchFirstTimeRechoiceEveryTime = 2,
    }

    public enum SpawnAllType
    {
        Bullet = 0,
        ParallelSkill = 1,
        MainSkill = 2,
    }

    float Scale => parentSkillManagerScr.Alive() is not { } manager ? 1 : m_ScaleMode switch
    {
        ScaleMode.SkillScale => manager.skillScaleSize,
        ScaleMode.ModelScale => manager.GetModelScale(),
        _ => 1,
    };

    bool IsRight => Transform.Forward.Z >= 0;

    Vector3 SearchCenter => Transform.Position + Mirrored(m_SearchOffsetPosition, IsRight);

    public override void GetAssetBundles(List<string> list)
    {
        list.AddRange(m_SpawnAssetDatas.Select(asset => asset.name));
        if (m_SpawnSukaAssetData is { name: not "" } miss)
            list.Add(miss.name);
    }

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } owner)
            return;
        BeginNodes();
        Search(owner);
        var spawns = Draw();
        if (m_SpawnWaitTime > 0 || (m_SpawnIntervalTime > 0 && spawns.Count > 1))
        {
            StartRoutine(DelayedSpawn(owner, spawns));
            return;
        }
        foreach (var spawn in spawns)
            Spawn(spawn);
    }

    public override void StopElement() => StopRoutines();

    public override void EndElement() => StopRoutines();

    public override void Recycle()
    {
        base.Recycle();
        m_SkillTargetSelector.completeTargetSearch = false;
    }

    void Search(QorBattleController2 owner)
    {
        if (m_SkillTargetSelector.CheckCompleteSearch() && m_SearchTimingMode != SearchTimingMode.SearchEveryTime)
        {
            if (m_SearchTimingMode == SearchTimingMode.SearchFirstTimeRechoiceEveryTime)
            {
                m_SkillTargetSelector.InitializeTargetIndex();
                BeginNodesAgain();
            }
            return;
        }
        var center = SearchCenter;
        m_SkillTargetSelector.SearchTarget(center,
            owner.GetHitLayerMask(m_IsSearchFriend, m_IsSearchEnemy, m_IsSearchGimmick, false), Scale, m_IsSearchCoin);
        KeepSide(m_SkillTargetSelector, center, m_SearchAreaMode, IsRight);
        BeginNodesAgain();
    }

    List<SpawnData> Draw()
    {
        var spawns = new List<SpawnData>();
        if (m_SkillTargetSelector.GetTargetCount() == 0)
        {
            if (m_SpawnSukaAssetData is { name: not "" } miss)
                spawns.Add(new(miss, ChoiceNodeIndex(0), null));
            return spawns;
        }

        draws.Clear();
        for (var i = 0; i < m_TargetChoiceCount; i++)
        {
            var id = m_SkillTargetSelector.ChoiceTarget();
            draws[id] = draws.GetValueOrDefault(id) + 1;
        }
        foreach (var (id, count) in draws)
        {
            if (UnitOf(id) is { } unit
                && m_SpawnAssetDatas.ElementAtOrDefault(Math.Min(count, m_SpawnAssetDatas.Length) - 1) is { name: not "" } asset)
                spawns.Add(new(asset, ChoiceNodeIndex(count), unit));
        }
        return spawns;
    }

    IEnumerator DelayedSpawn(QorBattleController2 owner, List<SpawnData> spawns)
    {
        yield return owner.WaitForSeconds(m_SpawnWaitTime);
        foreach (var spawn in spawns)
        {
            Spawn(spawn);
            yield return owner.WaitForSeconds(m_SpawnIntervalTime);
        }
    }

    public record SpawnAssetData
    {
        public string name = "";
        public SpawnAllType type;

        /// <summary>Share of the attack power.</summary>
        public float rate = 1;
    }

    readonly record struct SpawnData(SpawnAssetData Asset, int NodeIndex, QorBattleController2? Target);
}
