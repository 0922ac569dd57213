namespace Vantoria.Game.Battle.Hud;

// The gauge of the anniversary, which boxes fill.
public partial class QorBattleStageGUI
{
    /// <summary>A box of the anniversary gauge is opening.</summary>
    internal bool IsFinishDisplayAnniv17Box;

    /// <summary>Boxes of one enemy fill the gauge of the anniversary.</summary>
    public void AddGaugeAnniv17(List<QorDropItem> dropItems) => throw new NotImplementedException();
}
