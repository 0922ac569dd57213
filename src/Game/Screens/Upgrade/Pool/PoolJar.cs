namespace Vantoria.Game.Screens.Upgrade.Pool;

/// <summary>One of the four jars in which experience waits that things could not take.</summary>
public class PoolJar : Component
{
    const int EmptyText = 2095971;

    public Sprite Inside;
    public Label? Count;

    /// <summary>Colour of the jar, by the slot of the equipment.</summary>
    public Color[] Colors = [];

    internal void Show(int pool, long amount)
    {
        (Inside.Color, Inside.Enabled) = (Colors[pool], amount > 0);
        Count.Alive()?.Text = amount == 0 ? Tables.GetText(EmptyText) : $"{amount:N0}";
    }
}
