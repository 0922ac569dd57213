/*
 * Sets up a ring of mushrooms and a painted wall, and paints the wall's two pictures. The ring
 * carries its own sphere for hits as a child object. The wall is two layers at one place:
 * PaintWall in front, which fades out, and PaintWay behind it, which then shows. Both start from
 * WallCanvas and repeat the same posts and top beam, so that the frame seems to stay while the
 * cloth goes.
 */
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks among the lanterns.
internal static partial class StageGimmicks
{
    /// <summary>Radius of the ring of mushrooms.</summary>
    const float RingRadius = 2.1f;

    /// <summary>Half the width of the painted wall, and its height.</summary>
    const float WallHalf = 1.5f, WallHeight = 3.6f;

    static Dictionary<string, Part> Orchard => new()
    {
        // A companion that has flown through it strikes the enemies inside as usual.
        ["Mushroom Ring"] = new(Is<QorFairyBarrierGimmick>(ring =>
        {
            (ring.damageReduction, ring.exceptionJobIds) = (.15f, [Units.Named("Vesper").Job]);
            ring.endAssetName = GimmickSkills.Of("RingWithers");
            // The area sits on a child, so it has its own layer and its own height, apart from the
            // unit's object.
            ring.Object.Child("Ring").On((int)Layer.SkillHit).At(0, .8f).With<SphereCollider>(area =>
            {
                area.Radius = RingRadius;
                area.IsTrigger = true;
            });
            GimmickParts.Add(ring.Object, "Mushroom Ring", "stands", 0);
        }), default) { IsBare = true },
        // A passage hidden under paint.
        ["Painted Wall"] = new(Is<QorStageGimmickBattleController>(wall =>
        {
            (wall.deadSkillName, wall.recoveryDeadSkill) = (GimmickSkills.Of("WallTears"), GimmickSkills.Of("WallIsGone"));
            (wall.controlType, wall.fadeShader) = (QorStageGimmickBattleController.ControlType.FadeOut, Shader.Find("Paper/Layer Fade"));
            (wall.fadeStartTime, wall.fadeTime, wall.isNoSkillTarget) = (.1f, .7f, true);
            // At -1.4 the wall lies before the way at -1.6. The fade begins after .1 and takes .7,
            // and acts on this object alone.
            wall.targetObject = GimmickParts.AddPainting(wall.Object, "Painted Wall", -1.4f, PaintWall());
            wall.initInvisibleObjects = [GimmickParts.AddPainting(wall.Object, "Way", -1.6f, PaintWay())];
        }), (WallHeight / 2, WallHeight / 2, .35f), Hits: .6f) { HasNoLook = true },
    };

    /// <summary>Almost the orchard behind it.</summary>
    static Canvas PaintWall()
    {
        var canvas = WallCanvas();
        // From units of the scene to points of the canvas; the fixed numbers below are points and
        // do not grow with the wall.
        var (half, high) = (WallHalf * Landscape.Points, WallHeight * Landscape.Points);
        // Smaller than the frame, yet reaching under it: the cloth ends 7 points inside the edge,
        // while the posts cover 14, so no gap shows.
        var cloth = Shape.Box(0, high / 2 + 4, half * 2 - 14, high - 18, 5);
        // The darker band starts at 54 - 42 = 12, just below the cloth's edge at 13, so it is cut
        // to the cloth.
        canvas.Wool(cloth, 0xA85A92, 8).Fill(Shape.Box(0, 54, half * 2 - 18, 84, 5) & cloth, 0x7A5070)
            .Fill(Shape.Circle(44, 186, 22), 0xFFE0A0, .9f, 2);
        canvas.Tree(-34, 60, .95f, 0x6E7E48, 0x6A3E3E);
        canvas.Lantern(-62, 128, .7f);
        canvas.Lantern(-6, 122, .8f, 0xFFD86A);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            canvas.Wood(Shape.Box(x * (half - 7), high / 2, 14, high, 4), 0xB8743E, 4, 4, 90, 2);
        // After the posts, so that the beams cover their ends.
        foreach (var y in (ReadOnlySpan<float>)[8, high - 8])
            canvas.Wood(Shape.Box(0, y, half * 2, 15, 4), 0xC8844A, 4, 4, 0, 2);
        // Looks like a target, so that the player hits it.
        return canvas.Fill(Shape.Circle(0, high * .46f, 21), 0x8A5420).Brass(Shape.Circle(0, high * .46f, 17), ink: 2);
    }

    /// <summary>The broken wall, and the light behind it.</summary>
    static Canvas PaintWay()
    {
        var canvas = WallCanvas();
        var (half, high) = (WallHalf * Landscape.Points, WallHeight * Landscape.Points);
        canvas.Glow(0, high * .45f, half * 1.1f, high * .5f, 0xFFE8A8, .6f);
        // Same posts as in PaintWall; change both together, or the frame jumps during the fade.
        // The factor x mirrors post and rag to the other side.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Wood(Shape.Box(x * (half - 7), high / 2, 14, high, 4), 0xB8743E, 4, 4, 90, 2);
            canvas.Wool(Shape.Polygon(3, new(x * (half - 12), high - 14), new(x * (half - 44), high - 14), new(x * (half - 12), high * .56f)),
                0xA85A92, 6, 3);
        }
        // Only the top beam: without the lower one the way is open at the ground.
        return canvas.Wood(Shape.Box(0, high - 8, half * 2, 15, 4), 0xC8844A, 4, 4, 0, 2);
    }

    /// <summary>
    /// Leaves a margin of 6 points at the sides and the top and 4 below, for strokes that go over
    /// the wall's edge.
    /// </summary>
    static Canvas WallCanvas() =>
        new(-WallHalf * Landscape.Points - 6, -4, WallHalf * Landscape.Points + 6, WallHeight * Landscape.Points + 6, 2) { Grain = 1.1f };
}
