namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>A mark below the pages: the number of ranks, the open one, and the missions done in each.</summary>
public class QorUnderLevel : Component
{
    static readonly Vector3 behind = new(0.7f, 0.7f, 1);

    public Transform Scale;
    public Label Number;

    /// <summary>One for each mission.</summary>
    public Sprite[] Star = [];

    internal void Show(int rank, List<int>? missions)
    {
        Number.Text = rank.ToString();
        for (var i = 0; i < Star.Length; i++)
            Star[i].SpriteName = MissionText.Star(missions?.ElementAtOrDefault(i) is > 0);
    }

    internal void Choose(bool isInFront) => Scale.LocalScale = isInFront ? Vector3.One : behind;
}
