using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Stages have ledges, crates, ramps and walls, which stop what companions throw. So each acts beside a foe in all such places, from somewhere else
/// each time.
/// </summary>
internal sealed class StageReach : IDisposable
{
    const int Level = 10, PartySize = 4, FramesPerSecond = 60;

    const float Health = 1_000_000;

    /// <summary>A blow may be dodged, and who is in a bad place leaves it in his next turn.</summary>
    const int Tries = 2;

    /// <summary>Heights above the feet: of eyes, and of boards from which one still looks for a foe below.</summary>
    const float Eyes = .7f, Highest = 4.8f;

    /// <summary>Of a companion who stands, and who flies.</summary>
    const float Tall = 1.4f, Slim = .35f;

    /// <summary>Waves lie beside each other; each ends with a wall.</summary>
    const float WaveLength = 24, Leftmost = -6.4f, Rightmost = 10.2f;

    /// <summary>Seconds until a foe who was pushed stands still, and until what was thrown last has landed, or a companion.</summary>
    const float Calm = .4f, Landing = 1.5f;

    /// <summary>Nobody has to be so much higher than before and than his foe: crates are lower.</summary>
    const float TooHigh = 2.6f;

    /// <summary>
    /// A crate and a narrow ledge; tilted ledges; boards above; steps up to a ledge; a wall before the foes; ramps; boards at the end; a great foe.
    /// </summary>
    static readonly (int Stage, int Wave)[] arenas = [(106, 3), (204, 2), (101, 2), (307, 3), (207, 1), (307, 1), (402, 3), (307, 4)];

    /// <summary>From the foe along the stage: where nine of ten throws end.</summary>
    static readonly float[] turns = [-10, -8, -6, -4, -3, -2, -1, 1, 2, 3, 4, 6];

    /// <summary>Where players tap.</summary>
    static readonly float[] taps = [-2.5f, -2, -1.5f, -1, 1, 1.5f, 2, 2.5f], heights = [0, .7f, 1.5f, 2.2f];

    static readonly int scenery = Layers.Mask((int)Layer.Default), things = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    readonly BattleGround ground;
    readonly QorBattleManager battle;
    readonly Rehearsal rehearsal;
    readonly QorPlayerBattleController2[] members;
    readonly QorBattleController2 foe;
    readonly float start;

    StageReach(string outFolder, (int Stage, int Wave) arena, UnitDef[] party, bool own)
    {
        ground = new(outFolder, arena.Stage, framesPerSecond: FramesPerSecond);
        BattleGround.SetParty([.. party.Select(who => who.Job)]);
        if (own)
            BattleGround.GiveOwnWeapons(party);
        Objects.First<QorBattleTest3>()!.startWaveNo = arena.Wave;
        battle = ground.Begin(arena.Stage, Level, hasHelper: false);
        BlowPictures.UntilReady(battle);
        Rehearsal.HideWeakSpots(battle);
        (rehearsal, foe, start) = (new(battle), battle.enemyUnits[0], WaveLength * (arena.Wave - 1));
        members = [.. party.Select(rehearsal.Member)];
        foreach (var other in battle.enemyUnits.Skip(1).ToArray())
        {
            other.Transform.Position = new(0, -500, 500);
            other.SetOutMode(false);
        }
    }

    /// <param name="told">Also tells who needs two tries.</param>
    /// <returns>Number of skills that strike nobody somewhere, or leave their owner in a wrong place.</returns>
    public static int Run(string outFolder, UnitDef[] units, bool own, bool told, TextWriter screen)
    {
        var found = 0;
        foreach (var party in units.Chunk(PartySize))
        {
            foreach (var arena in arenas)
            {
                using var field = new StageReach(outFolder, arena, party, own);
                for (var place = 0; place < field.rehearsal.Places.Count; place++)
                {
                    foreach (var (who, unit) in party.Zip(field.members))
                        found += Tell(place, who, unit, isTap: true) + Tell(place, who, unit, isTap: false);
                }

                int Tell(int place, UnitDef who, QorPlayerBattleController2 unit, bool isTap)
                {
                    // Neighbouring seeds begin alike.
                    var chance = new RandState((who.Job * 100 + place * 10 + arena.Wave) * 7919);
                    if (field.Play(unit, isTap, field.rehearsal.Places[place], chance) is not var (from, tries, end)
                        || tries <= (told ? 1 : Tries) && end == null)
                    {
                        return 0;
                    }
                    screen.WriteLine($"{who.Name.En,-22} {(isTap ? "tap " : "turn")} stage {arena.Stage}, wave {arena.Wave}, foe {place + 1}, "
                        + $"from {from.Z:0.0} and {from.Y:0.0} up: {(tries > Tries ? "strikes nobody" : tries > 1 ? "only the second time" : "")} {end}");
                    return tries > Tries || end != null ? 1 : 0;
                }
            }
        }
        return found;
    }

    /// <returns>
    /// The place from which he acted, seen from the foe, which try struck, and what is wrong with the place in which he ended; null if there is no
    /// place from which to act, or he is out.
    /// </returns>
    (Vector3 From, int Tries, string? End)? Play(QorPlayerBattleController2 unit, bool isTap, Vector3 place, RandState chance)
    {
        Vector3[] all = [.. isTap ? InFlight(place) : OnGround(place)];
        if (all.Length == 0 || unit.Alive() is not { Object.Active: true } || !unit.IsRunning())
            return null;
        var from = all[chance.Range(0, all.Length)];
        unit.Transform.Position = from;
        string? end = null;
        var tries = 1;
        for (; tries <= Tries; tries++)
        {
            // Whoever was pushed away still flies.
            Wait(Calm, () =>
            {
                foe.Transform.Position = place;
                foe.GetRigidbody()?.Stop();
            });
            foe.AbsoluteResetAllSkillBuff();
            foe.hpMaxPower = foe.hpPower = Health;
            Rand.Seed(tries);
            if (isTap)
                rehearsal.PlayAt(unit, isTap, from, () => { });
            else
                TakeTurn(unit, tries == 1 ? from : unit.Transform.Position);
            if (tries == 1)
                end = WrongEnd(unit, MathF.Max(from.Y, place.Y) + TooHigh);
            if (foe.hpPower < Health)
                break;
        }
        return (from - place, tries, end);
    }

    string? WrongEnd(QorPlayerBattleController2 unit, float highest)
    {
        if (Find() != null)
            Wait(Landing, () => { });
        return Find();

        string? Find()
        {
            if (!unit.Object.Active)
                return null;
            var end = unit.Transform.Position with { X = 0 };
            return PhysicsWorld.CheckSphere(end + new Vector3(0, Eyes, 0), Slim / 2, scenery, TriggerHits.Ignore) ? "ends inside of something"
                : end.Y > highest ? "ends on a board above" : battle.CheckStageOut(end) ? "ends outside" : null;
        }
    }

    /// <summary>As after each throw, with the steps up to the foe.</summary>
    void TakeTurn(QorPlayerBattleController2 unit, Vector3 from)
    {
        // Some do good to whoever acts after them.
        foreach (var member in battle.playerUnits)
            member.SetAttackOrder(member == unit ? 0 : 1);
        unit.SetNowMode(CharaMode.Standby);
        unit.ResetDirLockTime();
        Wait(Calm, () => unit.Transform.Position = from);
        unit.SearchingTarget();
        var turn = battle.StartRoutine(battle.PlaySecondSkill(unit, oneMore: false))!;
        while (!turn.Done)
            BlowPictures.StepUnseen();
        for (var end = Time.Now + Landing; Time.Now < end && foe.hpPower == Health;)
            BlowPictures.StepUnseen();
        rehearsal.EndRound(unit);
    }

    IEnumerable<Vector3> OnGround(Vector3 place)
    {
        foreach (var side in turns)
        {
            if (place.Z + side < start + Leftmost || place.Z + side > start + Rightmost)
                continue;
            var (above, step) = (place + new Vector3(0, Highest, side), new Vector3(0, .05f, 0));
            while (PhysicsWorld.RayCast(above, -Vector3.UnitY, out var floor, 2 * Highest, scenery, TriggerHits.Ignore))
            {
                // From inside of a crate no ray finds it.
                if (!PhysicsWorld.RayCast(floor.Point + step, Vector3.UnitY, out _, Tall, scenery, TriggerHits.Ignore)
                    && !PhysicsWorld.CheckSphere(floor.Point + new Vector3(0, Eyes, 0), Slim, things, TriggerHits.Ignore))
                    yield return floor.Point;
                above = floor.Point - step;
            }
        }
    }

    /// <summary>Nobody taps while a wall is between them, or inside of a great foe.</summary>
    IEnumerable<Vector3> InFlight(Vector3 place) =>
        from side in taps
        from height in heights
        let way = new Vector3(0, height, side)
        let body = place + new Vector3(0, Eyes, 0)
        where way.Length() > foe.GetTargetRadius() && !PhysicsWorld.SphereCast(body, Slim, way, out _, way.Length(), things, TriggerHits.Ignore)
            && !PhysicsWorld.SphereCast(body + way, Slim, -way, out _, way.Length(), things, TriggerHits.Ignore)
        select place + way;

    static void Wait(float time, Action eachFrame)
    {
        for (var end = Time.Now + time; Time.Now < end; BlowPictures.StepUnseen())
            eachFrame();
        eachFrame();
    }

    public void Dispose() => ground.Dispose();
}
