using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>
/// An old doorframe in which the isles mark how tall somebody has grown. Each companion with a taller self has a notch there: whoever reaches it wins
/// the tool that makes him outgrow himself. The foes are those that his trade is made for.
/// </summary>
internal static class NotchStages
{
    const int DaysOfWeek = 7;

    /// <summary>The game looks for them from this number on.</summary>
    const int First = 160001;

    static readonly (string Who, Words Name, int Place, Pop?[][] Waves)[] notches =
    [
        // Up where only a long pole reaches.
        ("Tam", ("Higher Than the Crane", "起重機より高く"), 104,
            [[Sootwing, Emberling], [Sootwing, null, Sootwing], [Sootwing, Emberling, Sootwing], [LockEcho]]),
    ];

    static readonly StageDef[] stages = [.. notches.Select((notch, i) => new StageDef(First + i, notch.Name,
        Units.All.First(unit => unit.FormerSelf == Units.Named(notch.Who)).WeaponId, notch.Waves) { Place = notch.Place })];

    public static readonly StageDef Doorframe = stages[0];

    public static readonly EventDef[] All = [.. notches.Select((notch, i) => new EventDef(stages[i], EventStageType.Normal)
    {
        Isle = Doorframe,
        // The first is always there: the frame hangs on it.
        Days = i == 0 ? [] : [(DayOfWeek)(i % DaysOfWeek)],
        Needs = notch.Who,
        Rule = Words.Around(("Only with {0}: the first win brings what makes him or her outgrow this notch",
            "{0}がいるときだけ。はじめての勝利で、この刻みを追いこす道具がもらえます"), Units.Named(notch.Who).Name),
    })];
}
