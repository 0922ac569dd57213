/*
 * Builds the scene with the notice before the title: a painted sky, a window with a heading and
 * three starred lines, and a cover whose renderer goes to the Caution component. The labels are
 * made empty; Say puts the words of all languages beside each one in a FirstWords.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Shipped;

/// <summary>Three wishes before the journey.</summary>
internal static class CautionScene
{
    static readonly Words[] wishes =
    [
        ("Rest your eyes now and then.", "ときどき目をやすめてね"),
        ("Look where you walk, not at the screen.", "歩くときは画面を見ないでね"),
        ("Data is loaded as you travel.", "旅の途中でデータを読みこみます"),
    ];

    public static SceneAsset Make() => new("Caution",
    [
        Author.Template("Caution", o =>
        {
            var stage = o.Stage();
            stage.Painting(LogoArt.SkyName, 0, 0, LogoArt.SkyWidth, LogoArt.SkyHeight).Get<Sprite>()!.Depth = -20;
            var notice = stage.Child("Notice").At(0, 10);
            Say(notice.Window(640, 300, ""), ("Before you set out", "旅の前に"));
            for (var i = 0; i < wishes.Length; i++)
            {
                // The lines step down by 68, to 62, -6 and -74; the window's height is fixed, so
                // more wishes need a new layout.
                var y = 62 - 68 * i;
                notice.Pic("star", -262, y, 34, 34, name: "Star" + i);
                Say(notice.Text("Wish" + i, "", -232, y, 27, width: 510, pivot: Pivot.Left), wishes[i]);
            }
            // Starts out clear, so the notice shows through until the colour gains alpha.
            var cover = o.Cover();
            o.With<Caution>(c => (c.ImageRenderer, c.MinWaitTime) = (cover, 0.2f));
        }),
        Author.Template("CautionToTitleFlag", o => o.With<QorCautionToTitleFlag>()),
    ]);

    static void Say(Label label, Words words) =>
        label.Object.With<FirstWords>(first => (first.Words, first.Label) = (words.InAll("the notice before the title"), label));
}
