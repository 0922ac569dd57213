/*
 * Searches once, in the first live run after SetupElement, and keeps the chosen ids with their
 * weak points. Later runs go through that list again, measure each distance anew and pass the unit
 * to the inherited hit. GetRunSkillName turns the distance into a band, from which GetAtkPowerRate
 * then reads the power, so the name must be asked for first.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Strikes a few of the units around it, the same ones in each run; how hard, their distance decides.</summary>
public class QorSkillAreaRangeTargetElement2 : StrikingElement
{
    public TargetSelectMode targetSelectMode;

    /// <summary>Limits the runs to the number of units found.</summary>
    public bool limmitOfTargetHitCounts;

    /// <summary>A greater skill reaches farther.</summary>
    public bool powerUpScale = true;

    public float hitRadius = 3;

    /// <summary>Number of units hit.</summary>
    public int HitEnemyNum = 1;

    /// <summary>Any number below 1.</summary>
    public int spawnLimitCount = -1;

    /// <summary>The first one that reaches far enough counts; weak points have their own.</summary>
    public QorSkillAreaTargetRange[] generateNormalSkills = [], generateCriticalSkills = [];

    int runningCount;

    readonly FoundTargets found = new();
    readonly List<(int Id, Collider? Weak)> chosen = [];

    // Distance to the unit that is being hit.
    float distance;
    /// <summary>
    /// Set by GetRunSkillName for the current hit; null when the unit is beyond all ranges.
    /// </summary>
    QorSkillAreaTargetRange? band;

    /// <summary>
    /// Working copy of spawnLimitCount: the search may replace it, and SetupElement restores it.
    /// </summary>
    int limit;

    public enum TargetSelectMode
    {
        NearToFar = 0,
        FarToNear = 1,
        Random1 = 2,
        Random2 = 3,
    }

    protected override float ScatterLength => 0;

    float Scale => powerUpScale ? parentSkillManagerScr.Alive()?.skillScaleSize ?? 1 : 1;

    public override void GetAssetBundles(List<string> list) =>
        list.AddRange(generateNormalSkills.Concat(generateCriticalSkills).Select(band => band.generateSkillAssetName));

    public override void SetupElement()
    {
        base.SetupElement();
        (runningCount, limit) = (0, spawnLimitCount);
        chosen.Clear();
    }

    /// <summary>Keeps the chosen targets for all repetitions.</summary>
    public override void RepeatElement() { }

    public override void RunElement()
    {
        // Stands before the count, so a run that is turned away here doesn't use up the search.
        if (!IsLive || parentSkillManagerScr.Alive() == null)
            return;
        if (runningCount++ == 0)
            searchTarget();
        // Checked after the search, which may set the limit. The count already includes this run:
        // with limit 2, the third run is the first to do nothing.
        if (limit > 0 && runningCount > limit)
            return;
        foreach (var (id, weak) in chosen)
        {
            // Struck in the last run, too.
            id2end.Clear();
            // A fallen unit is skipped, not replaced by another.
            if (QorSkillPoolManager.Instance.GetBattleController(id) is not { } unit || !unit.IsRunning())
                continue;
            distance = DistanceTo(unit);
            hit(id, weak.Alive(), default);
        }
    }

    protected override string GetRunSkillName(bool weakpoint)
    {
        // The first match wins, so the ranges must ascend. With ranges 1 and 3 and scale 2,
        // distance 4 misses the first (2) and falls into the second (6).
        band = Array.Find(weakpoint ? generateCriticalSkills : generateNormalSkills, band => distance <= band.range * Scale);
        return band?.generateSkillAssetName ?? "";
    }

    protected override float GetAtkPowerRate(QorBattleController2 bc) => band?.atkPowerRate ?? 0;

    protected override void ExecHitSkill(HitSkillCall call)
    {
        // An empty name means that no band reached the unit, so the call goes no further.
        if (call.Skill != "")
            base.ExecHitSkill(call);
    }

    void searchTarget()
    {
        FindAround(Scale * hitRadius, parentSkill!.hitLayerMask);
        found.Clear();
        foreach (var id in id2hit.Keys)
        {
            if (QorSkillPoolManager.Instance.GetBattleController(id) is { } unit && unit.IsSkillSearchTarget() && !IsPartOfFound(unit))
                found.Add(id, DistanceTo(unit));
        }
        found.LeaveThings(parentSkill.IsOfTap);
        if (targetSelectMode is TargetSelectMode.NearToFar or TargetSelectMode.FarToNear)
            found.SortByDistance(targetSelectMode == TargetSelectMode.FarToNear);
        else
            found.Shuffle();
        // Counts the units found, not those chosen: five found with HitEnemyNum 1 allow five runs
        // against the same one. At least 1, because 0 would mean no limit.
        if (limmitOfTargetHitCounts)
            limit = Math.Max(found.Count, 1);
        foreach (var id in found.Ids.Take(HitEnemyNum))
            chosen.Add((id, WeakPointOf(id)));
        ForgetFound();
    }

    /// <summary>
    /// Leaves out a part when the unit it belongs to was found too, so that both don't take up
    /// places among the chosen.
    /// </summary>
    bool IsPartOfFound(QorBattleController2 unit) => unit.parentBattleController.Alive() is { } whole && id2hit.ContainsKey(whole.GetID());

    /// <summary>
    /// Sideways X is ignored. For a tap, a unit lower than the element counts as level with it: 3
    /// down and 4 along gives 4 instead of 5.
    /// </summary>
    float DistanceTo(QorBattleController2 unit)
    {
        var way = unit.GetTargetPoint() - Transform.Position;
        return new Vector3(0, FoundTargets.HeightTo(way.Y, parentSkill!.IsOfTap), way.Z).Length();
    }
}
