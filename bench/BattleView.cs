/*
 * Times the drawing of a battle view with twelve posed figures, sparks and 300 widgets. Prepare
 * builds the scene and lays the widgets on a layer with a camera of its own. Each Round moves the
 * scene on by a sixtieth of a second and fades the labels, while the bars stay as they are. End
 * disposes the scene before the base class ends.
 */
using Vantoria.Engine.Tests.Drawing;

namespace Vantoria.Bench;

/// <summary>Forty pictures a second of a battle without a graphics card.</summary>
sealed class BattleView() : WindowBenchmark("Drawing: a battle view at 1280 × 720", mark: 25)
{
    readonly Vector3[] corners = [.. Enumerable.Repeat(Vector3.One, 60_000)];
    readonly uint[] pixels = new uint[1280 * 720];
    /// <summary>
    /// Holds the labels only, since the bars aren't changed by Round.
    /// </summary>
    readonly List<Label> numbers = [];
    BattleScene scene = null!;
    float time;

    public override long GarbageMark => 1024;

    public override void Prepare()
    {
        base.Prepare();
        // Outlines are smooth, as players see them.
        Graphics.Samples = 4;
        scene = new BattleScene(figureCount: 12, enemyCount: 0);
        BattleScene.AddSparks();
        AddWidgets();
    }

    public override void Round()
    {
        scene.Pose(time += 1 / 60f);
        // Climbs from 0.5 to just under 1 and drops back every half second of scene time: at 1.2
        // seconds it is 0.7.
        foreach (var number in numbers)
            number.Alpha = 0.5f + time % 0.5f;
        Host.StepFrame();
    }

    /// <summary>As many corners moved by two matrices each, and the pixels filled once.</summary>
    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(time);
        foreach (ref var corner in corners.AsSpan())
            corner = (Vector3.Transform(corner, turn) + Vector3.Transform(corner, turn)) / 2;
        pixels.AsSpan().Fill((uint)time);
    }

    /// <summary>150 unit bars with 100 numbers and 50 names over them: 300 widgets, of which a third changes.</summary>
    void AddWidgets()
    {
        const int layer = 8, columns = 10;
        // The battle camera leaves out the widgets' layer and the camera below sees nothing else,
        // so no widget is drawn by both.
        scene.Camera.Mask = ~(1 << layer);
        var root = new SceneObject("Root").On(layer).With<UiRoot>();
        // Clears only the depth, so the battle picture stays visible behind the widgets.
        new SceneObject("UI camera").At(0, 0, -100).With<Camera>(c =>
            (c.Orthographic, c.Size, c.Far, c.Clear, c.Depth, c.Mask) = (true, 1, 200, ClearMode.Depth, 1, 1 << layer));
        var atlas = new Atlas { Texture = Texture.White, SpriteList = [new AtlasSprite { Name = "bar", Outer = new Rect(0, 0, 1, 1) }] };
        for (var i = 0; i < 300; i++)
        {
            // Ten columns and 15 rows. The remainder by 150 puts the labels on the places of the
            // bars: label 163 lies over bar 13, at x -166, y 244.
            var place = root.Object.Child("Widget").At(-490 + i % 150 % columns * 108, 280 - i % 150 / columns * 36).On(layer);
            if (i < 150)
                place.Scaled(78, 10).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Color) = (atlas, "bar", new Color(0.4f, 0.8f, 0.4f, 0.8f)));
            else
                numbers.Add(place.Scaled(16, 16).With<Label>(l => (l.Text, l.Depth) = (i < 250 ? $"{i * 37}" : "Unit name", 1)));
        }
    }

    public override void End()
    {
        scene.Dispose();
        base.End();
    }
}
