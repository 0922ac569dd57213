/*
 * Shows one chat balloon when the element runs; the work is in the static Say, which
 * QorSkillBattleChatElement2 also uses for the entry it has picked.
 */
namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>The unit says something.</summary>
public class QorSkillBattleChatElement : QorSkillBaseElement2
{
    public QorBattleChatGUIData? m_BattleChatGUIData;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            Say(m_BattleChatGUIData, GetBattleController());
    }

    internal static void Say(QorBattleChatGUIData? balloon, QorBattleController2? unit)
    {
        if (balloon is null || QorBattleManager.Instance is not { } battle)
            return;
        // Without a unit the balloon is still created, with the target it already has.
        if (unit != null)
            balloon.SetTarget(unit);
        battle.CreateBattleChatGUI(balloon);
    }
}
