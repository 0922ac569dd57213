/*
 * Fills a reward row either from an item and its count, or from a title with a fixed icon and no
 * number.
 */
namespace Vantoria.Game.Screens.Achievements;

/// <summary>One reward of an achievement.</summary>
public class QorAchievementDetailContents : Component
{
    const int TitleScroll = 990001;

    public IconPlace Icon;
    public Label labelRewardName, labelRewardNum;

    internal void Init(int id, int num)
    {
        // A count of 0 or less still reads ×1.
        Icon.Show(id);
        (labelRewardName.Text, labelRewardNum.Text) = (Tables.GetItemNameFromID(id), $"×{Math.Max(num, 1)}");
    }

    internal void InitTitle(string title)
    {
        Icon.Show(TitleScroll);
        (labelRewardName.Text, labelRewardNum.Text) = (title, "");
    }
}
