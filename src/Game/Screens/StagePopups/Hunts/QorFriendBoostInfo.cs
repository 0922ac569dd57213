/*
 * Shows the friends' bonus factor, their points against the next step, and icons for what is
 * raised. The numbers come from Run.Hunt, which CheckFriendBonus of the hunt's card must have
 * filled for the same stage beforehand. A stage without a row in the boost table hides the whole
 * panel.
 */
namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>How much stronger the party is on a stage because friends have played lately.</summary>
public class QorFriendBoostInfo : Component
{
    const string Boosts = "mst_friend_boost";

    const int TimesText = 2005110;

    /// <summary>Attack and health, and the third for everything else.</summary>
    public Sprite[] ParamIcon = [];

    public Label Ratio, TotalPoint;
    public SceneObject Root;

    public static bool IsBoosted(int stage) => Tables.ContainsId(Boosts, stage);

    public void SetFriendBoostInfo(int sID)
    {
        if (!IsBoosted(sID))
        {
            Root.SetActive(false);
            return;
        }
        Ratio.Text = Tables.GetText(TimesText).Put("%d", Run.Hunt.FriendBonus.ToString("G"));
        var points = Run.Hunt.FriendPoints;
        // The first threshold above the points is the next goal: with steps at 100 and 200, 150
        // points show as 150/200. Beyond the last step this is 0, and the points stand alone.
        var next = Enumerable.Range(1, QorSubjugationInfoPopUp.Steps).Select(step => Tables.GetIntFromLabel(Boosts, sID, $"pt_{step}"))
            .FirstOrDefault(needed => needed > points);
        TotalPoint.Text = (next > 0 ? $"{points}/{next}" : $"{points}") + Tables.GetText(Tables.GetIntFromLabel(Boosts, sID, "text_id"));
        SetParamIcon(sID, Tables.GetTableData(Boosts)!);
    }

    void SetParamIcon(int sID, QorTableData adata)
    {
        if (adata.GetIntFromId(sID, "type") != 0)
            return;
        (ParamIcon[0].SpriteName, ParamIcon[1].SpriteName) = ("ic_atkall_para", "ic_heartup_para");
        SetDrawParamIcon(false);
    }

    /// <param name="one">Shows only the third icon.</param>
    void SetDrawParamIcon(bool one)
    {
        for (var i = 0; i < ParamIcon.Length; i++)
            ParamIcon[i].Enabled = i == 2 == one;
    }
}
