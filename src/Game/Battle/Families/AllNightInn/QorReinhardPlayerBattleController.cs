using System.Collections;
using Vantoria.Game.Battle.Families.Allotments;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using WeaponRareType = Vantoria.Game.Battle.Families.AllNightInn.QorReinhardPlayerBodyData.WeaponRareType;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>
/// Handy: Strikes with a tool that leans against the wall until it breaks, once more with the rest, and then looks for the next thing. No blow ever
/// hurts him; while he has something in his hands he answers it.
/// </summary>
public partial class QorReinhardPlayerBattleController : QorVadiroPlayerBattleController, QorIBuffCountUpdater
{
    const string RareKey = "weaponRareType", DurabilityKey = "weaponDurability";

    const int EmptyHandsText = 6001081;

    /// <summary>Seconds for which his bar shows the tool's new state.</summary>
    const float GaugeTime = 3;

    /// <summary>Used when there is no target.</summary>
    public string tapSukaSkillName = "", normalSukaSkillName = "";

    /// <summary>Skill with which he looks for a tool.</summary>
    public string pickUpWeaponSkillName = "";

    /// <summary>Skills by skill level: attack with a broken tool, and counter-attack.</summary>
    public string[] weaponBrokenAttackSkillName = [], counterSkillName = [];

    /// <summary>By rarity of a tool: its rest flies away.</summary>
    public string[] flingSkillNames = [];

    /// <summary>Seconds of these skills until a tool is in his hands, has worn, and is thrown away.</summary>
    public float enableWeaponSkinneTime, attackWeaponDurabilityTime, counterWeaponDurabilityTime, disableWeaponSkinneTime;

    /// <summary>Types of attackers that he answers; empty for all.</summary>
    public List<UnitType> targetUnitTypes = [];

    /// <summary>Rarity of the tool with which he enters the battle.</summary>
    public WeaponRareType firstPickWeaponRareType = WeaponRareType.UnCommon;

    /// <summary>Bonuses for the party in areas that he knows; the first that fits counts.</summary>
    public List<PlaceBuff> specialBuffAbilityDatas = [];

    public SafeJump Home = new();
    public OutLanding Landing = new() { fieldOutRecovery = true };

    QorReinhardPlayerBodyData.ReinhardWeaponData? weapon;

    public enum PickUpWeaponStatus
    {
        None = 0,
        Have = 1,
        Break = 2,
    }

    public PickUpWeaponStatus pickUpWeaponStatus =>
        weapon == null ? PickUpWeaponStatus.None : WeaponDurability > 0 ? PickUpWeaponStatus.Have : PickUpWeaponStatus.Break;

    /// <summary>Blows until it breaks.</summary>
    [field: NotStored]
    public int WeaponDurability { get; private set; }

    QorReinhardPlayerBodyData? Wall => GetAvatar()?.GetAvatarBody()?.Object.Get<QorReinhardPlayerBodyData>();

    bool IsShowWeaponDurability() => IsRunning() && weapon != null;

    public void UpdateBuffCount(QorBattleHpGUI gui) =>
        gui.hpAnimation.Alive()?.ShowReinhardWeaponDurabilityIcon(IsShowWeaponDurability(), WeaponDurability, false);

    public override float GetAtkPower() => base.GetAtkPower() * (weapon?.powerRate ?? 100) / 100;

    /// <summary>At home in the same two areas as the other guests of the inn.</summary>
    public override int GetDeathDamageBlockPower() =>
        QorReZeroPlayerBattleContoroller.CheckHakugeiStage() ? Chance.Sure : base.GetDeathDamageBlockPower();

    public override QorNpcBuff? GetSpecialBuffAbility() => PlaceBuff.Here(specialBuffAbilityDatas, charaJob);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) => Parry(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) => Parry(addDamageData);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // The player may still choose somebody else.
        if (nowMode == CharaMode.Set && weapon == null)
            Battle?.Hints.TellNow(EmptyHandsText);
    }

    public override void SetOutMode(bool deadHeart)
    {
        if (!Landing.Catch(this))
            base.SetOutMode(deadHeart);
    }

    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        Attack.End();
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (atkType, index);
        Attack.Play(pickUpWeaponStatus switch
        {
            PickUpWeaponStatus.Have => StartReinhardAttack(),
            PickUpWeaponStatus.Break => StartReinhardWeaponBrokenAttack(),
            _ => StartReinhardPickUpWeapon(),
        });
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        TakeFirst();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetInt(key + RareKey, (int)(weapon?.weaponRareType ?? WeaponRareType.None));
        store.SetInt(key + DurabilityKey, WeaponDurability);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            Hold(Wall?.Find((WeaponRareType)store.GetInt(key + RareKey)), store.GetInt(key + DurabilityKey));
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(TakeFirst);
        OnBattleRetry.Add(TakeFirst);
        OnContinue.Add(_ => TakeFirst());
    }

    QorDamageData Parry(QorAddDamageData hit)
    {
        NotifyBlock(NotifyBlockType.BattleController, hit.Hitpos);
        if (nowMode == CharaMode.Standby && weapon != null && !IsSkillInterval() && !hit.IsAilment
            && (hit.TopAssailantBc.Alive() is not { } assailant || targetUnitTypes.Count == 0 || targetUnitTypes.Contains(assailant.myUnitType)))
        {
            Attack.Play(StartReinhardCounterAttack());
        }
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }

    IEnumerator StartReinhardAttack()
    {
        if (GetEnemyTargetID() == 0)
        {
            yield return Play(IsVadiroTapSkill() ? tapSukaSkillName : normalSukaSkillName, 0, null);
            yield break;
        }
        if (IsVadiroTapSkill())
            base.GoTapSkill(vadiroAttackSkillIndex);
        else
            base.GoNormalSkill(vadiroAttackSkillIndex, true);
        yield return Finish(GetSkillManager()?.GetRunningSkill(), attackWeaponDurabilityTime, () =>
        {
            // The air is soft.
            if (Onward.HasStruck)
                Wear();
        });
    }

    IEnumerator StartReinhardPickUpWeapon()
    {
        yield return Play(pickUpWeaponSkillName, enableWeaponSkinneTime, () =>
        {
            var found = Wall?.PickUpWeapon();
            Hold(found, found?.weaponDurability ?? 0);
        });
        yield return Home.Leave(this);
    }

    IEnumerator StartReinhardWeaponBrokenAttack()
    {
        yield return Play(ByLevel(weaponBrokenAttackSkillName, vadiroAttackSkillIndex), disableWeaponSkinneTime, () =>
        {
            ExecSkill(false, ByLevel(flingSkillNames, (int)(weapon?.weaponRareType ?? WeaponRareType.Common) - 1));
            Hold(null, 0);
        });
        yield return Home.Leave(this);
    }

    IEnumerator StartReinhardCounterAttack() => Play(ByLevel(counterSkillName, skillLevel - 1), counterWeaponDurabilityTime, Wear);

    IEnumerator Play(string skill, float time, Action? then) => Finish(ExecSkill(true, skill), time, then);

    /// <summary>Something happens to the tool in the middle of a skill.</summary>
    IEnumerator Finish(QorSkill2? skill, float time, Action? then)
    {
        yield return waitTime(time);
        then?.Invoke();
        yield return waitTime((skill.Alive()?.intervalTime ?? 0) - time);
    }

    /// <summary>Once the wave is decided nothing wears any more.</summary>
    void Wear()
    {
        if (!IsDecided && WeaponDurability > 0)
            Hold(weapon, WeaponDurability - 1);
    }

    void TakeFirst()
    {
        var first = Wall?.Find(firstPickWeaponRareType);
        Hold(first, first?.weaponDurability ?? 0);
    }

    void Hold(QorReinhardPlayerBodyData.ReinhardWeaponData? tool, int durability)
    {
        (weapon, WeaponDurability) = (tool, durability);
        Wall?.Show(tool, durability);
        Battle?.battleHpManagerGUI.Alive()?.ShowId(GetID(), GaugeTime);
    }
}
