/*
 * Stores the running casino game by save slot and brings it back after an interruption. Save
 * collects the fields in resumeHt, writes them as JSON text and puts a tag computed from that text
 * under a second key. Load compares the tag before it fills the fields; CheckConsistency then
 * judges owner and version from resumeHt, so it has to follow a successful Load, as
 * LoadAndConsistency arranges. resumeState carries the outcome from step to step. A smaller record
 * with the bet and its step has its own key and no tag.
 */
using System.Security.Cryptography;
using System.Text;

namespace Vantoria.Game.Data.Running;

// An interrupted game, kept for each save slot. Each spin is written before it is shown, so that ending the program can't undo a loss.
public partial class QorCasinoInfo
{
    /// <summary>
    /// Appended to a game's key it gives the key of its tag: slot 1 uses gci1001 and gci1001ss.
    /// </summary>
    const string TagKey = "ss";

    const int ClientVersion = 800009910;

    /// <summary>Digits of the sum that make the tag.</summary>
    static readonly int[] tagDigits = [19, 3, 28, 11, 7, 30, 14, 22];

    /// <summary>Result of the last operation on a stored game.</summary>
    public enum CASINO_RESUME_STATE
    {
        CRS_INIT = 0,
        CRS_SAVE_OK = 1,
        CRS_SAVE_ERROR = 2,
        CRS_LOAD_OK = 3,
        CRS_LOAD_ERROR = 4,
        CRS_CONSISTENCY_OK = 5,
        CRS_CONSISTENCY_ERROR = 6,
    }

    CASINO_RESUME_STATE resumeState;

    readonly JsonTable resumeHt = [];

    /// <summary>
    /// Resets the state and the collected record; the game's own fields, such as token and
    /// betMedal, keep their values.
    /// </summary>
    public void Init()
    {
        resumeState = CASINO_RESUME_STATE.CRS_INIT;
        resumeHt.Clear();
    }

    string GetKeyName(int slotNo) => "gci100" + slotNo;

    string GetKeyNameMini(int slotNo) => "gci_mini100" + slotNo;

    /// <summary>A game is there only with the tag that guards it.</summary>
    public bool CheckData(int slotNo) => Store.HasKeyCrypt(GetKeyName(slotNo)) && Store.HasKeyCrypt(GetKeyName(slotNo) + TagKey);

    bool CheckDataMini(int slotNo) => Store.HasKeyCrypt(GetKeyNameMini(slotNo));

    /// <summary>The reels go on with the game that was read.</summary>
    public bool IsLoadResumeData() => resumeState == CASINO_RESUME_STATE.CRS_CONSISTENCY_OK;

    public void Save(int slotNo, string loginID)
    {
        Init();
        // Set ahead of the work, so that an exception on the way leaves the error standing; only
        // the last line turns it into success.
        resumeState = CASINO_RESUME_STATE.CRS_SAVE_ERROR;
        (resumeHt["loginID"], resumeHt["version"], resumeHt["gt"]) = (loginID, GetClientCasinoVersion(GemeType), (int)GemeType);
        (resumeHt["token"], resumeHt["ec"]) = (token, executionCount);
        (resumeHt["cs"], resumeHt["csms"], resumeHt["srt"]) = (stamina, maxStamina, staminaRecoveryTime);
        (resumeHt["bm"], resumeHt["ri"], resumeHt["maxBet"]) = (betMedal, rateIndex, maxBet);
        (resumeHt["sut"], resumeHt["cm"]) = ($"{staminaUpdateTime:yyyyMMddHHmmss}", User.CasinoMedal.ToString());
        if (GemeType == CasinoGameType.Slot)
        {
            resumeHt["scp"] = slotCP;
            casinoSlotData.Save(resumeHt);
        }
        // The tag must come from exactly the text that is stored, because Load computes it from
        // the stored text and not from the values.
        var text = QorJsonDecoder.jsonEncode(resumeHt)!;
        Store.SetStringCrypt(GetKeyName(slotNo), text);
        Store.SetStringCrypt(GetKeyName(slotNo) + TagKey, TagOf(text));
        Store.Flash();
        resumeState = CASINO_RESUME_STATE.CRS_SAVE_OK;
    }

    public void Load(int slotNo)
    {
        Init();
        // Both early returns below leave this state, with resumeHt empty and the game's fields
        // untouched.
        resumeState = CASINO_RESUME_STATE.CRS_LOAD_ERROR;
        var text = Store.GetStringCrypt(GetKeyName(slotNo));
        if (text == "" || QorJsonDecoder.JsonDecode(text) is not JsonTable table)
            return;
        if (TagOf(text) != Store.GetStringCrypt(GetKeyName(slotNo) + TagKey))
        {
            Log.Warn("The stored game of the casino was changed");
            return;
        }
        foreach (var (key, value) in table)
            resumeHt[key] = value;
        Read(table);
        resumeState = CASINO_RESUME_STATE.CRS_LOAD_OK;
    }

    /// <summary>Whether the game that was read is this player's, and the reels still turn by the same rules.</summary>
    public void CheckConsistency(int slotNo, string loginID)
    {
        var isOwn = loginID != "" && resumeHt.Text("loginID") == loginID;
        // An equal or higher stored version passes: with 6 here, a stored 5 is refused and a 6
        // goes on. Games other than the slot machine have version 0, so their own stored 0 passes.
        resumeState = isOwn && GemeType != 0 && resumeHt.Int("version") >= GetClientCasinoVersion(GemeType)
            ? CASINO_RESUME_STATE.CRS_CONSISTENCY_OK : CASINO_RESUME_STATE.CRS_CONSISTENCY_ERROR;
    }

    public bool LoadAndConsistency(int slotNo, string loginID)
    {
        Load(slotNo);
        if (resumeState == CASINO_RESUME_STATE.CRS_LOAD_OK)
            CheckConsistency(slotNo, loginID);
        return IsLoadResumeData();
    }

    public void Delete(int slotNo)
    {
        if (!CheckData(slotNo))
            return;
        Store.DeleteKeyCrypt(GetKeyName(slotNo));
        Store.DeleteKeyCrypt(GetKeyName(slotNo) + TagKey);
        Store.Flash();
        // Forgets the loaded state too, so that IsLoadResumeData no longer reports the deleted
        // game.
        Init();
    }

    /// <summary>The last bet and its step outlive the game.</summary>
    public void SaveMini(int slotNo, string loginID)
    {
        Store.SetStringCrypt(GetKeyNameMini(slotNo),
            QorJsonDecoder.jsonEncode(new JsonTable { ["loginID"] = loginID, ["bm"] = betMedal, ["ri"] = rateIndex }));
        Store.Flash();
    }

    public void LoadMini(int slotNo, string loginID)
    {
        // A record of another login leaves bet and step as they are; a record without a login
        // counts as that of the empty one.
        if (QorJsonDecoder.JsonDecode(Store.GetStringCrypt(GetKeyNameMini(slotNo))) is not JsonTable table
            || (table.Text("loginID") ?? "") != loginID)
            return;
        table.Read("bm", ref betMedal);
        table.Read("ri", ref rateIndex);
    }

    public void DeleteMini(int slotNo)
    {
        if (!CheckDataMini(slotNo))
            return;
        Store.DeleteKeyCrypt(GetKeyNameMini(slotNo));
        Store.Flash();
    }

    static int GetClientCasinoVersion(CasinoGameType type) => type == CasinoGameType.Slot ? Tables.GetIntFromTextStartupData(ClientVersion) : 0;

    static string TagOf(string text)
    {
        // The sum has 32 hexadecimal digits, so each place in tagDigits must lie from 0 to 31.
        // Other places, another order or another text encoding would make Load refuse the games
        // already stored.
        var sum = Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));
        return string.Concat(tagDigits.Select(place => sum[place]));
    }

    void Read(JsonTable table)
    {
        // Comes first because the game's kind decides below whether the slot machine's part is
        // read.
        GemeType = (CasinoGameType)table.Int("gt");
        (token, executionCount) = (table.Int("token"), table.Int("ec"));
        (stamina, maxStamina, staminaRecoveryTime) = (table.Int("cs"), table.Int("csms"), table.Int("srt"));
        // Save writes this time as yyyyMMddHHmmss; if the text can't be read as a time, the
        // present start of the recovery stays.
        SetStaminaUpdateTime(table.Text("sut"));
        (betMedal, rateIndex, maxBet) = (table.Int("bm"), table.Int("ri"), table.Int("maxBet"));
        if (long.TryParse(table.Text("cm"), out var medals))
            User.SetCasinoMedal(medals);
        if (GemeType != CasinoGameType.Slot)
            return;
        slotCP = table.Int("scp");
        casinoSlotData.Load(table);
    }

    static QorCryptPlayerPrefs Store => QorCryptPlayerPrefs.Instance;
}
