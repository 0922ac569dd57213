using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>
/// Swift: After every blow a leap to the next safe place. He is hard to fell, and at his best when he nearly is; with his own weapon, as long as he
/// is unhurt.
/// </summary>
public partial class QorCyberHeroPlayerBattleController : QorEvolvedPlayerBattleController
{
    public SafeJump safeJump = new();

    /// <summary>Towards the eye while he leaps.</summary>
    public float offsetX = 3;

    /// <summary>By skill level, for party members other than the player.</summary>
    public string[] npcNormalSkilNames = [], npcLeftNormalSkilNames = [], npcTapSkilNames = [];

    /// <summary>Lists of the own weapon.</summary>
    public enum ExSkillIndex
    {
        LeftAttackSkill = 0,
        DeadSkill = 1,
        Yobi = 2,
    }

    public override string GetTapSKillName(int index) => OfCompanion(npcTapSkilNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index)
    {
        var toTheLeft = !CheckRightDirection();
        return OfCompanion(toTheLeft && npcLeftNormalSkilNames.Length > 0 ? npcLeftNormalSkilNames : npcNormalSkilNames, index)
            ?? (toTheLeft ? NameOf(weapon => weapon.GetExpantionSkillName((int)ExSkillIndex.LeftAttackSkill, index)) : null)
            ?? base.GetNormalSkillName(index);
    }

    /// <summary>His traits depend on the weapon that is made for him, so those of the other case are removed.</summary>
    public override IEnumerator NotifyBattleInitialize()
    {
        if (IsEquippedSpecialWeapon())
        {
            UnRegisterCharacterComponent<QorAdversitySystemComponent>();
            UnRegisterCharacterComponent<QorGutsSystemComponent>();
            ReduceCriticalData.Alive()?.ignoreReduceCritical = true;
            if (SpecialWeaponData!.GetExpantionSkillNames((int)ExSkillIndex.DeadSkill) is { Length: > 0 } falls)
                extendDeadSkillNames = falls;
        }
        else
            UnRegisterCharacterComponent<QorMaxpowerSystemComponent>();
        return base.NotifyBattleInitialize();
    }

    protected override IEnumerator BesideSkill(int index) => GoSafeJump();

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, npcNormalSkilNames, npcLeftNormalSkilNames, npcTapSkilNames);
    }

    string? OfCompanion(string[] names, int index) => isNpc && names.ElementAtOrDefault(index) is { Length: > 0 } name ? name : null;

    IEnumerator GoSafeJump()
    {
        // His blow moves him, too.
        while (GetSkillManager()?.nowSkillFlag == true)
            yield return null;
        Attack.LeavePlane(takeGravity: true, takeCollider: true, offsetX);
        yield return safeJump.Leave(this);
    }
}
