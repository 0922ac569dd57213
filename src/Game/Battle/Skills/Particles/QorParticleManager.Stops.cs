namespace Vantoria.Game.Battle.Skills.Particles;

// The effect stands still with the battle: for some seconds for the weight of a hit, or until time goes on. It plays again when neither is in force.
public partial class QorParticleManager
{
    bool timeStopFlag, zedareTimeStopFlag;

    /// <summary>Game time.</summary>
    float timeStopEndTime;

    public bool IsHitStop() => timeStopFlag || zedareTimeStopFlag;

    /// <summary>Pauses the effect for so many seconds from now; replaces an earlier pause.</summary>
    public virtual void SetTimeStop(float stopTime)
    {
        if (timeStopRunning)
            return;
        (timeStopFlag, timeStopEndTime) = (true, Time.Now + stopTime);
        if (!zedareTimeStopFlag)
            enableTimeStop();
    }

    public virtual void ResetTimeStop()
    {
        if (timeStopFlag)
            EndTimeStop();
    }

    public virtual void EndTimeStop()
    {
        timeStopFlag = false;
        if (!zedareTimeStopFlag)
            disableTimeStop();
    }

    public void SetZedareTimeStop()
    {
        if (timeStopRunning || zedareTimeStopFlag)
            return;
        zedareTimeStopFlag = true;
        if (!timeStopFlag)
            enableTimeStop();
    }

    public void ResetZedareTimeStop()
    {
        if (!zedareTimeStopFlag)
            return;
        zedareTimeStopFlag = false;
        if (!timeStopFlag)
            disableTimeStop();
    }

    // Stops each system alone, because the list also contains the systems below it.
    protected virtual void enableTimeStop()
    {
        if (mode == 2)
            return;
        foreach (var system in particleSystems)
        {
            if (system != null && system.Playing)
                system.Pause(children: false);
        }
    }

    protected virtual void disableTimeStop()
    {
        foreach (var system in particleSystems)
        {
            if (system != null && !system.Stopped)
                system.Play(children: false);
        }
    }
}
