/*
 * Tests the window in which a number is dialled on two drums, tens and ones. Each case opens it
 * from its template, drags both drums, answers with OK or Cancel and reads what the nested Told
 * received.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Game.Tests.Ui;

public sealed class ReelTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Start 7 reads 0 and 7; drags of 4 and 2 would make 49, which is cut to 45. Drags of 2.5 and
    /// 3.5 settle on 2 and 4. Cancel reports the start.
    /// </summary>
    [Theory]
    // Largest number, start, the drags of both drums in digits, and the reported number.
    [InlineData(45, 7, 4, 2, true, 45)]
    [InlineData(45, 7, 4, 2, false, 7)]
    [InlineData(150, 0, 2.5f, 3.5f, true, 24)]
    [InlineData(20, 12, 5, -9, true, 20)]
    public void A_dialled_number_stays_in_its_limits(int largest, int start, float tens, float ones, bool ok, int expected)
    {
        world.Run.Make<QorInputManager>();
        world.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        var told = new SceneObject("Window").With<Told>();
        var reel = Objects.Instantiate(ReelWindow.Template, told.Transform).Get<QorDramReel>()!;
        reel.MaterialSet = told.Object;
        reel.SetDramReel(largest, start, false, told.Object, nameof(Told.GetDramReelVal));
        world.Run.Seconds(1);

        Drag(reel.ReelScr[0], tens);
        Drag(reel.ReelScr[1], ones);
        if (ok)
            reel.TapOKButton();
        else
            reel.TapCancelButton();
        // The window is already answered, so this tap must add neither a number nor a closing.
        reel.TapOKButton();

        Assert.Equal([expected], told.Numbers);
        Assert.Equal(1, told.Closed);
    }

    /// <summary>
    /// Imitates a finger: touch, shift, let go, then a second for the drum to settle on a digit.
    /// </summary>
    void Drag(QorReelObject drum, float digits)
    {
        drum.ReelTap();
        drum.ListOffset.Transform.LocalPosition += new Vector3(0, digits * drum.NumberSize, 0);
        drum.DownInput = false;
        drum.CheckIndex();
        world.Run.Seconds(1);
    }

    sealed class Told : Component
    {
        public readonly List<int> Numbers = [];
        public int Closed;

        public void GetDramReelVal(SceneObject reel) => Numbers.Add(reel.Get<QorDramReel>()!.GetVal());

        public void CloseDramReelDialog() => Closed++;
    }
}
