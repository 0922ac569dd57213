namespace Vantoria.Game.Controllers.Jobs;

/// <summary>Protects the whole party.</summary>
public partial class QorDouwaRedRidingHoodPlayerBattleController : QorDouwaPlayerBattleController
{
    /// <summary>Percent of the damage, by skill level.</summary>
    public float[] RedRidingHoodProtectEffectRate = new float[5];

    public float GetRedRidingHoodProtectEffectRate() =>
        skillLevel > 0 && skillLevel <= RedRidingHoodProtectEffectRate.Length ? RedRidingHoodProtectEffectRate[skillLevel - 1] : 0;
}
