using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>A stump on which hunters tell what they have beaten, always a little more than there was. Here it is all true.</summary>
internal static class TallTales
{
    /// <summary>A field for a single wave, with room for two giants.</summary>
    const int Jetty = 141;

    public static readonly StageDef Stump = new(99851, ("The Tall-Tale Stump", "ほら話の切り株"), 0, []);

    public static readonly EventDef[] All =
    [
        new(new(10131, ("There Were Two of Them!", "二匹いたんだ！"), Items.RedTicket, [[OldMuffler, null, OldMuffler]]) { Place = Jetty },
            EventStageType.Normal) { Isle = Stump },
        new(new(10132, ("It Had My Coat On!", "おれの外套を着てた！"), Items.BellStone,
            [[LockKeepersCoat, null, null, null, null, null, Sidler, Reedling]]) { Place = Jetty },
            EventStageType.Normal)
        {
            Isle = Stump, Days = [DayOfWeek.Monday, DayOfWeek.Wednesday, DayOfWeek.Friday], IsForIsleFolk = true,
            Rule = ("Only isle folk: no guests, nobody awakened", "島の者だけ。客人と、目覚めた仲間は入れません"),
        },
        // The deepest bell first; the two highest ring together.
        new(new(10133, ("All the Bells at Once!", "鐘がいっぺんに鳴った！"), Items.GreatGift, [[KilnEcho], [LockEcho], [OrchardEcho, null, QuayEcho]])
        {
            Place = 403,
        },
            EventStageType.Normal) { Isle = Stump, Days = [DayOfWeek.Tuesday, DayOfWeek.Thursday, DayOfWeek.Saturday, DayOfWeek.Sunday] },
    ];
}
