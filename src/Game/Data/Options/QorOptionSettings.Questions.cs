/*
 * Remembers which confirmations and information popups the player wants, as int fields where
 * exactly 1 means show. Loaders take the stored value, or 1 if there is none, so a player who
 * never chose sees them all; setters write field and store at once. The fields start at 0, so
 * before loading the getters answer false and the questions would be left out.
 */
namespace Vantoria.Game.Data.Options;

// Confirmations and hints that the player has switched on.
public partial class QorOptionSettings
{
    int ExpGrantConfirmation;

    public bool GetExpGrantConfirmation() => ExpGrantConfirmation == 1;

    public void SetExpGrantConfirmation(int flg) => Store(nameof(ExpGrantConfirmation), ExpGrantConfirmation = flg);

    void LoadExpGrantConfirmation() => ExpGrantConfirmation = Stored(nameof(ExpGrantConfirmation), 1);

    int ShowFrontierMoveWorldConfirmPopup;

    public bool GetFrontierMoveWorldConfirm() => ShowFrontierMoveWorldConfirmPopup == 1;

    /// <summary>
    /// The key is the field's name, not the method's, and the loader below depends on the same one.
    /// </summary>
    public void SetFrontierMoveWorldConfirm(int isShow) =>
        Store(nameof(ShowFrontierMoveWorldConfirmPopup), ShowFrontierMoveWorldConfirmPopup = isShow);

    void LoadFrontierMoveWorldConfirm() => ShowFrontierMoveWorldConfirmPopup = Stored(nameof(ShowFrontierMoveWorldConfirmPopup), 1);

    int ShowLowRareItemUpgradeConfirmPopup;

    public bool GetLowRareItemUpgradeConfirm() => ShowLowRareItemUpgradeConfirmPopup == 1;

    public void SetLowRareItemUpgradeConfirm(int isShow) =>
        Store(nameof(ShowLowRareItemUpgradeConfirmPopup), ShowLowRareItemUpgradeConfirmPopup = isShow);

    void LoadLowRareItemUpgradeConfirm() => ShowLowRareItemUpgradeConfirmPopup = Stored(nameof(ShowLowRareItemUpgradeConfirmPopup), 1);

    int ShowFriendHelpBonusPopup;

    public bool IsShowFriendHelpBonusPopup() => ShowFriendHelpBonusPopup == 1;

    public void SetFriendHelpBonusPopup(int isShow) => Store(nameof(ShowFriendHelpBonusPopup), ShowFriendHelpBonusPopup = isShow);

    void LoadFriendHelpBonusPopup() => ShowFriendHelpBonusPopup = Stored(nameof(ShowFriendHelpBonusPopup), 1);

    int ShowSlotInfoPopup;

    /// <summary>
    /// A stored number other than 1, such as 0 or 2, reads as off.
    /// </summary>
    public bool IsShowSlotInfoPopup() => ShowSlotInfoPopup == 1;

    public void SetShowSlotInfoPopup(int isShow) => Store(nameof(ShowSlotInfoPopup), ShowSlotInfoPopup = isShow);

    void LoadShowSlotInfoPopup() => ShowSlotInfoPopup = Stored(nameof(ShowSlotInfoPopup), 1);

    int ShowEndSearchPopup;

    public bool IsShowEndSearchPopup() => ShowEndSearchPopup == 1;

    public void SetEndSearchPopup(int isShow) => Store(nameof(ShowEndSearchPopup), ShowEndSearchPopup = isShow);

    /// <summary>
    /// A stored 0 wins over the default 1, so a popup once switched off stays off after loading.
    /// </summary>
    void LoadEndSearchPopup() => ShowEndSearchPopup = Stored(nameof(ShowEndSearchPopup), 1);
}
