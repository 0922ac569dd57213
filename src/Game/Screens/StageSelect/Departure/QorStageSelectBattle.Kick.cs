namespace Vantoria.Game.Screens.StageSelect.Departure;

// Steps from the chosen helper over the party to the start of the battle, with all checks.
public partial class QorStageSelectBattle
{
    const int IncompleteParty = 20000075, MissingMember = 20000058, MissingEvolvedMember = 20000090, MissingTicket = 2009015,
        NoEvolvedMembers = 20000125, OnlyOwnMembers = 20000136;

    QorPartyVerification Party => sManager.PartyVerification!;

    /// <summary>A helper was chosen.</summary>
    public void TapFriendButton()
    {
        if (Run.retrySelectStageID != 0)
        {
            TapRetryKickButton();
            return;
        }
        sManager.sMenuController.SetWaitTapBackButton();
        sManager.SelectBacker.Alive()?.DraggablePanel.Enabled = false;
        sManager.sController.ChangeStagePhase(STAGE_PHASE.PARTY_INFO, STAGE_PHASE.PARTY_INFO);
        GoOnWithTutorial();
    }

    public void TapKickButton()
    {
        if (sManager.StagePhase != STAGE_PHASE.PARTY_INFO || sManager.AwaitParty(TapKickButton) || !CanKick() || IsBanned())
            return;
        if (IsPartyNew())
            return;
        Run.SetRetryStage(0, 0);
        CheckDrawItemMasterNoticeBeforeBattle();
    }

    /// <summary>Once more with the same party, which isn't shown again.</summary>
    void TapRetryKickButton()
    {
        if (!CanKick())
            return;
        Party.CheckBattleStartButtonBanSpriteState();
        if (IsBanned() || IsPartyNew())
            return;
        Run.UseNavigationTicket = false;
        if (QorOptionSettings.Instance.GetItemMasterNotice())
            Run.isRetryKickButton = true;
        else
        {
            Run.SetRetryStage(0, 0);
            QorPopUpManager.Instance.RemoveDialog();
        }
        sManager.SlidePlan(QorStageSelectManager.PlanHelpers, QorStageSelectManager.PlanAway);
        CheckDrawItemMasterNoticeBeforeBattle();
    }

    /// <summary>Whether the party may start; tells the player why not.</summary>
    bool CheckDeckStatus()
    {
        if (!Party.CheckNGDeck())
        {
            Refuse(IncompleteParty);
            sManager.sController.ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);
            return false;
        }
        var member = sManager.StageNeedNPC;
        if (member != -1 && !HasMember(member))
        {
            if (Rules.CheckTransJobCategory(member))
                Refuse(MissingEvolvedMember, Tables.GetText(member));
            else
                Refuse(MissingMember, Tables.GetItemNameFromID(member));
            return false;
        }
        if (sManager.EventStageisSecond && User.getTicket(true) < 1)
        {
            Refuse(MissingTicket);
            return false;
        }
        return true;
    }

    /// <summary>Evolved members are known by their weapons: the unit's own, or the player's.</summary>
    public static bool CheckPlayerTransWeapon(int job) => Run.HavePlayerTransWeapon.Contains(job) || Run.HavePlayerTransWeapon.Contains(job + 200);

    /// <summary>Starts the battle unless a notice comes first; that goes on with <see cref="CloseItemMasterNoticegotoBattle"/>.</summary>
    public void CheckDrawItemMasterNoticeBeforeBattle()
    {
        if (!CheckDrawItemMasterNotice(Party.NowIndex) && !CheckDrawStageConnectNotice())
            StartRoutine(ChangeScene());
    }

    /// <summary>Equipment that can't grow any more.</summary>
    public bool CheckDrawItemMasterNotice(int index)
    {
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial))
            return false;
        Rules.CheckCurrnetEquipItemMaster(out var weapon, out var accessory, out var dress, out var goods, index);
        if (!weapon && !accessory && !dress && !goods)
            return false;
        sManager.sPopUpController.startItemMasterNotice(false, index);
        return true;
    }

    bool CheckDrawStageConnectNotice()
    {
        if (Run.SelectBattleType != BattleType.ClearOneTimeConnection)
            return false;
        sManager.sPopUpController.StartStageConnectNotice(false);
        return true;
    }

    public void CloseItemMasterNoticegotoBattle() => StartRoutine(ChangeScene());

    /// <summary>Back to the map.</summary>
    public void BattleStartError(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        sManager.SlidePlan(QorStageSelectManager.PlanParty, QorStageSelectManager.PlanAway);
        sManager.HideBackButton();
        sManager.SelectBacker.Alive()?.StopBaseMove();
        sManager.sController.ReturnToMap();
        CallLater(nameof(WaitSelectBackerErase), 0.3f);
    }

    void BattleStartCharaBanError(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();

    /// <summary>The battle plan has left the screen.</summary>
    public void WaitSelectBackerErase()
    {
        Party.EnableHelpButton(false);
        sManager.WaitSelectBackerErase();
    }

    /// <summary>Whether the player owns a member that a stage asks for.</summary>
    internal static bool HasMember(int member) =>
        Rules.CheckTransJobCategory(member) ? CheckPlayerTransWeapon(member) : User.GetItemInfo(member) != null;

    bool CanKick() => !Party.isMoveList && !sManager.WaitBattlePanelTween && !sManager.WaitPosrChangeCurrentDeck && CheckPartyOnce();

    bool CheckPartyOnce()
    {
        if (CheckDeckStatus())
            return true;
        Party.InitNaviticketStatus = true;
        return false;
    }

    /// <summary>Some stages don't allow certain members.</summary>
    bool IsBanned()
    {
        if (!Party.isStageStartBan)
            return false;
        var limit = Rules.GetLimitJobStageType(Run.SelectStageID);
        var text = Run.SelectStageEventType == EventStageType.BanKakusei || limit == StageLimitType.BAN_KAKUSEI ? NoEvolvedMembers
            : limit == StageLimitType.NORMAL_ONLY ? OnlyOwnMembers
            : 0;
        if (text != 0)
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, BattleStartCharaBanError, text, null);
        return true;
    }

    /// <summary>A party that the server doesn't know yet goes there first; its answer goes on with the battle.</summary>
    bool IsPartyNew()
    {
        if (Run.SelectDeck == Party.NowIndex + 1)
            return false;
        Party.MoveToAtherScene = sManager.WaitPosrChangeCurrentDeck = true;
        Run.SelectDeck = Party.NowIndex + 1;
        sManager.sNetwork.PostChangeCurrentDeck();
        return true;
    }

    void Refuse(int text, string? name = null) =>
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, BattleStartError, text, name == null ? null : [name]);
}
