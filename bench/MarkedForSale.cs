/*
 * Measures how long it takes to open the sale counter, sort each of its pages and mark everything
 * on them. Prepare fills the item table and gives the player one entry of each kind. Round starts
 * with a new SaleChoice, so no marks are left from the round before.
 */
using System.Text;
using Vantoria.Game.Screens.Shop.Selling;

namespace Vantoria.Bench;

/// <summary>From the open counter to the sum that is told, with weapons of ten trades.</summary>
sealed class MarkedForSale() : RunBenchmark("Workshop: 2,000 things are marked for sale", mark: 30)
{
    const int Things = 2000, Trades = 10;

    readonly int[] plain = new int[Things];

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorCryptPlayerPrefs>();
        var tables = Run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        // Categories run from 1 to 10 with 200 things each, and the same ten are entered as weapon
        // categories below. Ranks are only 0 and 1, as Round expects that nothing rare is marked.
        tables.LoadTextTable("itemdatas", "id", new TextAsset(Encoding.UTF8.GetBytes("[" + string.Join(',', Enumerable.Range(1, Things).Select(id =>
            $$"""{"id":{{id}},"category":{{1 + id % Trades}},"rank":{{id % 2}},"sort":{{id}},"clearance":{{id}}}""")) + "]")));
        Run.Make<QorUserStatusManager>().SelectSlot = 0;
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorGenericFunction>().WeaponCategory.AddRange(Enumerable.Range(1, Trades));
        for (var id = 1; id <= Things; id++)
            User.SetItemInfo(id, new(id, 0, 2 + id % 50, 0, 0, 0));
    }

    public override void Round()
    {
        var choice = new SaleChoice();
        foreach (var page in choice.Pages)
        {
            page.Things.Sort(QorSortController.SCENE_TYPE.ITEM_SELL, page.Category);
            choice.MarkPlain(page);
        }
        // Reading the sum and counting the marks is part of the measured work, and shows that no
        // page was left out.
        if (choice.Sum.Rare > 0 || choice.Marked.Count() != Things)
            throw new InvalidOperationException("not everything is marked");
    }

    public override void PlainRound()
    {
        for (var i = 0; i < Things; i++)
            plain[i] = i * 31 % 500;
        Array.Sort(plain);
    }
}
