/*
 * Starts the skills of companions in a running battle, disturbs them shortly after, and reports
 * whatever differs from the state before. Parties divides the companions into groups, and each
 * group is one case of the theory with a Trial of its own. The Trial goes through three steps that
 * build on each other: the disturbed skills, the end of the first wave, and the battle taken up
 * again from its saved table. Shape writes a companion's state as text, Compare sets two such
 * texts side by side, and differences gather in Faults together with logged errors until the test
 * reads them at the end.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Cameras;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests.Companions;

/// <summary>Each skill of every companion is started, and something comes between.</summary>
public class DisturbedSkillTests
{
    /// <summary>The Hush there are strong enough to be struck by a whole party.</summary>
    const int Stage = 307, Level = 10;

    const int PartySize = 4;

    /// <summary>Parties, out of all companions.</summary>
    const int Most = 8;

    /// <summary>Seconds from the start of a skill, and until the companion has to be free again.</summary>
    const float Moment = .3f, Patience = 8;

    /// <summary>
    /// Health that ordinary blows don't use up, so that no skill decides the wave by itself. Strike
    /// sets it to 1 when a unit has to fall.
    /// </summary>
    const float Endless = 1_000_000;

    /// <summary>Between two companions who need not make way for each other.</summary>
    const float ElbowRoom = 1;

    /// <summary>The variable COMPANIONS limits the run, as in "Otter, Bramble"; "all" tries all companions.</summary>
    public static TheoryData<string> Parties()
    {
        // An unset variable counts as empty and gives the sample. Names are split at a comma with
        // a blank and bypass the filter below: "Otter, Bramble" becomes one party of two.
        var wanted = Environment.GetEnvironmentVariable("COMPANIONS") ?? "";
        if (wanted is not ("" or "all"))
            return [.. wanted.Split(", ").Chunk(PartySize).Select(party => string.Join(", ", party))];
        // Units that go off once or turn into another one don't return to their former state.
        var names = World.Units.All.Where(unit => !unit.Knacks.Contains(Skills.Crafts.SmallTrades.OnlyOnce) && unit.TurnsInto == 0)
            .Select(unit => unit.Name.En);
        // The fixed seed draws the same sample from the same units in each run. Of more than 32
        // units at most 32 are taken, which makes 8 parties of 4; the last party may be smaller.
        var dice = new RandState(359);
        if (wanted == "" && World.Units.All.Length > Most * PartySize)
            names = names.OrderBy(_ => dice.Range(0, 1f)).Take(Most * PartySize);
        return [.. names.Chunk(PartySize).Select(party => string.Join(", ", party))];
    }

    [Theory]
    [MemberData(nameof(Parties))]
    public void Whatever_comes_between_the_companion_is_as_before(string party)
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        // Declared after the ground and therefore disposed before it, so the trial has stopped
        // listening to the log when the ground goes.
        using var trial = new Trial(ground, party.Split(", "));

        trial.TryAllSkills();
        trial.DecideWave();
        trial.TakeUpAgain();

        Assert.True(trial.Faults.Count == 0, string.Join('\n', trial.Faults));
    }

    sealed class Trial : IDisposable
    {
        readonly QorBattleManager battle;
        readonly int[] jobs;
        readonly Action<QorPlayerBattleController2>[] disturbances;

        /// <summary>State of a companion that waits for its turn.</summary>
        readonly string[] inLine;

        /// <summary>
        /// Looked up anew by LineUp after a wave or a restart, in the order of jobs, so that an
        /// index means the same companion in all arrays.
        /// </summary>
        QorPlayerBattleController2[] party;
        /// <summary>
        /// Where the enemies of the present wave stood when LineUp last ran. Gather puts them back
        /// there by index.
        /// </summary>
        Vector3[] places = [];

        public Trial(BattleGround ground, string[] names)
        {
            jobs = [.. names.Select(name => World.Units.All.First(unit => unit.Name.En == name).Job)];
            disturbances = [Nothing, LoseTarget, Fall, StandStill];
            BattleGround.SetParty(jobs);
            battle = ground.Begin(Stage, Level, hasHelper: false);
            party = LineUp();
            // Where the next one stands others are faint, whatever has come between.
            Objects.First<NextInSight>()!.Enabled = false;
            // Taken after NextInSight is switched off, since its effect on how faint the others
            // look would otherwise enter the comparison. Listening to the log begins last, so
            // messages from the setup are not counted as faults.
            inLine = [.. party.Select(Shape)];
            Log.Written += Hear;
        }

        public List<string> Faults { get; } = [];

        QorBattleController2 Enemy => battle.enemyUnits[0];

        public void Dispose() => Log.Written -= Hear;

        public void TryAllSkills()
        {
            EnterField();
            var skills = party.Select(SkillsOf).ToArray();
            // There are as many rounds as the longest list has skills, and shorter lists start
            // again: with 3 and 5 skills the first companion repeats its skill 0 in round 3.
            // Disturbances go round in fours, so round 4 has Nothing again. Each list needs at
            // least one skill, as its count is the divisor.
            for (var round = 0; round < skills.Max(list => list.Count); round++)
            {
                var before = Gather();
                for (var i = 0; i < party.Length; i++)
                    Start(party[i], skills[i][round % skills[i].Count]);
                Seconds(Moment);
                var disturb = disturbances[round % disturbances.Length];
                foreach (var unit in party)
                    disturb(unit);
                Calm();
                Compare(before, i => $"{skills[i][round % skills[i].Count]}, {disturb.Method.Name}");
            }
        }

        public void DecideWave()
        {
            Gather();
            StartTaps();
            // The blows fall while the tap skills are still running, which is the disturbance
            // here. The loop goes over a copy because a death may change the list of enemies.
            foreach (var enemy in battle.enemyUnits.ToArray())
                Strike(enemy, party[0]);
            Until(() => battle.nowWaveIndex == 1);
            party = LineUp();
            // Compared with the state from the constructor and not with that from Gather, because
            // the companions now wait for their turn again.
            Compare(inLine, _ => "the wave is decided");
        }

        public void TakeUpAgain()
        {
            // Kept as text before anything else happens, so that neither the new skills nor the
            // destruction of the battle can alter it. It is decoded and put back before
            // StartBattle.
            var kept = QorJsonEncoded();
            EnterField();
            Gather();
            StartTaps();
            battle.DestroyBattle();
            Host.StepFrame();
            QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(kept)!;
            battle.StartBattle(Stage, 1, 0, true);
            party = LineUp();
            Compare(inLine, _ => "the battle is taken up again");

            static string QorJsonEncoded() => QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        }

        /// <summary>Waits until a companion can be chosen.</summary>
        QorPlayerBattleController2[] LineUp()
        {
            Until(() => battle.battleState == State.Battle && battle.Choice.IsOpen);
            Seconds(1);
            places = [.. battle.enemyUnits.Select(enemy => enemy.Transform.Position)];
            return [.. jobs.Select(job => (QorPlayerBattleController2)battle.playerUnits.First(unit => unit.GetJob() == job))];
        }

        void EnterField()
        {
            foreach (var unit in party)
            {
                unit.SetNowMode(CharaMode.Standby);
                unit.SetDisplay(true, true);
            }
        }

        /// <summary>All but that of its death, which comes with a fall.</summary>
        static List<string> SkillsOf(QorPlayerBattleController2 unit) =>
            [.. unit.useAssetBundleNames.Distinct().Where(name => name != unit.deadSkillName
                && QorPatchManager.Instance.GetAssetBundleObject(null, name) is SceneObject skill && skill.Get<QorSkill2>() != null)];

        /// <summary>Places the party in front of the enemy.</summary>
        string[] Gather()
        {
            // Done anew in each round, since the skills and disturbances of the last one may have
            // moved or weakened the enemies.
            for (var i = 0; i < battle.enemyUnits.Count; i++)
            {
                // Pushed out of the stage they would decide the wave.
                var enemy = battle.enemyUnits[i];
                (enemy.disableOutCheck, enemy.hpMaxPower, enemy.hpPower) = (true, Endless, Endless);
                // High health alone does not help against a skill that kills outright.
                enemy.AddFeature(UnitFeature.InvalidInstantDeath);
                enemy.Transform.Position = places[i];
            }
            for (var i = 0; i < party.Length; i++)
            {
                party[i].hpMaxPower = party[i].hpPower = Endless;
                // The party stands in a row before the first enemy, at distances of 2.6, 3.6, 4.6
                // and 5.6.
                party[i].Transform.Position = Enemy.Transform.Position - new Vector3(0, 0, 2.6f + ElbowRoom * i);
            }
            Seconds(.4f);
            // The last blow may have slowed everything down.
            Until(() => Time.Scale == 1 && !party.Any(StepsAside));
            return [.. party.Select(Shape)];
        }

        static void Start(QorPlayerBattleController2 unit, string skill)
        {
            unit.SetNowMode(CharaMode.SecondSkill);
            unit.goSkill(skill, true, false);
        }

        void StartTaps()
        {
            foreach (var unit in party)
            {
                unit.SetNowMode(CharaMode.TapSkill);
                unit.GoTapSkill();
            }
            Seconds(Moment);
        }

        static void Nothing(QorPlayerBattleController2 unit) { }

        /// <summary>
        /// Called once for each companion, though the first call already hides the enemy; Calm
        /// shows it again.
        /// </summary>
        void LoseTarget(QorPlayerBattleController2 unit) => Enemy.Object.SetActive(false);

        void Fall(QorPlayerBattleController2 unit) => Strike(unit, Enemy);

        static void StandStill(QorPlayerBattleController2 unit) => unit.GetSkillManager()!.StartHitStop(.4f);

        static void Strike(QorBattleController2 struck, QorBattleController2 by)
        {
            // With 1 health left and damage of 100 above the defence, the blow is deadly whatever
            // the defence: at 40 it deals 140.
            struck.hpPower = 1;
            struck.AddDamage(new(by, 100 + struck.defPower, AttributeType.None, PartsType.Body, struck.Transform.Position, false, 1, null,
                Game.Battle.Units.Chance.Sure, false, false, true, AttackFeature.None, false, 0));
        }

        void Calm()
        {
            // Longer than the hit stop of StandStill, and a lost target stays away during this
            // time, so the skills have to cope without it.
            Seconds(.5f);
            Enemy.Object.SetActive(true);
            // Running out of patience is no failure here. A companion that is still busy
            // afterwards shows it in its Shape, and Compare reports it.
            for (var end = Time.Now + Patience; Time.Now < end && party.Any(IsBusy);)
                Host.StepFrame();
            foreach (var unit in party)
            {
                if (unit.nowMode == CharaMode.Dead)
                    unit.StartRoutine(unit.StartResurrection());
                else if (unit.IsRunning())
                    unit.SetNowMode(CharaMode.Standby);
                // A flight's skill has no end time: it lasts until the unit has landed.
                if (unit.GetSkillManager()!.GetRunningSkill() is { endTime: < 0 })
                    unit.StopSkill();
            }
            // Resurrection is a routine that takes several frames, and comparing before its end
            // would report a state in between.
            Until(() => !party.Any(unit => unit.IsResurrection()));
            Seconds(.5f);
            Until(() => !party.Any(StepsAside));
        }

        /// <summary>To have a place of its own.</summary>
        static bool StepsAside(QorPlayerBattleController2 unit) => unit.Attack.IsRunning;

        /// <summary>
        /// A skill with a negative end time doesn't count, or Calm would spend all its patience on
        /// it before stopping it. If no skill is running, the other two checks decide.
        /// </summary>
        static bool IsBusy(QorPlayerBattleController2 unit) => unit.GetSkillManager() is { } skills
            && skills.GetRunningSkill() is not { endTime: < 0 }
            && (skills.CheckSkillRun() || unit.Attack.IsRunning);

        void Compare(string[] before, Func<int, string> what)
        {
            for (var i = 0; i < party.Length; i++)
            {
                // The var pattern matches any value and merely names the text, so the condition
                // rests on the comparison. The label is built for faults alone.
                if (Shape(party[i]) is var now && now != before[i])
                    Faults.Add($"{party[i].GetCharacterName()}, {what(i)}:\n  {before[i]}\n  {now}");
            }
        }

        void Hear(string text, string trace, LogKind kind)
        {
            // An error in the log is a fault even if all companions look as before; warnings and
            // plain messages are passed over.
            if (kind is LogKind.Error or LogKind.Exception or LogKind.Assert)
                Faults.Add(text);
        }

        static string Shape(QorPlayerBattleController2 unit)
        {
            var (body, avatar, skills) = (unit.GetRigidbody()!, unit.GetAvatar()!, unit.GetSkillManager()!);
            var colliders = unit.Object.GetAllBelow<Collider>(inactive: true)
                .Select(part => $"{part.Name} {(Layer)part.Object.Layer} {part.Enabled}");
            // A unit that has eaten sweets keeps its size.
            var size = unit.Transform.LocalScale / (unit.powerUpSweets ? unit.GetPowerUpScale() : 1);
            // Two decimals hide tiny drifts, and without Abs -0.004 would read "-0.00" and differ
            // from "0.00". Y and Z are left out, so a companion may end up nearer to the enemy or
            // farther away.
            return $"x {MathF.Abs(
                unit.Transform.Position.X):0.00} {avatar.modelOffsetX}, {(Layer)avatar.GetRendererLayer()}, gravity {body.UseGravity} {body.IsKinematic}, "
                + $"size {size}, seen {avatar.GetNowModelColor().A:0.0}, skill {skills.CheckSkillRun()} {skills.IsHitStop()} {unit.Attack.IsRunning}, "
                + $"tweens {Engine.Tweens.Tween.Count(
                    unit.Object)}, time {Time.Scale} {QorBattleManager.Instance.sceneTimeStopFlag}, {string.Join(", ", colliders)}";
        }

        static void Seconds(float time)
        {
            // Whole frames are stepped, so the wait may last up to one frame longer than asked.
            for (var end = Time.Now + time; Time.Now < end;)
                Host.StepFrame();
        }

        static void Until(Func<bool> reached)
        {
            // The condition is tested first, so no frame passes if it already holds. After 60
            // seconds of game time the test fails instead of hanging.
            for (var end = Time.Now + 60; !reached(); Host.StepFrame())
                Assert.True(Time.Now < end, "The battle stands still.");
        }
    }
}
