using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// Battles that may end before all enemies are defeated: only taken drops count, and a treasure ship keeps its damage until it sinks.
/// </summary>
internal static class Raids
{
    /// <summary>Members of an enemy's state, all scrambled. A missing one means that the enemy is fresh.</summary>
    static readonly string[] wounds = ["now_hp", "now_parts1_hp", "now_parts2_hp", "now_parts3_hp", "now_revive_hp_count", "now_drop_count"];

    const int HitPoints = 0, DropsReleased = 5;

    public static bool HasSecondToken(BattleKind kind) => kind is BattleKind.Hunt or BattleKind.DamageTrial;

    /// <summary>
    /// Restores the ship of an earlier battle with its damage and its drops. Additional finds of the party are planned afterwards, for the present
    /// one.
    /// </summary>
    public static void Resume(Player player, Battle battle)
    {
        if (battle.Type != BattleKind.Hunt || !player.Hunted.TryGetValue(battle.Stage, out var waves))
            return;
        foreach (var (wave, before) in battle.Waves.Zip(waves))
            foreach (var foe in wave.Foes)
                if (before.Foes.Find(old => (old.Place, old.Enemy) == (foe.Place, foe.Enemy)) is { } old)
                {
                    foe.Wounds = old.Wounds;
                    old.Drops.AsSpan(0, Math.Min(foe.HpDrops + foe.DeathDrops, old.HpDrops + old.DeathDrops)).CopyTo(foe.Drops);
                }
    }

    /// <summary>Drops of an enemy that the player has: all, or as many as the report counts, which goes by put points, wave after wave.</summary>
    public static IEnumerable<int> Taken(Request request, Battle battle, Wave wave, Foe foe)
    {
        var counts = request.ScrambledInts("gets");
        // Where thieves are about, ordinary battles count, too.
        if (counts.Count <= 1 && battle.Type is not (BattleKind.TreasureShip or BattleKind.RunawayShip or BattleKind.Hunt
            or BattleKind.DamageTrial or BattleKind.FallingTower))
            return foe.Drops;
        var place = battle.Waves.IndexOf(wave) * BattlePlans.PutPoints + foe.Place;
        return place < counts.Count ? foe.Drops.Skip((int)(foe.Wounds.ElementAtOrDefault(DropsReleased))).Take(counts[place]) : [];
    }

    /// <summary>A hunted enemy keeps the damage that the report tells.</summary>
    public static void Wound(Request request, Battle battle)
    {
        if (battle.Type != BattleKind.Hunt)
            return;
        var counts = request.ScrambledInts("gets");
        var released = battle.Waves[0].Foes.ConvertAll(foe =>
            Math.Min(foe.Wounds.ElementAtOrDefault(DropsReleased) + Math.Max(counts.ElementAtOrDefault(foe.Place), 0), foe.Drops.Length));
        if (request.Has("uprep_infos"))
            foreach (var (wave, states) in battle.Waves.Zip(Array(request.Json("uprep_infos"))))
                foreach (var state in Array(states))
                    FoeOf(wave, state)?.Wounds = [.. wounds.Select(name => Read(request, state, name))];

        // Drops that were taken stay taken, whatever the report says.
        foreach (var (foe, taken) in battle.Waves[0].Foes.Zip(released))
            if (foe.Wounds.Length > DropsReleased)
                foe.Wounds[DropsReleased] = Math.Max(foe.Wounds[DropsReleased], taken);
    }

    /// <summary>A lost chase is reported like a won one.</summary>
    public static bool GotAway(Battle battle) =>
        battle.Type == BattleKind.Hunt && battle.Waves.SelectMany(wave => wave.Foes).Any(foe => foe.Wounds.ElementAtOrDefault(HitPoints) > 0);

    public static void Remember(Player player, Battle battle)
    {
        if (battle.Type != BattleKind.Hunt)
            return;
        if (GotAway(battle))
            player.Hunted[battle.Stage] = battle.Waves;
        else
            player.Hunted.Remove(battle.Stage);
    }

    public static void Write(Request request, Foe foe, JsonObject record)
    {
        foreach (var (name, value) in wounds.Zip(foe.Wounds))
            record[name] = request.Scramble(value);
    }

    static Foe? FoeOf(Wave wave, JsonElement state) =>
        state.TryGetProperty("pop_id", out var id) && id.TryGetInt32(out var place) ? wave.Foes.Find(foe => foe.Place == place) : null;

    static JsonElement.ArrayEnumerator Array(JsonElement list) =>
        list.ValueKind == JsonValueKind.Array ? list.EnumerateArray() : throw new Refused(Code.Checksum);

    static long Read(Request request, JsonElement state, string name) =>
        state.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.String
        && long.TryParse(request.Unscramble(value.GetString()!), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new Refused(Code.Checksum);
}
