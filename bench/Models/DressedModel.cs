namespace Vantoria.Bench.Models;

/// <summary>Another body with clothes, face and tool, all of it loaded before.</summary>
sealed class DressedModel() : PackedParty("Model put together from loaded bundles", 3)
{
    const int Nodes = 40, MaterialValues = 60;

    int round;
    object? kept;

    public override void Round()
    {
        var set = Sets[++round % Sets.Length];
        Members[2].LoadAvatar(set[0], set[1..]);
    }

    /// <summary>For comparison: copies the same number of nodes with their names and values.</summary>
    public override void PlainRound()
    {
        var nodes = new Dictionary<string, List<object>>();
        for (var i = 0; i < Nodes; i++)
            nodes.Add("Node" + i, [new Matrix4x4[2], new float[16], new object()]);
        kept = (nodes, new Vector4[MaterialValues]);
    }

    public override void TidyUp() => Run.Frames(1);
}
