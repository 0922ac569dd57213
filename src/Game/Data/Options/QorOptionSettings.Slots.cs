using System.Globalization;

namespace Vantoria.Game.Data.Options;

// The options that each save slot has for itself.
public partial class QorOptionSettings
{
    const LanguageType JPN = Core.Enums.LanguageType.JPN;

    /// <summary>Followed by the bonus stage.</summary>
    const string CheckTimeKey = "OptionSSSBonusStageCheckTime";

    const string LanguageKey = "OptionLaungage";

    /// <summary>The slot of the last login, whose options hold: the title also chooses others, to delete them or to show their codes.</summary>
    internal int LastSlot;

    internal LanguageType[] LanguageType = [JPN, JPN, JPN];

    /// <summary>Screens wait for it. All fonts are there from the start, so it is never long.</summary>
    internal bool LoadingFontAsset;

    /// <summary>Ticks from which the check for a bonus stage is shown again, for each of the three stages and each slot; empty for at once.</summary>
    string[][] sssBonusStageCheckTime = [["", "", ""], ["", "", ""], ["", "", ""]];

    public void SetLastSlot(int slot)
    {
        Preferences.SetInt(LastSlotKey, LastSlot = slot);
        Preferences.Save();
    }

    public LanguageType GetOptionLaungage() => GetOptionLaungage(LastSlot);

    public LanguageType GetOptionLaungage(int slot) => LanguageType[slot];

    public void SetOptionLaungage(LanguageType type) => SetOptionLaungage(type, LastSlot);

    public void SetOptionLaungage(LanguageType type, int slot)
    {
        LanguageType[slot] = type;
        KeepSlots(LanguageKey, Array.ConvertAll(LanguageType, language => (int)language));
    }

    /// <summary>A player who comes into an empty slot goes on in the language that he reads, not in one that was once chosen for the slot.</summary>
    internal void SpeakAsNow(int slot) => SetOptionLaungage(GetOptionLaungage(), slot);

    public LanguageType LoadOptionLaungage()
    {
        // The device's until the player chooses one, so that the terms can be read.
        var stored = ReadSlots(LanguageKey, (int)Tongue.OfDevice);
        for (var slot = 0; slot < LanguageType.Length; slot++)
            LanguageType[slot] = (LanguageType)stored[slot];
        return GetOptionLaungage();
    }

    /// <summary>Sets the language before the title shows its first texts.</summary>
    public void GameStartSettingLanguage()
    {
        LoadOptionLaungage();
        LoadingFontAsset = false;
    }

    /// <summary>The text of the table with its parameters, which it marks %p0, %p1 and so on.</summary>
    public void SetFontAll(Label Text, int ID, JsonList? param) => Text.Text = Tables.GetText(ID, param);

    void LoadSSSBonusStageCheckTime()
    {
        for (var stage = 0; stage < sssBonusStageCheckTime.Length; stage++)
            sssBonusStageCheckTime[stage] = Kept?.GetStringArray(CheckTimeKey + stage, "", QorUserData.SLOTS)?[..QorUserData.SLOTS] ?? ["", "", ""];
    }

    /// <summary>Ticks as text; for a slot that has never seen the check: now.</summary>
    public string GetSSSBonusStageCheckTime(int slot, int index) =>
        index >= 0 && index < sssBonusStageCheckTime.Length && sssBonusStageCheckTime[index][slot] is not "" and var time
            ? time : Rules.GetOffsetNowClientTime().Ticks.ToString(CultureInfo.InvariantCulture);

    public void SetSSSBonusStageCheckTime(long time, int slot, int index)
    {
        if (index < 0 || index >= sssBonusStageCheckTime.Length)
            return;
        sssBonusStageCheckTime[index][slot] = time.ToString(CultureInfo.InvariantCulture);
        KeepCheckTimes(index);
    }

    /// <summary>Clears the times of a slot whose player is deleted.</summary>
    internal void ForgetSSSBonusStageCheckTime(int slot)
    {
        LoadSSSBonusStageCheckTime();
        for (var stage = 0; stage < sssBonusStageCheckTime.Length; stage++)
        {
            sssBonusStageCheckTime[stage][slot] = "";
            KeepCheckTimes(stage);
        }
    }

    static int[] ReadSlots(string key, int standard) =>
        Kept?.GetIntArray(key, standard, QorUserData.SLOTS)?[..QorUserData.SLOTS] ?? [standard, standard, standard];

    // At once: a crash must not bring back the choices of another player.
    static void KeepSlots(string key, int[] values)
    {
        Kept?.SetIntArray(key, values);
        Kept?.Flash();
    }

    void KeepCheckTimes(int stage)
    {
        Kept?.SetStringArray(CheckTimeKey + stage, sssBonusStageCheckTime[stage]);
        Kept?.Flash();
    }
}
