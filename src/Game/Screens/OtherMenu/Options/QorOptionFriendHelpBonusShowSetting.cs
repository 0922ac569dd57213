/*
 * Replaces both accessors of the confirmation page it derives from, so only the switch behaviour
 * is shared, not the option.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The thanks of friends are shown.</summary>
public class QorOptionFriendHelpBonusShowSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.IsShowFriendHelpBonusPopup();

    public override void SetFlag(bool flag) => Options.SetFriendHelpBonusPopup(Number(flag));
}
