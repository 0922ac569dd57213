/*
 * Swaps the inherited option for its own by overriding both accessors, and keeps the base page's
 * switch behaviour.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>News of the bells are shown.</summary>
public class QorOptionSlotInfoShowSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.IsShowSlotInfoPopup();

    public override void SetFlag(bool flag) => Options.SetShowSlotInfoPopup(Number(flag));
}
