namespace Vantoria.Game.Ui.Rooms;

/// <summary>Tabs on the edge of a card. The open one has the colour of its cloth and stands a little higher.</summary>
public class RoomTabs : Component
{
    const float Raised = 3;

    const string Closed = "tab_a", Opened = "tab_b";

    public SceneObject[] Tabs = [];
    public Sprite[] Cloths = [];
    public Label[] Words = [];

    /// <summary>Badges, where a room tells behind which tabs something is new.</summary>
    public SceneObject[] News = [];

    internal int Open { get; private set; }

    /// <summary>The place of a tab that was tapped.</summary>
    public int IndexOf(SceneObject tab) => Array.IndexOf(Tabs, tab);

    internal void Tell(ICollection<int> news)
    {
        for (var i = 0; i < News.Length; i++)
            News[i].SetActive(news.Contains(i));
    }

    public void Show(int open)
    {
        Open = open;
        for (var i = 0; i < Tabs.Length; i++)
        {
            var isOpen = i == open;
            Tabs[i].Transform.LocalPosition = Tabs[i].Transform.LocalPosition with { Y = isOpen ? 0 : -Raised };
            (Cloths[i].SpriteName, Cloths[i].Depth) = isOpen ? (Opened, -11) : (Closed, -14);
            Words[i].Alpha = isOpen ? 1 : .86f;
        }
    }
}
