/*
 * Warns where a type uses another whose folder stands on a later line of Layers.txt. One Layers
 * object per compilation holds the order, the exceptions and the names of the project's types, and
 * Check reads from it for each file. A name is first compared as plain text; only if some type of
 * that name stands lower is its symbol looked up and its folder compared.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Vantoria.Rules;

/// <summary>Keeps the folders of a project in layers: its Layers.txt tells which may use which.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LayerRules : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor Upward = new("VE4", "Class that stands in a later layer",
        "{0} ({1}) must not use {2} ({3}), which stands below it in Layers.txt: let {2} call or set {0}, or move one of them to the other's layer",
        "Layers", DiagnosticSeverity.Warning, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Upward];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            if (start.Options.AdditionalFiles.FirstOrDefault(file =>
                file.Path.EndsWith("Layers.txt"))?.GetText(start.CancellationToken) is not { } text)
                return;
            var layers = new Layers(text, start.Compilation);
            start.RegisterSemanticModelAction(file => Check(file, layers));
        });
    }

    static void Check(SemanticModelAnalysisContext context, Layers layers)
    {
        var file = context.SemanticModel.SyntaxTree.GetRoot(context.CancellationToken);
        // The first namespace at the top level decides the layer of the whole file.
        if (file.ChildNodes().OfType<BaseNamespaceDeclarationSyntax>().FirstOrDefault() is not { } space)
            return;
        var folder = layers.FolderOf(space.Name.ToString());
        if (layers.PlaceOf(folder) is not { } place)
            return;
        foreach (var name in space.DescendantNodes().OfType<SimpleNameSyntax>())
        {
            // Asking for the meaning of every name would take longer than all other rules together.
            if (!layers.HasBelow(place, name.Identifier.ValueText))
                continue;
            var meant = context.SemanticModel.GetSymbolInfo(name, context.CancellationToken).Symbol;
            // Members and variables that merely share a type's name drop out here. Constructors
            // stay, because the name in an attribute resolves to one.
            if (meant is not (INamedTypeSymbol or IMethodSymbol { MethodKind: MethodKind.Constructor }))
                continue;
            // Leads from a constructor to its type and from a nested type to the outermost, whose
            // name exceptions and the message use.
            while (meant.ContainingType is { } outer)
                meant = outer;
            var usedFolder = layers.FolderOf(meant.ContainingNamespace.ToDisplayString());
            // Ancestors run from the inside out, so the last one is the outermost type.
            var user = name.Ancestors().OfType<BaseTypeDeclarationSyntax>().LastOrDefault()?.Identifier.ValueText ?? "";
            // The type really meant may stand higher than its namesake. From place 2, a type in 5
            // is reported, one in 2 or 1 is not. A type without a layer has no place, and a
            // comparison with null is false.
            if (place < layers.PlaceOf(usedFolder) && !layers.IsException(user, folder, meant.Name, usedFolder))
                context.ReportDiagnostic(Diagnostic.Create(Upward, name.GetLocation(), user, folder, meant.Name, usedFolder));
        }
    }
}
