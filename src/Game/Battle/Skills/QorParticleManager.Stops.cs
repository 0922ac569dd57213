namespace Vantoria.Game.Battle.Skills;

// The effect stands still with the battle: for some seconds for the weight of a hit, or until time goes on.
public partial class QorParticleManager
{
    internal bool timeStopFlag, zedareTimeStopFlag;

    public bool IsHitStop() => timeStopFlag || zedareTimeStopFlag;

    /// <summary>For so many seconds from now.</summary>
    public virtual void SetTimeStop(float stopTime) => throw new NotImplementedException();

    public virtual void ResetTimeStop() => throw new NotImplementedException();

    public virtual void EndTimeStop() => throw new NotImplementedException();

    public void SetZedareTimeStop() => throw new NotImplementedException();

    public void ResetZedareTimeStop() => throw new NotImplementedException();

    protected internal virtual void enableTimeStop() => throw new NotImplementedException();

    protected internal virtual void disableTimeStop() => throw new NotImplementedException();
}
