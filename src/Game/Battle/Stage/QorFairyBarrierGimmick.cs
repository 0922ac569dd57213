namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier of the stage that guards the enemies inside from all outside.</summary>
public partial class QorFairyBarrierGimmick : QorGimmickBattleController2
{
    /// <summary>Factor of damage from outside.</summary>
    public float damageReduction = 0.00001f;

    internal readonly List<QorBattleController2> enterBarrierCharacters = [];

    /// <summary>Whether an attacker stands inside.</summary>
    public bool IsInBattleController(QorBattleController2? battleController) => battleController != null && enterBarrierCharacters.Contains(battleController);
}
