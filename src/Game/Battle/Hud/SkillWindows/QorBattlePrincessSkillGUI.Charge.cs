using Conditions = Vantoria.Game.Data.Player.QorPrincessDressSkillData.Rare10DressConditionsType;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

// How the skills charge. The battle's record counts, so that an interrupted battle goes on where it was.
public partial class QorBattlePrincessSkillGUI
{
    /// <summary>A member was kicked.</summary>
    public void SubKickCount()
    {
        Count(playerButton);
        Count(friendButton);

        void Count(DressSkillButton? part)
        {
            if (part.Alive() is not { HasDress: true } button)
                return;
            if (button.IsRare10)
                AddOneConditionCount(button, Conditions.KickNum);
            else if (KickNum(button.side) > 0)
                KickNum(button.side)--;
        }
    }

    /// <summary>The shot that the princess ordered was made.</summary>
    public void ClearKickCount() => ClearKickCount(SummonPrincessType);

    public void ClearKickCount(PrincessType side)
    {
        if (ButtonOf(side) is not { IsRare10: false } button)
            return;
        if (side == PrincessType.Player)
            Record.PlayerPrincessSkillCount++;
        else
            Record.FriendPrincessSkillCount++;
        KickNum(side) = Math.Max(GetLimitKickCount(side), 1);
        button.Darken();
        SetDispNumber(button);
    }

    public void AddRare10CountPlayerFriend(Conditions type)
    {
        AddOneConditionCount(playerButton, type);
        AddOneConditionCount(friendButton, type);
    }

    public void ChangeActiveSkillButton(PrincessType side)
    {
        if (ButtonOf(side) is not { HasDress: true, IsRare10: false } button)
            return;
        KickNum(side) = 0;
        SetDispNumber(button);
        button.Brighten();
    }

    /// <summary>A dream was used, or the battle starts over.</summary>
    public void ClearConditionCount(PrincessType side)
    {
        if (ButtonOf(side) is not { IsRare10: true } button)
            return;
        Condition(side, PD_LV1) = Condition(side, PD_LV2) = button.pdActive = 0;
        SetIcons(button);
        SetDispNumber(button);
        button.Darken();
    }

    /// <summary>Kicks before the skill can be used again.</summary>
    int GetLimitKickCount(PrincessType side)
    {
        var limit = ButtonOf(side)?.dress?.GetLimitKick(LevelOf(side)) ?? 0;
        return limit <= 1 ? limit : Math.Max(limit - minusKickNum, 1);
    }

    /// <summary>0 to 2: how much of a dream can be used.</summary>
    public int GetPdActiveLv(PrincessType side) => ButtonOf(side)?.pdActive ?? 0;

    internal static int LevelOf(PrincessType side) => side switch
    {
        PrincessType.Player => User.GetItemLevel(User.CharaInfo?.princessItemId ?? 0),
        PrincessType.Friend => Record.GetFriendPrincessItemLv(),
        _ => 0,
    };

    /// <summary>How often a dream's first condition has to be met. Who shortens the wait for other skills spares kicks here, too.</summary>
    internal int NeededFirst(QorPrincessDressSkillData dream) => dream is { ConditionType1: Conditions.KickNum, ConditionNum1: > 1 }
        ? Math.Max(dream.ConditionNum1 - minusKickNum, 1) : dream.ConditionNum1;

    /// <summary>Remaining number of the first condition, and once that is met of the second.</summary>
    int NumberOf(DressSkillButton button)
    {
        if (!button.IsRare10)
            return KickNum(button.side);
        var first = NeededFirst(button.dress!) - Condition(button.side, PD_LV1);
        return first > 0 ? first : Math.Max(button.dress!.ConditionNum2 - Condition(button.side, PD_LV2), 0);
    }

    void AddOneConditionCount(DressSkillButton? part, Conditions type)
    {
        if (part.Alive() is not { IsRare10: true, dress: { } dress } button)
            return;
        // One event may count for both.
        if (type == dress.ConditionType1 && Condition(button.side, PD_LV1) < dress.ConditionNum1)
            Condition(button.side, PD_LV1)++;
        if (type == dress.ConditionType2 && Condition(button.side, PD_LV2) < dress.ConditionNum2)
            Condition(button.side, PD_LV2)++;
        isAddCondition = true;

        var before = button.pdActive;
        CheckConditionNow(button);
        if (button.pdActive == before)
            return;
        SetIcons(button);
        // The window has to be opened again to show the texts of the new level.
        if (Battle?.battlePrincessSkillGUIWindow.Alive() is { } window && !window.IsSkillPlay() && window.princessType == button.side)
            window.Close();
    }

    void CheckConditionNow(DressSkillButton button)
    {
        if (!button.IsRare10)
            return;
        if (button.pdActive == 0 && Condition(button.side, PD_LV1) >= NeededFirst(button.dress!))
            button.pdActive = 1;
        if (button.pdActive == 1 && Condition(button.side, PD_LV2) >= button.dress!.ConditionNum2)
            button.pdActive = 2;
    }

    DressSkillButton? ButtonOf(PrincessType side) => side switch
    {
        PrincessType.Player => playerButton.Alive(),
        PrincessType.Friend => friendButton.Alive(),
        _ => null,
    };

    /// <summary>Until the skill of an ordinary dress is ready.</summary>
    internal static int KicksLeft(PrincessType side) => KickNum(side);

    static ref int KickNum(PrincessType side)
    {
        var record = Record;
        return ref side == PrincessType.Player ? ref record.PlayerPrincessKickNum : ref record.FriendPrincessKickNum;
    }

    static ref int Condition(PrincessType side, int level)
    {
        var record = Record;
        if (side == PrincessType.Player)
            return ref level == PD_LV1 ? ref record.PlayerPrincessDreamCondition1Count : ref record.PlayerPrincessDreamCondition2Count;
        return ref level == PD_LV1 ? ref record.FriendPrincessDreamCondition1Count : ref record.FriendPrincessDreamCondition2Count;
    }
}
