using Vantoria.Engine.Ui;

namespace Vantoria.Goods.Tests;

/// <summary>Recipes are taken off their strings and cooked, also while the connection fails.</summary>
public sealed class KitchenWalkTests : IDisposable
{
    /// <summary>The recipe of Thunder Beans, its ingredients and its price.</summary>
    const int Beans = 1010005, River = 1000003, Rope = 1030002, Price = 2500;

    const int Usual = 970008, Great = 970010;

    readonly WalkedGame game = new(hasDemo: true);
    QorMixedScene kitchen = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    static int Made => Player.GetItemNumInfo(Usual) + Player.GetItemNumInfo(Great);

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_went_into_the_kettle_comes_out_once_whatever_happens_to_the_connection()
    {
        game.EnterRichMap();
        kitchen = game.OpenRoom<QorMixedScene>("Mixed");
        var (gold, made, river, rope) = (Player.Gold, Made, Player.GetItemNumInfo(River), Player.GetItemNumInfo(Rope));
        Take(Beans);

        // The request gets lost, and the show is watched to its end.
        game.Cut("mixed", arrives: false);
        Cook();
        game.Touch("TapYes");
        game.Until(() => Made == made + 1);
        game.Until(() => kitchen.qorMixedCheck.StartContinuousCreation || TapReveal(game));

        // Again, and only the answer gets lost.
        game.Cut("mixed", arrives: true);
        Cook();
        game.Touch("TapYes");
        game.Until(() => Made == made + 2);
        game.Until(() => !kitchen.IsBusy || TapReveal(game));

        // After a yes to "once more" the question is skipped for the day.
        game.Touch("TapMixedItemButton");
        game.Until(() => Made == made + 3);
        game.Until(() => !kitchen.IsBusy || TapReveal(game));

        Assert.Equal((gold - 3 * Price, river - 18, rope - 3), (Player.Gold, Player.GetItemNumInfo(River), Player.GetItemNumInfo(Rope)));
        Assert.All(game.Run.Errors, error => Assert.Contains("WWWErr_cut", error));

        game.Restart();
        game.EnterRichMap();
        Assert.Equal((gold - 3 * Price, made + 3), (Player.Gold, Made));
    }

    /// <summary>It hangs on another tab than what the companion carries now.</summary>
    [Fact]
    public void A_companion_finds_the_weapon_that_was_made_for_him()
    {
        const int stormInAKettle = 1010010, stormReel = 8020002;
        game.EnterRichMap();
        kitchen = game.OpenRoom<QorMixedScene>("Mixed");
        Take(stormInAKettle);
        Cook();
        game.Until(() => kitchen.qorMixedCheck.HasMade && !kitchen.qorMixedCheck.DrawMixedEffect || TapReveal(game));
        game.Run.Seconds(1);
        kitchen.TapBack();
        game.Touch("TapOKButton");
        game.Until(() => Objects.First<QorNPCEquipChange>() is { } weapons && weapons.List.Shown.Values.Any(icon => icon.iconId == stormReel));
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>The server would have to take it twice.</summary>
    [Fact]
    public void The_last_clover_is_an_ingredient_or_brings_luck_but_not_both()
    {
        const int salad = 1010052, clover = 5000001;
        game.EnterRichMap();
        Player.GetItemInfo(clover)!.itemNum = 1;
        kitchen = game.OpenRoom<QorMixedScene>("Mixed");
        Take(salad);
        var stove = kitchen.qorMixedCheck;
        Assert.True(stove.Recipe.isGouseiActive());
        game.Touch("TapItemUseButton");
        game.Run.Seconds(1);
        stove.qorMixedCompUpItemList.Grid.Tapped!(0);
        game.Run.Seconds(1);
        Assert.False(stove.Recipe.isGouseiActive());
    }

    void Take(int recipe)
    {
        game.Until(() => !kitchen.IsBusy);
        while (kitchen.Pages.Front!.Shown.Values.All(card => card.Recipe != recipe))
        {
            game.Tap("ArrowR");
            game.Until(() => !kitchen.Pages.IsMoving && kitchen.Pages.Front is { Shown.Count: > 0 });
        }
        kitchen.Pages.Tapped!(recipe);
        game.Run.Seconds(1);
    }

    void Cook()
    {
        game.Touch("TapMixedItemButton");
        game.Touch("TapOK");
    }

    /// <summary>The movie runs by itself, the reveal waits for a tap.</summary>
    internal static bool TapReveal(WalkedGame game)
    {
        if (Objects.First<QorNewItemGet>() is not { EnableTap: true } reveal)
            return false;
        // A star that its atlas doesn't have is simply not drawn.
        Assert.DoesNotContain(reveal.GetAllBelow<Sprite>(),
            sprite => sprite.Enabled && sprite.Atlas != null && sprite.SpriteName != "" && sprite.Record == null);
        game.TouchAt(new(5, 5));
        return false;
    }
}
