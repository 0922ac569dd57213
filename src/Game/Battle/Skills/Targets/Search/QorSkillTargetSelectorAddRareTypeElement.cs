/*
 * Takes targets in the selector's order until one is of a wanted kind, and falls back on the first
 * one taken.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Prefers units of certain kinds, such as bosses.</summary>
public class QorSkillTargetSelectorAddRareTypeElement : QorSkillTargetSelectorElement
{
    public QorBattleHpGUI.RareType[] targetRareTypes = [];

    protected override int Choose()
    {
        if (targetRareTypes.Length == 0)
            return base.Choose();
        var first = 0;
        // Makes at most one try per found target; PerfectRandom may repeat a unit and so miss a
        // fitting one.
        for (var left = m_SkillTargetSelector.GetTargetCount(); left > 0; left--)
        {
            var id = base.Choose();
            if (QorSkillPoolManager.Instance.GetBattleController(id) is { } unit && targetRareTypes.Contains((QorBattleHpGUI.RareType)unit.rare))
                return id;
            if (first == 0)
                first = id;
        }
        return first;
    }
}
