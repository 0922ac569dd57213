using Vantoria.Content.Preview;
using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.World;
using Vantoria.Engine.Animation;
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Content.Tests.Battles;

/// <summary>Whole battles of the packed world. "fight all" of the content program tells how each went.</summary>
public class BoutTests
{
    /// <summary>Bytes that may stay after a round of battles. Tables, fonts and other caches are filled before.</summary>
    const long Kept = 40_000_000;

    /// <summary>The party's level for a stage: levels replace the better items, skills and friends of a real player.</summary>
    internal static int WellEquipped(StageDef stage) => WellEquipped(stage.Level);

    static int WellEquipped(int level) => level * 4 / 3;

    [Theory]
    [InlineData(101, 0, Sparring.Clumsy, true)]
    [InlineData(107, 0, Sparring.Good, true)]       // a boss
    [InlineData(407, 4, Sparring.Good, false)]      // good aim alone is not enough there
    public void A_party_that_suits_the_stage_wins(int stage, int level, float spread, bool wins) =>
        Assert.Equal(wins, Play(stage, level, spread, seed: 1).IsWon);

    /// <summary>No helper, no skills, always straight ahead: each wave falls to the first few kicks.</summary>
    [Fact]
    public void Who_has_never_played_wins_the_first_stage()
    {
        var result = Play(101, 1, Sparring.Clumsy, seed: 1, isFirst: true);

        Assert.True(result.IsWon);
        Assert.InRange(result.Shots, 3, 9);
    }

    [Fact]
    public void Good_aim_wins_every_stage_and_leaves_nothing_behind()
    {
        Play(101, 0, Sparring.Good, seed: 1);
        var before = GC.GetTotalMemory(true);

        var lost = Stages.All.Where(stage => !Wins(stage)).Select(stage => stage.Id).ToArray();

        Assert.Empty(lost);
        Assert.InRange(GC.GetTotalMemory(true) - before, long.MinValue, Kept);

        // Several tries, since a single bad bounce may lose a battle even with good aim.
        static bool Wins(StageDef stage) =>
            Enumerable.Range(stage.Id, 3).Any(seed => Play(stage.Id, WellEquipped(stage), Sparring.Good, seed).IsWon);
    }

    /// <summary>Nobody who falls comes back there, so a battle that is a little too long is always lost.</summary>
    [Theory]
    [InlineData(306, 10)]
    [InlineData(401, 15)]
    [InlineData(407, 15)]
    public void Ordinary_aim_wins_at_the_highest_ranks_with_the_level_that_they_name(int stage, int rank)
    {
        var level = Math.Min(WellEquipped(BattleGround.LevelFor(stage, rank)), Growth.TopLevel);

        Assert.Contains(Enumerable.Range(1, 3), seed =>
            new Bout(SharedBundles.Packed(), stage, level, Hand.In(["ordinary"])!.Spread, seed) { Rank = rank, IsOnTheRoad = true }.Play().IsWon);
    }

    [Theory]
    [InlineData("Sorrel")]      // more hit points for the whole party
    [InlineData("Honeydew")]    // honey for each of its blows
    public void What_a_companion_brings_along_lasts_from_wave_to_wave(string name)
    {
        Dictionary<int, string> byWave = [];
        new Bout(SharedBundles.Packed(), 101, 0, Sparring.Good, seed: 1)
        {
            Party = [Units.Named(name).Job],
            Seen = battle =>
            {
                if (battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set })
                {
                    byWave.TryAdd(battle.nowWaveIndex, string.Join(", ",
                        battle.playerUnits.Select(unit => $"{unit.GetMaxHp()} {string.Concat(unit.buffStatus.Select(buff => buff.buffType).Order())}")));
                }
            },
        }.Play();

        Assert.Equal(3, byWave.Count);
        Assert.Single(byWave.Values.Distinct());
    }

    [Fact]
    public void A_friend_on_the_way_cheers()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = ground.Begin(107, 1);
        while (battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            Host.StepFrame();
        var thrown = battle.nowShotPlayer!;
        // The unit walks to its place first.
        for (var frame = 0; frame < 80; frame++)
            Host.StepFrame();
        var friend = battle.playerUnits.First(unit => unit != thrown);
        friend.SetNowMode(CharaMode.Standby);
        friend.SetDisplay(true, true);
        friend.Transform.Position = thrown.Transform.Position + new Vector3(0, 0, 3);

        (thrown.myRigidbody!.IsKinematic, thrown.shootVector) = (false, new(0, 0.3f, 3));
        thrown.SetNowMode(CharaMode.Shot);
        var cheers = false;
        for (var frame = 0; frame < 80 && !cheers; frame++)
        {
            Host.StepFrame();
            cheers = Objects.All<QorSkill2>().Any(skill => skill.Name.StartsWith("Greet", StringComparison.Ordinal));
        }
        Assert.True(cheers);
    }

    /// <summary>The last of them may have been thrown against the wall.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_aims_sees_an_enemy_or_where_to_look_for_one(bool isUpright)
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1, isUpright: isUpright);
        var battle = ground.Begin(101, 1);
        while (battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            Host.StepFrame();
        Step(80);
        var pointer = Objects.First<EnemyPointer>()!.sign!;
        Assert.False(pointer.Active);
        var camera = battle.battleCameraScr.GetCamera();
        // Whole, and not only the first.
        Assert.All(battle.enemyUnits,
            enemy => Assert.InRange(camera.WorldToViewport(enemy!.GetTargetPoint() + Vector3.UnitZ * enemy.GetTargetRadius()).X, 0, 1));

        // At the wall the view still reaches them; beyond it only the sign tells of them.
        const float wall = 9.4f, beyond = 11.5f;
        foreach (var place in (ReadOnlySpan<float>)[wall, beyond])
        {
            foreach (var enemy in battle.enemyUnits)
                enemy!.Transform.Position = enemy.Transform.Position with { Z = place };
            battle.battleCameraScr.SetAutoCameraToPlayerArea(0.1f, false);
            Step(80);

            Assert.InRange(camera.WorldToViewport(battle.nowShotPlayer!.Transform.Position).X, 0.12f, 0.6f);
            Assert.Equal(place == beyond, pointer.Active);
            Assert.Equal(place == wall, camera.WorldToViewport(battle.enemyUnits[0]!.GetTargetPoint()).X < 1);
        }

        static void Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                Host.StepFrame();
        }
    }

    /// <summary>The second wave stands so far away that the view moves towards it.</summary>
    [Fact]
    public void An_upright_screen_has_room_for_a_full_pull()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1, isUpright: true);
        Objects.First<QorBattleTest3>()!.startWaveNo = 2;
        var battle = ground.Begin(101, 1);
        BlowPictures.UntilReady(battle);

        var finger = battle.nowShotPlayer!.GetShotPosition() - Vector3.UnitZ * battle.maxPullDistance;
        Assert.InRange(battle.battleCameraScr.GetCamera().WorldToViewport(finger).X, 0.005f, 0.2f);
    }

    /// <summary>A pull that begins while the view is still on its way must not hold it there, nor a tap send it back to the enemies.</summary>
    [Fact]
    public void However_restless_the_finger_was_whoever_is_next_can_be_pulled_fully()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = ground.Begin(101, 1);
        var (dice, pulls) = (new RandState(1), new List<float>());
        while (battle.battleState is not (QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose))
        {
            var place = new Vector2(dice.Range(0f, Screen.Width), dice.Range(.3f, .9f) * Screen.Height);
            Drag(place, dice.Range(0, 2) == 0 ? place : place + new Vector2(dice.Range(-300f, 300f), 0));
            if (battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } next)
                continue;
            var mark = battle.battleCameraScr.GetCamera().WorldToScreen(next.GetShotPosition());
            // The first one is too short.
            Drag(new(mark.X, mark.Y), new(mark.X - 20, mark.Y));
            mark = battle.battleCameraScr.GetCamera().WorldToScreen(next.GetShotPosition());
            Drag(new(mark.X, mark.Y), new(0, mark.Y - 5), () => pulls.Add(next.GetPullRatio()));
        }
        Assert.InRange(pulls.Count, 3, 100);
        Assert.All(pulls, pull => Assert.Equal(1, pull, .02f));

        void Drag(Vector2 from, Vector2 to, Action? seen = null)
        {
            Input.Press(from);
            for (var part = .25f; part <= 1; part += .25f)
            {
                Host.StepFrame();
                Input.MoveTo(Maths.Lerp(from, to, part));
            }
            Host.StepFrame();
            seen?.Invoke();
            Input.Release();
            for (var frames = dice.Range(1, 20); frames > 0; frames--)
                Host.StepFrame();
        }
    }

    /// <summary>The warden stands where she needs no step back, and each wait in between would be felt.</summary>
    [Fact]
    public void Whoever_is_let_go_flies_before_the_hand_feels_a_delay()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = ground.Begin(101, 1);
        BlowPictures.UntilReady(battle);
        var (thrown, cord) = (battle.nowShotPlayer!, Objects.First<PullCord>()!);
        var start = thrown.Transform.Position;

        new Marksman(spread: 0, seed: 1).Shoot(battle, thrown);
        var letGo = Time.Now;
        Assert.Equal((CharaMode.Shot, true, true), (battle.princessUnit!.nowMode, cord.dust.Playing, cord.scraps.Playing));

        while (Vector3.Distance(thrown.Transform.Position, start) < 0.1f)
            BlowPictures.StepUnseen();
        Assert.InRange(Time.Now - letGo, 0.1f, 0.2f);
    }

    /// <summary>Hit points have fractions, and the gauge counts whole ones.</summary>
    [Fact]
    public void The_gauge_is_empty_only_when_nobody_stands()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = ground.Begin(101, 1);
        BlowPictures.UntilReady(battle);
        var (strip, last) = (battle.battleStageGUI!, battle.enemyUnits[^1]!);
        foreach (var enemy in battle.enemyUnits)
        {
            if (enemy != last)
                enemy!.SetOutMode(false);
        }

        last.hpPower = .4f;
        strip.AddHp(-strip.nowHp);
        for (var i = 0; i < 120; i++)
            BlowPictures.StepUnseen();
        Assert.InRange(strip.hpGUI!.hpAnimation!.hpSlider!.Value, .03f, .1f);
    }

    /// <summary>The entrance of a wave switches the battle's camera off and on, beside others that see the same figures.</summary>
    [Fact]
    public void Everybody_faces_the_player_and_the_fallen_have_no_bars()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = ground.Begin(104, 5);
        BlowPictures.UntilReady(battle);

        var eye = -battle.battleCameraScr.GetCamera().Transform.Forward;
        var units = battle.playerUnits.Concat<QorBattleController2>(battle.enemyUnits).Append(battle.princessUnit)
            .Where(unit => unit.Alive() is { Object.Active: true }).ToArray();
        Assert.True(units.Length > 4);
        Assert.All(units,
            unit => Assert.All(unit!.GetAllBelow<ViewTurn>(), turn => Assert.InRange(Vector3.Dot(turn.Transform.Forward, eye), 0.3f, 1)));

        var fallen = battle.playerUnits.First(unit => unit != battle.nowShotPlayer)!;
        var bar = battle.battleHpManagerGUI!.GetBattleHpGUI(fallen.GetID())!;
        fallen.hpPower = 0;
        fallen.SetDeadMode();
        Assert.False(IsSeenInTheNextTurn());

        fallen.hpPower = 100;
        fallen.SetNowMode(CharaMode.Standby);
        Assert.True(IsSeenInTheNextTurn());

        bool IsSeenInTheNextTurn()
        {
            Step(80);
            battle.battleHpManagerGUI!.ShowId(fallen.GetID(), 3);
            Step(2);
            return bar.CheckDisp();
        }

        static void Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                BlowPictures.StepUnseen();
        }
    }

    /// <summary>The last blow holds the world for most of a second.</summary>
    [Fact]
    public void The_results_come_five_seconds_after_the_last_blow()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        var battle = ground.Begin(101, 1);
        while (battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            Host.StepFrame();
        foreach (var enemy in battle.enemyUnits.ToArray())
            enemy!.SetDeadMode();
        var start = Time.Now;
        while (battle.battleState != QorBattleManager.BattleState.WinGUI)
            Host.StepFrame();
        Assert.InRange(Time.Now - start, 2.5f, 4.3f);
    }

    /// <summary>Won or lost, the battle ends and reports no error.</summary>
    static BoutResult Play(int stage, int level, float spread, int seed, bool isFirst = false)
    {
        var result = new Bout(SharedBundles.Packed(), stage, level, spread, seed) { IsFirst = isFirst }.Play();

        Assert.True(result.Faults.Count == 0, $"Stage {stage}, seed {seed}: {string.Join('\n', result.Faults)}");
        Assert.True(result.IsOver, $"Stage {stage}, seed {seed} hangs.");
        return result;
    }

    [Fact]
    public void The_same_seed_and_shots_give_the_same_battle()
    {
        Assert.Equal(Play(7), Play(7));
        Assert.NotEqual(Play(7), Play(8));

        static List<string> Play(int seed)
        {
            var story = new List<string>();
            new Bout(SharedBundles.Packed(), 303, 0, Sparring.Good, seed) { Told = story.Add }.Play();
            return story;
        }
    }

    [Theory]
    [InlineData(104, 40)]
    [InlineData(204, 2)]        // hitches
    public void Any_number_of_pictures_shows_the_same_battle(int stage, int pictures) =>
        Assert.Null(FrameRates.Play(SharedBundles.Packed(), stage, 0, Hand.In(["ordinary"])!, round: 1, pictures).Difference);

    /// <summary>Blinking and sounds must not change the result of a blow.</summary>
    [Fact]
    public void Blows_are_the_same_however_long_frames_take()
    {
        var blows = Play(framesPerSecond: 40);

        Assert.InRange(blows.Count, 5, 20);
        Assert.Equal(blows, Play(framesPerSecond: 60));

        static List<string> Play(int framesPerSecond)
        {
            using var ground = new BattleGround(SharedBundles.Packed(), seed: 2, framesPerSecond: framesPerSecond);
            // Hovering is switched off: how high a unit stops depends on the frame in which its shot ends.
            BattleGround.SetParty(1, 2, 3, 8);
            var test = Objects.First<QorBattleTest3>()!;
            test.playerWeaponItemId = test.friendWeaponItemId = Units.Of(1).Weapons.First().Id;
            // Units don't bounce off each other here before both have struck.
            var battle = ground.Begin(303, BattleGround.LevelFor(303));
            var finger = new Marksman(spread: 0, seed: 1);
            var health = new Dictionary<int, float>();
            var blows = new List<string>();
            // After more of them units stand a hair elsewhere: they bounce off bodies that move with the frames.
            while (finger.Shots < 2 || battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            {
                Step();
                if (battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } unit || Time.Now < unit.modeStartTime + 1)
                    continue;
                // Tiny differences in the place of a resting unit must not change the next bounce.
                foreach (var lying in battle.playerUnits.Where(other => other != unit && other.nowMode == CharaMode.Standby))
                    lying.Transform.Position = lying.Transform.Position with { Z = -1 };
                finger.Shoot(battle, unit);
                while (unit.nowMode == CharaMode.Pull)
                    Step();
                // No finger lets go at the same place twice.
                unit.shootVector = new(0, finger.Shots - 1, battle.maxPullDistance);
                while (unit.nowMode == CharaMode.ShotWait)
                    Step();
            }
            return blows;

            void Step()
            {
                Host.StepFrame();
                foreach (var unit in battle.playerUnits.Concat<QorBattleController2>(battle.enemyUnits))
                {
                    if (unit == null)
                        continue;
                    if (health.TryGetValue(unit.GetID(), out var before) && unit.hpPower < before)
                        blows.Add($"{unit.Name} loses {before - unit.hpPower:0.0}");
                    health[unit.GetID()] = unit.hpPower;
                }
            }
        }
    }
}
