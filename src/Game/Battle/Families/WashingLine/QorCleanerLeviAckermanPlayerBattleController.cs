namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Mangle: Blows go through the rollers and come out thin. How often, his body knows.</summary>
public class QorCleanerLeviAckermanPlayerBattleController : QorPlayerBattleController2
{
    public enum VadiroPlayerBodyDataIndex
    {
        I_BlockDamage = 10,
        I_BlockBadStatus = 11,
    }

    public override int GetDefBlockPower() => WithRollers(base.GetDefBlockPower(), VadiroPlayerBodyDataIndex.I_BlockDamage);

    public override int GetBadStatusBlockPower() => WithRollers(base.GetBadStatusBlockPower(), VadiroPlayerBodyDataIndex.I_BlockBadStatus);

    public override int GetDeathDamageBlockPower() => WithRollers(base.GetDeathDamageBlockPower(), VadiroPlayerBodyDataIndex.I_BlockBadStatus);

    /// <summary>His running skills end when he leaves the stage.</summary>
    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    int WithRollers(int power, VadiroPlayerBodyDataIndex index) =>
        Math.Clamp(power + (BodyData?.GetIntData((int)index) ?? 0), 0, Chance.Sure);
}
