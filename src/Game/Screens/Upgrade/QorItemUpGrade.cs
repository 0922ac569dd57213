using System.Collections;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The anvil: materials are beaten into a thing until it reaches its next level.</summary>
public partial class QorItemUpGrade : ImprovementPanel
{
    const int QuestionText = 20000073, RareQuestionText = 20000072, TooLittleText = 20000100;

    public Template upgradePerformPrefab;

    QorUpgradePerform? perform;

    internal AnvilChoice Choice { get; } = new();

    internal override MaterialChoice? Target => Choice;

    protected override OwnedItems Ready => Choice.Ready;

    protected override int Category => User.GetItemCategory(SelectItemID);

    protected override int NothingText => 2095882;

    protected override List<QorItemIconData> Used => Choice.UseMaterialList;

    protected override long Price => Choice.Price;

    protected override bool IsBusy => base.IsBusy || perform.Alive() != null;

    /// <summary>The panel has opened for a thing.</summary>
    public void SetUpGradeScene(int id)
    {
        SelectItemID = id;
        Forge.Light(id);
        Begin(fromTop: true);
    }

    /// <summary>Back in the list one sees the thing again.</summary>
    public override void TapBackButton()
    {
        Forge.GoOut();
        EquipScene.EquipChange!.ItemConfirmationDialog.SetSelectItem(SelectItemID);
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
        EquipScene.TapSecondBackButton();
    }

    internal override void SetMaterialItemData(QorItemClass material, int count)
    {
        base.SetMaterialItemData(material, count);
        // There is nothing left to choose.
        if (count > 0 && Choice.IsFull)
            AskForIt();
    }

    protected override void Clear() => Choice.Clear();

    protected override void ChooseByItself() => Choice.ChooseByItself();

    protected override void Sort() => Choice.Sort();

    protected override void Ask(int rare) => UpGradeConfirmationDialog.SetUpGradeConfirmationDialog(SelectItemID, Choice.Price,
        rare > 0 ? RareQuestionText : QuestionText, rare, Choice.IsFull, FinCheckUpGrade);

    void Begin(bool fromTop)
    {
        Choice.Begin(User.GetItemInfo(SelectItemID)!);
        // Whoever learns to choose does it himself.
        if (!Run.ForcingDrawTutorials)
            Choice.TakeCopies();
        ShowThing();
        ShowMaterials(fromTop);
        ShowChoice();
    }

    IEnumerator Improve()
    {
        // Without a list of materials in the answer that of an earlier one would count again.
        Run.upgradeResultData = null;
        var (price, level) = (Choice.Price, User.GetItemLevel(SelectItemID));
        var answer = EquipScene.Ask(reply => QorNetWorkAPI.Instance.GetUpgradeResultData(Improvement.OfThing, price, User.Gold - price, SelectItemID, Choice.List(),
            Run.ItemUpGradeCostOffValGM, null, null, EquipScene.SelectDeckInfo.WeaponID, reply));
        yield return answer;
        if (!answer.IsGranted)
        {
            EquipScene.TapSecondBackButton();
            yield break;
        }
        if (!Improvement.Take(SelectItemID))
            yield break;
        EquipScene.EquipChange!.AllResetScene();
        EquipScene.UpdateStatus();
        if (User.GetItemLevel(SelectItemID) == level)
            Begin(fromTop: false);
        else if ((perform = Improvement.Celebrate(upgradePerformPrefab, EquipScene.WindowBase!.Transform, SelectItemID, EquipScene.EquipChange.PrincessAccseNo, Object,
            nameof(onCompleteShowDialog))) == null)
            EquipScene.TapSecondBackButton();
    }
}
