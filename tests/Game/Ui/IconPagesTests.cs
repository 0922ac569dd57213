/*
 * Checks a strip of pages that is turned sideways and whose last page is followed by the first.
 * Three frames, each a grid with its own window, serve all five pages, and Open tells a frame what
 * its page holds. Because page n has n + 1 icons, the icon counts in Seen tell which pages are in
 * the window and in what order. Show sets the page, Turn starts the movement, and the run's time
 * carries it out.
 */
using Vantoria.Content.Managers;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Five pages behind a window for one; page n has n + 1 icons.</summary>
public sealed class IconPagesTests : IDisposable
{
    const float Width = 400;

    readonly RulesRun world = new();
    readonly IconPages pages;

    public IconPagesTests()
    {
        world.Run.Make<QorInputManager>();
        Objects.Instantiate(ItemIcons.Pool());
        world.Table("itemdatas", "id category sort icon rank", "1 97 1 1 1");
        pages = world.Run.Make<IconPages>(strip =>
        {
            (strip.Lying, strip.EndsMeet, strip.Strip) = (Width, true, strip.Object.Child("Strip"));
            strip.Frames = [.. Enumerable.Range(0, 3).Select(i => strip.Strip.Child("Frame" + i).With<IconGrid>(grid =>
            {
                grid.Window = strip.Object.Child("Window" + i).With<Panel>(panel => panel.ClipRange = new(0, -150, Width, 300));
                grid.Range = grid.Object.Child("List").With<QorRangeSpecification>();
                grid.Lying = new() { Columns = 4, Rows = 5, First = new(-150, -50, 0), Pitch = new(100, 100) };
            }))];
        });
        pages.Open = page => new(page + 1, page + 1,
            _ => QorIconPoolManager.Instance.CreateItemIcon(1, false, false, 0, 1, 0, false, null)!.Get<QorItemIcon>(), _ => { });
    }

    /// <summary>The icons of the pages that are seen, from left to right.</summary>
    string Seen => string.Join(' ', pages.Frames.Where(frame => frame.Object.Active)
        .Select(frame => (Place: frame.Transform.LocalPosition.X + pages.Strip.Transform.LocalPosition.X, frame.Shown.Count))
        .Where(frame => Math.Abs(frame.Place) < Width).OrderBy(frame => frame.Place).Select(frame => frame.Count));

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Turning on from page 4 brings page 0 in from the right, so "5 1" is seen; turning back from
    /// page 0 brings page 4 in from the left, which gives the same picture.
    /// </summary>
    [Theory]
    // The page, the direction, and the pages that pass the window.
    [InlineData(1, 1, "2 3")]
    [InlineData(1, -1, "1 2")]
    [InlineData(4, 1, "5 1")]
    [InlineData(0, -1, "5 1")]
    public void The_next_page_comes_from_its_side_also_where_the_ends_meet(int page, int by, string passing)
    {
        pages.Show(5, page);
        world.Run.Seconds(1);
        Assert.Equal($"{page + 1}", Seen);

        pages.Turn(by);
        // Midway through the movement, when the old and the new page are both partly in the
        // window.
        world.Run.Seconds(0.15f);
        Assert.Equal(passing, Seen);
        world.Run.Seconds(1);
        // The added 5 keeps the remainder from being negative: from page 0 back is (0 - 1 + 5) % 5
        // + 1 = 5.
        Assert.Equal($"{(page + by + 5) % 5 + 1}", Seen);
        // Once the movement is over, the frame of the old page must be switched off, not just out
        // of sight.
        Assert.Single(pages.Frames, frame => frame.Object.Active);
    }
}
