using System.Collections;
using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.Party.Decks;

// A stage has recommended something: the player comes only to take it, and goes back to the stage with it.
public partial class QorPartyScene
{
    const int LeaveDropText = 2017089, LeaveIntruderText = 2017090, LeaveMemberText = 2017098;

    /// <summary>Hidden while recommendations are shown.</summary>
    public SceneObject SortButton;

    internal static bool IsAdvised => Run.IsEquipRecommend;

    /// <summary>A companion is recommended, and nothing to wear.</summary>
    static bool IsMemberAdvised => IsAdvised && Run.IsEquipRecommendIntrusionBattleNpc;

    /// <summary>The player does not want to choose the party first.</summary>
    static bool SkipsShelves => IsMemberAdvised
        && (Run.IsEquipRecommendSkipDeckChange || !QorOptionSettings.Instance.GetEquipRecommendIntrusionBattleDeckNotice());

    /// <summary>The party in the middle has it already: it is the one to take.</summary>
    bool HasAdvised => !StageAdvice.CheckNotEquip(Run.EquipRecommendItemList, Run.EquipRecommendCurrentState, Deck);

    /// <summary>Adds the recommended equipment or member to the party in the middle.</summary>
    public void TapEquipRecommendButton()
    {
        if (Run.EquipRecommendItemList.Count == 0)
            return;
        if (HasAdvised)
        {
            if (CanTap)
                StartRoutine(SendAndLeave(SCENE.STAGE_SELECT));
        }
        else if (IsMemberAdvised)
            TapDeckChange();
        else
            TapEquipChange();
    }

    void ShowOnlyAdvised() => members.Shown.RemoveAll(member =>
        !Run.EquipRecommendItemList.Exists(thing => QorMemberSortMain.SetFilterStateForEquipRecommend(member, thing.ItemID)));

    IEnumerator LeaveAdvice()
    {
        var question = IsMemberAdvised ? LeaveMemberText
            : Run.EquipRecommendCurrentState == EquipRecommendState.IntrusionBattleState ? LeaveIntruderText : LeaveDropText;
        if (!HasAdvised)
            yield return StartRoutine(AskPlayer(question));
        if (HasAdvised || agrees)
            yield return StartRoutine(SendAndLeave(SCENE.STAGE_SELECT));
    }
}
