namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>At home in the dark.</summary>
public abstract partial class SootyPlayerBattleController : QorElementPlayerBattleController
{
    protected override (BattleStageType, QorNpcBuff.Types) Against => (BattleStageType.LightingElement, QorNpcBuff.Types.ToLightingElementEnemy);
}
