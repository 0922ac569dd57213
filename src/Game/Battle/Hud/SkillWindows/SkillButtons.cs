using System.Collections;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Buttons of skills at the edge of the screen, there while the party waits for a kick.</summary>
public abstract class SkillButtons : QorBattleGUIBase
{
    public Tweener? panelTween;

    /// <summary>Seconds until the buttons appear, so that flying objects arrive before.</summary>
    public float openWaitTime = 0.5f;

    /// <summary>Asked to open; it may still wait.</summary>
    internal bool openFlag;

    internal bool isOperation;

    private protected static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <remarks>Not below the card with the missions: the window would open under it, by the tap that was meant for "Set out!".</remarks>
    private protected bool TakesTouch => Battle is { battleMenuMissionGUI: var card } battle && card.Alive()?.isShow != true
        && CheckSkillExec() && battle.IsSpecialDialogOpen()
        && battle.battleNpcSkillGUIWindow.Alive()?.IsSkillPlay() != true && battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() != true;

    public void Open()
    {
        if (openFlag || !CheckSkillExec())
            return;
        openFlag = true;
        if (QorSkillPoolManager.Instance.Alive()?.CheckExistBulletObject() == true)
            StartRoutine(nameof(WaitAndOpen), WaitAndOpen(openWaitTime));
        else
            Appear();
    }

    public void Close()
    {
        if (!openFlag)
            return;
        StopRoutine(nameof(WaitAndOpen));
        openFlag = isOperation = false;
        panelTween.Alive()?.Play(false);
    }

    private protected abstract bool CheckSkillExec();

    private protected virtual void Appear()
    {
        panelTween.Alive()?.Play();
        isOperation = true;
    }

    IEnumerator WaitAndOpen(float wait)
    {
        var end = Time.Now + wait;
        do
            yield return Wait.FrameEnd;
        while (Time.Now < end && QorSkillPoolManager.Instance.Alive()?.CheckExistBulletObject() == true);
        if (CheckSkillExec())
            Appear();
    }
}
