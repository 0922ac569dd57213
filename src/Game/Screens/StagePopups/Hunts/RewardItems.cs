namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>The things that a reward gives, in a row with their counts.</summary>
public class RewardItems : Component
{
    const string Rewards = "mst_rewards";

    public IconPlace[] Places = [];
    public Label[] Counts = [];

    /// <summary>What they are called, where there is room for it.</summary>
    public Label? Names;

    /// <summary>Distance between two items.</summary>
    public int iconInterval;

    /// <summary>Around the middle; otherwise they begin at the left.</summary>
    public bool IsCentred;

    internal void Show(params ReadOnlySpan<int> rewards)
    {
        var shown = 0;
        List<string> names = [];
        foreach (var reward in rewards)
            for (var n = 1; shown < Places.Length && Tables.GetIntFromLabel(Rewards, reward, $"item_id_{n}") is > 0 and var item; n++)
            {
                var count = Tables.GetIntFromLabel(Rewards, reward, $"item_num_{n}");
                Places[shown].Object.SetActive(true);
                Places[shown].Show(item);
                names.Add(Tables.GetItemNameFromID(item));
                Counts[shown++].Text = count > 1 ? $"×{count}" : "";
            }
        Names.Alive()?.Text = string.Join(QorDataTableManager.Comma, names);
        for (var i = 0; i < Places.Length; i++)
        {
            var place = Places[i].Transform;
            place.LocalPosition = place.LocalPosition with { X = (i - (IsCentred ? (shown - 1) / 2f : 0)) * iconInterval };
            if (i >= shown)
                Places[i].Object.SetActive(false);
        }
    }
}
