namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Ledger: Crosses out one target after another.</summary>
public class QorGoemonBattleController : QorLT3BattleController
{
    public string killedSkillName = "";

    readonly FollowUp next = new();

    /// <summary>His skill calls this when a target is crossed out.</summary>
    public void NotifyExecDeathDamage() => next.Begin(this, killedSkillName);
}
