namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>Fills the player's own gauge, because experience of the items also counts for the player.</summary>
public class QorItemEquipUpgradeExpUpController : Component
{
    const float FillTime = 1.6f;

    public Label levelLabel, expLabel;
    public GrowthGauge CharaEXPBar;

    /// <summary>The level knocks when it rises.</summary>
    public ScaleTween levelTween;
    public string levelSound = "";

    RisingGauge? gauge;
    long all;

    internal bool IsFilling => gauge is { Left: > 0 };

    /// <param name="granted">Experience that has been added since.</param>
    internal void Begin(int level, int experience, long granted)
    {
        all = granted;
        gauge = new(level, experience, granted, Rules.ExperienceToRise);
        Show(gauge);
    }

    /// <summary>Skips to the end.</summary>
    internal void Finish()
    {
        if (IsFilling)
            Add(gauge!, gauge!.Left);
    }

    protected override void FrameStep()
    {
        if (IsFilling)
            Add(gauge!, Math.Clamp((long)(all * (Time.Frame / FillTime)), 1, gauge!.Left));
    }

    void Add(RisingGauge gauge, long more)
    {
        if (gauge.Add(more))
        {
            levelTween.Restart();
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(levelSound, 1, 1);
        }
        Show(gauge);
    }

    void Show(RisingGauge gauge)
    {
        levelLabel.Text = $"{gauge.Level}";
        CharaEXPBar.Show(gauge.Share, 0, atOnce: true);
        expLabel.Text = gauge.Needed == 0 ? "" : $"{gauge.Gained:N0}/{gauge.Needed:N0}";
    }
}
