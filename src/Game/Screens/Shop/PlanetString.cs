namespace Vantoria.Game.Screens.Shop;

/// <summary>Small planets on a string. The chosen one is larger than the others, and its name stands below them.</summary>
public class PlanetString : Component
{
    const float Large = 1.28f;

    /// <summary>In the order of the planets.</summary>
    public SceneObject[] Tabs = [];

    public Label Words;

    internal int Open { get; private set; }

    public int IndexOf(SceneObject tab) => Array.IndexOf(Tabs, tab);

    public void Show(int open, string name)
    {
        Open = open;
        Words.Text = name;
        for (var i = 0; i < Tabs.Length; i++)
            Tabs[i].Transform.LocalScale = Vector3.One * (i == open ? Large : 1);
    }
}
