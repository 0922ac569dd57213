/*
 * Adds drag to one unit and takes it away again when the element ends or is destroyed. m_TargetId
 * remembers that unit, and 0 means there is nothing to give back, so EndElement followed by
 * DestructionStep subtracts only once.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Slows a unit for as long as the skill runs.</summary>
public class QorSkillDragElement : QorSkillBaseElement2
{
    public TargetType m_TargetType;
    /// <summary>
    /// GiveBack subtracts the value as it is then, so it must not change while a unit holds it.
    /// </summary>
    public float m_AddDrag;

    int m_TargetId;

    public enum TargetType
    {
        None = 0,

        /// <summary>The target of the skill.</summary>
        ParentSkill = 1,

        /// <summary>The target of the skill's owner.</summary>
        ParentBattleController = 2,
        Self = 3,
    }

    public override void RunElement()
    {
        base.RunElement();
        if (!IsLive)
            return;
        // Keeps repeated runs from piling up: with 2, a second run on the same unit adds -2, then
        // 2, and leaves 2 instead of 4.
        GiveBack();
        m_TargetId = m_TargetType switch
        {
            TargetType.ParentSkill => parentSkill.Alive()?.skillTargetId,
            TargetType.ParentBattleController => parentBattleController.Alive()?.GetEnemyTargetID(),
            TargetType.Self => parentBattleController.Alive()?.GetID(),
            _ => 0,
        } ?? 0;
        AddDrag(m_AddDrag);
    }

    public override void EndElement()
    {
        base.EndElement();
        GiveBack();
    }

    protected override void DestructionStep()
    {
        GiveBack();
        base.DestructionStep();
    }

    void GiveBack()
    {
        AddDrag(-m_AddDrag);
        m_TargetId = 0;
    }

    void AddDrag(float drag)
    {
        if (m_TargetId != 0)
            QorSkillPoolManager.Instance.Alive()?.GetBattleController(m_TargetId)?.AddRigidbodyDrag(drag);
    }
}
