/*
 * Checks where particles end up by drawing them and reading pixels back, and checks that scaling a
 * MinMax setting gives the same result when it is repeated. The drawn test places single green
 * particles, moves two of the nodes between two frames and then looks for green at the expected
 * spots and for none just beside them.
 */
using Vantoria.Engine.Tests.Drawing;

namespace Vantoria.Engine.Tests.Particles;

public class DrawnParticleTests
{
    const int PixelsPerUnit = 20;

    /// <summary>One particle that stays, a unit large, two units from its node in the direction of the node's z axis.</summary>
    static SceneObject Particle(float z, float y, Action<ParticleSystem>? set = null) => new SceneObject().At(0, y, z)
        .With<ParticleSystem>(s =>
        {
            (s.Shape, s.Arc, s.Radius, s.StartSpeed, s.StartLifetime, s.Rate) = (EmitShape.Circle, 0, 2, 0, 1000, 0);
            (s.StartColor, s.StartColor2) = (new(0, 1, 0), new(0, 1, 0));
            // With a rate of 0 and no loop this burst is the only source, so each system shows a
            // single particle.
            s.Bursts = [new() { Min = 1 }];
            s.Loop = false;
            s.Object.With<ParticleRenderer>(r => r.SharedMaterial = new Material(Shader.Find("Effect/Blend")!));
            // Runs last, so that a test can override the values above and finds the renderer and
            // its material already there.
            set?.Invoke(s);
        }).Object;

    [Fact]
    public void Particles_stand_where_their_node_and_scale_put_them()
    {
        using var run = new DrawnRun(16 * PixelsPerUnit, 12 * PixelsPerUnit);
        // As in battle: +z is on the right, +y above, (0, 0) in the middle.
        new SceneObject("Camera").At(50, 0, 0).Turned(0, 270, 0).With<Camera>(c => (c.Orthographic, c.Size) = (true, 6));
        var sheet = new Picture(2, 1);
        // The left cell is white and the right one black. Green times white stays green, so the
        // particle passes only if it shows the first of the two columns.
        new byte[] { 255, 255, 255, 255, 0, 0, 0, 255 }.CopyTo(sheet.Rgba, 0);

        Particle(-6, 5);
        Particle(6, 5).Turned(0, 180, 0);
        // Scale 0.5 halves both the offset and the size: z = -6 + 2 * 0.5 = -5, and the size is 2
        // * 0.5 = 1.
        Particle(-6, 2, s => s.StartSize = 2).Scaled(0.5f, 0.5f, 0.5f);
        var moved = Particle(-6, -1);
        var left = Particle(-6, -1, s => s.InWorld = true);
        Particle(0, -4, s =>
        {
            s.Columns = 2;
            s.Get<ParticleRenderer>()!.SharedMaterial!.MainTexture = sheet.ToTexture();
        });
        // Both particles must be born before the nodes move. Afterwards the local one has gone
        // along from -4 to 2, while the one in world space is still at -4.
        run.Frame();
        moved.Transform.Position += new Vector3(0, 0, 6);
        left.Transform.Position += new Vector3(0, 0, 6);
        var picture = run.Frame();

        bool IsGreen(float z, float y)
        {
            // The picture spans z from -8 to 8 and y from 6 down to -6, four bytes to a pixel:
            // (-4, 5) is column 80, row 20.
            var at = ((int)((6 - y) * PixelsPerUnit) * picture.Width + (int)((8 + z) * PixelsPerUnit)) * 4;
            return picture.Rgba[at] < 50 && picture.Rgba[at + 1] > 200;
        }
        var places = new[] { (-4f, 5f), (4, 5), (-5, 2), (2, -1), (-4, -1), (2, -4) };
        Assert.All(places, p => Assert.True(IsGreen(p.Item1, p.Item2), $"{p}"));
        // A particle one unit wide ends 0.5 from its centre, so 0.6 away must be empty; this
        // catches a wrong size.
        Assert.All(places, p => Assert.False(IsGreen(p.Item1 + 0.6f, p.Item2) || IsGreen(p.Item1 - 0.6f, p.Item2), $"beside {p}"));
    }

    [Fact]
    public void Scaling_from_recorded_values_does_not_pile_up()
    {
        // Each setting yields 4 in the middle, for example 2 * 2 for the curve and (1 + 3) / 2 * 2
        // for the two curves.
        var settings = new[]
        {
            4, MinMax.Between(2, 6), new MinMax { Mode = MinMaxMode.Curve, High = Curve.Constant(2), Multiplier = 2 },
            new MinMax { Mode = MinMaxMode.TwoCurves, Low = Curve.Constant(1), High = Curve.Constant(3), Multiplier = 2 },
        };
        foreach (var recorded in settings)
        {
            // Has to be a separate copy, as both passes compute from the recorded values. The
            // second pass must leave 12 and not 36.
            var setting = recorded;
            for (var i = 0; i < 2; i++)
                (setting.Min, setting.Max, setting.Multiplier) = (recorded.Min * 3, recorded.Max * 3, recorded.Multiplier * 3);
            Assert.Equal((4, 12), (recorded.At(0.5f, 0.5f), setting.At(0.5f, 0.5f)));
        }
    }
}
