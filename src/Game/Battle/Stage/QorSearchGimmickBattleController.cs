namespace Vantoria.Game.Battle.Stage;

/// <summary>Watches a part of the stage for units that fly through it.</summary>
public partial class QorSearchGimmickBattleController : QorGimmickBattleController2
{
    public virtual void NotifyFoundCharacter(QorBattleController2 foundBC) { }
}
