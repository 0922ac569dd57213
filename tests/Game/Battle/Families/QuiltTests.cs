/*
 * Checks the layers of QorEvaATFieldSystem, alone and as part of a tower unit. A level picks the
 * damage limit and the number of layers; a hit up to the limit costs nothing, a heavier one is
 * still swallowed but takes a layer away. The tests also follow the count through saving,
 * restoring, refilling and removal.
 */
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Families;

public class QuiltTests
{
    [Fact]
    public void Blankets_swallow_whole_hits_until_heavy_ones_have_torn_them_off()
    {
        using var run = new UnitRun();
        var owner = run.Unit<QorEnemyBattleController2>();
        // Levels count from 1, so level 2 reads the second entries: a limit of 20 and 2 layers.
        QorEvaATFieldSystem field = new() { limitDamageByLevel = [10, 20], maxCountByLevel = [1, 2] };
        Assert.False(field.GuardDamage(Hit(1)));

        field.Init(owner, 2);
        // A hit of exactly 20 is within the limit and leaves both layers.
        Assert.True(field.GuardDamage(Hit(20)));
        Assert.Equal(2, field.FieldCount);
        Assert.Null(field.Swallow(30, 0, new() { BuffMetaData = BuffType.Poison }));
        // Neither the poison nor the hit of this player controller may cost a layer. Had one gone
        // here, the two hits of 21 below could not both be guarded.
        Assert.False(field.GuardDamage(Hit(30, run.Unit<QorEvaPlayerBattleController>(UnitType.Player))));
        Assert.True(field.GuardDamage(Hit(21)));

        field.Resume("foe_");
        Assert.True(field.GuardDamage(Hit(21)));
        Assert.False(field.GuardDamage(Hit(1)));
        field.Init(owner, 2);
        // Resume stored the count while 1 layer was left, so recovery has to bring the 2 from Init
        // down to 1.
        field.LateRecovery("foe_");
        Assert.Equal(1, field.FieldCount);
        field.AddATField(5);
        // Adding 5 to 1 stops at the maximum of 2 for this level.
        Assert.Equal(2, field.FieldCount);

        // No unit has so many levels.
        field.Init(owner, 7);
        Assert.False(field.GuardDamage(Hit(1)));

        static ATFieldDamageInfo Hit(float damage, QorBattleController2? by = null) => new() { damageValue = damage, assailantBC = by };
    }

    [Fact]
    public void Some_attacks_shake_out_new_quilts_and_whoever_takes_effects_away_takes_them_all()
    {
        using var run = new UnitRun();
        var tower = run.Unit<QorEva10thEnemyBattleController>();
        (tower.ATFieldSys.limitDamageByLevel, tower.ATFieldSys.maxCountByLevel) = ([1], [2]);
        tower.ATFieldSys.Init(tower, tower.fieldLevel);
        // Breaks one of two layers, so that skill 1 can be seen to leave the count alone and skill
        // 2 to raise it.
        tower.ATFieldSys.BreakATField(1);
        tower.GoNormalSkill(1, true);
        Assert.Equal(1, tower.ATFieldSys.FieldCount);
        tower.GoNormalSkill(2, true);
        Assert.Equal((2, BuffType.ATField), (tower.ATFieldSys.FieldCount, tower.IsBuff([BuffType.ATField])));
        tower.DeleteSkillBuff([BuffType.ATField], false);
        Assert.Equal((0, BuffType.None), (tower.ATFieldSys.FieldCount, tower.IsBuff([BuffType.ATField])));
    }
}
