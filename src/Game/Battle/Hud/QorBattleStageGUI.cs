namespace Vantoria.Game.Battle.Hud;

/// <summary>The counters and gauges of the stage.</summary>
public partial class QorBattleStageGUI : QorBattleGUIBase
{
    /// <summary>The damage taken, for the mission to take little.</summary>
    public Label? DamageStockLabel;

    public SceneObject? coinImageObj;

    /// <summary>A box of the anniversary gauge is opening.</summary>
    internal bool IsFinishDisplayAnniv17Box;

    public void ForceGageZero() => throw new NotImplementedException();

    /// <summary>Below 0 for damage.</summary>
    public void AddHp(long addhp) => throw new NotImplementedException();

    public void AddCoin(long coin) => throw new NotImplementedException();

    public void AddBox(DropItemType btype) => throw new NotImplementedException();

    /// <summary>Boxes of one enemy fill the gauge of the anniversary.</summary>
    public void AddGaugeAnniv17(List<QorDropItem> dropItems) => throw new NotImplementedException();

    public void CalculateBoxPosition() => throw new NotImplementedException();

    public void UpdateDropItemList() => throw new NotImplementedException();

    public void SetKickCount(int count) => throw new NotImplementedException();

    public void DispKikCount() => throw new NotImplementedException();

    public void AddKickCount() => throw new NotImplementedException();

    public void DispCrownCount() => throw new NotImplementedException();

    public void AddCrownCount() => throw new NotImplementedException();

    public void DispDamageCount() => throw new NotImplementedException();

    public void AddDamageCount(long damage) => throw new NotImplementedException();

    public void SetPanelZ(bool front) => throw new NotImplementedException();

    public void Init(long mhp, long nhp, int crowncount, bool tiara) => throw new NotImplementedException();

    public void NextWave(long mhp, int crowncount, bool exFlag, bool tiara) => throw new NotImplementedException();

    public void SetHp(long hp) => throw new NotImplementedException();

    public void SetCoin(long coin) => throw new NotImplementedException();

    public void SetCoinZero() => throw new NotImplementedException();

    public void SetCrownCount(int count) => throw new NotImplementedException();

    public void SetDamageCount(long damage) => throw new NotImplementedException();

    public void VisibleExMessage(int textid) => throw new NotImplementedException();

    public void InvisibleExMessage() => throw new NotImplementedException();

    public void ShowDamgeStockLabel(bool sw) => throw new NotImplementedException();
}
