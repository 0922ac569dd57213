using System.Collections;
using Vantoria.Game.Screens.Equipment.Advice;
using EquipRecommendState = Vantoria.Game.Screens.WorldMap.QorEquipRecommendController.EquipRecommendState;
using Mode = Vantoria.Game.Screens.Equipment.Lists.QorItemEquipChangeRecommendConfirmDialog.Mode;

namespace Vantoria.Game.Screens.Equipment.Hub;

// A stage has recommended something: the loft leads from hook to hook, and then back to the stage.
public partial class QorItemEquipUpgrade
{
    const int LeaveDropText = 2017089, LeaveIntruderText = 2017090;

    public QorItemEquipChangeRecommendConfirmDialog AdviceQuestion;

    /// <summary>Null when the player has come by himself.</summary>
    internal AdviceWalk? Advice { get; private set; }

    protected override void Begin()
    {
        if (Advice != null)
            FollowAdvice();
        else
            Lessons.CheckTutorials();
    }

    /// <summary>A panel has put something on, and makes way.</summary>
    internal void LeaveWorn(int item)
    {
        TapSecondBackButton();
        QorItemEquipUpGradeTutorialController.DrawOrderTutorial(item);
        if (Advice == null)
            return;
        Advice.Take(item);
        StartRoutine(GoOn());
    }

    /// <summary>A pet has evolved into this one, and the player has decided whether it rides along.</summary>
    internal void LeaveEvolved(int pet)
    {
        if (Advice == null)
            return;
        if (SelectDeckInfo.SupporterID == pet)
            Advice.Take(pet);
        StartRoutine(GoOn());
    }

    IEnumerator GoOn()
    {
        while (IsResting || DrawTransEffect || QorPopUpManager.Instance.CheckDrawtutorials())
            yield return null;
        FollowAdvice();
    }

    void FollowAdvice()
    {
        if (Advice!.IsOver)
            LeaveAdvice();
        else if (Advice.IsThingOrPet)
            AdviceQuestion.ShowDialog(Mode.ThingOrPet, FollowToThing, TapChangePetButton);
        else
            FollowToThing();
    }

    void FollowToThing()
    {
        if (Advice!.Next.IsSupporter)
            TapChangePetButton();
        else if (Advice.FreeGoodsHook(SelectDeckInfo) is { } hook)
            DrawEquipChange(hook);
        else if (Advice.Next.iTEM_TYPE == ITEM_TYPE.P_ACCSE_1 && !Advice.IsChoice)
            AskForHook(hook => DrawEquipChange(hook));
        else
            // Among things of which any will do the list asks for the hook when the player has chosen goods.
            DrawEquipChange(Advice.Next.iTEM_TYPE);
    }

    internal void AskForHook(Action<ITEM_TYPE> chosen) =>
        AdviceQuestion.ShowDialog(Mode.PrincessAccseParts, () => chosen(ITEM_TYPE.P_ACCSE_1), () => chosen(ITEM_TYPE.P_ACCSE_2));

    void AskToLeaveAdvice()
    {
        var question = Run.EquipRecommendCurrentState == EquipRecommendState.IntrusionBattleState ? LeaveIntruderText : LeaveDropText;
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            if (answer == CallBackType.YES)
                LeaveAdvice();
        }, question, null);
    }

    void LeaveAdvice()
    {
        // The party screen only forwards equipment that was put on.
        Run.IsReturnToWorldMap = isParty;
        Leave();
    }
}
