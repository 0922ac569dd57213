namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Stands below the question before a draw: whether the reveal is skipped, and whether a list follows then.</summary>
public class RevealChoice : Component
{
    const float Dim = .4f;

    public CheckBox Skips, Lists;

    /// <summary>Text of the second box.</summary>
    public Label ListWords;

    protected override void CreationStep() => Skips.Changed.Add(_ => ShowUse());

    /// <summary>As the player has chosen before. A ring for fun remembers its own choice, and is told in words in place of a list.</summary>
    public void Show()
    {
        Lists.Object.SetActive(!QorSlotScene2Paramater.IsForFun);
        (Skips.IsChecked, Lists.IsChecked) =
            (QorSlotScene2Paramater.IsForFun ? User.GetEnjoySlotSkipSetting() : User.GetSlotSkipSetting(), User.GetDispSlotResultSetting());
        ShowUse();
    }

    /// <summary>Applies the choice to this draw and stores it for the next ones.</summary>
    public void Keep(QorSlotScene2Paramater loft)
    {
        if (QorSlotScene2Paramater.IsForFun)
        {
            User.SetEnjoySlotSkipSetting(Skips.IsChecked);
            return;
        }
        (loft.isSlotSkip, loft.isDispSlotResult) = (Skips.IsChecked, Lists.IsChecked);
        User.SetSlotSkipSetting(Skips.IsChecked);
        User.SetDispSlotResultSetting(Lists.IsChecked);
    }

    /// <summary>The list can only be chosen when reveals are skipped.</summary>
    void ShowUse()
    {
        Lists.Enabled = Skips.IsChecked;
        ListWords.Alpha = Lists.Enabled ? 1 : Dim;
        // A tick there would promise a list that doesn't come.
        Lists.CheckMark.Alive()?.Alpha = Lists.Enabled && Lists.IsChecked ? 1 : 0;
    }
}
