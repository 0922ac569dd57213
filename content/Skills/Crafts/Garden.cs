/*
 * Makes the skills, words and a few body parts for the gardeners. Most attacks come from
 * CompanionSkills.Again with a name, a strength and a reach, and the rest are built step by step
 * here. Longer ones are chains: a skill starts the next by its name, as the dive starts Drills and
 * Pulls starts Topples, then Buried. Names have to match between the place that makes a template
 * and the one that asks for it through Own. Times within a chain are worked out from shared
 * constants, so that sight, sound and blow fall together.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Families.Allotments;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the people of the Allotments.</summary>
internal static class Garden
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Nodes of a body: peas that can leave their pod.</summary>
    const string First = "root_rin", Second = "root_len";

    /// <summary>
    /// Built at first use and then kept, so that all peas share one mesh.
    /// </summary>
    static readonly Lazy<Mesh> pea = new(() =>
    {
        var model = new Model(null, 500);
        // One ball of radius .40; the parts of the face below lie near its surface, or they would
        // vanish inside it.
        model.Felt(0xA8DC5A).Ball(V(0, 0, 0), .40f).Lit(.3f);
        // Minus and plus one mirror the face from left to right.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            // Both look to both sides, so that no back is seen.
            model.Felt(0x3A3040).Ball(V(x * .38f, .06f, -.13f), V(.03f, .065f, .045f)).Ball(V(x * .38f, .06f, .13f), V(.03f, .065f, .045f))
                .Ball(V(x * .39f, -.10f, 0), V(.02f, .03f, .06f));
            // Cheeks, doubled at z .21 and -.21 in the same way as the eyes.
            model.Felt(0xF2906E).Ball(V(x * .35f, -.06f, .21f), V(.03f, .035f, .05f)).Ball(V(x * .35f, -.06f, -.21f), V(.03f, .035f, .05f));
        }
        return model.Build().ToMesh("pea");
    });

    /// <summary>
    /// Gives the body two more nodes, each with a pea, that are switched on when the peas are to be
    /// seen.
    /// </summary>
    public static void HasPeas(SceneObject body)
    {
        foreach (var name in (ReadOnlySpan<string>)[First, Second])
        {
            // The node stays at the body's own origin and only the pea below it is moved aside, so
            // whatever moves the node by its name can start from zero.
            var home = body.Child(name).At(0, 0, 0);
            var model = home.Child("Pea").At(.3f, Middle, 0);
            model.With<MeshHolder>(holder => holder.SharedMesh = pea.Value);
            model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
            // Hides the pea along with its node.
            home.SetActive(false);
        }
    }

    /// <summary>The peas leap, and their pod stays on the ground. They land where it has rolled to meanwhile.</summary>
    public static readonly Knack SpringOut = new(Whom.NearestAndAround)
    {
        Moves = move =>
        {
            // The skill has to follow the root, since the unit leaves the place where it began.
            move.Skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;
            // Looped until the landing at .72 takes over, however long the jump clip is.
            move.Skill.Motion(0, "jump", WrapMode.Loop);
            move.Skill.Motion(.72f, "land");
            move.Lands();
        },
    };

    /// <summary>From any height he dives into the ground first: it is there that he strikes.</summary>
    public static readonly Knack DrillsOut = new(("Drills into the ground, and strikes all foes around when coming out.",
        "地面にもぐり、出てくるときにまわりの敵をすべて攻撃。"))
    {
        Moves = move =>
        {
            // The blow falls halfway through the rise: .14 + .12 + .06 = .32 seconds after Drills
            // begins. The interval below adds up to .05 + .34 + .32 + .15 = .86 for turns, and to
            // 1.03 otherwise, where the fall counts one and a half times.
            const float sets = .05f, dives = .34f, struck = Sinks + Stays + Rises / 2;
            // Used for the landing and for the blow, so that he looks for foes just as far as he
            // can strike.
            var reach = 3.6f * move.Reach;
            var skill = move.Skill;
            // The next one waits until he is out. From high up he falls for longer than after a hop.
            skill.Get<QorSkill2>()!.intervalTime = sets + (move.IsForTurns ? dives : 1.5f * dives) + struck + .15f;
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Sound(sets, "P_SE_Whoosh_3");
            // Starts shortly after the dive and ends with it: .32 seconds leave room for four half
            // turns.
            Spins(skill, sets + .02f, dives - .02f);
            // Longer than the longest interval of 1.03 seconds, so he isn't drawn back to his
            // leader while he is still in the ground.
            skill.At<QorSkillStopFollowElement>(0, pet => pet.keepTime = 1.4f);
            skill.At<QorSkillLandingMoveElement2>(sets, dive =>
            {
                dive.jumpHeight = .8f;
                dive.moveTime = dives;
                dive.landingReach = reach;
                // Straight down, and not onto a board above his head.
                (dive.landingSearchPos, dive.landingSearchWidth) = (new(0, .5f, 0), new(2, -2));
                // Beside a foe: he would come out in it, and end on its head.
                dive.hitEnemyAndGimmick = true;
                // Brings makes the second skill and gives back its name, so Drills begins when the
                // dive has landed, however long that took.
                dive.landingSkillName = move.Brings("Drills", .9f, drills =>
                {
                    // The effect that Needs makes under the name "Soil"; without it there would be
                    // no earth to show.
                    Drills(drills, move.Own("Soil"));
                    // At the same moment as the blow. The blow itself starts from .5 - .7 = -.2,
                    // since the unit is still .7 above the ground.
                    drills.Quake(struck, .3f);
                    drills.Strikes(struck, reach, 1.5f * move.Power, move.StruckHard, move.StruckWeak).From(.5f - AboveGround);
                }, drills => drills.hitEnemy = drills.hitGimmick = drills.opaqueAlphaAtTheEnd = true);
            });
        },
        Needs = _ => [SkillKit.Effect("Soil", 0, o =>
        {
            // One brown for both effects, and for both ends of the colour range, so that the earth
            // doesn't change its shade.
            var soil = Kit.Rgb(0x8A5A3A);
            BattleEffects.Add(o, "Clods", BattleEffects.Wool, 14, .6f, .4f, p => BattleEffects.Scatter(p, 1, soil));
            BattleEffects.Add(o, "Heap", BattleEffects.Wool, 9, .45f, .8f, p =>
                (p.Shape, p.Radius, p.StartSpeed, p.StartColor, p.StartColor2) = (EmitShape.Circle, .55f, .2f, soil, soil));
        })],
    };

    /// <summary>Seconds into the ground, in it, and out.</summary>
    const float Sinks = .14f, Stays = .12f, Rises = .12f;

    /// <summary>Height at which a dive ends.</summary>
    const float AboveGround = .7f;

    /// <summary>
    /// The way down and up again, told from the moment the dive has ended. It deals no damage; the
    /// caller adds the blow.
    /// </summary>
    static void Drills(SceneObject skill, string soil)
    {
        // He starts up again at .26 seconds.
        const float rises = Sinks + Stays;
        skill.Motion(0, "jump", WrapMode.Loop);
        // Goes on for .38 seconds, which makes six half turns.
        Spins(skill, 0, rises + Rises);
        skill.At<QorSkillPositionGoAndReturnMovingElement2>(0, hole =>
        {
            // .43 seconds, .05 more than the way itself, so that the return is finished before the
            // element ends.
            hole.keepTime = rises + Rises + .05f;
            // Counted from the height at which the dive ended: 1.9 down from .7 leaves him 1.2
            // below the ground.
            hole.movingPosition = new(0, -AboveGround - 1.2f, 0);
            (hole.movingInTime, hole.stopTime, hole.movingOutTime, hole.moveCurveSpeed) = (Sinks, Stays, Rises, 1);
        });
        // The ground is painted, and hides nobody.
        Fades(.6f * Sinks, 0);
        // Visible again as soon as he starts up. He began to fade at .084, and was gone at .144,
        // about when he reached the bottom.
        Fades(rises, 1);
        // Once for going in, at 0, and once for coming out, at .26, each with its own sound.
        foreach (var (time, sound) in (ReadOnlySpan<(float, string)>)[(0, "P_SE_Hit_Heavy_1"), (rises, "P_SE_Hit_Heavy_3")])
        {
            // .1 - .7 puts the soil .6 below the unit, which is .1 above the ground.
            var flies = skill.Keeps(soil, .8f, .1f - AboveGround);
            (flies.runTime, flies.offsetX) = (time, SkillKit.Front);
            skill.Sound(time, sound);
        }
        // .1 seconds after he is out, at .48.
        skill.Motion(rises + Rises + .1f, "land");

        void Fades(float time, float alpha) => skill.At<QorSkillAvatarAlphaFadeElement2>(time, fade =>
            (fade.targetAlpha, fade.alphaAnimationTime) = (alpha, .06f));
    }

    /// <summary>Around himself, in half turns. He looks the same way afterwards.</summary>
    static void Spins(SceneObject skill, float from, float seconds)
    {
        // Length of one half turn. Each turning element ends .01 earlier, so that two never
        // overlap.
        const float half = .06f;
        // Rounded down to an even number, or he would end up looking backwards. .32 seconds give
        // 5.3 halves and so 4 turns, .38 give 6.3 and so 6; less than .12 gives none.
        var turns = (int)(seconds / half / 2) * 2;
        for (var i = 0; i < turns; i++)
            skill.At<QorSkillDirectionFlipElement>(from + i * half, turn => (turn.keepTime, turn.rotationSpeed) = (half - .01f, 4000));
    }

    /// <summary>Round and round the pole, and the pole itself for an attacker.</summary>
    public static IEnumerable<Template> Poles(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Round", .7f, .9f), .. CompanionSkills.Again(unit, "OwnRound", .7f, .9f * CompanionSkills.WithOwnWeapon),
        SkillKit.Skill("Ends", .5f, skill =>
        {
            // Closes the rounds without a blow.
            skill.Motion(0, "win");
            skill.Shows(0, "Greeting", 1.5f);
            skill.Sound(0, "P_SE_Buff");
        }),
        // It is as long as the way to whoever has thrown something at him.
        .. CompanionSkills.Once(unit, "Falls", 3, 1.6f, move =>
        {
            // Made first, because its name is needed below: the pole comes down at the target,
            // while he himself stays where he is.
            var pole = move.Brings("Lands", .8f, lands =>
            {
                lands.Keeps(Wards.Own(unit, "Pole"), .7f).offsetX = 7;
                // Comes with the first of three blows, at .25. Each has half the power, so a foe
                // hit by all three takes 1.5 times move.Power.
                lands.Quake(.25f, .3f);
                // Whoever hides in a pot loses that with the first blow.
                foreach (var time in (ReadOnlySpan<float>)[.25f, .4f, .55f])
                    lands.Strikes(time, 2 * move.Reach, .5f * move.Power, move.Struck, move.StruckWeak).From(Middle);
            }, lands => lands.hitEnemy = lands.hitGimmick = true);
            // The clip for a defeat serves as the fall from the pole.
            move.Skill.Motion(0, "dead");
            move.Skill.Sound(.1f, "P_SE_Whoosh_3");
            move.Skill.StartsAtTarget(.2f, pole);
        }),
        SkillKit.Skill("Pulls", 1, skill =>
        {
            // Looks like Falls, but leads to Topples, which hits harder and in a small circle.
            skill.Motion(0, "dead");
            skill.Sound(.1f, "P_SE_Whoosh_3");
            skill.StartsAtTarget(.2f, Wards.Own(unit, "Topples"));
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("Topples", .8f, skill =>
        {
            skill.Keeps(Wards.Own(unit, "Pole"), .7f).offsetX = 7;
            skill.Quake(.25f, .4f);
            // A strength of 1.6 in a radius of only .9, together with the quake. Both kinds of hit
            // lead to Buried, so a weak one doesn't spare the foe.
            skill.Strikes(.25f, .9f, 1.6f, Wards.Own(unit, "Buried"), Wards.Own(unit, "Buried"));
        }, skill => skill.hitEnemy = true),
        CommonSkills.Blow("Buried", "P_SE_Hit_Heavy_2", .1f, .2f, blow => blow.At<QorSkillDeathDamageElement2>(0, last =>
        {
            // The check goes by the percentage given here, and if it succeeds the skill for the
            // defeat is run on the enemy of the owner.
            last.checkType = QorSkillDeathDamageElement2.CheckType.Direct;
            last.directPercent = Thorns.Surely;
            last.skillTarget = DeadlyElement.NotifyTaeget.OwnersEnemy;
            last.deathDamageSkillName = CommonSkills.Undone;
        })),
        Wards.Leaps(unit, "Pole", 1.1f, 2.4f, 0),
    ];

    /// <summary>
    /// Words alone; the deed is the chain from Pulls to Buried in Poles.
    /// </summary>
    public static readonly Knack PullsThemDown =
        new(("Strikes the foe that fells him, hard.", "自分を倒した敵に強く反撃。"));

    /// <summary>How a marrow grows with its copies.</summary>
    public static readonly (string Name, float Strength)[] Ripe =
        [("Firm", 1.12f), ("Large", 1.24f), ("Heavy", 1.36f), ("Prize", 1.5f), ("Record", 1.6f), ("Fabled", 1.7f)];

    /// <summary>What the warden of the marrows stands behind.</summary>
    public const string Slice = "Marrow slice";

    /// <summary>
    /// Each step of ripeness gets four attacks: by tap and for turns, with and without her own
    /// weapon. The order of the words in a name differs, so a new step needs only a line in Ripe,
    /// but a name asked for elsewhere must be put together in just this way. The own weapon changes
    /// the last number and not the strength: a tap with "Firm" has 1.12 * Tap either way.
    /// </summary>
    public static IEnumerable<Template> Slices(UnitDef unit) =>
    [
        .. Ripe.SelectMany(ripe => (IEnumerable<Template>)
        [
            .. CompanionSkills.Again(unit, CompanionSkills.Tapped + ripe.Name, ripe.Strength * CompanionSkills.Tap, 1.05f),
            .. CompanionSkills.Again(unit, ripe.Name + CompanionSkills.ForTurns, ripe.Strength * CompanionSkills.Turn, 1.05f),
            .. CompanionSkills.Again(unit, CompanionSkills.OwnSkill + ripe.Name, ripe.Strength * CompanionSkills.Tap, CompanionSkills.WithOwnWeapon),
            .. CompanionSkills.Again(unit, CompanionSkills.OwnSkill + ripe.Name + CompanionSkills.ForTurns, ripe.Strength * CompanionSkills.Turn,
                CompanionSkills.WithOwnWeapon),
        ]),
        SkillKit.Skill("Holds", .4f, skill =>
        {
            // A short sign without a blow.
            skill.Shows(0, "Puff", Middle, .8f);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        Wards.Shown(unit, "Piece", "P_SE_Bounce_Felt_1", .8f, skill => skill.Quake(0, .1f)), Wards.Leaps(unit, "PieceShown", .75f, 1.4f, 1.4f, Slice),
    ];

    /// <summary>Radius in which the scarecrow looks for somebody; both arms reach as far.</summary>
    public const float FarOff = 7;

    /// <summary>Left, right, and then with both arms. The rattle that is made for him drives away what the usual one only strikes.</summary>
    public static IEnumerable<Template> Looks(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Far", .85f, 1.5f, move => WithBothArms(move, move.Struck, move.StruckWeak)),
        .. CompanionSkills.Again(unit, "OwnFar", .95f, 1.5f, DrivesAway),
        .. CompanionSkills.Again(unit, "Scares", 1.5f, 1.5f, DrivesAway),
        SkillKit.Skill("Nobody", .8f, skill =>
        {
            // The same swing as with both arms, but without a strike. The interval of .5 lets the
            // next skill begin before the .8 seconds are over.
            skill.Motion(0, "attack2");
            skill.Face(0, QorAvatar.LooksType.Joy, .8f);
            skill.Sound(.2f, "P_SE_Bounce_Wood_2");
        }, skill => skill.intervalTime = .5f),
    ];

    /// <summary>
    /// Gives the same skill for both kinds of hit, so a weak one drives a foe away too.
    /// </summary>
    static void DrivesAway(CompanionMove move) => WithBothArms(move, move.Own("Struck"), move.Own("Struck"));

    /// <summary>
    /// The hit skills are handed in, so that usual and special rattle share the motion, sound and
    /// reach.
    /// </summary>
    static void WithBothArms(CompanionMove move, string struck, string struckWeak)
    {
        // The moment of the blow in this pattern; the sound is set .1 before it, so changing the
        // pattern moves both.
        var time = CompanionMove.BlowOf(SkillPattern.Shove);
        move.Skill.TurnsToTarget();
        move.Skill.Motion(0, "attack2");
        move.Skill.Sound(time - .1f, "P_SE_Whoosh_3");
        // The radius grows from the level and not from move.Reach: 7.2 at level 1, 8 at level 5.
        // So it always reaches a little beyond FarOff, where he looks.
        move.Skill.Strikes(time, FarOff + .2f * move.Level, move.Power, struck, struckWeak).From(Middle);
    }

    /// <summary>Percent of blows that land on the packet, by level.</summary>
    public static readonly int[] Packed = [8, 12, 16, 20, 25];

    /// <summary>
    /// Must stay below Packed, as it reads the array while static fields are set in order.
    /// </summary>
    public static readonly Knack HoldsThePacket = new(EffectWords.Unharmed(Packed)) { Levels = EffectWords.UnharmedByLevel(Packed) };

    public static readonly Knack LooksFarther = new(("If no foe is near, strikes those farther away.", "近くに敵がいなければ、もっと遠くの敵を攻撃。"));

    /// <summary>
    /// The seeds are the skills of Grows: .8 for a weed, 1.2 for a flower, 1.9 for the prize, and
    /// somewhat more with her own weapon.
    /// </summary>
    public static readonly Knack SeedDecides = new(("Your kick stops a dial: the better the seed, the harder she strikes.",
        "キックで文字盤が止まる。種がよいほど攻撃が強い。"))
    {
        // A weed does not reach far.
        Sight = 2.3f,
    };

    /// <summary>
    /// Rounds counts the first round as well, so 4 rounds mean three pluses. Being a constant, it
    /// may stand further down.
    /// </summary>
    public static readonly Knack GoesRoundAgain =
        new(Words.Around(("{0} blows more with each plus, up to plus {1}.", "プラス{1}まで、プラスごとに攻撃が{0}回増える。"), CompanionMove.Rings, Rounds - 1));

    /// <summary>How often he goes round at most, with gifts.</summary>
    public const int Rounds = 4;

    /// <summary>A weed, a flower, or the prize pumpkin.</summary>
    public static IEnumerable<Template> Grows(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Weed", .8f, .8f), .. CompanionSkills.Again(unit, "Flower", 1.2f, 1.1f),
        .. CompanionSkills.Again(unit, "Prize", 1.9f, 1.6f),
        .. CompanionSkills.Again(unit, "OwnWeed", .9f, .8f * CompanionSkills.WithOwnWeapon),
        .. CompanionSkills.Again(unit, "OwnFlower", 1.35f, 1.1f * CompanionSkills.WithOwnWeapon),
        .. CompanionSkills.Again(unit, "OwnPrize", 2.1f, 1.6f * CompanionSkills.WithOwnWeapon),
        Wards.Shown(unit, "Holds", "P_SE_Page", .6f), Wards.Leaps(unit, "HoldsShown", .6f, 1, 1.2f),
    ];

    public static IEnumerable<Template> RollsThere(UnitDef unit) =>
    [
        SkillKit.Skill("Rolls", 1, skill =>
        {
            // Looped to last for the whole way.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Sound(0, "P_SE_Whoosh_1");
            // Eight puffs close together mark the way; they deal no damage.
            skill.Every<QorSkillParticleElement2>(.06f, 8, 0, way => way.particleName = BattleEffects.Bundle + ":Puff");
        }),
    ];

    public static IEnumerable<Template> Home(UnitDef unit) =>
    [
        SkillKit.Skill("Home", .6f, skill =>
        {
            // Played on arrival, with no target and no blow.
            skill.Motion(0, "win");
            skill.Shows(0, "Rise", Middle);
            skill.Sound(0, "P_SE_Buff");
        }),
    ];

    /// <summary>One more with each skill, and gone after some turns.</summary>
    public static readonly Knack HangsUpGourds =
        new(Words.Around(("Each attack grows a gourd: it takes a blow that would fell her. When foes strike it, friends nearby: {0}",
            "攻撃のたび、ひょうたんが実る：自分が倒れるはずの攻撃を代わりに受ける。敵がひょうたんを攻撃すると、近くの仲間：{0}"),
            EffectWords.Of(BuffType.ReduceDamage, strength: ThroughGourds(1))))
        {
            // Hangs a gourd at .7 seconds into each attack. The spawning object is pressed to a
            // height of .01, so the area is nearly flat and the gourds don't start at different
            // heights.
            Adds = (skill, unit) => skill.At<QorSkillSpawnElement2>(.7f, hangs =>
            {
                hangs.spawnAssetNames = [Wards.Own(unit, "Gourd")];
                hangs.isAreaSpawn = true;
            }).From(0, 1.6f)
                .Transform.LocalScale = new(1, .01f, 1.2f),
            Needs = Gourds,
            Levels = EffectWords.GuardByLevel(ThroughGourds),
        };

    /// <summary>Share of the damage that gets through to those on whom one has splashed.</summary>
    static float ThroughGourds(int level) => .85f - .05f * level;

    /// <summary>
    /// The gourd and the skills it calls by name: Splashes when struck, Wets on friends who get the
    /// buff, Bursts at its end.
    /// </summary>
    static IEnumerable<Template> Gourds(UnitDef unit) =>
    [
        Author.Template("Gourd", o =>
        {
            // Has to come first: it puts the controller on the object, and the rigid body fetched
            // below is used without a check.
            var gourd = Callers.StandsIn<QorMM2018BaloonSummonBattleController>(o, unit, "Gourd", .8f, .5f, .5f);
            // A trigger on the player's layer: this is where blows find the gourd, while nothing
            // bumps into it.
            o.Child("Skin").On((int)Layer.Player).At(0, .8f).With<SphereCollider>(skin => (skin.Radius, skin.IsTrigger) = (.75f, true));
            // It settles on the ground, and can't be pushed away from there.
            var body = o.Get<RigidBody>()!;
            (body.IsKinematic, body.UseGravity, body.Freeze) = (false, true, Freeze.PositionX | Freeze.PositionZ | Freeze.Rotation);
            // The solid part. Radius .7 at height .7 touches the ground exactly at the gourd's
            // origin, and its layer keeps blows away from it.
            o.Child("Foot").On((int)Layer.NoHit).At(0, .7f).With<SphereCollider>(foot => foot.Radius = .7f);
            (gourd.dontUseGravity, gourd.fixThePositionWhenStopOnGround) = (false, true);
            gourd.isParent = true;
            gourd.isSkillHit = true;
            // Bursts also removes the gourd, so it is gone only when the effect has been seen.
            gourd.deadSkillName = Wards.Own(unit, "Bursts");
            gourd.m_SubstituteDamageSkillName = Wards.Own(unit, "Splashes");
            // One entry for each level from 1 to 5, in that order. The share that gets through
            // falls from .8 to .6, and the area grows in depth from 9 to 13.
            gourd.m_PriorityDefenses = [.. Enumerable.Range(1, 5).Select(level => new QorMM2018BaloonSummonBattleController.PriorityDefenseData
                {
                    defenseSkillName = Wards.Own(unit, "Splashes"),
                    areaCenter = new(0, 1, 0),
                    areaSize = new(1, 8, 8 + level),
                    buffPower = ThroughGourds(level),
                })];
            // Ordinary damage, deadly damage and an ignored buff all give friends the same
            // protection.
            gourd.m_AddBuffByDamage = gourd.m_AddBuffByDeadDamage = gourd.m_AddBuffByIgnoreBuff = new()
            {
                buffType = BuffType.ReduceDamage,
                buffHitSkillName = Wards.Own(unit, "Wets"),
            };
            // These don't take hold of the gourd, but each still counts as a reason for the buff
            // above.
            gourd.m_IgnoreBuffs = [BuffType.Poison, BuffType.Curse, BuffType.Stun];
        }),
        SkillKit.Skill("Splashes", .6f, skill =>
        {
            // Also the skill for damage taken in somebody's place, so both cases look alike.
            skill.Shows(0, "Splash", Middle);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        SkillKit.Skill("Wets", .5f, skill =>
        {
            skill.Shows(0, "Drop");
            skill.Sound(0, "P_SE_Buff");
        }),
        SkillKit.Skill("Bursts", .5f, skill =>
        {
            // Splash and puff together hide the moment of removal, which comes when the .5 seconds
            // are over.
            skill.Shows(0, "Splash", Middle);
            skill.Shows(0, "Puff", Middle);
            skill.Sound(0, "P_SE_Hush_Gone_1");
        }, skill => skill.ownerDestroyAtTheEnd = true),
        SkillKit.Skill("Thanks", .5f, skill => skill.Face(0, QorAvatar.LooksType.Joy, .5f)),
    ];

    /// <summary>Skills that a small turnip runs on its way.</summary>
    public static void HasTricks(QorMikuSnow2019ExBulletBattleController turnip, Func<string, string> own) => turnip.m_LengthSkills =
        [
            new() { m_Rate = .35f, m_SkillName = own("Hops") }, new() { m_Rate = .7f, m_SkillName = own("Hops") },
            new() { m_Rate = 1, m_SkillName = own("Bursts") },
        ];
}
