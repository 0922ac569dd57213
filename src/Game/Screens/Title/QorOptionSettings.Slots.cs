namespace Vantoria.Game.Screens.Title;

// The options that each save slot has for itself.
public partial class QorOptionSettings
{
    const LanguageType JPN = Core.Enums.LanguageType.JPN;

    /// <summary>Followed by the bonus stage.</summary>
    const string CheckTimeKey = "OptionSSSBonusStageCheckTime";

    /// <summary>The slot of the last login: its options hold until a slot is chosen.</summary>
    internal int LastSlot;

    internal LanguageType[] LanguageType = [JPN, JPN, JPN];

    /// <summary>For each of the three bonus stages, by slot, the ticks from which its check shows again; empty for at once.</summary>
    internal string[][] sssBonusStageCheckTime = [["", "", ""], ["", "", ""], ["", "", ""]];

    public LanguageType GetOptionLaungage()
    {
        var slot = QorUserStatusManager.Instance?.SelectSlot ?? -1;
        return LanguageType[slot < 0 ? LastSlot : slot];
    }

    public void LoadOptionLaungage()
    {
        var stored = QorCryptPlayerPrefs.Instance.GetIntArray("OptionLaungage", (int)JPN, LanguageType.Length)!;
        for (var slot = 0; slot < LanguageType.Length; slot++)
            LanguageType[slot] = (LanguageType)stored[slot];
    }

    public void LoadSSSBonusStageCheckTime()
    {
        for (var stage = 0; stage < sssBonusStageCheckTime.Length; stage++)
            sssBonusStageCheckTime[stage] = QorCryptPlayerPrefs.Instance.GetStringArray(CheckTimeKey + stage, "", QorUserData.SLOTS)!;
    }

    /// <summary>For a slot whose player is deleted; the other players keep theirs.</summary>
    internal void ForgetSSSBonusStageCheckTime(int slot)
    {
        LoadSSSBonusStageCheckTime();
        for (var stage = 0; stage < sssBonusStageCheckTime.Length; stage++)
        {
            sssBonusStageCheckTime[stage][slot] = "";
            QorCryptPlayerPrefs.Instance.SetStringArray(CheckTimeKey + stage, sssBonusStageCheckTime[stage]);
        }
        QorCryptPlayerPrefs.Instance.Flash();
    }
}
