namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>The poison that attacks of a range of strengths add.</summary>
public class PoisonAdd
{
    /// <summary>Both included.</summary>
    public int atkLow, atkHi;

    public int poisonAdd, poisonAddDeadly, poisonAddHighDeadly;

    internal int Of(QorBattlePoisonTable.PoisonType type) => type switch
    {
        QorBattlePoisonTable.PoisonType.NormalPoison => poisonAdd,
        QorBattlePoisonTable.PoisonType.DeadlyPoison => poisonAddDeadly,
        QorBattlePoisonTable.PoisonType.HighDeadlyPoison => poisonAddHighDeadly,
        _ => 0,
    };
}
