/*
 * Makes a battle unit take stage items and reads the effect on it, on its friends or on an enemy.
 * Each test opens its own field for one stage and wave and lets frames pass until the effect can
 * be seen. In the first test all items share that field, so order counts: each recovery starts
 * from what the last one left, and the enemy must have its buff before the item that removes it is
 * taken.
 */
using Vantoria.Game.Battle.Units.Projectiles;
using Vantoria.Game.Core.Enums;
using Vantoria.Game.Core.Enums.Units;

namespace Vantoria.Content.Tests.Battles;

/// <summary>Effects of items on a battlefield on the unit that takes them.</summary>
public class PlaceItemTests
{
    [Fact]
    public void Everything_that_lies_about_is_of_use()
    {
        using var field = new StageGimmickTests.Field(407, wave: 5);
        var (battle, taker) = (field.Battle, field.Land());
        // One has landed, too, and one still waits in the line.
        QorBattleController2[] friends =
            [field.Land(taker.Transform.Position + new Vector3(0, 0, 2)), battle.playerUnits.First(unit => unit.nowMode.IsInLine())];
        var foe = battle.enemyUnits[0]!;

        Take(StageItem.Shield);
        WinWave(taker);
        Assert.True(taker.IsEnabledSweetsShield());
        Take(StageItem.Revive);
        Assert.Equal(1, taker.GetReviveController()!.CurrentRevivalCount);

        // From 1 hit point, a quarter brings each friend to 25% of the maximum plus 1. The next
        // two items would add 150% more, so the last check also shows that recovery stops at the
        // maximum.
        Array.ForEach(friends, friend => friend.hpPower = 1);
        Take(StageItem.AreaRecovery25);
        Assert.All(friends, friend => Assert.Equal(friend.GetMaxHp() * .25f + 1, friend.hpPower, 1f));
        Take(StageItem.AreaRecovery50);
        Take(StageItem.AreaRecovery100);
        Assert.All(friends, friend => Assert.Equal(friend.GetMaxHp(), friend.hpPower, 1f));

        // The buff holds the share of damage that still gets through, not the share kept off: a
        // guard of 25 leaves .75.
        foreach (var (kind, left) in new[] { (StageItem.AreaGuard25, .75f), (StageItem.AreaGuard50, .5f), (StageItem.AreaGuard100, 0) })
        {
            Take(kind);
            Assert.All(friends, friend => Assert.Equal(left, friend.GetBuff(BuffType.ReduceDamage)!.GetBuffValue()));
        }
        foreach (var (kind, times) in new[] { (StageItem.AreaAttackUp50, 1.5f), (StageItem.AreaAttackUp100, 2f) })
        {
            Take(kind);
            Assert.All(friends, friend => Assert.Equal(times, friend.GetBuff(BuffType.AttackUp)!.GetBuffValue()));
        }
        // Neither buff may be lost when a unit passes from a won wave into the next.
        WinWave(friends[0]);
        Assert.All([BuffType.ReduceDamage, BuffType.AttackUp], kind => Assert.NotNull(friends[0].GetBuff(kind)));

        // It draws breath, and the snuffer takes that away.
        foe.GoNormalSkill(0, true);
        field.Until(() => foe.GetBuff(BuffType.PermanentAttackUp) != null);
        field.Seconds(2);
        Take(StageItem.AreaRemoveBuffPermanentAttackUp);
        Assert.Null(foe.GetBuff(BuffType.PermanentAttackUp));

        static void WinWave(QorBattleController2 unit)
        {
            unit.SetNowMode(CharaMode.Win);
            unit.SetNowMode(CharaMode.Standby);
        }

        void Take(StageItem kind)
        {
            // HitBullet is called directly, so the item counts as touched by the taker wherever it
            // hangs.
            battle.SpawnStageItem(new(0, 50, 0), kind, battle.GetStageItemAssetPath(kind))!.Get<QorItemBattleController2>()!.HitBullet(taker);
            field.Seconds(.3f);
        }
    }

    [Fact]
    public void Dye_makes_strong_against_what_was_too_strong()
    {
        using var field = new StageGimmickTests.Field(10005, wave: 3);
        Assert.True(field.Battle.IsAttributeBattle());
        var taker = field.Land();
        taker.SetAttribute(AttributeType.Goo);
        // Has to be read before the dye is taken, which changes the attribute it is derived from.
        var stronger = taker.GetBadAttribute();
        Objects.All<QorItemBattleController2>().First(item => item.itemType == StageItem.ChangeAttribute).HitBullet(taker);
        field.Until(() => taker.attributeType == stronger);
    }
}
