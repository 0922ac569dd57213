namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>A companion with the attribute dark, who gives the party a bonus against light foes.</summary>
public abstract partial class SootyPlayerBattleController : QorElementPlayerBattleController
{
    protected override (BattleStageType, QorNpcBuff.Types) Against => (BattleStageType.LightingElement, QorNpcBuff.Types.ToLightingElementEnemy);
}
