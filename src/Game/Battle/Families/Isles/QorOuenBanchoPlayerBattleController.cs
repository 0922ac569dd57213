using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>
/// Fennel: Cheers the party on, and does not stay down. In his own shoes each dance has an end of its own, and a great one when it was the last.
/// </summary>
public partial class QorOuenBanchoPlayerBattleController : QorEvolvedPlayerBattleController
{
    public string endSkillName = "", endSpecialSkillName = "";

    /// <summary>Seconds after the dance, and after each of its ends.</summary>
    public float attackSkillWaitTime, endSkillWaitTime, endSpecialSkillWaitTime;

    /// <summary>In his own shoes he is stronger against more kinds of foes.</summary>
    public int spAtkUpPercent;

    public List<QorBattleHpGUI.RareType> addTargetRareType = [];

    public override void GoTapSkill(int index)
    {
        if (!IsEquippedSpecialWeapon())
            base.GoTapSkill(index);
        else if (Battle?.CheckStageOut(Transform.Position) == false)
            Attack.Play(execAttack(GetTapSKillName(index)));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsEquippedSpecialWeapon())
            Attack.Play(execAttack(GetNormalSkillName(index)));
        else
            base.GoNormalSkill(index, isMain);
    }

    /// <summary>Only the player in his trade gets stronger as he gets weaker, and in his own shoes in another way.</summary>
    public override IEnumerator NotifyBattleInitialize()
    {
        var isOwn = IsEquippedSpecialWeapon();
        if (IsCompanion || isOwn)
            GetAdversitySystem().Alive()?.RemoveThisComponent<QorAdversitySystemComponent>();
        if (IsCompanion || !isOwn)
            GetIndomitableSpiritSystem().Alive()?.RemoveThisComponent<QorIndomitableSpiritSystemComponent>();
        if (isOwn && GetGiantKillingSystem() is { } giants)
        {
            giants.SetAtkUpPercent(spAtkUpPercent);
            giants.AddTargetRareType(addTargetRareType);
        }
        return base.NotifyBattleInitialize();
    }

    IEnumerator execAttack(string? dance)
    {
        yield return waitHitStop();
        yield return SkillIgnition(dance);
        yield return WaitTime(attackSkillWaitTime);
        var isLast = IsDecided && Battle?.nowWaveIndex + 1 == Run.BattleData.GetWaveCount();
        goSkill(isLast ? endSpecialSkillName : endSkillName, true, false);
        yield return WaitTime(isLast ? endSpecialSkillWaitTime : endSkillWaitTime);
    }
}
