/*
 * Sorts the texts and tables among a call's arguments by parameter name, so that Name.With can put
 * them in place of the parameters; the indexer gives null for a parameter of which nothing is
 * known.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Operations;

namespace Vantoria.Rules;

/// <summary>The texts and tables that one call gives to an operation, by parameter.</summary>
sealed class Call(ImmutableArray<IArgumentOperation> arguments)
{
    /// <summary>
    /// Has no arguments, so each parameter filled from it becomes Name.Any.
    /// </summary>
    public static readonly Call Unknown = new([]);

    readonly Dictionary<string, Name[]> given = arguments
        .Where(argument => argument.Parameter is { Type: var type } && Name.IsNamed(type))
        .ToDictionary(argument => argument.Parameter!.Name, argument => Name.AllIn(argument.Value).ToArray());

    public bool IsEmpty => given.Count == 0;

    public Name[]? this[string parameter] => given.TryGetValue(parameter, out var names) ? names : null;
}
