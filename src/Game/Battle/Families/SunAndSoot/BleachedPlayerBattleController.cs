namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>At home in the light.</summary>
public abstract partial class BleachedPlayerBattleController : QorElementPlayerBattleController
{
    protected override (BattleStageType, QorNpcBuff.Types) Against => (BattleStageType.DarknessElement, QorNpcBuff.Types.ToDarknessElementEnemy);
}
