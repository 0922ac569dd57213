/*
 * Works out which texts an expression can yield without running it. AllIn walks the operation tree
 * through PiecesIn and returns one Name per alternative, each a row of pieces with the place in
 * the source to blame. With later swaps the parameters among the pieces for a caller's arguments,
 * which are Names too, and can be repeated up the call chain until Parameter is null. Instances do
 * not change; With and Then build new ones.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace Vantoria.Rules;

/// <summary>
/// A text as far as the compiler knows it: constant pieces, parameters that callers fill, and null for pieces known only at run time.
/// </summary>
sealed class Name(Location place, ImmutableArray<object?> pieces)
{
    /// <summary>
    /// Has no location, so joining it to a name leaves that name's place as it was.
    /// </summary>
    public static readonly Name Any = new(Location.None, [null]);

    public Location Place { get; } = place;

    ImmutableArray<object?> Pieces { get; } = pieces;

    /// <summary>
    /// Null once there is nothing left for callers to fill, which ends ColumnRules.Follow.
    /// </summary>
    public IParameterSymbol? Parameter => Pieces.OfType<IParameterSymbol>().FirstOrDefault();

    /// <summary>With * for unknown pieces.</summary>
    public override string ToString() => string.Concat(Pieces.Select(piece => piece as string ?? "*"));

    /// <summary>All that a text can be. That of a table is the name by which it was looked up.</summary>
    public static IEnumerable<Name> AllIn(IOperation? value) =>
        value == null ? [Any] : PiecesIn(value).Select(pieces => new Name(value.Syntax.GetLocation(), pieces));

    /// <summary>
    /// Tables and rows count as well as strings, because they carry the name of their table through
    /// variables and parameters.
    /// </summary>
    public static bool IsNamed(ITypeSymbol type) => type.SpecialType == SpecialType.System_String || type.Name is "QorTableData" or "Table" or "Row";

    /// <summary>Replaces the parameters of a method by a caller's arguments.</summary>
    public IEnumerable<Name> With(ISymbol method, Call call) => Pieces.Aggregate<object?, IEnumerable<Name>>([new(Place, [])], (all, piece) =>
    {
        // Parameters of other methods stay as they are, to be filled in a later step.
        var next = piece is IParameterSymbol parameter && SymbolEqualityComparer.Default.Equals(parameter.ContainingSymbol, method)
            ? call[parameter.Name] ?? [Any]
            : [new(Place, [piece])];
        return all.SelectMany(_ => next, (before, after) => before.Then(after));
    });

    /// <summary>
    /// The last piece with a location sets the place. For "unit_" + p that is the caller's argument
    /// for p; for p + "_max" it is this text itself.
    /// </summary>
    public Name Then(Name next) => new(next.Place == Location.None ? Place : next.Place, Pieces.AddRange(next.Pieces));

    /// <summary>
    /// Each inner array is one alternative: a choice adds arrays, a sum lengthens them. The order
    /// of the arms matters. A constant expression is taken whole, before its parts are looked at;
    /// then a value that is neither text nor table becomes unknown, so "hp" + i gives hp* for a
    /// number i. Operations without a type, such as the parts of an interpolated string, pass on to
    /// the arms below.
    /// </summary>
    static IEnumerable<ImmutableArray<object?>> PiecesIn(IOperation? value) => value switch
    {
        { ConstantValue: { HasValue: true, Value: { } constant } } => [[constant.ToString()]],
        { Type: { } type } when !IsNamed(type) => [[null]],
        IParameterReferenceOperation reference => [[reference.Parameter.OriginalDefinition]],
        IConversionOperation conversion => PiecesIn(conversion.Operand),
        IConditionalOperation choice => PiecesIn(choice.WhenTrue).Concat(PiecesIn(choice.WhenFalse)),
        ISwitchExpressionOperation choice => choice.Arms.SelectMany(arm => PiecesIn(arm.Value)),
        IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } sum => Joined(PiecesIn(sum.LeftOperand), PiecesIn(sum.RightOperand)),
        IInterpolatedStringOperation text => text.Parts.Select(PiecesIn).Aggregate(Joined),
        IInterpolatedStringTextOperation text => PiecesIn(text.Text),
        IInterpolationOperation { FormatString: null } hole => PiecesIn(hole.Expression),
        IInvocationOperation { TargetMethod.Name: "GetTableData" or "Alive", Arguments: { Length: 1 } looked } => PiecesIn(looked[0].Value),
        // The server writes tables["name"][row].
        IPropertyReferenceOperation { Property.IsIndexer: true, Arguments: { Length: 1 } key } indexed =>
            PiecesIn(IsNamed(key[0].Value.Type!) ? key[0].Value : indexed.Instance),
        IConditionalAccessOperation access => PiecesIn(access.WhenNotNull),
        IConditionalAccessInstanceOperation => PiecesIn(AccessedBy(value)),
        ILocalReferenceOperation { Local: var local } when SourceOf(local) is { } source => PiecesIn(value.SemanticModel?.GetOperation(source)),
        _ => [[null]],
    };

    /// <summary>
    /// Pairs each left alternative with each right one: (a ? "hp" : "mp") + "_max" gives hp_max and
    /// mp_max.
    /// </summary>
    static IEnumerable<ImmutableArray<object?>> Joined(IEnumerable<ImmutableArray<object?>> before, IEnumerable<ImmutableArray<object?>> after) =>
        before.SelectMany(_ => after, (left, right) => left.AddRange(right));

    /// <summary>The expression before the question mark.</summary>
    static IOperation? AccessedBy(IOperation value)
    {
        // The test for WhenNotNull skips an access that merely starts with this value. In a?.b?.c
        // the inner access has .b before its question mark, so the walk from .b goes on to the
        // outer access and returns a.
        for (var inner = value; inner.Parent is { } outer; inner = outer)
            if (outer is IConditionalAccessOperation access && access.WhenNotNull == inner)
                return access.Operation;
        return null;
    }

    /// <summary>The initial value of a variable: "var table = …" or "… is { } table".</summary>
    static SyntaxNode? SourceOf(ILocalSymbol local)
    {
        var declared = local.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax();
        if (declared is VariableDeclaratorSyntax variable)
            return variable.Initializer?.Value;
        // Climbs through patterns only. In "x is { Y: var y }" it stops at the part for Y, which
        // is no pattern itself, so y is not taken for x and counts as unknown.
        while (declared is VariableDesignationSyntax or PatternSyntax)
            declared = declared.Parent;
        return (declared as IsPatternExpressionSyntax)?.Expression;
    }
}
