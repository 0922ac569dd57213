namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The smith comes over with his anvil, and takes the place of whoever stands before the mirror.</summary>
public class SmithsAnvil : Component
{
    const float AnvilTop = 50;

    public QorItemEquipUpgrade EquipScene;
    public ThingToy OnAnvil;

    internal void Light(int thing)
    {
        Switch(true);
        Lay(thing);
    }

    internal void GoOut() => Switch(false);

    internal void Lay(int thing)
    {
        OnAnvil.Show(thing);
        // Dolls stand on it.
        OnAnvil.Transform.LocalPosition = OnAnvil.Transform.LocalPosition with { Y = OnAnvil.IsFigure ? AnvilTop : AnvilTop + OnAnvil.ThingSize / 4 };
    }

    void Switch(bool on)
    {
        Object.SetActive(on);
        EquipScene.Figure.Object.SetActive(!on);
        // They would look out above the card.
        EquipScene.EquipChange!.Kinds.Object.SetActive(!on);
    }
}
