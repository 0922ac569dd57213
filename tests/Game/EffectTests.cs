/*
 * Plays ribbons, tweens, colour changes and material effects in a headless run and compares their
 * state after a given time. Time passes only through run.Frames and run.Seconds, so values in the
 * middle and at the end of an effect can be foreseen. Most effects work on a renderer or label of
 * the same object, which a test creates first and reads afterwards. One test also checks that the
 * effects allocate nothing while they run.
 */
namespace Vantoria.Game.Tests;

public sealed class EffectTests : IDisposable
{
    readonly HeadlessRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_ribbon_follows_what_moves_and_stands_still_with_the_battle()
    {
        var line = run.Make<LineRenderer>();
        var ribbon = line.Object.With<QorTrailRenderer>();
        var battle = run.MakeBattle();
        void Fly(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                ribbon.Transform.Move(new(0.1f, 0, 0));
                run.Frames(1);
            }
        }

        Fly(3);
        // Two points for each frame of 0.02 seconds after the first; the end lags behind by the last of them.
        Assert.Equal([0.3f, 0.25f, 0.2f, 0.15f, 0.1f], ribbon.positions.Take(ribbon.positionCount).Select(p => MathF.Round(p.X, 4)));
        Assert.Equal(5, line.Count);

        // While the scene is stopped, a second passes without the ribbon losing a point.
        battle.StartSceneStop(2);
        run.Seconds(1);
        Assert.Equal(5, ribbon.positionCount);
        battle.EndSceneStop();

        Fly(100);
        // Two points a frame, each of which lives about ten frames, keep the ribbon at some twenty
        // points. Those 0.2 seconds are also why standing still for 0.3 seconds empties it and
        // switches the line off.
        Assert.InRange(ribbon.positionCount, 19, 22);
        run.Seconds(0.3f);
        Assert.True(ribbon.positionCount == 0 && !line.Enabled);
    }

    [Fact]
    public void A_hitch_does_not_overflow_a_short_ribbon()
    {
        var ribbon = run.Make<LineRenderer>().Object.With<QorTrailRenderer>();
        (ribbon.maxPositionCount, ribbon.dispStepTime, ribbon.interpolateMode) = (4, 0.001f, QorTrailRenderer.InterpolateMode.BezierSpline);
        // Called once the fields above have their values, so that the ribbon starts with them.
        ribbon.Init();
        for (var i = 0; i < 5; i++)
        {
            ribbon.Transform.Move(Vector3.One);
            run.Frames(1);
        }
        Assert.Equal(4, ribbon.positionCount);
    }

    /// <summary>
    /// The list is worked through from its end: blue waits for its start at 1 second, and only then
    /// is it the turn of red. At 0.9 seconds nothing has changed yet, although red has no waiting
    /// time of its own.
    /// </summary>
    [Fact]
    public void The_last_change_of_colour_comes_first()
    {
        var line = run.Make<LineRenderer>();
        var ribbon = line.Object.With<QorTrailColorRenderer>();
        ribbon.colorChangeData = [new() { targetStartColor = new(1, 0, 0) }, new() { startTime = 1, targetStartColor = new(0, 0, 1) }];
        run.Seconds(0.9f);
        Assert.Equal(Color.White, line.StartColor);
        run.Seconds(1.15f);
        // Its time was over long ago, so it applies at once.
        Assert.Equal(new(1, 0, 0), line.StartColor);
    }

    [Fact]
    public void Things_are_moved_and_sized_and_nothing_is_left_of_it()
    {
        var (thing, ends) = (new SceneObject("Thing"), 0);
        QorUtilTween.Position(thing, new(3, 0, 0), 0.2f, EaseType.linear, () => ends++);
        QorUtilTween.Scale(thing, new(2), 0.2f, EaseType.linear, null);
        run.Seconds(0.1f);
        Assert.InRange(thing.Transform.Position.X, 1, 2);
        run.Seconds(0.2f);
        // The callback came exactly once, and no helper object is left below the thing. The second
        // tween shows that the callback may be null.
        Assert.Equal((new Vector3(3, 0, 0), new Vector3(2), 1, 0),
            (thing.Transform.Position, thing.Transform.LocalScale, ends, thing.Transform.Count));
    }

    [Theory]
    [InlineData(QorUtilTweenRotateAround.EffectType.SwirlMin, 0)]
    [InlineData(QorUtilTweenRotateAround.EffectType.SwirlBig, 1.9999f)]    // half a turn away on a circle of radius 1
    [InlineData(QorUtilTweenRotateAround.EffectType.Circle, 3)]
    public void Things_go_around_a_point(QorUtilTweenRotateAround.EffectType way, float distance)
    {
        var thing = new SceneObject("Thing").At(3, 0, 0);
        thing.With<QorUtilTweenRotateAround>()
            .Play(way, thing, Vector3.Zero, way == 0 ? Vector3.UnitY : default, way == 0 ? 90 : MathF.PI, 0.5f, EaseType.linear, null);
        run.Seconds(0.6f);
        Assert.Equal(distance, thing.Transform.Position.Length(), 3);
    }

    /// <summary>
    /// The picture drifts by its rate per second, so one second gives an offset of 1 and 2, and the
    /// paused second adds nothing.
    /// </summary>
    [Fact]
    public void A_drifting_picture_waits_while_paused()
    {
        var sheet = Sheet("Unlit/Texture");
        var drift = sheet.Object.With<QorUVScroll>(s => s.uvAnimationRate = new(1, 2));
        run.Seconds(1);
        drift.SetPause(true);
        run.Seconds(1);
        Assert.Equal(1, sheet.Material!.GetOffset("_MainTex").X, 3);
        Assert.Equal(2, sheet.Material.GetOffset("_MainTex").Y, 3);
        // Without a renderer the component switches itself off.
        Assert.False(new SceneObject("Nothing to draw").With<QorUVScroll>().Enabled);
    }

    /// <summary>
    /// The figure's material gets the first position until the waiting time of 0.5 seconds is over
    /// and the end position after it. The test looks shortly before and after that moment.
    /// </summary>
    [Fact]
    public void A_gate_lets_its_figure_go_in_time()
    {
        var figure = Sheet("Effect/Cut");
        run.Make<QorSummonGate>(gate =>
            (gate.targetRenderer, gate.ObjectPos, gate.ObjectEndPos, gate.isChange, gate.WaitChangeTime) =
                (figure, new(1, 2, 3), new(9, 9, 9), true, 0.5f));
        run.Seconds(0.4f);
        Assert.Equal(new(1, 2, 3, 0), figure.Material!.GetVector("_ObjPos"));
        run.Seconds(0.2f);
        Assert.Equal(new(9, 9, 9, 0), figure.Material.GetVector("_ObjPos"));
    }

    /// <summary>
    /// The bias is read from a bundle opened from its bytes, so it has to be stored with the
    /// texture and not just set on the one in memory. A negative bias chooses a more detailed
    /// mipmap.
    /// </summary>
    [Fact]
    public void Pictures_of_a_model_are_packed_sharper()
    {
        var skin = new Picture(4, 4).ToTexture();
        skin.Name = "skin";
        var model = Author.Template("Model", o =>
        {
            o.With<MeshRenderer>(r => r.SharedMaterial = new(Shader.Find("Unlit/Texture")!) { Name = "skin", MainTexture = skin });
            o.With<QorTextureAdjust>();
        });
        model.Prepare();

        var bundle = new BundleWriter("Model");
        bundle.Add(model);
        Assert.Equal(-1.68f, Bundle.Open(bundle.ToBytes()).Load<Texture>("skin")!.MipmapBias);
    }

    [Fact]
    public void What_moves_in_each_frame_makes_no_garbage()
    {
        var ribbon = run.Make<LineRenderer>().Object.With<QorTrailColorRenderer>();
        ribbon.colorChangeData = [new()];
        var sheet = Sheet("Effect/Cut");
        sheet.Object.With<QorUVScroll>();
        // Ping-pong never ends, so the tween still has work to do in the frames that are measured.
        sheet.Object.With<WyxTweenColor>(t => t.Style = TweenStyle.PingPong);
        run.Make<QorMaterialProxyProperty>(m => (m.targetRenderer, m.proxyPropertys) =
            (sheet, [new() { propertyName = "_CutOffset", XvalueCurve = Curve.Line(0, 0, 1, 1) }]));
        run.Make<QorSoundManager2>();
        // A first flight fills caches and buffers before anything is measured.
        Fly();

        Assert.Equal(0, Garbage.Of(Fly));

        void Fly()
        {
            for (var i = 0; i < 50; i++)
            {
                ribbon.Transform.Move(Vector3.UnitX);
                run.Frames(1);
            }
        }
    }

    static MeshRenderer Sheet(string shader) => new SceneObject("Sheet").With<MeshRenderer>(r => r.SharedMaterial = new(Shader.Find(shader)!));

    [Fact]
    public void A_window_fades_and_its_texts_keep_their_colour()
    {
        // Switched off while it is built, so that the fade starts with the values set below when
        // the window becomes active.
        var window = new SceneObject("Window").Off();
        var text = window.Child("Text").With<Label>(label => label.Color = new(1, 0, 0));
        var root = window.With<QorTweenColorRoot>(r => (r.duration, r.from, r.to) = (0.2f, Color.White with { A = 0 }, Color.White));
        window.SetActive(true);
        run.Seconds(0.1f);
        Assert.InRange(text.Alpha, 0.3f, 0.7f);
        run.Seconds(0.2f);
        // The fade is multiplied with the label's own red. If it replaced the colour, the text
        // would be white now.
        Assert.Equal(new(1, 0, 0), text.Color);
        root.Play(false);
        run.Seconds(0.3f);
        Assert.Equal(new(1, 0, 0, 0), text.Color);
    }

    /// <summary>
    /// The sign gives the direction and the number the group. Group 3 matches no tweener and must
    /// not even switch the panel on, while group 2 does so and plays. The scale tween belongs to
    /// group 1 and stays at its start throughout.
    /// </summary>
    [Fact]
    public void One_number_plays_a_group_of_tweeners_forwards_or_backwards()
    {
        var panel = new SceneObject("Panel").Off();
        var slide = panel.With<PositionTween>(t => (t.TweenGroup, t.To, t.Duration, t.Enabled) = (2, Vector3.One, 0.1f, false));
        var other = panel.With<ScaleTween>(t => (t.TweenGroup, t.Enabled) = (1, false));
        var send = run.Make<WyxSendTween>(s => (s.tweenTarget, s.tweenGroup) = (panel, 2));

        send.PlayGroup(3);
        Assert.False(panel.Active);
        send.PlayGroup(2);
        run.Seconds(0.2f);
        Assert.Equal(Vector3.One, slide.Position);
        send.PlayGroup(-2);
        run.Seconds(0.2f);
        Assert.Equal(Vector3.Zero, slide.Position);
        Assert.Equal(0, other.Factor);
    }

    [Fact]
    public void A_figures_card_fits_the_screen()
    {
        using var rules = new RulesRun();
        // The display is set before the card is made, because the expected corner belongs to this
        // screen.
        rules.Rules.Display = new(1280, 720);
        var cards = rules.Run.Make<QorCreatePolygon>(maker => maker.shaderAlpha = Shader.Find("Line/Fade")!);
        var card = cards.CreateTextureObject(null!, "Figure", new(0, 1, 0), QorCreatePolygon.PolygonType.CHARA);
        var corner = card.Get<MeshHolder>()!.Mesh!.Vertices[2];
        Assert.Equal((0.5069f, 0.9705f), (MathF.Round(corner.X, 4), MathF.Round(corner.Y, 4)));
    }
}
