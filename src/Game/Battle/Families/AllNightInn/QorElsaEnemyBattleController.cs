/*
 * Supplies the stepping-back base with a rule that also jumps away from unsafe places, and adds
 * the asset names of that jump to those the base collects.
 */
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Door Draught: Keeps its distance, and lets some blows pass.</summary>
public class QorElsaEnemyBattleController : BackSteppingEnemy
{
    public QorElsaBackPositionOverLine backPositionOverLine = new();

    protected override QorBackPositionOverLine WayBack => backPositionOverLine;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(backPositionOverLine.safeJump.AssetNames);
    }
}
