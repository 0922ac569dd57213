/*
 * Sets up the companions that hang from a washing line and makes their skills. Foams, Irons and
 * Props first let Lines.Hooks prepare the controller and then add what is special to the unit.
 * Foam and Pressed yield the templates that belong to the first two, beginning with the common
 * swings; the base names "Foams" and "Presses" must be the same on both sides. AtTheHook gives the
 * knacks their blows, and the constants feed both the texts and the values used in battle, so that
 * the two agree.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Families.WashingLine;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the acrobats of the washing line. Their classes move them; the skills run where the line holds.</summary>
internal static class Laundry
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Blows of a peg, and of a line that is let go.</summary>
    const int Pins = 3, Pulls = 2;

    /// <summary>How often in a wave the iron that is made for its owner is hot.</summary>
    public const int Heats = 3;

    /// <summary>Percent of blows, and of ailments, that the rollers let through without harm.</summary>
    const int Flattened = 33, Wrung = 50;

    /// <summary>
    /// Pins goes in twice, for the text and for the blows. Three blows of .55 make 1.65 in all,
    /// before the power of the move is counted.
    /// </summary>
    public static readonly Knack Pinches = AtTheHook(Whom.AroundOne(Pins), Pins, .55f, 1.6f);

    public static readonly Knack FoamsFirst =
        AtTheHook(Words.Joined([Whom.NearestAndAround, ("On a tap, foam strikes the foes ahead first.", "タップすると、まず泡で前の敵を攻撃。")]), 1, 1.4f, 2.1f);

    public static readonly Knack IronsFlat = AtTheHook(Words.Around((
        "Strikes the nearest foe and all around it. With the weapon made for it, harder {0} time(s) in a wave.",
        "いちばん近い敵とそのまわりを攻撃。専用の武器なら、ウェーブに{0}回、もっと強く攻撃。"), Heats), 1, 1.5f, 1.9f);

    public static readonly Knack HoldsTheLine = AtTheHook(Whom.Around(Pulls), Pulls, .8f, 6.5f);

    /// <summary>
    /// Holds words only. The chances themselves are set by HasRollers, from the same two constants.
    /// </summary>
    public static readonly Knack RollsThin =
        new(Words.Around(("Takes no damage from {0}% of blows, and no harm from {1}% of ailments.", "{0}%の確率で攻撃のダメージを、{1}%の確率で状態異常を防ぐ。"),
            Flattened, Wrung));

    public static void Foams(QorKristaPlayerBattleController unit, UnitDef who)
    {
        Lines.Hooks(unit, who);
        // These are the skills the text promises on a tap, "Foams1" to "Foams5", which Foam makes.
        unit.preTapSkillNames = who.SkillNames("Foams");
    }

    public static IEnumerable<Template> Foam(UnitDef unit) =>
    [
        .. Lines.Swings(unit),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Foams" + level, .45f, skill =>
        {
            skill.TurnsToTarget();
            skill.Motion(0, "attack3");
            skill.Sound(0, "P_SE_Wave");
            skill.Every<QorSkillParticleElement2>(.07f, 5, 0, foam => foam.particleName = BattleEffects.Bundle + ":Puff").From(.2f, 1.2f);
            // Weak by intent of the numbers: power .3 at level 1 and .48 at level 5, in a radius
            // of 3.15 to 3.75. The same light hit is named for normal and for weak spots, so the
            // foam never staggers more on one than on the other.
            skill.Strikes(.25f, 3 + .15f * level, .3f * (.85f + .15f * level), CommonSkills.Scratched, CommonSkills.Scratched).From(.4f, 1.4f);
        }, skill => skill.hitEnemy = skill.hitGimmick = true)),
    ];

    public static void Irons(QorErwinSmithPlayerBattleController unit, UnitDef who)
    {
        Lines.Hooks(unit, who);
        // The same constant fills the {0} in the text of IronsFlat, so the limit and the promise
        // stay equal.
        unit.m_RestraintWeaponMaxUsageCount = Heats;
        unit.m_RestraintWeaponSkillNames = [.. who.SkillNames("Presses")];
        unit.m_TapAndNormalSkillNamesByRestraintWeapon = [.. who.SkillNames(CompanionSkills.OwnTurn)];
    }

    /// <summary>The iron hisses and leaves a crease.</summary>
    public static IEnumerable<Template> Pressed(UnitDef unit) =>
    [
        .. Lines.Swings(unit),
        .. InSteps.AtFoe(unit, "Presses", .7f, 1.1f, 2, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Sound(0, "P_SE_Whoosh_3");
        }, pressed =>
        {
            // Kept for .7, as long as the score of the iron plays. Dust, thud and quake below wait
            // for .2, when AtFoe deals the blow.
            pressed.Keeps(Wards.Own(unit, "Iron"), .7f).offsetX = 7;
            pressed.Shows(.2f, "Dust", .1f);
            pressed.Sound(.2f, "P_SE_Hit_Heavy_3");
            pressed.Quake(.2f, .3f);
        }),
        SkillKit.Effect("Iron", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The iron is down from the key at .18 to the one at .26, so the blow at .2 falls
            // while it presses.
            score.Piece("Thing", unit.Name.En, 1.5f,
                [new(0, 0, 5, 1, 180), new(.18f, 0, .9f, 1, 180, .8f), new(.26f, 0, 1.1f, 1.1f, 180), new(.5f, .5f, 1.3f, 1, 180),
                    new(.62f, .7f, 2, 0, 180)]);
            score.Play(.7f);
        }),
    ];

    /// <summary>He hooks no target: his line holds the air.</summary>
    public static void Props(QorRizirerHooverPlayerBattleController unit, UnitDef who)
    {
        // Called first, so that the values set after it are the ones that stay, whatever the
        // common part has put there.
        Lines.Hooks(unit, who);
        (unit.moveType, unit.rizirerWireOffset, unit.attackDist) = (QorRozorizPlayerBattleController2.MoveType.Rizirer, new(0, 1.2f, 2.6f), 2);
    }

    public static void HasRollers(SceneObject body) => body.With<QorVadiroPlayerBodyData>(rollers =>
    {
        const int OfTenThousand = 100;
        // Slots are picked by the enum, so its values used here must stay below 12; the other
        // slots remain 0. Chances count in ten-thousandths: 33 percent becomes 3300, and 50
        // percent 5000.
        rollers.idatas = new int[12];
        rollers.idatas[(int)QorCleanerLeviAckermanPlayerBattleController.VadiroPlayerBodyDataIndex.I_BlockDamage] = OfTenThousand * Flattened;
        rollers.idatas[(int)QorCleanerLeviAckermanPlayerBattleController.VadiroPlayerBodyDataIndex.I_BlockBadStatus] = OfTenThousand * Wrung;
    });

    /// <summary>
    /// Makes a knack whose blows fall where the unit hangs, the first at once. Power and radius are
    /// for each blow and are scaled by the move.
    /// </summary>
    static Knack AtTheHook(Words note, int times, float power, float wide) => new(note)
    {
        Moves = move =>
        {
            const float every = .12f;
            // Gaps lie only between blows, hence times - 1. Three blows add .24 to Lines.Seen and
            // a single one adds nothing, so the same pause follows the last blow in either case.
            move.Skill.Get<QorSkill2>()!.intervalTime = every * (times - 1) + Lines.Seen;
            move.Skill.Every<QorSkillSphereHitElement2>(every, times, 0, blow =>
            {
                blow.hitRadius = wide * move.Reach;
                blow.atkPowerRate = power * move.Power;
                blow.normalHitSkillAssetName = move.StruckHard;
                blow.weakHitSkillAssetName = move.StruckWeak;
                blow.hitSkillPosition = HitSkillPos.HitPoint;
            });
            // Same rhythm and count as the blows, so that each has its knock.
            move.Skill.Every<QorSkillParticleElement2>(every, times, 0, knock => knock.particleName = BattleEffects.Bundle + ":Knock");
            move.Skill.Quake(0, .2f);
        },
    };
}
