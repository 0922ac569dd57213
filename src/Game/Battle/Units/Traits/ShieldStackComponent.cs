namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Shields that its unit has by itself: before each of its throws they all stand again.</summary>
public class ShieldStackComponent : QorCharacterComponentBase
{
    public ShieldStack shields = new();

    /// <summary>Number of shields by skill level.</summary>
    public int[] shieldCounts = [1, 2, 3, 4, 5];

    public int Left => userBC.Alive()?.GetBuff(BuffType.BehemothShield)?.repeatCount ?? 0;

    internal int Most => userBC.Alive() is QorPlayerBattleController2 unit ? shieldCounts.ElementAtOrDefault(unit.GetSkillLevel() - 1) : 0;

    /// <param name="most">More than that are left alone.</param>
    public void Restore(int most)
    {
        if (userBC.Alive() is QorPlayerBattleController2 unit)
            shields.Restore(unit, most, unit.GetSkillLevel());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        userBC.Alive()?.OnChangedCharaMode.Add(_ =>
        {
            if (userBC!.nowMode.IsInLine())
                Restore(Most);
        });
        if (userBC.Alive() is QorPlayerBattleController2 player)
            player.OnSkillPreView.Add(() => Restore(Most));
    }
}
