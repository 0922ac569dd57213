/*
 * Builds the templates for three signs: a board with two thing pictures, and two contest buttons
 * that differ only in component type and picture. The properties have expression bodies, so each
 * read calls Author.Template anew. Each template is named after its component's class and sets its
 * layer last, once its children are made.
 */
using Vantoria.Game.Screens.StagePopups;

namespace Vantoria.Content.Screens.Map;

/// <summary>Signs of temporary isles, for the places in their templates.</summary>
internal static class IsleSigns
{
    const float ThingSide = 84;

    /// <summary>Two things that are hardly found anywhere else. The second one hides nothing when it is missing.</summary>
    public static Template Board => Author.Template(nameof(QorEventItemInfo), o =>
    {
        o.With<QorEventItemInfo>(board =>
        {
            board.Kanban = o.Thing("board", 0, 0, 230, 132, 1);
            (board.TreIcon, board.GetIcon) = (o.Pic("ic_treasurebox01", -88, 62, 44, 44, name: "Box"), o.Pic("star", 88, 62, 34, 34, name: "Rare"));
            board.Item1 = Thing("First", -QorEventItemInfo.Beside);
            board.Item2 = Thing("Second", QorEventItemInfo.Beside);
        });
        o.SetLayerTree((int)Layer.UI2D);

        // Depth 4 keeps a thing in front of the board, which is at depth 1.
        Sprite Thing(string name, float x) => o.Pic("star", x, 16, ThingSide, ThingSide, 4, name);
    });

    public static Template Contest => Button<QorLimitRankingButton>("contest");

    public static Template ContestPage => Button<QorLimitRankingURLButton>("contest_page");

    static Template Button<T>(string picture) where T : IsleButton => Author.Template(typeof(T).Name, o =>
    {
        var button = o.With<T>();
        o.Touch(64, 64, button, nameof(button.PressScreen), ButtonTrigger.OnPress);
        // Press and release go to two handlers of the same component, so the tap counts on
        // release.
        o.Hear(ButtonTrigger.OnRelease, button, nameof(button.TapRankingButton));
        o.Thing(picture, 0, 0, 60, 60);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
