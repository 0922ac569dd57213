namespace Vantoria.Game.Battle.Hud;

/// <summary>A gauge of a whole wave that flinches when it is hit.</summary>
public partial class QorTotalHPGauge : Component
{
    /// <summary>For the coins beside it.</summary>
    public Vector3 coinAdjustPos;

    public void Init(long mhp, long nhp, QorBattleStageGUI.TotalHpGaugeTypes actionType, int actionValue, Transform? parent, Vector3 localPosition) =>
        throw new NotImplementedException();

    public void ReSetForNextWave(long totalHp, long currentHp, QorBattleStageGUI.TotalHpGaugeTypes actionType, int actionValue) =>
        throw new NotImplementedException();

    public void AdjustWidth(float width) => throw new NotImplementedException();

    public void AddDamage(long damageValue) => throw new NotImplementedException();
}
