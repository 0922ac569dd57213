namespace Vantoria.Game.Screens.Upgrade;

/// <summary>A short shelf with the chosen materials. Those without a place on it are only counted.</summary>
public class MaterialShelf : Component
{
    public IconPlace[] Places = [];
    public Label[] Counts = [];

    /// <summary>Behind the last place.</summary>
    public Label More;

    internal void Show(IReadOnlyCollection<QorItemIconData> chosen)
    {
        var place = 0;
        foreach (var material in chosen)
        {
            if (place < Places.Length)
            {
                Places[place].Show(material.ItemId);
                Counts[place].Text = $"×{material.UseNum}";
            }
            place++;
        }
        More.Text = place > Places.Length ? $"+{place - Places.Length}" : "";
        for (; place < Places.Length; place++)
        {
            Places[place].Clear();
            Counts[place].Text = "";
        }
    }
}
