namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>Information about the chosen stage before a battle: results of friends, and temporary bonuses.</summary>
public abstract class StageInfoWindow : RoomWindow
{
    /// <summary>Texts for the source of a bonus, and for its kind.</summary>
    const int CategoryText = 4000004, PowerText = 4000000;

    /// <summary>Percent.</summary>
    const int Usual = 100;

    /// <summary>All others together: they are told without a name, also where there is nothing more.</summary>
    const int Everything = 0;

    /// <summary>By <see cref="POWER_TYPE"/>.</summary>
    static readonly string[] rates = ["coin_rate", "exp_rate", "itemdrop_rate", "damage_rate"];

    public QorStageSelect StageSelect;
    public Label StageName;
    public RowList RankingList, BonusList;

    List<JsonTable> rankers = [];
    readonly List<string> bonuses = [];

    public enum POWER_TYPE
    {
        COIN = 0,
        EXP = 1,
        ITEMDROP = 2,
        DAMAGE = 3,
    }

    protected static int StageID => Run.SelectStageID;

    protected override void CreationStep()
    {
        base.CreationStep();
        RankingList.Make = place =>
        {
            var row = RankingList.Take<QorRanker>();
            row.SetFriendRanking(rankers[place]);
            return row;
        };
        BonusList.Make = place =>
        {
            var row = BonusList.Take<QorPowerLabel>();
            row.PowerLabel.Text = bonuses[place];
            return row;
        };
    }

    public void Init()
    {
        if (!Open())
            return;
        StageName.Text = Rules.StageName(StageID);
        CreateFriendRanking();
        CreateBonusPower();
        Fill();
    }

    protected abstract void Fill();

    /// <summary>Closes the window for the choice of helpers, or for the rank's price.</summary>
    protected void StartRank(int rank)
    {
        if (!CanTap)
            return;
        Close();
        StageSelect.TapStageStartButton("LevelBase" + rank);
    }

    void CreateFriendRanking()
    {
        rankers = [.. Run.StageRanking?.Tables() ?? []];
        RankingList.Show(rankers.Count, fromTop: true);
    }

    void CreateBonusPower()
    {
        bonuses.Clear();
        foreach (var bonus in Run.BonusPowerList?.Tables() ?? [])
        {
            var category = bonus.Int("category");
            foreach (var type in Enum.GetValues<POWER_TYPE>())
                if (bonus.Int(rates[(int)type], Usual) is var rate && (rate > Usual || category == Everything))
                    bonuses.Add(CreateBonusPowerText(category, type, rate));
        }
        BonusList.Show(bonuses.Count, fromTop: true);
    }

    static string CreateBonusPowerText(int category, POWER_TYPE type, int rate) =>
        Tables.GetText(CategoryText + category) + MissionText.Put(Tables.GetText(PowerText + (int)type), rate / (float)Usual);
}
