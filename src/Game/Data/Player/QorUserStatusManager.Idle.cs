namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUserStatusManager
{
    /// <summary>Music and sounds on, and no account: the device as before its first start.</summary>
    public void DataAllCrearInit()
    {
        setBGM(true);
        setSE(true);
        LoginID = ["", "", ""];
        Preferences.SetStrings(nameof(LoginID), LoginID);
        Preferences.SetString(nameof(UIID), UIID = "");
    }

    /// <summary>Deletes all that is stored and writes the first values of each slot.</summary>
    public void DataAllCrear()
    {
        Crypt.DeleteAll();
        CreateStageClearData();
        SelectStageID = FirstStage;
        TotalPlayTime = 0;
        FirstPlayEffect = LastNewsID = GetQuestID = TapMoreNum = SNSInviteNum = PreReviewed = TutorialsBonusEffect =
            FinishCheckPush = ReLoginVersion = 0;
        ReadInfoID = [0];
        DeleateInfoID = [0];

        for (var slot = 0; slot < SLOTS; slot++)
        {
            Preferences.SetString(nameof(TerminalType) + slot, nameof(TerminalType.NONE));
            Preferences.SetFloat(nameof(TotalPlayTime) + slot, 0);
            Preferences.SetInt(nameof(SelectStageID) + slot, FirstStage);
            Preferences.SetInts(nameof(ReadInfoID) + slot, ReadInfoID);
            Preferences.SetInts(nameof(DeleateInfoID) + slot, DeleateInfoID);
            Preferences.SetInt(nameof(NewBannerID) + slot, NewBannerID);
            foreach (var name in (ReadOnlySpan<string>)[nameof(FirstPlayEffect), nameof(LastNewsID), nameof(GetQuestID), nameof(TapMoreNum),
                nameof(SNSInviteNum), nameof(PreReviewed), nameof(TutorialsBonusEffect), nameof(FinishCheckPush)])
                Preferences.SetInt(name + slot, 0);
            foreach (var area in Ids("areadata"))
            {
                MVPBossUID[area] = MVPBossPosition[area] = 0;
                Preferences.SetInt($"MVPBossAppearance{area}{slot}", 0);
                Preferences.SetInt($"MVPBossPosition{area}{slot}", 0);
            }
        }
        SetReLoginVersion(0);
    }

    public void ClearPlayerPrefs()
    {
        Crypt.DeleteAll();
        Preferences.Save();
    }
}
