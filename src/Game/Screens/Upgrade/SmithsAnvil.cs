namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The smith with his anvil. In the dressing loft he replaces the figure before the mirror.</summary>
public class SmithsAnvil : Component
{
    const float AnvilTop = 50;

    /// <summary>The dressing loft when the anvil is used there; null in its own room.</summary>
    public QorItemEquipUpgrade? EquipScene;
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
        if (EquipScene.Alive() is not { } loft)
            return;
        Object.SetActive(on);
        loft.Figure.Object.SetActive(!on);
    }
}
