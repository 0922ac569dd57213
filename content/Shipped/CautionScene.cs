using Vantoria.Content.Art;

namespace Vantoria.Content.Shipped;

/// <summary>Three wishes before the journey. Shown before a language is chosen, so in two.</summary>
internal static class CautionScene
{
    static readonly (string English, string Japanese)[] wishes =
    [
        ("Rest your eyes now and then.", "ときどき目をやすめてね"),
        ("Look where you walk, not at the screen.", "歩くときは画面を見ないでね"),
        ("Data is loaded as you travel.", "旅のとちゅうでデータを読みこみます"),
    ];

    public static SceneAsset Make(Canvas sky) => new("Caution",
    [
        Author.Template("Caution", o =>
        {
            var stage = o.Stage();
            stage.Painting("logo_sky", sky, 0, 0, depth: -20);
            var notice = stage.Child("Notice").At(0, 10);
            notice.Window(640, 400, "旅のまえに");
            notice.Text("Heading", "Before you set out", 0, 138, 24, Ink.Soft);
            for (var i = 0; i < wishes.Length; i++)
            {
                var y = 74 - 96 * i;
                notice.Pic("star", -262, y - 12, 34, 34, name: "Star" + i);
                notice.Text("Japanese" + i, wishes[i].Japanese, -232, y, 27, width: 510, pivot: Pivot.Left);
                notice.Text("English" + i, wishes[i].English, -232, y - 32, 20, Ink.Soft, 510, pivot: Pivot.Left);
            }
            var cover = o.Cover();
            o.With<Caution>(c => (c.ImageRenderer, c.MinWaitTime) = (cover, 0.2f));
        }),
        Author.Template("CautionToTitleFlag", o => o.With<QorCautionToTitleFlag>()),
    ]);
}
