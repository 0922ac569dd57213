/*
 * Renders interface templates as the game would show them and prints what TemplateRemarks notes
 * about them. Run picks templates by name or takes the whole gallery, gets them through Packed,
 * which writes them to a bundle and loads them back, and draws each lying and upright onto one
 * PNG. Show opens a single template in a live window instead. Both start the host first and build
 * their scene with Stage, which other previews use too. Draw destroys its scene before it returns,
 * so that the next one starts empty.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Managers;
using Vantoria.Game.Screens.Upgrade.Pool;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws templates in both aspects like the game, and lists their mistakes.</summary>
internal static class TemplatePictures
{
    internal const int Long = 1280, Short = 720;

    const int Gap = 10;

    static readonly Color sky = Kit.Rgb(0xA8DCE8);

    /// <summary>
    /// A new object at each access, so a caller can change its own without touching the next one's.
    /// </summary>
    internal static HostOptions Options => new()
    {
        Window = true,
        Width = Long,
        Height = Short,
        DataFolder = "",
        GameAssemblies = [typeof(GameAssembly).Assembly, typeof(Gallery).Assembly],
    };

    /// <summary>Draws the templates of the gallery, or only the named ones. Needs a graphics card or a software renderer.</summary>
    public static int Run(string contentFolder, string outFolder, string[] names)
    {
        // Looked up before the host starts, so an unknown name fails without opening a window. No
        // names give an empty array, which means the whole gallery.
        var wanted = Named(names);
        Directory.CreateDirectory(outFolder);
        Host.Start(Options);
        try
        {
            foreach (var template in Packed(contentFolder, wanted.Length > 0 ? wanted : Gallery.All()))
                Draw(template, outFolder);
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    /// <summary>Opens a template in a window, to be touched and written into.</summary>
    public static int Show(string contentFolder, string name)
    {
        var found = Named(name).Single();
        Host.Start(Options);
        var (root, camera) = Stage(Long, Short);
        camera.Object.Add<UiEvents>();
        root.Object.Add<QorInputManager>();
        // Assets that a screen loads at run time come from the packed files, if there are any.
        var patches = root.Object.With<QorPatchManager>();
        (patches.SaleUrl, patches.loadingResourcePatchList) =
            (new Uri(Path.GetFullPath(Path.Combine(contentFolder, "..", "out", "patch") + "/")).AbsoluteUri, false);
        Sounds.Build(root.Object.Child("Sounds"));
        (patches.onceDispLayer, camera.Mask) = ((int)Layer.SkillWarmUp, camera.Mask & ~(1 << (int)Layer.SkillWarmUp));
        var screen = Objects.Instantiate(Packed(contentFolder, found).Single(), root);
        // Hidden anchors are included, so that parts switched on later have their camera too.
        foreach (var anchor in screen.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = camera;
        Host.Loop();
        return 0;
    }

    static Template[] Named(params string[] names)
    {
        var all = Gallery.Named();
        return Array.ConvertAll(names, name => Array.Find(all, template => template.Name == name)
            ?? throw new KeyNotFoundException($"The gallery has no {name}, only {string.Join(", ", all.Select(template => template.Name))}"));
    }

    /// <summary>As the game gets them: out of a bundle, with their fonts and pictures.</summary>
    public static IEnumerable<Template> Packed(string contentFolder, params Template[] templates)
    {
        var writer = new BundleWriter("preview");
        UiAssets.AddTo(writer, contentFolder);
        writer.Provide = asset => asset is Atlas && AddArt(writer, asset.Name, contentFolder);
        foreach (var template in templates)
            writer.Add(template);
        var bundle = Bundle.Open(writer.ToBytes());
        // The bundle is written at once, but each template is loaded only when the caller reaches
        // it, and again if the sequence is walked twice.
        return templates.Select(template => bundle.Load<Template>(template.Name)!);
    }

    /// <summary>Only paints sprites that the templates use.</summary>
    /// <returns>False for an atlas with its own texture.</returns>
    static bool AddArt(BundleWriter writer, string atlas, string contentFolder)
    {
        // Either of a room look's two names, Lying or Upright, finds that look. With no match add
        // stays null, nothing is painted and the result is false.
        Action<BundleWriter>? add = atlas switch
        {
            HudArt.Name => bundle => HudArt.AddTo(bundle, contentFolder),
            RevealArt.Name => RevealArt.AddTo,
            RoomArt.Name => RoomArt.AddTo,
            MapThings.Name => MapThings.AddTo,
            MedalArt.Name => MedalArt.AddTo,
            Backs.Sea or Backs.Quilt => Backs.AddTo,
            _ => RoomLook.All.FirstOrDefault(look => look.Lying == atlas || look.Upright == atlas) is { } look ? look.AddTo : null,
        };
        add?.Invoke(writer);
        return add != null;
    }

    static void Draw(Template template, string outFolder)
    {
        // 2010 by 1280 pixels: the lying picture takes the upper 720 rows at the left, the upright
        // one begins at column 1290.
        var both = new Picture(Long + Gap + Short, Long);
        // Shared by both drawings, so a remark that applies to both aspects is listed once, in
        // ordinal order.
        var remarks = new SortedSet<string>(StringComparer.Ordinal);
        Copy(Draw(template, upright: false, remarks), both, 0);
        Copy(Draw(template, upright: true, remarks), both, Long + Gap);
        File.WriteAllBytes(Path.Combine(outFolder, template.Name + ".png"), both.ToPng());

        Console.WriteLine($"{template.Name}: {remarks.Count} remarks");
        foreach (var remark in remarks)
            Console.WriteLine("  " + remark);
    }

    static Picture Draw(Template template, bool upright, ISet<string> remarks)
    {
        var (width, height) = upright ? (Short, Long) : (Long, Short);
        var (root, camera) = Stage(width, height);
        var picture = camera.Target = new RenderTexture(width, height);
        var screen = Objects.Instantiate(template, root);
        foreach (var anchor in screen.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = camera;
        TemplateRemarks.FillEmptyLabels(screen);
        // New letters are drawn into their sheets first.
        Host.StepFrame();
        Host.StepFrame();
        TemplateRemarks.Look(screen, upright, remarks);
        var taken = Picture.FromTexture(picture);

        // The picture has been read back by now, so its texture can go as well. Whatever stayed
        // would still be in the scene when the next Stage adds its own root and camera.
        Objects.DestroyNow(root.Object);
        Objects.DestroyNow(camera.Object);
        Objects.DestroyNow(picture);
        return taken;
    }

    /// <summary>
    /// Gives the root its height in design units: 614 * 720 / 720 = 614 lying, and 614 * 1280 / 720
    /// = 1091 upright, after integer division. A caller that stages again must destroy both results
    /// first.
    /// </summary>
    internal static (Transform Root, Camera Camera) Stage(int width, int height)
    {
        // The shorter side is 614 design units in both aspects.
        var root = new SceneObject("Root").With<UiRoot>(r => r.ManualHeight = 614 * height / Math.Min(width, height));
        // Parts of a screen read the aspect from the scene manager.
        root.Object.With<QorSceneManager>().ScreenAcpect = height > width
            ? QorSceneManager.SCREEN_ACPECT.VERTICAL : QorSceneManager.SCREEN_ACPECT.HORIZONTAL;
        // Stands at a depth of -100 and sees 200 far, so things up to a depth of 100 are drawn.
        var camera = new SceneObject("Camera").At(0, 0, -100).With<Camera>(c =>
        {
            c.Orthographic = true;
            c.Size = 1;
            c.Far = 200;
            c.Clear = ClearMode.Color;
            c.Background = sky;
        });
        return (root.Transform, camera);
    }

    /// <summary>
    /// Copies rows of four bytes a pixel to the top of the target. The left edge plus the source's
    /// width must fit the target's width, or rows run over into the next.
    /// </summary>
    static void Copy(Picture from, Picture to, int left)
    {
        for (var row = 0; row < from.Height; row++)
            from.Rgba.AsSpan(row * from.Width * 4, from.Width * 4).CopyTo(to.Rgba.AsSpan((row * to.Width + left) * 4));
    }
}
