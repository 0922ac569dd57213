using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A greasy pole: each hit sends the figure one step up. At the top it rewards the side that sent it there, and slides down again.</summary>
public class QorPuripuriPoleGimmickBattleController2 : QorGimmickBattleController2
{
    const float ClimbTime = 0.1f;

    /// <summary>The figure is at the top when less than this would be left.</summary>
    public float lastHp = 1;

    public Transform? butaRoot;

    /// <summary>Height of the top.</summary>
    public float poleHeigth = 7;

    /// <summary>Skills that reward the party, and the enemies.</summary>
    public string playerAttackSkillName = "", enemyAttackSkillName = "";

    /// <summary>Seconds until it slides down, for each.</summary>
    public float attackPlayerSkillWaitTime = 1.3f, attackEnemySkillWaitTime = 1.3f;

    public string getDownSkillName = "", recoverySkillName = "";

    /// <summary>Seconds that it takes to come down, and until hits count again.</summary>
    public float getDownTime = 1.3f, recovarySkillWaitTime = 1.3f;

    /// <summary>Ignores hits while it is at the top or on its way down.</summary>
    [Passing]
    internal bool isCancelDamage;

    float HeightAt(float hp) => poleHeigth * (GetMaxHp() - hp) / GetMaxHp();

    protected override void StartStep()
    {
        base.StartStep();
        SetHeight();
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (isCancelDamage)
            return QorDamageData.Refused(NotifyBlockType.MutekiUnit);
        var assailant = addDamageData.TopAssailantBc.Alive();
        // Its own enemies knock it up as far as they strike.
        var isShoved = addDamageData.PercentType == PercentDamageType.Constant && assailant is QorPuripuriPoleEnemyBattleController2;
        if (!isShoved)
            (alldamage, modifiedHpPower) = (1, (int)hpPower - 1);
        var left = hpPower - alldamage;
        Climb(Math.Max(left, 0), ClimbTime);
        if (left >= lastHp)
            return base.execDamage(alldamage, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
        isCancelDamage = true;
        hpPower = GetMaxHp();
        if (isShoved)
        {
            QorBattleManager.Instance.Alive()?.NotifyDamage(assailant, this, alldamage, 0, 1, addDamageData.Hitpos, false, addDamageData.CriticalData,
                animeTypeDamageGUI, false);
        }
        StartRoutine(Reward(assailant));
        return QorDamageData.Refused(NotifyBlockType.None);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        SetHeight();
    }

    IEnumerator Reward(QorBattleController2? sender)
    {
        var (skill, time) = sender.Alive()?.myUnitType switch
        {
            UnitType.Enemy => (enemyAttackSkillName, attackEnemySkillWaitTime),
            null or UnitType.Gimmick => ("", 0),
            // The princess, and whoever helps, is on the party's side.
            _ => (playerAttackSkillName, attackPlayerSkillWaitTime),
        };
        GoDirectSkill(skill, true, false);
        yield return WaitForSeconds(time);
        GoDirectSkill(getDownSkillName, false, false);
        Climb(GetMaxHp(), getDownTime);
        yield return WaitForSeconds(getDownTime);
        GoDirectSkill(recoverySkillName, true, false);
        yield return WaitForSeconds(recovarySkillWaitTime);
        isCancelDamage = false;
    }

    void SetHeight() => butaRoot.Alive()?.LocalPosition = butaRoot!.LocalPosition with { Y = HeightAt(hpPower) };

    void Climb(float hp, float time)
    {
        if (butaRoot.Alive() is not { } figure)
            return;
        Tween.Stop(figure.Object);
        Tween.Move(figure.Object,
            new() { To = figure.LocalPosition with { Y = HeightAt(hp) }, Time = time, Ease = EaseType.easeOutExpo, Local = true });
    }
}
