/*
 * Runs the ColumnRules analyzer over a small class compiled in memory and checks its advice on
 * misspelt table and column names. Each row supplies one reading expression, and Schema hands the
 * analyzer the schema.csv of the content folder as an additional file.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;
using Vantoria.Rules;

namespace Vantoria.Content.Tests;

/// <summary>The compiler rule knows the reading operations by their names: it would fall silent with them.</summary>
public class ColumnRuleTests
{
    [Theory]
    [InlineData("""tables.GetIntFromLabel("itemdatas", 1, "ranc")""", "the nearest is rank")]
    [InlineData("""tables.GetIntFromLabel("itemdata", 1, "rank")""", "the nearest is itemdatas")]
    [InlineData("""tables.GetTableData("itemdatas") is { } items ? items.GetIntFromId(1, "categori") : 0""", "the nearest is category")]
    [InlineData("""tables.GetTableData("itemdatas")?.GetIntFromIndex(1, $"powerlv{level}")""", "the nearest is power_lv0")]
    [InlineData("""AtLevel("power_lw")""", "the nearest is power_lv0")]
    [InlineData("""AtLevel("power_lv")""", null)]
    public async Task A_name_that_the_world_does_not_have_is_found(string reads, string? told)
    {
        var code = $$"""
            class Shop(Vantoria.Game.Data.MasterTables.QorDataTableManager tables, int level)
            {
                object Read() => {{reads}};
                int AtLevel(string column) => tables.GetIntFromLabel("itemdatas", 1, column + level);
            }
            """;
        // These are the assemblies the running test itself was started with, so the snippet can
        // resolve the game's table manager.
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create("Shop", [CSharpSyntaxTree.ParseText(code)], references, new(OutputKind.DynamicallyLinkedLibrary));
        // In code that does not compile the calls might not resolve, and silence from the rule
        // would then prove nothing.
        Assert.DoesNotContain(compilation.GetDiagnostics(), found => found.Severity == DiagnosticSeverity.Error);

        var found = await compilation.WithAnalyzers([new ColumnRules()], new AnalyzerOptions([new Schema()])).GetAnalyzerDiagnosticsAsync();

        Assert.Equal(told == null ? 0 : 1, found.Length);
        // For a null told the list is empty, so this check never reaches it.
        Assert.All(found, one => Assert.EndsWith(told!, one.GetMessage()));
    }

    sealed class Schema : AdditionalText
    {
        /// <summary>
        /// Inside this class Path means this property, hence the full name of the system type.
        /// </summary>
        public override string Path => System.IO.Path.Combine(ContentBuild.FindFolder(), "schema.csv");

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(File.ReadAllText(Path));
    }
}
