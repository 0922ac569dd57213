namespace Vantoria.Game.Screens.Title;

// From a chosen record to the map, past the battle or the medal game that was interrupted there.
public partial class QorLoginScene
{
    const int ResumeBattleText = 20000051, WonBattleText = 20000053, UnusableText = 20000052, CharacterDeletedText = 20000088,
        ResumeCasinoText = 20000115;

    /// <summary>The interrupted medal game is booked as it is, and over.</summary>
    bool givesCasinoUp;

    static QorCasinoInfo Casino => Run.casinoInfo;

    /// <param name="_finLogin">The server knows already.</param>
    void StartLogin(int _index, bool _finLogin)
    {
        User.SelectSlot = SlotIndex = _index;
        Options.SetLastSlot(_index);
        Prepare();
        SetColliderEnabled(false);
        Run.InterruptedBattle = InterruptedBattle.None;
        Run.isCasinoResume = givesCasinoUp = false;
        var battle = QorBattleResume.Instance;
        var isOwn = battle.LoadAndConsistency(_index, User.getLoginID(_index));
        if (isOwn && battle.IsOnlyAsked)
        {
            // Wanted, and perhaps paid: it begins, if the server knows of it.
            Run.InterruptedBattle = InterruptedBattle.TakeUp;
            Login();
        }
        else if (isOwn && battle.IsWon)
            // Its prizes are only reported at the end: nobody is asked whether to throw them away.
            PopUps.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, ResumeCheckCallBack, WonBattleText, null);
        else if (battle.CheckData(_index))
            Ask(ResumeBattleText, ResumeCheckCallBack);
        else if (Casino.CheckData(_index))
            Ask(ResumeCasinoText, CasinoResumeCheckCallBack);
        else if (_finLogin)
            StartRoutine(ChangeScene());
        else
            Login();
    }

    /// <summary>"No" loses something here, so the back button doesn't mean it: it leads to the records.</summary>
    void Ask(int question, CallBack answered)
    {
        PopUps.CreateDialog(DialogType.YES_NO, answer =>
        {
            if (answer != CallBackType.CANCEL)
            {
                answered(answer);
                return;
            }
            PopUps.RemoveDialog();
            Unlock();
        }, question, null, out var dialog);
        dialog.Alive()?.Get<QorDialogYesNO>()!.BackAnswer = CallBackType.CANCEL;
    }

    void CasinoResumeCheckCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        if (!Casino.LoadAndConsistency(SlotIndex, User.getLoginID(SlotIndex)))
        {
            // A damaged game, or that of another player, can't be continued.
            Casino.Delete(SlotIndex);
            PopUps.CreateDialog(DialogType.OK, ResumeErrorCallBack, UnusableText, null);
            return;
        }
        Rules.CasinoAdmissionLimitCheck((int)Casino.GemeType, out var isOpen, out _);
        Run.isCasinoResume = Type == CallBackType.YES && isOpen == 1;
        givesCasinoUp = !Run.isCasinoResume;
        Login();
    }

    void ResumeCheckCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        var (resume, wantsIt) = (QorBattleResume.Instance, Type != CallBackType.NO);
        if (resume.LoadAndConsistency(SlotIndex, User.getLoginID(SlotIndex)))
        {
            if (wantsIt)
                Settle(InterruptedBattle.TakeUp);
            else
                AskToGiveUp(resume);
            return;
        }
        resume.Init();
        resume.Delete(SlotIndex);
        if (wantsIt)
            PopUps.CreateDialog(DialogType.OK, ResumeErrorCallBack, UnusableText, null);
        else
            Login();
    }

    /// <summary>As in the battle's own menu: what was won in it is lost.</summary>
    void AskToGiveUp(QorBattleResume battle)
    {
        battle.GetSubjugationInfo(out var hunted, out _, out _);
        battle.GetStageInfo(out _, out _, out _, out var type, out _, out _);
        PopUps.CreateDialog(DialogType.YES_NO, answer =>
        {
            PopUps.RemoveDialog();
            if (answer == CallBackType.YES)
                Settle(InterruptedBattle.GiveUp);
            else
                Ask(ResumeBattleText, ResumeCheckCallBack);
        }, hunted > 0 && ChosenHunt.CanCostLevels ? QorBattleMenuGUI.GiveUpHuntQuestion : type == BattleType.ChaseTreasureShip ? QorBattleMenuGUI.GiveUpChaseQuestion
            : QorBattleMenuGUI.GiveUpQuestion, null);
    }

    // Given up, it is still reported by the map.
    void Settle(InterruptedBattle battle)
    {
        Run.InterruptedBattle = battle;
        Login();
    }

    void ResumeErrorCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        Login();
    }

    void LoginCallBack(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
            FailLogin();
        else if (Run.DeleateCharaData)
        {
            Run.DeleateCharaData = false;
            PopUps.CreateDialog(DialogType.OK, ClearDBCallBack, CharacterDeletedText, null);
        }
        else if (givesCasinoUp)
            GiveCasinoUp();
        else
            StartRoutine(ChangeScene());
    }

    void GiveCasinoUp()
    {
        // The login has brought the medals from before the game.
        Casino.LoadAndConsistency(SlotIndex, User.getLoginID(SlotIndex));
        QorCasinoNetwork.SendCasinoAbort(_ =>
        {
            Casino.Delete(SlotIndex);
            StartRoutine(ChangeScene());
        });
    }

    void ClearDBCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        Server.DataDelete(NetworkReciver);
    }

    void NetworkReciver(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            FailLogin();
            return;
        }
        SLotName[SlotIndex].Text = "";
        SetSlotUI(SlotIndex);
        DataResetFlg[SlotIndex] = DeleateLogin[SlotIndex] = true;
        OpenNameInput();
    }

    void Login() => Server.Login(LoginCallBack, SlotIndex);

    // A new player's window may be open over the records.
    void FailLogin()
    {
        Unlock();
        if (isNameInput)
            CloseNameInput();
        CheckSlot();
    }
}
