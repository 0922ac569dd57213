/*
 * Runs the real program at two display densities and compares where the pointer is put with where
 * the game sees it, in three window sizes.
 */
namespace Vantoria.Program.Tests;

/// <summary>Many laptops show everything at 125 to 200 % of its size.</summary>
public class DisplayScaleTests
{
    const int Width = 1280, Height = 720;

    [Theory]
    [InlineData(96, 1280)]
    [InlineData(120, 1377)]  // 125 %, as much of it as the display has room for above its bars
    public void The_game_sees_the_pointer_where_it_is(int dpi, int width) => PlayedGame.Play(dpi, game =>
    {
        game.WaitFor("Shows Logo");
        // A pixel of difference is allowed for rounding.
        PlayedGame.WaitFor(() => Math.Abs(game.WindowSize().Width - width) <= 1, $"window {width} pixels wide");
        PointAtCorners(game);

        game.Resize(800, 600);
        PlayedGame.WaitFor(() => game.WindowSize() == (800, 600), "smaller window");
        PointAtCorners(game);

        game.Key("F11", until: () => game.WindowSize().Width > width, "whole screen");
        PointAtCorners(game);
    });

    /// <summary>
    /// The picture keeps its shape and is centred, so bars may surround it. At 800 × 600 the scale
    /// is 0.625, the picture 450 high and the bar above it 75; the point 60, 60 is then pointed at
    /// near 38, 112, and the game must report 60, 60 to within one.
    /// </summary>
    static void PointAtCorners(PlayedGame game)
    {
        var (width, height) = game.WindowSize();
        var scale = Math.Min((double)width / Width, (double)height / Height);
        foreach (var (x, y) in ((int, int)[])[(60, 60), (Width - 60, 60), (60, Height - 60), (Width - 60, Height - 60)])
        {
            var (left, top) = ((width - Width * scale) / 2, (height - Height * scale) / 2);
            game.Point((int)Math.Round(left + x * scale), (int)Math.Round(top + y * scale));
            var seen = PlayedGame.Numbers(game.Ask("pointer"));
            Assert.True(Math.Abs(seen[0] - x) <= 1 && Math.Abs(seen[1] - y) <= 1,
                $"Seen at {seen[0]}, {seen[1]} in place of {x}, {y}, in a window of {width} × {height}");
        }
    }
}
