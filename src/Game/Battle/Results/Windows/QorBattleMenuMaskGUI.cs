namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Dims the battle behind the pause menu; a tap on it resumes the battle.</summary>
public partial class QorBattleMenuMaskGUI : QorBattleGUIBase
{
    const float TapPause = 0.3f;

    /// <summary>Seconds and screen pixels within which a press is a tap.</summary>
    public float tapApprovalTime = 0.5f, tapApprovalDistance = 40;

    /// <summary>A tap has just been taken.</summary>
    bool WaitTapMask;

    Vector2 pressPosition;
    float pressTime;

    static QorBattleManager Battle => QorBattleManager.Instance;

    /// <summary>Heard when a press on the mask begins.</summary>
    public void SceneTap() => (pressPosition, pressTime) = (Input.Pointer, Time.Now);

    /// <summary>Heard when the press was a click.</summary>
    public void TapMaskScreen()
    {
        var isTap = Time.Now - pressTime < tapApprovalTime && Vector2.Distance(Input.Pointer, pressPosition) < tapApprovalDistance;
        if (!isTap || WaitTapMask || Battle is not { } battle
            || battle.battleState is QorBattleManager.BattleState.Lose or QorBattleManager.BattleState.WinGUI
                or QorBattleManager.BattleState.ScoreGUI or QorBattleManager.BattleState.DamageTrialGUI)
        {
            return;
        }
        if (battle.battlePrincessSkillGUIWindow.Alive() is { } dress && dress.IsPrincessSkillWindowOpen())
        {
            dress.Close();
            return;
        }
        if (battle.battleNpcSkillGUIWindow.Alive() is { } member && member.IsNpcSkillWindowOpen())
        {
            member.Close();
            return;
        }
        if (battle.battleMenuGUI_H.Alive()?.CloseBonuses() == true || battle.battleMenuGUI_V.Alive()?.CloseBonuses() == true)
            return;
        WaitTapMask = true;
        battle.NortifyMenuButton(BattleMenu.MenuResume, 0);
        CallLater(nameof(EndWaitTapMask), TapPause);
    }

    void EndWaitTapMask() => WaitTapMask = false;

    protected override void StartStep() => Battle?.battleMenuMaskGUI = this;

    protected override void DestructionStep()
    {
        if (Battle?.battleMenuMaskGUI == this)
            Battle.battleMenuMaskGUI = null;
    }
}
