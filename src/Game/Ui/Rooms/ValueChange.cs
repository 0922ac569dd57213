namespace Vantoria.Game.Ui.Rooms;

/// <summary>The present value and the value after the purchase. Once that is paid, the number counts up to it with knocks.</summary>
public class ValueChange : Component
{
    /// <summary>Seconds.</summary>
    internal const float RollTime = 2f / 3;

    const string Knock = "P_SE_Bounce_Wood_1";

    /// <summary>Label for a value without a comparison.</summary>
    public Label Only;

    /// <summary>Holds the labels of a comparison.</summary>
    public SceneObject Comparison;

    public Label Before, After, Difference;

    long from, to;
    float passed = RollTime;

    public void Show(long value)
    {
        (from, to, passed) = (value, value, RollTime);
        Only.Text = $"{value:N0}";
        Compare(false);
    }

    public void Show(long before, long after)
    {
        (from, to, passed) = (before, after, RollTime);
        (Before.Text, After.Text) = ($"{before:N0}", $"{after:N0}");
        Difference.Text = $"{(after < before ? '−' : '+')}{Math.Abs(after - before):N0}";
        Difference.Color = after < before ? RoomColors.Worse : RoomColors.Better;
        Compare(true);
    }

    /// <summary>Turns the preview into the present value.</summary>
    public void Settle()
    {
        if (from == to)
        {
            Show(to);
            return;
        }
        Only.Text = $"{from:N0}";
        Compare(false);
        passed = 0;
    }

    protected override void FrameStep()
    {
        if (passed >= RollTime)
            return;
        passed += Time.Frame;
        if (passed < RollTime)
        {
            Only.Text = $"{from + (long)((to - from) * (double)(passed / RollTime)):N0}";
            return;
        }
        Show(to);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Knock, 1, 1);
    }

    void Compare(bool on)
    {
        Comparison.SetActive(on);
        Only.Object.SetActive(!on);
    }
}
