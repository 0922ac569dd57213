/*
 * Shows the friends' bonus for one stage and stays hidden where there is none. Init looks for a
 * bonus only while the map draws P_AREA_SELECT, and a click goes to the callback of the latest
 * Init.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>On a planet: the bonus from friends who play there.</summary>
public class QorFriendBonusInfo : Component
{
    const int FriendsText = 2003021;

    public Label rateLabel, numLabel;
    public ButtonMessage? button;
    public SceneObject Root;

    Action? btnClickCallback;

    protected override void CreationStep() => Root.SetActive(false);

    public void Init(int stageID, Action? btnClickCallback)
    {
        this.btnClickCallback = btnClickCallback;
        var bonus = Run.WorldMapDrawType == DRAW_MAP_TYPE.P_AREA_SELECT
            ? Run.PlanetBonuses.HelpersAt(stageID)
            : null;
        Root.SetActive(bonus != null);
        if (bonus == null)
            return;
        // A bonus of 5 reads "+5%".
        rateLabel.Text = $"+{bonus.GetBonus:G}%";
        numLabel.Text = Tables.GetText(FriendsText).Put("%d", $"{bonus.bonus_friend_count}");
    }

    public void ClickButton() => btnClickCallback?.Invoke();
}
