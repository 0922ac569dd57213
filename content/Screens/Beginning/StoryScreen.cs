using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Beginning;

/// <summary>The screen of the stories, and the stories themselves.</summary>
internal static class StoryScreen
{
    const int SkipHint = 2095211, EndHint = 2095212;

    /// <summary>Seconds in which a page fades in, in which its words rise, and which it takes to read them.</summary>
    const float FadeTime = 0.9f, RiseTime = 0.3f, ReadingTime = 4.6f;

    /// <summary>A page begins a little too large, and settles; one with a knock falls into its place.</summary>
    const float Before = 1.06f, BeforeKnock = 1.16f, KnockTime = 0.35f, KnockTilt = 4;

    const float WordsY = -232, HintY = 272;

    /// <summary>On a screen held upright, where a page is narrow: words and hints stand below and above it, and are larger.</summary>
    const float UprightWordsY = -500, UprightHintY = 400, UprightText = 54, UprightHint = 1.8f;

    /// <summary>So large that the felt sky fills the longest screen.</summary>
    const float SkyScale = 3.6f;

    static readonly Color dark = Kit.Rgb(0x2B1B2E), evening = Kit.Rgb(0x6E5A8C);

    public static Template Template() => Author.Template(nameof(QorStoryScene), o =>
    {
        o.With<QorStoryScene>();
        o.SetLayerTree((int)Layer.UI2D);
    });

    internal sealed record Story(StoryDef About, StoryPage[] Pages)
    {
        public string Name => About.Name;
    }

    public static readonly Story[] Stories =
    [
        new(StoryDef.Opening, StoryArt.Opening), new(StoryDef.FirstBell, StoryArt.FirstBell), new(StoryDef.Lamps, StoryArt.Lamps),
        new(StoryDef.Lanterns, StoryArt.Lanterns), new(StoryDef.Locks, StoryArt.Locks), new(StoryDef.Drowned, StoryArt.Drowned),
        new(StoryDef.Kiln, StoryArt.Kiln), new(StoryDef.Thunder, StoryArt.Thunder), new(StoryDef.LastBell, StoryArt.LastBell),
        new(StoryDef.Moon, StoryArt.Moon), new(StoryDef.DuskGuest, StoryArt.DuskGuest),
        .. Planets.All.SelectMany(planet => planet.Stories),
    ];

    public static IEnumerable<PackStep> Steps => Stories.Select(Step);

    static PackStep Step(Story story) => new(story.Name, inputs =>
    {
        inputs.AddFiles("Art", "*.cs");
        inputs.AddFile("Screens/Beginning/StoryScreen.cs");
        inputs.AddFile("Kit.cs");
        inputs.AddFile("Texts/texts.csv");
        inputs.AddStoredForms();
        foreach (var speaker in story.Pages.Select(page => page.Speaker).OfType<ScreenText>())
            inputs.Add(string.Join('\n', speaker.InAll(story.Name)));
    }, outputs =>
    {
        // Fonts and widgets lie in the bundle that every game has.
        var bundle = new BundleWriter(story.Name) { Provide = asset => asset is Font or Atlas { Name: "ui" or "logo_sky" } };
        AddTo(bundle, story);
        outputs.Bundle(story.Name, bundle.ToBytes());
    });

    public static void AddTo(BundleWriter bundle, Story story)
    {
        for (var page = 0; page < story.Pages.Length; page++)
            PaintedAtlas.Add(bundle, PictureOf(story, page), story.Pages[page].Paint(), isOpaque: true);
        bundle.Add(Template(story));
    }

    static string PictureOf(Story story, int page) => $"{story.Name}_{page + 1}";

    static Template Template(Story told) => Author.Template(told.Name, o =>
    {
        var story = o.With<QorStoryManager>();
        // On a screen held upright it is seen above and below the pages.
        var night = o.Pic("white", 0, 0, 4000, 4000, name: "Night");
        night.Object.At(0, 0, 100);
        night.Color = dark;
        Around(o, 99);
        for (var page = 0; page < told.Pages.Length; page++)
        {
            story.Tween.Add(Picture(o, PictureOf(told, page), -10 * page, told.Pages[page].IsKnock));
            // Behind this page and in front of the last one's words, which nothing else hides beside the picture.
            story.Tween.Add(new() { Parts = Around(o, 1 - 10 * page) });
            story.Tween.Add(Words(o, told.About.Title + 1 + page, -10 * page - 5, told.Pages[page]));
        }
        Hint(o, "Skip", SkipHint, "pill", -90);
        story.Tween.Add(new() { Parts = Hint(o, "End", EndHint, "btn_go", -95) });
        o.SetLayerTree((int)Layer.UI2D);
    });

    static TweenController Picture(SceneObject o, string name, float z, bool isKnock)
    {
        var size = new Vector3(StoryArt.Width, StoryArt.Height, 1);
        var (before, time) = isKnock ? (BeforeKnock, KnockTime) : (Before, FadeTime);
        var larger = size * new Vector3(before, before, 1);
        var picture = o.Painting(name, 0, 0, larger.X, larger.Y, z);
        picture.Get<Sprite>()!.Color = Color.White with { A = 0 };
        picture.With<ColorTween>(fade =>
        {
            fade.From = Color.White with { A = 0 };
            fade.To = Color.White;
            fade.Duration = time;
            fade.Enabled = false;
        });
        picture.Grows(larger, size, time);
        if (isKnock)
            picture.With<RotationTween>(fall =>
            {
                fall.From = new(0, 0, KnockTilt);
                fall.Duration = time;
                fall.Method = TweenMethod.EaseOut;
                fall.Enabled = false;
            });
        return new() { Parts = picture, ColorEndTime = time, ScaleEndTime = time, RotationEndTime = time, TotalEndTime = FadeTime };
    }

    static TweenController Words(SceneObject o, int text, float z, StoryPage page)
    {
        var words = o.Child("Words" + text).At(0, WordsY, z);
        var place = words.Child("Place").Upright(new(0, UprightWordsY - WordsY, 0));
        place.Box("pill", 0, 0, 1000, 110).Object.Upright(size: new(990, 310, 1));
        place.Text("Text", text, 0, 2, 30, Ink.White, 940, 4).Object.Upright(new(0, -14, 0), new(UprightText, UprightText, 1));
        if (page.Speaker is { } name)
        {
            var x = page.SpeakerX * Landscape.Points;
            var tag = place.Child("Speaker").At(Math.Max(x, -390), 62, -1).Upright(new(Math.Max(x, -300), 160, -1), new(UprightHint, UprightHint, 1));
            tag.Box("btn_blue", 0, 0, 180, 44);
            tag.Text("Name", name, 0, 2, 24, Ink.White, 160);
        }
        words.SlideIn(0, -40, RiseTime);
        words.At(0, WordsY - 40, z);
        return new() { Parts = words, PositionEndTime = RiseTime, TotalEndTime = ReadingTime };
    }

    /// <summary>An evening sky around the pages, which only a screen held upright has room for.</summary>
    static SceneObject Around(SceneObject o, float z)
    {
        var sky = o.Painting("logo_sky", 0, 0, 0, 0, z).Upright(size: new(LogoArt.SkyWidth * SkyScale, LogoArt.SkyHeight * SkyScale, 1));
        sky.Get<Sprite>()!.Color = evening;
        return sky;
    }

    static SceneObject Hint(SceneObject o, string name, int text, string back, float z)
    {
        var hint = o.Child(name).At(0, HintY, z).Upright(new(0, UprightHintY, z), new(UprightHint, UprightHint, 1));
        hint.Box(back, 0, 0, 380, 52);
        hint.Text("Text", text, 0, 2, 26, Ink.White, 340);
        return hint;
    }
}
