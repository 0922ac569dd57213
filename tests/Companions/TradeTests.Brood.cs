/*
 * Tries a hen as a companion and as a foe, together with the chicks in m_LittleCharacters. The
 * chicks are units of their own behind MyBattleController, so their places, sizes and skins are
 * checked apart from hers. Each test begins a battle through the base class, strikes or is struck,
 * lets time pass and then looks at both.
 */
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Brood;

namespace Vantoria.Content.Tests.Companions;

// A hen whose chicks take part.
public sealed partial class TradeTests
{
    [Fact]
    public void Each_chick_has_one_peck_and_comes_home()
    {
        var hen = (QorVadedezAvevedBattleController)Begin("Mother Brood");
        Seconds(.5f);
        var chicks = hen.chicks.m_LittleCharacters.ConvertAll(chick => chick.MyBattleController!);
        // One assignment fills the foe's hit points and left alike. A blow is counted for each
        // frame in which the points drop, so five means five separate frames with a loss.
        var (blows, left) = (0, Foe.hpPower = 1_000_000);
        Tap(hen, seconds: 4, eachFrame: () =>
        {
            if (Foe.hpPower < left)
                blows++;
            left = Foe.hpPower;
        });
        Assert.Equal((5, 5), (chicks.Count, blows));
        Assert.False(hen.IsSkillInterval());
        foreach (var (chick, place) in chicks.Zip(hen.chicks.m_LittleCharacters))
            Assert.True(Vector3.Distance(chick.Transform.LocalPosition, place.m_IdleOffsetPosition) < .01f);
    }

    [Fact]
    public void Sweets_are_for_the_chicks_and_she_gets_up_once()
    {
        var hen = (QorVadedezAvevedBattleController)Begin("Mother Brood");
        Seconds(.5f);
        // The sweet is given to the hen, yet she stays as she is and one chick grows.
        hen.StartBodyScalingIn(PowerUpType.Donuts, false);
        Assert.Equal((false, 1), (hen.CheckPowerUpSweets(), CountGrown()));

        // The first deadly blow costs her the one revival: she stands at half her hit points and
        // the chick is still large. The second ends both.
        IsUnhurtBy(hen, Foe, 1_000_000);
        Seconds(1.5f);
        Assert.Equal((true, .5f), (hen.IsRunning(), hen.GetHpPercent()));
        Assert.Equal(1, CountGrown());
        IsUnhurtBy(hen, Foe, 1_000_000);
        Assert.Equal((false, 0), (hen.IsRunning(), CountGrown()));

        int CountGrown() => hen.chicks.m_LittleCharacters.Count(chick => ((QorPlayerBattleController2)chick.MyBattleController!).CheckPowerUpSweets());
    }

    [Fact]
    public void Buttons_are_gone_with_the_hen_whose_chicks_they_were()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.BroodingHush.Id;
        var tam = Begin("Tam");
        var hen = (QorVadedezAvevedEnemyBattleController)Foe;
        // With a revival left, the blow below would not be her last.
        hen.m_ReviveController.SetZeroRevivalCount();
        IsUnhurtBy(hen, tam, 1_000_000);
        Seconds(2);
        Assert.All(hen.chicks.m_LittleCharacters,
            chick => Assert.DoesNotContain(chick.MyBattleController!.Object.GetAllBelow<SkinnedMeshRenderer>(), skin => skin.Enabled));
    }
}
