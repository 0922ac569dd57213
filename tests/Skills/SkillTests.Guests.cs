/*
 * Puts single units into a test battle and checks what is peculiar to them: shields that bear a
 * blow, falls they come back from, blows that are answered, and skills that reach friends or
 * distant foes. Begin sets up the battle and gives the unit named first; Member finds the others.
 * A test then brings units into a mode or a place, deals blows with IsUnhurtBy or sets off a
 * skill, and lets Seconds run. What came of it is read from hp, buffs, modes and positions.
 * Settings such as hasOwnWeapon, stage and onlyEnemyId are made before Begin.
 */
using Vantoria.Content.World;
using Vantoria.Content.World.Beyond;
using Vantoria.Game.Battle.Families.Bakers;
using Vantoria.Game.Battle.Families.FrostFair;

namespace Vantoria.Content.Tests.Skills;

// Guests have trades of their own.
public sealed partial class SkillTests
{
    [Fact]
    public void A_crust_bears_light_blows_and_is_baked_anew_with_each_turn()
    {
        var nougat = Begin("Nougat");
        Assert.True(IsUnhurtBy(nougat, Foe, 1));
        Assert.True(IsUnhurtBy(nougat, Foe, 1000));

        // The change of mode bakes the crust anew: whatever the blow of 1000 above has cost, two
        // more of that kind are borne after it, and then even a blow of 10 gets through.
        nougat.SetNowMode(CharaMode.RouletteWait);
        for (var layers = 0; layers < 2; layers++)
            Assert.True(IsUnhurtBy(nougat, Foe, 1000));
        Assert.False(IsUnhurtBy(nougat, Foe, 10));
    }

    [Fact]
    public void A_baker_who_is_thrown_out_flies_back()
    {
        var crumb = (QorHeroPlayerBattleController)Begin("Crumb");
        // Far above the battle, so that the way back has to be flown and can't be mistaken for
        // having stayed.
        crumb.Transform.Position = new(0, 60, 0);
        crumb.SetOutMode(false);
        // He counts as running all the while; only isComeback tells that he is on his way, and it
        // must be cleared once he is back on the screen.
        Assert.True(crumb.isComeback && crumb.IsRunning());
        Seconds(2);
        Assert.True(!crumb.isComeback && battle.ContainsScreen(crumb.Transform.Position));
    }

    [Fact]
    public void The_tray_hopper_strikes_at_the_far_end_and_is_where_he_was()
    {
        var nougat = Begin("Nougat");
        // The hp of all foes is summed, because it does not matter here which of them the blow
        // meets.
        var (home, before) = (nougat.Transform.Position, battle.enemyUnits.Sum(foe => foe.hpPower));
        nougat.SearchingTarget();
        nougat.SetNowMode(CharaMode.TapSkill);
        nougat.GoTapSkill(0);
        // After .4 seconds he must be in the middle of his hop: more than 3 from home and not to
        // be hurt even by 100000. Four seconds later he is within 1 of home again.
        Seconds(.4f);
        Assert.True(Vector3.Distance(home, nougat.Transform.Position) > 3 && IsUnhurtBy(nougat, Foe, 100000));
        Seconds(4);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        Assert.Equal((true, false), (Vector3.Distance(home, nougat.Transform.Position) < 1, nougat.IsMuteki()));
    }

    [Fact]
    public void Whoever_strikes_a_friend_with_crumbs_is_struck_back()
    {
        var (crumb, pell) = (Begin("Crumb", "Pell"), Member("Pell"));
        // Two units before the foe, so that the answering blow can reach it.
        crumb.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        // Both get the same shield with Crumb as its source, yet the blow hurts Pell, who only
        // carries it, and not Crumb, who gave it.
        foreach (var friend in (ReadOnlySpan<QorBattleController2>)[crumb, pell])
            friend.SetSkillBuff(BuffType.CounterShield, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", crumb.GetID(),
                AttributeType.None, NewAttributeType.None);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        crumb.SetSkillLevel(5);
        Assert.False(IsUnhurtBy(pell, Foe));
        var words = battle.battleDamageManagerGUI!.words!;
        // Cleared after the blow at Pell, so that the one word counted below belongs to the blow
        // at Crumb.
        words.Clear();
        Assert.True(IsUnhurtBy(crumb, Foe));
        // "Missed!"
        Assert.Equal(1, words.Count);
        // Of his level, also before he has struck in this wave.
        Assert.StartsWith("Back5", crumb.GetSkillManager()!.nowSkillScr!.Name, StringComparison.Ordinal);
        // The answer is a skill that takes its time, so the loss of hp is looked for only after
        // some seconds.
        Seconds(3);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);

        // The shield hangs on its giver: when Crumb dies, Pell loses his although nobody has
        // struck it off.
        crumb.SetNowMode(CharaMode.Dead);
        Assert.Null(pell.GetBuff(BuffType.CounterShield));

        // With crumbs of two, both answer.
        Lay(pell, BuffType.CounterShield);
        // A second source joins the first instead of replacing it, and the list keeps the order in
        // which they were laid.
        pell.SetSkillBuff(BuffType.CounterShield, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", crumb.GetID(),
            AttributeType.None, NewAttributeType.None);
        Assert.Equal([pell.GetID(), crumb.GetID()], pell.GetBuff(BuffType.CounterShield)!.sourceCharaIDList);
    }

    /// <summary>More than most effects last.</summary>
    static void PassTurns(QorBattleController2 unit)
    {
        // One turn is the pair of calls, first the end of the turn for the group and then the
        // countdown; five such pairs outlast most effects.
        for (var turn = 0; turn < 5; turn++)
        {
            unit.GroupTurnEndAllSkillBuff();
            unit.DecrementAllSkillBuff();
        }
    }

    [Fact]
    public void No_humbug_gets_hard_under_a_bakers_honey()
    {
        // Has to stand before Begin, which puts up the foes, so that Foe is a Humbug.
        Objects.First<QorBattleTest3>()!.onlyEnemyId = HoneycombMoon.Foes.Humbug.Id;
        var honeydew = Begin("Honeydew", "Nougat");
        Strengthen();
        // Both blows must hurt. One alone would not show that the Humbug has failed to harden
        // after being struck.
        Assert.False(IsUnhurtBy(Foe, honeydew) || IsUnhurtBy(Foe, honeydew));

        // Whoever falls loses what is on him, and stands in line again in the next wave.
        honeydew.DeleteSkillBuff(BuffType.SSSHero01, true);
        honeydew.SetNowMode(CharaMode.RouletteWait);
        Assert.NotNull(honeydew.GetBuff(BuffType.SSSHero01));
    }

    [Fact]
    public void Honey_rises_with_the_partys_blows_and_comes_out_at_once()
    {
        var honeydew = (QorMacaroonHeroPlayerBattleController)Begin("Honeydew", "Pell");
        Assert.Equal(1.5f, honeydew.nowMacaroonSystem!.atkBuffRate);
        // Taken while the rate of 1.5 is at work; the skill pours the honey out, and atkPower has
        // to fall below this.
        var full = honeydew.atkPower;
        honeydew.SearchingTarget();
        honeydew.SetNowMode(CharaMode.TapSkill);
        honeydew.GoTapSkill(0);
        Seconds(4);
        honeydew.SetNowMode(CharaMode.Standby);
        Assert.True(honeydew.atkPower < full);

        // Also late in a battle, and in one that was lost and is continued.
        PassTurns(honeydew);
        honeydew.ResetSkillBuffAtContinue();
        // Counts on from what is there already: with atkBuffCount at 4, six blows by Pell make up
        // the ten that bring back the full power. They have a power of 1, so that the foe outlasts
        // them.
        for (var blows = honeydew.atkBuffCount; blows < 10; blows++)
            IsUnhurtBy(Foe, Member("Pell"), 1);
        Assert.Equal(full, honeydew.atkPower);
    }

    [Fact]
    public void Friends_who_wave_for_Jonquil_keep_their_honey_and_their_coat()
    {
        var jonquil = Begin("Jonquil", "Honeydew", "Icicle");
        Strengthen();
        var (honeydew, coat) = (Member("Honeydew"), Member("Icicle").GetAvatar()!.GetNode(QorFateSaberPlayerBattleController.Coat)!);
        var (full, hasWaved) = (honeydew.atkPower, false);
        // Looked at in each frame, since a friend may have turned back again before the time is
        // over.
        Tap(jonquil, seconds: 4, () => hasWaved |= honeydew.GetDirMode() == DirMode.Front);
        Assert.True(hasWaved);
        Assert.Equal(full, honeydew.atkPower);
        Assert.Equal(1, coat.LocalScale.X, .01f);
    }

    [Fact]
    public void Whoever_strikes_at_the_honey_pourer_finds_her_elsewhere()
    {
        var honeydew = Begin("Honeydew");
        // The crust would take the first one.
        IsUnhurtBy(honeydew, Foe, 1000);
        // Read between the two blows, so that the change of place can only come after the second
        // one, which does not hurt her.
        var before = honeydew.Transform.Position;
        Assert.True(IsUnhurtBy(honeydew, Foe, 1000));
        Seconds(1);
        Assert.NotEqual(before, honeydew.Transform.Position);
    }

    [Fact]
    public void A_storey_of_hedge_takes_a_blow_and_has_grown_again_before_the_next_shot()
    {
        var privet = Begin("Privet");
        privet.SetSkillLevel(2);
        // The level is set before she stands in line, because the hedge grows there: at level 2 it
        // bears two blows, and the third gets through.
        privet.SetNowMode(CharaMode.RouletteWait);
        Assert.True(IsUnhurtBy(privet, Foe) && IsUnhurtBy(privet, Foe));
        Assert.False(IsUnhurtBy(privet, Foe));

        privet.SetNowMode(CharaMode.Set);
        Assert.True(IsUnhurtBy(privet, Foe));
    }

    [Fact]
    public void Whoever_touches_the_bindweed_girl_is_tied_tighter_each_time()
    {
        var bindy = Begin("Bindy");
        Assert.False(IsUnhurtBy(bindy, Foe, 1));
        // Kept as a number and not as the buff, which the second blow may change in place.
        var once = Foe.GetBuff(BuffType.TWCurse)!.GetBuffValue();
        IsUnhurtBy(bindy, Foe, 1);
        var tied = Foe.GetBuff(BuffType.TWCurse)!;
        // The second touch adds to the curse that is there: its count goes to 2 and its value
        // rises above the first.
        Assert.Equal((2, true), (tied.repeatCount, tied.GetBuffValue() > once));
    }

    [Fact]
    public void The_stile_carrier_has_two_rails_more_after_each_blow()
    {
        var haw = Begin("Haw");
        haw.SetNowMode(CharaMode.RouletteWait);
        haw.SetNowMode(CharaMode.TapSkill);
        haw.GoTapSkill(0);
        Seconds(5);
        // The 4 is what he has after both standing in line and one blow. Without a shield the
        // count is null, which fails as well.
        Assert.Equal(4, haw.GetBuff(BuffType.BehemothShield)?.repeatCount);
    }

    [Fact]
    public void A_drop_of_dew_splashes_once_and_is_dry_until_the_next_wave()
    {
        var (dot, before) = (Begin("Dot", "Pell"), battle.enemyUnits.Sum(foe => foe.hpPower));
        dot.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        dot.SetNowMode(CharaMode.Shot);
        dot.GoTapSkill(4);
        Seconds(4);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // The splash uses the drop up: Dot has left the field, although no foe has struck.
        Assert.False(dot.IsField());
    }

    [Fact]
    public void The_well_comes_up_again()
    {
        var well = Begin("The Well");
        // A million is far more than the well can bear. It gets up from the first such fall by
        // itself, and stays down after the second.
        IsUnhurtBy(well, Foe, 1000000);
        Seconds(4);
        Assert.True(well.IsRunning());
        IsUnhurtBy(well, Foe, 1000000);
        Seconds(4);
        Assert.False(well.IsRunning());
    }

    [Fact]
    public void The_cardboard_wall_holds_now_and_then()
    {
        var wall = Begin("The Wall");
        wall.SetSkillLevel(5);
        var held = 0;
        for (var blows = 0; blows < 100; blows++)
        {
            var before = wall.hpPower;
            IsUnhurtBy(wall, Foe, 2);
            // A blow of 2 that takes only 1 was held by half; one that takes nothing at all is not
            // counted.
            held += before - wall.hpPower == 1 ? 1 : 0;
            // Each blow meets the same hp, so that the wall outlasts all hundred and they can be
            // compared.
            wall.hpPower = before;
        }
        // Wide enough for the play of chance, yet a wall that did not hold once (0) or held each
        // time (100) fails.
        Assert.InRange(held, 12, 50);
    }

    [Fact]
    public void Slices_of_marrow_bear_light_blows_and_sudden_death()
    {
        var marrow = Begin("Marrow");
        Assert.True(IsUnhurtBy(marrow, Foe, 1));
        // Three slices bear three blows of 10000; with them gone, even 10 hurts.
        for (var slices = 0; slices < 3; slices++)
            Assert.True(IsUnhurtBy(marrow, Foe, 10000));
        Assert.False(IsUnhurtBy(marrow, Foe, 10));

        // NotifyBattleStart is a routine and does its work only when it is run; afterwards a slice
        // is there again to bear a heavy blow.
        marrow.StartRoutine(marrow.NotifyBattleStart(2, false, 0));
        Assert.True(IsUnhurtBy(marrow, Foe, 10000));
    }

    [Fact]
    public void Who_pulls_the_bean_climber_out_gets_the_pole_after_him()
    {
        var (twine, before) = (Begin("Twine", "Pell"), Foe.hpPower);
        // He has to fall close to the foe, for it is his fall and no skill of his own that brings
        // the pole down on it.
        twine.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        IsUnhurtBy(twine, Foe, 1000000);
        Seconds(3);
        Assert.False(twine.IsRunning());
        Assert.True(Foe.hpPower < before);
    }

    /// <summary>
    /// The result of the roulette chooses the plant, his own weapon puts Own before it, and the
    /// level stands at the end: Good with his own weapon at level 3 gives OwnFlower3.
    /// </summary>
    [Theory]
    [InlineData(ShotRouletteResult.Normal, false, "Weed3")]
    [InlineData(ShotRouletteResult.Good, false, "Flower3")]
    [InlineData(ShotRouletteResult.Excellent, false, "Prize3")]
    [InlineData(ShotRouletteResult.Good, true, "OwnFlower3")]
    [InlineData(ShotRouletteResult.Excellent, true, "OwnPrize3")]
    public void What_grows_is_what_the_player_has_stopped_at(ShotRouletteResult stopped, bool hasOwn, string grows)
    {
        hasOwnWeapon = hasOwn;
        var sprig = Begin("Sprig");
        // Told before the tap, because the skill is chosen when it starts.
        sprig.NotifyShotRouletetResult(stopped);
        Tap(sprig, level: 3);
        Assert.StartsWith(grows, sprig.GetSkillManager()!.GetRunningSkill()!.Name);
    }

    [Fact]
    public void The_pod_stays_above_the_ground_while_both_peas_are_out()
    {
        var pod = Begin("Peasy and Posy");
        var floor = pod.Transform.Position.Y;
        var lowest = floor;
        // The lowest point of all frames is kept, as the pod could sink and be up again at the
        // end. With the floor at 0, a dip to -.4 passes and one to -.5 does not.
        Tap(pod, seconds: 3, eachFrame: () => lowest = MathF.Min(lowest, pod.Transform.Position.Y));
        Assert.True(lowest > floor - .5f, $"{floor - lowest} below it");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_bean_of_the_sky_takes_in_foes_whom_the_usual_one_misses(bool hasOwn)
    {
        hasOwnWeapon = hasOwn;
        var twine = Begin("Twine");
        var far = battle.enemyUnits[1];
        twine.Transform.Position = Foe.Transform.Position;
        // 5.2 lies between the two reaches: the usual bean falls short of it, and that of his own
        // weapon does not.
        far.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, 5.2f);
        var before = far.hpPower;
        Tap(twine);
        Seconds(3);
        Assert.Equal(hasOwn, far.hpPower < before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_thunder_rattle_drives_away_who_is_far_off(bool hasOwn)
    {
        hasOwnWeapon = hasOwn;
        var hayward = Begin("Hayward");
        // All foes stand equally far off, so that none nearer draws the blow.
        foreach (var foe in battle.enemyUnits)
            foe.Transform.Position = hayward.Transform.Position + new Vector3(0, 0, 6.5f);
        // Tapped on his way back from a wall.
        hayward.FixedLeftTransform();
        var (place, before) = (Foe.Transform.Position.Z, Foe.hpPower);
        Tap(hayward);
        Seconds(2);
        // Both weapons hurt at this distance; what tells them apart is whether the foe is pushed
        // more than 2 along Z.
        Assert.Equal((true, hasOwn), (Foe.hpPower < before, Foe.Transform.Position.Z > place + 2));
    }

    [Theory]
    [InlineData("Peasy and Posy")]
    [InlineData("Hayward")]
    [InlineData("Hayward", 5.5f)]   // his usual blow ends before, and both arms together reach farther
    [InlineData("Halcyon")]
    [InlineData("Neep")]
    [InlineData("Cobbet")]
    public void Gardeners_strike_whoever_is_near_and_are_ready_again(string name, float away = 3)
    {
        var (unit, before) = (Begin(name), battle.enemyUnits.Sum(foe => foe.hpPower));
        // Measured from the foe that stands foremost, so that away is the distance to the nearest
        // one along Z and the others are no closer.
        unit.Transform.Position = battle.enemyUnits.MinBy(foe => foe.Transform.Position.Z)!.Transform.Position - new Vector3(0, 0, away);
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill(0);
        Seconds(5);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // Ready again means more than having struck: no interval or attack may be left running,
        // and a body left kinematic would no longer be moved by forces.
        Assert.False(unit.IsSkillInterval() || unit.Attack.IsRunning || unit.GetRigidbody()!.IsKinematic);
    }

    [Fact]
    public void A_paper_screen_that_tears_throws_the_blow_back()
    {
        var (wisteria, before) = (Begin("Wisteria"), Foe.hpPower);
        wisteria.SetNowMode(CharaMode.RouletteWait);
        Assert.Equal(1, wisteria.GetBuff(BuffType.SuperOnmyouji)?.repeatCount);
        Assert.True(IsUnhurtBy(wisteria, Foe, 1));
        // The screen is used up by blows and not by time: five turns leave its count at 1.
        PassTurns(wisteria);
        Assert.Equal(1, wisteria.GetBuff(BuffType.SuperOnmyouji)?.repeatCount);
        // Checked before the heavy blow, to show that the light one was borne without being thrown
        // back.
        Assert.Equal(before, Foe.hpPower);
        Assert.True(IsUnhurtBy(wisteria, Foe, 1000));
        Assert.True(Foe.hpPower < before);
    }

    [Fact]
    public void All_friends_wave_before_the_trumpet_and_look_ahead_again()
    {
        var (jonquil, pell) = (Begin("Jonquil", "Pell"), Member("Pell"));
        jonquil.SetNowMode(CharaMode.TapSkill);
        jonquil.GoTapSkill(0);
        // Early enough to find the friend still waving; after five more seconds he must face the
        // enemy again.
        Seconds(.5f);
        Assert.Equal(DirMode.Front, pell.GetDirMode());
        Seconds(5);
        Assert.Equal((DirMode.TargetEnemy, false), (pell.GetDirMode(), jonquil.IsSkillInterval()));
    }

    [Fact]
    public void A_fence_of_asters_bears_what_is_light_and_loses_a_stick_to_what_is_not()
    {
        var aster = Begin("Aster");
        // The light blow comes while the fence still stands. After the two of 10000 the sticks are
        // gone, and 10 is enough to hurt.
        Assert.True(IsUnhurtBy(aster, Foe, 1) && IsUnhurtBy(aster, Foe, 10000) && IsUnhurtBy(aster, Foe, 10000));
        Assert.False(IsUnhurtBy(aster, Foe, 10));
    }

    [Fact]
    public void Another_leaf_stands_there_now_and_then()
    {
        var vetch = Begin("Vetch");
        // Enough hp to outlast a hundred blows, of which about half or fewer should miss.
        vetch.hpPower = 100000;
        var missed = Enumerable.Range(0, 100).Count(_ => IsUnhurtBy(vetch, Foe, 1));
        Assert.InRange(missed, 18, 55);
    }

    [Fact]
    public void Each_splash_of_a_drop_of_dew_is_counted_and_pays_so_much_in_a_battle()
    {
        var (dot, record) = (Begin("Dot"), QorDynamicStatusManager.Instance.BattleData!);
        dot.SetNowMode(CharaMode.Shot);
        Tap(dot, seconds: 2);
        Assert.Equal((1, 80), (record.GetPlayerPuchiHermeSkillCount(402), record.GetDropItemSystemGoldSum()));

        // The list goes in pairs of number and count, so this says that 402 has splashed fifty
        // times already. The next splash then pays nothing, and the sum stays at 80.
        record.PlayerPuchiHermeSkillCount = [402, 50];
        // The first splash has taken the drop off the field, so it must be put back before it can
        // be thrown again.
        dot.Object.SetActive(true);
        dot.SetNowMode(CharaMode.Shot);
        Tap(dot, seconds: 2);
        Assert.Equal(80, record.GetDropItemSystemGoldSum());
    }

    /// <summary>The Sootwing circles above a board, and now and then sinks into it.</summary>
    [Fact]
    public void Streamers_out_of_the_ground_get_up_to_whoever_hovers()
    {
        stage = 404;
        // Stage and wave decide which foes Begin puts up, and the one looked at below is the third
        // of them.
        Objects.First<QorBattleTest3>()!.startWaveNo = 2;
        var ribbons = Begin("Ribbons");
        Strengthen();
        Tap(ribbons, seconds: 2.5f);
        Assert.True(battle.enemyUnits[2].GetHpPercent() < 1);
    }

    /// <summary>The nearest unit has none, and the new one is gone with the next fall.</summary>
    /// <param name="others">Whoever is thrown first in a wave has friends only in the line.</param>
    [Theory]
    [InlineData(CharaMode.Standby)]
    [InlineData(CharaMode.RouletteWait)]
    public void A_paper_ball_leaves_a_life_to_the_friend_farthest_away(CharaMode others)
    {
        var ribbons = Begin("Ribbons", "Tam", "Pell");
        var place = Foe.Transform.Position;
        foreach (var (name, far) in (ReadOnlySpan<(string, float)>)[("Tam", 4), ("Pell", 12)])
        {
            Member(name).Transform.Position = place - new Vector3(0, 0, far);
            Member(name).SetDisplay(true, true);
            Member(name).SetNowMode(others);
        }
        var pell = Member("Pell");
        Tap(ribbons, seconds: 2.5f);
        // Tam at 4 gets nothing, and Pell at 12 gets the life.
        Assert.Equal((0, 1), (Lives("Tam"), Lives("Pell")));

        // In the row where he still stands in line he has to be brought onto the field before he
        // can fall there.
        pell.SetNowMode(CharaMode.Standby);
        IsUnhurtBy(pell, Foe, 1e7f);
        Seconds(1);
        Assert.Equal((true, 0), (pell.IsRunning(), Lives("Pell")));
        IsUnhurtBy(pell, Foe, 1e7f);
        Seconds(1);
        Assert.False(pell.IsRunning());

        // A unit without a revive controller has no life to spare, which counts as 0.
        int Lives(string name) => Member(name).GetReviveController()?.CurrentRevivalCount ?? 0;
    }
}
