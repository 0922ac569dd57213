namespace Vantoria.Game.Ui.Timing;

/// <summary>Goes after a while. For template authors; no template uses it yet.</summary>
public class QorTimeDestructor : Component
{
    /// <summary>Seconds.</summary>
    public float destroyTime = 3;

    /// <summary>Back into the pool.</summary>
    public bool recycle = true;

    protected override void StartStep() => CallLater(nameof(setDestroy), destroyTime);

    void setDestroy()
    {
        if (recycle)
            QorObjectPoolManager.Instance.DestroyPooled(Object);
        else
            Destroy(Object);
    }
}
