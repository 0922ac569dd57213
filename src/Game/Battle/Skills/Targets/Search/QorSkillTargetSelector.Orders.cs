/*
 * Puts the found units in order before each choice, for the modes that go neither by distance
 * alone nor by chance. SortUnits sorts the unit list with Compare, which picks the rule by
 * targetSelectMode, and then hands that order on to the found targets that ChoiceTarget draws
 * from. Distances are measured from areaPosition, the centre of the last search.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

// Sorts targets by strength, hit points or revivals.
public partial class QorSkillTargetSelector
{
    /// <summary>Sort key of units that can't revive: after all that can.</summary>
    const int NoRevivals = 9999;

    /// <summary>Strength of a kind of unit; the strongest has the least.</summary>
    static int GetRarePriority(int rare) => (QorBattleHpGUI.RareType)rare switch
    {
        QorBattleHpGUI.RareType.Boss or QorBattleHpGUI.RareType.ExBoss or QorBattleHpGUI.RareType.MVPBoss or QorBattleHpGUI.RareType.RaidBoss => 1,
        QorBattleHpGUI.RareType.ZakoBoss => 2,
        QorBattleHpGUI.RareType.Rare => 3,
        _ => 4,
    };

    static int GetRevivalCount(QorReviveController? reviveController) => reviveController?.CurrentRevivalCount ?? NoRevivals;

    /// <summary>Hit points, strength and places change between two choices.</summary>
    void SortUnits()
    {
        // Must come before the sort, because the comparisons call methods on both units.
        units.RemoveAll(unit => unit == null);
        // The delegate is kept and stays right when the mode changes, as Compare reads
        // targetSelectMode on each call.
        units.Sort(order ??= Compare);
        found.Reorder(units);
    }

    /// <summary>
    /// A negative result puts x first, so CompareNear(y, x) with its swapped arguments puts the
    /// farther unit first. Units that compare as 0 may come out in any order, as List.Sort is not
    /// stable.
    /// </summary>
    int Compare(QorBattleController2 x, QorBattleController2 y) => targetSelectMode switch
    {
        TargetSelectMode.HPLowToHight => x.GetHpPercent().CompareTo(y.GetHpPercent()),
        TargetSelectMode.Strongest => First(CompareStrength(x, y), CompareNear(x, y)),
        TargetSelectMode.StrongestAndFar => First(CompareStrength(x, y), CompareNear(y, x)),
        TargetSelectMode.HaveBuffAndStrongest => (HasBuff(x), HasBuff(y)) switch
        {
            (true, true) => First(CompareStrength(x, y), CompareNear(x, y)),
            (false, false) => CompareNear(x, y),
            (var has, _) => has ? -1 : 1,
        },
        TargetSelectMode.RevivalCountLittleAndFar => First(CompareRevivals(x, y), CompareNear(y, x)),
        TargetSelectMode.RevivalCountMuchAndFar => First(CompareRevivals(y, x), CompareNear(y, x)),
        _ => 0,
    };

    /// <summary>
    /// The next result counts only at a tie: a Boss of level 10 (priority 1) comes before a Rare of
    /// level 50 (priority 3).
    /// </summary>
    static int First(int rule, int next) => rule != 0 ? rule : next;

    /// <summary>The strongest first.</summary>
    internal static int CompareStrength(QorBattleController2 x, QorBattleController2 y) => First(GetRarePriority(x.rare)
        .CompareTo(GetRarePriority(y.rare)),
        First(y.level.CompareTo(x.level), First(y.GetMaxHp().CompareTo(x.GetMaxHp()), y.GetAtkPower().CompareTo(x.GetAtkPower()))));

    static int CompareRevivals(QorBattleController2 x, QorBattleController2 y) =>
        GetRevivalCount(x.GetReviveController()).CompareTo(GetRevivalCount(y.GetReviveController()));

    int CompareNear(QorBattleController2 x, QorBattleController2 y) =>
        Vector3.DistanceSquared(x.GetTargetPoint(), areaPosition).CompareTo(Vector3.DistanceSquared(y.GetTargetPoint(), areaPosition));

    /// <summary>
    /// One of the types is enough; with an empty array HaveBuffAndStrongest sorts by distance
    /// alone.
    /// </summary>
    bool HasBuff(QorBattleController2 unit)
    {
        foreach (var type in targetBuffTypes)
        {
            if (unit.GetBuff(type) != null)
                return true;
        }
        return false;
    }
}
