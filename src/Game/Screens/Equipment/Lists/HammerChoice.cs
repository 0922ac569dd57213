namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>One of the hammers that the player can take. Without any left, or with nothing that it could improve, its button is grey, and still says why.</summary>
public class HammerChoice : Component
{
    public int Hammer;
    public IconPlace Icon;
    public ImageButton Button;
    public string NormalSprite = "", EmptySprite = "";
    public Label Count, MaxSelect;

    /// <summary>The smith has one of his days.</summary>
    public SceneObject Event;

    internal void Show(int count, bool helps, string selection, bool isSpecial)
    {
        Icon.Show(Hammer);
        // Hides the number of upgrades that one hammer counts for.
        Icon.Icon.Alive()?.levelLabel.Alive()?.Object.SetActive(false);
        Button.NormalSprite = count > 0 && helps ? NormalSprite : EmptySprite;
        (Count.Text, MaxSelect.Text) = ($"×{count}", selection);
        Event.SetActive(isSpecial);
    }
}
