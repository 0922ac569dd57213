/*
 * Compares the names of tables and columns in the code with those in schema.csv and warns where
 * one is missing. During the compilation Note gathers reads, whose names may still hold
 * parameters, and calls, which tell what callers pass for those parameters. Follow can join the
 * two only at the end, since a caller may be analysed after the method it calls. WorldNames then
 * judges each completed pair.
 */
using System.Collections.Concurrent;
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Vantoria.Rules;

/// <summary>Finds names of tables and columns that the world does not have: at run time they read as 0, without a word.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class ColumnRules : DiagnosticAnalyzer
{
    /// <summary>Greatest length of a call chain that passes on a name; also ends recursive calls.</summary>
    const int LongestChain = 5;

    static readonly DiagnosticDescriptor Unknown = new("VE3", "Table or column that the world does not have",
        "schema.csv has no {0}; the nearest is {1}", "World", DiagnosticSeverity.Warning, true, customTags: WellKnownDiagnosticTags.CompilationEnd);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Unknown];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            // Without a schema.csv among the additional files nothing is registered, and the
            // project gets no warnings of this kind.
            if (start.Options.AdditionalFiles.FirstOrDefault(file =>
                file.Path.EndsWith("schema.csv"))?.GetText(start.CancellationToken) is not { } schema)
                return;
            // Concurrent collections, because Note runs on several threads at once.
            var reads = new ConcurrentBag<(Name Table, Name Column)>();
            var calls = new ConcurrentDictionary<ISymbol, ConcurrentBag<Call>>(SymbolEqualityComparer.Default);
            start.RegisterOperationAction(step => Note(step, reads, calls), OperationKind.Invocation, OperationKind.ObjectCreation);
            start.RegisterCompilationEndAction(end =>
            {
                var world = new WorldNames(schema);
                // Several reads or call chains can end at the same text, which is then reported
                // once.
                var told = new HashSet<Location>();
                foreach (var (table, column) in reads.SelectMany(read => Follow(read.Table, read.Column, calls, LongestChain)))
                    if (world.FindMistake(table, column) is var (place, missing, nearest) && told.Add(place))
                        end.ReportDiagnostic(Diagnostic.Create(Unknown, place, missing, nearest));
            });
        });
    }

    /// <summary>
    /// Files an operation as a read or as a call. A read takes its table from _name, or else from
    /// the object it is called on. A stem "hp" is noted as hp*, and a read that names no column as
    /// *.
    /// </summary>
    static void Note(OperationAnalysisContext context, ConcurrentBag<(Name, Name)> reads, ConcurrentDictionary<ISymbol, ConcurrentBag<Call>> calls)
    {
        var (method, arguments, reader) = context.Operation switch
        {
            IInvocationOperation call => (call.TargetMethod, call.Arguments, call.Instance),
            IObjectCreationOperation made => (made.Constructor, made.Arguments, null),
            _ => default,
        };
        // Calls into other assemblies are dropped unless they read: the bodies of those methods
        // are not analysed, so no read in them asks for callers.
        if (method == null || !IsReading(method) && !SymbolEqualityComparer.Default.Equals(method.ContainingAssembly, context.Compilation.Assembly))
            return;
        var given = new Call(arguments);
        if (given.IsEmpty)
            return;
        // Generic methods are filed under their definition, because Follow looks them up by the
        // method that holds the parameter's definition.
        if (!IsReading(method))
            calls.GetOrAdd(method.OriginalDefinition, _ => []).Add(given);
        // A method that calls another passes on the names of its own callers.
        else if (context.ContainingSymbol is not IMethodSymbol caller || !IsReading(caller))
            foreach (var table in given["_name"] ?? Name.AllIn(reader))
                foreach (var column in given["_label"]
                    ?? given["label"] ?? given["column"] ?? given["stem"]?.Select(stem => stem.Then(Name.Any)) ?? [Name.Any])
                    reads.Add((table, column));
    }

    /// <summary>
    /// Goes by the names of types and parameters, so renaming one of them takes its calls out of
    /// the check without an error.
    /// </summary>
    static bool IsReading(IMethodSymbol method) => method.ContainingType?.Name switch
    {
        "QorDataTableManager" => method.Parameters.Any(parameter => parameter.Name == "_name"),
        "QorTableData" => method.Parameters.Any(parameter => parameter.Name == "label"),
        "Row" => method.Parameters.Any(parameter => parameter.Name == "column"),
        "NumberedColumns" => method.MethodKind == MethodKind.Constructor,
        _ => false,
    };

    /// <summary>Many methods get a name from their callers, or from those of their callers.</summary>
    static IEnumerable<(Name Table, Name Column)> Follow(Name table, Name column, ConcurrentDictionary<ISymbol, ConcurrentBag<Call>> calls, int steps)
    {
        // A pair without parameters is complete. Otherwise one method is resolved per step: if its
        // parameter is the table and the column is "hp", callers that pass "unit" and "item" give
        // (unit, hp) and (item, hp).
        if ((table.Parameter ?? column.Parameter)?.ContainingSymbol is not { } method)
            return [(table, column)];
        // A method with no noted calls, or one reached after five steps, gets Call.Unknown: its
        // parameters turn into * and the search ends even in a recursion.
        var callers = steps > 0 && calls.TryGetValue(method, out var known) ? known : [Call.Unknown];
        // Table and column are filled from the same call, so that a pair never mixes the arguments
        // of two callers.
        return from call in callers
               from fullTable in table.With(method, call)
               from fullColumn in column.With(method, call)
               from read in Follow(fullTable, fullColumn, calls, steps - 1)
               select read;
    }
}
