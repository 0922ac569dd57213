namespace Vantoria.Game.Ui.Lists;

/// <summary>Pages of icons.</summary>
public class IconPages : ListPages<IconGrid, QorItemIcon>
{
    /// <summary>Gives the content of a page; called each time the page becomes visible.</summary>
    internal Func<int, IconPage>? Open;

    private protected override void Fill(IconGrid list, int page, bool fromTop)
    {
        var things = Open!(page);
        (list.Make, list.Tapped, list.First) = (things.Make, things.Tapped, things.First);
        list.Show(things.Count, things.Passed, things.First == null ? 0 : 1, fromTop);
        if (things.Reason != null)
            list.Reason.Alive()?.Text = things.Reason;
    }
}

/// <summary>The icons of one page.</summary>
/// <param name="Passed">Number of icons that pass the filter; they come first.</param>
/// <param name="First">An optional icon before all items.</param>
/// <param name="Reason">Why there is none, on pages that differ in it.</param>
internal sealed record IconPage(int Count, int Passed, Func<int, QorItemIcon?> Make, Action<int> Tapped, SceneObject? First = null,
    string? Reason = null);
