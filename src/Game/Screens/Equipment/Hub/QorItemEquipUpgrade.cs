using System.Collections;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;
using EquipmentPage = Vantoria.Game.Screens.Equipment.Lists.EquipmentPage;

namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>
/// The dressing loft: one deck is dressed and improved. Its status is always there; lists, the job's skill and the tools slide over it as panels.
/// </summary>
public partial class QorItemEquipUpgrade : QorItemEquipUpgradeParamater
{
    /// <summary>The party screen has lent its deck, and tells the server itself.</summary>
    bool isParty;

    /// <summary>Taps of panels are ignored for a moment after each step.</summary>
    public bool GetWaitBackEffect() => IsResting;

    /// <summary>A panel has opened or closed a window.</summary>
    public void StartWaitBackEffectOther() => Rest();

    /// <summary>Updates the status after changes of the equipment or of single items.</summary>
    public void UpdateStatus()
    {
        Gold.Text = $"{User.Gold:N0}";
        if (!isFogging)
            Status.UpdateStatusScene();
    }

    protected override IEnumerator Prepare()
    {
        (isParty, var page, var thing) = Run.Handover.OpenLoft();
        SelectDeckIndex = isParty ? Run.Handover.SelectEquipChangeDeck : Math.Max(Run.SelectDeck - 1, 0);
        SelectDeckInfo = isParty ? Run.Handover.TempDeckInfo[SelectDeckIndex] : User.GetDeckInfo(SelectDeckIndex);
        if (SelectDeckInfo.WeaponID == 0)
            User.DressAnew(SelectDeckInfo);
        Advice = Run.IsEquipRecommend ? new(Run.EquipRecommendItemList, Run.EquipRecommendCurrentState, SelectDeckInfo) : null;
        ActhiveController.AllNotActhive();
        ActhiveController.SetActive(OBJECT_INDEX.STATUS);
        // When the caller asked for the princess, she stands before the mirror first.
        Status.Show(IsSentForPrincess() ? QorItemEquipStatus.STATUS_TYPE.PRINCESS : QorItemEquipStatus.STATUS_TYPE.PLAYER);
        Gold.Text = $"{User.Gold:N0}";
        ShowHeading();
        if (page != 0)
            DrawEquipChange((ITEM_TYPE)new EquipmentPage(page, 0).Kind, page, thing);
        yield break;
    }

    protected override void GoBack()
    {
        if (DrawTransEffect)
            return;
        if (AdviceQuestion.DrawEquipChangeRecommendConfirmationDialog)
            AdviceQuestion.CloseDialog();
        else if (SceneType == SCENE_TYPE.STATUS && Advice == null)
        {
            if (!Status.GoBack())
                Leave();
        }
        else if (OpenPanel is not { } panel || !panel.IsAtWork && !panel.CloseWindow())
        {
            if (Advice != null && SceneType is (SCENE_TYPE.STATUS or SCENE_TYPE.CHANGE or SCENE_TYPE.PET))
                AskToLeaveAdvice();
            else
                TapSecondBackButton();
        }
    }

    static bool IsSentForPrincess()
    {
        var isSent = Run.OpensLoftForPrincess;
        Run.OpensLoftForPrincess = false;
        return isSent;
    }
}
