namespace Vantoria.Game.Battle.Manager;

/// <summary>All that moves in the battle stands still: for the weight of a hit, or because somebody has stopped time.</summary>
[Passing]
internal sealed class Standstill(QorBattleManager battle)
{
    /// <summary>On the game clock.</summary>
    float sceneStopEndTime;

    public bool IsHit { get; private set; }

    /// <summary>Only whoever has stopped it moves.</summary>
    public bool IsTimeStopped { get; private set; }

    /// <summary>Gimmicks that search don't find anybody while time is stopped.</summary>
    public bool BlindsSearchers { get; set; }

    /// <summary>In each frame, also outside of battles.</summary>
    public void Step()
    {
        if (Time.Now >= sceneStopEndTime)
            EndHit();
        TrailRenderer.AreHeld = IsHit || IsTimeStopped;
    }

    /// <summary>A second one meanwhile changes nothing.</summary>
    public void BeginHit(float time)
    {
        if (IsHit)
            return;
        IsHit = true;
        sceneStopEndTime = Time.Now + time;
        if (battle.battleCameraScr.Alive() is { } camera)
            camera.Enabled = false;
        QorSkillPoolManager.Instance.Alive()?.AllHitStop(time);
    }

    public void EndHit()
    {
        if (!IsHit)
            return;
        IsHit = false;
        if (battle.battleCameraScr.Alive() is { } camera)
            camera.Enabled = true;
    }

    public void StopTime()
    {
        if (IsTimeStopped)
            return;
        IsTimeStopped = true;
        QorSkillPoolManager.Instance.Alive()?.StartAllTimeStop();
        battle.nowWaveScr.Alive()?.StartTimeStop();
    }

    public void LetTimeGo()
    {
        if (!IsTimeStopped)
            return;
        IsTimeStopped = false;
        QorSkillPoolManager.Instance.Alive()?.EndAllTimeStop();
        battle.nowWaveScr.Alive()?.EndTimeStop();
    }
}
