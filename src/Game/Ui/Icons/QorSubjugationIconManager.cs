/*
 * Turns icon numbers into sprite names, reached through one shared instance.
 */
namespace Vantoria.Game.Ui.Icons;

/// <summary>Icons of the enemies of subjugations.</summary>
public class QorSubjugationIconManager : LoadedIconAtlases
{
    static QorSubjugationIconManager? instance;

    public static QorSubjugationIconManager Instance => Objects.Only(ref instance);

    /// <summary>
    /// Pads to five digits: 42 gives icon_00042.
    /// </summary>
    public override string CreateIconName(int iconId) => $"icon_{iconId:D5}";
}
