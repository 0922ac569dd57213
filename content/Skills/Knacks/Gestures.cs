/*
 * Builds the showy side of companion skills: elements for faces, sounds, camera, light and
 * particles that are put into a skill at set times. Most of it is held in knacks, whose Adds gets
 * the skill and its unit. Much is timed by CompanionMove.BlowOf for the unit's pattern, so that it
 * keeps step with the blow. Where an element starts another skill or thing, it does so by a name
 * made of a bundle and a template, and Needs delivers such templates for the owner's bundle, so
 * both spellings have to agree. The camera work and the two dark backgrounds are plain methods:
 * the backgrounds are templates that knacks here call up by name.
 */
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;
using Focus = Vantoria.Game.Battle.Skills.Views.QorSkillCameraFocusElement2.FocusMode;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Parts of a skill without damage: how all others, the light, the picture and the sound take part.</summary>
internal static class Gestures
{
    /// <summary>Height of the picture in which a great skill is seen.</summary>
    const float Near = 4.4f, Wide = 5;

    /// <summary>Things that are thrown for the applause.</summary>
    const int Encores = 2;

    /// <summary>For skills after which all units stand still for a moment, also pets.</summary>
    public static readonly Knack HoldsTheirBreath = new()
    {
        Adds = (skill, unit) =>
        {
            var blow = CompanionMove.BlowOf(unit.Pattern);
            // Starts just after the blow, so that the hit is seen before everything stops: with a
            // blow at .5 the stop begins at .52 and lasts .4.
            skill.At<QorSkillSceneStopElement2>(blow + .02f, still => still.pauseTime = .4f);
            // Counted from the start of the skill and not from the blow. 1.2 covers the stop above
            // as long as the blow comes no later than .78 (.78 + .02 + .4 = 1.2).
            skill.At<QorSkillAllStopFollowElement>(0, pet => pet.keepTime = 1.2f);
        },
    };

    /// <summary>The line is the name of the skill.</summary>
    public static readonly Knack SaysTheLine = new()
    {
        Adds = (skill, unit) =>
        {
            skill.At<QorSkillBattleChatElement2>(.05f, line => line.battleChatGUIData =
                [new(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy, [UnitRows.SkillNameOf(unit.Job)], 1.3f, new(0, 4.2f, -1.2f), null)
                    { m_TextSize = new(22, 22), m_MaxReduceScaleSize = .3f }]);
            // Joy and Attack take turns so that the mouth seems to speak. It starts with the
            // balloon, and the faces add up to 1.12 (.18 + .14 + .2 + .6).
            skill.At<QorSkillExFaceElement2>(.05f, mouth => mouth.facePlayList =
                [
                    Face(QorAvatar.LooksType.Joy, .18f), Face(QorAvatar.LooksType.Attack, .14f), Face(QorAvatar.LooksType.Joy, .2f),
                    Face(QorAvatar.LooksType.Attack, .6f),
                ]);

            static QorSkillExFaceElement2.FacePlaySet Face(QorAvatar.LooksType face, float time) => new() { toFace = face, duration = time };
        },
    };

    /// <summary>
    /// The name after the colon has to be the one that Night() gives its template. How long the
    /// dark lasts is decided here by dispTime, not in the template.
    /// </summary>
    public static readonly Knack PutsOutTheSun = new()
    {
        Adds = (skill, unit) => skill.At<QorSkillCameraBgElement>(0, night => (night.bgID, night.bgPrefabAssetName, night.dispTime) =
            (unit.Job, BattleEffects.Bundle + ":Night", 1.3f)),
    };

    /// <summary>All is darkened but the acting unit.</summary>
    public static readonly Knack InTheSpotlight = new()
    {
        Adds = (skill, unit) => skill.At<QorSkillCameraBgElement>(0, dark => (dark.bgID, dark.bgPrefabAssetName, dark.dispTime) =
            (unit.Job, BattleEffects.Bundle + ":Spotlight", 1.5f)),
    };

    /// <summary>Another sign of luck each time.</summary>
    public static readonly Knack TriesItsLuck = new()
    {
        Adds = (skill, unit) =>
        {
            // Four bursts, .1 apart from .12 on: .12, .22, .32 and .42. Each draws from the same
            // list, whose names need the bundle in front.
            skill.Every<QorRandomSkillParticleElement>(.12f, 4, .1f, luck => luck.particleNameList =
                [.. ((string[])["Greeting", "Rise", "Ring", "Confetti"]).Select(name => $"{BattleEffects.Bundle}:{name}")]).From(1.4f);
            // Unlike the particles, which start at fixed times, the sound waits for the blow of
            // the pattern.
            skill.At<QorSkillSoundElement3>(CompanionMove.BlowOf(unit.Pattern), luck => (luck.audioName, luck.m_AudioExtensionNames) =
                ("P_SE_Star_1", ["P_SE_Star_2", "P_SE_Coin_1", "P_SE_Gift_Ring"]));
        },
    };

    public static readonly Knack CallsOut = new()
    {
        Adds = (skill, _) => skill.At<QorSkillSoundElement4>(.1f, call =>
        {
            // Both names stand here and again in m_SoundDatas, so another sound has to be entered
            // in both lists.
            call.m_AudioExtensionNames = ["P_SE_Whoosh_1", "P_SE_Whoosh_3"];
            call.m_SoundDatas = [new("P_SE_Whoosh_1", .9f, 1.3f) { m_SoundType = QorSkillSoundElement4.SoundData.SoundTypes.SE },
                new("P_SE_Whoosh_3", .9f, 1.2f) { m_SoundType = QorSkillSoundElement4.SoundData.SoundTypes.SE }];
        }),
    };

    /// <summary>Plays the animation after a won battle.</summary>
    public static readonly Knack Bows = new()
    {
        Adds = (skill, _) => skill.At<QorSkillRunCharacterSkillElement>(1.05f, bow =>
            (bow.runSkillCategory, bow.runMainSkill) = (QorSkillRunCharacterSkillElement.SkillCategory.Win, false)),
    };

    /// <summary>The clip hardly gets through.</summary>
    public static readonly Knack HalfAsleep = new()
    {
        Adds = (skill, _) =>
        {
            // Nothing in this knack raises the weight again, so whatever follows in the same skill
            // also plays at .35.
            skill.At<QorSkillMotionWeightElement>(.15f, yawn => (yawn.weight, yawn.hokanTime) = (.35f, .3f));
            // The eyes stay shut for as long as that takes.
            skill.At<QorSkillFaceRarity9DressElement2>(.16f, eyes =>
            {
                eyes.toFace = QorAvatar.LooksType.Blink;
                // No length of its own: the end depends on checkAnimationName, so the clip that is
                // played has to be called "attack".
                eyes.duration = 0;
                eyes.checkAnimationName = "attack";
            });
        },
    };

    /// <summary>The lamp follows its target.</summary>
    public static readonly Knack KeepsInSight = new()
    {
        Adds = (skill, _) =>
        {
            const float end = 1.3f;
            // Looking is switched on first and given its aim by the next element, at the same time
            // 0. Keep them in this order.
            skill.At<QorSkillAvatarLookAtElement>(0, lamp => lamp.lookMode = QorSkillAvatarLookAtElement.LookMode.Enable);
            skill.At<QorSkillAvatarLookAtElement>(0, lamp =>
            {
                lamp.lookMode = QorSkillAvatarLookAtElement.LookMode.LookAtNearestWeakPoint;
                // Ends at 1.2, so the gaze is let go .1 before looking is switched off at 1.3.
                // Both times hang on the same constant and move together.
                lamp.keepTime = end - .1f;
            });
            skill.At<QorSkillAvatarLookAtElement>(end, lamp => lamp.lookMode = QorSkillAvatarLookAtElement.LookMode.Disable);
        },
    };

    public static readonly Knack LetsLightIn = new()
    {
        Adds = (skill, unit) =>
        {
            // A quarter of a second ahead, so that the light already stands open when the blow
            // falls. The sound below uses the same time.
            var opens = CompanionMove.BlowOf(unit.Pattern) - .25f;
            // Behind all toys: they stand in it.
            skill.At<QorSkillParticleBabyloneElement>(opens, light => (light.particleName, light.cutOutNodeName, light.offsetX) =
                ($"{CompanionSkills.Bundle(unit.Job)}:Light", DoorLight.Doorway, -.5f)).From(.95f);
            skill.Sound(opens, "P_SE_Window_Open");
        },
        Needs = _ => [DoorLight.Make("Light")],
    };

    /// <summary>Starts the particles of the body, which don't run otherwise.</summary>
    public static readonly Knack LetsOffSteam = new()
    {
        Adds = (skill, _) =>
        {
            skill.At<QorSkillBodyParticleControllElement2>(0, spout => spout.ParticleType = QorSkillBodyParticleControllElement2.PARTICLE_TYPE.PLAY);
            // Play has no length, so this stop is its counterpart; without it nothing here would
            // end the particles.
            skill.At<QorSkillBodyParticleControllElement2>(1.2f,
                spout => spout.ParticleType = QorSkillBodyParticleControllElement2.PARTICLE_TYPE.STOP);
        },
    };

    /// <summary>Nothing is left of the picture for a moment but the one with the lamp.</summary>
    public static readonly Knack WhitesOut = new()
    {
        Adds = (skill, unit) => skill.At<QorSkillSpawnElement2>(CompanionMove.BlowOf(unit.Pattern) - .02f, flash =>
            flash.spawnAssetNames = [$"{CompanionSkills.Bundle(unit.Job)}:White"]),
        Needs = _ =>
        [
            SkillKit.Skill("White", .1f, white =>
            {
                // This runs in a small skill of its own, which Adds spawns .02 before the blow.
                // m_WithoutMe spares the owner from being hidden with the rest.
                white.At<QorSkillHideObjectElement>(0, all => all.m_WithoutMe = true);
                white.At<QorSkill2DParticleElement3>(0, light =>
                {
                    light.particleName = BattleEffects.Bundle + ":Flash";
                    light.offsetPosition = new(.5f, .5f, 0);
                });
            }),
        ],
    };

    /// <summary>It comes back for more as if it were another turn.</summary>
    public static readonly Knack TakesABow = new(Words.Around(("Then strikes the {0} nearest foes once more.", "そのあと近い敵{0}体をもう一度攻撃。"), Encores))
    {
        // 0 means that the damage can't be told, not that there is none: the skill started below
        // throws things that strike on their own.
        Worth = _ => 0,
        Adds = (skill, unit) =>
            // The names of skills end with their level.
            skill.At<QorSkillForcedMainSpawnSkillElement>(1.35f,
                more => more.m_GenerateSkillName = $"{CompanionSkills.Bundle(unit.Job)}:Again{skill.Name[^1]}"),
        Needs = unit => Enumerable.Range(1, 5).Select(level => SkillKit.Skill($"Again{level}", 1.2f, again =>
        {
            // One such skill is made for each level from 1 to 5, differing only in sentShare. Adds
            // picks it by the last character of the running skill's name: one that ends with 3
            // starts Again3. This works only while levels have a single digit.
            again.Face(0, QorAvatar.LooksType.Joy, 1.2f);
            again.Shows(0, "Confetti", 1.4f);
            again.Motion(.1f, "attack3");
            again.Sound(.2f, "P_SE_Whoosh_1");
            // Encores is also the number in the description, so text and throws can't drift apart.
            // With 2 they come at .13 and .43.
            again.Every<QorSkillAreaTargetSpawnElement>(.13f, Encores, .3f, throws =>
            {
                throws.areaLength = 12;
                // Needs brings only Again1 to Again5. "Thing" has to be in the owner's bundle
                // already, so this knack suits only companions that have one.
                throws.generateSkillAssetNames = [$"{CompanionSkills.Bundle(unit.Job)}:Thing"];
                throws.isLockTargetPosition = true;
            }).From(1.2f, .4f);
        }, again => (again.hitEnemy, again.intervalTime, again.sentShare) = (true, 1, CompanionSkills.Grown(level)))),
    };

    /// <summary>Flames and smoke that others have left go out with it.</summary>
    public static readonly Knack ClearsTheAir = new()
    {
        Adds = (skill, unit) =>
        {
            var blow = CompanionMove.BlowOf(unit.Pattern);
            skill.At<QorSkillParticleStopElement>(blow, flame =>
            {
                // The particle that Lasting shows on units that smoulder. It fades instead of
                // vanishing at once.
                flame.particleName = "Ember";
                flame.stopMode = QorSkillPoolManager.ParticleStopMode.FadeOut;
            });
            // These are names of skills and not of particles, so they are deleted as a whole and
            // have no fading.
            skill.At<QorSkillDeleteSkillElement>(blow, smoke => smoke.m_DeleteSkillNames = ["Puff", "Dust"]);
        },
    };

    /// <summary>The eye comes nearer, and looks at the target with its owner when the blow falls.</summary>
    public static void Leans(SceneObject skill, UnitDef unit)
    {
        skill.At<QorSkillAvatarBodyOffsetElement>(0, before =>
        {
            before.keepTime = 1.2f;
            before.offsetPos = new(3, 0, 0);
            // Puts the body back once keepTime is over, as the shift is only for show.
            before.resetAtEndKeepTime = true;
        });
        skill.At<QorSkillCameraFocusElement>(0, view => (view.focusSize, view.focusHokanTime, view.ignoreBattleWin) = (Near, .15f, true));
        // The second of two views: Near holds the owner alone from the start, then .1 before the
        // blow the wider size makes room for the target too. With a blow at .6 the change begins
        // at .5.
        skill.At<QorSkillCameraFocusElement2>(CompanionMove.BlowOf(unit.Pattern) - .1f, view =>
        {
            view.focusMode = Focus.CharacterAndTarget;
            view.focusSize = Wide;
            view.focusHokanTime = .2f;
            view.disableIfDead = true;
            view.ignoreBattleWin = true;
        });
    }

    /// <summary>Behind all toys and before the place, for as long as the picture is dark.</summary>
    public static Template Night() => Author.Template("Night", o =>
    {
        // The same depth as in Spotlight(); whoever moves one background behind the toys should
        // move the other too.
        o.Transform.LocalPosition = new(0, 0, Managers.BattleWorld.EyeX + .9f);
        o.With<QorBattleCameraBG>(sky => (sky.dispType, sky.destroyTime) = (QorBattleCameraBG.DispType.Continue, .1f));
        BattleEffects.Add(o, "Sky", Blows.Plain, 1, 60, 90, p =>
        {
            // Both colours are alike so that the sky has exactly this tint. The stars below get
            // two different ones, and vary between them.
            p.StartColor = new(.08f, .08f, .24f, .8f);
            p.StartColor2 = new(.08f, .08f, .24f, .8f);
        });
        // Higher than the usual picture, for upright screens.
        BattleEffects.Add(o.Child("Stars").At(0, 5, -.1f), "Stars", BattleEffects.Star, 54, 60, .3f, p =>
        {
            p.Shape = EmitShape.Box;
            // Centred 5 above the sky's middle, the box reaches from 3 below it to 13 above.
            p.Box = new(22, 16, 0);
            p.StartSize = MinMax.Between(.12f, .4f);
            p.StartColor = new(1, .95f, .7f);
            p.StartColor2 = Color.White;
        });
    });

    /// <summary>Behind all toys, with a hole that opens behind its owner.</summary>
    public static Template Spotlight() => Author.Template("Spotlight", o =>
    {
        // Larger than any picture. If it grew with that, the light would reach half the party on upright screens.
        const float height = 64, width = height * 16 / 9, light = 5.1f / height, picture = 40 / height;
        o.Transform.LocalPosition = new(0, 0, Managers.BattleWorld.EyeX + .9f);
        var sheet = o.Child("Sheet");
        // The sheet is a square of size 1 stretched to about 113.8 by 64. Sizes of the hole are
        // therefore shares of its height: 5.1 / 64 is about .08 for the light, and 40 / 64 = .625
        // for the whole picture.
        sheet.Transform.LocalScale = new(width, height, 1);
        // Two triangles share a diagonal and run the same way round, so that both face the same
        // side.
        sheet.With<MeshHolder>(holder => holder.SharedMesh = new Mesh
        {
            Name = "Spotlight",
            Vertices = [new(-.5f, -.5f, 0), new(-.5f, .5f, 0), new(.5f, .5f, 0), new(.5f, -.5f, 0)],
            Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
            Triangles = [0, 1, 2, 0, 2, 3],
        });
        var dark = new Material(Shader.Find("Effect/Spot")!) { Name = "Spotlight", Color = new(.07f, .05f, .16f) };
        dark.SetColor(Shader.PropertyId("_AlphaMask"), new(0, 0, 0, .72f));
        o.With<QorBattleSpotMaskBG>(spot =>
        {
            spot.planeRenderer = sheet.With<MeshRenderer>(plane => plane.SharedMaterial = dark);
            // 0 keeps the sheet from growing with the picture, which is why it has to be larger
            // than any screen from the start.
            spot.scalingRatio = 0;
            spot.bgFade = false;
            // Longer than the fade and the widening, which take .25 each, so both are over before
            // the object goes.
            spot.destroyTime = .3f;
            (spot.dispOnInfo.planeAlphaTime, spot.dispOffInfo.planeAlphaTime) = (.18f, .25f);
            (spot.maskOutAnimationName, spot.maskInAnimationName) = ("opens", "widens");
            // Doesn't play by itself: the background starts the clips by the two names set above,
            // which must match these. "opens" overshoots to 1.2 times the light at .16 and settles
            // at .26; "widens" starts from that size, so there is no jump.
            spot.myAnimation = o.With<ClipPlayer>(player => (player.PlayAtStart, player.Clips) =
                (false, [Scales("opens", (0, .03f * light), (.16f, 1.2f * light), (.26f, light)), Scales("widens", (0, light), (.25f, picture))]));
        });

        // The last key gives the length, so sizes must not be empty and must be in order of time.
        // ClampForever then holds the last size, which keeps the hole open until the other clip
        // starts.
        static Clip Scales(string name, params (float, float)[] sizes) => new()
        {
            Name = name, Length = sizes[^1].Item1, Wrap = WrapMode.ClampForever,
            Tracks = [new() { Target = $"{nameof(QorBattleSpotMaskBG)}.{nameof(QorBattleSpotMaskBG.maskScale)}", Curves = [Curve.Of(sizes)] }],
        };
    });
}
