namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells the player which equipment has been mastered and can be changed.</summary>
public class QorItemMasterNotificationPopUp : LeadingNotice
{
    const int MainTextID = 2002182, PrincessTextID = 2002183, PlayerTextID = 2002184, PrincessAndPlayerID = 2002185, EquipTextID = 2002186,
        EquipAndUpgradeTextID = 2002094, NothingTextID = 909100001, NothingButJarTextID = 909100002;

    public Label Text, EquipButtonText;

    /// <summary>Switches the notice off.</summary>
    public SceneObject NoticeCheckButton;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox NotificationCheck;

    ITEM_MASTER_STATE ItemMasterState = ITEM_MASTER_STATE.BOTH;

    /// <summary>Shown after a battle, and not on the way into one.</summary>
    bool isTaskflg;

    /// <summary>The party whose equipment it is about, counted from 0.</summary>
    int party;

    /// <summary>The battle has taught nothing, and by this the player would learn.</summary>
    Learning.Learner? learner;

    /// <summary>The wearer of the equipment in question: player or princess.</summary>
    public enum ITEM_MASTER_STATE
    {
        PLAYER_ONLY = 0,
        PRINCESS_ONLY = 1,
        BOTH = 2,
        NONE = 3,
    }

    protected override string Screen => "EquipUpGrade";

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void EnabledItemMasterNotificationPopUp() => SetShown(true);

    public void DisabledItemMasterNotificationPopUp() => SetShown(false);

    public void SetUpItemMasterNotificationPopUp(bool weapon, bool accse, bool dress, bool prinncessaccse, bool isTask, int index)
    {
        (isTaskflg, party) = (isTask, index);
        CheckItemMasterState(weapon, accse, dress, prinncessaccse);
        NoticeCheckButton.SetActive(User.GetLevel() >= Run.ItemMasterControlOKLevel);
        NotificationCheck.IsChecked = !Options.GetItemMasterNotice();
        Text.Text = Tables.GetText(MainTextID).Put("%s", Tables.GetText(ItemMasterState switch
        {
            ITEM_MASTER_STATE.PRINCESS_ONLY => PrincessTextID,
            ITEM_MASTER_STATE.PLAYER_ONLY => PlayerTextID,
            _ => PrincessAndPlayerID,
        }));
        learner = isTask && Learning.IsOverNow ? Learning.Next() : null;
        if (learner is { } next)
            Text.Text = Tables.GetText(next.Waiting > 0 ? NothingButJarTextID : NothingTextID).Put("%s", Tables.GetItemNameFromID(next.Item))
                .Put("%d", $"{next.Waiting:N0}");
        EquipButtonText.Text = Tables.GetText(User.GetLevel() < Run.DrawItemUpGradeLevel ? EquipTextID : EquipAndUpgradeTextID);
        sManager.DrawItemMasterNotice = true;
        PlaceButtons();
        tPosition.Play();
    }

    void CheckItemMasterState(bool weapon, bool accse, bool dress, bool prinncessaccse) =>
        ItemMasterState = (weapon || accse, dress || prinncessaccse) switch
        {
            (true, false) => ITEM_MASTER_STATE.PLAYER_ONLY,
            (false, true) => ITEM_MASTER_STATE.PRINCESS_ONLY,
            _ => ITEM_MASTER_STATE.BOTH,
        };

    /// <summary>On into the battle, or to the map's next effect.</summary>
    public void TapOKButton()
    {
        if (tPosition.Enabled)
            return;
        Rules.NoteMastersTold(party);
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.GOTO_BATTLE;
        Ways.CloseItemMasterNotice(isTaskflg, true);
        Run.EndRetryKick();
    }

    /// <summary>Back to the party. It may have been closed unread, so the next start of the battle shows it again.</summary>
    public void TapMaskClose()
    {
        if (tPosition.Enabled)
            return;
        if (isTaskflg)
            Rules.NoteMastersTold(party);
        sManager.WaitPosrChangeCurrentDeck = false;
        Rules.ChangeWorldMapBGM(false, null, false);
        Ways.CloseItemMasterNotice(isTaskflg, false);
        sManager.RetryBackScene();
    }

    public void TapEauipButton()
    {
        if (tPosition.Enabled)
            return;
        Rules.NoteMastersTold(party);
        if (isTaskflg)
            Ways.RemoveNowEffect();
        sManager.DrawItemMasterNotice = sManager.WaitPosrChangeCurrentDeck = false;
        sManager.GotoEquipFromItemMasterNotice |= isTaskflg;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.ItemMasterNoticeMask);
        Run.OpensLoftForPrincess = learner == null && ItemMasterState == ITEM_MASTER_STATE.PRINCESS_ONLY;
        if (learner is { } next)
            Run.Handover.LookFor(next.Category, next.Item);
        Close(() => Rules.ChangeWorldMapBGM(false, null, false));
        sManager.sMenuController.TapMenuButton(Screen);
    }

    public void TapNoticeCheckButton() => Options.SetItemMasterNotice(NotificationCheck.IsChecked ? 0 : 1);
}
