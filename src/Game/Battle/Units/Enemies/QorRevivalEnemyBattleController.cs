namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>An enemy that stands up again several times.</summary>
public partial class QorRevivalEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>A revival that was taken from it counts like one that it used.</summary>
    public void CheckItemDropAsReviveCount(QorBattleController2? assailant, Vector3 hitPos) => checkItemDrop(assailant, hitPos, dead: false, isPopUp: true);
}
