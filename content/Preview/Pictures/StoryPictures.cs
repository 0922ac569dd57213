/*
 * Renders each page of the stories to its own PNG, once lying and once upright. Run starts the
 * host, packs each story into a bundle of its own with the interface assets and the shared sky,
 * and loads it back as a template for Draw. Draw walks through the parts of the story manager in
 * order, puts each at the end of its animation, and saves a picture after every second one. The
 * host is stopped even if a story fails.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws the pages of all stories for both ways of holding the device, as they stand once their words can be read.</summary>
internal static class StoryPictures
{
    /// <summary>The game fits the width of a page to that of an upright screen.</summary>
    const float UprightScale = 0.6f;

    public static int Run(string contentFolder, string outFolder)
    {
        Directory.CreateDirectory(outFolder);
        Host.Start(TemplatePictures.Options);
        try
        {
            var sky = LogoArt.Sky();
            foreach (var story in StoryScreen.Stories)
            {
                var writer = new BundleWriter("preview");
                UiAssets.AddTo(writer, contentFolder);
                PaintedAtlas.Add(writer, "logo_sky", sky, isOpaque: true);
                StoryScreen.AddTo(writer, story);
                var template = Bundle.Open(writer.ToBytes()).Load<Template>(story.Name)!;
                foreach (var isUpright in (ReadOnlySpan<bool>)[false, true])
                    Draw(template, isUpright, page => Path.Combine(outFolder, $"{story.Name} {page}{(isUpright ? " upright" : "")}.png"));
            }
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    static void Draw(Template template, bool isUpright, Func<int, string> pathOf)
    {
        var (width, height) = isUpright ? (TemplatePictures.Short, TemplatePictures.Long) : (TemplatePictures.Long, TemplatePictures.Short);
        var (root, camera) = TemplatePictures.Stage(width, height);
        var target = camera.Target = new RenderTexture(width, height);
        var story = Objects.Instantiate(template, root)!;
        if (isUpright)
            story.Scaled(UprightScale, UprightScale);
        var parts = story.Get<QorStoryManager>()!.Tween;
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i].Parts!;
            part.SetActiveTree(true);
            part.Get<Sprite>()?.Enabled = true;
            foreach (var tween in part.GetAll<Tweener>())
                tween.Sample(1, true);
            // A picture comes first, then its words.
            if (i % 2 == 0)
                continue;
            // The first frame lets new letters reach their sheets, the second draws the words with
            // them.
            Host.StepFrame();
            Host.StepFrame();
            // Two parts make a page: i = 1 gives page 1 and i = 3 gives page 2. A last part
            // without a partner gets no picture.
            File.WriteAllBytes(pathOf(i / 2 + 1), Picture.FromTexture(target).ToPng());
            Console.WriteLine(pathOf(i / 2 + 1));
        }
        // Each call stages its own root and camera, so these must be gone before the next one
        // draws.
        Objects.DestroyNow(root.Object);
        Objects.DestroyNow(camera.Object);
        Objects.DestroyNow(target);
    }
}
