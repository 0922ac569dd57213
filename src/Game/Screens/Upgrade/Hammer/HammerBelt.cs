/*
 * Distributes materials among the things marked for a hammer and sends the finished selection to
 * the server. The batch holds the amounts for the things of all categories together, while the
 * panel shows one category at a time. SetUpGradeSceneForHammer must run first, since it fills the
 * batch from the marked items; ShowKind then rebuilds the belt for the visible category. Taps on
 * materials act on the current target, and ShowChoice brings the totals, target, gauges and belt
 * position up to date. After confirmation, FinCheckUpGrade hands the whole batch to the network
 * component.
 */
namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>
/// The items marked for a hammer move past the anvil, category by category. Rare ones need materials up to their highest level, and each has its
/// gauge below it.
/// </summary>
public class HammerBelt : MaterialPanel
{
    const int MissingText = 2095901, ReachedText = 2095902, ReadyText = 2095903, UnfinishedTitle = 2017044, CoinsTitle = 2017045, KindsText = 2017065,
        RoomText = 2017067, NoneLeftText = 2017049, NobodyText = 2017062, TooManyText = 2017054, QuestionText = 20000073, RareQuestionText = 2017042;

    /// <summary>Pieces under one hammer, unless the smith has one of his days.</summary>
    const int LimitUseMaterialConstNum = 5000;

    /// <summary>Share of the remaining distance that the belt moves in a second.</summary>
    const float BeltSpeed = 9;

    public SmithsAnvil Forge;

    public Label KindName;

    /// <summary>Pieces for which there is room under the hammer.</summary>
    public Label MaterialSelectableNum;

    /// <summary>Arrows to the next kind; hidden when there is only one.</summary>
    public SceneObject ArrowL, ArrowR;

    public SceneObject Belt;
    public BeltPlace[] Places = [];
    public float Pitch;

    /// <summary>Places that are seen at once.</summary>
    public int Seen;

    readonly HammerBatch batch = new();
    /// <summary>
    /// Only the things of the visible category, in batch order. Places[i] shows things[i], so the
    /// two must be filled together, and there must be at least as many places as things.
    /// </summary>
    readonly List<HammerThing> things = [];
    /// <summary>
    /// Totals per material over the visible things; ShowChoice rebuilds them.
    /// </summary>
    readonly List<QorItemIconData> used = [];

    /// <summary>
    /// Null until a thing is tapped or ShowChoice finds one that is not full. It stays null when
    /// the whole visible category is full.
    /// </summary>
    HammerThing? target;
    float goal;

    internal HammerBatch Batch => batch;

    internal override MaterialChoice? Target => target;

    protected override OwnedItems Ready => batch.Ready;

    protected override int Category => batch.Category;

    protected override int NothingText => 2095882;

    /// <summary>Also for things of other kinds than that whose materials lie here.</summary>
    protected override bool CanChooseByItself => true;

    protected override List<QorItemIconData> Used => used;

    protected override IEnumerable<QorItemIconData> AllUsed => batch.Things.SelectMany(thing => thing.UseMaterialList);

    protected override long Price => batch.Price;

    protected override bool IsBusy => base.IsBusy || NetWork.IsAtWork;

    QorItemEquipChange List => EquipScene.EquipChange!;

    QorItemEquipUpGradeNetWorkForHammer NetWork => List.NetWorkForHammer;

    /// <summary>
    /// The event's own limit counts only when it is above 0; otherwise 5000 pieces apply.
    /// </summary>
    static int LimitUseMaterialNum =>
        Tables.GetIntFromLabel("mst_blacksmith_event", User.IronHammerEventInfo, "material_max_count") is > 0 and var more ? more
            : LimitUseMaterialConstNum;

    /// <summary>Called when the panel opens for the items marked in the list.</summary>
    public void SetUpGradeSceneForHammer()
    {
        batch.Begin(List.Picks.Items, LimitUseMaterialNum);
        batch.TakeCopies();
        // A target from an earlier opening belongs to things that Begin has replaced, so it is
        // dropped before ShowKind looks for a new one.
        target = null;
        ShowKind();
    }

    public override void TapBackButton()
    {
        Forge.GoOut();
        List.Pages.Lock(false);
    }

    public override bool CloseWindow()
    {
        // While the results are being shown, the back key moves the show on instead of closing the
        // panel.
        if (NetWork.IsAtWork)
            NetWork.GoOn();
        else
            return base.CloseWindow();
        return true;
    }

    public void TapSelectItemListArrowLButton() => Step(-1);

    public void TapSelectItemListArrowRButton() => Step(1);

    /// <summary>The next material is for this thing.</summary>
    public void TapPlace(SceneObject place)
    {
        if (IsBusy || things[Array.FindIndex(Places, one => one.Object == place)] is not { Needed: > 0 } thing)
            return;
        target = thing;
        ShowTarget();
    }

    public override void FinCheckUpGrade(bool ok)
    {
        if (!ok)
            return;
        // Both lists come from batch.Things in the same order, so each entry of materials matches
        // the item at its index. The callback also runs when the request was not granted.
        NetWork.StartPostBlacksmith(List.Picks, [.. batch.Things.Select(thing => thing.Item)],
            [.. batch.Things.Select(thing => thing.ToDetail())], batch.Price, () =>
            {
                EquipScene.TapSecondBackButton();
                List.FinishEquipChangeForHammer();
            });
    }

    internal override string Missing(int reached) => target == null ? Tables.GetText(ReadyText)
        : Tables.GetText(reached < target.Needed ? MissingText : ReachedText).Put("%p0", Tables.GetItemNameFromID(target.Item))
            .Replace("%p1", $"{target.Needed - reached:N0}");

    protected override void FrameStep()
    {
        // Each frame covers a share of the remaining way: from 0 to -200 with a frame of 0.02 s,
        // 0.18 of it, to -36. The share is capped at 1 so that a long frame can't overshoot, and a
        // rest below 1 snaps to the goal, which ends the movement.
        var place = Belt.Transform.LocalPosition;
        if (place.X != goal)
            Belt.Transform.LocalPosition = place with { X = MathF.Abs(goal - place.X) < 1 ? goal
                : Maths.Lerp(place.X, goal, Math.Min(Time.Frame * BeltSpeed, 1)) };
    }

    protected override void Clear() => batch.Clear();

    protected override void ChooseByItself()
    {
        if (batch.ChooseByItself())
            return;
        // A failed attempt leaves the materials chosen up to then in place, so they are all taken
        // back, copies included.
        batch.Clear();
        Say(TooManyText);
    }

    protected override void Sort() => batch.Sort();

    protected override void Tap(QorItemClass material)
    {
        if (IsBusy)
            return;
        // A fully improved item can still return materials.
        if (target == null || target.IsFull && target.UsedOf(material.itemId) == 0)
            target = things.FindLast(thing => thing.UsedOf(material.itemId) > 0) ?? target;
        // Checked again because the search above may have found no other user of this material.
        // FreeOf counts what the target already uses, so that amount can still be lowered when the
        // heap or the room is exhausted.
        if (target == null || target.IsFull && target.UsedOf(material.itemId) == 0)
            Say(NobodyText);
        else if (target.FreeOf(material) < 1)
            Say(batch.Room > 0 ? NoneLeftText : TooManyText);
        else
            base.Tap(material);
    }

    /// <summary>Names the kinds that still need materials, or that cost too much each by itself.</summary>
    protected override bool Refuses()
    {
        // With 100 gold, a category costing 120 is named here. Two costing 60 and 70 are not, as
        // neither is too dear alone; base.Refuses decides about them.
        if (!batch.IsReady)
            Name(UnfinishedTitle, batch.Things.Where(thing => !thing.IsFull));
        else if (batch.Things.GroupBy(thing => thing.Category).Where(kind => kind.Sum(thing => thing.Price) > User.Gold)
            .ToList() is { Count: > 0 } dear)
            Name(CoinsTitle, dear.SelectMany(kind => kind));
        else
            return base.Refuses();
        return true;

        static void Name(int title, IEnumerable<HammerThing> things) => PopUps.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP,
            _ => PopUps.RemoveDialog(), KindsText, title,
            new JsonList { string.Join(QorDataTableManager.Comma, things.Select(thing => KindOf(thing.Category)).Distinct()) });
    }

    protected override void Ask(int rare) =>
        UpGradeConfirmationDialog.SetUpGradeConfirmationDialogForHammer(List.Hammer.HammerOf(List.Picks), List.Picks.Items, Price,
            rare > 0 ? RareQuestionText : QuestionText, rare, FinCheckUpGrade);

    protected override void ShowChoice()
    {
        // New entries are made for the totals, because adding to those of a thing would change its
        // own choice. Two things using 3 and 4 of one material give a single entry of 7.
        used.Clear();
        foreach (var thing in things)
        {
            foreach (var material in thing.UseMaterialList)
            {
                if (used.Find(one => one.ItemId == material.ItemId) is { } same)
                    same.UseNum += material.UseNum;
                else
                    used.Add(new() { ItemId = material.ItemId, UseNum = material.UseNum });
            }
        }
        base.ShowChoice();
        MaterialSelectableNum.Text = Tables.GetText(RoomText).Put("%p0", $"{batch.Room:N0}");
        // The next one that still needs something.
        if (target is null or { IsFull: true })
            target = things.Find(thing => !thing.IsFull);
        ShowTarget();
    }

    static string KindOf(int category)
    {
        const int trades = 2200000, goods = 2200101;
        return Tables.GetText(category == (int)ItemCategory.PRINCESS_ACCSE_HAND ? goods : trades + category);
    }

    void Step(int way)
    {
        if (IsBusy)
            return;
        var kinds = batch.Categories;
        // Adding the count keeps the index from going negative: with three categories, a step left
        // from 0 gives (0 - 1 + 3) % 3 = 2, the last.
        batch.Show(kinds[(kinds.IndexOf(batch.Category) + way + kinds.Count) % kinds.Count]);
        target = null;
        ShowKind();
    }

    void ShowKind()
    {
        // The things come first, since the places and ShowChoice read them. ShowChoice sets the
        // goal through ShowTarget, so the belt can jump there at the end instead of sliding in
        // from the previous category's position.
        things.Clear();
        things.AddRange(batch.Things.Where(thing => thing.Category == batch.Category));
        KindName.Text = KindOf(batch.Category);
        ArrowL.SetActive(batch.Categories.Count > 1);
        ArrowR.SetActive(batch.Categories.Count > 1);
        for (var i = 0; i < Places.Length; i++)
            Places[i].Show(things.ElementAtOrDefault(i));
        // The icons are still those of the previous category.
        Grid.Clear();
        ShowChoice();
        ShowMaterials(fromTop: true);
        if (Run.ItemUpGradeCostOff.IsOn && things.Find(thing => thing.Needed > 0) is { } fine)
            Rules.SetCostOffPopUp(fine.Item, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Belt.Transform.LocalPosition = Belt.Transform.LocalPosition with { X = goal };
    }

    void ShowTarget()
    {
        for (var i = 0; i < things.Count; i++)
            Places[i].ShowGrowth(things[i], things[i] == target);
        // Without a target IndexOf gives -1, which becomes the first place. With Pitch 100 and
        // Seen 5, three things shift the belt by 100 to centre them; with eight, place 6 gives
        // Clamp(4, 0, 3) = 3 and a goal of -300.
        var place = Math.Max(things.IndexOf(target!), 0);
        // No further than to its ends; few stand in the middle.
        goal = things.Count < Seen ? Pitch * (Seen - things.Count) / 2 : -Pitch * Math.Clamp(place - Seen / 2, 0, things.Count - Seen);
        Forge.Light(target?.Item ?? things[place].Item);
        Point.Text = Missing(target?.Gauge ?? 0);
        foreach (var (i, icon) in Grid.Shown)
            icon.SetPointIcon(batch.Ready.Items[i].itemId == target?.Item);
    }
}
