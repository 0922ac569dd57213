/*
 * Finds the highest level that a companion can reach with the gold at hand, then shows levels,
 * attack, health and price before and after the training. Drawing keeps the level and the price in
 * fields, and a tap on OK closes the dialog and hands both to the parent scene, which does the
 * rest.
 */
namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Asks whether a companion shall be trained as far as coins and the player's own level allow.</summary>
public class QorMaxLevelUpConfirmationDialog : SlidingDialog
{
    const int TitleText = 2017154;

    public QorNPCUpgradeFrame NPCUpgradeFrame;
    public Label Title, NowCoin;
    public ValueChange Level, Atk, HP;
    public PriceTotal NeedCoin;
    public QorCostOffPopUp CostOffPopUp;

    /// <summary>
    /// Set by each draw, even one that ends without opening the dialog.
    /// </summary>
    int reached;
    long price;

    /// <summary>Shows the reason instead when the member can't be trained.</summary>
    internal void DrawMaxLevelUpConfirmationDialog(Trainee member)
    {
        var (scene, now) = (NPCUpgradeFrame.Parent, member.Level);
        (reached, var limit) = TrainingPrice.Reach(member, scene.NowGold);
        // With no level to gain, the scene tells the limit that Reach gave, and the dialog isn't
        // opened.
        if (reached <= now)
        {
            scene.Tell(limit);
            return;
        }
        // Covers the whole climb from now to reached, and is kept so that OK passes on the same
        // sum that was shown.
        price = TrainingPrice.Between(member, now, reached);
        Title.Text = Tables.GetText(TitleText).Put("%s", member.Name);
        Level.Show(now, reached);
        member.StatusAt(now, out var attack, out var health);
        member.StatusAt(reached, out var newAttack, out var newHealth);
        Atk.Show(attack, newAttack);
        HP.Show(health, newHealth);
        NeedCoin.Show(price, scene.NowGold);
        NowCoin.Text = $"{scene.NowGold:N0}";
        var percent = TrainingPrice.PercentOff(member.JobID);
        if (percent > 0)
            CostOffPopUp.SetPercent(percent, false);
        else
            CostOffPopUp.ErasePercent();
        Open();
    }

    public void TapOkButton()
    {
        if (!CanTap)
            return;
        Close();
        NPCUpgradeFrame.Parent.FinLevelUpNPC(reached, price);
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }
}
