/*
 * Lends pictures of members and takes them back into the list that serves the requests.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Pictures of members.</summary>
public class QorCharaIconPoolManager : RowPoolManager<QorCharaIconPoolManager>
{
    public SceneObject CharaIconPrefab;

    readonly List<SceneObject> CharaIconPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    public SceneObject? CreateCharaIcon() => HandOutActive(CharaIconPoolList, CharaIconPrefab);

    public void RecycleCharaIcon(SceneObject? menu) => GiveBack(CharaIconPoolList, menu);

    /// <summary>
    /// Runs InitCharaIcon on a row that has the icon component; any other row is left as it is.
    /// </summary>
    private protected override void Clear(SceneObject row) => row.Get<QorCharaIcon>()?.InitCharaIcon();
}
