namespace Vantoria.Game.Battle.Manager;

// The pause menu: one window for each way of holding the screen, and the missions beside it.
public partial class QorBattleManager
{
    /// <summary>The next turn waits until the menu is closed.</summary>
    [Passing]
    bool isTurnHeld;

    /// <summary>Under the menu everybody still ends what he does. From then on no time is counted.</summary>
    internal bool IsPaused => pauseMenuOpenFlag && (Choice.IsDue || isTurnHeld);

    bool IsHowToPlayOpen => battleMenuGUI_H.Alive()?.HowToPlayOpenFlag == true || battleMenuGUI_V.Alive()?.HowToPlayOpenFlag == true;

    /// <summary>The pause menu answers neither after the battle nor under its help page.</summary>
    bool IsMenuReady => battleState != BattleState.None && !IsHowToPlayOpen;

    /// <summary>
    /// Under the open menu the last enemies may fall, or the last of the party where only the result counts. Then the battle can be neither left nor
    /// begun anew: both lead on to the victory.
    /// </summary>
    bool IsWonUnderMenu => battleState == BattleState.Win || battleState == BattleState.Battle
        && (CheckWinGeneral() && BattleRecord.CheckWaveClear(nowWaveIndex)
            || StateWithoutShooter == BattleState.Win && !playerUnits.Exists(unit => unit.Alive()?.IsRunning() == true));

    /// <summary>Called every frame.</summary>
    void dispPauseMenu(bool sw)
    {
        if (battlePauseGUI.Alive() is not { } button)
            return;
        var isFree = sw && !CheckTutorial() && !princessSkillWindowFlag && !npcSkillWindowFlag && pauseButtonInvisibleCount <= 0
            && !IsShown(battleOverGUI) && !IsShown(battleContinueGUI) && !IsShown(battleMenuGUI_H) && !IsShown(battleMenuGUI_V)
            && !IsShown(battleMenuMissionGUI) && !IsShown(battleClearGUI) && !IsShown(battleExBossGUI) && !IsShown(battleExShipBonusGUI)
            && battleState is not (BattleState.ScoreGUI or BattleState.DamageTrialGUI) && battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() != true;
        // Under the open menu it stays as it is.
        if (isFree || !pauseMenuOpenFlag)
            button.ShowWindow(isFree);

        static bool IsShown(QorBattleGUIBase? window) => window.Alive()?.isShow == true;
    }

    /// <summary>Recalculates the members' bonuses for the party.</summary>
    public void ReCreateNPCBuffList(bool isCloseMenu)
    {
        if (isCloseMenu && battleMenuGUI_H.Alive() is { } open)
        {
            if (open.FrontierBonusPopup.Alive() is { isShowPopup: true } bonuses)
                bonuses.ClosePopup();
            NortifyMenuButton(BattleMenu.MenuResume, 0);
        }
        (BattleRecord.NpcBuffs ??= []).Clear();
        (BattleRecord.PauseNpcBuffs ??= []).Clear();
        ApplyNpcBuff();
        battleMenuGUI_H.Alive()?.ReCreateNPCBuffList();
        battleMenuGUI_V.Alive()?.ReCreateNPCBuffList();
    }

    void OpenPauseMenu()
    {
        battleMenuGUI_H.Alive()?.ShowWindow(true);
        battleMenuGUI_V.Alive()?.ShowWindow(true);
        if (battleMenuMissionGUI.Alive() is { } missions)
        {
            var record = BattleRecord;
            missions.SetMissionClear(nowStageID, nowStageLv);
            missions.SetBattleInfo(nowStageID, nowWaveIndex, record.GetToldWaveCount(nowWaveIndex), record.GetStageCoinBuff(),
                record.GetStageDropBuff());
            if (HasMissions)
                missions.ShowWindow(true);
            missions.UpdateAttributePanelTween(true);
        }
        dispMask(true);
        pauseMenuOpenFlag = true;
        Choice.IsFree = false;
        battleStageGUI.Alive()?.SetActive(false);
    }

    void ClosePauseMenu()
    {
        HideMenus();
        battleMenuMissionGUI.Alive()?.UpdateAttributePanelTween(false);
        pauseMenuOpenFlag = false;
    }

    void ResumeFromMenu()
    {
        ClosePauseMenu();
        dispMask(false);
        Choice.IsFree = true;
        battleStageGUI.Alive()?.SetActive(true);
    }

    void RetryFromMenu()
    {
        ClosePauseMenu();
        if (battleRouletteGUI.Alive() is { isDrawCharacteristic: true } roulette)
            roulette.CloseMemberCharacteristicGraph();
        RetryBattle();
    }

    void GiveUpFromMenu()
    {
        HideMenus();
        pauseMenuOpenFlag = false;
        NoteDefeat();
        KeepHuntResult();
        EndBattle();
    }

    void OpenHowToPlay()
    {
        battleMenuGUI_H.Alive()?.OpenHowToPlay();
        battleMenuGUI_V.Alive()?.OpenHowToPlay();
    }

    void CloseHowToPlay()
    {
        battleMenuGUI_H.Alive()?.CloseHowToPlay();
        battleMenuGUI_V.Alive()?.CloseHowToPlay();
    }

    void HideMenus()
    {
        battleMenuGUI_H.Alive()?.ShowWindow(false);
        battleMenuGUI_V.Alive()?.ShowWindow(false);
        battleMenuMissionGUI.Alive()?.ShowWindow(false);
    }
}
