using System.Collections;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// The anvil: materials are beaten into a thing until it reaches its next level. What they would cost and bring is seen before anything is paid.
/// </summary>
public partial class QorItemUpGrade : Component, ILoftPanel
{
    const int CoinsText = 20000006, FullText = 20000007, NothingChosenText = 20000008, QuestionText = 20000073, RareQuestionText = 20000072, TooLittleText = 20000100;

    /// <summary>From this rank on a material is worth a question of its own.</summary>
    const int Rare = 2;

    public QorItemEquipUpgrade EquipScene;
    public QorMaterialSetDialog MaterialSetDialog;
    public QorUpGradeConfirmationDialog UpGradeConfirmationDialog;
    public Template SortFilterPrefab, upgradePerformPrefab;

    /// <summary>In front of which the window for the order opens.</summary>
    public SceneObject Front;

    QorSortController? sort;
    QorUpgradePerform? perform;

    internal int SelectItemID { get; private set; }

    internal AnvilChoice Choice { get; } = new();

    bool IsBusy => EquipScene.IsBusy || perform.Alive() != null;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected override void CreationStep() => (Grid.Make, Grid.Tapped) = (i => CreateIcon(Choice.Materials[i]), i => Tap(Choice.Materials[i]));

    protected override void DisableStep() => Grid.Clear();

    /// <summary>The panel has opened for a thing.</summary>
    public void SetUpGradeScene(int id)
    {
        SelectItemID = id;
        LightForge(true);
        Begin(fromTop: true);
    }

    /// <summary>Back in the list one sees the thing again.</summary>
    public void TapBackButton()
    {
        LightForge(false);
        EquipScene.EquipChange!.ItemConfirmationDialog.SetSelectItem(SelectItemID);
    }

    bool ILoftPanel.CloseWindow()
    {
        if (perform.Alive() is { } show)
            show.GoOn();
        else if (UpGradeConfirmationDialog.DrawUpGradeConfirmationDialog)
            UpGradeConfirmationDialog.CloseUpGradeConfirmationDialog();
        else if (sort.Alive() is { } window)
            window.InputBackButton();
        else
            return MaterialSetDialog.GoBack();
        return true;
    }

    public void TapResetButton()
    {
        if (IsBusy)
            return;
        Choice.Clear();
        ShowChoice();
    }

    public void TapRandomSelectionButton()
    {
        if (IsBusy)
            return;
        Choice.ChooseByItself();
        ShowChoice();
    }

    public void TapSortButton()
    {
        if (IsBusy || sort.Alive() != null || Instantiate(SortFilterPrefab, Front.Transform) is not { } made)
            return;
        sort = made.Get<QorSortController>()!;
        sort.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), SCENE_TYPE.ITEM_UPGRADE, User.GetItemCategory(SelectItemID));
    }

    /// <summary>Told by the window.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(sort.Alive()?.Object);
        sort = null;
        if (!isChange)
            return;
        Choice.Sort();
        ShowMaterials(fromTop: true);
    }

    public void TapUpGradeButton()
    {
        if (!IsBusy)
            AskForIt();
    }

    /// <summary>The player has answered what the upgrade costs.</summary>
    public void FinCheckUpGrade(bool ok)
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

    /// <summary>So many pieces of a material are to be used.</summary>
    internal void SetMaterialItemData(QorItemClass material, int count)
    {
        material.UseNum = count;
        ShowChoice();
        // There is nothing left to choose.
        if (count > 0 && Choice.IsFull)
            AskForIt();
    }

    internal static void TellTooPoor() => Say(CoinsText);

    static void Say(int text) => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), text, null);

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

    void Tap(QorItemClass material)
    {
        if (IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        if (material.UseNum == 0 && Choice.IsFull)
            Say(FullText);
        else
            MaterialSetDialog.SetMaterialSetDialog(material);
    }

    void AskForIt()
    {
        if (!Choice.Chosen.Any())
            Say(NothingChosenText);
        else if (User.Gold < Choice.Price)
            TellTooPoor();
        else
        {
            var rare = Choice.Chosen.Where(material => material.Rank >= Rare).Sum(material => material.UseNum);
            UpGradeConfirmationDialog.SetUpGradeConfirmationDialog(SelectItemID, Choice.Price, rare > 0 ? RareQuestionText : QuestionText, rare, Choice.IsFull,
                _isEquip: false);
        }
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
