/*
 * Offers the pause button and the back key as two ways to send BattleMenu.Pause. The object
 * registers with the battle when it starts and listens for the back key only while it is enabled.
 * Both ways hold back while the battle runs another process; the back key checks more, since it
 * can be pressed while other windows are open.
 */
namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>The pause button.</summary>
public partial class QorBattlePauseGUI : QorBattleGUIBase
{
    /// <summary>Help pages; while one is open, they handle the back key.</summary>
    public QorOtherHowToPlay? OtherHowToPlay_H, OtherHowToPlay_V;

    static QorBattleManager Battle => QorBattleManager.Instance;

    public override void ShowWindow(bool sw)
    {
        // Hiding works at any time, but showing is ignored during another process. Without a
        // battle the result is null, not true, so the window may show.
        if (!sw || Battle?.IsRunningOtherProcess() != true)
            base.ShowWindow(sw);
    }

    public void TapPauseButton()
    {
        if (Battle?.IsRunningOtherProcess() != true)
            pushButton(BattleMenu.Pause, 0);
    }

    /// <summary>Disables the pause button until the first tutorial is finished.</summary>
    public void TutorialsSet()
    {
        // Only a definite false goes on: without a battle the result is null and the button stays
        // as it is.
        if (Battle?.CheckForceTutorialFinish() != false)
            return;
        if (myPanels is [{ } panel, ..])
            panel.Enabled = false;
        foreach (var area in myMenuColliders ?? [])
            area.Alive()?.Enabled = false;
    }

    protected override void StartStep() => Battle?.SetBattlePauseGUI(this);

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void DestructionStep()
    {
        // Another pause button may have registered since, and that one must stay.
        if (Battle?.battlePauseGUI == this)
            Battle.DelBattlePauseGUI();
    }

    void TapBackButton()
    {
        if (!isShow || OtherHowToPlay_H.Alive() is { InfoType: not 0 } || OtherHowToPlay_V.Alive() is { InfoType: not 0 }
            || !BattleMenus.AreFree(Battle) || Battle.IsRunningOtherProcess() || Battle.battleState == QorBattleManager.BattleState.DamageTrialGUI
            || BattleMenus.IsMaskOpen)
        {
            return;
        }
        BattleMenus.PlaySe(ButtonSounds.Yes);
        pushButton(BattleMenu.Pause, 0);
    }
}
