/*
 * Lends trait icons and takes them back into one list, with no clearing step of its own, so a
 * borrower should set the whole content anew.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>The traits of members.</summary>
public class QorCharacteristicIconPoolManager : RowPoolManager<QorCharacteristicIconPoolManager>
{
    public SceneObject CharacteristicIconPrefab;

    readonly List<SceneObject> CharacteristicIconPoolList = [];

    public SceneObject? CreateCharacteristicIcon() => HandOutActive(CharacteristicIconPoolList, CharacteristicIconPrefab);

    public void RecycleCharacteristicIcon(SceneObject? menu) => GiveBack(CharacteristicIconPoolList, menu);
}
