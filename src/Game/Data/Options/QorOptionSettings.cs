namespace Vantoria.Game.Data.Options;

/// <summary>The player's options.</summary>
public partial class QorOptionSettings : Component
{
    /// <summary>Key of the slot used last: its options apply until the player chooses one.</summary>
    const string LastSlotKey = "LastSlot";

    /// <summary>Seconds after a change until it is on the device: a slider changes its option with each step.</summary>
    const float SaveAfter = 1;

    int RSS;

    /// <summary>The real time of a change that a crash would still undo.</summary>
    float? changedAt;

    static QorOptionSettings? instance;

    public static QorOptionSettings Instance => Objects.Only(ref instance);

    static QorCryptPlayerPrefs? Kept => QorCryptPlayerPrefs.Instance.Alive();

    /// <summary>Reads the options and lets them hold.</summary>
    public void GameStartReflection()
    {
        LoadOptionBGMVOL();
        LoadOptionSEVOL();
        LoadOptionVOICEVOL();
        ReflectionOptionBGM(LoadOptionBGM());
        ReflectionOptionSE(LoadOptionSE());
        ReflectionOptionVOICE(LoadOptionVOICE());
        LoadOptionRSS();
        LoadOptionFrameRate();
        ReflectionOptionFrameRate(false);
        LoadOptionScreenRotation();
        LoadOptionCameraOut();
        LoadOptionBattleDamageSimple();
        LoadOptionTicketGuideDisply();
        LoadOptionSSSBonusCheckDialogDisply();
        LoadSSSBonusStageCheckTime();
        LoadOptionRetryButtonDisply();
        LastSlot = Math.Clamp(Preferences.GetInt(LastSlotKey), 0, QorUserData.SLOTS - 1);
        LoadOptionNoticeUnionItem();
        LoadLoginBonusSettings();
        LoadEventStageSettings();
        LoadOtherSettings();
        LoadEquipRecommendItemListNotice();
        LoadEquipRecommendItemDropNotice();
        LoadEquipRecommendItemDropDeckNotice();
        LoadEquipRecommendIntrusionBattleNotice();
        LoadEquipRecommendIntrusionBattleItemNotice();
        LoadEquipRecommendIntrusionBattleDeckNotice();
        LoadItemMasterNotice();
        LoadExpGrantConfirmation();
        LoadTargetItemAndMixedRecipeId();
        LoadFrontierMoveWorldConfirm();
        LoadLowRareItemUpgradeConfirm();
        LoadFriendHelpBonusPopup();
        LoadShowSlotInfoPopup();
        LoadEndSearchPopup();
    }

    /// <summary>News by this way have ended: the choice is kept, but never holds.</summary>
    public int GetOptionRSS() => 0;

    public void SetOptionRSS(int rss) => Store("OptionRSS", RSS = rss);

    bool LoadOptionRSS() => (RSS = Stored("OptionRSS", 1)) == 1;

    protected override void StartStep()
    {
        GameStartReflection();
        GameStartSettingLanguage();
    }

    protected override void FrameStep()
    {
        // Han characters have the forms of the player's language, and records may differ in it.
        Font.Script = Tongue.Of(GetOptionLaungage()).Script;
        if (changedAt == null || Time.RealNow < changedAt + SaveAfter)
            return;
        changedAt = null;
        Kept?.Flash();
    }

    void Store(string key, int value)
    {
        Kept?.SetInt(key, value);
        changedAt = Time.RealNow;
    }

    static int Stored(string key, int standard) => Kept?.GetInt(key, standard) ?? standard;
}
