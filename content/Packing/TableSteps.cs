/*
 * Makes a step of each table, with the CSV text as both hashed input and output.
 */
namespace Vantoria.Content.Packing;

/// <summary>Every merged table as CSV for the server.</summary>
internal static class TableSteps
{
    public static IEnumerable<PackStep> All(TableSet tables) => tables.All.Select(table =>
    {
        // Built only when the inputs are hashed, then reused for the output.
        var csv = new Lazy<string>(table.ToCsv);
        return new PackStep($"table {table.Schema.Name}", inputs => inputs.Add(csv.Value), outputs =>
            outputs.World($"{table.Schema.Name}.csv", csv.Value));
    });
}
