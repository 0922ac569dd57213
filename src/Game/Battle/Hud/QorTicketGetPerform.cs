namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows the bonus for all missions.</summary>
public partial class QorTicketGetPerform : Component
{
    internal SceneObject? eventReceiver;
    internal string callWhenFinished = "";

    public void SetFinishEventReceiver(SceneObject? go, string callMethodName) => (eventReceiver, callWhenFinished) = (go, callMethodName);

    /// <summary>There is no show so far: it ends at once.</summary>
    public bool Init(int itemId, bool autoDelete)
    {
        if (callWhenFinished != "")
            eventReceiver.Alive()?.Send(callWhenFinished);
        if (autoDelete)
            Release();
        return false;
    }

    public void Release() => Destroy(Object);
}
