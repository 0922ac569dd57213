/*
 * Measures one copy of the sample tree, made by Instantiate from a template built once. The plain
 * work copies 300 small objects, three for each object of the tree, with 14 numbers each.
 */
namespace Vantoria.Bench.SceneCore;

/// <summary>Units and effects are copied in the middle of a battle.</summary>
sealed class TemplateCopy() : RunBenchmark("Copy of a template of 200 components", 0.5)
{
    Template template = null!;
    SceneObject? copy;
    PlainPart[] parts = [];

    public override void Prepare()
    {
        base.Prepare();
        template = SampleTree.Template();
        parts = [.. Enumerable.Range(0, SampleTree.Objects * 3).Select(_ => new PlainPart())];
    }

    public override void Round() => copy = Objects.Instantiate(template);

    /// <summary>
    /// Destroyed at once, so that copies don't pile up in the scene from round to round.
    /// </summary>
    public override void TidyUp() => Objects.DestroyNow(copy);

    public override void PlainRound()
    {
        // The new array and objects are part of the plain cost, as a real copy has to allocate,
        // too.
        var copies = new PlainPart[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            copies[i] = parts[i].Copy();
    }

    sealed class PlainPart
    {
        readonly float[] numbers = new float[14];

        public PlainPart Copy()
        {
            var copy = new PlainPart();
            numbers.CopyTo(copy.numbers, 0);
            return copy;
        }
    }
}
