namespace Vantoria.Game.Ui.Timing;

/// <summary>Destroys its object after a delay. For template authors; no template uses it yet.</summary>
public class QorTimeDestructor : Component
{
    /// <summary>Seconds.</summary>
    public float destroyTime = 3;

    /// <summary>Whether the object returns to its pool instead of being destroyed.</summary>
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
