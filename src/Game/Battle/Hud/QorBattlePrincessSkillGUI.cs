/*
 * Takes the battle's calls for the princess's skill button: kick counts, conditions, and the side
 * whose skill is meant. QorBattlePrincessSkillGUIWindow calls ClearConditionCount for the side
 * whose dream has just started, after it has marked the wave's dream as used. The base class draws
 * the button only while it is active and fits the way the screen is held.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>The button of the princess's skill.</summary>
public partial class QorBattlePrincessSkillGUI : QorBattleGUIBase
{
    public void SubKickCount() => throw new NotImplementedException();

    /// <summary>The shot that the princess ordered was made.</summary>
    public void ClearKickCount() => throw new NotImplementedException();

    public void AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType type) => throw new NotImplementedException();

    public void InitPrincessDressSkillData(bool resumeRecoveryFlag) => throw new NotImplementedException();

    public void Open() => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();

    /// <summary>Kicks that the party spares her.</summary>
    public void SetMinusKickNum(int num) => throw new NotImplementedException();

    public void ChangeActiveSkillButton(QorPrincessBattleController2.PrincessType side) => throw new NotImplementedException();

    public void ClearConditionCount(QorPrincessBattleController2.PrincessType side) => throw new NotImplementedException();
}
