using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>What follows once the server has improved a thing, wherever the player has asked for that.</summary>
internal static class Improvement
{
    /// <summary>For the server: a thing is improved, and not a pet.</summary>
    public const int OfThing = 1;

    const int NoResultText = 20000010;

    /// <summary>So that its curtain, too, hangs in front of everything in the loft.</summary>
    const float ShowZ = -1900;

    const int HighestRank = 8;

    /// <summary>Takes over what the answer says. False when it said nothing, which the player is told.</summary>
    public static bool Take(int item)
    {
        if (Run.upgradeResultData is not { isValid: true } result || User.GetItemInfo(item) is not { } owned)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), NoResultText, null);
            return false;
        }
        User.Gold = result.after_gold;
        foreach (var material in result.itemSozai_data?.Tables() ?? [])
            User.SaveItemData2(material);
        (owned.itemLevel, owned.itemGage) = (result.refining_item_level, result.refining_item_gage);
        (owned.itemExp, owned.itemMaster) = (result.refining_item_exp, result.refining_item_master_flag);
        User.SetItemInfo(item, owned);
        TellFeats(item, owned.itemLevel);
        return true;
    }

    /// <summary>The level that the thing has now is celebrated.</summary>
    /// <param name="whenOver">Called at the receiver.</param>
    public static QorUpgradePerform? Celebrate(Template template, Transform screen, int item, int goods, SceneObject receiver, string whenOver)
    {
        if (Objects.Instantiate(template, screen) is not { } made || made.Get<QorUpgradePerform>() is not { } show)
            return null;
        made.Transform.LocalPosition = new(0, 0, ShowZ);
        show.SetFinishEventReceiver(receiver, whenOver);
        var level = User.GetItemLevel(item);
        return show.Init(item, level + 1, level, autoDelete: true, goods) ? show : null;
    }

    static void TellFeats(int item, int level)
    {
        if (QorQuestAchievementManager.Instance.Alive() is not { } feats)
            return;
        feats.CheckQuestNewCleared_Upgrade(QuestAchievementCondition.UpgradeItemTimes,
            User.InventoryInfoDict.Values.Where(owned => User.GetEquipItemCategory(owned.itemId, out _)).Sum(owned => owned.itemLevel));
        if (User.GetItemRank(item) is >= 0 and <= HighestRank and var rank)
            feats.CheckQuestNewCleared_Upgrade(QuestAchievementCondition.UpgradeRareItemStar1 + rank, level);
        feats.RequestUpdateQuestListData(null);
    }
}
