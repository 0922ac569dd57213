using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the bakers of the Honeycomb Moon.</summary>
internal static class Honey
{
    const float Middle = CompanionSkills.Middle;

    public static readonly Knack FillsThePot =
        new(Words.Around(("Strikes hardest as a wave begins, and again after {0} blows of the party.", "ウェーブの初めと、仲間が{0}回攻撃したあとに、いちばん強く攻撃。"), Full));

    public static readonly Knack SlipsAway = new(EffectWords.DodgesMost);

    /// <summary>He is gone, and strikes beside his foe, however far away that is.</summary>
    public static readonly Knack HopsOver = new(Whom.AroundOne(CompanionMove.Rings)) { IsInsteadOfPattern = true };

    /// <summary>Blows of the party after which honey is seen in the pot, and after which that is full.</summary>
    public const int Risen = 5, Full = 10;

    /// <summary>The honey rises drop by drop around her, and all of it comes at once.</summary>
    public static IEnumerable<Template> Flows(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Flood", 2, 1.45f),
        // An empty pot shows nothing, and replaces the picture before it.
        Stands("Empty", 0), Stands("Risen", 5), Stands("Full", 16),
        Vanishes("Slips", .2f, "P_SE_Whoosh_1"),
        // Tapped, she tips the pot at once: a first spoonful for whoever is near, before the rest comes.
        SkillKit.Skill("Tips", .7f, skill =>
        {
            skill.Motion(0, "attack1");
            skill.Sound(.1f, "P_SE_Whoosh_2");
            skill.Shows(.2f, "Splash", Middle, 1);
            skill.Strikes(.25f, 2.6f, .4f * SkillWeights.Of(unit), CommonSkills.Scratched, CommonSkills.Scratched).From(Middle, 1);
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, .4f)),
    ];

    public static IEnumerable<Template> Crumbles(UnitDef unit) => CompanionSkills.Answers(unit, "Back", .8f, "Shower");

    public static IEnumerable<Template> Hops(UnitDef unit) => [Vanishes("Gone", .2f, "P_SE_Whoosh_2"), Vanishes("There", .1f, "P_SE_Bounce_Wood_1")];

    static Template Stands(string name, float drops) => SkillKit.Skill(name, -1, skill =>
    {
        if (drops == 0)
        {
            skill.At<QorSkillSoundElement2>(0, drip => (drip.audioName, drip.audioVolume) = ("P_SE_Debuff", .2f));
            return;
        }
        skill.Every<QorSkillParticleElement2>(2 / drops, -1, 0, drop => drop.particleName = BattleEffects.Bundle + ":Rise").From(Middle);
    }, skill => skill.linkMode = LinkMode.RootTrace);

    static Template Vanishes(string name, float seconds, string sound) => SkillKit.Skill(name, seconds + .3f, skill =>
    {
        skill.Shows(0, "Puff", Middle);
        skill.Sound(0, sound);
    }, skill => skill.intervalTime = seconds);
}
