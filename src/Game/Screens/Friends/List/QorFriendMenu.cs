using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

/// <summary>Another player, as lists, letters and the search for friends show him.</summary>
public class QorFriendMenu : Component
{
    const int NoStageText = 400000101;

    /// <summary>On paper: green for a friend, red for all others.</summary>
    const string OfFriend = "2E7F3C", OfStranger = "C8452E";

    public QorBattleRouletteIcon Icon;
    public Label Honor, PlayerName, Atk, Hp;

    /// <summary>Effects of the dress and the pet.</summary>
    public Label AvatarParamLabel, SupporterLabel;

    public Label LastLoginTime, LastStageName;

    /// <summary>Only told where there is room for everything: the skill that comes with a dress.</summary>
    public Label? PrincessSkillName;

    /// <summary>They take turns in a row; where there is room for everything there are none.</summary>
    public SceneObject[] ParamPanel = [];

    internal FriendStatusStr FriendData = new();

    QorFriendList? friendList;

    /// <param name="_list">Told when the row is tapped.</param>
    public void SetMyData(QorFriendList? _list, FriendStatusStr? Str, bool isFrined)
    {
        friendList = _list;
        if (Str == null)
            return;
        FriendData = Str;
        PlayerName.Text = $"[{(isFrined ? OfFriend : OfStranger)}]{Str.UserName}[-]";
        Honor.Text = Rules.GetTitleName(Str.TitleNameID);
        (Atk.Text, Hp.Text) = ($"{Str.Atk:N0}", $"{Str.HP:N0}");
        Icon.SetLevel(Str.Level);
        Icon.SetIconJob(Str.JobID, QorBattleRouletteIcon.LooksLikeMember(Str.JobID));
        LastLoginTime.Text = Rules.CreateTimeComparisonText(Rules.TimeComparison(Str.LastTime));
        LastStageName.Text = Tables.GetText(Tables.ContainsId("stagedatas", Str.LastStageID)
            ? Tables.GetIntFromLabel("stagedatas", Str.LastStageID, "stage_name_id")
            : NoStageText);
        AvatarParamLabel.Text = DressOf(Str, AvatarParamLabel.MaxLines > 1 ? "\n" : ", ");
        PrincessSkillName.Alive()?.Text = QorFriendBase.PrincessSkillOf(Str.PrincessID);
        SupporterLabel.Text = QorFriendBase.PetSkillOf(Str.SupporterID, Math.Max(Str.SupporterLV, 1));
        TapStatusChangeButton(0);
    }

    public void TapStatusChangeButton(int _type)
    {
        for (var i = 0; i < ParamPanel.Length; i++)
            ParamPanel[i].SetActive(i == _type % ParamPanel.Length);
    }

    public void TapBase() => friendList.Alive()?.TapFriend(FriendData);

    /// <summary>The finest dresses give two things.</summary>
    /// <param name="between">Two effects.</param>
    static string DressOf(FriendStatusStr friend, string between)
    {
        var first = QorFriendBase.Bonus("mst_princess_datas", friend.PrincessID, "param_text", "itemdatas", "power_lv" + friend.PrincessLV);
        return Rules.HasSecondEffect(friend.PrincessID)
            ? first + between
                + QorFriendBase.Bonus("mst_expower_itemdatas", friend.PrincessID, "param2_text", "mst_expower_itemdatas",
                    "power2_lv" + friend.PrincessLV)
            : first;
    }
}
