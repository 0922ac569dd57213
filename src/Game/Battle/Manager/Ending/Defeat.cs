using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The party has fallen: the player reads why, and continues for a ticket, tries again or goes home.</summary>
internal sealed class Defeat(QorBattleManager battle)
{
    const int NoContinueTicketText = 20000085;

    /// <summary>The princess is still seen while the player reads why the battle was lost.</summary>
    const float BesideWindow = 6.4f;

    /// <summary>The princess has begun to be angry: a touch ends that.</summary>
    bool mayEnd;

    /// <summary>The program had ended at this defeat: it is counted already.</summary>
    bool isTakenUp;

    /// <summary>The first lost battle goes on without a price, and so does one that was lost again and again.</summary>
    public bool IsContinueFree { get; set; }

    static QorPrincessVoiceManager? Voice => QorPrincessVoiceManager.Instance.Alive();

    public void TakeUp()
    {
        isTakenUp = true;
        battle.changeBattleState(BattleState.Lose);
    }

    public IEnumerator PlayDefeat()
    {
        if (!isTakenUp)
        {
            IsContinueFree = false;
            DefeatsInRow.Lose(Run.SelectStageID);
        }
        isTakenUp = false;
        battle.Keeper.Keep();
        battle.NoteDefeat();
        QorBattleManager.KeepHuntResult();
        battle.QuietBattle();
        battle.HideBattleTotalDamageManager();
        battle.Tutorial.endTutorial();
        if (battle.drawStageClearTimeFlag)
            battle.battleStageCrearTimeGUI.Alive()?.StopMeasurement();
        battle.battleStageGUI.Alive()?.SetActive(true);
        battle.princessUnit.Alive()?.GoLoseSkill();
        yield return Wait.Seconds(battle.playerLoseIntervalTime);

        battle.ShowStageGuiInFront();
        yield return Wait.Seconds(0.5f);
        battle.battleCameraScr.SetAutoCameraToPrincess(0.5f, 5, false, BesideWindow);
        yield return Wait.Seconds(0.5f);
        battle.dispMask(true);
        if (!Run.IsChaseTreasureShipBattle() && !Run.isChallengeStage && battle.Tutorial.startTutorialLose())
            // Not started as a routine: the end of the tutorial stops its routines, and this one would wait for ever.
            yield return battle.Tutorial.waitTutorialLose();
        IsContinueFree |= battle.totalContinueCount == 0 && DefeatsInRow.HelperAt(Run.SelectStageID) > 0;
        if (battle.battleOverGUI.Alive() is not { } over)
            yield break;
        over.ShowWindow(true);
        over.TellReason();
        over.SettingTips();
        Voice?.PlayBattleLoseVoice(1, 1);
    }

    public IEnumerator GoHome()
    {
        mayEnd = false;
        battle.Keeper.Keep(isSaved: false);
        QorSoundManager2.Instance.Alive()?.StopBgm(BattleMusic.FadeTime);
        yield return Wait.Seconds(0.4f);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_LoseSound", battle.loseSoundVolume, 1);
        battle.princessUnit.Alive()?.GoLoseSkill();
        yield return Wait.Seconds(0.5f);
        mayEnd = true;
        battle.princessUnit.Alive()?.ShowMood(battle.princessPunPrefab, new(7, 0, 0), 1);
        yield return Wait.Seconds(3.5f);
        battle.Exit.Leave();
    }

    /// <summary>On the way home.</summary>
    public void Touch()
    {
        if (!mayEnd)
            return;
        mayEnd = false;
        battle.Exit.Leave();
    }

    /// <summary>The player wants to continue.</summary>
    public void AskForTicket()
    {
        if (IsContinueFree)
        {
            battle.StartRoutine(ContinueForRedTicket());
            return;
        }
        battle.battleContinueGUI.Alive()?.ShowWindow(true);
        TellTickets();
    }

    public void TakeBackWish()
    {
        battle.battleContinueGUI.Alive()?.ShowWindow(false);
        battle.battleOverGUI.Alive()?.ShowWindow(true);
    }

    public void LeaveTicketShop()
    {
        TellTickets();
        battle.battleContinueGUI.Alive()?.CloseTicketShop();
    }

    /// <summary>Makes the party stronger, too. The help of the tutorial does the same for nothing.</summary>
    public IEnumerator ContinueForRedTicket()
    {
        if (IsContinueFree)
        {
            // The lesson is noted before the battle goes on: who leaves in between still continues for nothing.
            battle.Keeper.Keep();
            yield return battle.StartRoutine(nameof(BattleTutorial.startTutorialSendServer), battle.Tutorial.startTutorialSendServer());
            IsContinueFree = false;
            battle.Continuation.Begin(makesStronger: true);
            yield break;
        }
        if (User.getTicket(true) < 1)
        {
            QorBattleContinueGUI.Refuse(QorBattleContinueGUI.TooFewRedTickets);
            yield break;
        }
        yield return Pay(BattleTickets.Payment.RedTickets);
        battle.Continuation.Begin(makesStronger: true);
    }

    public IEnumerator ContinueForContinueTicket()
    {
        if (User.ContinueTicketNum <= 0)
        {
            QorBattleContinueGUI.Refuse(NoContinueTicketText);
            yield break;
        }
        yield return Pay(BattleTickets.Payment.ContinueTickets);
        battle.Continuation.Begin(makesStronger: false);
    }

    public void Leave()
    {
        battle.battleOverGUI.Alive()?.ShowWindow(false);
        battle.dispMask(false);
        if (!Run.IsChaseTreasureShipBattle())
        {
            battle.changeBattleState(BattleState.LoseToWorld);
            return;
        }
        // A lost chase is reported like a victory, because its progress counts.
        battle.Goal.NoteEnemies();
        // These boxes drop only from defeated enemies.
        Run.BattleData.extend_box_drops_ftbd = null;
        battle.NoteWaveWon();
        battle.NoteVictory();
        battle.changeBattleState(BattleState.WinGUI);
    }

    /// <summary>Writes to the snapshot or reads from it.</summary>
    public void Exchange(QorBattleResume.ValuePass pass)
    {
        var free = IsContinueFree ? 1 : 0;
        pass("isContinueFree", ref free);
        IsContinueFree = free == 1;
    }

    void TellTickets() => battle.battleContinueGUI.Alive()?.SetTicketCount(User.getTicket(true), false, true);

    IEnumerator Pay(BattleTickets.Payment payment)
    {
        yield return Wait.Seconds(QorBattleContinueGUI.PayDelay);
        battle.Tickets.ContinueBattle(payment);
        battle.battleContinueGUI.Alive()?.CloseWith(User.getTicket(true));
    }
}
