using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The pause menu with the missions beside it, and the button that opens it. It has one window for each way of holding the screen.</summary>
internal sealed class PauseMenu(QorBattleManager battle)
{
    /// <summary>The next turn waits until the menu is closed.</summary>
    [Passing]
    bool isTurnHeld;

    /// <summary>How many have something to show where the button is.</summary>
    int hiding;

    public bool IsOpen { get; set; }

    /// <summary>This part of the battle can be paused.</summary>
    public bool IsOffered { get; set; }

    /// <summary>From the new wave's arrival to its first turn the button stays as it is.</summary>
    public bool IsButtonKept { get; set; }

    /// <summary>Under the menu everybody still ends what he does. From then on no time is counted.</summary>
    public bool IsPaused => IsOpen && (battle.Choice.IsDue || isTurnHeld);

    /// <summary>The menu answers neither after the battle nor under its help page.</summary>
    public bool IsReady => battle.battleState != BattleState.None
        && battle.battleMenuGUI_H.Alive()?.HowToPlayOpenFlag != true && battle.battleMenuGUI_V.Alive()?.HowToPlayOpenFlag != true;

    /// <summary>
    /// Under the open menu the last enemies may fall, or the last of the party where only the result counts. Then the battle can be neither left nor
    /// begun anew: both lead on to the victory.
    /// </summary>
    public bool IsWonBelow => battle.battleState == BattleState.Win || battle.battleState == BattleState.Battle
        && (battle.Goal.IsReached && Run.BattleData.CheckWaveClear(battle.nowWaveIndex)
            || battle.Goal.StateWithoutShooter == BattleState.Win && !battle.Field.Party.Exists(unit => unit.Alive()?.IsRunning() == true));

    /// <summary>The list of bonuses lies over the menu.</summary>
    public bool ShowsBonuses => battle.battleMenuGUI_H.Alive()?.ShowsBonuses == true || battle.battleMenuGUI_V.Alive()?.ShowsBonuses == true;

    /// <summary>Asked before each turn, until it may begin.</summary>
    public bool HoldsTurn() => isTurnHeld = IsOpen;

    /// <summary>The turn that was held will never begin.</summary>
    public void ForgetTurn() => isTurnHeld = false;

    public void HideButton() => hiding++;

    /// <summary>The next wave may have shown the button again, before those of the last one were gone.</summary>
    public void UnhideButton() => hiding = Math.Max(hiding - 1, 0);

    /// <summary>Whoever still hides the button belongs to what is over.</summary>
    public void FreeButton() => hiding = 0;

    public void Forget()
    {
        IsOpen = false;
        FreeButton();
    }

    /// <summary>Offers the menu, or no longer, before the next frame does.</summary>
    public void Offer(bool sw)
    {
        // Whoever is kicked may have won before the princess is back in her place. After a defeat she gets up before the new party is there.
        var isOver = battle.battleState is BattleState.None or BattleState.Win or BattleState.WinGUI or BattleState.NextWave;
        if (sw && isOver || battle.battlePauseGUI.Alive() is not { } button)
            return;
        IsOffered = sw;
        button.ShowWindow(sw);
    }

    /// <summary>Called every frame.</summary>
    public void UpdateButton()
    {
        if (IsButtonKept || battle.battlePauseGUI.Alive() is not { } button)
            return;
        var isFree = IsOffered && hiding <= 0 && !battle.CheckTutorial() && !battle.princessSkillWindowFlag && !battle.npcSkillWindowFlag
            && !IsShown(battle.battleOverGUI) && !IsShown(battle.battleContinueGUI) && !IsShown(battle.battleMenuGUI_H)
            && !IsShown(battle.battleMenuGUI_V) && !IsShown(battle.battleMenuMissionGUI) && !IsShown(battle.battleClearGUI)
            && !IsShown(battle.battleExBossGUI) && !IsShown(battle.battleExShipBonusGUI)
            && battle.battleState is not (BattleState.ScoreGUI or BattleState.DamageTrialGUI)
            && battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() != true;
        // Under the open menu it stays as it is.
        if (isFree || !IsOpen)
            button.ShowWindow(isFree);

        static bool IsShown(QorBattleGUIBase? window) => window.Alive()?.isShow == true;
    }

    public void Open()
    {
        battle.battleMenuGUI_H.Alive()?.ShowWindow(true);
        battle.battleMenuGUI_V.Alive()?.ShowWindow(true);
        if (battle.battleMenuMissionGUI.Alive() is { } missions)
        {
            var (record, wave) = (Run.BattleData, battle.nowWaveIndex);
            missions.SetMissionClear(battle.nowStageID, battle.nowStageLv);
            missions.SetBattleInfo(battle.nowStageID, wave, record.GetToldWaveCount(wave), record.GetStageCoinBuff(), record.GetStageDropBuff());
            if (StageMissions.AreShown)
                missions.ShowWindow(true);
            missions.UpdateAttributePanelTween(true);
        }
        battle.dispMask(true);
        IsOpen = true;
        battle.Choice.IsFree = false;
        battle.battleStageGUI.Alive()?.SetActive(false);
    }

    /// <summary>Takes the windows away; the battle below stays covered.</summary>
    public void Close()
    {
        battle.battleMenuGUI_H.Alive()?.ShowWindow(false);
        battle.battleMenuGUI_V.Alive()?.ShowWindow(false);
        battle.battleMenuMissionGUI.Alive()?.ShowWindow(false);
        IsOpen = false;
    }

    public void Resume()
    {
        Close();
        battle.battleMenuMissionGUI.Alive()?.UpdateAttributePanelTween(false);
        battle.dispMask(false);
        battle.Choice.IsFree = true;
        battle.battleStageGUI.Alive()?.SetActive(true);
    }

    public void Retry()
    {
        Close();
        battle.battleMenuMissionGUI.Alive()?.UpdateAttributePanelTween(false);
        if (battle.battleRouletteGUI.Alive() is { isDrawCharacteristic: true } roulette)
            roulette.CloseMemberCharacteristicGraph();
        battle.Exit.Retry();
    }

    public void GiveUp()
    {
        Close();
        battle.NoteDefeat();
        QorBattleManager.KeepHuntResult();
        battle.Exit.Leave();
    }

    /// <summary>In the window that is seen now.</summary>
    public void ShowBonuses()
    {
        battle.battleMenuGUI_H.Alive()?.ShowBonuses();
        battle.battleMenuGUI_V.Alive()?.ShowBonuses();
    }

    public void OpenHelp()
    {
        battle.battleMenuGUI_H.Alive()?.OpenHowToPlay();
        battle.battleMenuGUI_V.Alive()?.OpenHowToPlay();
    }

    public void CloseHelp()
    {
        battle.battleMenuGUI_H.Alive()?.CloseHowToPlay();
        battle.battleMenuGUI_V.Alive()?.CloseHowToPlay();
    }
}
