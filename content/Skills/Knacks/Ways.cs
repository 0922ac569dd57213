/*
 * Builds the timelines of companions that travel, by placing movement, motion, sound and hit
 * elements at set seconds of one skill. Knacks made with Way replace the pattern through Moves;
 * those made with new add to it through Adds. A typical Moves callback prepares the skill with
 * Jumps or Follows, adds the trip with Goes, and places blows with Strikes or Lands at the second
 * when the trip arrives. Jumps with an open end hand over to a second skill, made by Landing.
 * Times in separate elements are tied only by their numbers, so a changed trip needs its blows,
 * sounds and effects moved too.
 */
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Curved = Vantoria.Game.Battle.Skills.Moves.QorSkillTargetGoAndReturnCurveMovingElement;
using Leg = Vantoria.Game.Battle.Skills.Moves.QorSkillTargetGoAndReturnMovingElement4.GoAndReturnParameter;
using Line = Vantoria.Game.Battle.Skills.Moves.QorSkillMultiMovingElement.MoveInfo;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>
/// Companions who go to their foes, in place of a pattern. At the end of the skill all return to their place, except those that roll.
/// </summary>
internal static class Ways
{
    /// <summary>
    /// Middle is the height from which blows and puffs start, and Far the range within which
    /// SailsOn looks for its next foes.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Seconds there, at the foe, and back.</summary>
    const float There = .38f, Stay = .22f, Back = .4f;

    /// <summary>
    /// Used twice, for the reach that ComesDown gives to its jump and for the radius of the blow in
    /// Landing. Both are multiplied by the unit's Reach, so they stay equal for a unit of any size.
    /// </summary>
    const float LandingReach = 3;

    /// <summary>
    /// Each count goes into the note that the player reads as well as into the loop that strikes,
    /// so text and blows agree. The power of a single blow does not follow: three pinches of .5 and
    /// two feet of .75 both come to 1.5, and another count changes that total.
    /// </summary>
    const int Pinches = 3, Feet = 2;

    /// <summary>The last one comes with the other hand, which its class brings.</summary>
    const int Slaps = 3;

    /// <summary>
    /// One leap in an arc, with one blow at the moment of arrival.
    /// </summary>
    public static readonly Knack LeapsOnto = Way(Whom.NearestAndAround, move =>
    {
        Jumps(move);
        Goes<Curved>(move, trip => trip.goAndReturnParameters = [new()
        {
            // Goes sets the same three times on the trip itself, but the arc is given in a
            // parameter entry that carries its own, so they are written here again.
            movingInTime = There, stopTime = Stay, movingOutTime = Back,
            arc = new()
            {
                offsetHeight = 4.2f,
                goVerticalMoveEaseType = new() { first = EaseType.easeOutCirc, latter = EaseType.easeInCirc },
                returnVerticalMoveEaseType = new() { first = EaseType.easeOutCirc, latter = EaseType.easeInCirc },
            },
        }]);
        // The time must equal movingInTime: he starts at 0 and is at the foe at .38, where the
        // blow falls.
        Lands(move, There, 1.5f);
    });

    /// <summary>He looks for a place where he can stand, and pushes other units aside.</summary>
    public static readonly Knack JumpsOn = Way(Whom.WhereItLands, move =>
        {
            Jumps(move);
            // The turn goes there and back once, .22 seconds each way, so from .1 it is over at
            // .54. The jump lasts from .05 to .65, and he is upright again before he lands.
            move.Skill.At<QorSkillCharacterRotationAddResetElement>(.1f, turn =>
            {
                (turn.rotationType, turn.axis, turn.angle) = (QorSkillCharacterRotationElement.RotationType.OneParam, Vector3.UnitX, 179);
                turn.style = TurningElement.Style.OncePingPong;
                turn.RotationTime = .22f;
                turn.StartPresentLocation = true;
                turn.UpdateInitialPosition = true;
                turn.enableRotationReset = true;
            });
            move.Skill.At<QorSkillLandingMoveElement2>(.05f, jump =>
            {
                jump.jumpHeight = 4;
                jump.moveTime = .6f;
                // Not onto a board above the foes: from there the landing would reach nobody.
                jump.landingSearchPos = new(0, 3, 1.5f);
                jump.landingSearchWidth = new(2, -2);
                // Beside a foe: in one he would be pressed into the ground.
                jump.hitEnemyAndGimmick = true;
                // The blow is not on this timeline, since the place of landing is found only
                // during the jump. The jump gets the name of a second skill, which brings motion,
                // dust and blow with it.
                jump.landingSkillName = Landing(move);
            });
        }) with { Sight = 4.5f };

    /// <summary>
    /// Higher and slower than JumpsOn, in the air from .05 to .85, and without the turn. It also
    /// passes on a reach that grows with the unit.
    /// </summary>
    public static readonly Knack ComesDown = Way(Whom.WhereItLands, move =>
    {
        Jumps(move);
        move.Skill.At<QorSkillLandingMoveElement>(.05f, jump =>
        {
            jump.jumpHeight = 6;
            jump.moveTime = .8f;
            // The same product as the radius in Landing, so the reach given to the jump is what
            // the blow then covers.
            jump.landingReach = LandingReach * move.Reach;
            jump.landingSearchPos = new(0, 3, 2);
            jump.landingSearchWidth = new(2, -2);
            jump.hitEnemyAndGimmick = true;
            jump.landingSkillName = Landing(move);
        });
    }) with { Sight = 5 };

    /// <summary>His way home begins at the first foe, and waits there while he is carried on.</summary>
    public static readonly Knack SailsOn =
        Way(Words.Around(("Strikes the {0} nearest foes at their weak spots, then {1} random foes from the air.", "近い敵{0}体の弱点を攻撃し、さらに空からランダムな敵{1}体を攻撃。"),
            Stops(1), Darts(1)), move =>
        {
            // The first leg starts at off. Each stop takes leg + stay = .34 seconds, and home is
            // the flight back.
            const float off = .2f, leg = .2f, stay = .14f, home = .45f;
            var (skill, stops) = (move.Skill, Stops(move.Level));
            // The second at which the last leg starts. At level 1 there are two stops, so .2 + .34
            // = .54; at level 3 there are three, so .88.
            var last = off + (stops - 1) * (leg + stay);
            // The length grows with the number of stops, so the end is set by hand. At level 1 the
            // way home begins at .54 + .2 + .14 = .88 and ends at 1.33, and .3 more for the
            // landing motion gives 1.63.
            skill.Get<QorSkill2>()!.endTime = last + leg + stay + home + .3f;
            Follows(move);
            Ends(move);
            skill.Motion(0, "fly", WrapMode.Loop);
            skill.Motion(last + leg + stay + home, "land");
            // Holds the body aside until he reaches the last foe, at last + leg.
            skill.At<QorSkillAvatarBodyOffsetElement2>(off, before => (before.keepTime, before.offsetPos) = (last + leg, new(3, 0, 0)));
            // linkTime counts from the start of the element, hence the subtraction of off: the
            // trail lets go when he is home, at 1.33 for level 1.
            skill.At<QorSkillTrailElement>(off, wind => (wind.trailEffectPrefab, wind.linkMode, wind.linkTime) =
                (BattleEffects.Wind(move.Unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, last + leg + stay + home - off));

            // One trip spans the whole flight: in to the first foe, a stop that lasts through all
            // further legs, then home. The legs in the loop below move him during that stop.
            Goes<QorSkillTargetGoAndReturnCurveMovingElement>(move, trip =>
            {
                trip.runTime = off;
                // A duration and not a point in time. Starting at .2, it outlasts the three parts
                // of the trip by .2 seconds.
                trip.keepTime = last + leg + stay + home;
                trip.aimWeakPoint = true;
                // To the first of the row below: the unit may have looked at another one, which would be visited twice.
                trip.retargetAtMoveStart = true;
                trip.dontFixWhenStop = true;
                trip.goAndReturnParameters = [new()
                {
                    // The three times must add up to the loop's schedule. At level 1 he arrives at
                    // .4 and stops for .54 - .2 + .14 = .48, so he leaves at .88, which is last +
                    // leg + stay.
                    movingInTime = leg,
                    stopTime = last - off + stay,
                    movingOutTime = home,
                    arc = new() { offsetHeight = 1.8f },
                }];
            });
            // Strikes all units around him, the nearest first.
            skill.Every<QorSkillTriangleTargetSetElement>(leg + stay, stops, off - .03f, next =>
            {
                // With 180 degrees up and down no direction is left out. A new target is set .03
                // seconds before each leg, at .17 and .51 for level 1, because the legs look for
                // their target when they start.
                next.targetRange = Far;
                next.targetUpAngle = 180;
                next.targetDownAngle = 180;
            }).From(Middle);
            // One round for each stop. The .01 makes up for rounding in the repeated sums: without
            // it the last round could be lost when time comes out slightly above last.
            for (var time = off; time <= last + .01f; time += leg + stay)
            {
                // The first leg belongs to the long trip above, so the first round adds only the
                // sound and the blow.
                if (time > off)
                    skill.At<QorSkillTargetGoAndReturnMovingElement3>(time, on =>
                    {
                        // Slightly longer than the leg itself, so the movement is complete before
                        // the element ends.
                        on.keepTime = leg + .05f;
                        on.movingInTime = leg;
                        // No stop and no return: he starts from where he is and stays where he
                        // arrives, and the next leg or the long trip takes over from there.
                        on.stopTime = 0;
                        on.m_DisableReturn = true;
                        on.moveCurveSpeed = 1.4f;
                        on.startNowPosition = true;
                        on.retargetAtMoveStart = true;
                        on.aimWeakPoint = true;
                        on.useSkillPositionNoTarget = true;
                    });
                skill.Sound(time, "P_SE_Whoosh_2");
                // Falls on arrival, at .4 and .74 for level 1. Each stop strikes with .55 of the
                // move's power.
                Strikes<QorSkillSphereHitElement3>(move, time + leg, .55f, wing => wing.hitRadius = 1.6f * move.Reach);
            }
            // The first dart leaves .05 seconds after he reaches the last foe, the others .06
            // apart. He stays there for .14 seconds, so two are thrown on the spot and any further
            // ones on the way home. The name from Own refers to the dart that Needs brings.
            skill.Every<QorSkillHomingSpawnElement2>(.06f, Darts(move.Level), last + leg + .05f, dart =>
                (dart.spawnAssetNames, dart.rotationRandomAngle, dart.enemySearchRadius) = ([move.Own("Dart")], 60, 16)).From(1.2f, .4f);
        }) with { Needs = unit => Sent.Flipped(unit, "Dart", .6f), FindsWeakSpots = true };

    public static readonly Knack SwingsOver = Way(Whom.OverAndBack, move =>
        {
            // Points in time, except home, which is a duration. She hooks at .1, is pulled from .2
            // to .45, passes over the foe until .8, and swings back until 1.15.
            const float hooked = .1f, pull = .2f, over = .45f, back = .8f, home = .35f;
            var skill = move.Skill;
            Follows(move);
            skill.Motion(0, "attack1");
            skill.Motion(pull, "jump", WrapMode.Loop);
            skill.Sound(hooked, "P_SE_Whoosh_1");
            // Ties the band between foe and companion by the names of its nodes, so these three
            // must be the same as in the template that Needs makes with HookedBand.
            skill.At<QorSkillFateLancerSpawnElement>(hooked, band =>
            {
                band.spawnAssetNames = [move.Own("Band")];
                band.m_EnemyTargetNodeName = "Far";
                band.m_PlayerTargetNodeName = "Near";
                band.m_PlayerTraceNodeName = "Grip";
            });
            // The outer trip, written as differences of the points above: .25 in, .35 at the foe,
            // .35 home. Moving one of the points keeps the phases joined.
            Goes<QorSkillTargetGoAndReturnMovingElement4>(move, trip =>
            {
                trip.runTime = pull;
                trip.movingInTime = over - pull;
                trip.stopTime = back - over;
                trip.movingOutTime = home;
                trip.targetOffset = new(0, 0, -1.3f);
                // By then she has turned to the foe: planned before, a swing back would begin behind it and lead over nobody.
                trip.isSetupStartPositionJustBeforeUpdate = true;
                trip.dontFixWhenStop = true;
            });
            // Runs inside the stop of the outer trip and carries her across, from an offset of
            // -1.3 at the foe to 2.6. It has no return of its own: the outer trip brings her home.
            skill.At<QorSkillTargetGoAndReturnCurveMovingElement>(over, hop =>
            {
                hop.keepTime = back - over;
                hop.m_DisableReturn = true;
                hop.startNowPosition = true;
                hop.retargetAtMoveStart = true;
                hop.goAndReturnParameters = [new()
                {
                    // Ends .05 seconds before the outer trip starts back, so the two do not pull
                    // at her at the same time.
                    movingInTime = back - over - .05f,
                    stopTime = 0,
                    targetOffset = new(0, 0, 2.6f),
                    arc = new() { offsetHeight = 2.6f },
                }];
            });
            // The first of two blows, .5 with the feet when she arrives. The swing back follows
            // with 1.
            Strikes<QorSkillSphereHitElement3>(move, over, .5f, feet => feet.hitRadius = 1.8f * move.Reach);
            skill.Motion(back, "attack2", blend: 0);
            skill.Sound(back, "P_SE_Whoosh_3");
            Strikes<QorSkillMovingHitElement4>(move, back, 1, through =>
            {
                // Open for exactly as long as the way home takes, from .8 to 1.15.
                through.keepTime = home;
                // Home is high in the air when she was tapped there, and the way leads over the foe.
                through.hitRadius = 1.9f * move.Reach;
                through.ownerHitType = QorSkillMovingHitElement4.IgnoreOwnerType.Owner;
                through.itemHit = true;
            });
            skill.Quake(back + .1f, .25f);
        }) with { Needs = unit => [HookedBand.Make(unit.Name.En)] };

    public static readonly Knack Charges = Way(("Runs at the nearest foe, and strikes all foes on the way and behind it.", "いちばん近い敵へ突っこみ、通り道とその後ろの敵をすべて攻撃。"), move =>
    {
        Follows(move);
        // The run repeats with no motion placed after it, so the skill has to stop it at the end.
        move.Skill.Motion(0, "run", WrapMode.Loop);
        move.Skill.Get<QorSkill2>()!.stopAnimationAtTheEnd = true;
        move.Skill.Sound(.1f, "P_SE_Whoosh_2");
        move.Skill.At<QorSkillTargetHomingMovingElement>(.1f, run =>
        {
            run.moveType = QorSkillTargetHomingMovingElement.MoveType.HoraizonGoAndReturn;
            run.moveOffsetLength = 1.5f;
            run.addEnemyTargetPointRadius = true;
            (run.changeDirection, run.findsHeight) = (true, true);
            // From .1 he runs until .5, waits until .65 and is home at 1.15. Dust, blow and quake
            // are placed by these times.
            run.goMoveTime = .4f;
            run.moveWaitTime = .15f;
            run.returnMoveTime = .5f;
            run.goMoveEaseType = EaseType.easeInQuad;
            run.returnMoveEaseType = EaseType.easeInOutQuad;
        });
        // Six puffs, .08 apart, from .1 to .5: the last one rises as he arrives.
        move.Skill.Every<QorSkillParticleElement2>(.08f, 6, .1f, dust => dust.particleName = BattleEffects.Bundle + ":Puff");
        Strikes<QorSkillMovingHitElement3>(move, .1f, 1.1f, cart =>
        {
            // Covers the run and the first .1 seconds of the wait, but not the way back.
            cart.keepTime = .5f;
            cart.hitRadius = .8f;
            // The radius grows from .8 by 2 each second, so it reaches its limit of 1.8 after .5
            // seconds, just when the blow ends.
            cart.addHitRadiusPerSecond = 2;
            cart.limitHitRadius = 1.8f;
            // This second rate is multiplied by Power here, because Strikes does so only for
            // atkPowerRate.
            cart.atkPowerRateChangeVelocity = .42f * move.Power;
        });
        move.Skill.Quake(.5f, .2f);
        // At 1.3, after he has come home at 1.15.
        GivesRoom(move);
    });

    public static readonly Knack Thrusts = Way(("Strikes the nearest foe, at any height, and all behind it.",
        "いちばん近い敵を、高い所でも攻撃。後ろの敵にも届く。"), move =>
    {
        const float thrust = .33f, length = 2.6f;
        Follows(move);
        move.Skill.Motion(0, "attack1");
        move.Skill.Sound(thrust - .1f, "P_SE_Whoosh_1");
        // Holds the direction for 1.1 seconds, longer than the step and the aiming together.
        move.Skill.At<QorSkillDirectionLockElement>(0, look => look.lockTime = 1.1f);
        // Turns to the foe from .21 to .31 and holds until .51, so the thrust at .33 goes out
        // while she is aimed. A later thrust needs a longer StopTime.
        move.Skill.At<QorSkillCharacterLookAtRotationElement>(thrust - .12f, aims =>
        {
            aims.style = TurningElement.Style.OncePingPong;
            aims.RotationTime = .1f;
            aims.StopTime = .2f;
            aims.StartPresentLocation = true;
            aims.UpdateInitialPosition = true;
        });
        // In the air nobody stops her: she would step past the foe and thrust behind it.
        move.Skill.At<QorSkillTargetHomingMovingElement>(thrust - .24f, step =>
        {
            step.moveType = QorSkillTargetHomingMovingElement.MoveType.HoraizonGoAndReturn;
            (step.moveOffsetLength, step.moveMaxLength) = (-.4f, length);
            (step.goMoveTime, step.moveWaitTime, step.returnMoveTime) = (.1f, .4f, .3f);
        });
        // Radius, length and centre all grow with Reach. If only the length did, a large unit's
        // blow would reach back behind her instead of farther ahead.
        Strikes<QorSkillCapsuleHitElement>(move, thrust, 1.4f, foil =>
        {
            (foil.hitRadius, foil.hitHeight, foil.hitCenter) = (.9f * move.Reach, 5 * move.Reach, new(0, .3f, 2.2f * move.Reach));
            // Through one after the other.
            (foil.delayMode, foil.distanceDelayTime) = (QorSkillCapsuleHitElement.DelayMode.HitDistance, .05f);
        });
        move.Skill.Shows(thrust, "Spark", Middle, 2.2f);
    });

    public static readonly Knack Vanishes = Way(("Appears behind the nearest foe, and strikes all around.", "いちばん近い敵の後ろに現れ、まわりの敵をすべて攻撃。"), move =>
    {
        // All three are points in time: out of sight at .18, back at the foe at .42, and fading
        // again at 1.
        const float gone = .18f, there = .42f, leaves = 1;
        Follows(move);
        var skill = move.Skill;
        // The last fade leaves him at an alpha of 0, and no later element raises it. This makes
        // him visible again when the skill ends.
        skill.Get<QorSkill2>()!.opaqueAlphaAtTheEnd = true;
        skill.Shows(0, "Puff", Middle);
        skill.Sound(0, "P_SE_Whoosh_1");
        // A bar in empty air would give him away.
        skill.At<QorSkillBattleHpGuiElement>(gone - .12f, bar => bar.m_Type = QorSkillBattleHpGuiElement.Types.Hide);
        // Takes .1 seconds, so it is done at .16, just before he leaves his place at .18.
        Fades(gone - .12f, 0);
        // Nobody strikes where nobody is.
        skill.At<QorSkillMutekiElement>(gone, air => (air.keepTime, air.isMuteki) = (there - gone, true));
        // Remembers where home is.
        skill.At<QorSkillOffsetElement>(gone);
        // Off while he moves unseen, and on again at the end of the element, so he does not remain
        // without colliders.
        skill.At<QorSkillColliderElement2>(gone, air => (air.setupCollider, air.endColliderType) =
            (QorSkillColliderElement2.ColliderType.Off, QorSkillColliderElement2.EndColliderType.On));
        // To the foe first: the door only leads past what stands before it. After a tap he would look ahead, also past a foe behind him.
        skill.At<QorSkillTargetHomingMovingElement>(gone + .01f, way =>
            (way.goMoveTime, way.moveOffsetLength, way.moveMaxLength, way.changeDirection, way.findsHeight) = (.02f, -1, 12, true, true));
        // Comes at .28, well after the quick move to the foe, which is over at .21. In the other
        // order it would lead past whatever stands before his own place.
        skill.At<QorSkillTeleportMovingElement>(gone + .1f, door => door.destinationOffset = new(0, 0, 2.5f));
        // The turn runs from .32 to .42, so he already faces the foe when he starts to appear.
        skill.At<QorSkillDirectionFlipElement>(there - .1f, turn => (turn.keepTime, turn.rotationSpeed) = (.1f, 3600));
        Fades(there, 1);
        skill.Motion(there, "attack2", blend: 0);
        skill.Shows(there, "Puff", Middle);
        // At .62, when he has been fully visible for .1 seconds.
        Strikes<QorSkillSphereHitElement4>(move, there + .2f, 1.5f, blow => blow.hitRadius = 3 * move.Reach);
        Fades(leaves, 0);
        skill.Shows(leaves, "Puff", Middle);

        void Fades(float time, float alpha) => skill.At<QorSkillAvatarAlphaFadeElement2>(time, fade =>
        {
            fade.targetAlpha = alpha;
            fade.alphaAnimationTime = .1f;
        });
    });

    /// <summary>Behind its place, where <see cref="ThroughAndBack"/> comes in again.</summary>
    public const float Behind = 3;

    /// <summary>Besides a pattern that strikes ahead. Its class knows where the foe was and where home is; the skill tells when.</summary>
    public static readonly Knack ThroughAndBack = new(("Aims at weak spots.", "弱点をねらう。"))
    {
        Tells = Knack.Part.Whom,
        FindsWeakSpots = true,
        Adds = (skill, _) =>
        {
            // Seconds on the timeline, except through, which is how long the dash ahead takes. The
            // order matters: away until .6, moved at .64, back in from .7 to .94.
            const float leaves = .4f, through = .2f, gone = .64f, returns = .7f;
            // The last blow of a wave may break it off halfway.
            skill.Get<QorSkill2>()!.opaqueAlphaAtTheEnd = true;
            // This one calls a method by name; the notice at gone sets none and keeps the
            // element's default.
            skill.At<QorSkillTimeNotifyElement>(.02f, aims => aims.methodName = nameof(QorBC517GirlsPlayerBattleController.OnTapSkillSetupRotation));
            Goes(leaves, 6, through);
            skill.Sound(leaves, "P_SE_Whoosh_2");
            // Starts .1 seconds before the dash ends and takes .08, so the unit is gone from sight
            // at .58, before it is moved.
            Fades(leaves + through - .1f, 0);
            // Here the class takes over the position. It has to come before the second Goes, which
            // only moves ahead from wherever the unit is: by Behind, the distance from there to
            // its place.
            skill.At<QorSkillTimeNotifyElement>(gone);
            Fades(gone, 1);
            Goes(returns, Behind, .24f);
            skill.Shows(returns, "Puff", Middle);

            // Moves straight ahead by a fixed distance, without a target. This local method hides
            // the static Goes of the class.
            void Goes(float time, float far, float seconds) => skill.At<QorSkillMovingElement2>(time, way =>
            {
                way.movingPosition = new(0, 0, far);
                way.hokanTime = seconds;
                way.isDisableCollider = true;
                way.scalingMode = QorSkillMovingElement2.ScalingMode.None;
            });

            void Fades(float time, float alpha) => skill.At<QorSkillAvatarAlphaFadeElement2>(time, fade =>
            {
                fade.targetAlpha = alpha;
                fade.alphaAnimationTime = .08f;
            });
        },
    };

    /// <summary>
    /// One blow on the way out and one on the way back, each of .75, so a foe in the row can be
    /// struck twice.
    /// </summary>
    public static readonly Knack GoesThrough = Way(Whom.RowTwice, move =>
        {
            Follows(move);
            move.Skill.TurnsToTarget();
            move.Skill.Motion(0, "attack1");
            move.Skill.Sound(.15f, "P_SE_Whoosh_2");
            // Keeps the times that Goes sets, and goes 2.6 beyond the foe, so that units behind it
            // are on the way too.
            Goes<QorSkillTargetGoAndReturnMovingElement2>(move, trip => trip.extendLength = 2.6f);
            Strikes<QorSkillMovingHitElement4>(move, 0, .75f, wave =>
            {
                // Ends with the way out, at .38.
                wave.keepTime = There;
                wave.hitRadius = 1.2f;
                wave.ownerHitType = QorSkillMovingHitElement4.IgnoreOwnerType.Owner;
                wave.itemHit = true;
            });
            // Starts when he turns back, at .38 + .22 = .6, and lasts for the .4 seconds of the
            // return.
            Strikes<QorSkillMovingHitNoneDrawLayerElement>(move, There + Stay, .75f, wave => (wave.keepTime, wave.hitRadius,
                wave.m_IsHitNoneDrawLayer) =
                (Back, 1.2f, true));
            move.Skill.Every<QorSkillParticleElement2>(.09f, 10, .05f, foam => foam.particleName = BattleEffects.Bundle + ":Trail").From(.3f);
        });

    public static readonly Knack Clings = Way(Whom.CloseTogether(Pinches), move =>
    {
        Jumps(move);
        Goes<QorSkillTargetGoAndReturnMovingElement3>(move, trip =>
        {
            // Longer than the usual stop, to hold all pinches: they come at .42, .57 and .72, and
            // it lets go at .88. The trip then ends at 1.28, within the 1.4 that Goes allows.
            trip.stopTime = .5f;
            trip.lockTarget = true;
            trip.targetOffset = new(0, .4f, -.8f);
            trip.enableEscapeCollider = true;
        });
        for (var i = 0; i < Pinches; i++)
        {
            // The first pinch comes .04 seconds after arrival. A fourth, at .87, would barely fit
            // before it lets go.
            var pinch = There + .04f + i * .15f;
            // Once it hangs there it also gets at whoever stands close behind.
            var wide = i == 0 ? 1.3f : 1.8f;
            // Blows of .5, the first with a radius of 1.3 and the others with 1.8.
            Strikes<QorSkillCapsuleHitElement2>(move, pinch, .5f, peg => (peg.hitRadius, peg.hitHeight, peg.dontHitOwner) = (wide, 2.6f, true));
            move.Skill.Sound(pinch, "P_SE_Hit_Light_2");
        }
        // A unit that falls off stands still.
        move.Skill.At<QorSkillCancelElement>(There, off => (off.keepTime, off.isChangeMotion) = (9, true));
    });

    public static readonly Knack Stamps = Way(Whom.AroundOne(Feet), move =>
    {
        Jumps(move);
        // Three parameter sets, of which the model size of the foe selects one: small, medium,
        // large. They differ only in height, 0, .8 and 2.4, so the feet come down on top of the
        // foe.
        Goes<QorSkillTargetGoAndReturnMovingElement4>(move, trip => (trip.mode, trip.goAndReturnParameters, trip.lockTarget) =
            (QorSkillTargetGoAndReturnMovingElement4.ParameterSelectMode.ModelSizeSML, [To(0), To(.8f), To(2.4f)], true));
        // The feet land at .38 and .56, and he leaves at .6. A third foot would fall at .74, when
        // he is already on his way home, so more feet need a longer stop.
        for (var i = 0; i < Feet; i++)
            Lands(move, There + i * .18f, .75f);

        static Leg To(float height) => new() { movingInTime = There, stopTime = Stay, movingOutTime = Back, targetOffset = new(0, height, 0) };
    });

    public static readonly Knack WavesAgain =
        Way(Whom.AroundOne(Slaps), move =>
        {
            Follows(move);
            move.Skill.Motion(0, "attack1");
            // Other than in the trips that start at once from a planned place, the start is set up
            // just before the first update, so a turn made until then counts.
            Goes<QorSkillVerozaFakerGoAndReturnMovingElement>(move, trip =>
            {
                trip.targetOffset = new(0, 0, -1);
                trip.isSetupStartPositionJustBeforeUpdate = true;
            });
            // The hand that is nearer to the eye.
            move.Skill.At<QorSkillMotionLRElement>(There + .05f, slap =>
            {
                slap.playAnimationName = "attack2";
                slap.leftPlayAnimationName = "attack3";
                slap.hokanTime = 0;
            });
            // When the battle ends before the slap, the companion waves.
            move.Skill.At<QorSkillCancelElement3>(.2f, wave => (wave.keepTime, wave.m_RunSkill) = (9, move.Brings("Waves", .8f, bye =>
            {
                bye.Motion(0, "attack3");
                bye.Shows(0, "Greeting", 1.6f);
            })));
            // Two of the three slaps that the note promises, at .38 and .56, with .7 and .8 of the
            // power and the second one wider.
            Strikes<QorSkillSphereHitElement3>(move, There, .7f, hand => hand.hitRadius = 2.2f * move.Reach);
            Strikes<QorSkillSphereHitElement3>(move, There + .18f, .8f, hand => hand.hitRadius = 2.6f * move.Reach);
        });

    /// <summary>He stays where the barrel comes to rest.</summary>
    public static readonly Knack Rolls = Way(("Rolls along floor and walls, and strikes every foe on the way.", "床と壁をころがり、途中の敵をすべて攻撃。"), move =>
    {
        var skill = move.Skill;
        // A small blow of its own, made first because the barrel needs its name. The barrel plays
        // it every .24 seconds along the way, and each one strikes with .46 of the power.
        var way = move.Brings("Way", .4f, bump =>
        {
            bump.Shows(0, "Knock");
            bump.Strikes(0, 1.4f, .46f * move.Power, move.Struck, move.StruckWeak).From(.4f);
        }, bump => bump.hitEnemy = bump.hitGimmick = true);
        // Equal to the keepTime of the barrel. If the skill were shorter, it would end while the
        // barrel still rolls.
        skill.Get<QorSkill2>()!.endTime = 2.6f;
        Follows(move);
        skill.Sound(0, "P_SE_Whoosh_2");
        // It needs air below itself: it looks for the ground from above.
        const float hop = .2f;
        // Foes would hold him as soon as his colliders were back: the barrel returns them at its end. A step ahead, because he may hang beside the
        // board on which they stand. No higher when he is large: his head would be above a board, and he would never come down.
        skill.At<QorSkillMovingElement3>(0, up => (up.movingPosition, up.hokanTime, up.isRevivalCollider, up.scalingMode) =
            (new(0, 1.6f, 1), hop - .02f, false, QorSkillMovingElement2.ScalingMode.None));
        // Waits for hop, .2 seconds, before it goes down, while the step up takes .18: it never
        // starts down before he is up.
        skill.At<QorSkillPerformerMovingElement2>(0, barrel =>
        {
            (barrel.keepTime, barrel.downDelayTime, barrel.downWaitTime) = (2.6f, hop, .05f);
            barrel.downSpeedCurveY = new() { moveSpeed = 16 };
            barrel.fitMoveSpeed = 13;
            barrel.fitMoveLength = 14;
            barrel.fitMoveLimitLength = 12;
            barrel.turnBeyondFoes = 2.5f;
            barrel.hitRadius = .35f;
            barrel.rotationMoveDirection = false;
            barrel.rotationSpeed = 0;
            barrel.fitMovingSkillIntervalTime = .24f;
            barrel.fitMovingSkillAssetName = way;
            (barrel.startMotion.Name, barrel.moveMotion.Name, barrel.endMotion) = ("jump", "fly", new() { Name = "land", WrapMode = WrapMode.Once });
            (barrel.endTargetSearch, barrel.endForcePower, barrel.endForceWaitTime) = (true, 5, .4f);
        });
        Ends(move);
    });

    /// <summary>
    /// A flight from .1 to .9 with a blow of .6 around her, followed by the landing skill with its
    /// own blow.
    /// </summary>
    public static readonly Knack Loops = Way(("Strikes all foes close to her in flight, and again when landing.", "すぐそばの敵をすべて、飛びながらと着地で攻撃。"), move =>
    {
        Follows(move);
        move.Skill.Motion(0, "fly", WrapMode.Loop);
        move.Skill.Sound(.1f, "P_SE_Whoosh_1");
        move.Skill.At<QorSkillFlyingMoveElement2>(.1f, loop =>
        {
            loop.radius = 2.4f;
            loop.widthRate = 1.5f;
            loop.startAngle = 0;
            loop.offsetX = 2;
            // The landing strikes with 4.4 of the power in the one case and with 1.5, the default
            // of Landing, in the other.
            loop.moveTime = .8f;
            // After a kick she is up already. From the ground the wind takes her all the way, and she comes down the harder.
            loop.moveEndSkillName = move.IsForTurns ? Landing(move, 4.4f) : Landing(move);
        });
        // Eleven puffs, .07 apart, from .1 to .8, so the trail stops just before the flight does.
        move.Skill.Every<QorSkillParticleElement2>(.07f, 11, .1f, wind => wind.particleName = BattleEffects.Bundle + ":Trail").From(.4f);
        Strikes<QorSkillMovingCapsuleHitElement2>(move, .1f, .6f, wind =>
        {
            // As long as moveTime, so the blow lasts through the whole flight and leaves the rest
            // to the landing.
            wind.keepTime = .8f;
            wind.hitCapsuleRadius = .9f;
            wind.hitHeightRate = 1.2f;
        });
    }) with { Sight = Knack.Near };

    public static readonly Knack Sews = Way(Whom.RowTwice, move =>
        {
            const float stitch = .14f, tight = .72f;
            var skill = move.Skill;
            // The skill that the needle plays on its way. It traces the root, so thread and blow
            // move along instead of staying where they began.
            var seam = move.Brings("Seam", .6f, line =>
            {
                line.Every<QorSkillParticleElement2>(.03f, 5, 0, thread => thread.particleName = BattleEffects.Bundle + ":Trail").From(Middle);
                line.At<QorSkillMovingHitElement5>(0, hit =>
                {
                    // What begins at a turn goes on all the way back: otherwise it would miss whoever is neither near nor far.
                    (hit.keepTime, hit.findsHeight) = (1.5f * stitch, true);
                    // The blow falls .4 seconds after the touch, when the needle has passed on.
                    hit.hitRadius = .9f;
                    hit.onDelay = true;
                    hit.delayTime = .4f;
                    hit.atkPowerRate = .65f * move.Power;
                    hit.normalHitSkillAssetName = move.Struck;
                    hit.weakHitSkillAssetName = move.StruckWeak;
                    hit.hitSkillPosition = HitSkillPos.HitPoint;
                }).From(Middle);
            }, line => (line.hitEnemy, line.linkMode) = (true, LinkMode.RootTrace));
            skill.TurnsToTarget();
            skill.Motion(0, "attack3");
            skill.Sound(.2f, "P_SE_Whoosh_1");
            // A closed rectangle: 8 ahead along the ground, 2 up, 8 back at that height, and 2
            // down to the start. Each line begins where the one before it ends, so a changed
            // length needs the next start changed too. It takes .14 + .07 + .14 + .07 = .42
            // seconds, from .2 to .62.
            skill.At<QorSkillMultiMovingElement>(.2f, needle => (needle.movingSkillName, needle.moveInfoArray) = (seam,
                [Seam(0, 0, 0, 8), Seam(8, 0, 90, 2), Seam(8, 2, 180, 8), Seam(0, 2, -90, 2)]));
            skill.Quake(tight, .2f);
            skill.Sound(tight, "P_SE_Hit_Heavy_1");

            // Long lines take .14 seconds and lines of up to 4 take half of that. The short lines
            // are a quarter as long, so the needle is slower on them.
            static Line Seam(float ahead, float up, float angle, float length) =>
                new() { startPosition = new(0, up, ahead), dirAngle = angle, length = length, duration = length > 4 ? stitch : stitch / 2 };
        });

    /// <summary>Beside the pattern, which then begins from above.</summary>
    public static readonly Knack GoesUp = new()
    {
        Adds = (skill, _) =>
        {
            skill.At<QorSkillPositionGoAndReturnMovingElement2>(0, up =>
            {
                // Leaves room for the three phases, which take .3 + .6 + .35 = 1.25 seconds.
                up.keepTime = 1.4f;
                up.movingPosition = new(0, 4.5f, 0);
                up.movingInTime = .3f;
                up.stopTime = .6f;
                up.movingOutTime = .35f;
            });
            var tail = skill.Every<QorSkillParticleElement2>(.04f, 8, 0, tail =>
            {
                tail.particleName = BattleEffects.Bundle + ":Exhaust";
                tail.linkMode = LinkMode.CenterTrace;
            });
            // The last puff comes at 7 * .04 = .28, so at .3 all of them are there to be let go.
            // They stay behind when he comes down instead of following him.
            skill.At<QorSkillParticleUnlinkElement>(.3f, smoke => smoke.targetParticleElement = tail);
        },
    };

    /// <summary>Beside the pattern, whose blow lands where he has come to.</summary>
    public static readonly Knack ThrowsHimself = new()
    {
        Adds = (skill, _) =>
        {
            // Without this the effects and the blow would stay where the skill began, while the
            // force carries him away.
            skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;
            skill.At<QorSkillTargetForceElement>(.1f, weight => weight.forcePower = 6);
        },
    };

    /// <summary>
    /// Beside the pattern, like GoesUp, but the height is not given here. The phases take 1.3 of
    /// the 1.4 seconds, and the pattern's blow has to fall within the stop, from .35 to .95.
    /// </summary>
    public static readonly Knack RisesToThem = new()
    {
        Adds = (skill, _) => skill.At<QorSkillMechanicMovingElement2>(0, wire =>
        {
            wire.keepTime = 1.4f;
            wire.movingInTime = .35f;
            wire.stopTime = .6f;
            wire.movingOutTime = .35f;
        }),
    };

    /// <summary>Foes on the way, at each level.</summary>
    static int Stops(int level) => 2 + level / 3;

    /// <summary>What he throws on his way home.</summary>
    static int Darts(int level) => 1 + level;

    /// <summary>A pet waits at home meanwhile.</summary>
    static Knack Way(Words note, Action<CompanionMove> moves) => new(note)
    {
        Sight = 7,
        Moves = move =>
        {
            // Runs first, so the move has its whole timeline before the pet's element is added.
            // Sight is a default that a knack can replace with a with expression, as JumpsOn does
            // with 4.5.
            moves(move);
            move.Skill.At<QorSkillStopFollowElement>(0, pet => pet.keepTime = 1.4f);
        },
    };

    /// <summary>Its effects follow the owner.</summary>
    static void Follows(CompanionMove move) => move.Skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;

    /// <summary>When the wave is decided a unit on the way goes back.</summary>
    static void Ends(CompanionMove move) => move.Skill.At<QorSkillCancelElement2>(.2f, end => end.keepTime = 9);

    /// <summary>
    /// Placed at 1.3, so it suits only moves that are home by then.
    /// </summary>
    static void GivesRoom(CompanionMove move) => move.Skill.At<QorSkillEscapeCollisionElement>(1.3f);

    /// <summary>
    /// The start shared by the jumping moves. Its motion loops, so a move adds a landing, or
    /// stopAnimationAtTheEnd ends the loop with the skill.
    /// </summary>
    static void Jumps(CompanionMove move)
    {
        Follows(move);
        move.Skill.Motion(0, "jump", WrapMode.Loop);
        move.Skill.Get<QorSkill2>()!.stopAnimationAtTheEnd = true;
        move.Skill.Shows(0, "Puff", .1f);
        move.Skill.Sound(.05f, "P_SE_Whoosh_3");
    }

    /// <summary>
    /// Fills in the usual trip of .38 + .22 + .4 = 1 second and then runs set, so whatever a caller
    /// assigns wins over these values. A caller who lengthens a phase must keep the sum within
    /// keepTime, or raise that too, as SailsOn does.
    /// </summary>
    static void Goes<T>(CompanionMove move, Action<T> set) where T : QorSkillTargetGoAndReturnMovingElement2 => move.Skill.At<T>(0, trip =>
    {
        trip.keepTime = 1.4f;
        trip.movingInTime = There;
        trip.stopTime = Stay;
        trip.movingOutTime = Back;
        trip.moveCurveSpeed = 1.4f;
        trip.useSkillPositionNoTarget = true;
        set(trip);
    });

    /// <summary>
    /// For a jump whose time of arrival is known: motion, dust, quake and blow fall on the same
    /// second of the same skill. Where it is not known, Landing is used.
    /// </summary>
    static void Lands(CompanionMove move, float time, float power)
    {
        move.Skill.Motion(time, "land");
        // The dust hangs in the air for as long as the blow holds both.
        move.Skill.At<QorSkillHitStopParticleElement2>(time, dust => dust.particleName = BattleEffects.Bundle + ":Puff").From(.1f);
        move.Skill.Quake(time, .25f);
        Strikes<QorSkillSphereHitElement3>(move, time, power, feet => feet.hitRadius = 2.8f * move.Reach);
    }

    /// <summary>The skill after a jump that ends in another place.</summary>
    static string Landing(CompanionMove move, float strength = 1.5f) => move.Brings("Lands", .7f, skill =>
    {
        skill.Motion(0, "land");
        // The wave is as large as the unit.
        skill.At<QorSkillParticleElement3>(0, wave => (wave.particleName, wave.scaleMode) =
            (BattleEffects.Bundle + ":Landing", QorSkillParticleElement3.ScaleMode.ModelScale)).From(.1f);
        skill.Shows(0, "Puff", .1f);
        skill.Quake(0, .3f);
        skill.Sound(0, "P_SE_Hit_Heavy_3");
        // Falls at 0, since this skill starts only on touching the ground. The strength is
        // multiplied by Power here, so callers pass the bare rate.
        skill.Strikes(0, LandingReach * move.Reach, strength * move.Power, move.StruckHard, move.StruckWeak).From(.5f);
    }, skill => skill.hitEnemy = skill.hitGimmick = true);

    /// <summary>
    /// The power is a share of the move's: .5 with a Power of 2 gives a rate of 1. As set runs last
    /// it can replace each of these values, but an atkPowerRate assigned there would lose the
    /// factor Power.
    /// </summary>
    static void Strikes<T>(CompanionMove move, float time, float power, Action<T> set) where T : StrikingElement => move.Skill.At<T>(time, hit =>
    {
        hit.atkPowerRate = power * move.Power;
        hit.normalHitSkillAssetName = move.StruckHard;
        hit.weakHitSkillAssetName = move.StruckWeak;
        hit.hitSkillPosition = HitSkillPos.HitPoint;
        set(hit);
    }).From(Middle);
}
