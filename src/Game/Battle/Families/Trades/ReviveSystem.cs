namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Brings its unit back some times in each battle.</summary>
[StillToCome]
public abstract partial class ReviveSystem
{
    public QorReviveController reviveController = new();

    internal QorBattleController2? ownerBC;

    public QorReviveController ReviveController => reviveController;
}
