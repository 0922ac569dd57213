/*
 * Checks guests who come back, change places, throw blows back, step nearer or shield themselves
 * and others. Each test sets weapon and foe before Begin, as the units are made there, then runs a
 * skill or a blow and reads health, mode and position after some seconds. Noon and Umber share one
 * place in the party: a tap of either brings out the other, who takes over health and the dial's
 * result. That change is also carried through a stored and resumed battle.
 */
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.WashingLine;
using Vantoria.Game.Battle.Families.WeatherHouse;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests.Guests;

// Guests from the barometer, the washing line, the bottle post and the lost property office.
public sealed partial class GuestTests
{
    [Fact]
    public void A_party_that_comes_back_each_turn_has_no_further_shot_and_can_lose()
    {
        Begin("Thaw", "Rumble", "Thaw", "Rumble");
        for (var turn = 0; turn < 3; turn++)
        {
            foreach (var unit in battle.playerUnits)
            {
                unit.hpPower = 0;
                unit.SetDeadMode();
                // The end of the turn is announced to each unit after its fall, as this is what
                // calls back those who return.
                unit.NotifyTurnEnd();
            }
            Seconds(3);
            Assert.All(battle.playerUnits.Where(unit => unit is ReturningPlayerBattleController), unit =>
                Assert.Equal((true, unit.GetMaxHp(), false), (unit.IsRunning(), unit.hpPower, unit.IsWaitForTurnEndProcess())));
            // Those who returned have full health, but must not be given another throw in the same
            // turn.
            Assert.False(battle.ShotOrder.IsAnybodyLeft());
        }

        var thaw = Member("Thaw");
        // Leaving the field is final, even for her: the end of the turn doesn't bring her back,
        // nor is she marked to return in the next wave.
        thaw.SetOutMode(false);
        thaw.NotifyTurnEnd();
        Seconds(3);
        Assert.Equal((false, false), (thaw.IsRunning(), thaw.forceRestoreNextWave));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_dial_promised_holds_also_for_whoever_comes_out_next(bool own)
    {
        hasOwnWeapon = own;
        var noon = (QorNightRuzidozPlayerBattleController)Begin("Noon");
        noon.NotifyShotRouletetResult(ShotRouletteResult.Excellent);
        // Half her health makes it visible whether Umber takes it over or comes out whole.
        noon.hpPower /= 2;
        Tap(noon, seconds: 2);
        var umber = (QorDayRuzidozPlayerBattleController)Member("Umber");
        Assert.Equal((true, false, ShotRouletteResult.Excellent), (umber.Object.Active, noon.Object.Active, umber.FixedShotRouletteResult));
        // The umbrella that is made for Noon gives back a tenth on the way, and half as much again with a critical one.
        var (least, most) = own ? (.59f, .66f) : (.49f, .51f);
        // Own weapon: .5 and a tenth give .6, with a critical one .65, both within .59 to .66.
        // Without it the .5 has to stay.
        Assert.InRange(umber.GetHpPercent(), least, most);
        Assert.Contains("Floods", umber.GetNormalSkillName(0));
        Assert.Equal(own, umber.IsEquippingSpecialWeapon());

        // At a rate of 100 the shield always answers, and a blow of 1000 takes a single point.
        umber.Oilskin.shieldRates = [100];
        var before = umber.hpPower;
        IsUnhurtBy(umber, Foe, 1000);
        Assert.Equal(before - 1, umber.hpPower);

        Tap(umber, seconds: 2);
        Assert.Contains(noon, battle.playerUnits);
    }

    [Fact]
    public void A_battle_that_is_taken_up_again_finds_the_same_one_outside()
    {
        var noon = (QorNightRuzidozPlayerBattleController)Begin("Noon", "Tam");
        noon.NotifyShotRouletetResult(ShotRouletteResult.Excellent);
        Tap(noon, seconds: 2);
        battle.ResumeSnapshot(false, true);
        // Stored as text and decoded again below, so the new battle gets just what survives that
        // way and no live object of the old one.
        var stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        battle.DestroyBattle();
        Host.StepFrame();
        QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(stored)!;
        battle.StartBattle(stage, 1, 0, true);
        for (var end = Time.Now + 60; battle.battleState != State.Battle; Host.StepFrame())
            Assert.True(Time.Now < end, "The battle is not taken up.");

        var umber = (QorDayRuzidozPlayerBattleController)Member("Umber");
        Assert.Equal((true, ShotRouletteResult.Excellent), (umber.Object.Active, umber.FixedShotRouletteResult));
        // Looks for the job, not for the unit from before, which belongs to the destroyed battle
        // and would never be found here.
        Assert.DoesNotContain(battle.playerUnits, unit => unit.GetJob() == Units.Named("Noon").Job);
    }

    [Fact]
    public void The_wind_throws_back_only_what_great_ones_do()
    {
        var gust = Begin("Gust");
        // The blow of an ordinary foe has to land first. The same foe is then made a boss, so rank
        // is the one thing that differs.
        Assert.False(IsUnhurtBy(gust, Foe));
        Foe.rare = (byte)QorBattleHpGUI.RareType.Boss;
        // Beyond the others, whom he sees first.
        gust.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, 5.5f);
        var before = Foe.hpPower;
        Assert.True(IsUnhurtBy(gust, Foe));
        Seconds(2);
        Assert.True(Foe.hpPower < before);
    }

    [Theory]
    [InlineData("Gust")]
    [InlineData("Quill Express")]
    public void Who_strikes_by_running_is_answered_on_the_way_home(string name)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.Buzz.Id;
        var unit = Begin(name);
        battle.isInBattleTime = true;
        unit.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
        // Read before the foe sets out, so that the answer counts whenever it comes within the 2.5
        // seconds of its run.
        var before = Foe.hpPower;
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkill(0, true);
        Seconds(2.5f);
        Assert.True(Foe.hpPower < before);
    }

    [Theory]
    [InlineData("Hail", true)]
    [InlineData("Limelight", false)]
    public void Who_aims_far_still_steps_into_reach(string name, bool own)
    {
        hasOwnWeapon = own;
        var unit = Begin(name);
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 14));
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        unit.SearchingTarget();
        // The step gets a second to finish before the attack begins, as 14 units are too far to
        // strike from where the unit stood.
        unit.GoStepSkill();
        Seconds(1);
        unit.SetNowMode(CharaMode.SecondSkill);
        unit.GoNormalSkill();
        Seconds(3);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_the_ladle_that_is_made_for_her_hail_need_not_step_nearer(bool own)
    {
        hasOwnWeapon = own;
        var hail = Begin("Hail");
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = hail.Transform.Position + new Vector3(0, 0, 9));
        hail.SearchingTarget();
        var place = hail.Transform.Position;
        hail.GoStepSkill();
        Seconds(1);
        // Nine units are within reach of her own ladle, so she moves less than half a unit. With
        // another weapon she has to step.
        Assert.Equal(own, Vector3.Distance(place, hail.Transform.Position) < .5f);
    }

    [Theory]
    [InlineData("Peg")]
    [InlineData("Suds")]
    [InlineData("Prop")]
    [InlineData("Flask")]
    [InlineData("Label")]
    [InlineData("Odd Glove")]
    [InlineData("Rook")]
    public void Whoever_comes_by_line_or_by_post_strikes_and_stands_again(string name)
    {
        var (unit, before) = (Begin(name), battle.enemyUnits.Sum(foe => foe.hpPower));
        CharaMode? striking = null;
        Tap(unit, seconds: 5, () =>
        {
            // The null check keeps the mode at the first loss of health. Later frames, when the
            // unit may stand again, don't overwrite it.
            if (striking == null && battle.enemyUnits.Sum(foe => foe.hpPower) < before)
                striking = unit.nowMode;
        });
        // Whoever counts as standing is stopped by the next blow.
        Assert.Equal(CharaMode.TapSkill, striking);
        Assert.Equal((false, true, CharaMode.Standby), (unit.Attack.IsRunning, unit.GetRigidbody()!.UseGravity, unit.nowMode));
    }

    [Fact]
    public void The_iron_is_hot_three_times_in_a_wave()
    {
        hasOwnWeapon = true;
        var starch = (QorErwinSmithPlayerBattleController)Begin("Starch");
        battle.enemyUnits.ForEach(foe => foe.hpPower = 1_000_000);
        // Four taps expect 2, 1, 0 and 0 uses left: the fourth must not take the count below zero.
        // The next wave sets it back to 3.
        for (var left = 2; left >= -1; left--)
        {
            Tap(starch, seconds: 4);
            Assert.Equal(Math.Max(left, 0), starch.m_RestraintWeaponUsageCount);
        }
        starch.NortifySetupNextWaveState();
        Assert.Equal(3, starch.m_RestraintWeaponUsageCount);
    }

    [Fact]
    public void Each_letter_has_another_address()
    {
        var flask = Begin("Flask");
        // The assignment is also the value returned, so one pass gives each foe a million and
        // notes it for the comparison.
        var before = battle.enemyUnits.ConvertAll(foe => foe.hpPower = 1_000_000);
        Tap(flask, level: 3);
        Seconds(4);
        Assert.All(battle.enemyUnits.Zip(before), foe => Assert.True(foe.First.hpPower < foe.Second));
    }

    [Fact]
    public void Two_blows_run_off_an_umbrella_and_then_it_breaks()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.WetBlanket.Id;
        var tam = Begin("Tam");
        var blanket = (QorGriamoreEnemyBattleController)Foe;
        blanket.GoNormalSkill(0, true);
        Seconds(1);
        // The blow is struck before the shield is read, as && goes from left to right. After the
        // first the shield is still there, after the second it is gone, and the third hurts.
        Assert.True(IsUnhurtBy(blanket, tam) && blanket.shieldObject!.Active);
        Assert.True(IsUnhurtBy(blanket, tam) && !blanket.shieldObject.Active);
        Assert.False(IsUnhurtBy(blanket, tam));
    }

    [Fact]
    public void Below_the_umbrella_for_everybody_friends_get_better()
    {
        hasOwnWeapon = true;
        var noon = Begin("Noon", "Tam");
        Member("Tam").SetDisplay(true, true);
        Member("Tam").hpPower /= 2;
        // Also those who wait for their throw.
        Member("Tam").SetNowMode(CharaMode.RouletteWait);
        Tap(noon, seconds: 2.5f);
        Assert.True(Member("Umber").Object.Active);
        // Tam starts from half, so .52 is the least that counts as help, while .7 keeps it from
        // being a full cure.
        Assert.InRange(Member("Tam").GetHpPercent(), .52f, .7f);
    }
}
