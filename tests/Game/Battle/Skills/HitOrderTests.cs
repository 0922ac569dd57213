/*
 * Checks the order in which SortDidazi returns the ids of things that were hit. Units with
 * priorities and one id without a unit go in as dictionary keys, and the sorted ids are turned
 * back into names for the comparison.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class HitOrderTests : IDisposable
{
    readonly SkillRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Units_that_draw_hits_are_struck_first()
    {
        Dictionary<int, string> names = [];
        Dictionary<int, Vector3> found = [];
        foreach (var (name, priority) in (ReadOnlySpan<(string, int)>)[("a", 0), ("guard", 1), ("b", 0), ("wall", 5)])
        {
            var unit = run.Unit(Layer.Enemy);
            unit.HitPriorityData = unit.Object.With<QorHitPriorityData>(data => data.m_Priority = priority);
            // The feature flag goes with the priority data, and units of priority 0 carry the data
            // without the flag.
            unit.unitFeature = priority > 0 ? UnitFeature.PriorityHit : UnitFeature.None;
            names.Add(unit.GetID(), name);
            found.Add(unit.GetID(), default);
        }
        // Something that is no unit.
        found.Add(-1, default);
        names.Add(-1, "stone");

        var element = run.Run.Make<NotingElement>();
        // Priorities 5 and 1 lead, b precedes a although a was added first, and the unknown id
        // comes last.
        Assert.Equal(["wall", "guard", "b", "a", "stone"], element.SortDidazi(found)!.Select(id => names[id]));
        // Nothing hit gives null, not an empty list.
        Assert.Null(element.SortDidazi(new Dictionary<int, Collider>()));
    }
}
