/*
 * Provides the empty screen for stories, and packs the opening story into a bundle of its own.
 * Step adds one painted atlas for each page and then the story that shows them; PictureOf gives
 * both sides the same names. The story is a row of tween controllers: picture and words of each
 * page in turn, and the closing hint at the end. Each page lies 10 nearer than the one before and
 * so covers it.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens;

/// <summary>The screen of the stories, and the story that the first battle begins with.</summary>
internal static class StoryScreen
{
    /// <summary>
    /// Numbers of the texts for the two hints.
    /// </summary>
    const int SkipHint = 2095211, EndHint = 2095212;

    /// <summary>Seconds in which a page fades in, in which its words rise, and which it takes to read them.</summary>
    const float FadeTime = 0.9f, RiseTime = 0.3f, ReadingTime = 4.6f;

    /// <summary>A page begins a little too large, and settles.</summary>
    const float Before = 1.06f;

    /// <summary>
    /// Heights from the middle of the screen: the words stand low, the hints high.
    /// </summary>
    const float WordsY = -232, HintY = 272;

    public static Template Template() => Author.Template(nameof(QorStoryScene), o =>
    {
        o.With<QorStoryScene>();
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// The first part names what the bundle is made from, the second makes it. A new source for the
    /// pictures or words belongs in the first part, too.
    /// </summary>
    public static PackStep Step => new(Stories.Opening, inputs =>
    {
        inputs.AddFiles("Art", "*.cs");
        inputs.AddFile("Screens/StoryScreen.cs");
        inputs.AddFile("Kit.cs");
        inputs.AddFile("Texts/texts.csv");
        inputs.AddStoredForms();
    }, outputs =>
    {
        // Fonts and widgets lie in the bundle that every game has.
        var bundle = new BundleWriter(Stories.Opening) { Provide = asset => asset is Font or Atlas { Name: "ui" } };
        // The atlases go in before the story whose pictures are named after them. The number of
        // pages comes from StoryArt alone, here and in Story.
        for (var page = 0; page < StoryArt.Pages.Length; page++)
            PaintedAtlas.Add(bundle, PictureOf(page), StoryArt.Pages[page](), isOpaque: true);
        bundle.Add(Story());
        using var bytes = new MemoryStream();
        bundle.Write(bytes);
        outputs.Bundle(Stories.Opening, bytes.ToArray());
    });

    /// <summary>
    /// Names count from one: page 0 is "story_opening_1".
    /// </summary>
    static string PictureOf(int page) => "story_opening_" + (page + 1);

    static Template Story() => Author.Template(Stories.Opening, o =>
    {
        var story = o.With<QorStoryManager>();
        // On a screen held upright it is seen above and below the pages.
        var night = o.Pic("white", 0, 0, 4000, 4000, name: "Night");
        // At depth 100 the night lies behind the first page, which stands at 0.
        night.Object.At(0, 0, 100);
        night.Color = Kit.Rgb(0x2B1B2E);
        for (var page = 0; page < StoryArt.Pages.Length; page++)
        {
            story.Tween.Add(Picture(o, page));
            story.Tween.Add(Words(o, page));
        }
        // This hint isn't among the tweens and so doesn't wait for a turn. Its depth limits the
        // story: the words of a ninth page lie at -85, still behind it, but a tenth picture would
        // be level with it at -90.
        Hint(o, "Skip", SkipHint, "pill", -90);
        story.Tween.Add(new() { Parts = Hint(o, "End", EndHint, "btn_go", -95) });
        o.SetLayerTree((int)Layer.UI2D);
    });

    static TweenController Picture(SceneObject o, int page)
    {
        var size = new Vector3(StoryArt.Width, StoryArt.Height, 1);
        var picture = o.Painting(PictureOf(page), 0, 0, size.X * Before, size.Y * Before, -10 * page);
        // The tween is switched off at first, so the picture itself has to start out transparent,
        // or it would be seen before its turn.
        picture.Get<Sprite>()!.Color = Color.White with { A = 0 };
        picture.With<ColorTween>(fade => (fade.From, fade.To, fade.Duration, fade.Enabled) = (Color.White with { A = 0 }, Color.White, FadeTime, false));
        picture.With<ScaleTween>(settle =>
            (settle.From, settle.To, settle.Duration, settle.Method, settle.Enabled) = (size * new Vector3(Before, Before, 1), size, FadeTime, TweenMethod.EaseOut, false));
        return new() { Parts = picture, ColorEndTime = FadeTime, ScaleEndTime = FadeTime, TotalEndTime = FadeTime };
    }

    static TweenController Words(SceneObject o, int page)
    {
        // Five before its own picture and five behind the next one, so a new page hides the old
        // words together with the old picture.
        var words = o.Child("Words" + page).At(0, WordsY, -10 * page - 5);
        words.Box("pill", 0, 0, 1000, 110);
        // The texts of the pages follow directly after the title's number: page 0 takes
        // OpeningTitle + 1.
        words.Text("Text", Stories.OpeningTitle + 1 + page, 0, 2, 30, Ink.White, 940, 2);
        words.SlideIn(0, -40, RiseTime);
        // Puts the words 40 lower, at -272, where their rise begins.
        words.At(0, WordsY - 40, -10 * page - 5);
        // The rise is over after .3 seconds, but the step lasts 4.6, which gives time to read.
        return new() { Parts = words, PositionEndTime = RiseTime, TotalEndTime = ReadingTime };
    }

    static SceneObject Hint(SceneObject o, string name, int text, string back, float z)
    {
        var hint = o.Child(name).At(0, HintY, z);
        hint.Box(back, 0, 0, 380, 52);
        hint.Text("Text", text, 0, 2, 26, Ink.White, 340);
        return hint;
    }
}
