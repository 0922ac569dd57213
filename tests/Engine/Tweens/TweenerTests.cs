namespace Vantoria.Engine.Tests;

/// <summary>A frame is a tenth of each run here.</summary>
public class TweenerTests
{
    [Theory]
    [InlineData("play 3", 3)]
    [InlineData("play 3, back 1", 2)]
    [InlineData("play 3, toggle 1", 2)]
    [InlineData("play 10, toggle 1", 9)]
    [InlineData("play 10, reset, back", 10)]              // shown at once, so the wrong end is never drawn
    [InlineData("play 10, reset, back 4", 6)]
    [InlineData("play 4, back, reset", 10)]
    [InlineData("play 4, reset, enable 2", 2)]
    [InlineData("play 4, disable 5, enable 2", 6)]
    [InlineData("play 4, hide 5, show 2", 6)]
    [InlineData("delay play 5, play 3", 3)]               // five frames of delay, which is not waited for twice
    [InlineData("delay play 15, back 6", 9)]              // but again after the run is over
    [InlineData("loop play 13", 3)]
    [InlineData("pingpong play 13", 7)]
    [InlineData("pingpong play 13, once 9", 0)]           // ends at the end of the leg it is in
    [InlineData("pingpong play 13, once 9, reset, play 2", 2)]
    public void A_tweener_stands_where_its_orders_lead(string orders, int tenths)
    {
        using var run = new HeadlessRun();
        var tween = Make(run);

        foreach (var order in orders.Split(' ', ','))
        {
            switch (order)
            {
                case "play": tween.Play(); break;
                case "back": tween.Play(false); break;
                case "toggle": tween.Toggle(); break;
                case "reset": tween.Reset(); break;
                case "enable": tween.Enabled = true; break;
                case "disable": tween.Enabled = false; break;
                case "show": tween.Object.SetActive(true); break;
                case "hide": tween.Object.SetActive(false); break;
                case "delay": tween.Delay = 0.1f; break;
                case "loop": tween.Style = TweenStyle.Loop; break;
                case "pingpong": tween.Style = TweenStyle.PingPong; break;
                case "once": tween.Style = TweenStyle.Once; break;
                case "": break;
                default: run.Frames(int.Parse(order)); break;
            }
        }

        Assert.Equal(tenths, tween.Position.X, 3);
    }

    [Fact]
    public void A_tweener_can_be_played_again_from_its_own_finish()
    {
        using var run = new HeadlessRun();
        var tween = Make(run);
        var ends = new List<float>();
        tween.Finished.Add(t =>
        {
            ends.Add(tween.Position.X);
            Assert.False(t.Enabled);
            if (ends.Count < 3)
                t.Toggle();
        });

        tween.Play();
        run.Frames(50);

        Assert.Equal([10, 0, 10], ends);
        Assert.False(tween.Enabled);

        // A window that is created closed: it tells so in the next frame.
        tween.Factor = 0;
        tween.Play(false);
        run.Frames(1);
        Assert.Equal(4, ends.Count);
        Assert.Equal(0, ends[3]);
    }

    static PositionTween Make(HeadlessRun run) => run.Make<PositionTween>(t =>
        (t.To, t.Duration, t.Enabled) = (new(10, 0, 0), 0.2f, false));
}
