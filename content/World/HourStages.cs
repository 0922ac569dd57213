using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>The town clock strikes four times a day, and each time another door in it opens for two hours. Players can be told of each.</summary>
internal static class HourStages
{
    const int Hours = 2;

    public static readonly StageDef TownClock = new(99812, ("The Town Clock", "町の時計"), 0, []);

    public static readonly EventDef[] All =
    [
        // Parcels that nobody fetched. What is in them goes to whoever gets up early.
        new(new(10121, ("The Early Post", "朝いちばんの郵便"), Items.WhiteTicket,
            [[Visitors.Undelivered, Sockling], [Visitors.Undelivered, null, Visitors.Undelivered],
                [Sockling, Visitors.Undelivered, Visitors.Undelivered]]) { Place = 335 },
            EventStageType.Seasonal, FromHour: 6, Hours: Hours)
        {
            Isle = TownClock, Group = 2001, Jewels = [(Items.Stone, 45), (2530001, 35), (Items.BigStone, 20)],
        },
        // A pot for everybody, and at its bottom something that will keep.
        new(new(10122, ("Soup at Noon", "正午のスープ"), Items.Stone,
            [[Lidling, Butterball], [Lidling, null, LayerCake], [Butterball, LayerCake, Lidling]]) { Place = 232, IsOpen = true },
            EventStageType.Seasonal, FromHour: 12, Hours: Hours)
        {
            Isle = TownClock, Group = 2002, Rags = [(2510002, 50), (2510003, 30), (2530002, 20)],
            Price = (10, ("Soup for one battle. You win a bag with food for pets.", "バトル1回分のスープ代です。ペットの食べ物の袋が手に入ります。")),
        },
        // Cold feet: whoever has flown has to warm himself first.
        new(new(10123, ("The Afternoon Frost", "午後の霜"), Items.BigStone,
            [[Visitors.ColdButterball, Reedling], [Visitors.FrostLamp, null, Visitors.ColdButterball],
                [Visitors.FrostLamp, null, Visitors.FrostLamp]]) { Place = 339 },
            EventStageType.Seasonal, FromHour: 15, Hours: Hours) { Isle = TownClock, Group = 2003, Rest = 3 },
        // Somebody goes round and puts the lamps out.
        new(new(10124, ("The Night Watch", "夜回り"), Items.RedTicket,
            [[Wickmoth, Drumskin], [Wickmoth, null, Wickmoth], [Wickmoth, null, Snuffer]]) { Place = 234, IsOpen = true },
            EventStageType.Guerrilla, FromHour: 21, Hours: Hours)
        {
            Isle = TownClock, Group = 2004, Jewels = [(Items.BellStone, 50), (Items.LuckyStar, 30), (Items.GreatGift, 20)],
            Price = (30, ("Lamp oil for one battle. You win a jewel box.", "バトル1回分のランプの油代です。宝石箱が手に入ります。")),
            Again = ("You have been here tonight: another battle takes a red ticket.", "今夜はもう来ています。もう一度戦うには、赤チケットが必要です。"),
        },
    ];
}
