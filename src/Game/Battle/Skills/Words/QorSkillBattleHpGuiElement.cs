/*
 * Passes the unit's ID to the battle's gauge manager when the element runs; nothing here opens the
 * gauge again.
 */
namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>Hides the gauge of the unit's hit points.</summary>
public class QorSkillBattleHpGuiElement : QorSkillBaseElement2
{
    public Types m_Type;

    public enum Types
    {
        None = 0,
        Hide = 1,
    }

    public override void RunElement()
    {
        // Either flag being set, a type of None, or a missing unit or manager makes the run a
        // silent no-op.
        if (!onceFlag && !recoveryFlag && m_Type == Types.Hide && GetBattleController() is { } unit)
            QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.CloseId(unit.GetID());
    }
}
