namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>One rank of a planet's stage. Its object is named "FrontierLevelBase" and the rank: the start of the stage reads it from there.</summary>
public class QorFrontierLevelBase : Component
{
    public QorFrontierRankList FrontierRankList;

    /// <summary>Reward for a victory.</summary>
    public Label SweetsNum;

    /// <summary>Pictures of the planet's honeys.</summary>
    public SceneObject[] Honeys = [];

    /// <summary>Over a closed rank.</summary>
    public SceneObject BG_Mask;

    public SceneObject NewIcon, ClearIcon;

    /// <summary>Grows when the rank opens.</summary>
    public ScaleTween Opening;

    bool isOpened;

    /// <param name="kinds">Numbers of the honeys that the stage gives.</param>
    internal void Show(int honey, int[] kinds, bool isOpen, bool isClear, bool isNew)
    {
        SweetsNum.Text = honey.ToString();
        for (var i = 0; i < Honeys.Length; i++)
        {
            const float apart = 21, small = 30, single = 44;
            Honeys[i].SetActive(kinds.Contains(i));
            var (place, size) = (Honeys[i].Transform, kinds.Length > 1 ? small : single);
            (place.LocalPosition, place.LocalScale) = (place.LocalPosition with { X = kinds.Length > 1 ? (i - 1) * apart : 0 }, new(size, size, 1));
        }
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
