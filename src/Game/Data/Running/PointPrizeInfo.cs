/*
 * Copies one prize row out of a JSON table at construction; the fields are read-only, so a changed
 * offer needs a new value from a new row.
 */
namespace Vantoria.Game.Data.Running;

/// <summary>A prize for the shells that sold things bring.</summary>
internal readonly struct PointPrizeInfo(JsonTable row)
{
    public readonly int eID = row.Int("eid");
    public readonly int ItemID = row.Int("iid");
    public readonly int PointCost = row.Int("pc");
    public readonly int RemainingNumber = row.Int("rn");
    public readonly string? StartTime = row.Text("st");
    public readonly string? EndTime = row.Text("et");
    public readonly int SortID = row.Int("sort");
}
