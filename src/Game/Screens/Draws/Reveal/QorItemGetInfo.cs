namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>One item of the reveal.</summary>
public class QorItemGetInfo
{
    /// <summary>Companions have numbers below 1000; 0 is nothing.</summary>
    public int itemId;

    /// <summary>The player never had it before.</summary>
    public bool newFlag;

    /// <summary>Shows the player's own item, with its level.</summary>
    public bool inventoryFlag;

    /// <summary>Name and stars stand at a depth of their own.</summary>
    public bool itemNamePosChange, starPosChange;

    /// <inheritdoc cref="itemNamePosChange"/>
    public float itemNamePosZ, starPosZ;

    /// <summary>How often a companion that was known already is there now; -1: counted by the reveal.</summary>
    public int getMemberNum = -1;

    public QorItemGetInfo(int _itemId, bool _newFlag) => (itemId, newFlag) = (_itemId, _newFlag);

    public QorItemGetInfo(int _itemId, bool _newFlag, bool _inventoryFlag, bool _itemNamePosChange, float _itemNamePosZ,
        bool _starPosChange, float _starPosZ) =>
            Init(_itemId, _newFlag, _inventoryFlag, _itemNamePosChange, _itemNamePosZ, _starPosChange, _starPosZ);

    public static QorItemGetInfo Zero() => new(0, false);

    public void Init(int _itemId, bool _newFlag, bool _inventoryFlag, bool _itemNamePosChange, float _itemNamePosZ,
        bool _starPosChange, float _starPosZ)
    {
        (itemId, newFlag, inventoryFlag, getMemberNum) = (_itemId, _newFlag, _inventoryFlag, -1);
        (itemNamePosChange, itemNamePosZ) = (_itemNamePosChange, _itemNamePosZ);
        (starPosChange, starPosZ) = (_starPosChange, _starPosZ);
    }
}
