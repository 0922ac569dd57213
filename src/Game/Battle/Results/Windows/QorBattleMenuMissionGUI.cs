namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Shows the stage, its bonus and the missions: beside the pause menu, and by itself when the first wave begins.</summary>
public partial class QorBattleMenuMissionGUI : QorBattleGUIBase
{
    const int WaveText = 4000136, CoinBonusText = 2002076, DropBonusText = 2002077, NoTimeText = 2005027;

    /// <summary>Seconds until the panel has left the middle of the screen.</summary>
    const float LeavingTime = 0.5f;

    public Label? stageLabel, waveLabel, stageBuffLabel;
    public Label? MissionLabel1, MissionLabel2, MissionLabel3;
    public Sprite? MissionSprite1, MissionSprite2, MissionSprite3;
    public string enableSpriteName = MissionText.LitStar, disableSpriteName = MissionText.UnlitStar;

    /// <summary>Seconds in which the wave and the bonus take turns.</summary>
    public float switchTime = 2;

    /// <summary>Layout of the pause menu, whose positions are adjusted for both aspects.</summary>
    public QorScreenRotationStretch? battlePauseMenuRoot;

    /// <summary>Positions to which the panel returns from the middle of the screen.</summary>
    public Vector3 savepositionH, savepositionV;

    public Vector3 NormalMissionPosition = new(-140, 0, 0), AttributeMissionPosition = new(-230, 0, 0);
    public SceneObject? AttributePanel, ElementHikariPanel;
    public PositionTween? AttributePanelTween;
    public SceneObject? BGNA, MissionObject1, MissionObject2, MissionObject3;

    /// <summary>The card's paper, with its height by the number of rows on it.</summary>
    public Transform? Paper;
    public float[] PaperHeights = [];

    /// <summary>The battle has the mission to take little damage.</summary>
    internal bool isMissionLowDamageClear;

    float SwitchTimeCount;
    bool StageBuffFlag, DrawStageBuffLabel;

    static QorBattleManager Battle => QorBattleManager.Instance;

    /// <summary>An interrupted battle is taken up without its time, so nobody can still win in time.</summary>
    static bool HasLostItsClock => Battle.Alive()?.battleStageCrearTimeGUI.Alive()?.GetDisabledClearTimeFlag() == true;

    public void SetMissionClear(int stageid, int stagelv)
    {
        var record = Run.BattleData;
        for (var i = 0; i < QorBattleData2.MissionMax; i++)
        {
            var id = record.missions?[i] ?? 0;
            if (id < 1)
                continue;
            var isMet = record.oldCompleteMissions?[i] > 0;
            var text = MissionText.Of(id, record.missionValues?[i] ?? 0);
            MissionRow(i).Label.Alive()?.Text = id == (int)Mission.ClearTime && !isMet && HasLostItsClock ? $"{text}\n{Tables.GetText(NoTimeText)}" : text;
            if (id == (int)Mission.LowDamageClear && Battle is { } battle && !record.CheckExWave(battle.nowWaveIndex))
                ShowDamageStock(battle.battleStageGUI);
            SetMissionClear(i + 1, isMet);
        }
        var hasMissions = Run.SelectBattleType is not (BattleType.FrontierStage or BattleType.FrontierOneTime);
        BGNA.Alive()?.SetActiveTree(hasMissions);
        var rows = 0;
        for (var i = 0; i < QorBattleData2.MissionMax; i++)
        {
            var isShown = hasMissions || ShowKickBonus(i, stageid * 100 + stagelv);
            Row(i).Alive()?.SetActiveTree(isShown);
            rows += isShown ? 1 : 0;
        }
        if (Paper.Alive() is { } paper)
        {
            var height = PaperHeights[rows];
            (paper.LocalScale, paper.LocalPosition) = (paper.LocalScale with { Y = height }, paper.LocalPosition with { Y = -height / 2 });
        }
    }

    /// <param name="no">From 1.</param>
    public void SetMissionClear(int no, bool sw) => MissionRow(no - 1).Star.Alive()?.SpriteName = sw ? enableSpriteName : disableSpriteName;

    public void SetBattleInfo(int stageId, int nowWave, int maxWave, int stageCoinBuff, int stageDropBuff)
    {
        if (stageLabel.Alive() is not { } stage || waveLabel.Alive() is not { } wave || stageBuffLabel.Alive() == null
            || !Tables.ContainsId("stagedatas", stageId))
            return;
        stage.Text = Rules.StageName(stageId);
        wave.Text = MissionText.Put(Tables.GetText(WaveText), $"{Math.Min(nowWave + 1, maxWave)}/{maxWave}");
        SetStageBuffInfo(stageCoinBuff, stageDropBuff);
    }

    void SetStageBuffInfo(int coin, int drop)
    {
        stageBuffLabel.Alive()?.Text = coin > 1 ? MissionText.Put(Tables.GetText(CoinBonusText), coin)
            : drop >= 2 ? Tables.GetText(DropBonusText) : "";
        StageBuffFlag = coin > 1 || drop >= 2;
        SwitchTimeCount = switchTime;
        ShowBonus(false);
    }

    public void UpdateAttributePanelTween(bool state)
    {
        if (Battle is not { } battle)
            return;
        var (hasElements, hasLight) = (battle.IsAttributeBattle(), battle.IsNewAttributeBattle());
        if (!hasElements && !hasLight)
            return;
        // Without missions nothing else has put it beside the menu.
        if (state)
            SetContinueTimePosition();
        AttributePanel.Alive()?.SetActiveTree(!hasLight);
        ElementHikariPanel.Alive()?.SetActiveTree(hasLight);
        AttributePanelTween.Alive()?.Play(state);
    }

    public void ShowToCenterPosition(bool flag)
    {
        ShowWindow(flag);
        if (!flag)
        {
            CallLater(nameof(ResetCenterPosition), LeavingTime);
            return;
        }
        ChoosePlace();
        if (battlePauseMenuRoot.Alive() is { } root)
            root.Transform.LocalPosition = root.positionH = root.positionV = Vector3.Zero;
    }

    public void SetContinueTimePosition()
    {
        ChoosePlace();
        ResetCenterPosition();
    }

    public override void ChangeScreenRotation(ScreenRotation sr)
    {
        base.ChangeScreenRotation(sr);
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    void ResetCenterPosition()
    {
        if (battlePauseMenuRoot.Alive() is not { } root)
            return;
        (root.positionH, root.positionV) = (savepositionH, savepositionV);
        root.Transform.LocalPosition = QorSceneManager.IsUpright ? savepositionV : savepositionH;
    }

    protected override void StartStep() => Battle?.battleMenuMissionGUI = this;

    protected override void DestructionStep()
    {
        if (Battle?.battleMenuMissionGUI == this)
            Battle.battleMenuMissionGUI = null;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (!isShow || !StageBuffFlag)
            return;
        SwitchTimeCount -= Time.Frame;
        if (SwitchTimeCount >= 0)
            return;
        SwitchTimeCount = switchTime;
        ShowBonus(!DrawStageBuffLabel);
    }

    (Label? Label, Sprite? Star) MissionRow(int i) => i switch
    {
        0 => (MissionLabel1, MissionSprite1),
        1 => (MissionLabel2, MissionSprite2),
        _ => (MissionLabel3, MissionSprite3),
    };

    SceneObject? Row(int i) => i switch
    {
        0 => MissionObject1,
        1 => MissionObject2,
        _ => MissionObject3,
    };

    /// <summary>The frontier has no missions. Its stages show the bonus for a victory in few kicks instead.</summary>
    /// <returns>False without a bonus.</returns>
    bool ShowKickBonus(int i, int rating)
    {
        const int kickBonusText = 2003043;
        // Nobody wins several waves with one kick: the list begins where a bonus can be earned.
        var (kicks, bonus) = Enumerable.Range(1, QorBattleData2.FrontierBonusNum).Select(kicks => (kicks, BonusFor(kicks)))
            .Where(one => one.Item2 > 0).ElementAtOrDefault(i);
        MissionRow(i).Label.Alive()?.Text = Tables.GetText(kickBonusText).Replace("%d0", $"{kicks}").Replace("%d1", $"{bonus}");
        // Lit as long as it can be earned.
        SetMissionClear(i + 1, Battle.Alive()?.battleStageGUI.Alive() is not { } counters || kicks >= counters.nowKickCount);
        return bonus > 0;

        int BonusFor(int kicks) => Tables.GetIntFromLabel("mst_frontier_stagedatas", rating, $"puzzle_bonus_{kicks}");
    }

    /// <summary>Shows on the battle's screen how much of its hit points the party has lost.</summary>
    void ShowDamageStock(QorBattleStageGUI? stage)
    {
        isMissionLowDamageClear = true;
        stage.Alive()?.ShowDamgeStockLabel(true);
    }

    void ShowBonus(bool sw)
    {
        DrawStageBuffLabel = sw;
        waveLabel.Alive()?.Object.SetActive(!sw);
        stageBuffLabel.Alive()?.Object.SetActive(sw);
    }

    void ChoosePlace() =>
        savepositionH = QorBattleManager.HasAttributes ? AttributeMissionPosition : NormalMissionPosition;
}
