namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Celebrates that a thing has reached a higher level, until it is tapped away.</summary>
public class QorUpgradePerform : Component
{
    /// <summary>What an evolving pet had in its gauge before.</summary>
    public int OldLevelGage;

    /// <param name="newLv">One more than the level that the thing has now.</param>
    /// <param name="oldLv">One more than it had.</param>
    public bool Init(int itemId, int newLv, int oldLv, bool autoDelete, int _PrincessAccseNo) => throw new NotImplementedException();

    /// <summary>Who hears that it is over, with this show.</summary>
    public void SetFinishEventReceiver(SceneObject? go, string callMethodName) => throw new NotImplementedException();

    public bool IsPlay() => throw new NotImplementedException();

    public void Release() => throw new NotImplementedException();
}
