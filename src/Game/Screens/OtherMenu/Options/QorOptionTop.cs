/*
 * Leads from the settings menu to its four pages; every tap handler only passes a page type to Go.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The settings.</summary>
public class QorOptionTop : QorOtherBase
{
    public void TapSound() => Go(OTHER_TYPE.OT_OPTION_SOUND);

    public void TapScreenSettings() => Go(OTHER_TYPE.OT_SCREEN_SETTINGS);

    public void TapNoticeSettings() => Go(OTHER_TYPE.OT_NOTICE_SETTINGS);

    public void TapLanguage() => Go(OTHER_TYPE.OT_OPTION_LANGUAGE);
}
