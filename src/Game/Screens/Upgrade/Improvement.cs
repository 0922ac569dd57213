using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Shared steps after an upgrade on any screen.</summary>
internal static class Improvement
{
    /// <summary>Number that tells the server that a thing is improved, and not a pet.</summary>
    public const int OfThing = 1;

    const int NoResultText = 20000010;

    /// <summary>Depth at which the show's curtain, too, hangs in front of everything in the loft.</summary>
    const float ShowZ = -1900;

    const int HighestRank = 8;

    /// <summary>Applies the server's reply. False when it was empty, which is reported to the player.</summary>
    public static bool Take(int item)
    {
        if (Run.upgradeResultData is not { isValid: true } result || User.GetItemInfo(item) == null)
            return TellNothing();
        User.Gold = result.after_gold;
        foreach (var material in result.itemSozai_data?.Tables() ?? [])
            User.SaveItemData2(material);
        User.SaveItemData(item, result.refining_item_level, itemexp: result.refining_item_exp, masterflg: result.refining_item_master_flag,
            itemGage: result.refining_item_gage);
        TellFeats([item]);
        return true;
    }

    /// <summary>The same for everything that lay under a hammer.</summary>
    public static bool TakeHammered(List<int> items)
    {
        if (Run.upgradeResultDataForHammer is not { isValid: true, refiningItemList.Count: > 0 } result)
            return TellNothing();
        User.Gold = result.after_gold;
        foreach (var thing in result.refiningItemList)
        {
            if (User.GetItemInfo(thing.itemID) != null)
                User.SaveItemData(thing.itemID, thing.refining_item_level, thing.refining_item_num, thing.refining_item_exp,
                    thing.refining_item_master_flag,
                    thing.refining_item_gage);
        }
        foreach (var material in result.itemSozai_data)
            User.SetItemNumInfo(material.itemID, material.refining_item_num);
        TellFeats(items);
        return true;
    }

    /// <summary>Plays the animation of the new level.</summary>
    /// <param name="whenOver">Method of the receiver that is called at the end.</param>
    /// <param name="before">The previous level; 0 for the one below.</param>
    /// <param name="eaten">Experience of a pet before.</param>
    public static QorUpgradePerform? Celebrate(Template template, Transform screen, int item, int goods, SceneObject receiver, string whenOver,
        int before = 0, int eaten = 0)
    {
        if (Objects.Instantiate(template, screen) is not { } made || made.Get<QorUpgradePerform>() is not { } show)
            return null;
        made.Transform.LocalPosition = new(0, 0, ShowZ);
        show.SetFinishEventReceiver(receiver, whenOver);
        show.OldLevelGage = eaten;
        var level = User.GetItemLevel(item);
        return show.Init(item, level + 1, before > 0 ? before + 1 : level, autoDelete: true, goods) ? show : null;
    }

    static bool TellNothing()
    {
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), NoResultText, null);
        return false;
    }

    static void TellFeats(List<int> items)
    {
        // The map checks again which stages the player's level opens.
        Run.GaveExperienceValueFlag = true;
        if (QorQuestAchievementManager.Instance.Alive() is not { } feats)
            return;
        feats.CheckQuestNewCleared_Upgrade(QuestAchievementCondition.UpgradeItemTimes,
            User.InventoryInfoDict.Values.Where(owned => User.GetEquipItemCategory(owned.itemId, out _)).Sum(owned => owned.itemLevel));
        feats.CheckQuestNewClearedByCondition(QuestAchievementCondition.ItemMaxTimes, User.GetAllItemMasterCount(), CompareType.MoreThanAndEqual);
        feats.CheckQuestNewClearedByCondition(QuestAchievementCondition.UserLevel, User.GetLevel(), CompareType.MoreThanAndEqual);
        foreach (var item in items)
        {
            // Pets have feats of their own.
            if (!User.GetEquipItemCategory(item, out _))
                continue;
            if (User.GetItemRank(item) is >= 0 and <= HighestRank and var rank)
                feats.CheckQuestNewCleared_Upgrade(QuestAchievementCondition.UpgradeRareItemStar1 + rank, User.GetItemLevel(item));
            if (User.GetItemInfo(item) is { IsFullyUpgraded: true })
                feats.CheckQuestNewClearedByCondition(QuestAchievementCondition.UpgradeItemMaxID, item, CompareType.Equal);
        }
        feats.RequestUpdateQuestListData(null);
    }
}
