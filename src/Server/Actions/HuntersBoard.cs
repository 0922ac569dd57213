using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// Hunts: the player chooses one of several enemies. A win sets the hunt level to that of the beaten enemy, and a defeat costs a part of it.
/// </summary>
internal sealed class HuntersBoard(Realm realm)
{
    const int Candidates = 10, Offered = 3, BandsOfStage = 1000;
    const int LowestLevel = 25, HighestLevel = 999;
    const float OfWhole = 10_000;

    Table Foes => realm.World["mst_subjugation_enemys"];

    public bool Has(int stage) => Foes.Has(stage * Candidates);

    public void Write(JsonObject record, int stage, StageRecord played)
    {
        if (Has(stage))
            (record["sulv"], record["sunum"], record["subest"]) = (LevelOf(played), played.HuntWins, played.BestHunt);
    }

    /// <summary>Removes planned enemies that weren't chosen, with their drops. Returns the level of the chosen one, 0 without a hunt.</summary>
    public int Fought(Request request, Battle battle, StageRecord played)
    {
        if (!Has(battle.Stage))
            return 0;
        var fought = request.ScrambledInts("sei");
        var sheet = Enumerable.Range(battle.Stage * Candidates, Candidates).Select(id => Foes[id])
            .FirstOrDefault(foe => foe.Exists && foe.List("enemyid_{0}").SequenceEqual(fought));
        if (!sheet.Exists)
            throw new Refused(Code.BattleReport);
        var places = sheet.List("enemypos_{0}").ToList();
        foreach (var wave in battle.Waves)
            wave.Foes.RemoveAll(foe => !places.Contains(foe.Place + 1));
        // The chosen one had come to the place of whoever was planned there.
        foreach (var foe in battle.Waves.SelectMany(wave => wave.Foes))
            foe.Enemy = fought[places.IndexOf(foe.Place + 1)];
        var level = request.ScrambledInt("sel");
        var (low, high) = LevelsAround(battle.Stage, played);
        return level >= low && level <= high ? level : throw new Refused(Code.BattleReport);
    }

    public static void Win(int level, StageRecord played)
    {
        if (level == 0)
            return;
        played.HuntLevel = level;
        played.HuntWins++;
        played.BestHunt = Math.Max(played.BestHunt, level);
    }

    public void Lose(Request request, int stage, StageRecord played)
    {
        if (!Has(stage))
            return;
        var (low, high) = LevelsAround(stage, played);
        var foe = Math.Clamp(request.Has("sel") ? request.ScrambledInt("sel") : low, low, high);
        played.HuntLevel = Math.Max(LevelOf(played) - Share(foe, BandOf(stage, played).Int("lose")), LowestLevel);
    }

    static int LevelOf(StageRecord played) => Math.Max(played.HuntLevel, LowestLevel);

    /// <summary>The lowest and the highest level that can have been offered.</summary>
    (int Low, int High) LevelsAround(int stage, StageRecord played)
    {
        var band = BandOf(stage, played);
        var places = Enumerable.Range(1, Offered);
        return (Bounded(places.Min(i => Share(LevelOf(played), band.Int($"down_{i}")))),
            Bounded(places.Max(i => Share(LevelOf(played), band.Int($"up_{i}")))));

        static int Bounded(int level) => Math.Clamp(level, LowestLevel, HighestLevel);
    }

    Row BandOf(int stage, StageRecord played) => realm.World["mst_subjugation_enemylvs"].Rows
        .FirstOrDefault(band => band.Int("id") / BandsOfStage == stage && band.Int("minlv") <= LevelOf(played)
            && band.Int("maxlv") >= LevelOf(played));

    /// <summary>Rounds as the client does.</summary>
    static int Share(int level, int rate) => (int)MathF.Round(rate / OfWhole * level, MidpointRounding.AwayFromZero);
}
