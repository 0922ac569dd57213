/*
 * Checks what happens when the princess unit's dress calls another fighter into the battle. The
 * dress is chosen by item id before Begin, the call is made once the first party member is in Set
 * mode, and the called unit then takes that member's place as nowShotPlayer. The tests follow the
 * camera, the shot and the return of the line from there.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Trials;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Tests;

public class DressOrderTests
{
    const int ThunderRobe = 980009, FittingGown = 980013, QuietSeaDress = 980011;

    [Theory]
    [InlineData(ThunderRobe, "Ember")]
    [InlineData(FittingGown, "Dress Form")]
    public void The_warden_has_the_picture_to_herself_until_she_kicks_whom_she_called(int dress, string called)
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.playerPrincessItemId = dress;
        var battle = ground.Begin(101, 5);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var member = battle.nowShotPlayer;

        battle.princessUnit!.GoDressSummonSkill(PrincessType.Player);
        // The mode alone would not do: the member is already in Set, so the wait would end before
        // anyone was called.
        Until(() => battle.nowShotPlayer != member && battle.nowShotPlayer!.nowMode == CharaMode.Set);
        Assert.Equal(Units.Named(called).Job, battle.nowShotPlayer!.GetJob());
        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);

        // The main camera must first leave the battle camera. Without this wait the check at the
        // end could pass although the picture had never changed.
        Until(() => battle.mainBattleCamera != battle.battleCameraScr.GetCamera());
        Until(() => battle.nowShotPlayer!.nowMode == CharaMode.Shot);
        Assert.Equal(battle.battleCameraScr.GetCamera(), battle.mainBattleCamera);
    }

    [Fact]
    public void Whoever_hides_in_a_ball_takes_over_its_shot_and_leaves_the_line_to_the_others()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.playerPrincessItemId = QuietSeaDress;
        var battle = ground.Begin(101, 5);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var member = battle.nowShotPlayer;

        battle.princessUnit!.GoDressSummonSkill(PrincessType.Player);
        Until(() => battle.nowShotPlayer != member && battle.nowShotPlayer!.nowMode == CharaMode.Set);
        var ball = battle.nowShotPlayer!;
        Assert.True(ball.IsPrincessOrderUnitBall());
        new Marksman(Sparring.Good, seed: 1).Shoot(battle, ball);

        // Taken before the swap, so the loss awaited below is counted from the moment the ball was
        // shot.
        var unhurt = battle.enemyUnits.Sum(foe => foe.hpPower);
        Until(() => battle.nowShotPlayer.Alive()?.IsPrincessOrderUnit() == true);
        // The ball must be inactive by the time the hidden one is the shooter, so the two never
        // stand in for each other.
        Assert.Equal((Units.Named("Otter").Job, false), (battle.nowShotPlayer!.GetJob(), ball.IsActive()));
        Until(() => battle.enemyUnits.Sum(foe => foe.hpPower) < unhurt);
        // The same member as before the call has to be back in Set, not just any fighter of the
        // party.
        Until(() => battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } next && next == member);
    }

    static void Until(Func<bool> reached)
    {
        // The time limit turns a wait that would never end into a failed test.
        for (var end = Time.Now + 30; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "It does not happen.");
    }
}
