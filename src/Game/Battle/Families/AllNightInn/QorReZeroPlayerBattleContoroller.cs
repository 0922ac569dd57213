namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>
/// A companion from the All-Night Inn. In two areas nothing fells them at once. Their skills may have cameras of their own.
/// </summary>
public partial class QorReZeroPlayerBattleContoroller : ArmedPlayerBattleController
{
    /// <summary>Bonuses for the party in areas that the companion knows; the first that fits counts.</summary>
    public List<PlaceBuff> specialBuffAbilityDatas = [];

    internal static bool CheckHakugeiStage() =>
        QorBattleManager.Instance.Alive() is { battleMode: QorBattleManager.BattleMode.Game, nowAreaNo: 910 or 1020 };

    public override int GetDeathDamageBlockPower() =>
        CheckHakugeiStage() ? Chance.Sure : Math.Clamp(base.GetDeathDamageBlockPower(), 0, Chance.Sure);

    /// <summary>At home also the heaviest blow leaves something of whoever was unhurt.</summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (GetHpPercent() >= 1 && CheckHakugeiStage())
            alldamage = Math.Min(alldamage, hpPower - 1);
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    public override QorNpcBuff? GetSpecialBuffAbility() => PlaceBuff.Here(specialBuffAbilityDatas, charaJob);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        SkillView.Follow(this, oldmode);
    }

    public override void SetPowerUpSweets(bool flag)
    {
        base.SetPowerUpSweets(flag);
        SkillView.Grow(this, flag);
    }
}
