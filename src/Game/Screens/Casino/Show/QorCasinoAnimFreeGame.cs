namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>A ribbon over the reels: the number of free spins, the remaining ones, and the guest's gift.</summary>
public class QorCasinoAnimFreeGame : Component
{
    const int WonText = 2021222, LeftText = 2021223, OverText = 2021224, GuestText = 2021225;

    public Label Words;

    /// <summary>Out of the dark, and away again.</summary>
    public ScaleTween Ribbon;

    public void ShowWon(int spins) => Show(WonText, spins);

    /// <param name="spins">0: the free spins are over.</param>
    public void ShowLeft(int spins) => Show(spins > 0 ? LeftText : OverText, spins);

    public void ShowReward(int medals) => Show(GuestText, medals);

    public void Hide() => Ribbon.Play(forward: false);

    void Show(int text, int number)
    {
        Words.Text = Tables.GetText(text).Put("%d", $"{number:N0}");
        Ribbon.Restart();
    }
}
