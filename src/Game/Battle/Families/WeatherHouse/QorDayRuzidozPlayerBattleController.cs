namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>
/// Umber: Comes out when the other one has gone in. If the dial stood at its best she shows it, and now and then a blow runs off her.
/// </summary>
public class QorDayRuzidozPlayerBattleController : DialPlayerBattleController
{
    /// <summary>By skill level, without and with the weapon that is made for her.</summary>
    public string[] excellentNormalSkillNames = new string[5], excellentExNormalSkillNames = new string[5];

    public ChanceShield Oilskin = new();

    /// <summary>Offset of the gauge from its usual place.</summary>
    public Vector2 offsetPositionHPGUI;

    /// <summary>Effect on her model that is seen as long as the dial's best result lasts.</summary>
    public string excellentEffectName = "";

    SceneObject? excellentEffect;

    bool IsAtBest => FixedShotRouletteResult == ShotRouletteResult.Excellent;

    /// <summary>Takes over the dial's result of the night's companion.</summary>
    public void SetUpAtTransform(QorNightRuzidozPlayerBattleController before) => FixedShotRouletteResult = before.FixedShotRouletteResult;

    public override string? GetNormalSkillName(int index) =>
        IsAtBest ? excellentNormalSkillNames.ElementAtOrDefault(index) : base.GetNormalSkillName(index);

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsEquippingSpecialWeapon())
            goSkill((IsAtBest ? excellentExNormalSkillNames : exNormalSkillNames).ElementAtOrDefault(index), true, false);
        else
            goSkill(GetNormalSkillName(index), isMain, false);
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        Oilskin.Holds(this, alldamage, blockBuffType, allowReflect, addDamageData.TopAssailantBc.Alive())
            ? base.execDamage(1, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Oilskin.Shows(this) ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override Vector3 GetHpPoint() => base.GetHpPoint() + new Vector3(offsetPositionHPGUI, 0);

    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        excellentEffect = GetAvatar()?.GetNode(excellentEffectName)?.Object;
    }

    protected override void LateStep()
    {
        base.LateStep();
        var isSeen = IsAtBest && IsRunning();
        if (excellentEffect.Alive() is { } effect && effect.ActiveSelf != isSeen)
            effect.SetActive(isSeen);
    }
}
