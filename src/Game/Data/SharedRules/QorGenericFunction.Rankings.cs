namespace Vantoria.Game.Data.SharedRules;

// The grades of a ranking that shows each player's percentile.
public partial class QorGenericFunction
{
    /// <summary>Grades from best to worst: end of the sprite names, sprite of the plus or minus, column with the grade's threshold.</summary>
    readonly string[,] LimitRankPercnetIDTable =
    {
        { "_ranking_s", "ic_ranking_plus", "rank_1" },
        { "_ranking_s", "", "rank_2" },
        { "_ranking_s", "ic_ranking_minus", "rank_3" },
        { "_ranking_a", "ic_ranking_plus", "rank_4" },
        { "_ranking_a", "", "rank_5" },
        { "_ranking_a", "ic_ranking_minus", "rank_6" },
        { "_ranking_b", "ic_ranking_plus", "rank_7" },
        { "_ranking_b", "", "rank_8" },
        { "_ranking_b", "ic_ranking_minus", "rank_9" },
        { "_ranking_c", "ic_ranking_plus", "rank_10" },
        { "_ranking_c", "", "rank_11" },
        { "_ranking_c", "ic_ranking_minus", "rank_12" },
        { "_ranking_d", "ic_ranking_plus", "rank_13" },
        { "_ranking_d", "", "rank_14" },
        { "_ranking_d", "ic_ranking_minus", "rank_15" },
        { "_ranking_e", "ic_ranking_plus", "rank_16" },
        { "_ranking_e", "", "rank_17" },
        { "_ranking_e", "ic_ranking_minus", "rank_18" },
        { "_ranking_f", "ic_ranking_plus", "rank_19" },
        { "_ranking_f", "", "rank_20" },
        { "_ranking_f", "ic_ranking_minus", "rank_21" },
        { "_ranking_g", "", "rank_22" },
    };

    public string GetRankingIDTxt(int index, int num) => LimitRankPercnetIDTable[index, num];

    /// <summary>The first grade whose threshold the percentile does not pass, else the last.</summary>
    public int GetRankingIDIndex(int myPercent)
    {
        var last = LimitRankPercnetIDTable.GetLength(0) - 1;
        for (var grade = 0; grade < last; grade++)
            if (Tables.GetIntFromLabel("limit_rank_percnet_datas", Run.RankingPercnetDataIndex, LimitRankPercnetIDTable[grade, 2]) >= myPercent)
                return grade;
        return last;
    }
}
