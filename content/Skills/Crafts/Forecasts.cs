/*
 * Makes the words and the skills for five people of the weather. The Knack fields tell the player
 * what somebody can do, and the methods that return templates make the skills for it, under names
 * that are looked up with Wards.Own. Those who take turns share Changes, and those who get up
 * again share GetsUp; they differ only in sound, effect and size. HasCloud works on a body
 * instead, and adds a part that is hidden at first.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the people of the barometer. Each is in charge of one weather, and gets up again soon after a defeat.</summary>
internal static class Forecasts
{
    /// <summary>In the models of <see cref="SkillThings"/>, and on the body that has it.</summary>
    public const string Cloud = "Rain cloud";

    const float Middle = CompanionSkills.Middle;

    /// <summary>
    /// Words alone; the two short skills for vanishing and coming back are made in Mist.
    /// </summary>
    public static readonly Knack IsMist = new(EffectWords.DodgesMost);

    /// <summary>
    /// The three results are the skills of Promises, with strengths of 1.25, 1.5 and 1.9.
    /// </summary>
    public static readonly Knack KeepsPromises =
        new(("Your kick stops a dial: the better the result, the harder she strikes. After a tap, Umber takes her place.", "キックで文字盤が止まる：結果がよいほど攻撃が強い。タップのあと、アンバーと交代。"));

    /// <summary>Percent of blows that run off her oilskin, by level.</summary>
    public static readonly int[] Oilskin = [20, 25, 30, 35, 40];

    /// <summary>
    /// Must stay below Oilskin, which it reads while static fields are set from top to bottom. Text
    /// and levels use the same array: 20 percent at level 1, 40 at level 5.
    /// </summary>
    public static readonly Knack RunsOff =
        new(Words.Joined([EffectWords.Unharmed(Oilskin), ("After a tap, Noon takes her place.", "タップのあと、ヌーンと交代。")]))
        {
            Levels = EffectWords.UnharmedByLevel(Oilskin),
        };

    /// <summary>
    /// Two objects with the same words, so that each of the two can be told from the other.
    /// </summary>
    public static readonly Knack Freezes = new(Lives.NeverStaysDown), ClapsAgain = new(Lives.NeverStaysDown);

    /// <summary>
    /// Holds words only: no Moves, Adds or Needs are set, so this object changes no skill.
    /// </summary>
    public static readonly Knack OutshoutsBosses =
        new(("In attribute battles, always has the better attribute against bosses.", "属性の戦いで、ボスにはいつも有利な属性で攻撃。"));

    public static readonly Knack AimsFarther = new(("With the weapon made for her, strikes much farther away.", "専用の武器なら、ずっと遠くの敵にも届く。"));

    public static readonly Knack SendsBack = new(("Blows of bosses don't harm him: he strikes back.", "ボスの攻撃ではダメージを受けず、お返しする。"));

    /// <summary>Seconds in which she is gone are few: her attacker still misses her.</summary>
    public static IEnumerable<Template> Mist(UnitDef unit) => [Fades("Gone", "P_SE_Whoosh_1", "Rise"), Fades("There", "P_SE_Wave", "Splash")];

    /// <summary>The better the dial stood, the more of it comes true.</summary>
    public static IEnumerable<Template> Promises(UnitDef unit) =>
    [
        .. Keeps(unit, "Fair", 1.25f, 1), .. Keeps(unit, "Fine", 1.5f, 1.15f), .. Keeps(unit, "Glorious", 1.9f, 1.35f), Changes,
        // The umbrella stays open between the two, with room for the whole party.
        SkillKit.Skill("ChangesDry", 1, skill =>
        {
            // No blending, since a new body has no earlier pose to come from.
            skill.Motion(0, "land", blend: 0);
            skill.Shows(0, "Puff", .1f, 1.2f);
            skill.Shows(.1f, "Ring", Middle);
            skill.Sound(0, "P_SE_Draw_Open_1");
            skill.Sound(.1f, "P_SE_Buff");
            skill.Face(0, QorAvatar.LooksType.Joy, 1);
            // One hit on friends instead of foes, because hitFriend is set on the skill below. It
            // covers the whole field and those who wait as well.
            skill.At<QorSkillSphereHitElement2>(.15f, shelter =>
            {
                (shelter.hitRadius, shelter.reachesWaiting) = (SkillKit.WholeField, true);
                // The same skill for a normal and a weak hit, so no friend gets less than another.
                shelter.normalHitSkillAssetName = Wards.Own(unit, "Sheltered");
                shelter.weakHitSkillAssetName = Wards.Own(unit, "Sheltered");
                shelter.hitSkillPosition = HitSkillPos.HitCharacterCenter;
            }).From(Middle);
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("Sheltered", .8f, skill =>
        {
            // Runs on the friend who was hit, not on her who changes: the shelter starts it as a
            // hit skill, once for each.
            skill.At<QorSkillRecoveryElement2>(0, dry => dry.recoveryRitu = .1f);
            skill.Shows(0, "Heal", .4f);
        }),
    ];

    /// <summary>
    /// Hands over Changes like any other tap, then names ChangesDry as the skill after the change.
    /// That is what sets these apart from the tap in Showers, which leaves the name alone.
    /// </summary>
    static IEnumerable<Template> Keeps(UnitDef unit, string name, float strength, float larger) =>
        OtherForms.Taps<QorSkillRuzidozTransformationElement2>(unit, name, strength, larger, "Changes",
            form => form.exTransformationAfterSkillName = Wards.Own(unit, "ChangesDry"));

    /// <summary>
    /// Three steps of strength, 1.35, 1.5 and 1.9. Only the first also changes places, and only the
    /// last is widened to all. Wards.Shown and Wards.Leaps go in pairs: the second has the name of
    /// the first with "Shown" after it.
    /// </summary>
    public static IEnumerable<Template> Showers(UnitDef unit) =>
    [
        .. OtherForms.Taps(unit, "Pours", 1.35f, 1.1f, "Changes"), .. CompanionSkills.Again(unit, "Floods", 1.5f, 1.2f),
        .. CompanionSkills.Again(unit, "Deluge", 1.9f, 1.6f, farther: CompanionSkills.OnAll), Changes,
        Wards.Shown(unit, "RunsOff", "P_SE_Bounce_Felt_1", .7f), Wards.Leaps(unit, "RunsOffShown", .6f, 1.2f, 1.2f),
    ];

    /// <summary>The ice collects itself again.</summary>
    public static IEnumerable<Template> Ice(UnitDef unit) => GetsUp(unit, "P_SE_Hit_Critical_1", "Splash", .9f);

    /// <summary>The thunder begins far away.</summary>
    public static IEnumerable<Template> Thunder(UnitDef unit) => GetsUp(unit, "P_SE_Boss", "Ring", 1.2f, skill =>
    {
        // Time and strength of three quakes, each stronger than the one before. The last comes at
        // .8, together with the second effect of GetsUp.
        foreach (var (time, range) in (ReadOnlySpan<(float, float)>)[(0, .08f), (.4f, .16f), (.8f, .4f)])
            skill.Quake(time, range);
    });

    /// <summary>The coat tails have it before he has.</summary>
    public static IEnumerable<Template> Returns(UnitDef unit) => CompanionSkills.Answers(unit, "Returns", 1.1f, "Puff");

    /// <summary>Over the hat, as long as the dial's best lasts.</summary>
    public static void HasCloud(SceneObject body)
    {
        // Inactive nodes are searched too. A body without a node called "Name" ends in an
        // exception here, so that node has to be made first.
        var cloud = Array.Find(body.GetAllBelow<Transform>(inactive: true), node => node.Name == "Name")!.Object.Child(Cloud).Scaled(.3f, .3f, .3f);
        // The constant is both the key of the mesh and the name of the node; changing it changes
        // both.
        cloud.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(Cloud));
        cloud.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        // Stays hidden until something switches the node on.
        cloud.SetActive(false);
    }

    /// <summary>
    /// Makes a new template at each call, so every list that needs it holds its own and none
    /// depends on another.
    /// </summary>
    static Template Changes => SkillKit.Skill("Changes", .6f, skill =>
    {
        skill.Motion(0, "land", blend: 0);
        skill.Shows(0, "Puff", .1f, 1.2f);
        skill.Sound(0, "P_SE_Draw_Open_1");
        skill.Face(0, QorAvatar.LooksType.Joy, .6f);
    });

    /// <summary>
    /// The effect is seen twice: low at .1, before the body rises at .3, and at half height at .8,
    /// when it is nearly up.
    /// </summary>
    static IEnumerable<Template> GetsUp(UnitDef unit, string sound, string seen, float size, Action<SceneObject>? more = null) =>
    [
        Wards.Shown(unit, "GetsUp", sound, 1.3f, skill =>
        {
            skill.Shows(.1f, seen, .2f);
            skill.Motion(.3f, "rise");
            skill.Shows(.8f, seen, Middle);
            skill.Face(0, QorAvatar.LooksType.Joy, 1.2f);
            // Comes last, so it can add to the finished skill; without it nothing more happens.
            more?.Invoke(skill);
        }), Wards.Leaps(unit, "GetsUpShown", size, 2, 0),
    ];

    /// <summary>
    /// Puff and the second effect lie only .05 seconds apart, so they look like one. Gone and There
    /// have the same length and differ in sound and second effect.
    /// </summary>
    static Template Fades(string name, string sound, string seen) => SkillKit.Skill(name, .35f, skill =>
    {
        skill.Shows(0, "Puff", Middle, .6f);
        skill.Shows(.05f, seen, Middle);
        skill.Sound(0, sound);
    });
}
