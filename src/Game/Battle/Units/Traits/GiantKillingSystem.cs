namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes a unit stronger in waves with enemies of chosen kinds.</summary>
public class GiantKillingSystem
{
    public int atkUpPercent = 300;
    public List<QorBattleHpGUI.RareType> targetRareType = [];

    /// <summary>The bar of hit points shows the percent of the plus number.</summary>
    public bool plusChangeMode;

    public int[] atkUpPlusNumberPercent = [];

    /// <summary>The bar of hit points shows the mark for weak enemies.</summary>
    public bool isWeakEnemy;

    /// <summary>The one whose percent the bar shows.</summary>
    internal int PlusNumber;

    /// <summary>Holds in the current wave.</summary>
    public bool isEnable { get; set; }

    public int AtkUpPercent => atkUpPercent;

    public bool PlusChangeMode => plusChangeMode;

    public bool IsWeakEnemy => isWeakEnemy;

    public int AtkUpPlusNumberPercent => PercentOf(PlusNumber) ?? 100;

    public float GetAtkUpRate() => isEnable ? atkUpPercent / 100f : 1;

    public float GetAtkUpPlusNumberRate(int index)
    {
        PlusNumber = index;
        return isEnable && PercentOf(index) is { } percent ? percent / 100f : 1;
    }

    public bool CheckEnableWave(List<QorBattleController2>? units)
    {
        isEnable = false;
        foreach (var unit in units ?? [])
        {
            if (unit is QorEnemyBattleController2 && targetRareType.Contains((QorBattleHpGUI.RareType)unit.rare))
            {
                isEnable = true;
                break;
            }
        }
        return isEnable;
    }

    public void AddTargetRareType(List<QorBattleHpGUI.RareType>? rareTypes) => targetRareType = [.. targetRareType.Union(rareTypes ?? [])];

    public void SetAtkUpPercent(int percent) => atkUpPercent = percent;

    int? PercentOf(int plusNumber) =>
        plusNumber >= 0 && plusNumber < atkUpPlusNumberPercent.Length ? atkUpPlusNumberPercent[plusNumber] : null;
}
