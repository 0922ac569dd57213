using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// What the time between two kicks consists of: from letting go until the next companion can be pulled. It is what a player waits, blows that stop the
/// world included; a busy machine doesn't change it.
/// </summary>
internal sealed class KickTimes
{
    const int Rounds = 6;

    /// <summary>Units per second. Whoever moves slower only breathes.</summary>
    const float Still = .4f;

    /// <summary>Seconds in which somebody strikes out, and in which a number is read.</summary>
    const float Swing = .6f, Read = .35f;

    readonly List<Kick> kicks = [];

    /// <summary>Seconds from the last blow of a wave to the first aim of the next one.</summary>
    readonly List<float> ways = [];

    readonly Dictionary<int, (Vector3 Place, float Health)> known = [];
    Kick? kick;
    float lastFrame, lastBlow, lastMove;
    float? left;
    Vector3 eye;

    enum Part
    {
        RunUp, Flight, Skill, Steps, Blows, Foes, Rest
    }

    /// <param name="words">Stages, and "told".</param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        screen.WriteLine("""
            Seconds from letting go to the next aim; then what they consist of on average: the run-up to the kick, flight and skill of the one who is kicked,
            steps and blows of friends, blows of foes, all else; how long there is nothing to see, in all and at most; and the way to the next wave.
            stage kicks  median longest |  run flight  skill  steps  blows   foes   else | nothing at most |  wave
            """);
        foreach (var stage in words.Where(Sparring.IsStage).SelectMany(Sparring.Chosen))
        {
            var times = new KickTimes();
            // The log of the battles would interrupt the table.
            Console.SetOut(TextWriter.Null);
            for (var round = 1; round <= Rounds; round++)
                times.Watch(outFolder, stage, round);
            Console.SetOut(screen);
            times.Tell(stage, words.Contains("told"));
        }
        return 0;
    }

    void Watch(string outFolder, StageDef stage, int round)
    {
        (kick, left) = (null, null);
        var level = Stages.All.Contains(stage) ? BattleGround.ArrivalAt(stage) : BattleGround.LevelFor(stage.Id);
        new Bout(outFolder, stage.Id, level, Hand.All[1].Spread, round) { IsOnTheRoad = true, Seen = Note }.Play();
    }

    void Note(QorBattleManager battle)
    {
        // The hand that pulls lets frames pass by itself.
        var step = MathF.Min(Time.RealNow - lastFrame, Time.MaxFrame);
        lastFrame = Time.RealNow;
        var thrown = battle.nowShotPlayer.Alive()?.nowMode ?? CharaMode.None;
        if (battle.battleState != QorBattleManager.BattleState.Battle)
        {
            if (kick != null)
                left = Time.RealNow;
            kick = null;
        }
        else if (thrown is CharaMode.Set or CharaMode.Pull)
        {
            if (kick != null)
                kicks.Add(kick);
            if (left is { } since)
                ways.Add(Time.RealNow - since);
            (kick, left) = (null, null);
        }
        else if (kick != null || thrown is CharaMode.ShotWait or CharaMode.Shot)
            Count(battle, kick ??= new(), PartOf(battle, thrown), step);
    }

    void Count(QorBattleManager battle, Kick kick, Part part, float step)
    {
        kick.Parts[(int)part] += step;
        if (IsMoving(battle, step) || part is Part.RunUp or Part.Flight)
            lastMove = Time.Now;
        else
            (kick.Dull, kick.Dullest) = (kick.Dull + step, MathF.Max(kick.Dullest, Time.Now - lastMove));
    }

    static Part PartOf(QorBattleManager battle, CharaMode thrown)
    {
        return thrown switch
        {
            CharaMode.ShotWait => Part.RunUp,
            CharaMode.Shot => Part.Flight,
            CharaMode.HitSkill or CharaMode.TapSkill => Part.Skill,
            _ => IsAny(battle.playerUnits, CharaMode.SecondSkill) ? Part.Blows
                : IsAny(battle.playerUnits, CharaMode.FrontBackStep) ? Part.Steps
                : IsAny(battle.enemyUnits, CharaMode.SecondSkill) ? Part.Foes : Part.Rest,
        };

        static bool IsAny(List<QorBattleController2> units, CharaMode mode) => units.Exists(unit => unit.Alive()?.nowMode == mode);
    }

    /// <summary>Somebody moves, strikes out or is hurt, or the picture itself moves.</summary>
    bool IsMoving(QorBattleManager battle, float step)
    {
        var isMoving = false;
        foreach (var unit in battle.playerUnits.Concat(battle.enemyUnits).Concat(battle.gimmickUnits))
        {
            if (unit.Alive() == null)
                continue;
            var now = (Place: unit.Transform.Position, Health: unit.hpPower);
            var before = known.GetValueOrDefault(unit.GetID(), now);
            known[unit.GetID()] = now;
            isMoving |= Vector3.Distance(now.Place, before.Place) > Still * step
                || (unit.nowMode.IsStriking() || unit.nowMode == CharaMode.HitSkill) && Time.Now < unit.modeStartTime + Swing
                // Great foes take longer, and what they throw falls until then.
                || unit.nowMode.IsStriking() && unit.IsSkillInterval();
            if (now.Health != before.Health)
                lastBlow = Time.Now;
        }
        var camera = battle.battleCameraScr.GetCamera().Transform.Position;
        isMoving |= Vector3.Distance(camera, eye) > Still * step;
        eye = camera;
        return isMoving || Time.Now < lastBlow + Read;
    }

    void Tell(StageDef stage, bool isTold)
    {
        if (kicks.Count == 0)
            return;
        float[] sums = [.. kicks.Select(kick => kick.Parts.Sum()).Order()];
        var parts = Enum.GetValues<Part>().Select(part => kicks.Average(kick => kick.Parts[(int)part]));
        Console.WriteLine($"{stage.Id,6} {kicks.Count,4} {sums[sums.Length / 2],7:0.0} {sums[^1],7:0.0} |{Row(parts)} | "
            + $"{kicks.Average(kick => kick.Dull),7:0.0} {kicks.Max(kick => kick.Dullest),7:0.0} | {ways.DefaultIfEmpty().Average(),5:0.0}  {stage.Name.En}");
        foreach (var kick in isTold ? kicks : [])
            Console.WriteLine($"{kick.Parts.Sum(),19:0.0}         |{Row(kick.Parts)} | {kick.Dull,7:0.0} {kick.Dullest,7:0.0}");

        static string Row(IEnumerable<float> parts) => string.Join(' ', parts.Select(part => $"{part,6:0.0}"))[1..];
    }

    sealed class Kick
    {
        public float[] Parts { get; } = new float[(int)Part.Rest + 1];

        /// <summary>Seconds in which there is nothing to see, and the longest of them in a row.</summary>
        public float Dull { get; set; }
        public float Dullest { get; set; }
    }
}
