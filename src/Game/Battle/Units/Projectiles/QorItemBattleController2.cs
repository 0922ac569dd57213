namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>An item that a unit can be shot into.</summary>
public partial class QorItemBattleController2 : QorBattleController2
{
    public StageItem itemType;

    internal int itemIndex;

    /// <summary>Somebody has taken it.</summary>
    internal bool isHit;

    internal string itemAssetPath = "";

    /// <summary>The heart of a fallen unit.</summary>
    public bool IsDeadDropItem() => itemType == StageItem.DeadHeartItem;

    /// <summary>Whether it can be taken now.</summary>
    public bool IsCollision() => Object.Get<Collider>() is not { } collider || collider.Enabled;
}
