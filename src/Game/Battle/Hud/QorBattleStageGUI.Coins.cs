namespace Vantoria.Game.Battle.Hud;

// The coins of the battle.
public partial class QorBattleStageGUI
{
    const float Digit = 20, Separator = 15;

    public Transform? coinTransform;
    public QorNumberAnimationGUI? coinGUI;

    /// <summary>The coin; it makes way for a longer number.</summary>
    public SceneObject? coinImageObj;

    /// <summary>Only x is used; height and depth are those of the counter.</summary>
    public Vector3 coinStartPositionH = new(-220, 0, 0), coinStartPositionV = new(-220, 0, 0);

    public float screenVOffsetX;

    /// <summary>The battle is won: the coins are on their way to the window that counts them.</summary>
    bool coinDisp;

    public void SetCoin(long coin)
    {
        PlaceCoin(coin);
        coinGUI.Alive()?.SetNumberAnime1(coin, true);
    }

    public void AddCoin(long coin) => SetCoin((coinGUI.Alive()?.GetNowNumber() ?? 0) + coin);

    public void SetCoinZero()
    {
        SetCoin(0);
        coinDisp = true;
    }

    public void SetHeartZero() => mvpGUI.Alive()?.SetNumberAnime1(0, true);

    Vector3 WithPlaceOfCoins(Vector3 start) => coinTransform != null ? coinTransform.LocalPosition with { X = start.X } : start;

    void ShowCoins(long coin)
    {
        coinDisp = false;
        coinTransform.Alive()?.Object.SetActive(true);
        PlaceCoin(coin);
        coinGUI.Alive()?.SetNumber(coin, true);
    }

    void PlaceCoin(long coin)
    {
        var after = 0;
        for (var rest = coin; rest >= 10; rest /= 10)
            after++;
        coinImageObj.Alive()?.Transform.LocalPosition = new(-Digit * after - Separator * (after / 3), 0, 0);
    }

    void adjustBoxPosition()
    {
        if (coinTransform == null)
            return;
        coinTransform.LocalPosition = IsUpright ? coinStartPositionV + new Vector3(screenVOffsetX, 0, 0)
            : coinStartPositionH + (reactionTotalHPGauge.Alive()?.coinAdjustPos ?? Vector3.Zero);
    }

    void HideSpentCoins()
    {
        if (!coinDisp || Battle?.battleClearGUI == null || coinGUI.Alive()?.GetDispNumber() != 0)
            return;
        coinTransform.Alive()?.Object.SetActive(false);
        coinDisp = false;
    }
}
