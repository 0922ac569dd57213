using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Lists the ranks of a planet's stage.</summary>
[StillToCome]
public class QorFrontierRankList : Component
{
    public QorLevelBase[] frontierLevelBase = [];

    internal bool DrawFrontierBonusList;

    public void EnabledRankList() { }

    public void UpdateRankList(int stage) { }

    public void SetAndViewBonusText(string text) { }

    public void DisabledRankList() { }

    public void CloseBonusText() { }

    public IEnumerator execOpenRankEffect() { yield break; }
}
