/*
 * Adds the day's events to the stage map. Add is the way in: it hangs the flag banner, sets up the
 * kites that show event buffs over an isle, and creates the banner list, leaving each in a field
 * of the map. Kites is a template for one isle and takes the Note template with it for
 * explanations. The components get their handlers by name, so each must exist before its touch
 * areas are wired.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>Announcements of the day: flags on a line, and kites over the isles.</summary>
internal static class MapNews
{
    public static void Add(SceneObject o, QorStageSelectManager map)
    {
        Flags(o, map);
        map.WorldMapEventBuffIconController = o.Child("Kites").With<QorWorldMapEventBuffIconController>(part =>
            (part.sManager, part.WorldMapEventBuffIconBasePrefab) = (map, Kites));
        map.EventBannerListController = Notices.Notice<QorEventBannerListController>(o, map, SamplerWall.OfEvent);
    }

    /// <summary>The flags belong to the first area, and leave the screen with it.</summary>
    static void Flags(SceneObject o, QorStageSelectManager map)
    {
        const float away = -420;
        var corner = o.Edge("News", AnchorSide.TopLeft).Child("Slide");
        // The tween sits on the parent of the banner's place. Sliding the flags out to the left
        // and switching them on or off therefore don't disturb each other.
        map.WorldMapEventBannerTween = corner.Slides(default, new(away, 0, 0), .3f);
        var place = corner.Child("Banner");
        var banner = map.WorldMapEventBanner = place.With<QorWorldMapEventBanner>(part => part.sManager = map);
        var flags = MapEdges.Flags(place, banner, nameof(banner.PressEventBanner), nameof(banner.TapEventBanner));
        banner.Picture = flags.Picture;
        banner.Title = flags.Title;
        banner.Date = flags.Left;
        banner.ProgressRate = flags.Progress;
        // The picture's parent is the cloth, which also carries the three labels. Scaling it to 2%
        // of its height in 0.15 seconds folds picture and text together, while the line above
        // stays as it is.
        banner.BannerTween = flags.Picture.Transform.Parent!.Object.Grows(Vector3.One, new(1, .02f, 1), .15f);
        place.Off();
    }

    /// <summary>Over one isle.</summary>
    static Template Kites => Author.Template(nameof(QorWorldMapEventBuffIconBase), o =>
    {
        const int most = 4;
        var marks = new Atlas { Name = MapThings.Name };
        var row = o.With<QorWorldMapEventBuffIconBase>();
        // Makes four equal kites at once. The lines below expect a QorScreenRotationStretch on the
        // kites' common parent and a Sprite in or below each kite.
        row.Kites = IsleMap.Kites(o, marks, [.. Enumerable.Repeat("other", most)]);
        (row.Line, row.Pitch) = (row.Kites[0].Transform.Parent!.Object.Get<QorScreenRotationStretch>()!, IsleMap.KitePitch);
        row.Pictures = [.. row.Kites.Select(kite => kite.GetBelow<Sprite>()!)];
        foreach (var kite in row.Kites)
        {
            kite.Hear(ButtonTrigger.OnPress, row, nameof(row.PressScreen));
            kite.Hear(ButtonTrigger.OnRelease, row, nameof(row.TapKite));
        }
        row.EventBuffExplanationPrafab = Note;

        // On the two ends of the isle's sign.
        row.AchievementWithStageButton = Nail(-1).With<QorAchievementWithStageButton>();
        // The component must be on the nail first, as it is both the target of the touch and the
        // way to the object.
        Taps(row.AchievementWithStageButton, nameof(QorAchievementWithStageButton.TapAchievementWithStageButton));
        row.DropItemListWithStageButton = Nail(1).With<QorDropItemListWithStageButton>();
        Taps(row.DropItemListWithStageButton, nameof(QorDropItemListWithStageButton.TapDropItemListWithStageButton));
        o.SetLayerTree((int)Layer.UI2D);

        SceneObject Nail(int side)
        {
            // The side is the sign of the offset: -1 gives "Feats" at -168 lying and -235 upright,
            // 1 gives "Drops" at 168 and 235.
            const float lying = 168, upright = 235;
            var nail = IsleMap.OnSign(o.Child(side < 0 ? "Feats" : "Drops"), side * lying, side * upright);
            nail.Thing("nail", 0, 0, 46, 46, 2);
            if (side < 0)
                nail.Thing("feat", 1, 0, 25, 25, 4);
            else
                nail.Pic("ic_treasurebox01", 0, 1, 30, 30, 4);
            return nail;
        }

        static void Taps(Component button, string call)
        {
            button.Object.Touch(60, 60, button, call);
            button.Object.With<ButtonScale>();
        }
    });

    static Template Note => Author.Template(nameof(QorEventBuffExplanation), o =>
    {
        var note = o.With<QorEventBuffExplanation>();
        var paper = o.At(0, 0, -20).Child("Paper").At(-60, -110);
        note.Explanation = paper.Note("Note", "", 250, 2, 0);
        note.Unfolds = paper.PopIn();
        // Starts at a thousandth of its size, too small to be seen until the tween in Unfolds
        // enlarges it.
        paper.Scaled(.001f, .001f);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
