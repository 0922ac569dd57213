/*
 * Shows one place of a ranking: Init fills the row, SetRank can move it to another rank, and
 * AddCoin1 raises its coins. The first three ranks show a crown, later ones a number. coinCount
 * holds the full sum at once, while the counter on the screen may still be running towards it.
 */
namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>A row of a stage's ranking.</summary>
public class QorBattleRankerGUI : Component
{
    static readonly Color selfColor = new(0, 0.686f, 1, 1), otherColor = new(0.392f, 1, 0.313f, 1);

    public Label? nameLabel, rankLabel;

    /// <summary>The crown of the first three.</summary>
    public Sprite? rankSprite;

    public SceneObject? coinTop;

    /// <summary>Mark of a rank that is still free.</summary>
    public SceneObject? vacantMark;

    public QorNumberAnimationGUI? coinGUI;
    public Vector3 scaleCrownIconRank1, scaleCrownIconRank2, scaleCrownIconRank3;

    internal long coinCount;

    public void Init(int rank, string rname, long rcoin, bool selfFlag, bool empty)
    {
        SetRank(rank);
        nameLabel.Alive()?.Object.SetActive(!empty);
        coinTop.Alive()?.SetActive(!empty);
        vacantMark.Alive()?.SetActive(empty);
        // Name and coins of a free place are hidden, so they aren't written.
        if (empty)
            return;
        if (nameLabel.Alive() is { } name)
            (name.Text, name.Color) = (rname, selfFlag ? selfColor : otherColor);
        coinCount = rcoin;
        coinGUI.Alive()?.SetNumber(rcoin, true);
    }

    /// <summary>
    /// Four digits keep the order of names equal to that of ranks up to 9999: 0009 comes before
    /// 0010, whereas 9 would come after 10.
    /// </summary>
    public void SetRank(int rank)
    {
        // The grid sorts by name.
        Object.Name = $"{rank:D4}";
        var hasCrown = rank < 4;
        if (rankSprite.Alive() is { } crown)
        {
            // From rank 4 the crown stays enabled but is almost transparent.
            crown.Color = Color.White with { A = hasCrown ? 1 : 0.01f };
            if (hasCrown)
            {
                crown.SpriteName = $"ic_ranking_{rank}";
                crown.Transform.LocalScale = rank switch
                {
                    1 => scaleCrownIconRank1,
                    2 => scaleCrownIconRank2,
                    3 => scaleCrownIconRank3,
                    _ => crown.Transform.LocalScale,
                };
            }
        }
        if (rankLabel.Alive() is not { } label)
            return;
        // Crown and number take turns: rank 3 hides the number, rank 4 shows it.
        label.Object.SetActive(!hasCrown);
        if (hasCrown)
            return;
        label.Text = rank.ToString();
        // Takes over only the height, so the number lines up with the name and keeps its own X.
        if (nameLabel.Alive() is { } name)
            label.Transform.LocalPosition = label.Transform.LocalPosition with { Y = name.Transform.LocalPosition.Y };
    }

    public void AddCoin1(long addcoin)
    {
        coinCount += addcoin;
        coinGUI.Alive()?.AddNumberAnime1(addcoin, true);
    }

    public long GetCoinCount() => coinCount;

    /// <summary>
    /// Without a counter the full sum is returned, as if the animation had ended.
    /// </summary>
    public long GetDispCoinCount() => coinGUI.Alive()?.GetDispNumber() ?? coinCount;
}
