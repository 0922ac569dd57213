/*
 * Builds the pause menu's scrolling list of bonuses and the template of its rows. AddPool hands
 * that template to a pool manager on the screen, while Build makes the list with its clipped panel
 * and drag area. Both sides share the row size: RowHeight sets the list's spacing and clipping,
 * and Row sizes its plank by it.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>The pause menu's list of the party's bonuses.</summary>
internal static class PauseBuffs
{
    const float Width = 440, Height = 190, RowWidth = 404, RowHeight = 64;

    /// <summary>Centre of the list; the last one is below the card of missions where attributes stand beside that.</summary>
    static readonly Vector3 placeH = new(-140, -192, 0), placeV = new(0, -360, 0), asideH = new(-230, -192, 0);

    /// <summary>Rows that are in no list at the moment.</summary>
    public static void AddPool(SceneObject screen) =>
        screen.Child("PauseRows").With<QorBattleBuffInfoMenuPoolManager>().BattleBuffInfoMenuPrefab = Row();

    public static QorBattlePauseBanner Build(SceneObject window, bool upright)
    {
        var place = upright ? placeV : placeH;
        return window.Child("Strengths").At(place.X, place.Y).With<QorBattlePauseBanner>(list =>
        {
            const float side = 14;
            (list.place, list.placeBesideAttributes) = (place, upright ? place : asideH);
            list.Object.Box("paper", 0, 0, Width, Height, -10);
            // Puts the panel's origin at the centre of the first row: (190 - 64) / 2 - 14 = 49, so
            // that row's top is at 81, 14 below the paper's edge at 95.
            var clip = list.Object.Child("Rows").At(0, (Height - RowHeight) / 2 - side);
            // Shifts back by the same 49, so the visible area, 426 by 166, is centred on the paper
            // again.
            clip.Cuts(new(0, side + (RowHeight - Height) / 2, Width - side, Height - 2 * side + 4), new(0, 6));
            list.listPanel = clip.With<DraggablePanel>(drag => drag.OnlyIfNeeded = true);
            list.intervalHeight = RowHeight;
            // Behind the rows, which take no touches.
            var area = list.Object.Child("Drag").At(0, 0, 1);
            area.With<BoxCollider>(c => c.Size = new(Width, Height, 1));
            area.With<DragContents>(drag => drag.Panel = list.listPanel);
        });
    }

    static Template Row() => HudKit.Template("PauseRow", o => o.With<QorBattleBuffInfoMenu>(row =>
    {
        // Counted from the row's centre: icons at -178, text from -148 for at most 338, ending 12
        // before the right edge at 202.
        const float icon = 24 - RowWidth / 2, text = icon + 30, room = RowWidth - 66;
        row.BG = o.Long("bg_battle_buff_list_blue", 0, 0, RowWidth, RowHeight - 4, 0, "Ground");
        row.ItemIcon = o.Pic("", icon, 0, 40, 40, name: "Item");
        row.PrincessSkillIcon = o.Pic("", icon, 0, 40, 40, name: "Skill");
        row.PrincessSkillAttribute = o.Bare<Sprite>("", icon + 14, -12, 20, 20, 4, "Attribute");
        row.CharaIcon = o.Child("Face").At(icon, 0)
            .With<QorBattleRouletteIcon>(face => face.iconSprite = face.Object.Bare<Sprite>("", 0, 0, 42, 42, 3, "Picture"));
        row.ItemName = o.Text("Name", "", text, 18, 15, Ink.White, room, pivot: Pivot.Left);
        // What a leader does takes two lines.
        row.ItemParam = o.Text("Effect", "", text, -7, 15, Ink.White, room, 2, pivot: Pivot.Left);
        row.NotLabel = o.Text("Nothing", ("Nothing strengthens the party", "強化はありません"), 0, 0, 20, Ink.Soft, RowWidth).Object;
    }));
}
