/*
 * Tests the optional components and rules that change how a unit survives, strikes, receives
 * effects or uses skills. Most tests add a component to a unit from the shared UnitRun, set its
 * public fields, and then drive it by direct calls or by letting frames pass. Frames matter
 * wherever a component acts in its own update or a removal has to take hold. In the tests of
 * interrupted battles, Resume stores state under a key prefix and Recovery reads it back, so both
 * calls need the same prefix.
 */
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units.Hits;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitComponentTests : IDisposable
{
    readonly UnitRun run = new();

    HeadlessRun Frames => run.Rules.Run;

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(QorGutsSystemComponent.REVIVE_TYPE.VALUE, 1, 1, true)]
    [InlineData(QorGutsSystemComponent.REVIVE_TYPE.PERCENT, 30, 300, true)]
    [InlineData(QorGutsSystemComponent.REVIVE_TYPE.PERCENT, 30, 299, false)]
    public void Guts_keep_a_unit_on_its_feet_once(QorGutsSystemComponent.REVIVE_TYPE type, float needed, float hp, bool stands)
    {
        // With 1000 hit points the PERCENT rows need 30% of 1000 = 300, and exactly 300 is still
        // enough.
        var unit = run.Unit(hp: 1000);
        var guts = unit.Object.Add<QorGutsSystemComponent>();
        (guts.ReviveType, guts.ReviveValue, guts.MaxReviveCount) = (type, needed, 1);
        // Fills the stock of revivals up to MaxReviveCount, here 1, before the first check.
        guts.RecoveryReviveCount();

        unit.hpPower = hp;
        // A hit with these features gets past guts even when the hit points suffice. It is asked
        // first, and must not use up the single revival.
        Assert.False(guts.IsRevivableByGuts(Hit(AttackFeature.InstantDeath | AttackFeature.InvalidClashGauge)));
        // The check is made with the hit points from before the blow and its answer kept in
        // RevivalCheckResult; TryReviveByGuts acts on that answer after the blow has landed.
        Assert.Equal(stands, guts.RevivalCheckResult = guts.IsRevivableByGuts(Hit()));
        unit.hpPower = -5;
        guts.TryReviveByGuts();
        // A revived unit stands at 1 hit point and is invulnerable for a while; otherwise -5
        // stays. The stored answer is cleared, so one check cannot revive twice.
        Assert.Equal((stands ? 1 : -5, stands, false), (unit.hpPower, unit.IsMuteki(), guts.RevivalCheckResult));
        Frames.Seconds(1.1f);
        Assert.False(unit.IsMuteki());

        unit.hpPower = hp;
        // Only rows that revived are asked again: the hit points are back at the passing value, so
        // a refusal can only come from the spent count.
        Assert.False(stands && guts.IsRevivableByGuts(Hit()));
    }

    [Fact]
    public void Guts_protect_nobody_who_was_thrown_off_the_field_and_is_back()
    {
        var unit = run.Unit();
        var guts = unit.Object.Add<QorGutsSystemComponent>();
        (guts.RevivalCheckResult, unit.hpPower) = (true, 0);
        guts.TryReviveByGuts();
        Assert.True(unit.IsMuteki());
        // Switching the object off ends the protection at once, though its time of about a second
        // has not run out.
        unit.Object.SetActive(false);
        unit.Object.SetActive(true);
        Assert.False(unit.IsMuteki());
    }

    [Fact]
    public void Attack_grows_with_what_each_rule_counts()
    {
        var unit = run.Unit(hp: 1000);
        AttackByHitPoints adversity = Rule<QorAdversitySystem>((.5f, 1.2f), (.3f, 1.5f), (.1f, 2));
        AttackByHitPoints maxpower = Rule<QorMaxpowerSystem>((.5f, 1.1f), (1, 1.3f));
        // The pairs are (adversity, maxpower). Adversity takes the lowest step whose limit is not
        // below the hit point share, maxpower the highest step the share has reached. At 300 of
        // 1000 the share .3 meets adversity's second step exactly and gives 1.5, while maxpower
        // stays at 1 below its .5 limit.
        Assert.Equal([(1, 1.3f), (1, 1.1f), (1.2f, 1), (1.5f, 1), (2, 1)], Array.ConvertAll([1000, 600, 400, 300, 50], hp =>
        {
            unit.hpPower = hp;
            return (adversity.GetCurrentAtkUpRate(), maxpower.GetCurrentAtkUpRate());
        }));
        Assert.True(adversity.IsEnable());
        // A fallen unit has the rule switched off, whatever its hit points.
        unit.SetNowMode(CharaMode.Dead);
        Assert.False(adversity.IsEnable());

        QorOhineriSystem coins = new()
        {
            atkUpRateSettings = [Coins(0, 1.5f), Coins(1000, 2)],
            onlyForNpcAtkUpRateSettings = [Coins(1, 3)],
            enableOnlyNpcSetting = true,
        };
        coins.SetUp(unit);
        Assert.Equal(1.5f, coins.GetCurrentAtkUpRate());
        Assert.Equal(2, coins.GetAtkUpRate(1000));
        unit.charaNpcFlag = true;
        // With enableOnlyNpcSetting on, a unit flagged as NPC reads the other list. Its one step
        // starts at 1 coin, so 0 coins give 1 and not the 1.5 of the common list.
        Assert.Equal((1f, 3f), (coins.GetAtkUpRate(0), coins.GetAtkUpRate(1000)));

        // SetUp ties the rule to the unit, so later changes of hpPower reach it without another
        // call.
        AttackByHitPoints Rule<T>(params (float Limit, float Rate)[] steps) where T : AttackByHitPoints, new()
        {
            T rule = new() { atkUpRateSettings = Array.ConvertAll(steps,
                step => new AttackByHitPoints.AtkUpRateAsHP { limitHPRate = step.Limit, atkUpRate = step.Rate }) };
            rule.SetUp(unit);
            return rule;
        }

        static QorOhineriSystem.AtkUpRateAsCoin Coins(float limit, float rate) => new() { limitCoinRate = limit, atkUpRate = rate };
    }

    [Fact]
    public void Strong_enemies_in_a_wave_wake_the_giant_killer()
    {
        GiantKillingSystem killer = new() { targetRareType = [QorBattleHpGUI.RareType.Boss], atkUpPlusNumberPercent = [100, 400] };
        List<QorBattleController2> wave = [run.Unit<QorEnemyBattleController2>(), run.Unit<QorEnemyBattleController2>()];
        Assert.False(killer.CheckEnableWave(wave));
        // Until a wave with a targeted rarity has been checked the rate is neutral, so callers can
        // multiply by it without asking first.
        Assert.Equal(1, killer.GetAtkUpRate());
        wave[1].SetRare((byte)QorBattleHpGUI.RareType.Boss);
        Assert.True(killer.CheckEnableWave(wave));
        // The plus number picks an entry of atkUpPlusNumberPercent as a share of 100: index 1
        // gives 400 / 100 = 4. Index 2 lies past the end and falls back to 1, and the bare
        // property reads the first entry, 100.
        Assert.Equal((3f, 4f, 1f, 100),
            (killer.GetAtkUpRate(), killer.GetAtkUpPlusNumberRate(1), killer.GetAtkUpPlusNumberRate(2), killer.AtkUpPlusNumberPercent));
    }

    [Fact]
    public void The_first_component_of_a_kind_counts_and_can_be_taken_away()
    {
        var unit = run.Unit();
        var components = Array.ConvertAll([0, 1], _ => unit.Object.Add<QorGutsSystemComponent>());
        Assert.Same(components[0], unit.GetGutsSystem());
        // Called on the second component, yet it is the first one that goes, because the type is
        // looked up on the object. The frame after it lets the removal take hold.
        components[1].RemoveThisComponent<QorGutsSystemComponent>();
        Frames.Frames(1);
        Assert.Same(components[1], unit.GetGutsSystem());
        Assert.Null(unit.GetAdversitySystem());
    }

    [Fact]
    public void An_effect_is_given_once_in_a_battle_also_when_the_battle_was_interrupted()
    {
        var attachers = Array.ConvertAll([0, 1], _ =>
        {
            var attacher = run.Unit().Object.Add<QorLevelBuffAttacher>();
            (attacher.attachBuff, attacher.enableResume, attacher.levelType) = (BuffType.AttackUp, true, QorLevelBuffAttacher.LevelType.StageRank);
            // The setting is picked by the stage level counted from 1: level 2 takes index 1, the
            // one with power 2. The blank first entry would show a slip by one.
            attacher.levelSettings = [new(), new() { buffPower = 2, buffCount = 1 }];
            return attacher;
        });
        (run.Battle.nowStageLv, run.Battle.Enabled) = (2, false);
        // The battle has not reached its Battle state, so the attachers wait and give nothing
        // however many frames pass.
        Frames.Frames(3);
        Assert.Empty(attachers[0].TargetBC!.buffStatus);

        run.Battle.battleState = QorBattleManager.BattleState.Battle;
        // The second unit sleeps through the frame in which the first gets its effect, so it is
        // still without one when the saved state is loaded.
        attachers[1].TargetBC!.SetNowMode(CharaMode.Sleep);
        Frames.Frames(1);
        Assert.Equal((BuffType.AttackUp, 2f), (attachers[0].TargetBC!.buffStatus[0].buffType, attachers[0].TargetBC!.buffStatus[0].buffValue));

        attachers[0].TargetBC!.Resume("enemy_");
        // Carries the record that the effect was given from the first unit to the second, as if
        // the battle had been loaded again. Without it the second unit would get the effect on
        // waking, and the last check would fail.
        attachers[1].TargetBC!.Recovery("enemy_");
        attachers[1].TargetBC!.SetNowMode(CharaMode.Standby);
        Frames.Frames(1);
        Assert.Empty(attachers[1].TargetBC!.buffStatus);
    }

    [Fact]
    public void Particles_halt_with_their_unit()
    {
        var unit = run.Unit();
        var skills = unit.mySkillManager = unit.Object.Add<QorSkillManager2>();
        var particles = Frames.Make<ParticleSystem>();
        var body = unit.Object.Add<QorBodyParticleControllComponent>();
        body.ps = [particles];
        body.UpdateParticleState(QorBodyParticleControllComponent.PARTICLE_STATE.PLAY);

        // The particles follow the time stop flag from their own update, so each change is given
        // two frames before it is checked.
        skills.zedareTimeStopFlag = true;
        Frames.Frames(2);
        Assert.True(particles.Paused);
        skills.zedareTimeStopFlag = false;
        Frames.Frames(2);
        Assert.False(particles.Paused);
        unit.Resume("u_");
        // The new mode reaches the particles within the call, with no frame between. The state
        // saved as PLAY just before comes back with Recovery.
        unit.SetNowMode(CharaMode.Dead);
        Assert.Equal(QorBodyParticleControllComponent.PARTICLE_STATE.STOP, body.ParticleState);
        unit.Recovery("u_");
        Assert.Equal(QorBodyParticleControllComponent.PARTICLE_STATE.PLAY, body.ParticleState);

        // The end of a wave has cut off the skill that would have halted them.
        unit.SetNowMode(CharaMode.RouletteWait);
        Assert.Equal(QorBodyParticleControllComponent.PARTICLE_STATE.STOP, body.ParticleState);
    }

    [Fact]
    public void A_companions_skill_is_ready_again_after_its_turns()
    {
        var unit = run.Unit(UnitType.Player);
        var skill = unit.Object.Add<QorBattleNpcSkillComponent>();
        skill.maxSkillTurn = 2;
        Assert.True(unit.CheckBattleNpcSkill());
        unit.GoBattleNpcSkill();
        Assert.False(unit.CheckBattleNpcSkill());
        // Saved right after use, with the full 2 turns still to wait. The two subtractions then
        // make the skill ready, and Recovery must bring the 2 back.
        unit.Resume("npc_");
        skill.SkillTurnSubtract();
        skill.SkillTurnSubtract();
        Assert.True(unit.CheckBattleNpcSkill());
        unit.Recovery("npc_");
        Assert.Equal(2, skill.SkillTurn);
        unit.Give(BuffType.Stun);
        unit.GoBattleNpcSkillRecoveryTurn();
        // A stunned unit may not use the skill, even after the call that recovers its turns.
        Assert.False(unit.CheckBattleNpcSkill());
    }

    /// <summary>
    /// A plain body hit in which only the feature differs, so guts can tell two hits apart by
    /// nothing else.
    /// </summary>
    static QorAddDamageData Hit(AttackFeature feature = AttackFeature.None) =>
        new(null, 10, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false, false, false, feature, false, 0);
}
