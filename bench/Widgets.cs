/*
 * Fills a window with 500 groups of four widgets and measures a frame in two cases: all of them
 * shifted beforehand, or none touched. Both cases share the scene and the plain round, which
 * transforms 36,000 vectors by one matrix, so their times can be compared directly.
 */
using Vantoria.Engine.Tests.Ui;

namespace Vantoria.Bench;

/// <summary>A screen of 500 rows, each with a back, a picture, a button and a text, in a window without a graphics card.</summary>
abstract class WidgetBenchmark(string what, double mark) : WindowBenchmark(what, mark)
{
    const int Rows = 500, Columns = 20;

    readonly List<Transform> nodes = [];
    readonly Vector3[] plain = new Vector3[9000 * 4];
    int frame;

    public override void Prepare()
    {
        base.Prepare();
        var root = new SceneObject("Root").With<UiRoot>().Object;
        new SceneObject("Camera").At(0, 0, -100).With<Camera>(c =>
            (c.Orthographic, c.Size, c.Far, c.Background) = (true, 1, 200, new(0.5f, 0.8f, 0.9f)));
        var art = WidgetArt.Paint();
        for (var i = 0; i < Rows; i++)
        {
            float x = -500 + i % Columns * 52, y = 280 - i / Columns * 22;
            Add<SlicedSprite>(root, x, y, 50, 20, s => (s.Atlas, s.SpriteName) = (art, "row"));
            Add<SlicedSprite>(root, x + 16, y, 16, 14, s => (s.Atlas, s.SpriteName, s.Depth) = (art, "btn_ok", 1));
            Add<Sprite>(root, x - 15, y, 14, 14, s => (s.Atlas, s.SpriteName, s.Depth) = (art, "star", 2));
            Add<Label>(root, x, y, 9, 9, l => (l.Text, l.Color, l.Depth) = ("剣士Lv7", new(0.3f, 0.2f, 0.2f), 3));
        }
        // The first frame with the new widgets is stepped here, so it is not part of a round.
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        var move = Matrix4x4.CreateTranslation(1, 2, 3);
        for (var i = 0; i < plain.Length; i++)
            plain[i] = Vector3.Transform(new(i, 1, 1), move);
    }

    protected void MoveAll()
    {
        // The steps follow a cosine, so their sum swings within about ten units of the start and
        // the widgets do not drift out of view however many rounds run.
        var way = new Vector3(0, MathF.Cos(frame++ * 0.1f), 0);
        foreach (var node in nodes)
            node.LocalPosition += way;
    }

    void Add<T>(SceneObject root, float x, float y, float width, float height, Action<T> set) where T : Widget
    {
        var o = root.Child("Widget").At(x, y).Scaled(width, height);
        o.With(set);
        nodes.Add(o.Transform);
    }
}

sealed class MovingWidgets() : WidgetBenchmark("Widgets: 2,000 that all move, at 1280 × 720", mark: 20)
{
    public override long GarbageMark => 0;

    public override void Round()
    {
        MoveAll();
        Host.StepFrame();
    }
}

sealed class StillWidgets() : WidgetBenchmark("Widgets: 2,000 that stand still", mark: 1)
{
    public override long GarbageMark => 0;

    public override void Round() => Host.StepFrame();
}
