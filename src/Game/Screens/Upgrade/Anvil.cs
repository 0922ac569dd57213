using System.Collections;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>An anvil: materials are beaten into a thing until it reaches its next level.</summary>
public abstract class Anvil : ImprovementPanel
{
    const int QuestionText = 20000073, RareQuestionText = 20000072, TooLittleText = 20000100, MissingText = 2095880, ReachedText = 2095881;

    public Template upgradePerformPrefab;
    public SmithsAnvil Forge;

    QorUpgradePerform? perform;

    internal AnvilChoice Choice { get; } = new();

    internal override MaterialChoice? Target => Choice;

    /// <summary>The screen on which the anvil stands.</summary>
    private protected abstract RoomScreen Screen { get; }

    /// <summary>The player's present weapon.</summary>
    protected abstract int Weapon { get; }

    /// <summary>The princess's accessory to be shown on her; 0 for none.</summary>
    protected virtual int Goods => 0;

    protected override OwnedItems Ready => Choice.Ready;

    protected override int Category => User.GetItemCategory(SelectItemID);

    protected override int NothingText => 2095882;

    protected override List<QorItemIconData> Used => Choice.UseMaterialList;

    protected override long Price => Choice.Price;

    protected override bool IsBusy => Screen.IsBusy || perform.Alive() != null;

    /// <summary>A thing is laid on it.</summary>
    public void SetUpGradeScene(int id)
    {
        SelectItemID = id;
        Forge.Light(id);
        Begin(fromTop: true);
    }

    public override bool CloseWindow()
    {
        if (perform.Alive() is not { } show)
            return base.CloseWindow();
        show.GoOn();
        return true;
    }

    public override void FinCheckUpGrade(bool ok)
    {
        if (!ok)
            return;
        if (Choice.IsFull)
            StartRoutine(Improve());
        else
            PopUps.CreateDialog(DialogType.YES_NO, answer =>
            {
                PopUps.RemoveDialog();
                if (answer == CallBackType.YES)
                    StartRoutine(Improve());
            }, TooLittleText, null);
    }

    /// <summary>The higher level has been celebrated.</summary>
    public void onCompleteShowDialog()
    {
        perform = null;
        Finish(hasGrown: true);
    }

    internal override void SetMaterialItemData(QorItemClass material, int count)
    {
        base.SetMaterialItemData(material, count);
        // There is nothing left to choose.
        if (count > 0 && Choice.IsFull)
            AskForIt();
    }

    internal override string Missing(int reached) => Tables.GetText(reached < Choice.Needed ? MissingText : ReachedText)
        .Replace("%p0", $"{User.GetItemLevel(SelectItemID) + 1}").Replace("%p1", $"{Choice.Needed - reached:N0}");

    protected override void Clear() => Choice.Clear();

    protected override void ChooseByItself() => Choice.ChooseByItself();

    protected override void Sort() => Choice.Sort();

    protected override void Ask(int rare) => UpGradeConfirmationDialog.SetUpGradeConfirmationDialog(SelectItemID, Choice.Price,
        rare > 0 ? RareQuestionText : QuestionText, rare, Choice.IsFull, FinCheckUpGrade);

    /// <summary>The thing is another one now, wherever it is seen.</summary>
    protected virtual void ShowImproved() { }

    /// <summary>Nothing more is done with the thing here.</summary>
    protected abstract void Finish(bool hasGrown);

    /// <summary>Lets the player add more after a thing has gained something, but not enough for another level.</summary>
    protected virtual void GoOn() => Begin(fromTop: false);

    protected void Begin(bool fromTop)
    {
        Choice.Begin(User.GetItemInfo(SelectItemID)!);
        Choice.TakeCopies();
        ShowThing();
        ShowMaterials(fromTop);
        ShowChoice();
    }

    void ShowThing()
    {
        var owned = User.GetItemInfo(SelectItemID)!;
        Level.Show(owned.itemLevel, owned.itemLevel + 1);
        Compare(owned, owned.itemLevel + 1);
        ShowGrowth(Growth, Choice.Gauge, atOnce: true);
        if (Run.ItemUpGradeCostOff.IsOn)
            Rules.SetCostOffPopUp(SelectItemID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }

    IEnumerator Improve()
    {
        // Without a list of materials in the answer that of an earlier one would count again.
        Run.upgradeResultData = null;
        var (price, level) = (Choice.Price, User.GetItemLevel(SelectItemID));
        var answer = Screen.Ask(reply => QorNetWorkAPI.Instance.GetUpgradeResultData(Improvement.OfThing, price, User.Gold - price,
            SelectItemID, Choice.List(),
            Run.ItemUpGradeCostOff.Granted, null, null, Weapon, reply));
        yield return answer;
        if (!answer.IsGranted)
        {
            Finish(hasGrown: false);
            yield break;
        }
        if (!Improvement.Take(SelectItemID))
            yield break;
        ShowImproved();
        if (User.GetItemLevel(SelectItemID) == level)
            GoOn();
        else if ((perform = Improvement.Celebrate(upgradePerformPrefab, Screen.WindowBase!.Transform, SelectItemID, Goods, Object,
            nameof(onCompleteShowDialog))) == null)
            Finish(hasGrown: true);
    }
}
