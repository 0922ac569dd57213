/*
 * Compiles two small sources in memory, runs the analyzer LayerRules on them and checks its
 * message. Order is handed over by Layers as if it were a file of the project. Each case puts one
 * expression into a class of the given folder and names the folder that may not be used from
 * there, or null.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;
using Vantoria.Rules;

namespace Vantoria.Content.Tests;

/// <summary>The compiler rule that keeps the game's folders in order would fall silent unnoticed.</summary>
public class LayerRuleTests
{
    /// <summary>
    /// Folders may use those above them, so Battle reaches Net but Data doesn't reach Battle. The
    /// last line is an exception: Figures may use Unit, though Battle comes later, but still not
    /// Map.
    /// </summary>
    const string Order = """
        # A comment, also with a > in it
        Data
        Net Figures
        Battle

        Figures > Unit
        """;

    [Theory]
    [InlineData("Data", "Battle.Map.Open()", "Battle")]
    [InlineData("Data", "nameof(Battle.Map)", "Battle")]
    [InlineData("Data", "Size.Small", "Battle")]
    [InlineData("Figures", "new Battle.Map()", "Battle")]
    [InlineData("Figures", "new Battle.Unit()", null)]
    [InlineData("Figures", "new Net.Post()", null)]
    [InlineData("Battle", "new Net.Post()", null)]
    [InlineData("Data", "new System.Collections.Generic.List<int>()", null)]
    public async Task A_class_further_down_is_out_of_reach(string folder, string uses, string? told)
    {
        // Holds traps for the rule: an alias that hides the folder, an enum inside a class, which
        // is reported as Map, and a nested List that shares its name with the one of the system.
        const string others = """
            global using Size = Game.Battle.Map.Size;
            namespace Game.Battle { public class Map { public enum Size { Small } public static int Open() => 0; class List; } public class Unit; }
            namespace Game.Net { public class Post; }
            namespace Game.Figures { }
            """;
        // The comment refers to Map in each case, also where nothing may be found, so a mention in
        // documentation must not count.
        var code = $$"""
            namespace Game.{{folder}};
            /// <summary>See <see cref="Battle.Map"/>.</summary>
            class User { object Use() => {{uses}}; }
            """;
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(path => MetadataReference.CreateFromFile(path));
        var files = new[] { others, code }.Select(text => CSharpSyntaxTree.ParseText(text, new(documentationMode: DocumentationMode.Diagnose)));
        var compilation = CSharpCompilation.Create("Game", files, references, new(OutputKind.DynamicallyLinkedLibrary));
        // Code that doesn't compile could leave the rule without symbols and make the cases with
        // null pass for nothing.
        Assert.DoesNotContain(compilation.GetDiagnostics(), found => found.Severity == DiagnosticSeverity.Error);

        var found = await compilation.WithAnalyzers([new LayerRules()], new AnalyzerOptions([new Layers()])).GetAnalyzerDiagnosticsAsync();

        Assert.Equal(told == null ? 0 : 1, found.Length);
        Assert.All(found, one => Assert.StartsWith($"User ({folder}) must not use Map ({told})", one.GetMessage()));
    }

    sealed class Layers : AdditionalText
    {
        public override string Path => "Layers.txt";

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(Order);
    }
}
