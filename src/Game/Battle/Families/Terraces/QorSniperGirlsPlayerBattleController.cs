namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Lark: Never loses sight of the one.</summary>
public class QorSniperGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    protected internal override bool AimsAlways => true;
}
