using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Glowing flakes that rise from the ovens behind the fight. Where time is stopped they hang in the air.</summary>
internal static class Embers
{
    const float Size = .16f;

    /// <summary>Seconds from the ground out of sight.</summary>
    const float RiseTime = 7;

    public static Template Make()
    {
        var quad = new QuadMesh();
        quad.Add(new(-Size), new(Size), Vector2.Zero, Vector2.One);
        var (mesh, glow) = (quad.ToMesh("Ember"),
            BattleEffects.Ink("ember", true, 12, c => c.Glow(0, 0, 11, 11, 0xFF8A2E, .9f).Fill(Shape.Circle(0, 0, 3), 0xFFE49A)));
        return Author.Template("Ember", ember =>
        {
            ember.With<MeshHolder>(holder => holder.SharedMesh = mesh);
            ember.With<MeshRenderer>(renderer => renderer.SharedMaterials = [glow]);
            ember.With<QorTransformController>(rise => rise.m_AnimationTimeSeconds = RiseTime);
        });
    }

    /// <summary>Along the whole field of a wave, between the scenery and the figures.</summary>
    public static void Add(SceneObject wave, Template ember) =>
        wave.Child("Embers").At(-1.5f, -.5f).Turned(-90, 0, 0).With<QorStageBulletSpawn>(spawn =>
        {
            // Turned upwards, so that the height of the area lies along the stage.
            (spawn.bulletPrefab, spawn.spawnCount, spawn.spawnArea) = (ember, -1, new(0, 20, 1));
            (spawn.spawnRandomAngleMin, spawn.spawnRandomAngleMax) = (new(-25, 0, 0), new(25, 0, 0));
            (spawn.moveLengthMinMax, spawn.spawnIntervalMinMax) = (new(7, 12), new(.2f, .7f));
        });
}
