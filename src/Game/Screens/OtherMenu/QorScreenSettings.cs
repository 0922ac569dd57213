/*
 * Opens a settings page for each button: every method just passes its own OTHER_TYPE to the
 * inherited Go and keeps no state, so the buttons can be changed independently of each other.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Settings of the screens.</summary>
public class QorScreenSettings : QorOtherBase
{
    public void TapScreenRotation() => Go(OTHER_TYPE.OT_OPTION_SCREEN_ROTATION);

    public void TapFrameRate() => Go(OTHER_TYPE.OT_FRAME_RATE);

    public void TapCameraSetting() => Go(OTHER_TYPE.OT_CAMERA_SETTING);

    public void BattleDamageSimpleSetting() => Go(OTHER_TYPE.OT_BATTLE_DAMAGE_SIMPLE_SETTING);

    public void StageSelectUISetting() => Go(OTHER_TYPE.OT_STAGE_SELECT_UI_SETTING);

    public void OnSlotSetting() => Go(OTHER_TYPE.OT_SLOT_SKIP_SETTING);

    public void OnEnjoySlotSetting() => Go(OTHER_TYPE.OT_ENJOSY_SLOT_SKIP_SETTING);
}
