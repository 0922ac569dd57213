using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>
/// An isle of a single plank. Everybody goes with the same party, and whoever has lost goes home: no ticket brings a second breath. So only the hand
/// counts, and what it makes of the thing that hangs there.
/// </summary>
internal static class PlankStages
{
    static readonly DayOfWeek[] days = [DayOfWeek.Tuesday, DayOfWeek.Wednesday, DayOfWeek.Friday, DayOfWeek.Sunday];

    public static readonly StageDef Plank = new(99801, ("The Plank", "板一枚の島"), 0, []);

    public static readonly EventDef[] All =
    [
        // One bell over a crowd: two ropes hold it.
        new(new(10141, ("What Hangs by Two Ropes", "二本の綱で下がるもの"), Items.WhiteTicket, [[Lidling, Wickmoth, Lidling], [Wickmoth, Pithling, Wickmoth]])
            { Place = 205 },
            EventStageType.Seasonal) { Days = days, Isle = Plank, Group = 10001, Lent = (["Tam", "Brisa", "Odo", "Pell"], 24) },
        // The numbers on the lanterns are the way.
        new(new(10142, ("Count to Three", "三つ数えて"), Items.Stone, [[Wickmoth, Pithling, Wickmoth], [Drumskin, Wickmoth, Drumskin]]) { Place = 204 },
            EventStageType.Seasonal) { Days = days, Isle = Plank, Group = 10002, Lent = (["Quill", "Hazel", "Dunnock", "Ember"], 26) },
        // It stands between them, and hits back.
        new(new(10143, ("Don't Wake the Stone", "石を起こすな"), Items.RedTicket, [[Reedling, NaptimeCat], [Siltback, null, Reedling]]) { Place = 305 },
            EventStageType.Seasonal) { Days = days, Isle = Plank, Group = 10003, Lent = (["Rill", "Sorrel", "Wren", "Cobb"], 34) },
    ];
}
