namespace Vantoria.Game.Battle.Units;

/// <summary>A unit that the player shoots.</summary>
public partial class QorPlayerBattleController2 : QorBattleController2
{
    internal int skillLevel;

    public virtual void SetSkillLevel(int level) => skillLevel = level;
}
