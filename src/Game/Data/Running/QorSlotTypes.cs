/*
 * Gives draws the numbers of the server's slot_type; text ids add 100 times them, so keep them
 * fixed.
 */
namespace Vantoria.Game.Data.Running;

/// <summary>Kinds of draws.</summary>
public enum QorSlotTypes
{
    None = 0,
    FriendSlot = 1,
    PremiumSlot = 2,
    EventSlot = 3,
    GoldSlot = 4,
    NavigationSlot = 5,
    /// <summary>
    /// Outside the tutorial, readSlotList never lists these together with other kinds.
    /// </summary>
    Enjoy = 6,
    PremiumSlotPlus = 7,
    EventSlotPlus = 8,
    NavigationSlotPlus = 9,
    RedrawSlotPlus = 10,
}
