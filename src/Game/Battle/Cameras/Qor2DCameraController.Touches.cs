namespace Vantoria.Game.Battle.Cameras;

// The player looks around with one finger, and closer or further away with two.
public partial class Qor2DCameraController
{
    /// <summary>World units a second from which on a finger that leaves the screen throws the view to the other side.</summary>
    const float FlickSpeed = 10;

    /// <summary>Part of the time that the thrown view would need.</summary>
    const float FlickTime = 0.6f;

    const float SizeForPixel = 0.05f;

    /// <summary>A finger that moves less only taps; in parts of the screen's height.</summary>
    const float TapReach = 0.03f;

    /// <summary>The player drags the view; has used two fingers since the touch began.</summary>
    bool cameraMove, pinchMove;

    /// <summary>The finger went down and has not moved yet: a tap means something else, or is mere impatience, and leaves the view alone.</summary>
    bool isTap;

    /// <summary>The place of the world that was touched.</summary>
    Vector3 tapWorldPos;

    Vector2 targetScreenPos;

    /// <summary>The player may move the view now.</summary>
    bool CheckCameraOperation() => isOperation && QorBattleManager.Instance.Alive()?.CheckTutorialCameraOperation() != false;

    void ListenToTouches(bool on)
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent -= inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchCancelEvent;
        QorInputManager.inputTouchPinchEvent -= inputTouchPinchEvent;
        if (!on)
            return;
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent += inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent += inputTouchCancelEvent;
        QorInputManager.inputTouchPinchEvent += inputTouchPinchEvent;
    }

    internal void inputTouchDownEvent(Vector2 position)
    {
        if (!CheckCameraOperation() || QorInputManager.Instance.Alive()?.raycastGUI(Camera.Main, position) == true)
            return;
        (isTap, pinchMove, targetScreenPos) = (true, false, position);
    }

    void TakeHold(Vector2 position)
    {
        tapWorldPos = nowCamera.ScreenToWorld(new(targetScreenPos, 0));
        targetScreenPos = position;
        cameraMove = true;
        pinchMove = isTap = false;
        autoCameraMode = AutoMode.None;
        userAllLimitOff = false;
    }

    internal void inputTouchMoveEvent(Vector2 position)
    {
        if (!CheckCameraOperation())
            return;
        if (cameraMove)
            targetScreenPos = position;
        // Two fingers that part only change the size.
        else if (isTap && !pinchMove && Vector2.Distance(position, targetScreenPos) > TapReach * Screen.Height)
            TakeHold(position);
    }

    internal void inputTouchUpEvent(Vector2 position)
    {
        if (cameraMove || pinchMove)
        {
            cameraMove = false;
            var speed = nowCamera.Velocity.Z;
            if (pinchMove || MathF.Abs(speed) <= FlickSpeed)
                setAutoCameraToNearArea();
            else if (speed < 0)
                SetAutoCameraToPlayerArea(TimeTo(playerArea != null ? playerArea.Position.Z : 0, speed), true);
            else
                setAutoCameraToAllEnemy(TimeTo(EnemyBounds.Center.Z, speed));
        }
        pinchMove = isTap = false;
    }

    void inputTouchCancelEvent(Vector2 position) => cameraMove = pinchMove = isTap = false;

    /// <param name="dist">Pixels by which the fingers have parted.</param>
    internal void inputTouchPinchEvent(float dist)
    {
        // The wheel moves the list in the pause menu.
        if (!CheckCameraOperation() || QorBattleManager.Instance.Alive()?.IsPauseMenuOpen() == true)
            return;
        userAllLimitOff = false;
        autoCameraMode = AutoMode.PinchInOut;
        pinchMove = true;
        nowCameraPos = AjustRailY(nowCameraPos);
        SetNowCameraSize(nowCameraSize - SizeForPixel * dist);
        playerCameraSize = nowCameraSize;
    }

    /// <summary>The place of the world under a point of the screen once the camera has reached its target.</summary>
    Vector3 nowScreenToWorldPos(Vector2 screen)
    {
        var height = (nowCameraSize + screenOffsetSize) * 2;
        return new(
            0,
            nowCameraPos.Y + (screen.Y / Screen.Height - 0.5f) * height,
            nowCameraPos.Z + (screen.X / Screen.Width - 0.5f) * height * nowCamera.Aspect);
    }

    float TimeTo(float z, float speed) => MathF.Abs((Transform.Position.Z - z) / speed) * FlickTime;
}
