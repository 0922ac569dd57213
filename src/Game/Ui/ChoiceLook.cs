namespace Vantoria.Game.Ui;

/// <summary>How the buttons of the sort pop-ups show whether they are on.</summary>
static class ChoiceLook
{
    public static void Show(Sprite button, bool on) => button.SpriteName = on ? "omakase_sentaku" : "narabijun";

    public static void Show(Sprite button, Sprite mark, bool on)
    {
        Show(button, on);
        mark.Enabled = on;
    }
}
