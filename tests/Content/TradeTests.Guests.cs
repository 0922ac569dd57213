/*
 * Tests the baker Crumb in a real battle: how many blows his crust takes before he is hurt, and
 * that he returns after being thrown out.
 */
using Vantoria.Game.Battle.Families.Bakers;

namespace Vantoria.Content.Tests;

// Guests have trades of their own.
public sealed partial class TradeTests
{
    [Fact]
    public void A_crust_bears_light_blows_and_is_baked_anew_when_the_last_layer_is_gone()
    {
        var crumb = Begin("Crumb");
        // A blow of 1 must cost no layer. Three of 1000 then use up the three layers, and even 10
        // gets through.
        Assert.True(IsUnhurtBy(crumb, Foe, 1));
        for (var layers = 0; layers < 3; layers++)
            Assert.True(IsUnhurtBy(crumb, Foe, 1000));
        Assert.False(IsUnhurtBy(crumb, Foe, 10));

        crumb.SetNowMode(CharaMode.RouletteWait);
        Assert.True(IsUnhurtBy(crumb, Foe, 1000));
    }

    [Fact]
    public void A_baker_who_is_thrown_out_flies_back()
    {
        var crumb = (QorHeroPlayerBattleController)Begin("Crumb");
        // Height 60 puts him off the screen before he is declared out.
        crumb.Transform.Position = new(0, 60, 0);
        crumb.SetOutMode(false);
        Assert.True(crumb.isComeback && crumb.IsRunning());
        Seconds(2);
        Assert.True(!crumb.isComeback && battle.ContainsScreen(crumb.Transform.Position));
    }
}
