/*
 * Tries companions who leap, fly, roll or send something, and checks above all where they are
 * during the skill and after it. Most tests place somebody at a known distance along Z, start a
 * skill, and keep the farthest, nearest, highest or lowest place seen in any frame, since the
 * final place alone would not show the way taken. Others look at what an attack leaves behind,
 * such as gravity, a hoop or a life. The dealer's test at the end is about cards and uses counts
 * instead of places.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Tests.Companions;

// Companions who go to their foes in their own ways, or send something.
public sealed partial class TradeTests
{
    [Fact]
    public void On_her_line_the_weaver_flies_over_a_foe_and_comes_back_through_it()
    {
        var sedge = Begin("Sedge");
        var (foe, before, farthest) = (Foe.Transform.Position, Foe.hpPower, 0f);
        // Measured past the foe: with the foe at Z 10, a weaver at 11.5 gives 1.5. She starts
        // before it, so a value above 1 means that she has gone over it, and the last place must
        // be before it again.
        Tap(sedge, seconds: 4, eachFrame: () => farthest = MathF.Max(farthest, sedge.Transform.Position.Z - foe.Z));
        Assert.True(farthest > 1 && sedge.Transform.Position.Z < foe.Z && Foe.hpPower < before);
        // The flight switches gravity and shifts the model, and both must be as usual once she is
        // back.
        Assert.Equal((true, 0), (sedge.GetRigidbody()!.UseGravity, sedge.GetAvatar()!.modelOffsetX));
    }

    [Fact]
    public void The_frog_leaps_at_a_foe_past_a_coat_rack_and_is_on_her_head_again()
    {
        (stage, Objects.First<QorBattleTest3>()!.onlyEnemyId) = (406, Enemies.Mossling.Id);
        var moss = Begin("Moss");
        Strengthen();
        // Moss is put 2.6 before the foe by Tap, so the rack at 1.6 stands between them.
        battle.gimmickUnits[0].Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1.6f);
        var frog = moss.GetAvatar()!.GetNode("Frog")!;
        // The frog is a node of her figure. Its local place must be exactly the old one at the
        // end, wherever she herself stands by then.
        var (home, before, nearest) = (frog.LocalPosition, Foe.hpPower, float.MaxValue);
        Tap(moss, seconds: 2, eachFrame: () => nearest = MathF.Min(nearest, MathF.Abs(frog.Position.Z - Foe.GetTargetPoint().Z)));
        Assert.True(nearest < .5f && Foe.hpPower < before && frog.LocalPosition == home);
    }

    [Theory]
    [InlineData("Ivy")]
    [InlineData("Samara")]
    [InlineData("Halcyon")]
    public void Who_aims_at_a_weak_spot_strikes_it(string name)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.Siltback.Id;
        var unit = Begin(name);
        Strengthen();
        // The weak spot has hit points of its own, which Strengthen leaves alone, so a loss here
        // means that the spot itself was struck.
        var before = Foe.partsStatus1!.hpPower;
        Tap(unit, seconds: 2);
        Assert.True(Foe.partsStatus1.hpPower < before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_strikes_the_hoop_roller_while_she_waits_may_meet_her_hoop_unless_she_is_stunned(bool isStunned)
    {
        var hazel = (QorTeraReveduzidBattleController)Begin("Hazel");
        hazel.counter.m_CounterRate = 100;
        // Farther away than her ring reaches.
        hazel.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 8);
        if (isStunned)
            Lay(hazel, BuffType.Stun);
        var before = Foe.hpPower;
        Assert.False(IsUnhurtBy(hazel, Foe));
        Seconds(2);
        // Both sides have to agree: stunned, the foe keeps its hit points; otherwise they must
        // have changed.
        Assert.Equal(isStunned, Foe.hpPower == before);
    }

    [Fact]
    public void A_hoop_that_fell_with_its_owner_is_there_again_in_the_next_wave()
    {
        var hazel = Begin("Hazel");
        var hoop = hazel.GetAvatar()!.GetNode("Hoop")!;
        // Felling shrinks the hoop to 0 without a frame passing. ResetData and the waiting mode,
        // called as for a new wave, bring it back to 1.
        Fell(hazel);
        Assert.Equal(0, hoop.LocalScale.X);
        hazel.ResetData();
        hazel.SetNowMode(CharaMode.RouletteWait);
        Assert.Equal(1, hoop.LocalScale.X);
    }

    [Fact]
    public void After_his_blow_the_roof_leaper_is_in_a_safe_place_and_he_stays_on_his_feet_once()
    {
        var swift = Begin("Swift");
        Tap(swift, seconds: 5);
        Assert.True(MathF.Abs(swift.Transform.Position.Z - Foe.Transform.Position.Z) > 1 && MathF.Abs(swift.Transform.Position.Y) < .1f
            && swift.GetRigidbody()!.UseGravity);
        // Twice his full hit points would fell him if nothing held him up. What counts is that he
        // is not dead, so the result is dropped.
        IsUnhurtBy(swift, Foe, 2 * swift.GetMaxHp());
        Assert.False(swift.IsDead());
    }

    [Fact]
    public void Whose_loop_fells_its_foe_comes_down_beside_the_next_one_and_not_into_the_ground_below_it()
    {
        stage = 101;
        var brisa = Begin("Brisa");
        Strengthen();
        // Comes after Strengthen, which would fill it again. The first blow of the loop fells this
        // foe and forces her on to the next.
        Foe.hpPower = 1;
        Tap(brisa, seconds: 3);
        Assert.InRange(brisa.Transform.Position.Y, -.2f, .5f);
    }

    /// <summary>Otherwise foes would strike at the air below them, and the last blow would be as hard as after a kick.</summary>
    [Theory]
    [InlineData("Brisa")]
    [InlineData("Swift")]
    [InlineData("Cupola")]
    public void The_turn_of_who_comes_down_from_above_ends_after_the_last_blow(string name)
    {
        stage = 101;
        var unit = Begin(name);
        Strengthen();
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1.6f);
        // Runs the turn as the battle does and waits for its routine, since the moment it is done
        // is what the test is about.
        var turn = battle.StartRoutine(battle.PlaySecondSkill(unit, oneMore: false))!;
        for (var late = Time.Now + 15; !turn.Done; Host.StepFrame())
            Assert.True(Time.Now < late, "The turn does not end.");

        var left = Foe.hpPower;
        // Without this, a skill that strikes nobody would pass, because the hit points would not
        // change afterwards either.
        Assert.True(left < Foe.hpMaxPower);
        Seconds(2);
        Assert.Equal(left, Foe.hpPower);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Nobody_is_flung_away_by_the_foe_that_is_struck(int side)
    {
        // On level ground.
        stage = 101;
        var linnet = Begin("Linnet Aloud");
        Strengthen();
        var foe = Foe.Transform.Position;
        // With side 1 she stands 1.6 before the foe, with side -1 as far behind it. The short Tap
        // leaves her there.
        var beside = linnet.Transform.Position = foe - new Vector3(0, 0, 1.6f * side);
        Tap(linnet);
        Seconds(3);
        Assert.Equal(beside.Z, linnet.Transform.Position.Z, .5f);
        // The foe must not have moved at all, while half a unit along Z is allowed to her.
        Assert.Equal(foe, Foe.Transform.Position);
    }

    [Fact]
    public void Who_stamps_on_a_foe_stays_above_it_while_its_figure_reels()
    {
        var fennel = Begin("Fennel");
        Strengthen();
        // Kept as a number from the start, so that the foe's own reeling does not shift the point
        // she is measured from.
        var (foe, farthest) = (Foe.Transform.Position.Z, 0f);
        Tap(fennel, seconds: 2, eachFrame: () => farthest = MathF.Max(farthest, fennel.Transform.Position.Z - foe));
        Assert.InRange(farthest, -.1f, .3f);
    }

    [Fact]
    public void Foes_who_are_drawn_from_both_sides_do_not_press_the_companion_into_the_ground()
    {
        stage = 101;
        var bindy = Begin("Bindy");
        Strengthen();
        bindy.SetLiveMode();
        // Bindy stands between the two: 1.5 behind the first foe and 2.3 before the second, which
        // is put at 3.8.
        var place = bindy.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, 1.5f);
        battle.enemyUnits[1].Transform.Position = Foe.Transform.Position + new Vector3(0, 0, 3.8f);
        Tap(bindy);
        Seconds(3);
        // Compares the whole distance, so sinking by .2 fails as well as being pushed aside.
        Assert.Equal(place, bindy.Transform.Position, (was, now) => Vector3.Distance(was, now) < .2f);
    }

    [Theory]
    [InlineData("Bramble", 1.5f)]
    [InlineData("Rill", -1.5f)]
    public void Who_lies_in_the_way_of_a_foe_that_is_pushed_or_drawn_is_not_hurled_away(string name, float along)
    {
        stage = 101;
        var striker = Begin(name, "Odo");
        Strengthen();
        // Takes the second foe 30 farther away, so that the push or pull concerns the first.
        battle.enemyUnits[1].Transform.Position += new Vector3(0, 0, 30);
        var (foe, odo) = (Foe.Transform.Position, Member("Odo"));
        odo.SetLiveMode();
        // Odo lies where the foe is headed: behind it when Bramble pushes, between it and the
        // striker when Rill draws.
        odo.Transform.Position = foe + new Vector3(0, 0, along);
        var farthest = 0f;
        Tap(striker, seconds: 3, eachFrame: () => farthest = MathF.Max(farthest, Vector3.Distance(foe, odo.Transform.Position)), distance: 3.2f);
        // He begins 1.5 from the foe's old place. At least 2 shows that he was moved, at most 5
        // that he was not hurled.
        Assert.InRange(farthest, 2, 5);
    }

    [Fact]
    public void One_jump_brings_the_cart_to_a_foe_however_far_it_stands()
    {
        var cobb = Begin("Cobb");
        cobb.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 11);
        cobb.SearchingTarget();
        cobb.SetNowMode(CharaMode.FrontBackStep);
        cobb.GoStepSkill();
        var highest = 0f;
        // Ends with the skill or after 10 seconds, whichever comes first, and keeps the top of the
        // jump on the way.
        for (var end = Time.Now + 10; cobb.IsSkillInterval() && Time.Now < end; Host.StepFrame())
            highest = MathF.Max(highest, cobb.Transform.Position.Y);
        Assert.InRange(Foe.Transform.Position.Z - cobb.Transform.Position.Z, 1, 4.5f);
        Assert.True(highest > 1.5f && cobb.GetRigidbody()!.UseGravity);

        // It sits on a post.
        cobb.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        // Raised after the cart was placed; the other way round the cart would take its height
        // from the lifted foe.
        Foe.Transform.Position += new Vector3(0, 3.6f, 0);
        Tap(cobb);
        Seconds(2);
        Assert.True(Foe.hpPower < Foe.hpMaxPower);
    }

    [Fact]
    public void Whoever_was_pressed_through_the_end_of_the_stage_comes_back()
    {
        var tam = Begin("Tam");
        var end = battle.GetBoundsStageOut()!.Value.Max.Z;
        // Puts him 2.5 beyond the end of the stage. He must come back to somewhere between the foe
        // and that end.
        tam.Transform.Position = new(0, 1, end + 2.5f);
        Seconds(1);
        Assert.InRange(tam.Transform.Position.Z, Foe.Transform.Position.Z, end);
    }

    [Theory]
    [InlineData("Otter")]
    [InlineData("Coot")]
    [InlineData("Ruffle")]
    public void Who_goes_through_a_foe_from_above_does_not_dive_into_the_ground(string name)
    {
        var unit = Begin(name);
        Strengthen();
        var (ground, lowest) = (Foe.Transform.Position.Y, float.MaxValue);
        // Starts 4 above the foe and a little before it, and the short Tap keeps that height for
        // the dive.
        unit.Transform.Position = Foe.Transform.Position + new Vector3(0, 4, -1.2f);
        Tap(unit);
        for (var end = Time.Now + 2; Time.Now < end; Host.StepFrame())
            lowest = MathF.Min(lowest, unit.Transform.Position.Y);
        Assert.True(Foe.hpPower < Foe.hpMaxPower);
        // The lower limit is the dive into the ground. The upper one fails a companion who has
        // stayed in the air.
        Assert.InRange(lowest, ground - .2f, ground + 2);
    }

    [Fact]
    public void With_the_dealers_own_coin_some_cards_of_the_player_bring_more_of_them()
    {
        hasOwnWeapon = true;
        var dealer = (QorEvolvedGamblerPlayerBattleController)Begin("Copper Fortune");
        var cards = QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData;
        // Counted first as a member, then as the player's dealer, who must be dealt at least nine
        // tenths as many golden cards. The tenth leaves room for chance.
        var ofMember = CountGolden();
        dealer.SetNpcFlag(false);
        Assert.InRange(CountGolden(), ofMember * 0.9f, float.MaxValue);
        dealer.SetNpcFlag(true);
        // Members are dealt no such cards, as many golden ones as with the usual coin, and also golden ones in place of black ones.
        (dealer.blackCardRate, dealer.goldCardRate, dealer.platinumCardRate, dealer.shinPlatinumCardRate) = (100_000, 100, 0, 0);
        // The black rate is a thousand times the golden one, yet as a member the dealer is dealt
        // golden cards and no others.
        dealer.SettingCards();
        Assert.All(dealer.selectCards, card => Assert.Equal((int)EvolvedGamblerCardUI.CardType.gold, card));

        dealer.SetNpcFlag(false);
        // Set after the flag was taken away, since it is as the player's dealer that this kind of
        // card is to turn up.
        dealer.infinityCardRate = 100_000;
        dealer.SettingCards();
        dealer.SetNowMode(CharaMode.PreViewShot);
        dealer.GoTapSkill(0);
        Seconds(8);
        // After 8 seconds the choice is still open: five cards lie there and none has been
        // counted. Nine seconds later one is counted and the dealer has stepped aside.
        Assert.Equal((true, 0, 5), (dealer.IsTapSkillInterval(), cards.CountCards(), dealer.evolvedGamblerCardUI!.GetCardList().Count));
        Seconds(9);
        Assert.Equal((false, 1), (dealer.Object.Active, cards.CountCards()));

        float CountGolden()
        {
            var golden = 0;
            // Deals 2,000 hands, so that the number of golden cards hardly depends on luck.
            for (var i = 0; i < 2000; i++)
            {
                dealer.SettingCards();
                golden += dealer.selectCards.Count(card => card == (int)EvolvedGamblerCardUI.CardType.gold);
            }
            return golden;
        }
    }
}
