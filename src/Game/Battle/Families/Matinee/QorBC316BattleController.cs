namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Well: goes down, and comes up.</summary>
public class QorBC316BattleController : CastMember
{
    public QorBC310ReviveSystem reviveSystem = new();

    public override QorReviveController GetReviveController() => reviveSystem.ReviveController;
}
