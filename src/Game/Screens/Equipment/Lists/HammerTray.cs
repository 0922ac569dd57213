using Vantoria.Game.Screens.Upgrade.Hammer;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>
/// Replaces the worn item while a hammer is used: the number of marked items, and the experience that the page's pool gives for them.
/// </summary>
public class HammerTray : Component
{
    const int LearnText = 2095900;

    public IconPlace Icon;
    public int IronHammer, GoldHammer;

    public Label UseHammerNum, PoolExp;

    /// <summary>Used share of the pool.</summary>
    public GrowthGauge Pool;

    public RestingButton UpgradeButton;

    /// <summary>As long as something is marked, the first takes the place of the other.</summary>
    public SceneObject ClearButton, BackButton;

    internal int HammerOf(HammerPicks picks) => picks.UpgradeType == UPGRADE_TYPE.GOLDHAMMER ? GoldHammer : IronHammer;

    internal void Show(HammerPicks picks, int pool)
    {
        Object.SetActive(picks.IsOn);
        if (!picks.IsOn)
            return;
        Icon.Show(HammerOf(picks));
        Icon.Icon.Alive()?.levelLabel.Alive()?.Object.SetActive(false);
        UseHammerNum.Text = $"{picks.Items.Count}/{picks.HammerMax}";
        var (used, there) = (picks.UseExp[pool], User.GetPoolEXP(pool));
        PoolExp.Text = Tables.GetText(LearnText).Replace("%p0", $"{used:N0}").Replace("%p1", $"{there:N0}");
        Pool.Show(0, (float)used / Math.Max(there, 1));
        ClearButton.SetActive(picks.Items.Count > 0);
        BackButton.SetActive(picks.Items.Count == 0);
        UpgradeButton.Show(picks.Items.Count == 0);
    }
}
