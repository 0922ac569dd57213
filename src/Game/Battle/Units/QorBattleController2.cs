namespace Vantoria.Game.Battle.Units;

/// <summary>A unit of the battle: its place, its strength and what it does.</summary>
public partial class QorBattleController2 : Component
{
    /// <summary>Breakable parts.</summary>
    public QorPartsStatusData2? partsStatus1;
    public QorPartsStatusData2? partsStatus2;
    public QorPartsStatusData2? partsStatus3;

    public QorAvatar? myAvatar;

    internal bool charaNpcFlag;

    /// <summary>Hit points left.</summary>
    internal float hpPower = 10;

    /// <summary>Factors that friends add in a subjugation.</summary>
    internal float atkFriendBonusBuffPower = 1;
    internal float hpFriendBonusBuffPower = 1;

    // The avatar's name tells whose figure it is, also after it has changed its shape.
    public bool IsPlayer() => myAvatar.Alive()?.Name is "player" or "playerT";

    public bool IsFriend() => myAvatar.Alive()?.Name is "friend" or "friendT";
}
