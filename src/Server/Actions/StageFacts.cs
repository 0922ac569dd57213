using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Information about a stage before a battle: its missions, and its temporary bonuses.</summary>
internal sealed class StageFacts(Realm realm)
{
    const int StagesOfArea = 100;

    /// <summary>Percent.</summary>
    const int Usual = 100;

    readonly ExperienceBonus experienceBonus = new(realm.World);
    readonly StageGifts gifts = new(realm);
    readonly People people = new(realm);

    /// <summary>Where a bonus comes from, numbered as the client's texts.</summary>
    enum Source
    {
        Everything = 0,
        Rush = 1,
        Party = 2,
    }

    public JsonObject Of(Request request, Player player)
    {
        var stage = request.Int("area") * StagesOfArea + request.Int("stage");
        var (coins, drops) = gifts.Rush(stage);
        // Weapons, clothes and the rest learn at different speeds: so much they all gain.
        var experience = experienceBonus.Of(player, (BattleKind)request.IntOr("stage_type", 0),
            new(realm.World, player, stage, people.Of(player), null)).Min();
        var (missions, values) = BattlePlans.MissionsOf(realm.World, stage);
        return new()
        {
            ["bonus_power"] = new JsonArray(
                Bonus(Source.Everything, coins * Usual, experience, drops * Usual),
                Bonus(Source.Rush, coins * Usual, Usual, drops * Usual),
                Bonus(Source.Party, Usual, experience, Usual)),
            ["missions"] = Records.List(missions),
            ["mission_values"] = Records.List(values),
        };
    }

    static JsonObject Bonus(Source source, int coins, int experience, int drops) => new()
    {
        ["category"] = (int)source,
        ["coin_rate"] = coins,
        ["exp_rate"] = experience,
        ["itemdrop_rate"] = drops,
        ["damage_rate"] = Usual,
    };
}
