using Vantoria.Content.Skills;
using Vantoria.Engine.Animation;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Content.Managers;

/// <summary>
/// Tuning of shots. A full pull crosses a wave in one high arc and stays below its roof; half of it just reaches the first enemies. The aim guide
/// calculates with a mass of 1 and without drag, so the weight of units is set by gravity, and only the ground slows them.
/// </summary>
internal static class Shots
{
    /// <summary>Of a companion's round body, which stands on its feet.</summary>
    const float Radius = 0.6f, Height = 1.3f;

    /// <summary>Seconds from the touch of the feet until the unit flies: the next frame.</summary>
    public const float KickTouch = 0.01f;

    /// <summary>Notches of the rope, for each of which there is a sound.</summary>
    const int Notches = 8;

    public static void Fill(QorBattleManager battle)
    {
        battle.gravity = 12.8f;
        // So fast that a flat shot leaves a third of a second to ask for the skill before it touches the first enemy.
        (battle.shotPower, battle.shotHoseiAngle) = (4.32f, 5);
        (battle.playerComaStartZ, battle.playerComaIntervalZ) = (2, 1.4f);
        (battle.minPullDistance, battle.shotCancelDistance, battle.maxPullDistance) = (0.1f, 1, 3.4f);
    }

    /// <summary>The battle wakes the body; on the map and in lists a figure just stands there.</summary>
    /// <param name="play">Adds the class that plays it.</param>
    public static QorPlayerBattleController2 AddShooter(SceneObject unit, Func<SceneObject, QorPlayerBattleController2> play)
    {
        // The object keeps its side while its colliders are switched to other layers.
        unit.Layer = (int)Layer.Player;
        unit.With<RigidBody>(body =>
        {
            body.Mass = 1;
            body.Drag = 0;
            body.IsKinematic = true;
            body.UseGravity = false;
            body.Freeze = Freeze.PositionX | Freeze.Rotation;
        });
        unit.Child("Collider").On((int)Layer.Player).With<CapsuleCollider>(body =>
        {
            (body.Radius, body.Height, body.Center) = (Radius, Height, new(0, Height / 2, 0));
            // It hops on three times and then slides to a stop within a second or two, on any ground.
            body.Material = new() { Friction = 0.2f, FrictionCombine = Combine.Minimum, Bounciness = 0.65f, BouncinessCombine = Combine.Maximum };
        });
        unit.With<ClipPlayer>(player => (player.PlayAtStart, player.Clips) = (false,
        [
            Scaling("BodyScalingIn", (0, 1), (0.15f, 2.3f), (0.3f, 1.85f), (0.45f, 2)),
            Scaling("BodyScalingOut", (0, 2), (0.15f, 0.85f), (0.3f, 1.05f), (0.4f, 1)),
        ]));
        var trail = unit.Child("Trail", BattleEffects.AddTrail).At(0, Height / 2);
        var thread = unit.Child("Thread", BattleEffects.AddThread).At(0, Height / 2);
        unit.With<ThrownToy>(toy =>
        {
            toy.notchSounds = [.. Enumerable.Range(1, Notches).Select(i => $"P_SE_Pull_{i}")];
            toy.bounceSounds = [.. Enumerable.Range(1, 3).Select(i => $"P_SE_Bounce_Felt_{i}")];
            toy.friendSounds = [.. Enumerable.Range(1, 3).Select(i => $"P_SE_Star_{i}")];
            toy.friendSkill = CommonSkills.Players + ":Greet";
            (toy.releaseSound, toy.bounceEffect) = ("P_SE_Release", BattleEffects.Bundle + ":Knock");
            (toy.trail, toy.thread) = (trail.Get<ParticleSystem>(), thread.Get<TrailRenderer>());
        });
        unit.With<QorSkillManager2>();
        var player = play(unit);
        player.colliderHeight = Height / 2;
        (player.sweetsShieldSkillName, player.sweetsShieldBreakSkillName) = (FoundSkills.ShieldHolds, FoundSkills.ShieldBreaks);
        return player;
    }

    /// <summary>The bell-warden kicks and is never hit.</summary>
    public static void AddKicker(SceneObject unit)
    {
        unit.Layer = (int)Layer.PrincessAndPet;
        unit.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        unit.With<QorSkillManager2>();
        unit.With<QorPrincessBattleController2>(kicker =>
        {
            // She has to be there when the finger lets go: a delayed throw feels wrong. Her run is a single leap of a tenth of a second.
            (kicker.walkSpeed, kicker.walkSpeedLimit, kicker.walkRange, kicker.runSpeed) = (20, 14, 0.35f, 5);
            (kicker.normalSkillNames, kicker.loseSkillName) =
                ([CommonSkills.Players + ":Kick", CommonSkills.Players + ":Leap"], CommonSkills.Players + ":Lose");
        });
    }

    /// <summary>A companion that has eaten sweets grows like dough: a little too far, and back.</summary>
    static Clip Scaling(string name, params (float Time, float Size)[] sizes) => new()
    {
        Name = name,
        Length = sizes[^1].Time,
        Wrap = WrapMode.Once,
        Tracks = [new() { Target = $"{nameof(QorAvatar)}.bodyScaleAnime", Curves = [Curve.Of(sizes)] }],
    };
}
