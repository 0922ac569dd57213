namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Multiplies a unit's attack by the coins that the battle has brought so far.</summary>
public class QorOhineriSystem
{
    /// <summary>Settings from the lowest limit up.</summary>
    public AtkUpRateAsCoin[] atkUpRateSettings = [];

    /// <summary>Non-player characters have steps of their own.</summary>
    public bool enableOnlyNpcSetting;
    public AtkUpRateAsCoin[] onlyForNpcAtkUpRateSettings = [];

    QorBattleController2? userBC;

    public enum CoinRateType
    {
        VALUE = 0,
    }

    public struct AtkUpRateAsCoin
    {
        public CoinRateType coinRateType;
        public float limitCoinRate;
        public float atkUpRate;
    }

    public void SetUp(QorBattleController2? bc) => userBC = bc;

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true && GetCurrentAtkUpRate() != 1;

    public float GetCurrentAtkUpRate() =>
        userBC.Alive() == null || QorDynamicStatusManager.Instance.BattleData is not { } battle ? 1 : GetAtkUpRate(battle.GetTotalCoinValue());

    public float GetAtkUpRate(float coin)
    {
        float rate = 1;
        foreach (var step in enableOnlyNpcSetting && userBC.Alive()?.charaNpcFlag == true ? onlyForNpcAtkUpRateSettings : atkUpRateSettings)
        {
            if (step.limitCoinRate > coin)
                break;
            rate = step.atkUpRate;
        }
        return rate;
    }
}
