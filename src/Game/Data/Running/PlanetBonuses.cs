namespace Vantoria.Game.Data.Running;

/// <summary>The planets' honey chambers and helpers, as the server has said last.</summary>
internal sealed class PlanetBonuses
{
    readonly Dictionary<int, QorSSSBonusStageInfoClass> chambers = [];

    /// <summary>By planet.</summary>
    readonly Dictionary<int, QorSSSFriendBonusInfoClass> helpers = [];

    /// <summary>Chambers that are open, as the list of stages says: it comes before anybody asks for one of them.</summary>
    readonly HashSet<int> open = [];

    /// <summary>Chambers whose sleepers the player has seen waking up.</summary>
    public HashSet<int> Awake { get; } = [];

    /// <summary>Null while the server wasn't asked.</summary>
    public QorSSSBonusStageInfoClass? ChamberOf(int stage) => chambers.GetValueOrDefault(stage);

    /// <summary>Those of the planet where the stage lies.</summary>
    public QorSSSFriendBonusInfoClass? HelpersAt(int stage) => helpers.GetValueOrDefault(stage / 1000);

    public bool IsOpen(int stage) => open.Contains(stage);

    /// <summary>What the reply leaves out stays.</summary>
    public void TakeChamber(JsonTable reply)
    {
        if (!reply.ContainsKey("stage_id"))
            return;

        var stage = reply.Int("stage_id");
        var chamber = chambers.TryGetValue(stage, out var known) ? known : chambers[stage] = new();
        chamber.stage_id = stage;
        reply.Read("onsn", ref chamber.open_need_sweets_num);
        reply.Read("nsn", ref chamber.now_sweets_num);
        reply.Read("rrt", ref chamber.release_remaining_time);
        reply.Read("trc", ref chamber.total_release_count);
        reply.Read("crt", ref chamber.closed_remaining_time);
        reply.Read("rcn", ref chamber.remaining_challenges_num);
        chamber.get_time = Clock.Unix;
    }

    public void TakeHelpers(JsonTable reply)
    {
        if (!reply.ContainsKey("pid"))
            return;

        var planet = reply.Int("pid");
        var bonus = helpers.TryGetValue(planet, out var known) ? known : helpers[planet] = new();
        bonus.planet_id = planet;
        reply.Read("bfc", ref bonus.bonus_friend_count);
        bonus.get_time = Clock.Unix;
    }

    /// <param name="stage">A row of the list of stages.</param>
    public void TakeStage(JsonTable stage)
    {
        if (stage.GetValueOrDefault("bsopchk")?.ToString() == "1")
            open.Add(stage.Int("stage_id"));
        else
            open.Remove(stage.Int("stage_id"));
    }

    /// <summary>A battle changes them: the planet has to ask again, and shows the old ones until then.</summary>
    public void Outdate()
    {
        foreach (var chamber in chambers.Values)
            chamber.get_time = 0;
        foreach (var bonus in helpers.Values)
            bonus.get_time = 0;
    }
}
