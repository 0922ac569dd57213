namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Night Clerk: Keeps the book at night, and comes out to help.</summary>
public class QorSupporterGoemonBattleController : QorSupporterBattleController2
{
    public string killedSkillName = "";

    readonly FollowUp next = new();

    /// <summary>The same as for the office's keeper by day.</summary>
    public void NotifyExecDeathDamage() => next.Begin(this, killedSkillName);
}
