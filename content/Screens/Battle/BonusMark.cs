/*
 * Builds the template of the mark that announces a bonus. Icon runs its builder on one object: it
 * hangs frame, picture, flash and explanation under a child, hands each to the mark's component,
 * and lets PictureOf choose a picture name for each kind of bonus.
 */
namespace Vantoria.Content.Screens.Battle;

/// <summary>Announces the bonus of an event or a hidden enemy over the ranks of a stage.</summary>
internal static class BonusMark
{
    const float Side = 96, PictureSide = 60;

    public static Template Icon { get; } = Author.Template(nameof(QorWorldMapEventBuffIcon), o =>
    {
        var mark = o.With<QorWorldMapEventBuffIcon>();
        var face = mark.IoncRoot = o.Child("Mark");
        mark.BG = face.Box("ic_buff_category_frame", 0, 0, Side, Side, 2, "Frame");
        mark.Icon = face.Pic("star", 0, 0, PictureSide, PictureSide, 3, "Picture");
        mark.Flash = face.Pic("star", 0, 0, Side, Side, 4, "Flash");
        mark.Explanation = face.Text("Explanation", "", Side / 2 + 16, 0, 30, Ink.Body, 230, lines: 3, pivot: Pivot.Left);
        // The place in the array is the number of the kind, and the array's present length decides
        // how many names are made.
        mark.SmallIconName = [.. mark.SmallIconName.Select((_, kind) => PictureOf((WorldMapEventBuffIconType)kind))];
        o.SetLayerTree((int)Layer.UI2D);
        o.With<BoxCollider>(area => (area.Size, area.Enabled) = (new(Side, Side, 1), false));
    });

    /// <summary>
    /// Gold has its own arm before the range; other kinds numbered up to rainbow share the chest,
    /// so renumbering the enum changes pictures.
    /// </summary>
    static string PictureOf(WorldMapEventBuffIconType kind) => kind switch
    {
        WorldMapEventBuffIconType.gold => "ic_coin",
        <= WorldMapEventBuffIconType.rainbow => "ic_treasurebox01",
        WorldMapEventBuffIconType.ex_battle or WorldMapEventBuffIconType.ex_boss_onoff => "ic_danger",
        _ => "star",
    };
}
