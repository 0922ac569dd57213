namespace Vantoria.Game.Battle.Units;

/// <summary>A helper that came into the battle for some turns.</summary>
public partial class QorSupporterBattleController2 : QorBattleController2
{
    /// <summary>It takes what enemies drop.</summary>
    public bool m_StealDropItem;

    /// <summary>In the table of enemies.</summary>
    internal int popEnemyID;

    internal bool m_IsDoneEnterSkill;

    public bool IsDoneEnterSkill { get => m_IsDoneEnterSkill; set => m_IsDoneEnterSkill = value; }
}
