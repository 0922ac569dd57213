namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Auntie Cosy: Protects the whole party.</summary>
public partial class QorDouwaRedRidingHoodPlayerBattleController : QorDouwaPlayerBattleController
{
    const int AreasOfTales = 800002032;

    /// <summary>Percent of the damage, by skill level.</summary>
    public float[] RedRidingHoodProtectEffectRate = new float[5];

    /// <summary>Factor of the blows of a party of small units, by skill level.</summary>
    public float[] CuteIsJusticeEffectRate = new float[5];

    public int CuteIsJusticeEffectTextId = 6110006, CuteIsJusticeEffectTitleTextId = 6100950;

    public List<QorDeckEffectData> GetDeckEffectData(int boundaryCount, bool isFriendRedRidingHood) =>
    [
        new(boundaryCount, charaJob, charaName, 0, QorDeckEffectData.EffectTypes.CuteIsJustice,
            (int)MathF.Round(CuteIsJusticeEffectRate.ElementAtOrDefault(skillLevel - 1) * 100), 1, CuteIsJusticeEffectTextId,
            CuteIsJusticeEffectTitleTextId, true, false),
    ];

    public override QorNpcBuff? GetSpecialBuffAbility() => GetBuffAbilityDataForArea();

    /// <summary>Her bonus in areas with people out of tales.</summary>
    public QorNpcBuff? GetBuffAbilityDataForArea() =>
        Battle is { nowAreaNo: not 0 and var area } && Tables.Alive()?.GetIntArrayFromTextStartupData(AreasOfTales, '$')?.Contains(area) == true
            ? new(QorNpcBuff.Types.ToDouwaEnemy, 0, charaJob, false) { charaName = charaName } : null;

    public float GetRedRidingHoodProtectEffectRate() =>
        skillLevel > 0 && skillLevel <= RedRidingHoodProtectEffectRate.Length ? RedRidingHoodProtectEffectRate[skillLevel - 1] : 0;
}
