/*
 * Builds the help: a button in the menu panel and a window with a scrolling list of banners. Help
 * makes the button and passes the same call on to HelpPages as its closing call, so one handler
 * both opens and closes. HelpPages takes any MapBase with a target and a call, and leaves the list
 * in map.HelpList. Banner is the template the list receives for its entries.
 */
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Screens.Map;

// The help: banners over the open menu that lead to pages and to the companions.
internal static partial class MapScreen
{
    /// <summary>Depth in front of the menu, and behind the back button.</summary>
    const float HelpZ = WindowZ - 100;

    /// <summary>The round button beside it is the help.</summary>
    static readonly ScreenText PagesName = ("Guide", "案内");

    static void Help(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sMenuController;
        // Hangs the button below the object with the panel's ScaleTween, so that it grows with the
        // menu. Menu has to run before this, as it creates both the panel and that tween.
        var place = map.MenuPanelController!.MenuPanel.GetBelow<ScaleTween>()!.Object.Child("HelpPlace").Both(288, 164, 140, 170);
        var button = place.Button("Help", Look.Blue, PagesName, 0, 0, 88, ways, nameof(ways.HelpOpenClose), 56);
        map.HelpButtonCampaignIcon = button.Box("badge", 40, 24, 24, 24, 5, "New");

        HelpPages(o, map, ways, nameof(ways.HelpOpenClose));
    }

    internal static void HelpPages(SceneObject o, MapBase map, Component target, string close) =>
        map.HelpList = o.Child("Help").At(0, 0, HelpZ).With<QorHelpList>(list =>
        {
            list.sManager = map;
            // The edge of the third banner tells that there are more.
            (list.StartYPos, list.YDiff) = (140, -206);
            list.Root = list.Object.Child("Root");
            var paper = list.Root.Box("paper", 0, 22, 700, 500, -10).Object;
            paper.With<QorScreenRotationStretch>(fit =>
            {
                // Lying, the paper is 700 by 500 around y = 22; upright it is 606 by 760 around 0.
                fit.positoinStretch = true;
                fit.positionH = new(0, 22, 2);
                fit.positionV = new(0, 0, 2);
                fit.scaleStretch = true;
                fit.scaleH = new(700, 500, 1);
                fit.scaleV = new(606, 760, 1);
            });
            // Stays 2 below the paper's upper edge both ways: 22 + 250 = 272 against 270 lying,
            // 380 against 378 upright. Change it together with the paper's sizes.
            var head = list.Root.Child("Head").At(0, 0, -60).Both(0, 270, 0, 378);
            head.Ribbon(700, 0, PagesName);
            head.Button("Close", Look.Back, "×", 0, 0, 60, target, close).Both(312, -10, 262, -10);
            var window = list.Root.Child("List");
            list.ClipPanel = window.Cuts(new(0, 25, 600, 460), new(0, 10));
            // Only the vertical part of a drag moves the list.
            list.DraggablePanel = window.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
            list.Offset = window.Child("Banners");
            // Controls behind the list can't be pressed through it.
            list.HitBlock = [list.Root.Child("Ground").At(0, 0, 3).With<BoxCollider>(area => area.Size = new(3000, 2000, 1))];
            // The ground catches touches beside the banners, so it hands drags on to the list;
            // otherwise scrolling would work only on a banner.
            list.HitBlock[0].Object.With<DragContents>(drag => drag.Panel = list.DraggablePanel);
            list.HitBlock[0].Object.Pic("white", 0, 0, 3000, 2000, -20, "Dark").Color = Kit.Rgb(0x2B1B2E) with { A = 0.5f };
            list.HelpMenuPrefab = Banner();
        });

    static Template Banner() => Author.Template(nameof(QorHelpMenu), o => o.With<QorHelpMenu>(banner =>
    {
        const float width = HelpBanners.Width, height = HelpBanners.Height;
        banner.BannerSprite = o.Pic("", 0, 0, width, height, name: "Picture");
        // Both offsets count from the banner's edges, as its origin is the middle: the title
        // starts 28 inside the left edge, the badge is centred 16 inside the upper left corner.
        banner.TitleLabel = o.Text("Title", "", 28 - width / 2, 0, 34, Ink.White, 270, 2, Pivot.Left);
        banner.CampaignIcon = o.Box("badge", 16 - width / 2, height / 2 - 16, 34, 34, 5, "New");
        banner.bCollider = o.Touch(width, height, banner, nameof(banner.TapHelpMenu));
        banner.DragContents = o.With<DragContents>();
        o.With<ButtonScale>();
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.SetLayerTree((int)Layer.UI2D);
    }));
}
