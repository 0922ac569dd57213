/*
 * Lets a unit take up a tool, strike back with it until it breaks, and look for the next one. All
 * of it hangs on the table of tools: LeansThere turns each row into a hidden object with its
 * weapon data, Works writes skill names and times onto the controller, and Jobs builds the skills
 * under those names. A new row therefore brings its own mesh, fling name and fling skill. The
 * constants for seconds are shared by Works and Jobs, so that what is heard and seen meets the
 * moment the controller acts.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;
using Rare = Vantoria.Game.Battle.Families.AllNightInn.QorReinhardPlayerBodyData.WeaponRareType;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills with the tools against the wall.</summary>
internal static class OddJobs
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds of a skill until a tool is taken up, has struck, and is thrown away.</summary>
    const float Takes = .55f, Struck = .7f, Throws = .7f;

    /// <summary>Broom, ladder, umbrella: the better it is, the seldomer it leans there.</summary>
    static readonly (Rare Rare, Action<Model> Make, int OfTen, int Blows, int Strength)[] tools =
        [(Rare.Common, ToyBox.Broom, 5, 2, 100), (Rare.UnCommon, ToyBox.Ladder, 3, 3, 120), (Rare.Rare, ToyBox.GreatUmbrella, 2, 4, 150)];

    /// <summary>
    /// Gives away kind and maker without the numbers for battle. The query runs anew each time it
    /// is walked through.
    /// </summary>
    public static IEnumerable<(Rare Rare, Action<Model> Make)> Tools => tools.Select(tool => (tool.Rare, tool.Make));

    /// <summary>
    /// The range in the text is read from the first and last row, now 2 and 4 blows. Rows have to
    /// stay sorted by blows, or the sentence names the wrong ends.
    /// </summary>
    public static readonly Knack UsesItUp = new(Words.Around(
        ("No blow harms him. Strikes back while he holds a tool: it breaks after {0} to {1} blows, and he loses a turn to find the next.",
            "どんな攻撃でもダメージを受けない。道具があればお返しもする。道具は{0}〜{1}回で壊れ、次を探すターンは攻撃しない。"), tools[0].Blows, tools[^1].Blows));

    public static void LeansThere(SceneObject body) => body.With<QorReinhardPlayerBodyData>(wall =>
    {
        // The body needs a node named Grip before this runs; without one, the lookup gives null
        // and the next step throws. Inactive nodes are searched as well.
        var hand = Array.Find(body.GetAllBelow<Transform>(inactive: true), node => node.Name == "Grip")!.Object;
        // The spread walks through all rows at once, so the objects are made here and not at some
        // later reading. The list keeps the order of the table, and its pick-up rates of 5, 3 and
        // 2 add up to ten.
        wall.reinhardWeaponDataLists = [.. tools.Select(tool =>
        {
            Model model = new(null, 420);
            tool.Make(model);
            var thing = hand.Child($"{tool.Rare}");
            thing.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh($"tool {tool.Rare}"));
            var renderer = thing.With<MeshRenderer>();
            // Three shades from clean to worn, each darker than the one before. The renderer
            // starts with the first, and the whole row goes into the weapon data.
            Material[] wear = [In(1, 1, 1), In(.82f, .76f, .70f), In(.58f, .50f, .48f)];
            renderer.SharedMaterials = [wear[0]];
            // Hidden from the start, since he begins with empty hands; the weapon data keep the
            // renderer through which the tool can be reached.
            thing.SetActive(false);
            return new QorReinhardPlayerBodyData.ReinhardWeaponData
            {
                weaponRareType = tool.Rare, pickUpRate = tool.OfTen, weaponDurability = tool.Blows, powerRate = tool.Strength,
                weaponRenderer = renderer, weaponMaterials = wear,
            };

            Material In(float r, float g, float b)
            {
                // The name carries only the red part of the colour, so two shades with the same
                // red would be called the same.
                var felt = ToyParts.Felt();
                (felt.Color, felt.Name) = (new(r, g, b), $"worn {r}");
                return felt;
            }
        })];
    });

    public static void Works(QorReinhardPlayerBattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.enableSoulGem) = (false, false);
        // A tap and an ordinary attack that find nobody end in the same skill.
        unit.tapSukaSkillName = unit.normalSukaSkillName = Wards.Own(who, "NobodyThere");
        (unit.pickUpWeaponSkillName, unit.enableWeaponSkinneTime) = (Wards.Own(who, "LooksAround"), Takes);
        (unit.weaponBrokenAttackSkillName, unit.disableWeaponSkinneTime) = (who.SkillNames("Rest"), Throws);
        // One name per row, in the order of the table and so in that of the weapon data: the entry
        // at an index belongs to the same tool in both.
        unit.flingSkillNames = Array.ConvertAll(tools, tool => Wards.Own(who, "Flings" + tool.Rare));
        (unit.counterSkillName, unit.counterWeaponDurabilityTime, unit.attackWeaponDurabilityTime) = (who.SkillNames("Answers"), .3f, Struck);
        // The way home and the landing from outside share HopsBack and Lands.
        unit.Home.safeJumpSkillName = Wards.Own(who, "HopsBack");
        unit.Home.safeJumpEndSkillName = Wards.Own(who, "Lands");
        // Back to his own side: behind the last foe he would stand beside the picture.
        (unit.Home.landingSearchPos, unit.Home.landingSearchWidth) = (new(0, 20, -1), new(-10, 10));
        unit.Home.safeJumpTime = .5f;
        unit.Home.safeJumpHeight = 2;
        (unit.Landing.outLandingStartSkillName, unit.Landing.outLandingEndSkillName) = (Wards.Own(who, "HopsBack"), Wards.Own(who, "Lands"));
    }

    public static IEnumerable<Template> Jobs(UnitDef unit) =>
    [
        SkillKit.Skill("LooksAround", 1.1f, skill =>
        {
            skill.Motion(0, "run");
            // The unhappy face lasts .5 seconds and is over before the tool turns up at .55, when
            // the happy one follows.
            skill.Face(0, QorAvatar.LooksType.Hurt, .5f);
            // Sound, puff and cheer fall on Takes, the time Works gives for showing the tool, so
            // it appears inside the puff.
            skill.Sound(Takes, "P_SE_Bounce_Wood_1");
            skill.Shows(Takes, "Puff", 1.1f, .4f);
            skill.Motion(Takes, "win");
            skill.Face(Takes, QorAvatar.LooksType.Joy, .5f);
        }, skill => skill.intervalTime = 1),
        SkillKit.Skill("NobodyThere", .7f, skill =>
        {
            skill.Motion(0, "attack1");
            skill.Sound(.3f, "P_SE_Whoosh_1");
        }, skill => skill.intervalTime = .6f),
        .. CompanionSkills.Again(unit, "Rest", 1.9f, 1.2f, move =>
        {
            move.Fill();
            // Sounds at Throws, when Works has the broken tool vanish from his hand.
            move.Skill.Sound(Throws, "P_SE_Bounce_Wood_2");
        }),
        // The rest of the thing flies away.
        .. tools.SelectMany(tool => (IEnumerable<Template>)
        [
            SkillKit.Skill("Flings" + tool.Rare, .6f, skill => skill.Keeps(Wards.Own(unit, $"{tool.Rare}Flies"), .6f).offsetX = SkillKit.Front),
            SkillKit.Effect($"{tool.Rare}Flies", 0, o =>
            {
                // The flight ends at .55 seconds, within the .6 for which both the skill keeps the
                // effect and the score plays. A longer path needs all of these raised.
                var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
                score.Piece("Rest", $"{unit.Name.En} {tool.Rare}", .6f, [new(0, .9f, 1.2f), new(.25f, -.6f, 3, 1, -260),
                    new(.5f, -2, 1.8f, .8f, -520), new(.55f, -2.1f, 1.5f, 0, -560)]);
                score.Play(.6f);
            }),
        ]),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Answers" + level, .7f, skill =>
        {
            skill.Motion(0, "attack1", blend: 0);
            skill.Sound(.15f, "P_SE_Whoosh_3");
            skill.Shows(.3f, "Knock", Middle, 1);
            // The blow lands at .3 seconds, the time Works sets as counterWeaponDurabilityTime, so
            // the tool wears as it hits. Strength grows evenly from 1.0 at level 1 to 1.8 at level
            // 5.
            skill.Strikes(.3f, 2.6f, .8f + .2f * level, CommonSkills.StruckHard).From(Middle, .8f);
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, .6f))),
        Stagecraft.Jumps("HopsBack", "P_SE_Whoosh_1"), Stagecraft.Down(),
    ];
}
