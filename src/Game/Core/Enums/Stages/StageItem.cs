/*
 * Numbers the items without gaps from None, the value of an unset field.
 */
namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Items placed on a stage or spawned by skills.</summary>
public enum StageItem
{
    None = 0,
    SweetsItem = 1,
    HeartItem = 2,
    DeadHeartItem = 3,
    BigHeartItem = 4,
    Shield = 5,
    ChangeAttribute = 6,
    Revive = 7,
    /// <summary>
    /// In the Area names that end in a number, a higher value means a smaller number: 8 is 100, 10
    /// is 25.
    /// </summary>
    AreaRecovery100 = 8,
    AreaRecovery50 = 9,
    AreaRecovery25 = 10,
    AreaGuard100 = 11,
    AreaGuard50 = 12,
    AreaGuard25 = 13,
    AreaRemoveBuffPermanentAttackUp = 14,
    AreaRemoveBuffPermanentDefenceUp = 15,
    AreaAttackUp100 = 16,
    AreaAttackUp50 = 17,
}
