/*
 * Plays turns of costumed companions and foes frame by frame and checks health, place, mode and
 * the costume worn. What a battle is made from (stage, hasOwnWeapon, onlyEnemyId) is set before
 * Begin, which returns the unit under test. A turn is then started through Tap, or by setting the
 * mode and calling GoNormalSkill, and frames pass before the result is read.
 */
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CostumeAttic;

namespace Vantoria.Content.Tests.Guests;

// Companions in costumes from the attic.
public sealed partial class GuestTests
{
    [Fact]
    public void Ruffle_takes_costumes_off_on_her_way_through_a_foe_and_is_dressed_for_her_next_shot()
    {
        var ruffle = Begin("Ruffle");
        ruffle.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 8);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        HashSet<string> worn = [];
        var nearest = float.MaxValue;
        ruffle.SearchingTarget();
        ruffle.SetNowMode(CharaMode.SecondSkill);
        ruffle.GoNormalSkill(0, true);
        // The distance is taken in the loop's last clause, after StepFrame, so nearest also counts
        // the frame just played. She starts 8 away, and only a real approach brings it under 2.
        for (var end = Time.Now
            + 4; Time.Now < end; nearest = MathF.Min(nearest, Vector3.Distance(ruffle.Transform.Position, Foe.Transform.Position)))
        {
            worn.Add(ruffle.GetAvatar()!.GetNowCostumeName());
            Host.StepFrame();
        }
        Assert.True(nearest < 2 && battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // Both costumes must have been seen at some time during the four seconds; other names in
        // the set do no harm.
        Assert.Superset(new HashSet<string> { Attic.OneOff, Attic.TwoOff }, worn);
        Assert.Equal((false, true), (ruffle.Is2ndAttackMode(), ruffle.Transform.Position.Z < Foe.Transform.Position.Z));

        ruffle.SetNowMode(CharaMode.RouletteWait);
        Assert.Equal("init", ruffle.GetAvatar()!.GetNowCostumeName());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tin_figure_does_the_work_and_for_the_golden_key_it_is_the_dancer(bool own)
    {
        hasOwnWeapon = own;
        var crank = Begin("Crank");
        for (var turn = 0; turn < 3; turn++)
        {
            // No unit falls before the last turn.
            battle.enemyUnits.ForEach(foe => foe.hpPower = foe.GetMaxHp());
            // The sum is taken after the refill, so each turn has to do harm of its own. A most of
            // 1 means that a figure was out, and never two in the same frame.
            var (before, most) = (battle.enemyUnits.Sum(foe => foe.hpPower), 0);
            Tap(crank, seconds: 3, () => most = Math.Max(most, Objects.All<QorExBulletBattleController>().Count()));
            Assert.Equal((1, true, false), (most, battle.enemyUnits.Sum(foe => foe.hpPower) < before, crank.IsSkillInterval()));
            Assert.Equal(own, crank.GetAvatar()!.GetNowCostumeName() == Attic.Dancer);
        }
    }

    /// <summary>He is lent for the stage on which they are met.</summary>
    [Fact]
    public void Bustle_is_harder_on_what_came_out_of_a_trunk_and_the_party_is_told_so()
    {
        stage = 10062;
        Begin("Bustle");
        Assert.Contains(battle.enemyUnits, foe => foe.CheckFeature(UnitFeature.FairyTailAcnologia));
        Assert.Contains(QorDynamicStatusManager.Instance.BattleData.NpcBuffs,
            buff => buff.Type == QorNpcBuff.Types.FairyTailDragonSlayer && buff.GuiText != "");
    }

    /// <summary>
    /// Only the first row begins a skill: index 0 with SecondSkill saved. A saved Standby or index
    /// 2 leaves the trunk idle.
    /// </summary>
    [Theory]
    [InlineData(0, CharaMode.SecondSkill, true)]
    [InlineData(0, CharaMode.Standby, false)]
    [InlineData(2, CharaMode.SecondSkill, false)]
    public void A_trunk_begins_one_of_its_two_tricks_anew_if_the_battle_ended_amid_it(int trick, CharaMode mode, bool begins)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.Trunk.Id;
        Begin("Tam");
        Foe.SetNormalSkillNowIndex(trick);
        // Index and saved mode must both be in place before LateRecovery, which decides by them
        // whether a skill starts.
        QorBattleResume.Instance.SetInt("mode", (int)mode);
        Foe.LateRecovery("");
        Assert.Equal(begins, Foe.IsSkillInterval());
    }

    [Theory]
    [InlineData("Ruffle")]
    [InlineData("Crank")]
    public void Whoever_took_their_voices_does_as_they_do(string name)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.All.Single(foe => foe.Voice == name).Id;
        var tam = Begin("Tam");
        (tam.Object.Layer, tam.hpPower) = ((int)Layer.Player, tam.hpMaxPower = 1_000_000);
        tam.SetDisplay(true, true);
        tam.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 5);
        // Tam is placed 5 away, so a foe that stayed there after its attack would miss the limit
        // of 4 from home.
        var home = Foe.Transform.Position;
        Foe.SetEnemyTargetData(tam.GetID());
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkill(1, true);
        Seconds(4);
        Assert.Equal((true, false, true), (tam.hpPower < tam.hpMaxPower, Foe.Is2ndAttackMode(), Vector3.Distance(home, Foe.Transform.Position) < 4));

        // Leaving the attack must also take off whatever costume it put on.
        Foe.SetNowMode(CharaMode.Standby);
        Assert.DoesNotContain(Foe.GetAvatar()!.GetNowCostumeName(), (string[])[Attic.OneOff, Attic.TwoOff]);
    }
}
