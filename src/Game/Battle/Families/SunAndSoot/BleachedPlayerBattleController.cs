namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>A companion with the attribute light, who gives the party a bonus against dark foes.</summary>
public abstract partial class BleachedPlayerBattleController : QorElementPlayerBattleController
{
    protected override (BattleStageType, QorNpcBuff.Types) Against => (BattleStageType.DarknessElement, QorNpcBuff.Types.ToDarknessElementEnemy);
}
