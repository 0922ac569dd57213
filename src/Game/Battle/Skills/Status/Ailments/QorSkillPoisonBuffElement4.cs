namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Looks up the poison for the exact power of the blow.</summary>
public class QorSkillPoisonBuffElement4 : QorSkillPoisonBuffElement3
{
    /// <summary>A critical blow is not announced.</summary>
    public bool NoCriticalGUI;

    protected override bool ShowsCritical => !NoCriticalGUI;

    protected override int AddedBy(float power, QorBattlePoisonTable table) => table.GetPoisonAdd(power, poisonType);
}
