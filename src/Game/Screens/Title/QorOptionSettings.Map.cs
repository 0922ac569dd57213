/*
 * Keeps the map's switches as integers, and each getter turns one of them into yes or no. The
 * fields hold the defaults until other code of the assembly writes to them, since they are
 * internal. Two getters accept every positive number, the others only 1, so a writer should keep
 * to 0 and 1.
 */
namespace Vantoria.Game.Screens.Title;

// What the map shows of its own accord.
public partial class QorOptionSettings
{
    /// <summary>
    /// Both start on.
    /// </summary>
    internal int TicketGuideDisply = 1, SSSBonusCheckDialogDisply = 1;
    internal int ShowFriendHelpBonusPopup = 1, ShowSlotInfoPopup = 1, ShowEndSearchPopup = 1;
    /// <summary>
    /// Without an initial value a field is 0, so the first three notices start off and the last two
    /// on.
    /// </summary>
    internal int noticeTreasureBoxAttack, noticeNightMareHalloween, noticeTreasureHouse, noticeIceLand = 1, noticeGuerrillaBoss = 1;
    /// <summary>
    /// Only the premium ticket's notice starts on in this line; the other two start at 0.
    /// </summary>
    internal int noticeLoginBonusPremiumTicket = 1, noticeLoginBonusChallengeTicket, noticeLoginBonusStrengthStone;
    internal int noticeLoginBonusSupporter = 1, noticeLoginBonusRedrawTicket = 1;
    /// <summary>
    /// The four recommendation notices start on, and each is switched separately.
    /// </summary>
    internal int EquipRecommendItemListNotice = 1, EquipRecommendItemDropNotice = 1;
    internal int EquipRecommendIntrusionBattleNotice = 1, EquipRecommendIntrusionBattleItemNotice = 1;

    /// <summary>
    /// Tests for more than 0: a stored 2 would still be on here.
    /// </summary>
    public bool GetOptionTicketGuideDisply() => TicketGuideDisply > 0;

    public bool GetOptionSSSBonusCheckDialogDisply() => SSSBonusCheckDialogDisply > 0;

    /// <summary>
    /// Tests for exactly 1: a stored 2 would be off, unlike in the two getters above.
    /// </summary>
    public bool IsShowFriendHelpBonusPopup() => ShowFriendHelpBonusPopup == 1;

    public bool IsShowSlotInfoPopup() => ShowSlotInfoPopup == 1;

    public bool IsShowEndSearchPopup() => ShowEndSearchPopup == 1;

    public bool GetnoticeTreasureBoxAttack() => noticeTreasureBoxAttack == 1;

    public bool GetnoticeNightMareHalloween() => noticeNightMareHalloween == 1;

    public bool GetnoticeTreasureHouse() => noticeTreasureHouse == 1;

    public bool GetnoticeIceLand() => noticeIceLand == 1;

    public bool GetnoticeGuerrillaBoss() => noticeGuerrillaBoss == 1;

    public bool GetNoticeLoginBonusPremiumTicket() => noticeLoginBonusPremiumTicket == 1;

    public bool GetNoticeLoginBonusChallengeTicket() => noticeLoginBonusChallengeTicket == 1;

    public bool GetNoticeLoginBonusStrengthStone() => noticeLoginBonusStrengthStone == 1;

    public bool GetNoticeLoginBonusSupporter() => noticeLoginBonusSupporter == 1;

    public bool GetNoticeLoginBonusRedrawTicket() => noticeLoginBonusRedrawTicket == 1;

    public bool GetEquipRecommendItemListNotice() => EquipRecommendItemListNotice == 1;

    public bool GetEquipRecommendItemDropNotice() => EquipRecommendItemDropNotice == 1;

    public bool GetEquipRecommendIntrusionBattleNotice() => EquipRecommendIntrusionBattleNotice == 1;

    public bool GetEquipRecommendIntrusionBattleItemNotice() => EquipRecommendIntrusionBattleItemNotice == 1;
}
