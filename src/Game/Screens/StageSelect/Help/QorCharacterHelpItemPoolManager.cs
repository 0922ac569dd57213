/*
 * Lends out the rows of the character help and takes them back, with both public methods passing
 * the same HelpItemPoolList to the base class.
 */
namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>Entries of the character help.</summary>
public class QorCharacterHelpItemPoolManager : RowPoolManager<QorCharacterHelpItemPoolManager>
{
    public SceneObject HelpItemPrefab;

    readonly List<SceneObject> HelpItemPoolList = [];

    private protected override string CountText => "CreateIconCount -> ";

    public SceneObject? CreateHelpItem() => HandOutActive(HelpItemPoolList, HelpItemPrefab);

    public void RecycleHelpItem(SceneObject? menu) => GiveBack(HelpItemPoolList, menu);

    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorCharacterHelpItem>() is not { } item)
            return;
        // The item is switched on again by its own Begin, so a reused row needs SetCharacter or
        // SetPlayerCharacter to be called.
        item.Enabled = false;
        item.bCollider.Enabled = true;
        item.SetLayer((int)Layer.UI2D);
        row.Get<DragContents>()?.Panel = null;
    }
}
