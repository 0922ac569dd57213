/*
 * Makes one pack step for each banner, which paints a story and writes it as a lying and an
 * upright PNG. The file names come from the banner's name, so names must differ or one picture
 * would overwrite another.
 */
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The pictures of the title's banners, which the server gives away beside its pages.</summary>
internal static class TitleBanners
{
    static readonly (string Name, Func<Canvas> Paint)[] all =
    [
        ("spring", StoryArt.KitesAreOut), ("summer", StoryArt.FeetInTheWater), ("autumn", StoryArt.LeavesComeDown), ("winter", StoryArt.FirstSnow),
        ("contest", StoryArt.OnThePodium), ("planets", StoryArt.UnwrappedSky),
    ];

    public static IEnumerable<PackStep> Steps => all.Select(banner => new PackStep($"banner {banner.Name}", inputs =>
    {
        // The pattern takes in StoryArt.cs and the parts of the class named after it.
        inputs.AddFiles("Art/Pictures", "StoryArt*.cs");
        inputs.AddFile("Art/Pictures/TitleArt.cs");
        inputs.AddFiles("Art/Figures", "*.cs");
        inputs.AddFiles("Art/Scenery", "*.cs");
        inputs.AddPainting();
    }, outputs =>
    {
        // Painted once, then laid into both cards.
        var story = banner.Paint();
        outputs.Write($"world/pages/{banner.Name}.png", TitleArt.LyingBanner(story).ToPicture().ToPng());
        outputs.Write($"world/pages/{banner.Name}_upright.png", TitleArt.StandingBanner(story).ToPicture().ToPng());
    }));
}
