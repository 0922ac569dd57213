using System.Collections;

namespace Vantoria.Game.Screens.Equipment.Lists;

// Upgrades ordinary items here, without materials. Items with more stars need materials at the anvil.
public partial class QorItemConfirmationDialog
{
    const int LevelNeededText = 20000038, HighestText = 20000057, LearnFirstText = 20000070, QuestionText = 20000073;

    /// <summary>Rank of the best plain things.</summary>
    const int Plain = 2;

    /// <summary>Asks about the improvement, unless the player has had enough of that.</summary>
    public QorUpGradeConfirmationDialog UpGradeSubConfirmationDialog;

    public Template upgradePerformPrefab;

    QorUpgradePerform? perform;

    public void TapUpGradeButton()
    {
        var owned = User.GetItemInfo(SelectItemID);
        if (!IsReady || owned == null)
            return;
        if (User.GetLevel() < Run.DrawItemUpGradeLevel)
            Tell(LevelNeededText, $"{Run.DrawItemUpGradeLevel}");
        else if (owned.itemLevel >= Run.MaxItemLevel)
            Tell(HighestText, $"{Run.MaxItemLevel}");
        else if (owned.itemMaster != 1)
            Tell(LearnFirstText);
        else if (User.GetItemRank(SelectItemID) > Plain)
            Lead(0, Loft.DrawItemUpGrade);
        else if (QorOptionSettings.Instance.GetLowRareItemUpgradeConfirm())
            UpGradeSubConfirmationDialog.SetUpGradeConfirmationDialog(SelectItemID, 0, QuestionText, 0, lvup: true, CloseUpGradeConfirmationDialog,
                canBeSpared: true);
        else
            CloseUpGradeConfirmationDialog(true);
    }

    /// <summary>Called with the player's answer about the price of an upgrade.</summary>
    public void CloseUpGradeConfirmationDialog(bool ok)
    {
        if (ok)
            StartRoutine(Improve(SelectItemID));
    }

    /// <summary>The higher level has been celebrated.</summary>
    public void onCompleteShowDialog()
    {
        perform = null;
        Loft.UpdateStatus();
        SetSelectItem(SelectItemID);
    }

    internal override bool GoBack()
    {
        if (perform.Alive() is { } show)
            show.GoOn();
        else if (UpGradeSubConfirmationDialog.DrawUpGradeConfirmationDialog)
            UpGradeSubConfirmationDialog.CloseUpGradeConfirmationDialog();
        else if (ItemGrantUpgradeCheckDialog.DrawItemGrantUpgradeCheckDialog)
            ItemGrantUpgradeCheckDialog.TapCancelButton();
        else
            return base.GoBack();
        return true;
    }

    /// <summary>The server wants materials: numbers that nothing has.</summary>
    static string NoMaterials()
    {
        return string.Join(',', Enumerable.Range(0, Rand.Aside.Range(3, 7)).Select(_ => Unknown()));

        static int Unknown()
        {
            var number = Rand.Aside.Range(100_000, 1_000_000);
            return Tables.ContainsId("itemdatas", number) ? Unknown() : number;
        }
    }

    IEnumerator Improve(int item)
    {
        // Without a result in the reply that of an earlier one would count again.
        Run.upgradeResultData = null;
        var answer = Loft.Ask(reply => QorNetWorkAPI.Instance.GetUpgradeResultData(Improvement.OfThing, 0, User.Gold, item, NoMaterials(),
            Run.ItemUpGradeCostOff.Granted, null, null,
            Loft.SelectDeckInfo.WeaponID, reply));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (!Improvement.Take(item))
            yield break;
        EquipChange.AllResetScene();
        perform = Improvement.Celebrate(upgradePerformPrefab, Screen, item, EquipChange.PrincessAccseNo, Object, nameof(onCompleteShowDialog));
    }
}
