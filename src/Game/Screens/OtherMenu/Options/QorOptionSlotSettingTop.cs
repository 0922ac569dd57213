namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Settings of the bells. For whoever builds templates; none uses it so far.</summary>
public class QorOptionSlotSettingTop : QorOtherBase
{
    public void OnEnjsoySlotSkipSetting() => Go(OTHER_TYPE.OT_ENJOSY_SLOT_SKIP_SETTING);
}
