using System.Collections;

namespace Vantoria.Game.Ui.Rooms;

/// <summary>The evolution of a companion or the player: the screen turns white, two signs are stamped into it, and the new figure appears.</summary>
public class GrowingShow : Component
{
    /// <summary>Seconds: until all is white, from sign to sign, and for which they are seen at least.</summary>
    const float Fade = 1, Between = 0.5f, Shown = 1.5f;

    /// <summary>Longest time that the animation waits for the figure; a later one appears visibly.</summary>
    const float Patience = 10;

    /// <summary>Signs come from before the screen, and vanish into it.</summary>
    static readonly Vector3 large = new(2.6f, 2.6f, 1), small = new(0.001f, 0.001f, 1);

    public QorMaskAnimation Transma;

    /// <summary>Each with the tween that stamps it.</summary>
    public ScaleTween[] Signs = [];

    public string kakuseiSpriteSound = "", endSound = "";

    internal bool IsShown { get; private set; }

    /// <param name="turn">Exchanges the figure while the screen is white.</param>
    /// <param name="isReady">Whether the new figure has loaded.</param>
    internal IEnumerator Play(Action turn, Func<bool> isReady)
    {
        IsShown = true;
        Transma.StartMask(Fade, 1, Color.White);
        yield return Wait.Seconds(Fade);
        turn();
        var began = Time.Now;
        foreach (var sign in Signs)
        {
            sign.Object.SetActive(true);
            sign.From = large;
            sign.Restart();
            Sound(kakuseiSpriteSound);
            yield return Wait.Seconds(Between);
        }
        while (Time.Now < began + Shown || !isReady() && Time.Now < began + Patience)
            yield return null;
        foreach (var sign in Signs)
        {
            sign.From = small;
            sign.Play(forward: false);
        }
        Transma.CloseMask(Fade, Color.White);
        Sound(endSound);
        yield return Wait.Seconds(Fade);
        foreach (var sign in Signs)
            sign.Object.SetActive(false);
        IsShown = false;
    }

    static void Sound(string name)
    {
        if (name != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(name, 1, 1);
    }
}
