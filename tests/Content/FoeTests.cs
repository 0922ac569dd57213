/*
 * Plays short battles against one chosen foe, or shows the skill of one companion, and checks hit
 * points, modes and positions. Meet picks the foe, begins the battle and waits until a player is
 * ready; ShowSkill calls Meet itself and then starts a preview in the same battle. Both leave the
 * battle in a field that Strike, Kicked and Friend read, so one of them has to come first in a
 * test. After that a test forces a skill, strikes or moves units by hand, and lets game time pass
 * with Seconds or Until. Time moves on only as these helpers step frames.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Battle.Units.Hits;

namespace Vantoria.Content.Tests;

/// <summary>Special skills of some enemies, as a player meets them.</summary>
public sealed class FoeTests : IDisposable
{
    const int Stage = 402;

    /// <summary>
    /// The test framework makes a new instance of the class for each case, so no case shares a
    /// ground or battle with another, and the seed is the same for each.
    /// </summary>
    readonly BattleGround ground = new(SharedBundles.Packed(), seed: 1);

    /// <summary>
    /// Null until Meet has run.
    /// </summary>
    QorBattleManager battle = null!;

    public void Dispose() => ground.Dispose();

    [Fact]
    public void An_echo_answers_blows_while_it_listens()
    {
        // Tuples are evaluated from left to right: Meet sets the battle that the second part
        // reads, so the two can't change places.
        var (echo, thrower) = (Meet(Enemies.KilnEcho), battle.nowShotPlayer!);
        battle.isInBattleTime = true;
        // The ground for the comparison: the same blow costs the thrower nothing before the skill
        // was used.
        Assert.False(IsAnswered());

        echo.GoNormalSkill(0, true);
        Seconds(2);
        Assert.True(IsAnswered());

        // Some let nothing come back at them.
        thrower.AddFeature(UnitFeature.InvalidReflectDamage);
        // The feature belongs to the thrower, not to the echo, so the skill still runs and only
        // this blow stays unanswered. It is taken off again before the last check, which could
        // otherwise not fail.
        Assert.False(IsAnswered());
        thrower.DeleteFeature(UnitFeature.InvalidReflectDamage);

        // Its next turn is another one.
        echo.GroupTurnEndAllSkillBuff();
        // The two calls take the place of a turn that is played to its end.
        echo.DecrementAllSkillBuff();
        Assert.False(IsAnswered());

        // Strikes the echo once and tells whether the thrower lost hit points within 1.5 seconds.
        // It can be called again and again, as it sets the mode, layer, place and hit points of
        // the thrower anew each time.
        bool IsAnswered()
        {
            // From whoever only stands there it would be an answer itself.
            thrower.SetNowMode(CharaMode.SecondSkill);
            thrower.GetAvatar()!.SetColliderLayer((int)Layer.Player);
            thrower.Transform.Position = echo.Transform.Position - new Vector3(0, 0, 2);
            // Fills up the thrower and remembers that value in one go, so that an answer to an
            // earlier blow isn't counted again.
            var before = thrower.hpPower = thrower.GetMaxHp();
            Strike(echo);
            Seconds(1.5f);
            return thrower.hpPower < before;
        }
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(7, 4)]
    public void A_blow_only_pulls_a_loop_off_the_scarf_and_it_has_more_at_higher_ranks(int rank, int loops)
    {
        var scarf = Meet(Visitors.EndlessScarf, rank);
        // Rank 1 has two loops: blows one and two leave this value as it is, and the third lowers
        // it. At rank 7 four blows are free and the fifth hurts.
        var whole = scarf.hpPower;
        for (var i = 0; i < loops; i++)
            Strike(scarf);
        // No frame is stepped between the blows and the checks, so a blow has to take effect
        // within the call itself.
        Assert.Equal(whole, scarf.hpPower);
        Strike(scarf);
        Assert.True(scarf.hpPower < whole);
    }

    [Theory]
    [InlineData(0, -2)]     // It throws itself forward,
    [InlineData(0, 2)]
    [InlineData(0, 3)]
    [InlineData(1, -1.6f)]  // and bites.
    [InlineData(1, 1.6f)]
    [InlineData(1, 1.6f, true)]     // A late blow of the turn before doesn't stop it.
    public void Foes_strike_on_either_side_and_stand_where_they_stood(int act, float way, bool isStruckLate = false)
    {
        // The foe's own turn is not awaited. The battle's course is stopped below, and the test
        // starts the act by its number, 0 or 1.
        var foe = Meet(Enemies.Pithling);
        // Until the party has lined up.
        Seconds(1.5f);
        battle.stopAllBattleStateCoroutine();
        // Home is noted before the skill moves the foe, as the last check measures from here.
        var (member, home) = (battle.nowShotPlayer!, foe.Transform.Position);
        member.SetNowMode(CharaMode.Standby);
        member.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        // The sign of the way chooses the side: with -2 the member stands at a lower Z than the
        // foe, with 2 at a higher one.
        member.Transform.Position = home + new Vector3(0, .1f, way);
        Seconds(.3f);

        foe.SetNowMode(CharaMode.SecondSkill);
        foe.GoNormalSkill(act, true);
        if (isStruckLate)
        {
            Seconds(.1f);
            // This blow lands a tenth of a second after the skill has begun, while it is still
            // under way.
            Strike(foe);
        }
        Seconds(2);
        Assert.True(member.hpPower < member.GetMaxHp());
        // Two seconds after the start, or after the late blow, the foe has to be back within a
        // hundredth of its place, so a skill that returns more slowly fails here too.
        Assert.InRange(Vector3.Distance(home, foe.Transform.Position), 0, .01f);
    }

    /// <summary>They once healed themselves with it.</summary>
    [Theory]
    [InlineData("Hushed Otter")]    // It paddles over the whole field, as its companion does.
    [InlineData("Frost Lamp")]      // Its snowballs roll there.
    public void What_lies_on_the_field_is_not_for_foes(string name)
    {
        var foe = Meet(Enemies.All.First(enemy => enemy.Name.En == name));
        Seconds(1.5f);
        battle.stopAllBattleStateCoroutine();
        var member = (QorPlayerBattleController2)battle.nowShotPlayer!;
        member.SetNowMode(CharaMode.Standby);
        member.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        // Subtracting -.1 lifts the member a little. It stands 3.5 before the foe and the heart
        // lies 1.5 before the foe's target point, so the attack passes the heart on its way.
        member.Transform.Position = foe.Transform.Position - new Vector3(0, -.1f, 3.5f);
        var heart = battle.SpawnStageItem(foe.GetTargetPoint() - new Vector3(0, 0, 1.5f), StageItem.HeartItem, "")!.Get<QorItemBattleController2>()!;
        Seconds(.3f);

        // With a single point left, any healing shows, as the check below asks for exactly 1.
        foe.hpPower = 1;
        foe.SetNowMode(CharaMode.SecondSkill);
        foe.GoNormalSkill(0, true);
        Seconds(3);
        // Proves that the attack arrived; without it, a skill that never got as far as the heart
        // would pass.
        Assert.True(member.hpPower < member.GetMaxHp());
        Assert.Equal((false, 1f), (heart.IsHit(), foe.hpPower));

        // The counterpart: the same heart does react to a member, so it wasn't merely out of order
        // before.
        heart.HitManual(member);
        Assert.True(heart.IsHit());
    }

    /// <summary>All of its sparks together once felled whoever was the first on the field.</summary>
    [Fact]
    public void One_of_the_great_spits_once_at_whoever_is_alone()
    {
        var snuffer = Meet(Enemies.Snuffer);
        Seconds(1.5f);
        battle.stopAllBattleStateCoroutine();
        var member = battle.nowShotPlayer!;
        member.SetNowMode(CharaMode.Standby);
        member.GetAvatar()!.SetColliderLayer((int)Layer.Player);

        snuffer.SetNowMode(CharaMode.SecondSkill);
        snuffer.GoNormalSkill(0, true);
        Seconds(.8f);
        // The light is a part of the foe with a controller of its own. It has to be fetched while
        // the skill runs and is kept for the check after the death.
        var light = snuffer.partsStatus1!.partsObjects![0].GetBattleController()!;
        Assert.False(light.isInvisible);
        Seconds(1.7f);
        // The upper bound shows that the member was hit, the lower one that it lost no more than
        // 40 percent. Several sparks that all count would push it below.
        Assert.InRange(member.GetHpPercent(), .6f, .99f);

        // Its light goes out with it.
        snuffer.GoNormalSkill(0, true);
        Seconds(.8f);
        // The death comes in the middle of the second skill, and no frame follows before the
        // check, so the light has to go out at once.
        snuffer.SetDeadMode();
        Assert.True(light.isInvisible);
    }

    [Fact]
    public void Soot_circles_while_somebody_takes_aim()
    {
        var soot = Meet(Enemies.Sootwing);
        var places = new List<Vector3>();
        // Meet returns when the player is in the mode Set, and nobody shoots here, so the foe is
        // watched for three seconds while that lasts. One place is noted per frame.
        for (var end = Time.Now + 3; Time.Now < end; Host.StepFrame())
            places.Add(soot.Transform.Position);
        // Highest less lowest gives the width of the path. About the same width in Z and in Y
        // makes it a circle; a foe that stands still would give 0.
        Assert.InRange(places.Max(place => place.Z) - places.Min(place => place.Z), .7f, .85f);
        Assert.InRange(places.Max(place => place.Y) - places.Min(place => place.Y), .7f, .85f);
    }

    [Theory]
    [InlineData("Tin Waistcoat")]
    [InlineData("Claybell")]
    public void Good_aim_is_worth_nothing_on_tin_and_clay_and_does_no_harm(string name)
    {
        var foe = Meet(Enemies.All.First(enemy => enemy.Name.En == name));
        var ordinary = Taken(null);
        // If an ordinary blow takes 200, a critical one may take 200 to 210: next to no gain, but
        // no loss either.
        Assert.InRange(Taken(new() { type = QorCriticalData.Type.Critical }), ordinary, ordinary * 1.05f);

        // Gives the hit points that one blow takes. The foe is filled up first, so both blows
        // start from the same value.
        float Taken(QorCriticalData? aim)
        {
            var before = foe.hpPower = foe.GetMaxHp();
            Strike(foe, aim);
            return before - foe.hpPower;
        }
    }

    [Theory]
    [InlineData("Layer Cake")]
    [InlineData("Painted Brick Heap")]
    [InlineData("Tin Waistcoat")]
    public void What_is_marked_as_strong_against_a_foe_hurts_it(string name)
    {
        var foe = Meet(Enemies.All.First(enemy => enemy.Name.En == name), rank: 6);
        var before = foe.hpPower;
        // The foe itself names the attribute, so the test follows when its data change.
        Strike(foe, attribute: foe.GetBadAttribute());
        Assert.True(foe.hpPower < before);
    }

    [Fact]
    public void A_fallen_friend_lies_beside_whoever_wakes_the_fallen_when_that_skill_is_shown()
    {
        ShowSkill("Reed", level: 1);
        // Death has to be awaited first. A friend who stands at the beginning would fulfil the
        // second condition at once, and nothing would have been shown.
        Until(() => Friend?.nowMode == CharaMode.Dead);
        Until(() => Friend!.nowMode == CharaMode.Standby);
    }

    [Theory]
    [InlineData("Bracken")]
    [InlineData("Whizz")]
    public void A_companion_who_is_kicked_flies_also_where_his_skill_is_shown(string name)
    {
        ShowSkill(name, level: 1);
        Until(() => Kicked?.nowMode == CharaMode.PreViewShot);
        var before = Kicked!.Transform.Position;
        // Height and distance have to be reached in the same frame: .3 higher and .5 further than
        // where the kick found him.
        Until(() => Kicked.Transform.Position.Y > before.Y + .3f && Kicked.Transform.Position.Z > before.Z + .5f);
    }

    [Fact]
    public void Nobody_falls_while_showing_a_skill_that_ends_a_protection()
    {
        ShowSkill("Steeple", own: true);
        // First up beyond 5, then down below 1: only after both is there a landing that could fell
        // anybody. The mode is checked 1.5 seconds later, when a fall would have begun.
        Until(() => Kicked?.Transform.Position.Y > 5);
        Until(() => Kicked!.Transform.Position.Y < 1);
        Seconds(1.5f);
        Assert.Equal(CharaMode.Standby, Kicked!.nowMode);
    }

    [Fact]
    public void Whoever_rolls_far_while_showing_a_skill_is_soon_back()
    {
        ShowSkill("Tumble");
        Until(() => Kicked?.Transform.Position.Z > 4.5f);
        Seconds(3);
        Assert.True(Kicked!.Transform.Position.Z < 6.6f);
    }

    [Theory]
    [InlineData("Blink")]
    [InlineData("Mizzle")]
    public void Whoever_dodges_while_showing_a_skill_is_still_to_be_seen(string name)
    {
        ShowSkill(name);
        // Comparing with true turns a missing unit or skill into a plain no, so the wait goes on
        // until the skill is there.
        Until(() => Kicked?.GetSkillManager()?.GetRunningSkill().Alive()?.Name.StartsWith("There") == true);
        // Looks at each frame of twelve seconds. Across the picture X runs from 0 to 1, so a
        // margin of a twentieth is kept on both sides.
        for (var end = Time.Now + 12; Time.Now < end; Host.StepFrame())
            Assert.InRange(battle.battleCameraScr.GetCamera().WorldToViewport(Kicked!.Transform.Position).X, .05f, .95f);
    }

    [Fact]
    public void Foes_that_a_shown_skill_pushes_far_away_stay_in_its_picture()
    {
        ShowSkill("Odo the Great", own: true);
        // One foe beyond 6 is enough to begin; a second later each of them has to be within the
        // width of the picture. Height isn't checked.
        Until(() => battle.enemyUnits.Any(foe => foe.Transform.Position.Z > 6));
        Seconds(1);
        Assert.All(battle.enemyUnits, foe => Assert.InRange(battle.battleCameraScr.GetCamera().WorldToViewport(foe.Transform.Position).X, 0, 1));
    }

    /// <summary>Whoever thinks about that weapon wants to see what it changes.</summary>
    [Theory]
    [InlineData("Cobb")]
    [InlineData("Odo the Great")]
    public void With_the_weapon_made_for_a_companion_another_skill_is_shown(string name)
    {
        ShowSkill(name, own: true);
        Until(() => Kicked?.GetSkillManager()?.GetRunningSkill()?.Name.StartsWith("OwnTurn5") == true);
    }

    /// <summary>
    /// Whoever shows the skill. It is looked up anew at each use and is null while any link is
    /// missing; a comparison with null is false, so Until simply keeps waiting.
    /// </summary>
    QorPlayerBattleController2? Kicked => battle.nowStageScr.Alive()?.myPutSkillPreViewPlayer.Alive()?.bc.Alive();

    /// <summary>
    /// Recognised by the name of the parent object, and null as long as no such unit is there.
    /// </summary>
    QorBattleController2? Friend => battle.playerUnits.Find(unit => unit.Alive()?.Transform.Parent.Alive()?.Object.Name == "Friend");

    /// <summary>
    /// Asks before it steps, so a condition that already holds costs no frame. After 30 seconds of
    /// game time the test fails instead of hanging.
    /// </summary>
    static void Until(Func<bool> isSo)
    {
        for (var end = Time.Now + 30; !isSo(); Host.StepFrame())
            Assert.True(Time.Now < end, "It never happens.");
    }

    /// <returns>The only one there.</returns>
    QorEnemyBattleController2 Meet(EnemyDef who, int rank = 1)
    {
        // Has to be set before the battle begins, as that is when the foes are chosen.
        Objects.First<QorBattleTest3>()!.onlyEnemyId = who.Id;
        battle = ground.Begin(Stage, BattleGround.LevelFor(Stage), hasHelper: false, rank);
        for (var end = Time.Now + 60; battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set; Host.StepFrame())
            Assert.True(Time.Now < end, "Nobody gets ready.");
        return (QorEnemyBattleController2)battle.enemyUnits[0];
    }

    /// <param name="own">With the weapon made for the companion.</param>
    void ShowSkill(string name, int level = 5, bool own = false)
    {
        // Loads the common assets of all previews.
        Meet(Enemies.Mossling);
        // Meet has left a battle with a foe in it, which has to go before the preview uses the
        // same manager.
        battle.DestroyBattle(true);
        var unit = Units.Named(name);
        battle.StartSkillPreview(unit.Job, level, npc: true, own ? unit.OwnWeaponId : 0, null, SkillPreviewType.PREVIEW_TEST);
    }

    /// <summary>
    /// Sends a blow in the name of the player whose turn it is, with power above the foe's defence:
    /// 140 against a defence of 40. Tests that compare hit points rely on a blow that isn't lost to
    /// defence.
    /// </summary>
    void Strike(QorBattleController2 foe, QorCriticalData? aim = null, AttributeType attribute = AttributeType.None) =>
        foe.AddDamage(new(battle.nowShotPlayer, 100 + foe.defPower, attribute, PartsType.Body,
            foe.GetTargetPoint(), false, 1, aim, Chance.Sure, false, false, true, AttackFeature.None, false, 0));

    static void Seconds(float time)
    {
        // Steps whole frames, so it may run over by part of one.
        for (var end = Time.Now + time; Time.Now < end;)
            Host.StepFrame();
    }
}
