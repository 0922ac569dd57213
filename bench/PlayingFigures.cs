/*
 * Measures a frame in which 30 figures of 25 nodes each have two clips playing. Prepare gives all
 * figures the same two clips, whose tracks find the nodes by name. The plain work reads the same
 * shared curve as often as the clips have curves to read, without any nodes to write to.
 */
namespace Vantoria.Bench;

/// <summary>A full battle: thirty figures, each in a base clip and half way into a skill clip.</summary>
sealed class PlayingFigures() : RunBenchmark("Frame with 30 figures between two clips", 0.5)
{
    const int Figures = 30, Nodes = 25, Keys = 12;

    /// <summary>
    /// Twelve keys spread evenly from 0 to 1, the length of the clip, with values between -40 and
    /// 40.
    /// </summary>
    readonly Curve curve = Curve.Of([.. Enumerable.Range(0, Keys).Select(i => (i / (Keys - 1f), MathF.Sin(i) * 40))]);
    float sum;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        var (idle, strike) = (Clip("idle"), Clip("strike"));
        for (var f = 0; f < Figures; f++)
        {
            var figure = new SceneObject("Figure");
            for (var n = 0; n < Nodes; n++)
                figure.Child("Node" + n);
            var player = figure.With<ClipPlayer>();
            player.Add(idle, idle.Name);
            player.Add(strike, strike.Name);
            // Both clips turn the same nodes; strike gets its own layer and half the weight, so
            // neither clip stands alone.
            player["strike"]!.Layer = 5;
            player.Play("idle");
            player.Play("strike");
            player["strike"]!.Weight = 0.5f;
        }
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        // 30 figures, 25 nodes, two clips and three curves make 4,500 readings. The sum keeps
        // their results in use.
        for (var i = 0; i < Figures * Nodes * 2 * 3; i++)
            sum += curve.At(i % 100 / 100f);
    }

    Clip Clip(string name) => new()
    {
        Name = name,
        Length = 1,
        Wrap = WrapMode.Loop,
        Tracks = [.. Enumerable.Range(0, Nodes).Select(n => new Track { Path = "Node" + n, Target = "euler", Curves = [curve, curve, curve] })],
    };
}
