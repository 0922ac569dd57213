using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// From the last blow to the result: <see cref="WaveGoal"/> has seen that all waves are won; here the victory is noted, the last skills end, the battle is
/// kept, and the party rejoices until its <see cref="Windows"/> come, or an extra wave. Whoever doesn't want to wait for that touches. From the last window
/// <see cref="BattleExit"/> leads to the screen with the treasures, whose end tells the server.
/// </summary>
internal sealed class Victory(QorBattleManager battle)
{
    /// <summary>Longest wait for a second attack, in seconds.</summary>
    const float LongestSecondAttack = 1.5f;

    /// <summary>Real seconds after the last blow in which a touch was still meant for the shot.</summary>
    const float LastBlowTime = 0.6f;

    /// <summary>Seconds in which thieves reach the loot, and in which they are gone with it.</summary>
    const float ToLoot = 1.2f, WithLoot = 1.9f;

    /// <summary>Seconds in which the fanfare only rings on. Music needs about as many to begin.</summary>
    const float FanfareEnd = 2.4f;

    /// <summary>Camera position on the escaping thieves, for a win that broke the stage's own rule.</summary>
    /// <remarks>Counted from the middle of the wave, like the places to which they run.</remarks>
    static readonly Vector3 escapeView = new(0, 4.7f, 0);

    static readonly Vector3[] escapePlaces = [new(2, 2.2f, 4), new(-1, 2.2f, 1), new(0, 2.2f, -2), new(0, 2.2f, -5)];

    readonly BattleField field = battle.Field;
    readonly VictoryRun run = new(battle);

    /// <summary>A touch has asked for the windows: the party rejoices behind them.</summary>
    bool isResultAsked;

    /// <summary>In real time, because the last blow is seen slowly.</summary>
    float wonAt;

    /// <summary>Number of its sound.</summary>
    int fanfare;

    public VictoryWindows Windows { get; } = new(battle);

    /// <summary>Whether the victory counts: some stages have an additional rule, which may be broken though all enemies are beaten.</summary>
    public bool Counts => !battle.IsBattleWaveType(BattleWaveType.Lupin) || Run.BattleData.CheckSpecialRuleVictory();

    public bool IsFanfareHeard => QorSoundManager2.Instance?.getAudioSource(fanfare) is { Playing: true, Clip: { } clip } source
        && source.Time < clip.Length - FanfareEnd;

    public IEnumerator PlayVictory()
    {
        Record();
        while (battle.PauseMenu.IsOpen)
            yield return null;

        var camera = battle.battleCameraScr;
        camera.NotifyWinState();
        battle.QuietBattle();
        battle.battleStageGUI.Alive()?.SetActive(true);
        yield return WaitForAllSkills();
        battle.Keeper.Keep();
        battle.ShowStageGuiInFront();
        battle.battleHpManagerGUI.Alive()?.ShowAll(false);
        battle.HideSubWave();
        QorSoundManager2.Instance.Alive()?.StopBgm(BattleMusic.FadeTime);
        Rejoice(isOnTheWay: false);
        if (field.Stage.Alive() is { winWaitTime: > 0.01f } stage)
            yield return UntilAsked(stage.winWaitTime);
        yield return UntilAsked(0.1f);
        fanfare = QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_Winsound", battle.winSoundVolume, 1) ?? 0;
        yield return UntilAsked(battle.playerWinCameraStartTime);

        foreach (var item in field.Items.ToArray())
            item.Alive()?.DestroyWithScaleAnimation(0.5f);
        var isTrulyWon = Counts;
        if (!isTrulyWon)
            yield return ShowEscape();
        camera.SetAutoCameraToPrincess(0.3f, 4.5f, false);
        battle.HideBattleTotalDamageManager();
        yield return UntilAsked(battle.playerWinCameraWaitTime);

        battle.StartRoutine(nameof(VictoryRun.RunToPrincess), run.RunToPrincess());
        if (isTrulyWon)
            TellSpecialWin();
        while (!run.IsOver && !isResultAsked)
            yield return null;
        battle.battleStageGUI.Alive()?.InvisibleExMessage();
        GoOn();
    }

    /// <summary>Brings the windows sooner.</summary>
    public void Touch()
    {
        if (run.TryEnd() || Time.RealNow < wonAt + LastBlowTime)
            return;
        isResultAsked = true;
        battle.pace.Alive()?.GoOn();
    }

    /// <param name="isOnTheWay">Between two waves: only a short joy.</param>
    public void Rejoice(bool isOnTheWay)
    {
        if (isOnTheWay || Counts)
        {
            field.Princess.Alive()?.GoWinSkill();
            foreach (var entry in field.Party.ToArray())
            {
                if (entry.Alive()?.IsRunning() != true)
                    continue;
                entry.SetNowMode(CharaMode.Win);
                if (isOnTheWay && entry is QorPlayerBattleController2 { runNextWaveWinSkill: false })
                    continue;
                entry.GoWinSkill();
                if (entry is QorPlayerBattleController2 master)
                    master.GetMyPet()?.GoWinSkill();
            }
        }
        foreach (var supporter in field.Supporters.ToArray())
        {
            if (supporter.Alive()?.IsRunning() != true)
                continue;
            // A thief who had the best of it is glad over the loot.
            if (!battle.IsThief(supporter))
            {
                supporter.SetNowMode(CharaMode.Win);
                supporter.GoWinSkill();
            }
            else if (isOnTheWay)
            {
                supporter.SetNowMode(CharaMode.Lose);
                supporter.GoLoseSkill();
            }
        }
    }

    /// <summary>Notes the victory and tells the party of it, before anything is shown.</summary>
    void Record()
    {
        if (battle.drawStageClearTimeFlag && battle.battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            Run.SelectStageClearTime = clearTime.GetTimeCount();
            QorBattleResume.Instance.Alive()?.SetFloat("StageClearTime", Run.SelectStageClearTime);
            clearTime.StopMeasurement();
        }
        run.Begin();
        isResultAsked = false;
        wonAt = Time.RealNow;
        battle.Tutorial.endTutorial();
        if (battle.IsBattleWaveType(BattleWaveType.Lupin))
        {
            foreach (var unit in field.Supporters)
                unit.Alive()?.SetDisplay(true, true);
        }
        battle.NoteVictory();
        DefeatsInRow.Win(Run.SelectStageID);
        foreach (var unit in field.Party)
            battle.Watch.RemoveMarks(unit.Alive()?.mySkillManager);
        field.TellParty(unit => unit.NotifyBattleWin());
    }

    IEnumerator UntilAsked(float longest)
    {
        for (var end = Time.Now + longest; Time.Now < end && !isResultAsked;)
            yield return null;
    }

    IEnumerator WaitForAllSkills()
    {
        // The last of the Hush only bursts, and does so behind the windows, too.
        for (var bursts = SkillsOf(field.Enemies); !isResultAsked && bursts.MoveNext();)
            yield return null;
        yield return null;
        yield return UntilAsked(battle.playerWinIntervalTime);
        yield return battle.StartRoutine(nameof(IntervalsOf), IntervalsOf(field.Party));
        yield return battle.StartRoutine(nameof(SkillFinishesOf), SkillFinishesOf(field.Party));

        var limit = Time.Now + LongestSecondAttack;
        foreach (var unit in field.Party.ToArray())
        {
            while (unit.Alive()?.Is2ndAttackEnd() == false && Time.Now < limit)
                yield return null;
        }
        if (!Run.IsAnniv17Gauge || battle.battleStageGUI.Alive()?.IsFinishDisplayAnniv17Box != true)
            yield break;
        while (battle.battleStageGUI.Alive()?.IsFinishDisplayAnniv17Box == true)
            yield return null;
        yield return Wait.Seconds(1.5f);
    }

    /// <summary>The thieves take what lies there and leave with it.</summary>
    IEnumerator ShowEscape()
    {
        const int escapeText = 4000344;
        battle.Hints.TellNow(escapeText);
        var middle = field.Stage.Alive()?.Transform.Position ?? default;
        battle.battleCameraScr.SetAutoCameraToPosition(middle + escapeView, 9, 0.3f);
        yield return Wait.Seconds(0.5f);
        // Thieves beyond the number of places stay where they are.
        for (var i = 0; i < Math.Min(field.Supporters.Count, escapePlaces.Length); i++)
        {
            if (field.Supporters[i].Alive() is QorSupporterBattleController2 thief)
                thief.MoveAndWinSkill(middle + escapePlaces[i], ToLoot);
        }
        yield return Wait.Seconds(ToLoot + WithLoot);
    }

    void TellSpecialWin()
    {
        var text = field.MemberOf((int)Job.Patissier) is not null ? battle.patissierWinMessageID
            : field.MemberOf((int)Job.VadirolSakura) is not null ? battle.vadirolSakuraWinMessageID : 0;
        if (text != 0)
            battle.battleStageGUI.Alive()?.VisibleExMessage(text);
    }

    /// <summary>To the windows, or to another wave that the player may decline.</summary>
    void GoOn()
    {
        var isShipLeft = QorBattleManager.IsTreasureShip && !battle.Goal.IsShipEmpty;
        var isPaidNext = !isShipLeft && Run.BattleData.CheckNextWaveIsPay(battle.nowWaveIndex);
        if (!isPaidNext && !Run.BattleData.CheckNextWaveIsEx(battle.nowWaveIndex))
        {
            battle.changeBattleState(BattleState.WinGUI);
            return;
        }
        if (!isPaidNext)
        {
            if (battle.drawStageClearTimeFlag)
                battle.battleStageCrearTimeGUI.Alive()?.ShowWindow(false);
            if (battle.battleMenuMissionGUI.Alive()?.isMissionLowDamageClear == true)
                battle.battleStageGUI.Alive()?.ShowDamgeStockLabel(false);
        }
        battle.Music.Forget();
        battle.StopRoutine(nameof(VictoryRun.RunToPrincess));
        battle.changeBattleState(BattleState.NextWave);
    }
}
