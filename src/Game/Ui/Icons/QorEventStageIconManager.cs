/*
 * Names event stage sprites by padding the id to five digits, so that 42 gives icon_00042.
 */
namespace Vantoria.Game.Ui.Icons;

/// <summary>Icons of event stages.</summary>
public partial class QorEventStageIconManager : LoadedIconAtlases
{
    static QorEventStageIconManager? instance;

    public static QorEventStageIconManager Instance => Objects.Only(ref instance);

    public override string CreateIconName(int iconId) => $"icon_{iconId:D5}";
}
