using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Screens.StageMap;

namespace Vantoria.Content.Preview.Promises;

/// <summary>What only a battle can prove of a stage's announcements: its missions and feats, and the rules by which one fights there.</summary>
internal sealed class FoughtPromises(string outFolder, StageDesk desk, StageDef stage)
{
    /// <summary>
    /// Battles until something counts as impossible; until somebody who has everything takes over; and by how many levels the party grows from one to
    /// the next.
    /// </summary>
    const int Most = 8, Usual = 3, Step = 12;

    readonly int id = stage.Id;

    /// <summary>By the wave, the kicks that cleared it at the first rank that needed them. What isn't there at that one isn't at a higher one either.</summary>
    (float Pull, float Degrees, string? Thrower)?[]? solved;

    EventDef? Visit => Array.Find(Stages.Events, visitor => visitor.Stage == stage);

    public IEnumerable<Promise> Play()
    {
        foreach (var rank in desk.RanksOf(stage))
            foreach (var promise in AtRank(rank))
                yield return promise;
    }

    Promise Told(string words, string seen, bool isKept) => Promise.Played(stage.Name.En, words, seen, isKept);

    IEnumerable<Promise> AtRank(int rank)
    {
        List<Goal> goals = [.. Missions(), .. Vault(), .. Honey(rank)];
        var bouts = new List<(BoutResult Result, BattleFacts Facts)>();
        // Nobody can train a party that is lent, and a planet pays for being neither too weak nor too strong.
        var (level, isLent, isPlanet) = (Visit?.Lent?.Level ?? BattleGround.LevelFor(id, rank), Visit?.Lent != null, desk.World.PlanetOf(id).Exists);
        do
        {
            var facts = new BattleFacts();
            var own = goals.Find(goal => goal.Level > 0 && goal.Met == null)?.Level
                ?? Math.Min(level + (isLent ? 0 : bouts.Count * Step), Growth.TopLevel);
            // Nobody gets to a planet with everything here, so this party only has the strength.
            var isStrong = isPlanet && bouts.Count >= Usual && goals.TrueForAll(goal => goal.Level == 0 || goal.Met != null);
            var result = new Bout(outFolder, id, own, Sparring.Good, bouts.Count + 1)
            {
                Rank = rank, Seen = facts.See, IsStrong = isStrong, IsAttentive = IsAttentive(bouts.Count),
            }.Play();
            bouts.Add((result, facts));
            Judge(goals, result, facts);
        }
        while (goals.Exists(goal => goal.Met == null) && bouts.Count < (isLent || isPlanet ? Most : Usual));
        if (goals.Exists(goal => goal.Met == null) && !isLent && !isPlanet)
            PlayWithEverything(goals, rank);
        if (goals.Exists(goal => goal.Met == null && goal.Kicks > 0))
            Solve(goals, rank);

        foreach (var goal in goals)
        {
            var seen = (goal.Met ?? "never met") + (goal.Missed is { } missed ? $"; not when {missed}" : "");
            // A person may find what no single kick of the first companion does.
            yield return new(stage.Name.En, $"Rank {rank}, {goal.Words}", seen,
                goal.Met != null ? PromiseEnd.Kept : goal.Kicks > 0 ? PromiseEnd.NotPlayed : PromiseEnd.Broken);
        }
        foreach (var rule in Rules(rank, [.. bouts.Select(bout => bout.Facts)], bouts.Exists(bout => bout.Result.IsWon)))
            yield return rule;
    }

    /// <summary>Whoever looks for coins may need more kicks: every other battle is for those who don't.</summary>
    static bool IsAttentive(int battle) => battle % 2 == 0;

    static void Judge(List<Goal> goals, BoutResult result, BattleFacts facts)
    {
        foreach (var goal in goals)
            if (result.IsWon && goal.IsMet(result, facts))
                goal.Met ??= $"met with {result.Shots} kicks at level {result.Level}";
            else
                goal.Missed ??= $"{result.Word} with {result.Shots} kicks at level {result.Level}";
    }

    /// <summary>Seeks a single kick for each wave of a puzzle. Waves without one count as two.</summary>
    void Solve(List<Goal> goals, int rank)
    {
        var found = Enumerable.Range(1, stage.Waves.Length).Select(wave => solved == null ? OneKick.For(outFolder, id, rank, wave)
            : solved[wave - 1] is { } known && OneKick.Clears(outFolder, id, rank, wave, known) ? known : null).ToArray();
        solved ??= found;
        var kicks = found.Sum(kick => kick == null ? 2 : 1);
        foreach (var goal in goals.Where(goal => goal.Met == null && goal.Kicks >= kicks))
            goal.Met = $"met with {string.Join(", ", found.Select(kick => kick is var (pull, degrees, _) ? $"{pull:0%} at {degrees}°" : "two kicks"))}";
    }

    /// <summary>As somebody who owns and has mastered all there is, on a server of his own.</summary>
    void PlayWithEverything(List<Goal> goals, int rank)
    {
        desk.Come(stage, rank);
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        using var game = new RoadGame(outFolder, id, isRich: true, desk.Now);
        game.BeginRich();
        BoardClimb.GetReady(game, stage);
        for (var battle = 0; battle < Most && goals.Exists(goal => goal.Met == null); battle++)
        {
            // Some are open only once a day.
            desk.Open(game, stage, battle);
            var marksman = new Marksman(Wayfarer.Aim, battle) { IsAttentive = IsAttentive(battle) };
            var (isWon, health, _, stars, _) = RoadBattle.Play(game, id, rank, marksman);
            Judge(goals, new(id, User.GetLevel(), true, isWon, marksman.Shots, health, 0, stars, [], 0, 0), new());
        }
    }

    /// <summary>Something to be done in a battle.</summary>
    /// <param name="Level">Of the only party that can do it; 0 for any.</param>
    /// <param name="Kicks">With which a puzzle is to be solved; 0 for others.</param>
    sealed record Goal(string Words, Func<BoutResult, BattleFacts, bool> IsMet, int Level = 0, int Kicks = 0)
    {
        public string? Met { get; set; }
        public string? Missed { get; set; }
    }

    IEnumerable<Goal> Missions()
    {
        var first = desk.World["stagelvs"][id * 100 + 1];
        for (var i = 0; i < 3; i++)
        {
            var (place, mission, asked) = (i, first.Int($"mission_0{i + 1}"), first.Int($"mission_value_0{i + 1}"));
            if (mission > 0)
                yield return new(desk.TextOf(desk.World["missions"][mission].Int("text_id")).Replace("%d", $"{asked}"),
                    (result, _) => result.Missions[place]);
        }
    }

    /// <summary>Behind the cargo of a ship.</summary>
    IEnumerable<Goal> Vault()
    {
        const int words = 2095893;
        if (desk.World["stagelvs"][id * 100 + stage.Waves.Length].Int("pay_ticket_num") > 0)
            yield return new(desk.TextOf(words), (_, facts) => facts.IsVaultOpen);
    }

    /// <summary>More honey on a planet.</summary>
    IEnumerable<Goal> Honey(int rank)
    {
        const int kicksText = 2003043, powerText = 2003040, most = 6;
        var gain = desk.World["mst_frontier_stagedatas"][id * 100 + rank];
        for (var i = 1; i <= most; i++)
            if (gain.Int($"puzzle_bonus_{i}") is > 0 and var percent && i is var kicks)
                yield return new(desk.TextOf(kicksText).Replace("%d0", $"{kicks}").Replace("%d1", $"{percent}"),
                    (_, facts) => facts.Kicks <= kicks, Kicks: kicks);
        foreach (var (i, feat) in gain.List("tec_terms_{0}").Index())
            yield return new(desk.TextOf(desk.World["tec_terms_datas"][feat].Int("text_id")), (_, facts) => facts.Feats[i] > 0);
        if (gain.Int("pow_bonus") > 0)
        {
            desk.Come(stage, rank);
            desk.Grow(gain.Int("atk_max") + 1);
            var level = desk.Player.Level - 1;
            yield return new(desk.TextOf(powerText).Replace("%d", $"{gain.Int("atk_min")} to {gain.Int("atk_max")}"),
                (result, _) => result.Level <= level, level);
        }
    }

    IEnumerable<Promise> Rules(int rank, BattleFacts[] seen, bool isWon)
    {
        var (row, kites, first) = (desk.World.Stages[id], desk.World["worldmap_event_buff_datas"][id * 100 + 1], seen[0]);
        if (kites.Int("technical_1") > 0)
            yield return Told(Kite(WorldMapEventBuffLargeCategory.technical_1, rank), Damage(), first.Attributes is (>= 2, < 1));
        if (kites.Int("element_1") > 0)
            yield return Told(Kite(WorldMapEventBuffLargeCategory.element_1, rank), Damage(), first.Attributes is ( > 1, < 1));
        if (kites.Int("kick_wait") > 0)
            yield return Told(Kite(WorldMapEventBuffLargeCategory.zubo_wait, rank), $"rests for {first.LongestRest} turns",
                first.LongestRest == row.Int("forbid_shot_count"));
        if (kites.Int("Limit_party") > 0 && desk.World["mst_fixed_deck_stage_datas"][id] is var lent)
        {
            (int, int)[] promised = [.. lent.List("chara_{0}_id").Select((job, i) => (job, lent.Int($"chara_{i + 1}_lv")))];
            yield return Told(Kite(WorldMapEventBuffLargeCategory.Limit_party, rank),
                $"{string.Join(", ", first.Members.Select(member => $"{desk.NameOf(member.Job)} {member.Level}"))}; won: {isWon}",
                isWon && first.Members.Order().SequenceEqual(promised.Order()));
        }
        if (rank > 5 && row.Int("open_rank6_text") is > 0 and var opens && StayDown($"{desk.TextOf(opens)} (rank {rank})", seen) is { } isHard)
            yield return isHard;
        if (row.Int("event_stage_text") is > 0 and var text && !BookedPromises.HasRule(desk, id))
            yield return OwnRule($"{desk.TextOf(text)} (rank {rank})", seen);

        string Damage() => $"{first.Attributes.Strong:0.##} times as much and {first.Attributes.Weak:0.##} times";
    }

    /// <returns>Null when nobody has fallen.</returns>
    Promise? StayDown(string words, BattleFacts[] seen) => Array.Find(seen, facts => facts.Fallen > 0) is { } hard
        ? Told(words, $"{hard.Fallen} fell, {hard.CameBack} came back", hard.CameBack == 0) : null;

    /// <summary>Lines whose rule no table of the server knows.</summary>
    Promise OwnRule(string words, BattleFacts[] seen)
    {
        const int presentsStage = 800002088;
        var first = seen[0];
        if (desk.World.Setting(presentsStage) == id)
            return Told(words, $"{first.FoesFallen} fell, {first.Presents} presents opened",
                first.Presents > 0 && first.Presents == first.FoesFallen);
        if (Visit is { StayDown: true } && StayDown(words, seen) is { } stays)
            return stays;
        return stage.Type == BattleStageType.Lupin
            ? Told(words, $"the bag was the player's in {seen.Count(facts => facts.IsBagTaken)} of {seen.Length} battles",
                seen.Any(facts => facts.IsBagTaken))
            : new(stage.Name.En, words, "nobody plays this rule", PromiseEnd.NotPlayed);
    }

    string Kite(WorldMapEventBuffLargeCategory kite, int rank) =>
        $"{desk.TextOf(QorEventBuffExplanation.ExplanationTextNO[(int)kite])} (rank {rank})";
}
