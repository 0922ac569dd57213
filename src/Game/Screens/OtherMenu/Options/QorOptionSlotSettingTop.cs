namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Options of the draws. For template authors; no template uses it yet.</summary>
public partial class QorOptionSlotSettingTop : QorOtherBase
{
}
