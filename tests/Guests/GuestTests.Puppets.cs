/*
 * Checks turns that run as scenes through Attack, with the world held still during some of them.
 * The frame callback of Tap gathers what is visible only during the turn, such as the time stood
 * still, crackers waiting or foes tied. Afterwards Attack must have ended and the world must move
 * again, also when skills are missing, the puppet falls or two of them stop it together. Several
 * tests also demand X 0, the line on which the puppets meet their foes.
 */
using Vantoria.Game.Battle.Families.CupboardTheatre;

namespace Vantoria.Content.Tests.Guests;

// Puppets of the theatre, whose turns are acts in scenes.
public sealed partial class GuestTests
{
    [Fact]
    public void The_box_opens_when_its_turn_comes()
    {
        var stub = (Puppet)Begin("Stub");
        stub.SetNowMode(CharaMode.RouletteWait);
        Seconds(.5f);
        Assert.True(stub.IsSoulGem);
        Tap(stub, .3f);
        Assert.False(stub.IsSoulGem);
        // The flag and the two meshes must agree: body shown, gem hidden.
        Assert.Equal((true, false), (stub.meshBody!.Enabled, stub.meshSoulGem!.Enabled));
    }

    [Theory]
    [InlineData("Prompt", 1)]
    [InlineData("Prompt", 5)]
    [InlineData("Curtsey", 5)]
    public void Nobody_holds_the_world_still_for_long(string name, int level)
    {
        var (unit, before, still) = (Begin(name), battle.enemyUnits.Sum(foe => foe.hpPower), 0f);
        unit.SetSkillLevel(level);
        // Adds the length of each frame in which the scene stands still, so the result is in
        // seconds and does not depend on the frame rate.
        Tap(unit, 5, () => still += battle.IsSceneTimeStop() ? Time.Frame : 0);
        Assert.InRange(still, .5f, 2.6f);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        Assert.Equal((false, CharaMode.Standby, 0), (unit.Attack.IsRunning, unit.nowMode, unit.Transform.Position.X));
    }

    [Fact]
    public void The_world_goes_on_when_the_skills_of_whoever_stopped_it_are_gone_or_he_falls()
    {
        var prompt = (QorZedarePlayerBattleController)Begin("Prompt");
        // All three attacks get the same name, which leads to no skill. The turn must still end
        // and release the world within 1.6 seconds, though no skill is there to finish it.
        prompt.attack1SkillName = prompt.attack2SkillName = prompt.attack3SkillName = ["P_Skill_067:Nothing"];
        // The next turn of all comes soon after.
        Tap(prompt, 1.6f);
        Assert.Equal((false, false), (battle.IsSceneTimeStop(), prompt.Attack.IsRunning));

        Tap(prompt, .5f);
        Assert.True(battle.IsSceneTimeStop());
        // Used only as a fatal blow, while the world is held. The fall itself has to release it
        // within a tenth of a second.
        IsUnhurtBy(prompt, Foe, 1000000);
        Seconds(.1f);
        Assert.False(battle.IsSceneTimeStop());
    }

    [Fact]
    public void Limelight_strikes_a_foe_against_whom_she_is_pressed()
    {
        var lamp = Begin("Limelight");
        Strengthen();
        // The lamp is put back at .3 from the foe on each frame, so her own movement cannot make
        // room for the strike.
        Tap(lamp, seconds: 2, eachFrame: () => lamp.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, .3f), distance: .3f);
        Assert.True(Foe.hpPower < Foe.hpMaxPower);
    }

    /// <summary>Aboard a ship the coins are left when all foes are felled.</summary>
    [Fact]
    public void Trapdoor_does_not_go_on_from_coin_to_coin_for_ever()
    {
        (stage, hasOwnWeapon) = (268, true);
        var trapdoor = Begin("Trapdoor");
        foreach (var foe in battle.enemyUnits)
            Fell(foe);
        trapdoor.SearchingTarget();
        // With all foes felled there must still be a target, so it is the coins that the attack
        // goes for; it then has to end within six seconds.
        Assert.NotEqual(0, trapdoor.targetId);
        trapdoor.GoNormalSkill(0, true);
        Seconds(6);
        Assert.False(trapdoor.Attack.IsRunning);
    }

    [Fact]
    public void Two_who_hold_the_world_still_at_once_let_it_go_on()
    {
        var (prompt, curtsey) = (Begin("Prompt", "Curtsey"), Member("Curtsey"));
        curtsey.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
        Tap(curtsey);
        // Begun while the turn of Curtsey is still going, so that the two stops overlap.
        Tap(prompt, .4f);
        Assert.True(battle.IsSceneTimeStop());
        // Waits for both attacks to end, for six seconds at most. Afterwards neither the scene nor
        // either puppet may be left stopped by the other.
        for (var end = Time.Now + 6; prompt.Attack.IsRunning || curtsey.Attack.IsRunning; Host.StepFrame())
            Assert.True(Time.Now < end);
        Assert.Equal((false, false, false), (battle.IsSceneTimeStop(), prompt.IsInHitStop(), curtsey.IsInHitStop()));
    }

    [Fact]
    public void Crackers_of_the_prompter_wait_for_the_page_to_turn()
    {
        var prompt = (QorZedarePlayerBattleController)Begin("Prompt");
        prompt.SetSkillLevel(5);
        // The third cracker is for a foe who still stands.
        Strengthen();
        var (left, turned) = (0, 0f);
        Tap(prompt, 5, () =>
        {
            // left keeps the greatest number of crackers waiting at once, because the list may
            // empty again before the turn is over.
            left = Math.Max(left, prompt.attack4BulletObjects.Count);
            // Notes the health of the foes once, on the first frame in which the world moves after
            // crackers were laid; 0 means not yet noted. Harm after that moment must come on top,
            // so the final sum has to be lower.
            if (left > 0 && !battle.IsSceneTimeStop() && turned == 0)
                turned = battle.enemyUnits.Sum(foe => foe.hpPower);
        });
        Assert.Equal(3, left);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < turned);
    }

    [Fact]
    public void After_his_swoop_the_prompter_strikes_from_among_them()
    {
        var (prompt, off) = (Begin("Prompt"), new List<float>());
        prompt.SetSkillLevel(3);
        Strengthen();
        Tap(prompt, 3, () =>
        {
            // Looks only at frames in which a skill with Last in its name runs; with no skill the
            // comparison with true is false.
            if (prompt.GetSkillManager()!.GetRunningSkill()?.Object.Name.Contains("Last") == true)
                off.Add(prompt.Transform.Position.X);
        });
        // Exactly one value, 0, is expected. An empty list fails as well, so the last skill must
        // really have been seen.
        Assert.Equal([0], off.Distinct());
    }

    [Fact]
    public void On_the_greatest_night_the_prompter_goes_to_where_the_last_foe_stood()
    {
        var prompt = (Spellbinder)Begin("Prompt");
        (battle.nowAreaNo, battle.nowWaveIndex) = (183, 5);
        // Area and wave are set just before, because the win is played according to them. He must
        // stop zedareWinBoxSize short of the enemy area.
        prompt.NotifyBattleWin();
        Seconds(5);
        var way = battle.nowStageScr!.enemyAreaObject!.Transform.Position.Z - prompt.Transform.Position.Z;
        Assert.Equal((CharaMode.Win, prompt.zedareWinBoxSize), (prompt.nowMode, MathF.Round(way, 3)));
    }

    [Theory]
    [InlineData("Trapdoor", false, "")]
    [InlineData("Trapdoor", true, "Hill")]
    [InlineData("Thunder Sheet", false, "")]
    [InlineData("Thunder Sheet", true, "Trolley")]
    [InlineData("Batten", false, "Sandbag")]
    [InlineData("Tulle", false, "Runner")]
    [InlineData("Tulle", false, "Dropper")]
    [InlineData("Limelight", false, "")]
    [InlineData("Encore", true, "Thing")]
    public void Puppets_strike_with_all_that_the_theatre_has_and_stand_ready_again(string name, bool own, string thing)
    {
        hasOwnWeapon = own;
        // An empty name means that no object is looked for, so seen is true from the start.
        // Otherwise one frame with the named clone near the middle is enough.
        var (unit, before, seen) = ((Puppet)Begin(name), battle.enemyUnits.Sum(foe => foe.hpPower), thing == "");
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.SecondSkill);
        unit.GoNormalSkill();
        for (var end = Time.Now + 6; Time.Now < end; Host.StepFrame())
        {
            // In front of the foes it would strike nobody.
            seen |= battle.battleObjectsNode!.Find(thing + "(Clone)") is { } sent && MathF.Abs(sent.Position.X) < .1f;
        }
        Assert.True(seen && battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        Assert.Equal((false, 0, true), (unit.Attack.IsRunning, unit.Transform.Position.X, battle.ContainsScreen(unit.Transform.Position)));
    }

    [Fact]
    public void From_his_trolley_the_thunder_goes_over_all_foes()
    {
        hasOwnWeapon = true;
        var sheet = Begin("Thunder Sheet");
        sheet.SetNowMode(CharaMode.SecondSkill);
        sheet.GoNormalSkill();
        Seconds(4);
        // All foes must be hurt, so a trolley that stopped at the first one would fail.
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
    }

    [Theory]
    [InlineData(.2f)]    // on his way up
    [InlineData(.7f)]
    public void Who_waits_for_his_trolley_is_back_when_the_wave_is_won(float after)
    {
        hasOwnWeapon = true;
        var sheet = Begin("Thunder Sheet");
        sheet.SetNowMode(CharaMode.SecondSkill);
        sheet.GoNormalSkill();
        // Read after the skill has started but before any frame is stepped, so it is still the
        // place on the ground.
        var home = sheet.Transform.Position;
        Seconds(after);
        Assert.True(sheet.Transform.Position.Y > home.Y + 2);
        // Breaks the act off while he is more than 2 up, as a won wave would. Within .4 seconds he
        // must be back at his old height, since the rest of the act no longer brings him down.
        sheet.Attack.End();
        Seconds(.4f);
        Assert.Equal(home.Y, sheet.Transform.Position.Y, .5f);
    }

    [Fact]
    public void With_the_golden_pulley_all_foes_are_tied_up()
    {
        hasOwnWeapon = true;
        var (batten, tied) = (Begin("Batten"), 0);
        // Counts the foes stunned in the same frame, so tying them one after another, each freed
        // before the next, would not reach the full number.
        Tap(batten, 4, () => tied = Math.Max(tied, battle.enemyUnits.Count(foe => foe.GetBuff(BuffType.Stun) != null)));
        Assert.Equal(battle.enemyUnits.Count, tied);
    }

    [Fact]
    public void The_lamp_looks_for_the_rarest_first()
    {
        var limelight = Begin("Limelight");
        // The last foe in the list gets the highest claim, so neither the order of the list nor a
        // search that takes the first one found would choose it by chance.
        battle.enemyUnits[^1].rare = (byte)Game.Battle.Hud.Life.QorBattleHpGUI.RareType.RaidBoss;
        // From the other end of the wave, too: who sees nobody does not come nearer.
        limelight.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 14);
        limelight.SearchingTarget();
        Assert.Equal(battle.enemyUnits[^1].GetID(), limelight.GetEnemyTargetID());
    }
}
