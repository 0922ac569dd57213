namespace Vantoria.Game.Screens.OtherMenu.Options;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorOptionSlotSettingTop
{
    public void OnEnjsoySlotSkipSetting() => Go(OTHER_TYPE.OT_ENJOSY_SLOT_SKIP_SETTING);
}
