namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>
/// Finds the units in an area of the battle and hands them out one by one. The area lies in the plane of Y and Z; depth does not count.
/// </summary>
[Passing]
public partial class QorSkillTargetSelector
{
    public AreaMode areaMode;

    /// <summary>Radius, or half the width of a box.</summary>
    public float areaWidth = 10;

    /// <summary>Half the height of a box.</summary>
    public float areaHeight = 10;

    public TargetSelectMode targetSelectMode;

    /// <summary>Prefers targets with this attribute; only for the orders by distance.</summary>
    public SearchAttributeType searchAttributeType = SearchAttributeType.NotSearch;

    /// <summary>The number of targets is the limit of hits.</summary>
    public bool limmitOfTargetHitCounts;

    /// <summary>Nearer ones are left out.</summary>
    public float minSearchWidth;

    /// <summary>Units with one of these come first in <see cref="TargetSelectMode.HaveBuffAndStrongest"/>.</summary>
    public BuffType[] targetBuffTypes = [BuffType.None];

    internal bool completeTargetSearch;

    /// <summary>-1 for no limit.</summary>
    internal int hitLimitCount = -1;

    float powerUpScale = 1;
    Vector3 areaPosition;
    bool isOfTap;

    readonly FoundTargets found = new();

    // Found units for the orders by strength, sorted again for each choice.
    readonly List<QorBattleController2> units = [];

    Comparison<QorBattleController2>? order;

    public enum AreaMode
    {
        Sphere = 0,
        Box = 1,
    }

    public enum TargetSelectMode
    {
        NearToFar = 0,
        FarToNear = 1,
        PerfectRandom = 2,

        /// <summary>Random without repetition: each target once before any comes again.</summary>
        LoopRandom = 3,
        HPLowToHight = 4,
        Strongest = 5,
        StrongestAndFar = 6,

        /// <summary>Heights don't count.</summary>
        FarToNearHorizontal = 7,
        HaveBuffAndStrongest = 8,
        RevivalCountLittleAndFar = 9,
        RevivalCountMuchAndFar = 10,
    }

    public enum SearchMode
    {
        /// <summary>Coins when there is no enemy.</summary>
        SearchCoin = 0,
        NonSearchCoin = 1,
        ForceSearchCoin = 2,
    }

    public enum SearchAttributeType
    {
        NotSearch = -1,
        None = 0,
        Goo = 1,
        Choki = 2,
        Par = 3,
        Multi = 4,
    }

    public enum ExtractHalfMode
    {
        None = 0,
        Right = 1,
        Left = 2,
        Up = 3,
        Down = 4,
    }

    bool IsByDistance => targetSelectMode is TargetSelectMode.NearToFar or TargetSelectMode.FarToNear or TargetSelectMode.FarToNearHorizontal;

    bool IsRandom => targetSelectMode is TargetSelectMode.PerfectRandom or TargetSelectMode.LoopRandom;

    public void SearchTarget(Vector3 centerPos, int hitLayer, float scale, bool searchCoin, bool isTap = false) =>
        SearchTarget(centerPos, hitLayer, scale, searchCoin ? SearchMode.SearchCoin : SearchMode.NonSearchCoin, isTap);

    /// <param name="isTap">Also finds things that the player means.</param>
    public void SearchTarget(Vector3 centerPos, int hitLayer, float scale, SearchMode searchMode, bool isTap = false)
    {
        (areaPosition, powerUpScale, isOfTap, completeTargetSearch, hitLimitCount) = (centerPos, scale, isTap, true, -1);
        found.Clear();
        units.Clear();
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;

        var preferred = false;
        var enemies = Layers.Has(hitLayer, (int)Layer.Enemy);
        if (enemies)
            Scan(battle.enemyUnits, ref preferred);
        if (Layers.Has(hitLayer, (int)Layer.Player))
            Scan(battle.playerUnits, ref preferred);
        if (Layers.Has(hitLayer, (int)Layer.Gimmick))
            Scan(battle.gimmickUnits, ref preferred);
        found.LeaveThings(isTap);
        if ((searchMode == SearchMode.ForceSearchCoin || (searchMode == SearchMode.SearchCoin && enemies && found.Count == 0))
            && battle.CheckCoinSearch())
        {
            Scan(battle.coinUnits, ref preferred);
        }

        if (limmitOfTargetHitCounts)
            hitLimitCount = found.Count;
        if (IsByDistance)
            found.SortByDistance(targetSelectMode != TargetSelectMode.NearToFar);
        else if (IsRandom)
            found.Shuffle();
    }

    /// <summary>Id of the next target; 0 when there is none.</summary>
    public int ChoiceTarget() => ChoiceTarget(out _);

    public int ChoiceTarget(out float dist)
    {
        dist = 1;
        if (found.Count == 0)
            return 0;
        if (targetSelectMode == TargetSelectMode.PerfectRandom)
            return found.Any(out dist);
        if (!IsByDistance && !IsRandom)
            SortUnits();
        return found.Next(out dist, shuffleLaps: targetSelectMode == TargetSelectMode.LoopRandom);
    }

    public int GetTargetCount() => found.Count;

    public int GetTargetListCount() => found.Count;

    public List<int> GetTargetList() => found.Ids;

    /// <summary>The next choice is the first one again.</summary>
    public void InitializeTargetIndex() => found.Restart();

    public bool CheckCompleteSearch() => completeTargetSearch;

    /// <summary>Drops the targets beyond a line through the point; those on it stay.</summary>
    public void ExtractTargetHalfSide(Vector3 centerPosition, ExtractHalfMode extractMode)
    {
        if (extractMode == ExtractHalfMode.None || !completeTargetSearch)
            return;
        found.Keep(id => QorSkillPoolManager.Instance.GetBattleController(id) is { } unit
            && IsOnSide(unit.GetTargetPoint() - centerPosition, extractMode));
        units.RemoveAll(unit => unit == null || !found.Ids.Contains(unit.GetID()));
    }

    static bool IsOnSide(Vector3 way, ExtractHalfMode side) => side switch
    {
        ExtractHalfMode.Right => way.Z >= 0,
        ExtractHalfMode.Left => way.Z <= 0,
        ExtractHalfMode.Up => way.Y >= 0,
        ExtractHalfMode.Down => way.Y <= 0,
        _ => true,
    };

    void Scan(List<QorBattleController2> candidates, ref bool preferred)
    {
        foreach (var unit in candidates)
        {
            if (unit == null || !unit.IsActive() || !unit.IsSkillSearchTarget() || unit.CheckFeature(UnitFeature.HideFromSearch)
                || !(unit is QorCoinBattleController2 coin ? !coin.isHit : unit.IsBattle()) || !IsInArea(unit, out var distance))
            {
                continue;
            }
            if (IsByDistance && searchAttributeType != SearchAttributeType.NotSearch)
            {
                var isPreferred = (int)unit.GetDefAttribute() == (int)searchAttributeType;
                if (isPreferred && !preferred)
                    found.Clear();
                preferred |= isPreferred;
                if (preferred && !isPreferred)
                    continue;
            }
            found.Add(unit.GetID(), distance);
            if (!IsByDistance && !IsRandom)
                units.Add(unit);
        }
    }

    bool IsInArea(QorBattleController2 unit, out float distance)
    {
        unit.GetTargetPointAndRadius(out var point, out var radius);
        var (up, along) = (point.Y - areaPosition.Y, point.Z - areaPosition.Z);
        if (targetSelectMode == TargetSelectMode.FarToNearHorizontal)
            up = 0;
        distance = MathF.Sqrt(up * up + along * along);
        var height = FoundTargets.HeightTo(up, isOfTap);
        var near = MathF.Sqrt(height * height + along * along) - radius;
        var (width, high) = (areaWidth * powerUpScale, areaHeight * powerUpScale);
        return areaMode switch
        {
            AreaMode.Sphere => near <= width && (minSearchWidth <= 0 || distance - radius >= minSearchWidth),
            AreaMode.Box => Math.Abs(height) - radius <= high && Math.Abs(along) - radius <= width
                && (minSearchWidth <= 0 || Math.Abs(along - radius) >= minSearchWidth),
            _ => false,
        };
    }
}
