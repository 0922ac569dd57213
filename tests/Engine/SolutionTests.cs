namespace Vantoria.Engine.Tests;

public class SolutionTests
{
    /// <summary>Templates and named messages find components by class name, so a name may stand only once.</summary>
    [Fact]
    public void Component_names_are_unique()
    {
        var names = typeof(Component).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Component))).GroupBy(t => t.Name);
        Assert.Empty(names.Where(n => n.Count() > 1).Select(n => n.Key));
    }
}
