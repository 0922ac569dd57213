/*
 * Times a frame of a packed battle in which all units act at once. Prepare opens the stage,
 * gathers princess, party, pets and enemies in one array, and deals looping skills and sparks out
 * to them. Round steps the battle and, in every tenth frame, first lets one enemy take a hit.
 */
using Vantoria.Content.Skills;
using Vantoria.Engine.Particles;

namespace Vantoria.Bench.Battle;

/// <summary>All units attack at once: 40 skills and 300 sparks are spread over all of them, bars and numbers move.</summary>
class ThickOfBattle(string what) : PackedBattle(what, 4)
{
    const int Stage = 303, Skills = 40, Sparks = 300, FramesPerBlow = 10;

    readonly Vector3[] corners = new Vector3[20_000];
    QorBattleController2[] units = [];
    int frames;

    public ThickOfBattle() : this("Frame in the thick of a battle") { }

    public override long GarbageMark => 2048;

    /// <summary>
    /// Prepare reads this before the battle opens, so an override can't rely on anything that a
    /// derived Prepare sets up after calling the base.
    /// </summary>
    protected virtual int[] Party => [];

    public override void Prepare()
    {
        Open(Stage, Party);
        units = [Battle.princessUnit!, .. Battle.playerUnits, .. Battle.petUnits, .. Battle.enemyUnits];
        var skill = SkillKit.Skill("Flurry", -1, Fill, skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace));
        skill.Prepare();
        // Deals the skills out in turn: with 12 units the first four get four each, the others
        // three.
        for (var i = 0; i < Skills; i++)
            units[i % units.Length].mySkillManager!.ExecParallelSkill(skill);
        // The division drops the remainder: 11 units get 27 sparks each, 297 in all.
        foreach (var unit in units)
            AddSparks(unit, Sparks / units.Length);
    }

    public override void Round()
    {
        // Now and then a unit really takes a hit: it reacts, sparks fly, a number appears, its bar shrinks.
        if (frames++ % FramesPerBlow == 0)
        {
            // The counter has already moved on, so the hits come at 1, 11 and 21 and strike
            // enemies 0, 1 and 2, starting over after the last. The list must not be empty.
            var struck = Battle.enemyUnits[frames / FramesPerBlow % Battle.enemyUnits.Count];
            // Full strength before each hit keeps the blows from adding up until the enemy falls.
            struck.hpPower = struck.GetMaxHp();
            struck.mySkillManager!.ExecParallelAssetPoolSkill(CommonSkills.Struck, 10, AttributeType.Goo);
        }
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new Vector3(i, i, 0) * 0.5f;
    }

    static void Fill(SceneObject skill)
    {
        skill.Motion(0, "attack1", WrapMode.Loop);
        skill.Every<QorSkillAvatarColorElement>(1, -1, 0, flash => (flash.changeColor, flash.changeTime) = (new(1.5f, 1.5f, 1.5f), .2f));
        skill.At<QorSkillMovingHitElement2>(0, take => (take.damageHit, take.hitRadius, take.keepTime) = (false, .9f, 100_000)).From(.7f);
        // Strikes the air above the stage.
        skill.Every<QorSkillSphereHitElement2>(.2f, -1, .1f, blow => (blow.hitRadius, blow.atkPowerRate) = (2, 1)).From(50);
    }

    /// <summary>
    /// New sparks come at twice the count per second and live for one second, so the maximum is
    /// what limits them and the number in the air stays near it.
    /// </summary>
    static void AddSparks(QorBattleController2 unit, int count) => unit.Object.Child("Sparks").With<ParticleSystem>(sparks =>
    {
        (sparks.Maximum, sparks.Rate, sparks.StartLifetime, sparks.StartSpeed) = (count, 2 * count, 1, MinMax.Between(1, 5));
        (sparks.Shape, sparks.Radius, sparks.GravityModifier, sparks.InWorld) = (EmitShape.Sphere, .3f, .2f, true);
    });
}
