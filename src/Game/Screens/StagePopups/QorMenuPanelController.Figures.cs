/*
 * Writes the player's figures into the labels, faces and badges of the menu and of the map beside
 * it. UpdateParamater is the full refresh: it fills the menu's own figures, then goes on to the
 * party, the gold, the tickets and the call to training. Two parts also run alone when the menu
 * opens: the tickets, and the number of recipes, which is kept from the last call of
 * UpdateMixedItemNum. Single labels and icons are optional and passed over when absent.
 */
using Vantoria.Game.Screens.Party.Members;

namespace Vantoria.Game.Screens.StagePopups;

// The player's data in the menu.
public partial class QorMenuPanelController
{
    public QorBattleRouletteIcon? CharaIcon;
    public Label? UserName, UserGold, AtkLabel, HPLabel, HornerLabel;
    public Label? RedTicketLabel, BuleTicketLabel, WhiteTicketLabel, GreenTicketLabel, GoldTicketLabel, PointNumLabel;
    public Label? NewInfoLabel;

    /// <summary>The party, and the face of each place in it.</summary>
    public SceneObject? Companions;
    public QorBattleRouletteIcon[] CompanionFaces = [];

    /// <summary>Told where there is room.</summary>
    public SceneObject? CompanionNames;
    /// <summary>
    /// Runs parallel to CompanionFaces: UpdateCompanions uses one index for both, so this array
    /// must be at least as long.
    /// </summary>
    public Label[] CompanionName = [];

    /// <summary>Stay on the map while the menu is closed.</summary>
    public Label? MapGold, MapTickets, MapName, MapLevel;
    public QorBattleRouletteIcon? MapFace;

    public Sprite? NewInfoSprite;

    /// <summary>The same beside the map.</summary>
    public QorInfoTab? MapNews;

    /// <summary>Badges with the number of recipes that can be made now.</summary>
    public SceneObject[] MixedItemNumObject = [];
    public Label[] MixedItemNumLabel = [];

    /// <summary>How many of the party could be trained now, in the menu and beside the map.</summary>
    public SceneObject[] TrainingCalls = [];
    public Label[] TrainingCounts = [];

    /// <summary>
    /// Kept because OpenMenu hands it to UpdateMixedItemNum again, where the tutorial may by then
    /// allow the badges.
    /// </summary>
    int MixedItemNum;

    internal void ShowCharaIcon(bool on) => CharaIcon.Alive()?.Object.SetActive(on);

    public void UpdateParamater()
    {
        Write(UserName, User.getUserName());
        Write(AtkLabel, User.GetAtk());
        Write(HPLabel, User.GetHp());
        Write(HornerLabel, User.GetTitleName());
        if (CharaIcon.Alive() is { } icon)
        {
            icon.SetLevel(User.GetLevel());
            icon.SetIconJob(User.GetJobID(), false);
            icon.SetAttribute(Rules.CheckOpenRank6() ? (int)Rules.GetCharaAttributeID(User.GetJobID()) : -1);
        }
        // Both counts together, so 2 news and 3 letters give 5. While Letters aren't there the sum
        // is 0, which empties the label and switches the sprite off.
        var news = Novelties.IsThere(Novelties.Thing.Letters) ? Run.NewNewsCount + SlotMark.UnreadLetters.Value : 0;
        Write(NewInfoLabel, news == 0 ? "" : news);
        NewInfoSprite.Alive()?.Enabled = news != 0;
        MapNews.Alive()?.SetNewInfo(news);
        UpdateCompanions();
        UpdateParamaterMini();
    }

    void UpdateCompanions()
    {
        for (var place = 0; place < CompanionFaces.Length; place++)
        {
            // Without CharaInfo, or at a place beyond the end of the party, the member is 0 and
            // the place is shown empty.
            var (face, member) = (CompanionFaces[place], User.CharaInfo?.partyNpcIds.ElementAtOrDefault(place) ?? 0);
            (face.iconSprite!.Enabled, face.iconLabel!.Enabled) = (member > 0, member > 0);
            CompanionName[place].Text = member > 0 ? QorDataTableManager.Instance.GetItemNameFromID(member) : "";
            if (member <= 0)
                continue;
            face.ShowFace(member, isNpc: true);
            face.SetLevel(User.GetItemInfo(member)?.itemLevel ?? 1);
        }
    }

    void UpdateParamaterMini()
    {
        Write(UserGold, User.Gold);
        Write(MapGold, User.Gold);
        Write(MapTickets, User.getTicket(true));
        Write(MapName, User.getUserName());
        Write(MapLevel, "Lv " + User.GetLevel());
        MapFace.Alive()?.SetIconJob(User.GetJobID(), false);
        UpdateGroupTickets();
        CallToTraining();
    }

    /// <summary>The lesson was given, or was no longer needed.</summary>
    static bool IsTrainingKnown => !Novelties.IsNewcomer || User.GetTutorialsList(TutorialsType2.MemberUpgrade)
        || User.InventoryInfoDict.Values.Any(one => one.itemLevel > 1 && User.GetItemCategory(one.itemId) == 0);

    /// <summary>
    /// The badges need all three conditions, but the labels get the number regardless: with 2 ready
    /// and the tutorial unfinished, the hidden label already says 2.
    /// </summary>
    void CallToTraining()
    {
        var ready = TrainingPrice.CountReady();
        foreach (var call in TrainingCalls)
            call.SetActive(ready > 0 && User.GetTutorialsList(TutorialsType2.FinishTutorial) && IsTrainingKnown);
        foreach (var count in TrainingCounts)
            Write(count, ready);
    }

    void UpdateGroupTickets()
    {
        // Up to 9,999 the number is written in full; from 10,000 on the division drops the rest,
        // so 12,999 becomes 12k.
        WriteShort(RedTicketLabel, User.getTicket(true));
        WriteShort(BuleTicketLabel, User.ContinueTicketNum);
        WriteShort(WhiteTicketLabel, User.getTicket(false));
        WriteShort(GreenTicketLabel, User.NavigatingTicketNum);
        WriteShort(GoldTicketLabel, User.GoldTicketNum);
        Write(PointNumLabel, User.PlumoraPoint);
    }

    /// <summary>
    /// The number is stored even when it can't be shown yet. Hidden badges keep their old text,
    /// which is written anew before they count again.
    /// </summary>
    public void UpdateMixedItemNum(int num)
    {
        MixedItemNum = num;
        var isShown = num > 0 && User.GetTutorialsList(TutorialsType2.ItemMixed);
        foreach (var badge in MixedItemNumObject)
            badge.SetActive(isShown);
        if (isShown)
            foreach (var label in MixedItemNumLabel)
                Write(label, num);
    }

    /// <summary>Five kinds of tickets stand close together: large numbers are told in thousands.</summary>
    static void WriteShort(Label? label, long tickets) => label.Alive()?.Text = tickets < 10_000 ? $"{tickets:#,0}" : $"{tickets / 1000}k";

    /// <summary>
    /// Takes numbers and text alike: the format groups the digits of a number and has no effect on
    /// a string.
    /// </summary>
    static void Write(Label? label, object value) => label.Alive()?.Text = $"{value:#,0}";
}
