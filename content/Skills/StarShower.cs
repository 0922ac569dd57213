/*
 * Builds the bundle of one skill: the burst on the unit that uses it, the blow that runs on
 * whoever is struck, and two particle effects. The burst refers to the blow and to the stars by
 * asset name, and the blow refers to the sparks in the same way, so the parts are tied together by
 * strings and not by object references. Both effects share one material with a star painted in
 * code.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Skills;

/// <summary>Stars burst from the unit three times and strike units nearby. Plain on purpose: a skill to copy and change.</summary>
internal static class StarShower
{
    /// <summary>
    /// The part after the colon must match the short name given to the asset in Blow or Assets;
    /// rename both together.
    /// </summary>
    public const string Name = "P_Skill_StarShower", Struck = Name + ":Struck", Stars = Name + ":Stars", Sparks = Name + ":Sparks";

    public static PackStep Step => new(Name, inputs => inputs.AddFiles("Skills", "*.cs"), outputs => outputs.Bundle(Name, Assets()));

    /// <summary>The bundle of the skill, the skills that it runs on its targets, and their effects.</summary>
    public static EngineObject[] Assets()
    {
        var glow = new Material(Shader.Find("Effect/Blend")!) { Name = "star", MainTexture = PaintStar() };
        return [Burst(), Blow(), Shower("Stars", glow, 24, .5f), Shower("Sparks", glow, 8, .25f)];
    }

    static Template Burst() => SkillKit.Skill(Name, 1, skill =>
    {
        skill.At<QorSkillSoundElement2>(0, sound => sound.audioName = "P_SE_Buff");
        skill.Every<QorSkillParticleElement2>(.25f, 3, 0, stars => (stars.particleName, stars.linkMode) = (Stars, LinkMode.CenterPosition));
        // Each hit follows its stars by .1: stars at 0, .25 and .5, hits at .1, .35 and .6. A unit
        // that stays within reach takes all three, 3 × .4 = 1.2 of the attack power.
        skill.Every<QorSkillSphereHitElement2>(.25f, 3, .1f, blow =>
        {
            blow.hitRadius = 4;
            blow.atkPowerRate = .4f;
            blow.normalHitSkillAssetName = Struck;
            blow.weakHitSkillAssetName = Struck;
        });
    }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .8f));

    // Runs on the unit that was struck.
    static Template Blow() => SkillKit.Skill("Struck", .5f, skill =>
    {
        skill.At<QorSkillDamageElement2>(0);
        skill.At<QorSkillHitStopElement2>(0, stop => stop.pauseTime = .06f);
        skill.At<QorSkillSoundElement2>(0, sound => sound.audioName = "P_SE_Hit_Light_1");
        skill.At<QorSkillParticleElement2>(0, sparks => sparks.particleName = Sparks);
    });

    /// <summary>
    /// With no rate, no loop and equal Min and Max, exactly count particles appear at once. The
    /// longest lifetime, .7, equals the length of the effect, so raise both together.
    /// </summary>
    static Template Shower(string name, Material glow, int count, float size) => SkillKit.Effect(name, .7f, o =>
        o.Child("Stars").With<ParticleSystem>(stars =>
        {
            (stars.Loop, stars.Rate, stars.Bursts) = (false, 0, [new() { Min = count, Max = count }]);
            (stars.StartLifetime, stars.StartSpeed, stars.StartSize) =
                (MinMax.Between(.4f, .7f), MinMax.Between(3, 7), MinMax.Between(size / 2, size));
            (stars.StartColor, stars.StartColor2, stars.Drag) = (new(1, .8f, .3f), new(1, .5f, .6f), 2);
            (stars.Shape, stars.Radius, stars.InWorld) = (EmitShape.Sphere, .3f, true);
        }).Get<ParticleRenderer>()!.SharedMaterial = glow);

    static Texture PaintStar()
    {
        var star = new Canvas(-16, -16, 16, 16, 2).Glow(0, 0, 15, 15, 0xFFFFFF, .6f).Fill(Shape.Star(0, 0, 11, 5, 5, 1), 0xFFFFFF, 1, 1);
        var texture = star.ToPicture().ToTexture();
        texture.Name = "star";
        return texture;
    }
}
