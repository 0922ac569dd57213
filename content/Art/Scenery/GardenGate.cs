/*
 * Sets a gate behind a wave and stages the way to the next one. Build hangs posts and pickets
 * under a child named Gate; AddWave finds them again by name, so it has to run after Build. It
 * then gives the pickets a lift and the wave a stage whose camera visits first the weather vane,
 * if there is one, and then the gate. Way and Look time both the camera and the lift, which keeps
 * them in step.
 */
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// A gate behind every wave but the last. It hangs on the wire of the weather vane, which spins when the Hush are gone: the camera goes and looks.
/// </summary>
internal sealed class GardenGate : PlaceKind
{
    /// <summary>Just outside the picture of the wave before it.</summary>
    const float Place = 12;

    /// <summary>
    /// Width is measured from the middle to one side, so the pickets span 3 units. The posts stand
    /// .25 farther out on each side.
    /// </summary>
    const float Height = 3.4f, Width = 1.5f;

    /// <summary>Seconds on the way to each thing, and before it.</summary>
    const float Way = .7f, Look = .8f;

    const string Vane = "Weather Vane";

    public override void Build(SceneObject wave, int number, PlaceParts parts)
    {
        // Without a Gate child, AddWave falls back to the usual stage.
        if (number > 2)
            return;
        var gate = wave.Child("Gate").At(0, 0, Place);
        parts.AddPainted(gate.Child("Posts").At(-1.1f, 0, 0), "gate posts", PaintPosts);
        parts.AddPainted(gate.Child("Pickets").At(-1, 0, 0), "gate pickets", PaintPickets);
    }

    public override QorStage2 AddWave(SceneObject wave)
    {
        if (wave.Transform.Find("Gate")?.Object is not { } gate)
            return base.AddWave(wave);
        var pickets = gate.Transform.Find("Pickets")!;
        var vane = wave.Transform.Find(Vane)?.Object;
        // Both ends are taken from where the pickets stand at this call, so they must already be
        // in place. They rise by 3.4 * .8 = 2.72.
        pickets.Object.With<QorTransformController>(lift =>
        {
            (lift.m_From, lift.m_To) = (pickets.Position, pickets.Position + new Vector3(0, Height * .8f, 0));
            lift.m_AnimationTimeSeconds = Look;
            // The time the camera needs before its look at the gate begins: .7 seconds without a
            // vane, .7 + .7 + .8 = 2.2 with one. The lift then takes as long as that look.
            lift.m_DelayAnimationTimeSeconds = Way + (vane == null ? 0 : Way + Look);
            lift.m_EaseType = EaseType.easeInOutQuad;
        });
        return wave.With<QorStage3>(stage =>
        {
            if (vane != null)
                Visit(vane,
                    new()
                    {
                        m_TargetSkillType = QorTriggerSkillData.TargetSkillType.EventSkill,
                        m_TargetObjectNames = [Vane],
                        m_TargetSkillIndex = GimmickSkills.Played,
                    });
            // No skill is named here, since the pickets rise by their own delay.
            Visit(gate, new());
            // Must follow the visits, because it adds up their times: 1.5 + .1 seconds for the
            // gate alone, 3 + .1 with the vane. The lift ends at 1.5 or 3, so the next wave waits
            // until it is done.
            stage.m_WaitAnimationNextWaveForSeconds = stage.m_ToNextWaveDatas.Sum(visit => visit.FocusData.m_TimeSeconds) + .1f;
            stage.m_OverrideCameraWaveMoveHokanTime = .8f;

            // The camera keeps its usual height, so that the object stands on the ground in the picture.
            void Visit(SceneObject thing, QorTriggerSkillData happens)
            {
                var middle = wave.Child("Look").At(0, 3.3f, thing.Transform.LocalPosition.Z).Transform;
                // Each visit is two entries with the same target: one to travel there, one to
                // rest. The skill hangs on the second, so that the vane spins when the camera has
                // arrived.
                stage.m_ToNextWaveDatas.Add(new() { m_FocusData = new() { m_ToTransform = middle, m_TimeSeconds = Way } });
                stage.m_ToNextWaveDatas.Add(new()
                {
                    m_FocusData = new() { m_ToTransform = middle, m_TimeSeconds = Look },
                    m_TriggerSkillData = happens,
                });
            }
        });
    }

    static Canvas PaintPosts()
    {
        // The beam sits at 1.9 times the height of the pickets. Raised by .8, their tips reach 1.8
        // and stay below it. The canvas goes 70 higher to hold the wheel.
        float half = (Width + .25f) * Landscape.Points, top = Height * Landscape.Points;
        var c = new Canvas(-half - 40, -8, half + 40, top * 1.9f + 70, 1.4f) { Grain = 1.1f };
        foreach (var x in (ReadOnlySpan<float>)[-half, half])
        {
            c.Wood(Shape.Box(x, top * .95f, 26, top * 1.9f, 7), 0xA8683A, 5, 8, degrees: 90, ink: 2);
            c.Wool(Shape.Oval(x, 4, 36, 12), 0x6FA860, 5, 4);
        }
        c.Wood(Shape.Box(0, top * 1.9f, half * 2 + 60, 24, 8), 0xC4864E, 5, 7, ink: 2);
        // The wheel over which the wire runs, and two lamps.
        c.Brass(Shape.Circle(0, top * 1.9f + 30, 24).Outline(5), ink: 1.6f).Brass(Shape.Circle(0, top * 1.9f + 30, 7));
        foreach (var x in (ReadOnlySpan<float>)[-half + 38, half - 38])
            c.Glow(x, top * 1.9f - 36, 46, 46, 0xFFD88A, .6f).Felt(Shape.Oval(x, top * 1.9f - 36, 14, 19), 0xFFB84A, 0xE88A3A, 4, 4);
        return c;
    }

    static Canvas PaintPickets()
    {
        float half = Width * Landscape.Points, top = Height * Landscape.Points;
        var c = new Canvas(-half - 8, -6, half + 8, top + 14, 1.4f) { Grain = 1.1f };
        const int count = 6;
        for (var i = 0; i < count; i++)
        {
            // The middle of each picket's equal share of the width: with six, the first stands
            // half a share, a sixth of half, in from the left edge.
            var x = -half + half * 2 * (i + .5f) / count;
            c.Wood(Shape.Polygon(5, new(x - 13, 2), new(x - 13, top - 26), new(x, top), new(x + 13, top - 26), new(x + 13, 2)),
                i % 2 == 0 ? 0xF2D6A0 : 0xE6C086, 4, 6, degrees: 90, ink: 1.8f);
        }
        foreach (var y in (ReadOnlySpan<float>)[top * .24f, top * .72f])
            c.Wood(Shape.Box(0, y, half * 2, 20, 6), 0xC88A50, 4, 6, ink: 1.8f);
        return c.Brass(Shape.Circle(0, top * .48f, 17).Outline(4), ink: 1.6f);
    }
}
