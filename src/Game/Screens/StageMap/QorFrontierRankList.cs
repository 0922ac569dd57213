/*
 * Holds an array of ranks and a flag for the bonus list; each method only throws
 * NotImplementedException, so none changes either field.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Lists the ranks of a planet's stage.</summary>
public class QorFrontierRankList : Component
{
    public QorLevelBase[] frontierLevelBase = [];

    internal bool DrawFrontierBonusList;

    public void EnabledRankList() => throw new NotImplementedException();

    public void UpdateRankList(int stage) => throw new NotImplementedException();

    public void SetAndViewBonusText(string text) => throw new NotImplementedException();

    public void DisabledRankList() => throw new NotImplementedException();

    public void CloseBonusText() => throw new NotImplementedException();

    /// <summary>
    /// Has no yield, so it throws at the call itself, not when first enumerated.
    /// </summary>
    public IEnumerator execOpenRankEffect() => throw new NotImplementedException();
}
