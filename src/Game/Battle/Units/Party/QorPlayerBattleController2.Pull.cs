/*
 * Routes touches to this unit according to nowMode. While enabled, the unit listens to
 * QorInputManager's events: a touch down in Set tries to begin a pull, and one in Shot goes to
 * TapInFlight. Later moves, lifts and cancels reach the PullBack object only while IsPullOpen
 * holds, and the getters for the shot read their values from that same object.
 */
namespace Vantoria.Game.Battle.Units.Party;

// The player's finger, as far as it concerns this unit.
public partial class QorPlayerBattleController2
{
    internal PullBack Pull => field ??= new(this);

    /// <summary>The pull as it stands: from where the unit is pulled to where it stood.</summary>
    public Vector3 GetShotVector() => Pull.Way;

    public Vector3 GetAimVector() => Pull.Aim;

    /// <summary>Length of the pull, from 0 to 1.</summary>
    public float GetPullRatio() => Pull.Ratio;

    public void SetTutorialShootVector(Vector3 v, float len) => Pull.Teach(v, len);

    public void SetPlayerComaTransform(Transform? node) => playerComaTransform = node;

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent += inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent += inputTouchCancelEvent;
    }

    /// <summary>
    /// Must mirror EnableStep handler for handler: the events are static, so one left subscribed
    /// would keep the unit referenced and still receiving touches.
    /// </summary>
    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent -= inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchCancelEvent;
    }

    protected override void PauseStep(bool paused)
    {
        // An open pull is interrupted on resuming, not on pausing, and without asking for the
        // tutorial's permission as IsPullOpen does.
        if (!paused && nowMode == CharaMode.Pull && Battle is { } battle)
            Pull.Interrupt(battle);
    }

    protected virtual void inputTouchDownEvent(Vector2 pos)
    {
        // A touch down during Pull ends here, so a second finger can't begin another pull.
        if (nowMode is not (CharaMode.Shot or CharaMode.Set) || Battle is not { } battle || battle.IsRunningOtherProcess())
            return;
        if (nowMode == CharaMode.Shot)
            TapInFlight(pos, battle);
        else if (battle.CheckTutorialPlayerPullOperation() && !IsSkillWindowPlaying(battle))
            Pull.TryToBegin(pos, battle);
    }

    protected virtual void inputTouchMoveEvent(Vector2 pos)
    {
        if (IsPullOpen)
            Pull.Finger = pos;
    }

    protected virtual void inputTouchUpEvent(Vector2 pos)
    {
        if (IsPullOpen)
            Pull.LetGo(pos);
    }

    protected virtual void inputTouchCancelEvent(Vector2 pos)
    {
        if (IsPullOpen)
            Pull.Cancel();
    }

    /// <summary>
    /// Without a battle the comparison is null == true, which yields false, so the touch is
    /// ignored.
    /// </summary>
    bool IsPullOpen => nowMode == CharaMode.Pull && Battle?.CheckTutorialPlayerPullOperation() == true;

    static bool IsSkillWindowPlaying(QorBattleManager battle) =>
        battle.battleNpcSkillGUIWindow.Alive()?.IsSkillPlay() == true || battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() == true;
}
