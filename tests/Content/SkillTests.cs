/*
 * Tests the checks that find broken references between units, skills and effects, and rule classes
 * that nothing uses. Each test writes small templates in code, prepares them, and compares the
 * problems that SkillCheck or IdleRules reports with the exact fields or classes expected. The
 * function handed to SkillCheck.Check answers whether a name exists, so a test decides for itself
 * what is missing and needs no packed skills.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.World;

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
            // One name for each of five levels, Tap1 to Tap5, passes; the two names of
            // normalSkillNames below fall short of the five needed and are reported.
            unit.tapSkillNames = [.. Enumerable.Range(1, 5).Select(level => "P_Skill_001:Tap" + level)];
            unit.normalSkillNames = ["P_Skill_001:Turn1", "P_Skill_001:Turn2"];
            unit.enemySeartchBoxs = new QorEnemySearchBox[6];
        }));
        template.Prepare();

        // Only names that end in Bunp count as missing, so the one misspelt field is reported and
        // the shot and tap names are not.
        var problems = SkillCheck.Check([("Presets", template)], name => !name.EndsWith("Bunp"));

        Assert.Equal(
            ["Presets: row PresetTam, QorPlayerBattleController2.hitSkillName: there is no P_Skill_001:Bunp",
                "Presets: row PresetTam, QorPlayerBattleController2.normalSkillNames: has 2 entries and needs 5"],
            problems.Select(problem => problem.ToString()));
    }

    /// <summary>A skill that isn't would never begin, and nothing would tell why.</summary>
    [Fact]
    public void A_skill_is_loaded_with_whoever_has_a_field_for_it()
    {
        using var run = new HeadlessRun();
        // Prepare alone has to bring both fields into useAssetBundleNames. The empty entry of the
        // array must be left out, or it would be waited for as a bundle.
        var template = Author.Template("Bobber", o => o.With<Forgetful>(part =>
            (part.bobSkillName, part.nodSkillNames) = ("P_Skill_001:Bob", ["P_Skill_001:Nod", ""])));
        template.Prepare();
        Assert.Equal(["P_Skill_001:Bob", "P_Skill_001:Nod"], template.Get<Forgetful>()!.useAssetBundleNames);
    }

    [Fact]
    public void An_element_below_another_one_runs_too_and_one_without_a_skill_is_named()
    {
        using var run = new HeadlessRun();
        // The particle element hangs on the object of the sound element, one step deeper than the
        // skill's own elements. Its missing Sparks is reported only if the check goes down that
        // far.
        var skill = SkillKit.Skill("Beam", 1,
            skill => skill.At<QorSkillSoundElement3>(0).Object.At<QorSkillParticleElement2>(0, sparks => sparks.particleName = "Sparks"));
        var stray = Author.Template("Stray", o => o.At<QorSkillSoundElement3>(0));
        skill.Prepare();
        stray.Prepare();

        var problems = SkillCheck.Check([("Skills", skill), ("Skills", stray)], name => name != "Sparks").Select(problem => problem.ToString());

        Assert.Equal(["Skills: row Beam, QorSkill2.its parts: there is no Sparks", "Skills: row Stray, QorSkillSoundElement3: no skill runs it"],
            problems);
    }

    /// <summary>Stunned foes once wore their stars and struck as ever.</summary>
    [Fact]
    public void An_effect_without_the_skill_by_which_it_acts_is_named()
    {
        using var run = new HeadlessRun();
        // Three effects, two problems: the poison lacks its skill as it is made, the first stun
        // has its name emptied, and the second stun keeps the name it is made with and must pass.
        var skill = SkillKit.Skill("Thorn", 1, skill =>
        {
            skill.At<QorSkillPoisonBuffElement2>(0);
            skill.At<QorSkillStunBuffElement2>(0).buffAttackSkillName = "";
            skill.At<QorSkillStunBuffElement2>(0);
        });
        skill.Prepare();

        // Every name counts as existing here, so what is reported can only come from names that
        // are empty.
        Assert.Equal([nameof(QorSkillPoisonBuffElement2) + ".buffTurnEndSkillNameS", nameof(QorSkillStunBuffElement2) + ".buffAttackSkillName"],
            SkillCheck.Check([("Skills", skill)], _ => true).Select(problem => problem.Field));
    }

    /// <summary>Only units and elements on templates count as used, together with their base classes.</summary>
    [Fact]
    public void Classes_that_no_template_has_are_named_but_not_those_on_which_a_used_one_stands()
    {
        using var run = new HeadlessRun();
        var foe = Author.Template("Sockling", o => o.With<QorRevivalEnemyBattleController>());
        var skill = SkillKit.Skill("Only", 1, skill => skill.At<QorSkillSoundElement3>(0));

        var idle = IdleRules.FindParts([.. foe.GetAllBelow<Component>(inactive: true), .. skill.GetAllBelow<Component>(inactive: true)])
            .Select(problem => problem.Row).ToHashSet();

        // Subset takes the larger set first: both classes must be among the idle ones, and further
        // idle classes do no harm. New unused classes therefore don't break this test.
        Assert.Subset(idle, new HashSet<string> { nameof(QorCurveExBulletBattleController), nameof(QorSkillBgmElement) });
        Assert.DoesNotContain(idle,
            name => name is nameof(QorRevivalEnemyBattleController) or nameof(QorEnemyBattleController2) or nameof(QorSkillSoundElement2));
    }

    /// <summary>A new controller whose author has only added the field.</summary>
    sealed class Forgetful : QorAssetBundleCollection
    {
        /// <summary>
        /// Nothing in this class mentions the fields again, so a test that finds their values
        /// loaded proves that Prepare discovered them.
        /// </summary>
        public string? bobSkillName;
        public string[] nodSkillNames = [];
    }
}
