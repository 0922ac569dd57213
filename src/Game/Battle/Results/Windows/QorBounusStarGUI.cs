namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>The star of a bonus that a score has reached.</summary>
public class QorBounusStarGUI : Component
{
    public Sprite?[] starSprite = [];
    public string changeSpriteName = "ic_start02_b", eraseSpriteName = "ic_start02_a";

    public void SwitchOn() => Show(changeSpriteName);

    public void SwitchOff() => Show(eraseSpriteName);

    void Show(string name)
    {
        foreach (var star in starSprite)
            star.Alive()?.SpriteName = name;
    }
}
