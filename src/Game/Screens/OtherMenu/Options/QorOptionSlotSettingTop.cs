namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Options of the draws. For template authors; no template uses it yet.</summary>
public class QorOptionSlotSettingTop : QorOtherBase
{
    public void OnEnjsoySlotSkipSetting() => Go(OTHER_TYPE.OT_ENJOSY_SLOT_SKIP_SETTING);
}
