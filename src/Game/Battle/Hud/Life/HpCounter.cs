namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>A sign with a number beside a unit's bar: lives, shields, rates.</summary>
public class HpCounter
{
    public SceneObject? root;
    public QorNumberAnimationGUI? number;

    /// <summary>Seconds of a count.</summary>
    public float speed = 0.5f;

    /// <summary>Value of the counter while it is hidden.</summary>
    public int hiddenNumber;

    public bool IsShown => root != null && root.ActiveSelf;

    public void Show(bool on) => root.Alive()?.SetActive(on);

    /// <summary>Sets the number without animation.</summary>
    public void Set(long count) => number.Alive()?.SetNumber(Math.Max(count, 0), true);

    /// <summary>Counts to the value, or hides.</summary>
    public void Follow(bool on, long value, bool immediate = false)
    {
        if (root == null || number == null)
            return;
        var target = on ? value : hiddenNumber;
        if (IsShown == on && number.GetNowNumber() == target)
            return;
        root.SetActive(on);
        if (on && !immediate)
            number.SetNumberAnime1(target, speed, true);
        else
            number.SetNumber(target, true);
    }

    /// <summary>A factor as percent.</summary>
    public void FollowRate(bool on, float rate) => Follow(on, (long)MathF.Floor(rate * 100));
}
