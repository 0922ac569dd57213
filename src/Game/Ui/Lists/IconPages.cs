namespace Vantoria.Game.Ui.Lists;

/// <summary>Pages of icons.</summary>
public class IconPages : ListPages<IconGrid, QorItemIcon>
{
    /// <summary>What lies on a page. Asked each time that it comes into sight.</summary>
    internal Func<int, IconPage>? Open;

    private protected override void Fill(IconGrid list, int page, bool fromTop)
    {
        var things = Open!(page);
        (list.Make, list.Tapped, list.First) = (things.Make, things.Tapped, things.First);
        list.Show(things.Count, things.Passed, things.First == null ? 0 : 1, fromTop);
    }
}

/// <summary>The icons of one page.</summary>
/// <param name="Passed">So many pass the filter, and come first.</param>
/// <param name="First">Stands before all things.</param>
internal sealed record IconPage(int Count, int Passed, Func<int, QorItemIcon?> Make, Action<int> Tapped, SceneObject? First = null);
