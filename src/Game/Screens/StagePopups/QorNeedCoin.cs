namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A badge with a number of coins; it grows with the number. For template authors; no template uses it yet.</summary>
public class QorNeedCoin : Component
{
    public Sprite BG;
    public Label Coin;

    /// <summary>Width for one digit, and for each further one.</summary>
    public int DefaultSize = 90, OneCharSize = 20;

    public void SetNeedCoin(int _coin)
    {
        Coin.Text = $"{_coin:#,0}";
        BG.Transform.LocalScale = BG.Transform.LocalScale with { X = DefaultSize + OneCharSize * (Coin.Text.Length - 1) };
    }
}
