/*
 * Builds the skills of puppets that shake a thunder sheet, swing on ropes, tear paper birds, throw
 * flowers or shine. Methods that take a controller, such as Thunders and PullsSandbags, fill in
 * its timings and the names of the skills it plays. Weather, Ropes and Birds build the templates
 * behind most of those names, with shared pieces from Stagecraft and Sent. Names made with
 * SkillNames stand for one skill per level, those made with Wards.Own for a single one. Delays on
 * the controller side are matched by hand to the lengths of the templates, so both need a look
 * when either changes.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the puppets behind the curtain: weather, ropes, tickets and light.</summary>
internal static class Backstage
{
    /// <summary>
    /// Far is both the Sight of ComesDownOnARope and the length of the area in which Ties looks for
    /// foes.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>How often the tin is shaken, how often somebody comes over his foes, down and up, and how many of them he ties up at once.</summary>
    public const int Shakes = 4, Ways = 2, Knots = 5;

    public static readonly Knack ShakesTheSheet =
        new(Words.Joined([Whom.Around(Shakes), ("With the weapon made for him, later attacks strike every foe.", "専用の武器なら、あとの攻撃は敵全員に当たる。")]))
        {
            Moves = move =>
            {
                var played = move.Skill.Get<QorSkill2>()!;
                (played.endTime, played.linkMode) = (1.2f, LinkMode.RootTrace);
                move.Skill.Motion(.1f, "attack1");
                move.Skill.Sound(.3f, "P_SE_Hit_Heavy_3");
                move.Skill.Quake(.3f, .2f, .6f);
                // Rings start at .3 s and blows at .32, both .16 apart, so each ring shows just
                // ahead of its blow, up to the last pair at .78 and .8.
                move.Skill.Every<QorSkillParticleElement2>(.16f, Shakes, .3f, wave => wave.particleName = BattleEffects.Bundle + ":Ring").From(1.6f);
                move.Skill.Every<QorSkillSphereHitElement2>(.16f, Shakes, .32f, hit =>
                {
                    hit.hitRadius = 3.6f * move.Reach;
                    hit.atkPowerRate = .4f * move.Power;
                    hit.normalHitSkillAssetName = move.Struck;
                    hit.weakHitSkillAssetName = move.StruckWeak;
                    hit.hitSkillPosition = HitSkillPos.HitPoint;
                }).From(Middle);
            },
        };

    public static readonly Knack ComesDownOnARope =
        new(Words.Joined([Whom.AroundOne(Ways), Words.Around(("With the weapon made for him, the second blow strikes and stuns the {0} nearest foes.",
            "専用の武器なら、2回目は近い敵{0}体を攻撃して気絶させる。"), Knots)]))
        {
            Sight = Far,
            Moves = move => Stagecraft.Touches(move.Skill, "attack2", .12f, .35f, 2.2f * move.Reach, 1.3f * move.Power, move.StruckHard),
        };

    /// <summary>
    /// Adds birds before the normal attack and has no Moves of its own. The words give the count
    /// for level 1, which is 3, and Levels lists it for the others through the same BirdsAt that
    /// Flock uses.
    /// </summary>
    public static readonly Knack TearsBirds = new(Words.Around(("Before that, {0} paper birds strike foes.", "その前に、紙の鳥{0}羽が敵を攻撃。"), BirdsAt(1)))
    {
        Levels = (("{0} birds", "鳥{0}羽"), EffectWords.EachLevel(BirdsAt)),
    };

    public static void Thunders(QorMamiPlayerBattleController unit, UnitDef who)
    {
        unit.jumpDelayTime = .05f;
        unit.jumpMoveTime = .25f;
        unit.jumpMoveEaseType = EaseType.easeOutQuad;
        unit.attackWaitTime = .75f;
        // He steps to where his skill has turned him: past the last foe, back.
        unit.tapDelayTime = .05f;
        unit.tapMoveTime = .25f;
        unit.tapMoveEaseType = EaseType.easeOutQuad;
        unit.tapAttackWaitTime = .75f;
        unit.tapMovePos = new(0, 1, .6f);
        foreach (var landing in (ReadOnlySpan<ArcLanding>)[unit.Landing, unit.TapLanding, unit.cannon.Landing])
        {
            // Lands comes first and the search values after it, so the position and width given
            // here hold whatever Lands has put there.
            Stagecraft.Lands(landing, who);
            (landing.landingSearchPos, landing.landingSearchWidth) = (new(0, 1, 0), new(3, -3));
        }

        var trolley = unit.cannon;
        (trolley.trainAssetName, trolley.trainMoveZ, trolley.trainEndPositionPrincessOffset) = (Wards.Own(who, "Trolley"), 9, new(0, .2f, 2.2f));
        trolley.cannonJumpStartSkillName = Wards.Own(who, "Leaves");
        trolley.cannonJumpEndSkillName = Wards.Own(who, "Drops");
        trolley.cannonFireSkillName = Wards.Own(who, "Lifts");
        (trolley.cannonAttackSkillName, trolley.mamiDropOffsetPosition) = (who.SkillNames("Thunder"), new(0, -.6f, 0));
        // The trolley needs .5 s for its way (9 at speed 18), so the drop at .55 comes just after
        // it has stopped.
        trolley.cannonDropDelayTime = .55f;
        trolley.cannonAttackDelayTime = .25f;
        trolley.cannonAttackCameraDelayTime = .15f;
        trolley.cannonAttackHitDelayTime = .2f;
        trolley.cannonAttackWaitTime = .8f;
        (trolley.mamiDropStartY, trolley.trainCameraOffsetPosition, trolley.trainAttackPositionOffset) = (.1f, new(0, 2, 0), new(0, .5f, 0));
        // The sheet would hide its target.
        unit.m_DisableVadiroOffsetX = true;
        trolley.cannonAttackTargetSelector.areaWidth = 30;
    }

    /// <summary>On a body: the thunder goes into the middle of all foes, and never falls nearer than this.</summary>
    public static void AimsAtAll(SceneObject body) => body.With<QorVadiroPlayerBodyData>(numbers =>
        (numbers.idatas, numbers.fdatas) = ([(int)QorMamiPlayerBattleController.CannonAim.Middle], [4]));

    public static IEnumerable<Template> Weather(UnitDef unit) =>
    [
        .. Stagecraft.Lid(unit), Stagecraft.Down(),
        SkillKit.Skill("Leaves", .5f, skill =>
        {
            skill.Motion(0, "jump");
            skill.Sound(0, "P_SE_Whoosh_1");
            // The rise runs from .05 to .35 s and so is finished before the interval of .4 is
            // over.
            skill.At<QorSkillMovingElement2>(.05f, up => (up.movingPosition, up.hokanTime) = (new(0, 9, 0), .3f));
        }, skill => skill.intervalTime = .4f),
        SkillKit.Skill("Drops", .5f, skill =>
        {
            skill.Motion(0, "land");
            skill.Sound(0, "P_SE_Bounce_Wood_1");
        }),
        SkillKit.Skill("Lifts", 1.5f, skill =>
        {
            skill.Motion(.1f, "attack1");
            skill.Face(0, QorAvatar.LooksType.Attack, 1.4f);
            // Five rings from .3 to 1.1 s, all inside the 1.4 s for which he keeps his attack
            // face.
            skill.Every<QorSkillParticleElement2>(.2f, 5, .3f, wave => wave.particleName = BattleEffects.Bundle + ":Ring").From(1.6f);
        }),
        .. Stagecraft.ByLevel("Thunder", 1.1f, (skill, power) =>
        {
            skill.Sound(0, "P_SE_Hit_Heavy_3");
            skill.Sound(.2f, "P_SE_Hit_Heavy_2");
            skill.Quake(0, .5f, .8f);
            // Three flashes at 0, .18 and .36 s, set sideways at -2.2, 0 and 2.2 by (i - 1) × 2.2.
            // Each comes .02 s before one of the three blows below.
            for (var i = 0; i < 3; i++)
                skill.Shows(.18f * i, "Flash", 0, (i - 1) * 2.2f);
            skill.Every<QorSkillSphereHitElement2>(.18f, 3, .02f, hit => Stagecraft.Hits(hit, unit, 8, .9f * power));
            // It stays over the foes, and not with him on his trolley.
        }, .8f, LinkMode.None),
        Author.Template("Trolley", o =>
        {
            Sent.Show(o, unit, .9f, thing: "Thunder Sheet trolley");
            o.With<Flight>(trolley =>
            {
                trolley.moveType = Flight.MoveType.StraightZ;
                trolley.moveSpeed = 18;
                trolley.maxMoveLength = 9;
                // Keeps it standing at the end of its way instead of leaving there, so that he has
                // something to stand on until exitStartTime.
                trolley.stopMovingAtTheEnd = true;
                trolley.enterWaitTime = 0;
                trolley.exitStartTime = 2;
                trolley.exitFadeOutTime = -1;
                trolley.exitWaitTime = .1f;
                trolley.normalSkillNames = [Wards.Own(unit, "Rolls")];
            });
        }),
        SkillKit.Skill("Rolls", .6f, skill => skill.Sound(0, "P_SE_Tide")),
    ];

    public static void PullsSandbags(QorKyokoPlayerBattleController unit, UnitDef who)
    {
        // Puts a new object in place of the old Rope, so fields not named here take their
        // defaults; anything else to be set on Rope has to come after this. The three times of .45
        // belong together: the move, the start of the attack and the height.
        unit.Rope = new()
        {
            dashMoveSkillName = Wards.Own(who, "Swings"), dashMoveTime = .45f, dashAttackStartTime = .45f, dashMoveEaseType = EaseType.easeInQuad,
            dashMoveOffset = new(0, .9f, -.3f), dashAttackMinHeight = 3.4f, dashAttackHeightTime = .45f,
        };
        Stagecraft.Lands(unit.Landing, who);
        unit.dashAttackHitSkillName = who.SkillNames("Tap");
        unit.spearAttackSkillName = Wards.Own(who, "Pulls");
        unit.spearBulletAssetName = Wards.Own(who, "Sandbag");
        // One count for each of the five levels: 2 sandbags at levels 1 and 2, 3 at levels 3 and
        // 4, and 4 at level 5.
        unit.spearLevelNum = [2, 2, 3, 3, 4];
        (unit.spearSpawnPos, unit.spearWidthInteval) = (new(0, -.6f, 0), 2.4f);
        unit.spearAttackDelayTime = .05f;
        unit.spearSpawnDelayTime = .2f;
        unit.spearPopIntervalTime = .1f;
        unit.spearAttackWaitTime = .5f;
        (unit.amikomiSkillNames, unit.amikomiAttackDelayTime) = (who.SkillNames("Ties"), .05f);
    }

    public static IEnumerable<Template> Ropes(UnitDef unit) =>
    [
        .. Stagecraft.Lid(unit), Stagecraft.Down(), Stagecraft.Jumps("Swings", "P_SE_Draw_Cord_1"),
        SkillKit.Skill("Pulls", .9f, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Sound(.1f, "P_SE_Draw_Pull");
        }),
        Author.Template("Sandbag", o =>
        {
            Sent.Show(o, unit, .5f);
            o.With<Flight>(bag =>
            {
                bag.moveType = Flight.MoveType.None;
                // The bag lives for .75 s, longer than the .6 s that GoesUp takes to lift it.
                bag.maxMoveTime = .75f;
                bag.enterWaitTime = 0;
                bag.exitFadeOutTime = -1;
                bag.exitWaitTime = .2f;
                bag.normalSkillNames = [Wards.Own(unit, "GoesUp")];
            });
        }),
        SkillKit.Skill("GoesUp", .8f, skill =>
        {
            skill.Shows(0, "Puff", .6f);
            skill.Sound(0, "P_SE_Whoosh_3");
            skill.At<QorSkillMovingElement2>(0, up => (up.movingPosition, up.hokanTime) = (new(0, 6.5f, 0), .6f));
            // Blows at .02, .16, .3 and .44 s all fall during the rise, and RootTrace carries them
            // up with the bag.
            skill.Every<QorSkillSphereHitElement2>(.14f, 4, .02f, hit =>
            {
                Stagecraft.Hits(hit, unit, 1.3f, .48f);
                // GoesUp is built once and not per level, so no level power reaches it as a
                // number; the growth comes from its owner instead. Tied does the same.
                hit.GrowsWithOwner();
            });
        }, skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace)),
        .. Stagecraft.ByLevel("Ties", 1, (skill, power) =>
        {
            skill.Motion(0, "attack3");
            skill.Sound(.1f, "P_SE_Draw_Cord_2");
            // Ropes go out at .2, .3, .4, .5 and .6 s, nearest foe first.
            skill.Every<QorSkillAreaTargetElement2>(.1f, Knots, .2f, rope =>
            {
                rope.areaLength = Far;
                rope.generateSkillAssetNames = [Wards.Own(unit, "Tied")];
                rope.targetSelectMode = Order.NearToFar;
            });
        }, 1.1f),
        SkillKit.Skill("Tied", 1, skill =>
        {
            var rope = skill.Keeps(Wards.Own(unit, "TiedShown"), .9f);
            (rope.offsetX, rope.rotationFix) = (5, true);
            skill.At<QorSkillSphereHitElement2>(.2f, hit =>
            {
                Stagecraft.Hits(hit, unit, .9f, 1.04f);
                // Both names are set to Held, so a foe is tied up whether or not the blow meets a
                // weakness.
                hit.normalHitSkillAssetName = hit.weakHitSkillAssetName = Wards.Own(unit, "Held");
                hit.GrowsWithOwner();
            });
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("Held", .6f, skill =>
        {
            // The damage element stands at 0 and the hold follows at .05 s. A skill that replaces
            // the usual struck skill has to bring its own damage, or the blow would only hold.
            skill.At<QorSkillDamageElement2>(0);
            Knacks.Marks.Holds(skill, .05f);
            skill.Sound(0, "P_SE_Hit_Light_2");
        }, skill => skill.hitStopRunning = true),
        SkillKit.Effect("TiedShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The knot swells to 1.25 at .14 s and settles to .9 at .22, around the blow that Tied
            // deals at .2.
            score.Piece("Knot", "Batten knot", .95f,
                [new(0, 0, 3, .3f), new(.14f, 0, .9f, 1.25f), new(.22f, 0, .9f, .9f), new(.3f, 0, .9f), new(.75f, 0, .9f), new(.85f, 0, .9f, 0)]);
            score.Play(.9f);
        }),
    ];

    public static void Tears(QorNagisaPlayerBattleController unit, UnitDef who)
    {
        unit.pyotrTapMainSkillName = unit.pyotrAttackMainSkillName = Wards.Own(who, "Tears");
        // Each name has to match a Flock in Birds, which builds the five level skills that
        // SkillNames refers to.
        unit.pyotrSkills = [.. ((string[])["Swallows", "Finches", "Gulls"]).Select(birds =>
            new QorNagisaPlayerBattleController.PyotrSkill { skills = who.SkillNames(birds) })];
        unit.attackEndWaitTime = .1f;
    }

    /// <summary>Swallows fly straight on, finches find targets, gulls come back from the edges of the picture.</summary>
    public static IEnumerable<Template> Birds(UnitDef unit) =>
    [
        .. Stagecraft.Lid(unit),
        SkillKit.Skill("Tears", .7f, skill =>
        {
            skill.Motion(0, "attack3");
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
            skill.Sound(0, "P_SE_Page");
        }, skill => skill.intervalTime = .4f),
        .. Flock(unit, "Swallows", Flight.MoveType.StraightZ, 14), .. Flock(unit, "Finches", Flight.MoveType.Homing100, 60),
        .. Flock(unit, "Gulls", Flight.MoveType.Reflection, 40),
    ];

    /// <summary>
    /// Gives 3 birds at level 1 and 7 at level 5, for the words and for the spawning alike.
    /// </summary>
    static int BirdsAt(int level) => 2 + level;

    static IEnumerable<Template> Flock(UnitDef unit, string name, Flight.MoveType way, float spread) =>
    [
        .. Sent.Aimed(unit, name[..^1], .5f, unit.Name.En, way),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill(name + level, .8f, skill =>
        {
            // Birds leave .07 s apart from .1 s on; the seventh, at level 5, leaves at .52 s,
            // within the .8 s of the skill.
            skill.Every<QorSkillTargetSpawnElement2>(.07f, BirdsAt(level), .1f, tears =>
            {
                (tears.spawnAssetNames, tears.rotationRandomAngle, tears.isEnabledTargetSelector) = ([Wards.Own(unit, name[..^1])], spread, true);
                (tears.setTargetType, tears.upRangeAngle, tears.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
            }).From(1.2f, .3f);
            skill.Sound(.1f, "P_SE_Whoosh_1");
        }, skill => skill.hitEnemy = true)),
    ];

    /// <summary>His flowers are in his hand for as long as he throws them.</summary>
    public static void ThrowsFlowers(QorUMadokaPlayerBattleController unit, UnitDef who)
    {
        // Normal and tap attacks get the result of one new, with equal times, and the flowers show
        // for .5 s of the .9 s wait.
        unit.normalSkillTimeInfo = unit.tapSkillTimeInfo = new() { weaponDispTime = .5f, endWaitTime = .9f };
        unit.reliefNormalSkillNames = unit.reliefTapSkillNames = who.SkillNames(CompanionSkills.OwnSkill);
    }

    /// <summary>
    /// Only connects names and a target radius: the Tap skills answer a tap, the Turn skills the
    /// normal attack.
    /// </summary>
    public static void Shines(QorRibbonZedarePlayerBattleController unit, UnitDef who) =>
        (unit.attackTapSkillName, unit.attackNormalSkillName, unit.attackTargetRadius) = (who.SkillNames("Tap"), who.SkillNames("Turn"), .6f);
}
