/*
 * Runs its list of drops at the element's place, then raises the counter that limits them. Orders
 * to a princess are counted by dress, anything else under the PuchiHerme job. The counters live in
 * the battle's record, so they outlast this element, while runFinished only stops a second run
 * before the next SetupElement.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Lets coins and experience drop, only so often in a battle.</summary>
public class QorSkillAddDropItemElement : QorSkillBaseElement2
{
    const int MostOrders = 100, MostSkills = 50;

    public TheatCheckType theatCheckType;
    public QorAddDropItemElementSystem[] addDropItemLists = [];

    /// <summary>The princess's dress whose orders are counted.</summary>
    public int theatCheckDressId;

    bool runFinished;

    /// <summary>Counted events: orders to the princess, or skills of one kind of companions.</summary>
    public enum TheatCheckType
    {
        PrincessOrder = 0,
        None = 1,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        runFinished = false;
    }

    public override void RunElement()
    {
        if (!IsLive || runFinished || QorBattleManager.Instance.Alive() is not { } battle || Run.BattleData is not { } record)
            return;
        // Set before the limit is checked, so a refused run uses up this setup too.
        runFinished = true;
        var isOrder = theatCheckType == TheatCheckType.PrincessOrder;
        // The count is taken before this run: 99 orders still bring drops, 100 don't.
        if (isOrder ? record.GetPrincessOrderSkillCount(theatCheckDressId) >= MostOrders
            : record.GetPlayerPuchiHermeSkillCount((int)Job.PuchiHerme) >= MostSkills)
        {
            return;
        }

        foreach (var drops in addDropItemLists)
            drops.Run(battle, record, Transform.Position);
        // Reached only after the drops, so refused runs aren't counted. Without a living princess
        // GUI the order counts as the player's own.
        if (!isOrder)
            record.AddPlayerPuchiHermeSkillCount((int)Job.PuchiHerme);
        else if (battle.battlePrincessSkillGUI.Alive()?.SummonPrincessType == QorPrincessBattleController2.PrincessType.Friend)
            record.AddFriendPrincessOrderSkillCount(theatCheckDressId);
        else
            record.AddPlayerPrincessOrderSkillCount(theatCheckDressId);
    }
}
