namespace Vantoria.Game.Core;

/// <summary>The player's progress in one stage.</summary>
public class StageStatusStr
{
    public int StageID;
    public int Clear;
    public int OpenRank;
    public bool Open;

    /// <summary>For each rank three values, one for each mission; not 0 when achieved.</summary>
    public List<List<int>> Mission = [];

    /// <summary>Percent.</summary>
    public int RatioCoin;

    /// <summary>Percent by which the entry is cheaper.</summary>
    public int RatioEnt;

    public int HighScore;
    public int ClearPercent;
    public string EndTime = "";
    public int SubjugationLevel;
    public int SubjugationCount;

    /// <summary>Highest level of a hunted enemy that the player has beaten.</summary>
    public int BestHunt;

    public int GroupType;
    public int EventType;
    public int TimeLimit;
    public int EventPlaytime;
    public int SecondTime;

    /// <summary>Coins that open the stage.</summary>
    public int NeedCoin;

    /// <summary>Coins that the player pays to open the stage.</summary>
    public int PurchaseNeedCoin;

    public int TimeLimitedStageFlag;
}
