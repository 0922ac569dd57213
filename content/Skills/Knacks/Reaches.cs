/*
 * Builds the timelines of companion skills that hit at a distance: when the Moves delegate of a
 * knack gets a CompanionMove, it adds motions, sounds, effects and spawners to move.Skill at set
 * seconds. Most blows away from the owner are sub-skills made with move.Brings, which returns the
 * name that a spawner element takes; Falls and Drifts wrap this for things that fall, and Line
 * returns such a name for a ribbon. Sweeps builds the beams instead. The numbers by level come
 * from small methods that notes and moves both call, so text and skill change together.
 */
using Vantoria.Content.World;
using Generate = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetNodeGenerateElement2.GenerateType;
using Middles = Vantoria.Game.Battle.Skills.Targets.QorSkillVectorSpawnElement.SpawnBasePosition;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>
/// Companions who reach their foes from where they stand: these skills replace the pattern by beams, chains, cracks in the ground, and lines between
/// friends.
/// </summary>
internal static class Reaches
{
    /// <summary>
    /// Far is the Sight of several knacks and also the size or range of their searches, so changing
    /// it moves both.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Of a beam: seconds from its first light, and for how long it shines.</summary>
    const float Lit = .3f, Shining = .65f;

    /// <summary>Power of a song's end, with friends and without.</summary>
    const float Refrain = 1.5f;

    /// <summary>
    /// Sweeps pairs the colour with white along the beam, and lowers its alpha to .6 for the spot
    /// at the end.
    /// </summary>
    static readonly Color limelight = new(1, .95f, .62f), flash = new(.86f, .96f, 1);

    /// <summary>
    /// The callback runs after the defaults in Sweeps, so 2.3 * Power replaces the .8 * Power set
    /// there. The beam turns from 72 degrees above the level to 78 below it: 150 degrees in .65
    /// seconds.
    /// </summary>
    public static readonly Knack Shines = new(("Strikes every foe ahead, also through walls.", "前の敵をすべて、壁ごしにも攻撃。"))
    {
        Sight = Far,
        // As high and as deep as foes stand, and once over each of them.
        Moves = move => Sweeps<QorSkillHitLaserElement2>(move, limelight, 72, -78,
            beam => (beam.atkPowerRate, beam.dontLanding) = (2.3f * move.Power, true)),
    };

    /// <summary>
    /// From 70 down to -290 is 360 degrees, one full turn while the beam shines. The callback sets
    /// no power, so the .8 * Power of Sweeps stays: about a third of what Shines deals.
    /// </summary>
    public static readonly Knack Flashes = new(("Strikes every foe on all sides, but not through walls.", "四方の敵をすべて攻撃。壁の向こうには届かない。"))
    {
        Sight = Far,
        Moves = move => Sweeps<QorSkillToaruHitLaserElement2>(move, flash, 70, -290, beam => beam.enableHitLayerStageCoin = true),
    };

    /// <summary>A tune that the targets can't forget.</summary>
    public static readonly Knack GoesRound = new(Whom.Nearest(Verses(1)))
    {
        Sight = Far,
        Moves = move =>
        {
            // This runs at the place of a target, not of the singer: the search below spawns it by
            // the name that Brings returns.
            var verse = move.Brings("Verse", .7f, skill =>
            {
                skill.Shows(0, "Greeting");
                skill.Sound(0, "P_SE_Star_1");
                skill.Strikes(.05f, 1, .75f * move.Power, move.Struck, move.StruckWeak);
            }, skill => skill.hitEnemy = true);
            move.Skill.Motion(0, "attack3");
            move.Skill.Shows(.1f, "Greeting", 1.4f);
            // The arguments are interval, count and start. At level 1 that makes 3 verses, at .2,
            // .36 and .52 seconds.
            move.Skill.Every<QorSkillAreaTargetNodeGenerateElement2>(.16f, Verses(move.Level), .2f, tune =>
            {
                tune.searchAreaSize = new(Far, Far, Far);
                tune.generateAssetNames = [verse];
                tune.generateType = Generate.ParallelSkillToTarget;
                tune.targetOnlySkillHit = true;
            }).From(Middle);
        },
    };

    public static readonly Knack Resounds = new(("Then strikes all foes around her, around each friend and in between.",
        "そのあと、自分と仲間のまわりと、その間の敵をすべて攻撃。"))
    {
        Moves = move =>
        {
            var skill = move.Skill;
            skill.Motion(0, "win");
            skill.Shows(.2f, "Toll", Middle);
            skill.Sound(.2f, "P_SE_Skill_3");
            // The song has two endings: the finale with friends, and the strike in
            // failureOnlySkillElements without them. That strike has to be in the list, or it
            // would not be tied to the second case.
            skill.At<QorSkillResonanceAttackElement>(.3f, song =>
            {
                (song.lineBulletSkillName, song.lineWidth) = (Line(move), .8f);
                // Weak on purpose beside the finale: .13 against 1.5 times Power, and with the
                // lighter Scratched reactions for both kinds of hit.
                song.damageHitSkillName = Heard("Note", .13f, CommonSkills.Scratched, CommonSkills.Scratched);
                song.hitSkillRunTime = .15f;
                song.hitSkillRunCount = 2;
                song.hitSkillRunInterval = .25f;
                song.finaleSkillName = Heard("Finale", Refrain, move.StruckHard, move.StruckWeak);
                // Counted from the start of the element at .3, this falls at 1.1 seconds, together
                // with the second Toll and the quake below. Move the three together.
                song.finaleSkillRunTime = .8f;
                // The same radius as the strike without friends, so changing one calls for
                // changing the other.
                song.ownerHitRadius = 4 * move.Reach;
                song.ownerHitOffset = new(0, 1, 2);
                // Alone she sings no softer.
                song.failureOnlySkillElements = [skill.Strikes(.6f, 4 * move.Reach, Refrain * move.Power, move.StruckHard, move.StruckWeak)
                    .From(Middle, 1)];
            }).From(Middle);
            skill.Shows(1.1f, "Toll", Middle, 1.5f);
            skill.Quake(1.1f, .25f);

            // Brings one part of the song and returns its name. Notes and finale share the radius
            // of .8 and differ in strength and reactions.
            string Heard(string part, float strength, string struck, string struckWeak) => move.Brings(part, .4f,
                heard => heard.Strikes(0, .8f, strength * move.Power, struck, struckWeak),
                heard => heard.hitEnemy = heard.hitGimmick = true);
        },
    };

    /// <summary>The first thing that stands ahead takes it, friend or foe or wall, and the ground around it shakes.</summary>
    public static readonly Knack Booms = new(("Strikes the first foe ahead and all around it.", "前にいる最初の敵と、そのまわりを攻撃。"))
    {
        Sight = 6.5f,
        NeedsFreeWay = true,
        Moves = move =>
        {
            // Spawned where the ray below meets the Enemy, Default or Gimmick layer. The blow is a
            // sphere around that point, so a foe beside a wall is struck even when the ray ends at
            // the wall.
            var boom = move.Brings("Boom", .8f, skill =>
            {
                skill.Shows(0, "Toll");
                skill.Quake(0, .4f);
                skill.Sound(0, "P_SE_Boss");
                skill.Strikes(0, 3.2f * move.Reach, 1.5f * move.Power, move.StruckHard, move.StruckWeak);
            }, skill => skill.hitEnemy = skill.hitGimmick = true);
            move.Skill.Motion(0, "attack2");
            // Four waves at .3, .37, .44 and .51 seconds lead up to the ray, which follows one
            // more interval later, at .58.
            move.Skill.Every<QorSkillParticleElement2>(.07f, 4, .3f, air => air.particleName = BattleEffects.Bundle + ":Wave").From(Middle, 1);
            // From his middle: farther ahead it would begin inside a foe beside him, and miss him.
            // In flight he is above them.
            move.Skill.At<QorSkillRaycastSpawnElement2>(.58f, note => (note.spawnSkillName, note.range, note.looksAtTarget, note.hitMask) =
                (boom, Far, true, Layers.Mask((int)Layer.Enemy, (int)Layer.Default, (int)Layer.Gimmick))).From(.9f);
        },
    };

    /// <summary>Near at hand the cork pops; far targets get the letter.</summary>
    public static readonly Knack PopsOrPosts = new(Words.Around(
        ("{0} If there is none, strikes the {1} farthest, up to {2} at higher levels.", "{0}いなければ、遠い敵{1}体を攻撃。レベルが上がると{2}体まで。"),
        SkillPatterns.Widely, Letters(1), Letters(CompanionSkills.Levels)))
    {
        Sight = Far,
        Moves = move =>
        {
            var skill = move.Skill;
            skill.Motion(0, "attack2");
            skill.At<QorSkillChangeByDistanceElement>(.35f, choice =>
            {
                // Lies inside the reach of the pop: its sphere is centred 1 ahead with radius 2.8
                // * Reach, so with Reach 1 it ends 3.8 ahead. Raising this above that would leave
                // foes who get the pop but stand outside it.
                choice.m_DistanceToUseFarSkill = 3.2f;
                choice.m_NearSkillName = Pops();
                choice.m_FarSkillName = Posts();
                // A letter needs somebody to fall on, so without a target the pop is used, which
                // strikes around its owner's front.
                choice.m_NoTargetSkillName = Pops();
            });

            string Pops() => move.Brings("Pop", .8f, pop =>
            {
                pop.Shows(0, "Spark", Middle, 1);
                pop.Shows(0, "Wave", Middle, 1);
                pop.Sound(0, "P_SE_Hit_Heavy_1");
                pop.Quake(0, .25f);
                pop.Strikes(.02f, 2.8f * move.Reach, 1.6f * move.Power, move.StruckHard, move.StruckWeak).From(Middle, 1);
            }, pop => pop.hitEnemy = pop.hitGimmick = true);

            string Posts() => move.Brings("Post", .9f, post =>
            {
                post.Sound(0, "P_SE_Whoosh_1");
                // The farthest are chosen first, so when there are more foes than letters, the
                // nearer ones go without. Each letter is a sub-skill from Falls that strikes where
                // its target stands.
                post.Every<QorSkillAreaTargetElement2>(.14f, Letters(move.Level), .05f, letter => (letter.areaLength, letter.targetSelectMode,
                    letter.generateSkillAssetNames) =
                        (Far, QorSkillAreaTargetElement2.TargetSelectMode.FarToNear, [Falls(move, "Letter", "Drop", .9f)]));
            }, post => post.hitEnemy = true);
        },
    };

    /// <summary>
    /// At level 1 this drops 5 + 1 = 6 things, .09 seconds apart, and 3 of them strike.
    /// </summary>
    public static readonly Knack LeavesEverywhere = Around<QorSkillVectorSpawnElement>("Leaf", 5, AllAbout);

    public static readonly Knack ConfettiEverywhere = Around<QorSkillVectorSpawnElement>("Shower", 5, AllAbout);

    /// <summary>
    /// With a count of 6, level 1 drops 7 flakes, of which the first, third, fifth and seventh
    /// strike: the 4 that (6 + 2) / 2 gives for the note.
    /// </summary>
    public static readonly Knack HereAndThere = Around<QorSkillVerozaFakerVectorSpawnElement>("Drop", 6,
        (snow, flakes) =>
        {
            snow.spawnBasePosition = Middles.ParentCharacterTargetPosition;
            snow.spawnDirectionMode = QorSkillVectorSpawnElement.SpawnDirectionMode.None;
            (snow.rotationIntervalAngle, snow.staysAbove) = (60, true);
            // Six steps of 60 degrees close the circle, and six is even: in a fixed order the
            // striking flakes would come down at the same three angles in each round.
            snow.isShuffleRotationIntervalAngles = true;
            // Picks one of the three spawnPosParameters by the size of the foe, so 1.2, 2 and 3.2
            // must stay in order from small to large.
            snow.parameterSelectMode = QorSkillVectorSpawnElement2.ParameterSelectMode.ModelSizeSML;
            // The larger the foe, the wider it falls.
            snow.spawnPosParameters = [.. ((float[])[1.2f, 2, 3.2f]).Select(far => new QorSkillVectorSpawnElement2.SpawnPosParameter
                { minVectorLength = 0, maxVectorLength = far, addTargetRadius = false, spawnAssetNames = flakes })];
        });

    /// <summary>Drops that strike fall on foes below it; the others are only seen, and fall anywhere.</summary>
    public static readonly Knack Showers = new(Whom.FromAbove(Drops(1)))
    {
        // The drops look for foes within 3.4 of a point 3 ahead, not within Far, so the owner must
        // be close before this is worth starting.
        Sight = Knack.Near,
        Moves = move =>
        {
            // It is as high as they are by then.
            const float from = .4f, every = .18f, wide = 3.4f;
            var (skill, drops) = (move.Skill, Drops(move.Level));
            // Ties the skill to its owner's movement, since the drops start from a place relative
            // to the owner over several tenths of a second. A skill without QorSkill2 would throw
            // here.
            skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;
            skill.Motion(0, "attack2");
            skill.Sound(.2f, "P_SE_Whoosh_1");
            // At level 1 the striking drops start at .4, .58, .76 and .94 seconds.
            skill.Every<QorSkillAreaTargetElement2>(every, drops, from, falls => (falls.areaLength, falls.generateSkillAssetNames,
                falls.targetSelectMode) =
                    (wide, [Falls(move, "Fall", "Drop", 1.1f)], QorSkillAreaTargetElement2.TargetSelectMode.Random2)).From(Middle, 3);
            // Half an interval later than the striking ones, so the two kinds alternate: .49, .67,
            // .85 and 1.03 at level 1. These take random places in a sphere and need no target.
            skill.Every<QorSkillScaleSphereSpawnElement>(every, drops, from + every / 2, drifts =>
            {
                (drifts.spawnAssetNames, drifts.radius) = ([Drifts(move, "Drop")], wide);
                drifts.scaleMode = QorSkillScaleSphereSpawnElement.ScaleMode.ModelScale;
            }).From(Middle, 3);
        },
    };

    // So many at each level.
    static int Verses(int level) => 2 + level;
    /// <summary>
    /// Integer division adds a letter at even levels: 2 at level 1, 3 at levels 2 and 3.
    /// </summary>
    static int Letters(int level) => 2 + level / 2;
    /// <summary>
    /// Adds a drop at odd levels: 4 at levels 1 and 2, 5 at levels 3 and 4.
    /// </summary>
    static int Drops(int level) => 3 + (level + 1) / 2;

    /// <summary>
    /// Five steps of 72 degrees close the circle. Five is odd and the two kinds of thing alternate,
    /// so the sixth comes down at the angle of the first but is of the other kind.
    /// </summary>
    static void AllAbout(QorSkillVectorSpawnElement tree, string[] leaves)
    {
        tree.spawnAssetNames = leaves;
        // The circle is centred on the target of the owner, not on the owner, so the things come
        // down around the foe.
        tree.spawnBasePosition = Middles.ParentCharacterTargetPosition;
        // Beyond the edge of a great foe they would strike nobody.
        (tree.minVectorLength, tree.maxVectorLength, tree.addTargetRadius) = (0, 1.4f, false);
        (tree.rotationIntervalAngle, tree.staysAbove) = (72, true);
        tree.spawnDirectionMode = QorSkillVectorSpawnElement.SpawnDirectionMode.None;
    }

    /// <summary>Every other one is only seen: armour would swallow more and weaker blows.</summary>
    static Knack Around<T>(string thing, int count, Action<T, string[]> sets) where T : ListSpawningElement => new(Whom.AroundOne((count + 2) / 2))
    {
        Sight = Far,
        Moves = move =>
        {
            // The spawner takes these in turn, so the one that strikes must stay first and the
            // list two long: the note counts on it with (count + 2) / 2.
            string[] falls = [Falls(move, "Fall", thing, 1.1f), Drifts(move, thing)];
            move.Skill.Motion(0, "attack2");
            move.Skill.Sound(.2f, "P_SE_Whoosh_1");
            move.Skill.Every<T>(.09f, count + move.Level, .3f, falling => sets(falling, falls)).From(Middle);
        },
    };

    /// <summary>
    /// Shows the same thing as Falls but adds no strike, so it needs no hit flags.
    /// </summary>
    static string Drifts(CompanionMove move, string thing) => move.Brings("Drift", .8f, drift => drift.Shows(0, thing).rotationFix = true);

    /// <summary>
    /// Name tells the sub-skills of a move apart, while thing is the effect that is seen: the
    /// letters of PopsOrPosts are named Letter but show a Drop.
    /// </summary>
    static string Falls(CompanionMove move, string name, string thing, float power) => move.Brings(name, .8f, skill =>
    {
        skill.Shows(0, thing).rotationFix = true;
        // The blow waits for Falling seconds, until the thing has come down. That time must stay
        // within the .8 seconds of this skill.
        skill.Strikes(CompanionSkills.Falling, 1.2f, power * move.Power, move.Struck, move.StruckWeak);
    }, skill => skill.hitEnemy = true);

    /// <summary>From one angle to another, in degrees above the level.</summary>
    static void Sweeps<T>(CompanionMove move, Color color, float from, float to, Action<T> set) where T : LaserElement
    {
        move.Skill.Motion(0, "attack1");
        move.Skill.Sound(Lit - .1f, "P_SE_Whoosh_2");
        // The values set here are defaults. The callback of the caller comes after them and may
        // replace them, as Shines does with the power.
        var beam = move.Skill.At<T>(Lit, light =>
        {
            light.keepTime = Shining;
            light.atkPowerRate = .8f * move.Power;
            light.normalHitSkillAssetName = move.Struck;
            light.weakHitSkillAssetName = move.StruckWeak;
            light.hitSkillPosition = HitSkillPos.HitCharacterCenter;
            light.rayKeyCount = 12;
            set(light);
            // From the middle of the body: in front of it, it would begin inside a foe who stands close.
        }).From(1.1f);
        // A positive euler x tips the beam down, so angles above the level are negated: 72 to -78
        // becomes -72 to 78. The clip is as long as the beam shines, and ClampForever holds the
        // last angle while it fades.
        beam.Object.With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = "sweep",
            Length = Shining,
            Wrap = WrapMode.ClampForever,
            Tracks = [new() { Target = "euler", Curves = [Curve.Of((0, -from), (Shining, -to)), Curve.Constant(0), Curve.Constant(0)] }],
        }]);
        // Sparks where the beam meets the ground.
        beam.Object.Every<QorSkillRaycastParticleElement2>(.07f, (int)(Shining / .07f), Lit, sparks =>
            (sparks.particleName, sparks.range, sparks.hitMask) = (BattleEffects.Bundle + ":Spark", 14, Layers.Mask((int)Layer.Default)));
        // A child of the beam, so the clip turns the light together with the ray that strikes.
        var seen = beam.Object.Child("Beam");
        var shine = BattleEffects.Add(seen, "Light", BattleEffects.Glow, 0, .22f, 1, p =>
        {
            // Looping at a steady rate without bursts keeps the light even, and leaves its end to
            // keepTime and the fade of the beam.
            p.Loop = true;
            p.Duration = 1;
            p.Bursts = [];
            p.Rate = 90;
            p.Shape = EmitShape.Cone;
            p.Radius = .12f;
            p.Angle = 1.2f;
            p.StartSpeed = 70;
            p.StartSize = MinMax.Between(.7f, 1.2f);
            p.StartColor = color;
            p.StartColor2 = Color.White;
        });
        shine.MakeLong(6);
        // The node at the end of the beam looks back along it.
        var end = seen.Child("Back").Turned(0, 90, 0).Child("End");
        // Sits on the node that the beam gets as its bone, so the glow marks where the beam ends.
        BattleEffects.Add(end, "Spot", BattleEffects.Glow, 0, .1f, 2.4f, p =>
        {
            p.Loop = true;
            p.Duration = 1;
            p.Bursts = [];
            p.Rate = 40;
            p.StartColor = color with { A = .6f };
            p.StartColor2 = color with { A = .6f };
        });
        (beam.dynamicEffect, beam.bone, beam.laserRenderer) = (seen, end, shine);
        (beam.quiteType, beam.fadeTime) = (LaserElement.QuiteType.FadeOut, .25f);
    }

    /// <summary>Flies to a friend and stays there while they sing.</summary>
    static string Line(CompanionMove move)
    {
        // Adds the template to the parts of the move. The name here and the one returned below
        // must match, or the song would ask for a line that does not exist.
        move.Parts.Add(Author.Template(move.Name + "Line", o =>
        {
            // The flight controller moves it, so physics must neither pull it down nor push it.
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            var dye = BattleEffects.Dye.Of(move.Unit.Attribute);
            o.Child("Ribbon").With<TrailRenderer>(ribbon =>
            {
                ribbon.Time = 1;
                ribbon.MinimumDistance = .1f;
                ribbon.StartWidth = .5f;
                ribbon.EndWidth = .5f;
                ribbon.StartColor = dye.Light;
                ribbon.EndColor = dye.Deep;
                ribbon.SharedMaterial = BattleEffects.Thread;
            });
            o.With<QorSkillManager2>();
            // No skill is set for a hit: the ribbon shows the line, and the blows are those named
            // in Resounds.
            o.With<QorExBulletBattleController>(flight =>
            {
                flight.moveType = QorExBulletBattleController.MoveType.Homing100;
                flight.moveSpeed = 45;
                flight.enterWaitTime = 0;
                flight.maxMoveTime = 1;
                flight.stopMovingAtTheEnd = true;
                // Points of the ribbon live for 1 second, so waiting as long after the stop lets
                // the last of them fade before the object goes.
                flight.exitWaitTime = 1;
            });
        }));
        return move.Own(move.Name + "Line");
    }
}
