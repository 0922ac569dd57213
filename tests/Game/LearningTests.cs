/*
 * Checks when a party has nothing left to learn and which thing Learning.Next proposes. Things are
 * full at the 100 of expball_lv0, and the world owns member 1, whose trade decides which weapons
 * count.
 */
namespace Vantoria.Game.Tests;

/// <summary>Who wears only full things learns nothing, and is told what still teaches.</summary>
public sealed class LearningTests : IDisposable
{
    const int Pole = 10001, FinePole = 10002, Ladle = 50001, Token = 970001, Whistle = 970002, Smock = 980001, Full = 100;

    readonly RulesRun world = new();

    public LearningTests()
    {
        world.Rules.WeaponCategory.AddRange([1, 5]);
        world.Table("itemdatas", "item_id category rank expball_lv0", $"1 0 0 0", $"{Pole} 1 0 {Full}", $"{FinePole} 1 3 {Full}", $"{Ladle} 5 4 {Full}",
            $"{Token} 97 0 {Full}", $"{Whistle} 97 1 {Full}", $"{Smock} 98 0 {Full}");
        world.Own(1);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(Full, Full, Full, true)]
    [InlineData(Full, Full, Full - 1, false)]
    [InlineData(0, Full, Full, false)]
    public void Only_a_party_in_full_things_learns_nothing(int pole, int token, int smock, bool isOver)
    {
        foreach (var (item, learned) in (ReadOnlySpan<(int, int)>)[(Pole, pole), (Token, token), (Smock, smock)])
            Own(item, learned);
        Assert.Equal(isOver, Learning.IsOver(new() { WeaponID = Pole, AccesID = Token, DressID = Smock }));
    }

    /// <summary>
    /// The Ladle has the highest rank but belongs to category 5, which member 1 can't use. With
    /// nothing waiting, rank decides and FinePole (3) beats Whistle (1). Once 70 wait in the second
    /// pool, that of the accessories, Whistle goes first despite its lower rank.
    /// </summary>
    [Fact]
    public void The_finest_thing_for_which_most_is_waiting_comes_next()
    {
        Own(Pole, Full);
        Assert.Null(Learning.Next());
        // Nobody can carry the tool of a trade that he doesn't know.
        Own(Ladle, 0);
        Assert.Null(Learning.Next());
        Own(FinePole, 10);
        Own(Whistle, 0);
        Assert.Equal(FinePole, Learning.Next()?.Item);
        world.User.PoolEXP = [0, 70, 0, 0];
        Assert.Equal((Whistle, 70), (Learning.Next()!.Value.Item, Learning.Next()!.Value.Waiting));
    }

    /// <summary>
    /// The third and fourth values are the number of copies, here one, and what the thing has
    /// learned so far.
    /// </summary>
    void Own(int item, int learned) => world.User.SetItemInfo(item, new(item, 0, 1, learned, 0, 0));
}
