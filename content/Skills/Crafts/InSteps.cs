/*
 * Makes the skills of companions that play a row of short skills, and the knacks that describe or
 * move them. Verses, Bounces and Slides take a unit and yield its templates; AtFoe, Sung, ByLevel
 * and Answers build the ones that exist once for levels 1 to 5, named by a base name with the
 * level at its end. Parts find each other by such names, so a skill, the sheet it shows and the
 * sheaf it throws must be renamed together. In a row, intervalTime says when the next skill may
 * start, which can be before the present one is over.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.TallerSelves;
using Curved = Vantoria.Game.Battle.Skills.Moves.QorSkillTargetGoAndReturnCurveMovingElement;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of which a companion plays several in a row. Each is short, and goes on where the last one has ended.</summary>
internal static class InSteps
{
    /// <summary>
    /// Far is the base radius of the skills that close a row, "Whole" and "Crash". The level still
    /// adds to it: at level 5 "Whole" reaches 12 + .5 = 12.5, and "Crash" 12 + .6 = 12.6.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Seconds of a hop.</summary>
    const float Lands = .28f;

    /// <summary>
    /// The number in the text comes from the controller's own constant, so the words follow when
    /// the number of verses changes there.
    /// </summary>
    public static readonly Knack SingsVerses =
        new(Words.Joined([Whom.InTurn(Qor615PlayerBattleController.Verses),
            ("With the weapon made for her, every foe at once.", "専用の武器なら、敵全員を一度に攻撃。")])) { Tells = Knack.Part.Whom };

    public static readonly Knack BouncesThrice =
        new(Words.Joined([Words.Around(("Strikes {0} foes and those around them, one after another.", "敵{0}体とそのまわりを順に攻撃。"),
            Qor651PlayerBattleController.Bounces), ("With the weapon made for him, every foe at once.", "専用の武器なら、敵全員を一度に攻撃。")]))
    {
        Sight = 9,
        Moves = move =>
        {
            // Seconds of one roll, from which the other times are reckoned: the next may start at
            // .34, the skill ends at .44, the turn takes .17 each way and the blow falls at .31.
            // Change it here only.
            const float there = .34f;
            var skill = move.Skill;
            skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;
            skill.Get<QorSkill2>()!.intervalTime = there;
            skill.Get<QorSkill2>()!.endTime = there + .1f;
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.At<Curved>(0, roll =>
            {
                // A little longer than the flight of .34, so that the element is still there when
                // he arrives.
                roll.keepTime = there + .02f;
                // The element would otherwise carry him back as well. He has to stay where he
                // lands, since the next roll sets out from there.
                roll.m_DisableReturn = true;
                roll.useSkillPositionNoTarget = true;
                // He turns about his feet: they go up by his height, or his head would go through the ground.
                roll.goAndReturnParameters = [new()
                {
                    movingInTime = there,
                    stopTime = 0,
                    targetOffset = new(0, .5f, -1.2f),
                    arc = new()
                    {
                        offsetHeight = 2.4f,
                        growsWithUnit = true,
                        goHorizonMoveEaseType = new() { latter = EaseType.easeOutQuad },
                    },
                }];
            });
            // Half a turn about the X axis and back again. Each way takes half the flight, .17, so
            // he is upright once more at .34, just as he comes down.
            skill.At<QorSkillCharacterRotationAddResetElement>(0, over =>
            {
                (over.rotationType, over.axis, over.angle) = (QorSkillCharacterRotationElement.RotationType.OneParam, Vector3.UnitX, 179);
                over.style = TurningElement.Style.OncePingPong;
                over.RotationTime = there / 2;
                over.StartPresentLocation = true;
                over.UpdateInitialPosition = true;
                over.enableRotationReset = true;
            });
            // Five puffs, .06 apart from .04 on: at .04, .10, .16, .22 and .28, all while he is
            // still in the air.
            skill.Every<QorSkillParticleElement2>(.06f, 5, .04f, dust => dust.particleName = BattleEffects.Bundle + ":Puff");
            // The blow falls .03 before the flight ends, so it is dealt before the next roll may
            // start at .34.
            skill.Strikes(there - .03f, 1.5f * move.Reach, .4f * move.Power, move.Struck, move.StruckWeak).From(Middle);
        },
    };

    /// <summary>Her song sheet claps shut over her target.</summary>
    public static IEnumerable<Template> Verses(UnitDef unit) =>
    [
        .. Sung(unit, "First", .5f, .31f, "win"), .. Sung(unit, "Verse", .35f, .25f, "attack3"),
        .. Sung(unit, "Whole", .8f, .85f, "attack2", wide: Far),
        SkillKit.Effect("Sheet", 0, o =>
        {
            // The first number of a key is its time. The key at .2 brings the sheet down on the
            // target and must stay level with the blow that AtFoe deals at .2; move one and the
            // clap no longer fits the hit.
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Ribbon(score.Piece("Thing", unit.Name.En, 1.1f, [new(0, -1.8f, 3.6f, 0, -40), new(.08f, -1.2f, 3.4f, 1.2f, -10),
                new(.2f, 0, .5f, 1, 90, .7f),
                new(.28f, .2f, 1.1f, 1.1f, 100, 1.1f), new(.42f, .9f, 2.6f, .8f, 200), new(.5f, 1.3f, 3, 0, 240)]), .02f, .5f, .2f);
            // Runs just past the last key at .5, and stays below the .6 for which Sung keeps the
            // sheet, so that the picture is not cut off.
            score.Play(.55f);
        }),
    ];

    /// <summary>Bounces from one head to the next, and away from the last.</summary>
    public static IEnumerable<Template> Bounces(UnitDef unit) =>
    [
        .. ByLevel("Hop", .44f), .. ByLevel("HopOn", .35f), .. ByLevel("Crash", 1.18f, wide: Far),
        SkillKit.Skill("Out", .6f, skill =>
        {
            // The jump clip loops, as it has to last until the landing clip takes over at .4. The
            // next skill may start at .5, .1 before this one is over.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Motion(.4f, "land");
            skill.Sound(0, "P_SE_Whoosh_1");
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
        }, skill => skill.intervalTime = .5f),
        // On the spot: who gets up twice near the edge of the picture must not end outside.
        SkillKit.Skill("Below", 1.2f, skill =>
        {
            skill.Motion(0, "rise");
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Bounce_Wood_2");
            skill.Face(0, QorAvatar.LooksType.Joy, 1);
        }),
    ];

    /// <summary>In percent, how often straw meets a blow.</summary>
    public const int Strawed = 35;

    public static readonly Knack AnswersWithStraw = new(Bubbles.StrikesBack(Strawed));

    /// <summary>Off the roof, into the crowd; and straw for an attacker.</summary>
    public static IEnumerable<Template> Slides(UnitDef unit) =>
    [
        SkillKit.Skill("Slide", .6f, skill =>
        {
            skill.Motion(0, "charge", WrapMode.Loop, .05f);
            skill.Sound(0, "P_SE_Whoosh_2");
            // Eight wisps, .05 apart from 0 on, the last at .35: the trail is complete before the
            // next skill may start at .4.
            skill.Every<QorSkillParticleElement2>(.05f, 8, 0, straw => straw.particleName = BattleEffects.Bundle + ":Trail").From(.2f);
        }, skill => (skill.linkMode, skill.intervalTime) = (LinkMode.RootTrace, .4f)),
        SkillKit.Skill("Dusts", .35f, skill =>
        {
            skill.Motion(0, "idle2", blend: .1f);
            skill.Face(0, QorAvatar.LooksType.Joy, .5f);
            skill.Shows(0, "Puff", .1f);
        }, skill => skill.intervalTime = .25f),
        .. Answers(unit, "Straw", 1), .. Answers(unit, "Sheaves", 3),
        .. Sent.Flipped(unit, "Sheaf", 1),
    ];

    /// <summary>
    /// Yields five skills that throw sheaves, few for "Straw" and more for "Sheaves". What they
    /// throw is the skill "Sheaf", which Slides adds through Sent.Flipped; without it the name
    /// would lead nowhere. Number is used twice, for the throws and for the share of each, so both
    /// keep to the same count.
    /// </summary>
    static IEnumerable<Template> Answers(UnitDef unit, string name, int sheaves)
    {
        return Enumerable.Range(1, 5).Select(level => SkillKit.Skill(name + level, .7f, skill =>
        {
            skill.Motion(0, "attack3", blend: .05f);
            skill.Sound(0, "P_SE_Whoosh_1");
            skill.Shows(0, "Puff", Middle, .8f);
            skill.Every<QorSkillSpawnElement2>(.1f, Number(level), .1f, throws => throws.spawnAssetNames = [Wards.Own(unit, "Sheaf")])
                .From(1.2f, .4f);
        }, skill => (skill.hitEnemy, skill.intervalTime, skill.sentShare) = (true, .4f, CompanionMove.ShareOf(level, Number))));

        // Whole-number division, so a sheaf is added at levels 2 and 4 only. Levels 1 to 5 give 1,
        // 2, 2, 3, 3 for "Straw" and 3, 4, 4, 5, 5 for "Sheaves".
        int Number(int level) => sheaves + level / 2;
    }

    /// <summary>
    /// One hop onto the target for each level. Clip, puff, thud, quake and blow all hang on Lands,
    /// the moment the arc ends, so a change of that constant keeps them together.
    /// </summary>
    static IEnumerable<Template> ByLevel(string name, float strength, float wide = 2.25f) =>
        Enumerable.Range(1, 5).Select(level => SkillKit.Skill(name + level, .5f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop, .05f);
            skill.Motion(Lands, "land", blend: .02f);
            skill.Sound(0, "P_SE_Bounce_Wood_1");
            skill.At<Curved>(0, hop =>
            {
                hop.keepTime = Lands + .02f;
                hop.m_DisableReturn = true;
                // The hop sets out from where he is now, which is the head he landed on last, and
                // looks for its target anew as it starts. That is what ties single skills into one
                // row.
                hop.startNowPosition = true;
                hop.retargetAtMoveStart = true;
                // When no target is left, the position of the skill serves as the goal, so the hop
                // still has somewhere to go.
                hop.useSkillPositionNoTarget = true;
                hop.goAndReturnParameters = [new()
                {
                    movingInTime = Lands,
                    stopTime = 0,
                    targetOffset = new(0, .4f, 0),
                    arc = new() { offsetHeight = 2.4f },
                }];
            });
            skill.Shows(Lands, "Puff", .1f);
            skill.Sound(Lands, "P_SE_Hit_Heavy_1");
            skill.Quake(Lands, .2f);
            // The bracket is 1 at level 1 and grows by .15 a level to 1.6 at level 5. "Hop" with
            // .44 thus strikes with 1.7 * .44 = .748 at first and about 1.2 at the end, while the
            // radius grows from 2.37 to 2.85.
            skill.Strikes(Lands, wide + .12f * level, 1.7f * strength * (.85f + .15f * level), CommonSkills.StruckHard).From(Middle);
        }, skill =>
        {
            skill.hitEnemy = true;
            skill.hitGimmick = true;
            skill.linkMode = LinkMode.RootTrace;
            // .28 + .06 = .34: the next hop waits until this one has landed and struck.
            skill.intervalTime = Lands + .06f;
        }));

    /// <summary>
    /// Splits a verse in two for AtFoe: the first action is played by the singer, the second at the
    /// target, where the sheet appears. The effect "Sheet" is made once in Verses and shared by all
    /// the verses.
    /// </summary>
    static IEnumerable<Template> Sung(UnitDef unit, string name, float seconds, float strength, string clip, float wide = 1.2f) =>
        AtFoe(unit, name, seconds, strength, wide, skill =>
        {
            skill.Motion(0, clip, blend: .05f);
            skill.Shows(0, "Greeting", 1.5f);
            skill.Sound(0, "P_SE_Star_1");
        }, heard =>
        {
            heard.Keeps(Wards.Own(unit, "Sheet"), .6f).offsetX = SkillKit.Front;
            // Sounds .02 before the blow, as the sheet closes.
            heard.Sound(.18f, "P_SE_Page");
        });

    /// <summary>One skill of a row, by level: its owner does something, and its target is struck.</summary>
    /// <param name="seconds">Time until the next skill of the row may start.</param>
    /// <param name="wide">Radius in which neighbours of the target are hit, too.</param>
    /// <param name="each">Factor by level, for rows that grow longer.</param>
    public static IEnumerable<Template> AtFoe(UnitDef unit, string name, float seconds, float strength, float wide, Action<SceneObject> does,
        Action<SceneObject> felt,
        string struck = CommonSkills.Struck, Func<int, float>? each = null) =>
        Enumerable.Range(1, 5).SelectMany(level => (Template[])
        [
            SkillKit.Skill(name + level, seconds + .2f, skill =>
            {
                skill.Face(0, QorAvatar.LooksType.Joy, seconds);
                does(skill);
                // Starts the second skill at the target after .05. As that one strikes at .2, the
                // hit comes about .25 after the owner begins. The name must be spelled just as in
                // the template below.
                skill.StartsAtTarget(.05f, Wards.Own(unit, $"{name}Felt{level}"));
            }, skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, seconds)),
            SkillKit.Skill($"{name}Felt{level}", .7f, skill =>
            {
                felt(skill);
                // Without a factor by level, 1 is used. "First" at level 3: radius 1.2 + .3 = 1.5,
                // power 1.7 * .31 * 1.3, about .69.
                skill.Strikes(.2f, wide + .1f * level, 1.7f * strength * (.85f + .15f * level) * (each?.Invoke(level) ?? 1), struck);
            }, skill => skill.hitEnemy = skill.hitGimmick = true),
        ]);
}
