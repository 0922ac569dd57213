using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>
/// Quill Express: Has an answer to every blow. With the weapon that is made for him he is gone before it lands, and steps out of the next heap of
/// letters.
/// </summary>
public partial class QorSuperManPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Additional skill after a hit, by skill level; the second one while he has strength left over.</summary>
    public string[] extraDamageSkillName = [], secondForceExtraDamageSkillName = [];

    public Vanishing Letters = new() { StaysThere = true };

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) => IsEquippedSpecialWeapon() && Letters.Avoids(this, addDamageData)
        ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override bool CheckAddBuff(BuffType bufftype) =>
        !(IsEquippedSpecialWeapon() && Letters.Avoids(this, bufftype)) && base.CheckAddBuff(bufftype);

    /// <summary>The letters fly at whoever has struck.</summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        // Two of them would write to each other for ever, and so would one to somebody who throws letters back: nobody strikes then. Poison is his
        // own, and he writes no letters to himself.
        if (assailantBC.Alive() is not { } assailant || assailant == this || assailant is QorSuperManEnemyBattleController)
            return normalDamageSkillName;
        KeepEnemyTarget(assailant.GetID());
        return base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
    }

    public override string? getNormalDamageSkillName()
    {
        var hasMore = skillForceEnhancePower > 0 || skillForceZEnhancePower > 0 || secondForcePower > 0 || secondForceZPower > 0;
        var more = hasMore ? ByLevel(secondForceExtraDamageSkillName, skillLevel - 1) : "";
        return more != "" ? more : ByLevel(extraDamageSkillName, skillLevel - 1);
    }

    protected override bool FindsWeakColourOf(QorBattleController2 target) => IsEquippedSpecialWeapon();

    public override IEnumerator NotifyBattleInitialize()
    {
        useFlight = IsEquippedSpecialWeapon();
        Letters.Reset();
        return base.NotifyBattleInitialize();
    }
}
