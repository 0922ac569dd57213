using Vantoria.Content.Shipped;
using Vantoria.Game.Screens.Title;

namespace Vantoria.Content.Tests;

/// <summary>The scenes of the built-in bundle, as they are packed.</summary>
public sealed class EngineSceneTests : IDisposable
{
    static readonly Lazy<byte[]> packed = new(Pack);

    readonly Func<string, SceneAsset?> shipped = Scenes.Source;
    readonly HeadlessRun run = new();
    readonly Bundle bundle = Bundle.Open(packed.Value);

    public EngineSceneTests() => Scenes.Source = bundle.Load<SceneAsset>;

    public void Dispose()
    {
        run.Dispose();
        Scenes.Source = shipped;
    }

    [Fact]
    public void Their_objects_are_complete()
    {
        var scenes = bundle.Names.Select(bundle.Load<SceneAsset>).OfType<SceneAsset>().ToArray();

        Assert.Contains("Logo", scenes.Select(scene => scene.Name));
        Assert.Empty(scenes.SelectMany(scene => scene.Roots).SelectMany(root => root.Check()));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_logo_fades_to_white_and_leads_to_the_notice()
    {
        Scenes.Load("Logo");
        run.Seconds(0.2f);
        var cover = Objects.First<QorLogo>()!.ImageRenderer;
        Assert.Equal(0, cover.Material!.Color.A);

        run.Seconds(0.4f);
        Assert.Equal("Logo", Scenes.ActiveName);
        Assert.InRange(cover.Material.Color.A, 0.3f, 0.9f);

        run.Seconds(0.4f);
        Assert.Equal("Caution", Scenes.ActiveName);
        Assert.Empty(run.Errors);
    }

    [Theory]
    [InlineData("Restart", "login")]
    [InlineData("RestartLogo", "Logo")]
    public void A_restart_clears_everything_and_begins_anew(string restart, string next)
    {
        var old = new SceneObject("Old");
        Scenes.Load(restart);

        run.Until(() => Scenes.ActiveName == next, 1);

        Assert.True(old == null);
    }

    [Fact]
    public void A_game_that_begins_again_is_a_new_one()
    {
        // Without a server its refusal would come at any moment, with a window of its own.
        WebRequest.Answer = _ => new() { Frames = int.MaxValue };
        Scenes.Load("login");
        run.Seconds(1);
        var (first, old) = (Objects.All<Component>(inactive: true).Length, QorSceneManager.Instance);
        Assert.InRange(first, 50, 5000);
        Assert.Equal(QorSceneManager.SCENE.TITLE, old.DrawScene!.Scene);

        // In the middle of everything: an upright device, a fade, the wait circle, a switch, a battle that stands still, a screen that hears the back
        // key.
        Screen.Orientation = Orientation.Portrait;
        QorFadeSingleton.Instance.BlackOut(1);
        QorPopUpManager.Instance.DrawWaitCircle(true);
        QorInputManager.inputBackButtonEvent += () => throw new InvalidOperationException("A screen that is gone.");
        Time.Scale = 0;
        old.GameRestart(true, QorSceneManager.RestartType.Title);
        old.ChangeScene(QorSceneManager.SCENE.TITLE);
        run.Until(() => QorSceneManager.Instance != null && QorSceneManager.Instance != old, 2);
        run.Seconds(1);

        // The old game may take a while to go where much else runs, but nothing of it stays.
        run.Until(() => Objects.All<Component>(inactive: true).Length == first, 10);
        Assert.Equal((QorSceneManager.SCENE.TITLE, false, Orientation.Portrait),
            (QorSceneManager.Instance.DrawScene!.Scene, QorPopUpManager.Instance.LastCallStateWaitCircle, Screen.Orientation));
        Input.Type(Key.Escape);
        run.Frames(3);
        Assert.Equal(["Game Restart!!!"], run.Errors);
    }

    /// <summary>The notice can be left by a tap after a moment, and leaves by itself; after it was read it is skipped.</summary>
    [Theory]
    [InlineData(0.1f, 3.9f, false)]
    [InlineData(1f, 1.7f, false)]
    [InlineData(60f, 3.9f, false)]
    [InlineData(60f, 0f, true)]
    public void The_notice_stays_long_enough_to_be_read_once(float tap, float gone, bool isKnown)
    {
        if (isKnown)
        {
            Scenes.Load("Caution");
            run.Until(() => Objects.First<Caution>() is { cType: Caution.CautionType.NEXT }, 10);
        }
        Scenes.Load("Caution");
        run.Frames(1);
        var start = Time.Now;
        run.Until(() =>
        {
            if (Maths.Near(Time.Now - start, tap))
                Input.Press(new(10, 10));
            return Objects.First<Caution>() == null;
        }, 10);

        Assert.Equal(gone, Time.Now - start, 0.2);
        Assert.NotNull(Objects.Find("/CautionToTitleFlag"));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_main_scene_knows_what_the_server_knows()
    {
        Scenes.Load("login");
        run.Frames(2);
        const string reply = """{"stat":1,"csum":"C4215A3D32","ott":7,"coin":500}""";
        Assert.True(QorSecurityManager.Instance.InitCreate(reply, (JsonTable)QorJsonDecoder.JsonDecode(reply)!));
        Assert.Equal("KEY", QorGenericFunction.Instance.SEC_KEY);
        Assert.Empty(run.Errors);
    }

    static byte[] Pack()
    {
        var writer = new BundleWriter("BuiltIn") { Provide = Art.Pictures.LoftShapes.Holds };
        Art.Pictures.LoftShapes.AddTo(writer);
        // In place of the paintings that lie beside the bundle.
        foreach (var painting in BuiltInStep.Beside)
            Art.PaintedAtlas.Add(writer, painting, new(-4, -4, 4, 4, 1), isOpaque: false);
        Art.UiAssets.AddTo(writer, ContentBuild.FindFolder());
        EngineScenes.AddTo(writer, ContentBuild.FindFolder(), [Author.Template("PatchErrorData", texts => texts.With<QorTableData>())]);
        return writer.ToBytes();
    }
}
