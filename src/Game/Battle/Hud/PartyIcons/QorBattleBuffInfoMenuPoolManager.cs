/*
 * Hands out and takes back rows of the bonus list through the base class, keeping them in one list
 * that both directions must share.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>Pools the lines in the list of the party's bonuses.</summary>
public class QorBattleBuffInfoMenuPoolManager : RowPoolManager<QorBattleBuffInfoMenuPoolManager>
{
    public SceneObject BattleBuffInfoMenuPrefab;

    readonly List<SceneObject> BattleBuffInfoMenuPoolList = [];

    private protected override string CountText => "Create BattleBuffInfoMenu Count -> ";

    public SceneObject? CreateBattleBuffInfoMenu() => HandOutActive(BattleBuffInfoMenuPoolList, BattleBuffInfoMenuPrefab);

    public void RecycleBattleBuffInfoMenu(SceneObject? menu) => GiveBack(BattleBuffInfoMenuPoolList, menu);

    /// <summary>
    /// Dropping the atlas keeps a waiting row from holding on to it. Labels, background and
    /// CharaIcon are left alone, as SetBuff sets them anew.
    /// </summary>
    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorBattleBuffInfoMenu>() is not { } menu)
            return;
        menu.PrincessSkillIcon.Atlas = null;
        menu.PrincessSkillIcon.Enabled = menu.PrincessSkillAttribute.Enabled = menu.ItemIcon.Enabled = false;
    }
}
