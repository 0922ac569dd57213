namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Flint: Falls apart and gets up again.</summary>
public partial class QorMechanicEVEnemyBattleController : RisingEnemyBattleController
{
    /// <summary>Its drops fall within the party's reach.</summary>
    public override void checkItemDrop(QorBattleController2? assailant, Vector3 hitpos, bool dead, bool isPopUp) =>
        base.checkItemDrop(assailant, hitpos with { X = 0 }, dead, isPopUp);
}
