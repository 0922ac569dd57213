using Vantoria.Game.Screens.Shop.Selling;
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.Gifts;

/// <summary>Everything that the player has more than once, on pages by kind: one of a thing can be given away, the last one never.</summary>
public class QorGiftSelect : QorFriendListPopUpBase
{
    const int HeadingText = 4000122;

    /// <summary>The player is asked whether he means it.</summary>
    const int RareRank = 2;

    const int RareText = 2014050;

    public Label Text, PageName;
    public IconPages Pages;
    public GiftParcel Parcel;

    /// <summary>Hidden when there is nothing to give.</summary>
    public SceneObject[] PageButtons = [];

    public SceneObject Nothing;

    /// <summary>Why there is one less than the player has.</summary>
    public SceneObject Keeps;

    List<SalePage> kinds = [];

    SalePage? Kind => kinds.ElementAtOrDefault(Pages.Page);

    public void SetGiftSelect(FriendStatusStr Str)
    {
        Text.Text = Tables.GetText(HeadingText).Put("%s", Str.UserName);
        Parcel.Friend = Str;
        (Pages.Open, Pages.Turned) = (OpenPage, _ => ShowPage());
        var seen = Kind?.Category;
        kinds = SalePage.Of(owned => User.GetItemCategory(owned.itemId) != (int)ItemCategory.CHARA && SpareOf(owned.itemNum) > 0);
        Pages.Renew(kinds.Count, kinds.FindIndex(kind => kind.Category == seen));
    }

    protected override void DisableStep() => Pages.Alive()?.Clear();

    static int SpareOf(int owned) => owned - 1;

    IconPage OpenPage(int index)
    {
        var things = kinds[index].Things;
        things.Items.Sort(QorItemClass.DescendingOrderCompare);
        return new(things.Items.Count, things.Items.Count, place => MakeIcon(things.Items[place]), place => Choose(things.Items[place].itemId));
    }

    static QorItemIcon? MakeIcon(QorItemClass thing)
    {
        var spare = SpareOf(thing.itemNum);
        if (QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, false, 0, spare, 0, false, null)?.Get<QorItemIcon>() is not { } icon)
            return null;
        icon.DisableZIcon();
        icon.SetDisableUse(true);
        icon.SetHaveNum(spare);
        // On a ticket it tells for how many that one counts, in the same place.
        icon.levelLabel.Alive()?.Enabled = false;
        return icon;
    }

    void ShowPage()
    {
        PageName.Text = Kind?.Name ?? "";
        Nothing.SetActive(Kind == null);
        Keeps.SetActive(Kind != null);
        foreach (var button in PageButtons)
            button.SetActive(Kind != null);
    }

    void Choose(int item)
    {
        if (FriendList.IsBusy || Parcel.isShowMove)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        if (User.GetItemRank(item) < RareRank)
            Parcel.Ask(item);
        else
            QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
            {
                QorPopUpManager.Instance.RemoveDialog();
                if (answer == CallBackType.YES)
                    Parcel.Ask(item);
            }, RareText, [Tables.GetItemNameFromID(item)]);
    }
}
