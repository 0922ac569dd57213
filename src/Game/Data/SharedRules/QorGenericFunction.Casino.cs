namespace Vantoria.Game.Data.SharedRules;

// The entries of the casino on the world map: slot machine, poker, exchange of prizes.
public partial class QorGenericFunction
{
    /// <summary>Texts that hold 1 while an entry is open.</summary>
    readonly int[] CasinoAdmissionLimitCheckID = [800009900, 800009901, 800009999];

    /// <summary>Texts with the names of the entries.</summary>
    readonly int[] CasinoAdmissionLimitTextID = [2021017, 2021018, 2021050];

    readonly string[] CasinoStageIDText = ["CasinoSlot", "CasinoPoker", "CasinoPrize"];

    static readonly int[] casinoStages = [(int)CasinoGameType.Slot, (int)CasinoGameType.Poker, (int)CasinoGameType.Exchange];
    static readonly int[] casinoCampaignFlags = [800009930, 800009931, 800009960];
    static readonly int[] casinoCampaignTexts = [2021051, 2021052, 2021080];

    public string GetCasinoStageName(int _stageID) =>
        Tables.GetText(_stageID == (int)CasinoGameType.WorldMap ? 2021216 : OfCasino(_stageID, CasinoAdmissionLimitTextID));

    /// <summary>Whether a campaign runs, and the text that tells of it.</summary>
    public bool CheckInSessionCasinoCampain(out int text, int StageID)
    {
        var isDay = (CasinoGameType)StageID switch
        {
            CasinoGameType.Slot => Run.HasLuckyReels,
            CasinoGameType.Poker => Run.HasLuckyCards,
            CasinoGameType.Exchange => Run.HasNewPrizes,
            _ => false,
        };
        var runs = isDay || OfCasino(StageID, casinoCampaignFlags) is > 0 and var flag && NumbersInText.Parse(Tables.GetText(flag)) == 1;
        text = runs ? OfCasino(StageID, casinoCampaignTexts) : 0;
        return runs;
    }

    /// <summary>Whether an entry is open (1) and its name in the menu; the list is the parameter of the dialog that says that it is closed.</summary>
    public JsonList CasinoAdmissionLimitCheck(int stageID, out int flg, out string stage)
    {
        var entry = Math.Max(Array.IndexOf(casinoStages, stageID), 0);
        flg = NumbersInText.Parse(Tables.GetText(CasinoAdmissionLimitCheckID[entry]));
        stage = CasinoStageIDText[entry];
        return [Tables.GetText(CasinoAdmissionLimitTextID[entry])];
    }

    static int OfCasino(int stage, int[] values) => Array.IndexOf(casinoStages, stage) is >= 0 and var entry ? values[entry] : 0;
}
