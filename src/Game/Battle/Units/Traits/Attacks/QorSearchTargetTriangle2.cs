/*
 * Decides between coins and other targets before the wedge is tested, so a searchable candidate
 * outside the wedge still keeps coins out.
 */
namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Searches for coins only when no enemy is left.</summary>
public class QorSearchTargetTriangle2 : QorSearchTargetTriangle
{
    public bool m_IsCoinSearch = true;

    public override List<TargetData> Search(QorBattleController2? myBattleController, TargetSelectMode targetSelectMode)
    {
        if (myBattleController.Alive() is not { } unit || QorBattleManager.Instance.Alive() is not { } battle)
            return [];
        var candidates = Candidates(unit, battle);
        // Candidates follow the search flags, so a kind that is switched off does not hold coins
        // back.
        if (m_IsCoinSearch && battle.CheckCoinSearch() && !candidates.Any(battle.IsSearchedTargetUnit))
            candidates = battle.coinUnits;
        return Sorted(Hits(unit, candidates), targetSelectMode);
    }
}
