using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Revives its unit as many times as the skill level says.</summary>
public class LivesByLevel : ReviveSystem
{
    public int[] reviveCounts = new int[5];

    protected override int CountFor(QorBattleController2 unit) =>
        reviveCounts[Math.Clamp(((QorPlayerBattleController2)unit).GetSkillLevel() - 1, 0, reviveCounts.Length - 1)];
}
