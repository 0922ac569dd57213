using Vantoria.Engine.Ui;

namespace Vantoria.Window.Tests.Players;

/// <summary>
/// A player with random input, repeatable from a seed: taps, quick taps, two fingers at once, drags, the back key, turns of the device, pauses.
/// </summary>
sealed class OddPlayer : Alerts
{
    /// <summary>Taps that lead back from anywhere.</summary>
    const int PatienceForTheWayBack = 400;

    /// <summary>Within which a battle ends one way or the other.</summary>
    const int MostShots = 150;

    readonly WalkedGame game;
    readonly bool hasPhone;
    readonly List<string> done = [], errors = [];
    RandState dice;

    /// <summary>The phone asks, and everything else waits.</summary>
    Action? answer;

    public OddPlayer(WalkedGame game, int seed)
    {
        (this.game, dice, hasPhone) = (game, new(seed), seed % 2 == 0);
        TakeDevice();
    }

    /// <summary>The touches so far, for the error message.</summary>
    public string Story => string.Join("\n", done);

    /// <summary>Errors of all runs of the game. A restart is logged as a warning, and is intended by some buttons.</summary>
    public IEnumerable<string> Errors => errors.Concat(game.Run.Errors).Where(error => error != "Game Restart!!!");

    public void Play(int moves)
    {
        for (var move = 0; move < moves; move++)
        {
            DoAnything();
            // Often continues during the last touch's animation.
            Pass(dice.Range(0, 3) == 0 ? 0 : dice.Range(0, 40));
        }
    }

    /// <summary>With taps and the back key alone, like a lost player.</summary>
    public void ReturnToMap()
    {
        var shots = 0;
        for (var taps = 0; !Eyes.IsOnMap(); taps++)
        {
            if (taps == PatienceForTheWayBack || shots == MostShots)
                throw new InvalidOperationException(
                    $"No way back to the map from {WalkedGame.Shown}, which shows: {string.Join(" | ", Eyes.Texts())}");
            // Some battles can only be left by their end; and before the map, back leads out of the game.
            if (WalkedGame.Shown is QorBattleScene && dice.Range(0, 6) > 0 && game.TryShoot())
                (taps, shots) = (0, shots + 1);
            else if (WalkedGame.Shown is not (QorTitleScene or QorLoginScene) && dice.Range(0, 4) == 0)
                PressBack();
            else if (dice.Range(0, 4) == 0)
                TapAt(AnyPlace(), "somewhere");
            else
                TapButton();
            Pass(45);
        }
    }

    public override void Show(string title, string text, string yes, string? no, Action<string> pressed)
    {
        var label = no != null && dice.Range(0, 2) == 0 ? no : yes;
        answer = () =>
        {
            Note($"{label} to \"{text}\"");
            pressed(label);
        };
    }

    void DoAnything()
    {
        switch (dice.Range(0, 20))
        {
            case < 9:
                TapButton();
                break;
            case < 11:
                TapButton();
                TapButton();
                break;
            case 11:
                TapWithTwoFingers();
                break;
            case < 14:
                TapAt(AnyPlace(), "somewhere");
                break;
            case < 17:
                Drag();
                break;
            case 17:
                PressBack();
                break;
            case 18:
                Turn();
                break;
            default:
                Pause();
                break;
        }
    }

    void TakeDevice()
    {
        if (!hasPhone)
            return;
        Device.Kind = DeviceKind.Android;
        Device.Alerts = this;
    }

    void TapButton()
    {
        if (Interlocked.Exchange(ref answer, null) is { } tell)
        {
            tell();
            return;
        }
        if (FindButton() is var (name, place))
            TapAt(place, name);
        else
            TapAt(AnyPlace(), "somewhere, as there is no button");
    }

    void TapAt(Vector2 place, string what)
    {
        Note($"tap {what}");
        Input.Press(place);
        Pass(dice.Range(1, 4));
        Input.Release();
        Pass(1);
    }

    void TapWithTwoFingers()
    {
        var (one, other) = (FindButton(), FindButton());
        Note($"two fingers on {one?.Name} and {other?.Name}");
        Input.Press(one?.Place ?? AnyPlace());
        Input.Press(other?.Place ?? AnyPlace(), finger: 1);
        Pass(1);
        Input.Release();
        Input.Release(finger: 1);
        Pass(1);
    }

    void Drag()
    {
        var (from, to) = (FindButton()?.Place ?? AnyPlace(), AnyPlace());
        Note($"drag from {from} to {to}");
        Input.Press(from);
        var steps = dice.Range(1, 10);
        for (var step = 1; step <= steps; step++)
        {
            Pass(1);
            Input.MoveTo(Maths.Lerp(from, to, (float)step / steps));
        }
        Pass(dice.Range(0, 2));
        Input.Release();
    }

    void PressBack()
    {
        Note("back key");
        Input.Type(Key.Escape);
        Pass(1);
    }

    void Turn()
    {
        var way = (Orientation)dice.Range(0, (int)Orientation.Auto);
        Note($"turn to {way}");
        Screen.TurnDevice(way);
    }

    void Pause()
    {
        Note("pause");
        game.Run.Pause(true);
        game.Run.Frames(dice.Range(0, 3));
        game.Run.Pause(false);
    }

    /// <summary>One that a finger can reach. Rows of a list count as one, or they would hide the others.</summary>
    (string Name, Vector2 Place)? FindButton()
    {
        var reached = Eyes.ButtonPlaces().GroupBy(button => button.Name).ToArray();
        if (reached.Length == 0)
            return null;
        var alike = reached[dice.Range(0, reached.Length)].ToArray();
        return alike[dice.Range(0, alike.Length)];
    }

    Vector2 AnyPlace() => new(dice.Range(0, Screen.Width), dice.Range(0, Screen.Height));

    void Pass(int frames)
    {
        for (; frames > 0; frames--)
        {
            game.Step();
            if (App.IsPlaying)
                continue;
            Note("the game has ended, and is started again");
            errors.AddRange(game.Run.Errors);
            game.Restart();
            TakeDevice();
        }
    }

    void Note(string what) => done.Add($"{WalkedGame.Shown?.GetType().Name}: {what}");
}
