namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier of the stage that softens hits on all inside.</summary>
public partial class QorMagicBarrierGimmick : QorGimmickBattleController2
{
    /// <summary>Played where a guarded unit is hit.</summary>
    public string hitSkillName = "";

    /// <summary>Percent of the damage.</summary>
    internal float damageCutRate;
}
