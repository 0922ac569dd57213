/*
 * Builds the form members a test sends for a battle: `Entry` asks for a plan, and `Won` turns the
 * reply to it into the report of a full win. `Won` copies tokens and counts out of the plan, so a
 * reply without "battle_planning" makes it throw.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>Reports of the game about a battle.</summary>
internal static class Reports
{
    public static Dictionary<string, string> Entry(int stage, int rank) => new()
    {
        ["battle_type"] = "0", ["stage_id"] = $"{stage}", ["stage_rank"] = $"{rank}", ["friend_cd"] = "0", ["weekday"] = "-1", ["~ratio_ent"] = "0",
        ["~ratio_coin"] = "100", ["~hji"] = "0",
    };

    /// <summary>Everything taken, all missions done.</summary>
    public static Dictionary<string, string> Won(JsonObject plan)
    {
        var battle = plan["battle_planning"]!;
        return new()
        {
            ["otr_token"] = $"{battle["otr_token"] ?? 0}",
            ["token"] = $"{battle["token"]}", ["~total_damage"] = "5000", ["~small_coin"] = $"{Coins(plan, 1)}",
            ["~big_coin"] = $"{Coins(plan, 2)}", ["missions"] = "1,1,1",
            ["~retry"] = "0", ["~zubo"] = "7", ["ex"] = $"{battle["ex"]}", ["~gets"] = "0", ["~dis"] = "0", ["~con"] = "0",
            ["~t_con"] = "0", ["~tiara"] = "0",
            ["clear_wave"] = $"{battle["stage_exp"]!.AsArray().Count}", ["~useticket"] = "0", ["~t_bet"] = "0", ["ep"] = "[0,0,0,0]",
            ["battle_type"] = "0", ["~untn"] = "0", ["wave"] = "1",
        };
    }

    /// <summary>
    /// "coin_pops" holds one array of coin kinds for each wave, so [[1,2],[1]] gives 2 for kind 1
    /// and 1 for kind 2.
    /// </summary>
    public static int Coins(JsonObject plan, int kind) =>
        plan["battle_planning"]!["coin_pops"]!.AsArray().Sum(wave => wave!.AsArray().Count(coin => (int)coin! == kind));
}
