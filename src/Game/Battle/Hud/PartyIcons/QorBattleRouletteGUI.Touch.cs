namespace Vantoria.Game.Battle.Hud.PartyIcons;

// The wheel turns with the finger around the corner of the screen.
public partial class QorBattleRouletteGUI
{
    /// <summary>Degrees: a slower flick only lets the wheel come to rest.</summary>
    const float ShortestFling = 30;

    /// <summary>Seconds in which a resting finger has stopped the wheel: it stays where it was turned to.</summary>
    const float StopTime = 0.1f;

    /// <summary>The selection point lies on the diagonal from the corner.</summary>
    const float SelectionAngle = -45;

    bool isMoveOperation;

    /// <summary>Angles of the wheel and of the finger when it came down.</summary>
    double startAng, tapAng;

    double angSpeed;
    float movedAt;
    int tapId;

    void Listen()
    {
        QorInputManager.inputTouchDownEvent += TouchDown;
        QorInputManager.inputTouchMoveEvent += TouchMove;
        QorInputManager.inputTouchUpEvent += TouchUp;
        QorInputManager.inputTouchCancelEvent += TouchUp;
        QorInputManager.inputTouchTapEvent += TouchTap;
    }

    void StopListening()
    {
        QorInputManager.inputTouchDownEvent -= TouchDown;
        QorInputManager.inputTouchMoveEvent -= TouchMove;
        QorInputManager.inputTouchUpEvent -= TouchUp;
        QorInputManager.inputTouchCancelEvent -= TouchUp;
        QorInputManager.inputTouchTapEvent -= TouchTap;
        isMoveOperation = false;
    }

    static double FingerAngle(Vector2 at) => Math.Atan2(at.Y - Screen.Height, at.X) * 180 / Math.PI;

    static double Wrapped(double angle) => angle > 180 ? angle - 360 : angle < -180 ? angle + 360 : angle;

    bool checkOperation() => isOperation && Battle is { } battle && battle.CheckTutorialRouletOperatoin()
        && battle.battleNpcSkillGUIWindow.Alive()?.IsSkillPlay() != true && battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() != true;

    bool IsOnWheel(Vector2 at) => rouletteCollider != null && Battle?.Hit2DGUI(at) == rouletteCollider;

    void TouchDown(Vector2 at)
    {
        if (Battle is not { battleState: not (QorBattleManager.BattleState.None or QorBattleManager.BattleState.Init) } || !checkOperation())
            return;
        isMoveOperation = IsOnWheel(at);
        if (isMoveOperation)
            (startAng, tapAng, angSpeed, tapId) = (nowAngle, FingerAngle(at), 0, selectIconId);
    }

    void TouchMove(Vector2 at)
    {
        if (!isMoveOperation)
            return;
        if (!UiInput.IsDrag)
        {
            tapAng = FingerAngle(at);
            return;
        }
        var angle = startAng + Wrapped(FingerAngle(at) - tapAng);
        (angSpeed, movedAt) = (angle - nowAngle, Time.Now);
        targetAngle = angle;
        Turn(angle);
    }

    void TouchUp(Vector2 at)
    {
        if (!isMoveOperation)
            return;
        isMoveOperation = false;
        var fling = Time.Now - movedAt > StopTime + Time.Frame ? 0 : angSpeed * Time.Frame * flickSpeed;
        AdjustRouletteRotation(Math.Abs(fling) >= ShortestFling ? nowAngle + fling : nowAngle);
    }

    /// <summary>Turns the tapped face to the selection point.</summary>
    void TouchTap(Vector2 at)
    {
        if (UiInput.IsDrag || !checkOperation() || !IsOnWheel(at) || tapId != selectIconId)
            return;
        isMoveOperation = false;
        AdjustRouletteRotation(nowAngle - Wrapped(FingerAngle(at) - SelectionAngle));
    }
}
