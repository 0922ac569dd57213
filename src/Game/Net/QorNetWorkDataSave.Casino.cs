/*
 * Stores what the server says about the casino's slot game, its medals and the three prize
 * exchanges. A spin takes two replies: SaveCasinoSlotPlanning keeps the token and the drawn
 * results, and SaveCasinoSlotResult clears the token and stores the state after the spin.
 * SaveCasinoState and SaveCasinoEnemy hold what several replies have in common. Casino data lies
 * in Run.casinoInfo, while amounts owned go through SaveWallet.
 */
namespace Vantoria.Game.Net;

// The casino and the exchanges of medals, points and the frontier's materials.
public partial class QorNetWorkDataSave
{
    /// <summary>
    /// The methods pass fields of this object by ref, which works because QorCasinoInfo is a class.
    /// As a struct it would come back as a copy and the code would not compile.
    /// </summary>
    static QorCasinoInfo Casino => Run.casinoInfo;

    internal void SaveCasinoInfo(JsonTable reply)
    {
        SaveCasinoState(reply);
        reply.Read("mb", ref Casino.maxBet);
        reply.Read("scp", ref Casino.slotCP);
        SaveCasinoEnemy(reply);
    }

    internal void SaveCasinoSlotPlanning(JsonTable reply)
    {
        reply.Read("token", ref Casino.token);
        // A plan also carries the members of the plain casino info, so state, bet limit and enemy
        // are refreshed before the spin is shown.
        SaveCasinoInfo(reply);
        Casino.casinoSlotData.SetFreeGameCountFromServer(reply.List("fgn"));
        // The results arrive scrambled and are turned back here. Without "sr" the slot data keeps
        // the string of the spin before.
        if (reply.Text("sr") is { } results)
            Casino.casinoSlotData.SetSlotResultString(Rules.RatioDecript(results));
    }

    internal void SaveCasinoSlotResult(JsonTable reply)
    {
        // Ends what SaveCasinoSlotPlanning began: the token of the finished spin must not stay
        // behind.
        Casino.token = 0;
        SaveCasinoState(reply);
        // Feats about spins may have brought some.
        SaveWallet(reply, "coin", "charged_ticket", "cticket", "gticket", "nticket", "friend_point");
        SaveCasinoEnemy(reply);
        SaveClearedAchievements(reply);
    }

    internal void SaveCasinoPurchase(JsonTable reply)
    {
        SaveWallet(reply, "charged_ticket", "coin", "cm");
        reply.Read("cs", ref Casino.stamina);
        reply.Read("mem", ref Casino.MedalExChangeNow);
        // "bm" goes through a method of the casino, unlike "mb" in SaveCasinoInfo, which is
        // written straight to maxBet. The two names are easily confused.
        if (reply.ContainsKey("bm"))
            Casino.SetGameBetMax(reply.Int("bm"));
    }

    internal void SaveCasinoPurchaseInfo(JsonTable reply) => Casino.SetPurchaseInfo(reply);

    internal void SaveCasinoPrizeExchange(JsonTable reply)
    {
        SavePrize(reply);
        SaveCasinoState(reply);
        reply.Read("erc", ref Casino.ExchangeRateCoin);
        SaveWallet(reply, "gticket");
    }

    internal void SaveCasinoPrizeExchangeInfo(JsonTable reply)
    {
        Casino.Prizes.Take(reply);
        reply.Read("erc", ref Casino.ExchangeRateCoin);
    }

    internal void SavePointPrizeExchange(JsonTable reply)
    {
        SavePrize(reply);
        SaveWallet(reply, "qz", "gticket", "charged_ticket", "cticket", "nticket", "friend_point");
    }

    internal void SavePointPrizeExchangeInfo(JsonTable reply) => Run.PointPrizes.Take(reply);

    /// <summary>The prize comes with the materials that paid for it.</summary>
    internal void SaveFrontierPrizeExchange(JsonTable reply)
    {
        // The server may send one prize or several under the same name. A list goes to the item
        // rules as a whole, and anything else is handled as a single item.
        if (reply.GetValueOrDefault("item") is JsonList items)
            Rules.SetItemData(items);
        else
            SaveItem(reply, "item");
        SaveWallet(reply, "charged_ticket", "nticket", "gticket", "cticket");
    }

    internal void SaveFrontierPrizeExchangeInfo(JsonTable reply) => Run.FrontierPrizes.Take(reply);

    /// <summary>Hammers do not lie among the things: the player has a number of them.</summary>
    static void SavePrize(JsonTable reply)
    {
        SaveItem(reply, "item");
        UpgradeResultDataForHammer.SaveHammerInfo(reply);
    }

    static void SaveCasinoState(JsonTable reply)
    {
        SaveWallet(reply, "cm");
        reply.Read("cs", ref Casino.stamina);
        reply.Read("cms", ref Casino.maxStamina);
        Casino.SetStaminaUpdateTime(reply.Text("st"));
    }

    /// <summary>
    /// Used for the casino's info and for the result of a spin, so the enemy's health and defeats
    /// are current before and after it. The recovery time belongs to the casino itself, the other
    /// values to its slot data.
    /// </summary>
    static void SaveCasinoEnemy(JsonTable reply)
    {
        var game = Casino.casinoSlotData;
        reply.Read("srt", ref Casino.staminaRecoveryTime);
        reply.Read("sei", ref game.enemyId);
        reply.Read("seh", ref game.enemyHp);
        reply.Read("sdc", ref game.enemyDefeatCount);
        reply.Read("sevi", ref game.defeatEventId);
    }
}
