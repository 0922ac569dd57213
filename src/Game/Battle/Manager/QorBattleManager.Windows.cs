/*
 * Keeps the references to the battle's windows and gives the other parts of the manager short
 * calls to reach them. The calls go through Alive(), so one to a missing window does nothing and a
 * query gets null or false. References are looked up anew at each call, which lets windows such as
 * the roulette and the pause window register and leave while the battle runs. The pause functions
 * pass on to PauseMenu.
 */
namespace Vantoria.Game.Battle.Manager;

// The windows of the battle. Any of them may be missing: a battle runs without a screen too.
public partial class QorBattleManager
{
    public QorBattleShotUIManager? battleShotUIManager;
    public QorBattleGUIBase? battleMenuMaskGUI;
    public QorBattleRouletteGUI? battleRouletteGUI;
    public QorBattlePauseGUI? battlePauseGUI;
    public QorBattleOverGUI? battleOverGUI;
    public QorBattleContinueGUI? battleContinueGUI;

    /// <summary>The menus for landscape and for portrait.</summary>
    public QorBattleMenuGUI? battleMenuGUI_H, battleMenuGUI_V;

    public QorBattleMenuMissionGUI? battleMenuMissionGUI;
    public QorBattleClearGUI? battleClearGUI;
    public QorBattleHpManagerGUI? battleHpManagerGUI;
    public QorBattleStageGUI? battleStageGUI;
    public QorBattleDamageManagerGUI? battleDamageManagerGUI;
    public QorBattleShotLineManagerGUI? battleShotLineManagerGUI;
    public QorBattleMvpBounusGUI? battleMvpBounusGUI_H, battleMvpBounusGUI_V;
    public QorBattleSystemGUI? battleSystemGUI;
    public QorBattleExBossGUI? battleExBossGUI;
    public QorBattleExShipBonusGUI? battleExShipBonusGUI;
    public QorBattleScoreGUI? battleScoreGUI;
    public QorBattleDamageTrialGUI? battleDamageTrialGUI;
    public QorBattlePrincessSkillGUI? battlePrincessSkillGUI;
    public QorBattlePrincessSkillGUIWindow? battlePrincessSkillGUIWindow;
    public QorBattleChatManager? battleChatManager;
    public QorBattleStageCrearTimeGUI? battleStageCrearTimeGUI;
    public QorBattleNpcSkillGUI? battleNpcSkillGUI;
    public QorBattleNpcSkillGUIWindow? battleNpcSkillGUIWindow;

    /// <summary>Make a moment of a great blow.</summary>
    public BlowShow? blowShow;
    public BattlePace? pace;

    /// <summary>The arrow that shows a shot.</summary>
    public SceneObject? arrowObject;

    internal QorBattleScene? battleScene;

    /// <summary>The window is open.</summary>
    internal bool princessSkillWindowFlag, npcSkillWindowFlag;

    /// <summary>The stage counts the time until it is cleared.</summary>
    internal bool drawStageClearTimeFlag;

    internal void setGUIRotation(QorSceneManager.SCREEN_ACPECT screenAspect)
    {
        // VERTICAL gives V; any other aspect gives H.
        var rotation = screenAspect == QorSceneManager.SCREEN_ACPECT.VERTICAL ? QorBattleGUIBase.ScreenRotation.V : QorBattleGUIBase.ScreenRotation.H;
        // Windows outside this list are not told of a rotation, so a new one that has to turn must
        // be added. The H and V variants are both told, whichever is in use.
        ReadOnlySpan<QorBattleGUIBase?> turning =
        [
            battleMenuGUI_H, battleMenuGUI_V, battleMenuMissionGUI, battleClearGUI, battleStageGUI, battleMenuMaskGUI, battleMvpBounusGUI_H,
            battleMvpBounusGUI_V, battleSystemGUI, battleContinueGUI,
        ];
        foreach (var window in turning)
            window.Alive()?.ChangeScreenRotation(rotation);
    }

    public SceneObject? GetArrowObject() => arrowObject;

    public void UpdateArrowPosition()
    {
        // If the arrow, the stage or its player area is missing, the arrow stays where it was.
        if (arrowObject.Alive() is not { } arrow || nowStageScr.Alive()?.playerComaAreaObject.Alive() is not { } area)
            return;
        // In front of everything: the picture is taken from the side.
        var position = area.Transform.Position;
        // X is fixed and Y follows the shooter: an area at Y 2 and an offset of 0.5 put the arrow
        // at 2.5. Without a shooter the offset is 0, which is why activeWave clears nowShotPlayer
        // before it calls this.
        arrow.Transform.Position = new(30, position.Y + (nowShotPlayer.Alive()?.ShotLimeYOffSet ?? 0), position.Z);
    }

    public void SetBattleRouletteGUI(QorBattleRouletteGUI scr) => battleRouletteGUI = scr;

    /// <summary>
    /// Drops the reference without closing or destroying the window; calls made afterwards simply
    /// have no effect.
    /// </summary>
    public void DelBattleRouletteGUI() => battleRouletteGUI = null;

    public void SetBattlePauseGUI(QorBattlePauseGUI scr) => battlePauseGUI = scr;

    public void DelBattlePauseGUI() => battlePauseGUI = null;

    public bool IsPauseMenuOpen() => PauseMenu.IsOpen;

    /// <summary>A menu or the window of a skill is open, and touches are for it.</summary>
    public bool IsRunningOtherProcess() => PauseMenu.IsOpen
        || battlePrincessSkillGUIWindow.Alive()?.IsPrincessSkillWindowOpen() == true
        || battleNpcSkillGUIWindow.Alive()?.IsNpcSkillWindowOpen() == true;

    public void AddPauseButtonInvisibleCount() => PauseMenu.HideButton();

    public void DelPauseButtonInvisibleCount() => PauseMenu.UnhideButton();

    /// <summary>Nothing is left for the player to do in this wave.</summary>
    internal void QuietBattle()
    {
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        ShowArrow(false);
        SetCameraControl(false);
        PauseMenu.Close();
        dispMask(false);
        battleScene.Alive()?.CloseWebView();
        battleSystemGUI.Alive()?.EndBonuses();
    }

    internal void ShowStageGuiInFront()
    {
        battleStageGUI.Alive()?.InvisibleExMessage();
        battleStageGUI.Alive()?.SetPanelZ(true);
        battleStageGUI.Alive()?.StartAnimation(false);
    }

    internal void HideSubWave() => battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(false);

    internal void dispMask(bool sw) => battleMenuMaskGUI.Alive()?.ShowWindow(sw);

    internal void HideBattleTotalDamageManager() => battleDamageManagerGUI.Alive()?.battleTotalDamageManager.Alive()?.Hide();

    /// <summary>
    /// Nothing is stored here, so experience reported while the window is missing is not shown
    /// later.
    /// </summary>
    public void UpdateBattleClearExp(DropItemType type, int count) => battleClearGUI.Alive()?.UpdateExp(type, count);

    public void CreateBattleChatGUI(QorBattleChatGUIData battleChatGUIData) => battleChatManager.Alive()?.CreateBattleChatGUI(battleChatGUIData);

    /// <summary>
    /// Null means that the gauge manager is missing or returned none for this id, so callers must
    /// check the result.
    /// </summary>
    internal QorBattleHpGUI? GetBattleHpGUI(int instanceId) => battleHpManagerGUI.Alive()?.GetBattleHpGUI(instanceId);

    internal void ShowArrow(bool sw) => arrowObject.Alive()?.SetActiveTree(sw);

    /// <summary>
    /// Init comes before the window is shown. startNextWaveState calls this after LineUpSurvivors,
    /// when the members already have their carried-over hit points and the old enemies' gauges are
    /// deleted.
    /// </summary>
    internal void ShowGauges()
    {
        if (battleHpManagerGUI.Alive() is not { } gauges)
            return;
        gauges.Init();
        gauges.ShowWindow(true);
    }
}
