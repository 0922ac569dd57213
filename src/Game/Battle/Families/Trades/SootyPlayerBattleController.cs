/*
 * Pairs the LightingElement stage with the buff against LightingElement enemies, as its base class
 * asks through Against.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>At home in the dark.</summary>
public abstract partial class SootyPlayerBattleController : QorElementPlayerBattleController
{
    protected override (BattleStageType, QorNpcBuff.Types) Against => (BattleStageType.LightingElement, QorNpcBuff.Types.ToLightingElementEnemy);
}
