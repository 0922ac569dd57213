using Vantoria.Engine.Ui;

namespace Vantoria.Content.Road.Returns;

// How the player touches the screen.
internal sealed partial class Evening
{
    /// <summary>Between the lines of a card.</summary>
    public const string Between = " | ";

    /// <summary>What the deed has touched, in its order.</summary>
    readonly List<string> touched = [];

    public void Wait(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
            Step();
    }

    public void Until(Func<bool> reached)
    {
        // Downloads take real time, and the game's runs much faster.
        for (var end = Time.RealNow + 20 * Patience; !reached(); Step())
            if (Time.RealNow > end)
                throw new TimeoutException($"Waits in vain: {Describe()}");
    }

    /// <summary>With a finger, as soon as the button that calls this can be reached by one.</summary>
    public void Touch(string call)
    {
        touched.Add(call);
        Vector2 place = default;
        Until(() => Taps.FindButton(call, out place));
        // What slides has arrived then.
        Wait(.6f);
        Until(() => Taps.FindButton(call, out place));
        TouchAt(place);
    }

    public void Touch(SceneObject part)
    {
        Vector2 place = default;
        Until(() => Taps.IsReached(part, out place));
        TouchAt(place);
        Wait(.6f);
    }

    public void TouchAt(Vector2 place)
    {
        Input.Press(place);
        Step();
        Step();
        Input.Release();
        Step();
        Step();
    }

    /// <summary>Looks at everything that comes by itself, until that is over and the player is where he wants to be.</summary>
    public void ReadOn(Func<bool> reached)
    {
        var calmSince = Time.Now;
        for (var end = Time.RealNow + 20 * Patience; Time.Now < calmSince + Calm;)
        {
            if (Time.RealNow > end)
                throw new TimeoutException($"Does not come to rest: {Describe()}");
            var moves = GoOn() || !reached() || !IsStill;
            for (var frame = 0; frame < 8; frame++)
                Step();
            if (moves)
                calmSince = Time.Now;
        }
    }

    /// <summary>The same for what a room shows, which may leave it free for touches: it is over when no new picture comes.</summary>
    void Watch()
    {
        HashSet<int> seen = [];
        var end = Time.Now + LongestShow;
        ReadOn(() =>
        {
            if (Time.Now > end)
                return true;
            var picture = 0;
            foreach (var sign in Signs(Shown))
                picture ^= sign.GetHashCode(StringComparison.Ordinal);
            return !seen.Add(picture);
        });
    }

    bool GoOn()
    {
        // A game of medals that was interrupted is taken up again.
        if (QorSceneManager.Instance?.DrawScene is QorLoginScene && Taps.FindButton("TapYes", out var yes))
        {
            TouchAt(yes);
            return true;
        }
        // The server is busy, or slow.
        if (heard == sight.During && QorPopUpManager.Instance?.DialogManager.Alive() is { isDialog: true } && Taps.FindButton("TapYes", out yes))
        {
            TouchAt(yes);
            return true;
        }
        if (Objects.First<QorNewItemGet>() != null && !Taps.FindButton(waysOn[0], out _))
        {
            TouchAt(new(Screen.Width / 2f, 20));
            return true;
        }
        // In a room this button may begin the next thing.
        var isInRoom = QorSceneManager.Instance?.AddScene is RoomScreen;
        foreach (var way in waysOn)
            if (!(isInRoom && way == "TapOKButton") && Taps.FindButton(way, out var place))
            {
                // A window that still closes is not another one.
                if (WindowAt(place) is (var first, _) && first != lastWindow)
                    Wait(ReadingTime);
                if (WindowAt(place) is var (words, isAnswer) && words != lastWindow)
                {
                    lastWindow = words;
                    if (!isAnswer)
                        told.Add(words);
                    else if (heard != null)
                        (heard == sight.During ? sight.Answers : told).Add(words);
                }
                TouchAt(place);
                return true;
            }
        return false;
    }

    /// <summary>The words of the card, dialog or help that lies in front, and whether it only answers what he has just done.</summary>
    (string Words, bool IsAnswer)? WindowAt(Vector2 place)
    {
        if (UiInput.TargetAt(place).Alive() is not { } touched)
            return null;
        Component?[] windows = [touched.GetAbove<MapNotice>(), touched.GetAbove<QorDialogBase>(), touched.GetAbove<QorTutorialsManager>()];
        return Array.Find(windows, window => window != null) is not { } window ? null
            : (string.Join(Between, window.GetAllBelow<Label>().Where(IsSeen).Select(WordsOf).Where(text => text != "").Distinct()),
                window is QorDialogBase || window is MapNotice && heard == sight.During && !isGreeted);
    }
}
