/*
 * Checks that a hung-up gourd guards a companion near it when struck, and takes a felling blow for
 * its owner.
 */
using Vantoria.Game.Battle.Families.Allotments;

namespace Vantoria.Content.Tests.Companions;

// Who hangs something up in a garden.
public sealed partial class TradeTests
{
    [Fact]
    public void A_gourd_takes_what_would_fell_its_owner_and_its_juice_guards_whoever_is_near()
    {
        var (gourda, pell) = ((QorMikuVadirol2018PlayerBattleController)Begin("Gourda", "Pell"), Member("Pell"));
        Tap(gourda, seconds: 3);
        pell.Transform.Position = gourda.Transform.Position;
        var gourd = gourda.m_Baloons.Foremost!;
        Assert.False(IsUnhurtBy(gourd, Foe, 1));
        Assert.NotNull(pell.GetBuff(BuffType.ReduceDamage));

        Assert.False(IsUnhurtBy(gourda, Foe, 1));
        Assert.True(IsUnhurtBy(gourda, Foe, 1000000));
        Seconds(2);
        // The local was never reassigned: it equals null because the gourd has been destroyed. The
        // same blow of 1000000 then hurts the owner.
        Assert.True(gourd == null && !gourda.m_Baloons.AreThere);
        Assert.False(IsUnhurtBy(gourda, Foe, 1000000));
    }
}
