using Vantoria.Content.Art.Figures;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills in which companions throw or swing a part of their clothes. The bodies have nodes for these parts.</summary>
internal static class BodyParts
{
    /// <summary>Seconds until the frog leaps off, in the air, and with the foe.</summary>
    const float Off = .16f, Leap = .3f, Bite = .3f;

    public static readonly Knack ThrowsFrog = Sent.AndHome with
    {
        Note = Words.Around(("Strikes the nearest foe. At higher levels, up to {0} foes, one after another.",
            "いちばん近い敵を攻撃。レベルが上がると、{0}体まで順に攻撃。"), Leaps(CompanionSkills.Levels)),
        Sight = 7,
        Moves = move =>
        {
            // A foe is found by its middle, and may be as wide as that.
            const float reach = 9;
            var bite = move.Brings("Bite", .5f, bite =>
            {
                bite.Shows(0, "Knock", CompanionSkills.Middle);
                bite.Strikes(0, 1.7f, 1.3f * move.Power, move.StruckHard, move.StruckWeak);
            }, skill => skill.hitEnemy = true);
            move.Skill.Motion(0, "attack2");
            move.Skill.Sound(Off, "P_SE_Whoosh_1");
            move.Skill.Every<QorSkillAreaTargetElement2>(.12f, Leaps(move.Level), Off + Leap, call =>
                (call.areaLength, call.generateSkillAssetNames, call.targetSelectMode, call.prefersEnemies) = (reach, [bite], Order.NearToFar, true));
        },
        Needs = null,
    };

    /// <summary>Foes whom the frog visits at a level.</summary>
    static int Leaps(int level) => 1 + (level + 1) / 3;

    /// <summary>In percent, how often a blow is answered.</summary>
    const int Answered = 40;

    public static readonly Knack SwingsBack = new(Lives.StrikesBack(Answered));

    public static void Throws(QorKappaBattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.attackPartsName) = (false, Trades.Frog);
        unit.tapSkillSetting = unit.normalSkillSetting = new()
        {
            partsMoveDelay = Off, partsMoveTime = Leap, partsBackStartTime = Leap + Bite, partsMoveHeight = 1.1f, partsMovePosition = new(0, 0, 3),
        };
    }

    public static void Swings(QorTeraReveduzidBattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.attackNodeName, unit.HexagonNodeName) = (false, Trades.Hoop, Trades.Hoop);
        // All the way round, and up into the foe.
        (unit.attackRotationAngle, unit.attackRotationTime, unit.attackNodeRotationStartWait) = (360, .4f, .05f);
        unit.noneSkills = In("");
        unit.gooSkills = In("Wood");
        unit.chokiSkills = In("Flame");
        unit.parSkills = In("Water");
        Lives.Answers(unit.counter, [], Answered);

        // Her blows find their colour by themselves.
        QorTeraReveduzidBattleController.ColourSkills In(string colour) =>
            new() { attack = who.SkillNames("Swing" + colour), counter = who.SkillNames("Back") };
    }

    /// <summary>The same in all colours.</summary>
    public static IEnumerable<Template> Hoops(UnitDef unit) =>
    [
        // Whoever throws something at her stands farther away than her ring reaches.
        .. CompanionSkills.Again(unit, "Swing", 1.12f, 1), .. CompanionSkills.Answers(unit, "Back", 1.6f, "Wave"),
        .. ((World.Attribute[])[World.Attribute.Wood, World.Attribute.Flame, World.Attribute.Water]).SelectMany(colour => (Template[])
        [
            BattleEffects.Cast("Cast" + colour, unit.Pattern, colour),
            .. CompanionSkills.Again(unit, "Swing" + colour, 1.12f, 1, move =>
            {
                move.Fill();
                move.Skill.Shows(.1f, move.Own("Cast" + colour), CompanionSkills.Middle);
            }),
        ]),
    ];
}
