/*
 * Numbers three kinds of draw from 1, so a default 0 names none.
 */
namespace Vantoria.Game.Screens.Draws.Older;

/// <summary>The first draw screen.</summary>
public partial class QorSlotScene : Component
{
    public enum SlotType
    {
        FriendSlot = 1,
        PremiumSlot = 2,
        EventSlot = 3,
    }
}
