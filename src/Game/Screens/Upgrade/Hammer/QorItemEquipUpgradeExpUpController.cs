namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>What the player's things have learned he has learned, too: his gauge fills, over as many levels as it takes.</summary>
public class QorItemEquipUpgradeExpUpController : Component
{
    const float FillTime = 1.6f;

    public Label levelLabel, expLabel;
    public GrowthGauge CharaEXPBar;

    /// <summary>The level knocks when it rises.</summary>
    public ScaleTween levelTween;
    public string levelSound = "";

    int level, needed;

    /// <summary>Of the level, and how much is still to come.</summary>
    long gained, left, all;

    internal bool IsFilling => left > 0;

    /// <param name="granted">What has been learned since.</param>
    internal void Begin(int level, int experience, long granted)
    {
        (gained, left, all) = (experience, granted, granted);
        Reach(level);
        Show();
    }

    /// <summary>At once to the end.</summary>
    internal void Finish()
    {
        if (IsFilling)
            Add(left);
    }

    protected override void FrameStep()
    {
        if (IsFilling)
            Add(Math.Clamp((long)(all * (Time.Frame / FillTime)), 1, left));
    }

    void Add(long more)
    {
        left -= more;
        gained += more;
        var before = level;
        // The table's last level needs nothing more.
        while (needed > 0 && gained >= needed)
        {
            gained -= needed;
            Reach(level + 1);
        }
        if (level > before)
        {
            levelTween.Restart();
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(levelSound, 1, 1);
        }
        Show();
    }

    void Reach(int level)
    {
        this.level = level;
        needed = Tables.GetIntFromLabel("levelups", level, "exp_ball_0");
        levelLabel.Text = $"{level}";
    }

    void Show()
    {
        CharaEXPBar.Show(needed == 0 ? 1 : (float)gained / needed, 0, atOnce: true);
        expLabel.Text = needed == 0 ? "" : $"{gained:N0}/{needed:N0}";
    }
}
