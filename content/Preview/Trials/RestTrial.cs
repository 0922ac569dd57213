using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Where companions stand while the player aims. On the head of a foe, on a board above everybody, in the ground or in each other they look wrong, and
/// often miss with their next blow.
/// </summary>
internal sealed class RestTrial
{
    const int PartySize = 4;

    /// <summary>Seconds after which whoever was thrown about lies still; the marksman thinks a little longer.</summary>
    const float Calm = 1.3f;

    /// <summary>Somebody who stood elsewhere after his own deed was moved by others.</summary>
    const float Moved = 0.7f;

    /// <summary>Between two who look like one, and below feet that hang in the air.</summary>
    const float Same = 0.35f, Gap = 0.5f;

    /// <summary>Nobody climbs so high by himself but to strike somebody there.</summary>
    const float High = 1.6f;

    /// <summary>Of a body that stands in a wall, and of the path down to a head.</summary>
    const float Slim = 0.2f;

    /// <summary>Nobody falls before all of a party were thrown and have struck a few times.</summary>
    const int Kicks = 5;

    const float Health = 1_000_000;

    static readonly int ground = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet), things = ground | Layers.Mask((int)Layer.Gimmick);

    readonly Dictionary<int, Deed> deeds = [];
    readonly Dictionary<(string Who, string Fault, string After), List<string>> found = [];

    /// <summary>When the aim began at which it has looked last.</summary>
    float seen;

    int rests, round, kicks, wave;
    bool grows;
    string where = "";

    /// <param name="words">Stages, names of companions, "own" for their own weapons, "round2" for another course of chance, and "2/5" for the second fifth of all.</param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        UnitDef[] units = [.. Units.All.Where(unit => words.Contains(unit.Name.En))];
        if (units.Length == 0)
            units = Units.All;
        int[] part = [.. (Array.Find(words, word => word.Contains('/')) ?? "1/1").Split('/').Select(int.Parse)];
        var trial = new RestTrial { round = Sparring.NumberOf(words, "round"), grows = words.Contains("grown") };
        var parties = units.Chunk(PartySize).Where((_, i) => i % part[1] == part[0] - 1).ToArray();
        Console.SetOut(TextWriter.Null);
        foreach (var stage in words.Where(Sparring.IsStage).SelectMany(Sparring.Chosen))
        {
            foreach (var party in parties)
                trial.Play(outFolder, stage, party, words.Contains("own"));
        }
        Console.SetOut(screen);
        foreach (var ((who, fault, after), places) in trial.found.OrderBy(one => one.Key.Fault).ThenByDescending(one => one.Value.Count))
            screen.WriteLine($"{who,-20} {fault,-13} after {after,-18} {places.Count,3}: {string.Join(", ", places.Take(6))}");
        screen.WriteLine($"{trial.found.Sum(one => one.Value.Count)} of {trial.rests} stand in a wrong place.");
        return trial.found.Count > 0 ? 1 : 0;
    }

    void Play(string outFolder, StageDef stage, UnitDef[] party, bool own)
    {
        deeds.Clear();
        wave = -1;
        new Bout(outFolder, stage.Id, 0, Sparring.Good, round)
        {
            Party = [.. party.Select(who => who.Job)], HasOwnWeapons = own, GoesOn = true, Seen = battle => Watch(battle, stage.Id),
        }.Play();
    }

    void Watch(QorBattleManager battle, int stage)
    {
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive() is not { } member)
                continue;
            var deed = deeds.GetValueOrDefault(member.GetID()) ?? (deeds[member.GetID()] = new());
            if (member.nowMode != deed.Mode)
            {
                if (member.nowMode == CharaMode.Standby)
                    (deed.Last, deed.End) = (deed.Mode, member.Transform.Position);
                else if (member.nowMode is CharaMode.FrontBackStep or CharaMode.TapSkill or CharaMode.HitSkill)
                    deed.Start = member.Transform.Position;
                deed.Mode = member.nowMode;
            }
        }
        if (battle.battleState == QorBattleManager.BattleState.Battle)
            KeepAlive(battle);
        if (battle.battleState != QorBattleManager.BattleState.Battle || battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } next || next.modeStartTime == seen
            || Time.Now < next.modeStartTime + Calm)
        {
            return;
        }
        seen = next.modeStartTime;
        kicks++;
        where = $"{stage}/{battle.nowWaveIndex + 1}";
        QorPlayerBattleController2[] resting = [.. battle.playerUnits.Where(unit => unit.Alive()?.nowMode == CharaMode.Standby).OfType<QorPlayerBattleController2>()];
        foreach (var unit in resting)
        {
            rests++;
            if (FaultOf(battle, unit, resting) is { } fault)
                Note(unit, fault);
        }
    }

    void KeepAlive(QorBattleManager battle)
    {
        if (wave != battle.nowWaveIndex)
            (wave, kicks) = (battle.nowWaveIndex, 0);
        foreach (var foe in battle.enemyUnits)
        {
            if (foe.Alive()?.IsRunning() == true)
                foe.hpPower = kicks > Kicks ? MathF.Min(foe.hpPower, 1) : foe.hpMaxPower = Health;
        }
        foreach (var member in battle.playerUnits)
        {
            if (member.Alive()?.IsRunning() == true)
                member.hpPower = member.GetMaxHp();
            if (grows && member.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Standby } small && !small.CheckPowerUpSweets())
                small.StartBodyScalingIn(PowerUpType.Donuts, false);
        }
    }

    void Note(QorPlayerBattleController2 unit, string fault)
    {
        var deed = deeds[unit.GetID()];
        var isMoved = Vector3.Distance(deed.End, unit.Transform.Position) > Moved;
        var key = (Units.Of(unit.GetJob()).Name.En, fault, $"{deed.Last}{(isMoved ? " (moved)" : "")}");
        if (!found.TryGetValue(key, out var places))
            found[key] = places = [];
        places.Add($"{where} at {unit.Transform.Position.Z:0.0} {unit.Transform.Position.Y:0.0}");
    }

    string? FaultOf(QorBattleManager battle, QorPlayerBattleController2 unit, QorPlayerBattleController2[] resting)
    {
        var place = unit.Transform.Position with { X = 0 };
        var size = unit.powerUpSweets ? unit.GetPowerUpScale() : 1;
        var middle = unit.GetTargetPoint() with { X = 0 };
        if (PhysicsWorld.CheckSphere(middle, Slim * size, ground, TriggerHits.Ignore))
            return "in the ground";
        if (Array.Exists(resting, other => other != unit && (other.Transform.Position - unit.Transform.Position) with { X = 0 } is var way && way.Length() < Same))
            return "in a friend";
        if (unit.GetRigidbody() is not { UseGravity: true })
            return null;
        var hasFloor = PhysicsWorld.SphereCast(middle, Slim, -Vector3.UnitY, out var floor, 20, things, TriggerHits.Ignore);
        if (PhysicsWorld.SphereCast(middle, Slim, -Vector3.UnitY, out var head, 20, unit.GetHitLayerMask(false, true, false, false), TriggerHits.Ignore)
            && (!hasFloor || head.Distance < floor.Distance) && head.Distance < middle.Y - place.Y + Gap)
        {
            return "on a foe";
        }
        if (!hasFloor || floor.Distance + Slim > middle.Y - place.Y + Gap)
            return "in the air";
        var deed = deeds[unit.GetID()];
        return deed.Last is CharaMode.SecondSkill or CharaMode.TapSkill or CharaMode.HitSkill && place.Y > deed.Start.Y + High
            && !battle.enemyUnits.Exists(foe => foe.Alive()?.IsRunning() == true && foe.Transform.Position.Y > place.Y - 1) ? "on a board" : null;
    }

    /// <summary>What a companion did last by itself.</summary>
    sealed class Deed
    {
        public CharaMode Mode, Last;
        public Vector3 Start, End;
    }
}
