namespace Vantoria.Game.Ui.Icons;

/// <summary>An icon on the page that increases a battle's drops; it shows the count instead of the level.</summary>
public partial class QorDropIncreaseItemIconGUI : ResultItemIcon
{
    public override void changeComit(bool isAnimation) => changeComitRatePow(isAnimation, 1);

    public void changeComitRatePow(bool isAnimation, int ratePow)
    {
        DrawPicture(isAnimation);
        if (levelLabel != null)
        {
            levelLabel.Enabled = dispLevel >= 1;
            levelLabel.Text = $"x{ratePow * dispLevel}";
        }
        DrawNew(isAnimation);
    }
}
