namespace Vantoria.Game.Battle.Cameras;

/// <summary>Keeps turning a part of a background.</summary>
public class QorBattleObjectRotator : Component
{
    /// <summary>Degrees a second about its own axes.</summary>
    public Vector3 speed;

    public bool isStopByTimeStop, isStop;

    public void StartRotate() => isStop = false;

    public void StopRotate() => isStop = true;

    public bool IsRotate() => !isStop;

    protected override void FrameStep()
    {
        if (!isStop && !(isStopByTimeStop && QorBattleManager.Instance is { sceneTimeStopFlag: true }))
            Transform.Rotate(speed * Time.Frame);
    }
}
