using Vantoria.Content.Skills;

namespace Vantoria.Content.Tests;

/// <summary>Packing reads all units and skills in this way.</summary>
public class SkillTests
{
    /// <summary>A unit waits for all that it names: one wrong name, and its battle never begins.</summary>
    [Fact]
    public void A_skill_that_is_not_there_and_a_level_without_one_are_found_and_named()
    {
        using var run = new HeadlessRun();
        var template = Author.Template("PresetTam", o => o.With<QorPlayerBattleController2>(unit =>
        {
            (unit.hitSkillName, unit.shotSkillName) = ("P_Skill_001:Bunp", "P_Skill_001:Shot");
            unit.tapSkillNames = [.. Enumerable.Range(1, 5).Select(level => "P_Skill_001:Tap" + level)];
            unit.normalSkillNames = ["P_Skill_001:Turn1", "P_Skill_001:Turn2"];
            unit.enemySeartchBoxs = new QorEnemySearchBox[6];
        }));
        template.Prepare();

        var problems = SkillCheck.Check([("Presets", template)], name => !name.EndsWith("Bunp"));

        Assert.Equal(
            ["Presets: row PresetTam, QorPlayerBattleController2.hitSkillName: there is no P_Skill_001:Bunp",
                "Presets: row PresetTam, QorPlayerBattleController2.normalSkillNames: has 2 entries and needs 5"],
            problems.Select(problem => problem.ToString()));
    }

    [Fact]
    public void An_element_below_another_one_runs_too_and_one_without_a_skill_is_named()
    {
        using var run = new HeadlessRun();
        var skill = SkillKit.Skill("Beam", 1, skill => skill.At<QorSkillSoundElement3>(0).Object.At<QorSkillParticleElement2>(0, sparks => sparks.particleName = "Sparks"));
        var stray = Author.Template("Stray", o => o.At<QorSkillSoundElement3>(0));
        skill.Prepare();
        stray.Prepare();

        var problems = SkillCheck.Check([("Skills", skill), ("Skills", stray)], name => name != "Sparks").Select(problem => problem.ToString());

        Assert.Equal(["Skills: row Beam, QorSkill2.its parts: there is no Sparks", "Skills: row Stray, QorSkillSoundElement3: no skill runs it"], problems);
    }

    [Fact]
    public void Classes_that_nobody_plays_are_named_but_not_those_on_which_a_played_one_stands()
    {
        using var run = new HeadlessRun();
        var template = Author.Template("Sockling", o => o.With<QorRevivalEnemyBattleController>());

        var idle = SkillCheck.FindIdleUnits([template]).Select(problem => problem.Row).ToArray();

        Assert.Contains(nameof(QorCurveExBulletBattleController), idle);
        Assert.DoesNotContain(nameof(QorRevivalEnemyBattleController), idle);
        Assert.DoesNotContain(nameof(QorEnemyBattleController2), idle);
    }

    [Fact]
    public void An_element_that_no_skill_has_is_named_and_those_on_which_others_stand_are_not()
    {
        using var run = new HeadlessRun();
        var skill = SkillKit.Skill("Only", 1, skill => skill.At<QorSkillSoundElement3>(0));

        var idle = SkillCheck.FindIdleElements([skill]).Select(problem => problem.Row).ToList();

        Assert.Contains(nameof(QorSkillBgmElement), idle);
        Assert.DoesNotContain(nameof(QorSkillSoundElement2), idle);
    }
}
