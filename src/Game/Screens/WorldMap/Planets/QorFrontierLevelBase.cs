namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>One rank of a planet's stage. Its object is named "FrontierLevelBase" and the rank: the start of the stage reads it from there.</summary>
public class QorFrontierLevelBase : Component
{
    public QorFrontierRankList FrontierRankList;

    /// <summary>Reward for a victory.</summary>
    public Label SweetsNum;

    /// <summary>Over a closed rank.</summary>
    public SceneObject BG_Mask;

    public SceneObject NewIcon, ClearIcon;

    /// <summary>Grows when the rank opens.</summary>
    public ScaleTween Opening;

    bool isOpened;

    internal void Show(int honey, bool isOpen, bool isClear, bool isNew)
    {
        SweetsNum.Text = honey.ToString();
        BG_Mask.SetActive(!isOpen);
        ClearIcon.SetActive(isClear);
        NewIcon.SetActive(isNew);
        isOpened = isOpen;
    }

    public void TapFrontierLevelBase()
    {
        if (isOpened)
            FrontierRankList.Start(this);
        else
            QorLevelBase.TellBefore(Array.IndexOf(FrontierRankList.frontierLevelBase, this));
    }
}
