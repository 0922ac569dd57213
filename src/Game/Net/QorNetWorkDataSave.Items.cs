/*
 * Stores the outcome of upgrading, forging, mixing and selling. Each result goes two ways: the
 * player's own state is brought up to date, and a record in Run keeps the reply for display.
 * SaveUpgrade is the part that plain upgrades and the blacksmith have in common.
 */
namespace Vantoria.Game.Net;

// Items upgraded, made and sold. Screens show the results from the records of the run.
public partial class QorNetWorkDataSave
{
    internal void SaveUpgradeResultData(JsonTable reply)
    {
        SaveUpgrade(reply);
        (Run.upgradeResultData ??= new()).SaveUpgradeResultData(reply);
    }

    internal void SaveBlacksmith(JsonTable reply)
    {
        SaveUpgrade(reply);
        // This record must exist already, whereas upgradeResultData and mixedResultData are made
        // when first needed.
        Run.upgradeResultDataForHammer.SaveUpgradeResultDataForHammer(reply);
    }

    internal void SaveBlacksmithInfo(JsonTable reply) => UpgradeResultDataForHammer.SaveHammerInfo(reply);

    internal void SaveSellItem(JsonTable reply)
    {
        SaveWallet(reply, "after_gold", "after_point");
        // A sale without item rows changes the wallet and leaves the item numbers alone.
        foreach (var item in reply.List("item_data")?.Tables() ?? [])
            User.SetItemNumInfo(item.Int("item_id"), item.Int("item_num"));
        SaveWallet(reply, "qzern");
    }

    internal void SaveMixedResultData(JsonTable reply)
    {
        SaveCharacter(reply);
        (Run.mixedResultData ??= new()).SaveMixedResultData(reply);
        SaveTutorials(reply);
        SaveClearedAchievements(reply);
        SaveWallet(reply, "cticket", "charged_ticket", "friend_point");
    }

    internal void SaveGEvolutionSupporter(JsonTable reply) => Run.ResultEvolutionSupporterData = reply;

    /// <summary>
    /// Runs before the callers fill their result record, so the character, feats, experience pool
    /// and wallet are already current by then.
    /// </summary>
    static void SaveUpgrade(JsonTable reply)
    {
        SaveCharacter(reply);
        SaveClearedAchievements(reply);
        reply.Read("ep", ref User.PoolEXP);
        SaveWallet(reply, "cticket", "charged_ticket", "friend_point", "gticket", "nticket");
    }
}
