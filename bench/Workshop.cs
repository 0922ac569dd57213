/*
 * Measures three jobs of the workshop. The first needs no screen: it generates item tables, gives
 * the player the items and lets a batch choose materials again in each round. The other two open
 * the equipment screen through Loft, waiting after each step for the screen to follow, and then
 * advance one frame per round while a slider moves or a level-up show plays.
 */
using System.Text;
using Vantoria.Game.Screens.Upgrade;
using Vantoria.Game.Screens.Upgrade.Hammer;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Bench;

/// <summary>A gold hammer, and a player with three of each item.</summary>
sealed class HammerMaterials() : RunBenchmark("Workshop: 30 things choose among 2,000 materials by themselves", mark: 30)
{
    const int Materials = 2000, Things = 30, First = 10_000;

    readonly HammerBatch batch = new();
    readonly int[] plain = new int[Materials];

    public override long GarbageMark => 256 * 1024;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorCryptPlayerPrefs>();
        var tables = Run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        // The first 30 ids, which become the things to upgrade, get rank 3 and the rest ranks 0 to
        // 2. Id 10,030 gets rank 10,030 % 3 = 1 and a refining value of 10 + 30 = 40.
        Load("itemdatas",
            id => $$"""{"id":{{id}},"category":1,"rank":{{(id < First + Things ? 3 : id % 3)}},"sort":{{id}},"refining_value":{{10 + id % 50}}}""");
        Load("itemmasters", id => $$"""{"id":{{id}},"gage_lv0":100,"gage_lv1":200,"gage_lv2":300,"gage_lv3":400,"gage_lv4":500,"price_lv4":100}""");
        Run.Make<QorUserStatusManager>().SelectSlot = 0;
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorGenericFunction>().WeaponCategory.Add(1);
        for (var id = First; id < First + Materials; id++)
            User.SetItemInfo(id, new(id, 0, 3, 0, 0, 0));
        batch.Begin(Enumerable.Range(First, Things), 5000);

        void Load(string table, Func<int, string> row) => tables.LoadTextTable(table, "id",
            new TextAsset(Encoding.UTF8.GetBytes($"[{string.Join(',', Enumerable.Range(First, Materials).Select(row))}]")));
    }

    public override void Round()
    {
        // Stops the benchmark when the choice is incomplete, since the time of a round that did
        // less work would mean nothing.
        if (!batch.ChooseByItself() || !batch.IsReady)
            throw new InvalidOperationException("not everything is ready");
    }

    public override void PlainRound()
    {
        // Refilled in each round, because the sort below leaves the array in order and sorting it
        // again would be a different task.
        for (var i = 0; i < Materials; i++)
            plain[i] = i * 31 % 500;
        Array.Sort(plain);
    }
}

/// <summary>A thing lies on the anvil, and stones for it are chosen.</summary>
sealed class DraggedCount() : EquipmentList("Workshop: the count in a window is dragged", mark: 16)
{
    const int Thing = 10001, Stone = 1000001, Most = 25;

    int round;

    public override long GarbageMark => 0;

    QorMaterialSetDialog Window => Loft.ItemUpGrade!.MaterialSetDialog;

    public override void Prepare()
    {
        base.Prepare();
        User.SetItemInfo(Thing, new(Thing, 4, 1, 0, 1, 0));
        // The stone must be in stock before the upgrade window opens, as it is looked up by id
        // among the materials there; FindIndex would give -1 without it.
        User.SetItemInfo(Stone, new(Stone, 0, Most, 0, 0, 0));
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        Wait(seconds: 1);
        Loft.DrawItemUpGrade(Thing);
        Wait(seconds: 1);
        var anvil = Loft.ItemUpGrade!;
        anvil.Grid.Tapped!(anvil.Choice.Materials.FindIndex(material => material.itemId == Stone));
        Wait(Settled);
        // Each number has been told once.
        for (var i = 0; i < 16 * Most; i++)
            Round();
    }

    public override void Round()
    {
        // Moves back and forth at the speed of a finger.
        round++;
        // Whole division holds each count for four rounds, and the value runs from 1 down to 0 and
        // back up in 200 rounds: round 8 gives |2 - 25| / 25 = 0.92, round 100 gives 0. The 400
        // rounds in Prepare thus pass through every count.
        Window.OnSliderUseNumberChange(MathF.Abs(round / 4 % (2 * Most) - Most) / Most);
        Host.StepFrame();
    }
}

/// <summary>The hammer strikes, stars knock in, and values change.</summary>
sealed class HammeredLevel() : EquipmentList("Workshop: a level is hammered in", mark: 16)
{
    const int Thing = 10001, Frames = 300;

    QorUpgradePerform? show;
    int frame;

    public override long GarbageMark => 2048;

    public override void Prepare()
    {
        base.Prepare();
        User.SetItemInfo(Thing, new(Thing, 4, 1, 0, 1, 0));
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        Wait(seconds: 1);
        Begin();
    }

    public override void Round() => Host.StepFrame();

    public override void TidyUp()
    {
        // Starts the show anew at every 300th call, here and not in Round, which keeps Round to a
        // single frame step.
        if (++frame % Frames == 0)
            Begin();
    }

    void Begin()
    {
        // Releases the previous show before its successor is made, so they do not pile up; on the
        // first call there is none yet.
        show.Alive()?.Release();
        show = Improvement.Celebrate(Loft.ItemUpGrade!.upgradePerformPrefab, Loft.WindowBase!.Transform, Thing, 0, Loft.Object, "");
        Wait(seconds: .2f);
    }
}
