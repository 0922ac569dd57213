using Vantoria.Engine.Ui;

namespace Vantoria.Bench;

/// <summary>The finger of an automatic player: as fast as a person's can be.</summary>
static class HastyFinger
{
    /// <summary>Seconds between two touches.</summary>
    const float Pause = 0.1f;

    /// <summary>Between two looks for something to touch. Searching the scene in each frame would hold up the game that is measured.</summary>
    const float Glance = 0.03f;

    static float lastTouch, lastGlance;

    public static bool IsDown { get; private set; }

    static Vector2 Middle => new(Screen.Width / 2f, Screen.Height / 2f);

    /// <summary>Lifts it; true when the player has time to look for something else.</summary>
    public static bool IsFree()
    {
        if (IsDown)
        {
            Input.Release();
            IsDown = false;
            lastTouch = Time.RealNow;
        }
        if (Time.RealNow - lastTouch < Pause || Time.RealNow - lastGlance < Glance)
            return false;
        lastGlance = Time.RealNow;
        return true;
    }

    public static void Touch(Vector2 place, string what = "the screen")
    {
        MapWatch.TellTouch(what);
        Input.Press(place);
        IsDown = true;
    }

    public static void TouchAnywhere() => Touch(Middle);

    /// <summary>Touches what a touch cuts short: the notice at the start, a story, enemies who come in, and a thing that is revealed.</summary>
    /// <returns>There was something like it.</returns>
    public static bool CutShort()
    {
        // The notice waits longer when it hasn't been read before.
        if (Objects.First<Caution>() is { cType: OpeningScreen.CautionType.WAIT })
            TouchAnywhere();
        else if (QorSceneManager.Instance?.DrawScene is QorStoryScene { WaitLoadStory: false, isRelease: false })
            Touch(new(5, 5));
        else if (QorBattleManager.Instance.Alive() is { battleState: QorBattleManager.BattleState.Enter })
            TouchAnywhere();
        else if (Objects.First<QorNewItemGet>() != null)
            Touch(new(Screen.Width / 2f, 20));
        else
            return false;
        return true;
    }

    /// <summary>At the place of the title's text.</summary>
    public static bool FindStart(out Vector2 place)
    {
        place = new(Screen.Width / 2f, Screen.Height / 16f);
        return UiInput.TargetAt(place) is { Name: "StartArea" };
    }
}
