using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;

namespace Vantoria.Game.Battle.Manager;

// Effects that no hit starts but the course of the battle: buffs that act at the end of a turn, the healing, and the announcement of bonuses.
public partial class QorBattleManager
{
    const string HealSkill = "P_Common:Player_Heal_Hit";
    const string PrincessBuffSkill = "P_Common:PrincessBuff_";
    const string DeckBuffSkill = "P_Common:DeckBuffSkill";

    /// <summary>Between the same effect on one unit and on the next.</summary>
    const float NextUnitTime = 0.1f;

    const float ShortestTurnEndSkill = 0.3f, LongestTurnEndSkill = 3;

    /// <summary>Turn ends at which the enemy of the forced-finish stage casts her great spell.</summary>
    const int HinderedSpellTurn = 3, FinalSpellTurn = 6;

    const int TurnsLeftText = 800001600, SpellCancelledText = 800001601;

    static readonly Color[] turnsLeftColors = [new(1, 0, 0), new(1, 0.56f, 0), new(1, 0.92156863f, 0.015686275f)];

    /// <summary>The enemy of the special stage has ended the battle; turns counted on that stage.</summary>
    bool m_IsBattleFinishedByForcedToaruEndymion;
    internal int m_BattleTurnToaruEndymion;

    void InitializeToaruEndymionStage() => (m_IsBattleFinishedByForcedToaruEndymion, m_BattleTurnToaruEndymion) = (false, 0);

    internal IEnumerator startEndTurnBuffSkill(TurnEndBuffUnitType group)
    {
        var units = UnitsOf(group).FindAll(unit => unit.Alive()?.IsRunning() == true && unit.buffStatus.Exists(HasTurnEndSkill));
        if (units.Count == 0)
            yield break;
        yield return Wait.Seconds(turnEndBuffStartTime);
        // One sees on whom each of them begins, so the next one need not wait for its end.
        var playing = new List<Routine?>();
        foreach (var unit in units)
        {
            if (playing.Count > 0)
                yield return Wait.Seconds(NextUnitTime);
            playing.Add(StartRoutine(nameof(PlayTurnEndSkills), PlayTurnEndSkills(unit, group)));
        }
        foreach (var skills in playing)
            yield return skills;
        yield return Pause(turnEndBuffEndWaitTime);
    }

    /// <summary>
    /// Before a wave is left: what would heal friends at the end of the turn, which never comes, or would lie there for the next one.
    /// </summary>
    IEnumerator ServeSecondHelpings()
    {
        var isServed = false;
        foreach (var unit in playerUnits)
        {
            if (!IsHurt(unit) || unit.GetBuff(BuffType.Regenerator) is not { } helping)
                continue;
            StartRoutine(PlayTurnEndSkill(unit, helping));
            isServed = true;
        }
        foreach (var entry in itemUnits.ToArray())
        {
            if (entry.Alive() is not QorItemBattleController2 { isHit: false, giver: QorBattleController2 giver } item
                || playerUnits.FindAll(unit => unit != giver && IsHurt(unit)).MinBy(unit => unit.GetHpPercent()) is not { } friend)
                continue;
            item.GiveTo(friend);
            isServed = true;
            // The next one may be for somebody else.
            yield return Wait.Seconds(NextUnitTime);
        }
        if (isServed)
            yield return Wait.Seconds(ShortestTurnEndSkill);

        static bool IsHurt(QorBattleController2? entry) => entry.Alive() is { } unit && unit.IsRunning() && unit.GetHpPercent() < 1;
    }

    internal IEnumerator startAbsorptionDeBuffSkill(TurnEndBuffUnitType group)
    {
        foreach (var entry in UnitsOf(group).ToArray())
        {
            if (entry.Alive() is { isAbsorptionDeBuf: true, buffStatus.Count: > 0 } unit && unit.IsRunning())
                yield return StepsOf(unit, unit.CheckAndGoAbsorptionSkill());
        }
    }

    IEnumerator startAllPlayerHealing(float delay)
    {
        yield return Wait.Seconds(delay);
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive()?.IsRunning() != true)
                continue;
            entry.mySkillManager.Alive()?.ExecParallelAssetSkill(HealSkill);
            yield return Wait.Seconds(NextUnitTime);
        }
        yield return Wait.Seconds(0.3f);
        UpdateDeckEffectHp();
    }

    /// <summary>The battle begins with the bonuses of dresses and of the party.</summary>
    bool HasBonuses => BattleRecord.CheckPrincessBuff() || m_DeckEffectDatas.Count > 0;

    string BonusSkill => PrincessBuffSkill + BattleRecord.PlayerPrincessBuff.getMainType() switch
    {
        QorPrincessEquipItem.MainEffectType.CoinUp => "2",
        QorPrincessEquipItem.MainEffectType.AttackUp or QorPrincessEquipItem.MainEffectType.GoldBoxUp
            or QorPrincessEquipItem.MainEffectType.CriticalUp => "3",
        _ => "1",
    };

    IEnumerator startPrincessBuffEvent(float delay)
    {
        if (!HasBonuses)
            yield break;
        yield return Wait.Seconds(delay);
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive()?.IsRunning() != true)
                continue;
            entry.mySkillManager.Alive()?.StartLent(BonusSkill, false, new());
            yield return Wait.Seconds(NextUnitTime);
        }
        if (battleSystemGUI.Alive() is { } system)
            StartRoutine(nameof(system.StartBuffEvent), system.StartBuffEvent());
        if (m_DeckEffectDatas.Count == 0)
            yield break;
        yield return Wait.Seconds(delay);
        if (QorPatchManager.Instance.Alive() is { } patches)
            yield return StartRoutine(patches.WaitLoadAssetBundleObject(Object, DeckBuffSkill, false));
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive()?.IsRunning() == true)
                playerUnits[i].mySkillManager.Alive()?.StartLent(DeckBuffSkill, false, new());
        }
    }

    /// <summary>The enemy's final spell on the forced-finish stage: one unit can cancel the first cast, but none the second.</summary>
    IEnumerator processForCertainVadirolIndexEndymion()
    {
        m_BattleTurnToaruEndymion++;
        var isHindered = m_BattleTurnToaruEndymion == HinderedSpellTurn;
        if (!isHindered && m_BattleTurnToaruEndymion != FinalSpellTurn)
            yield break;
        var enemy = FindLadyleeEnemyBattleController();
        if (isHindered && playerUnits.Find(unit => unit.Alive() is QorIndexBattleController) is QorIndexBattleController index && index.IsRunning())
        {
            if (enemy != null)
                yield return Wait.Seconds(enemy.GoLargeScaleMagicSkill(true));
            var time = index.GoCancelLargeScaleMagicSkill();
            yield return Wait.Seconds(StageMessageTime);
            battleSystemGUI.Alive()?.DispFreeMessage(QorDataTableManager.Instance.GetText(SpellCancelledText), StageMessageTime, Color.White);
            yield return Wait.Seconds(time);
        }
        else if (enemy != null)
        {
            yield return Wait.Seconds(enemy.GoLargeScaleMagicSkill(false));
            battleCameraScr.Alive()?.StartCameraBg(enemy.m_BgPrefab, enemy.m_BgId, -1, null, default);
            m_IsBattleFinishedByForcedToaruEndymion = true;
            yield return Wait.Seconds(enemy.m_BgWaitForSeconds);
        }
    }

    public QorLadyleeEnemyBattleController? FindLadyleeEnemyBattleController() =>
        enemyUnits.Find(unit => unit.Alive() is QorLadyleeEnemyBattleController enemy && enemy.IsBattle()) as QorLadyleeEnemyBattleController;

    /// <summary>Warns of the spell that ends the battle, and of the second one when the first was cancelled: that one nobody can.</summary>
    void DispFreeMessageToaruEndymionStage()
    {
        var left = (m_BattleTurnToaruEndymion < HinderedSpellTurn ? HinderedSpellTurn : FinalSpellTurn) - m_BattleTurnToaruEndymion;
        if (left < 1)
            return;
        battleSystemGUI.Alive()?.DispFreeMessage(
            QorDataTableManager.Instance.GetText(TurnsLeftText).Replace("%d", $"{left}"), StageMessageTime,
            turnsLeftColors[Math.Min(left, turnsLeftColors.Length) - 1]);
    }

    List<QorBattleController2> UnitsOf(TurnEndBuffUnitType group) => group switch
    {
        TurnEndBuffUnitType.Enemy => enemyUnits,
        TurnEndBuffUnitType.Supporter => supporterUnits,
        _ => playerUnits,
    };

    static bool HasTurnEndSkill(QorBuff2 buff) => !string.IsNullOrEmpty(buff.buffTurnEndSkillName);

    IEnumerator PlayTurnEndSkills(QorBattleController2 unit, TurnEndBuffUnitType group)
    {
        if (unit.Alive() is null)
            yield break;
        var isSeen = false;
        // The skills may take buffs away or bring new ones.
        foreach (var type in unit.buffStatus.ConvertAll(buff => buff.buffType))
        {
            if (unit.GetBuff(type) is not { } buff || !IsDue(unit, buff))
                continue;
            if (unit.IsRunning() && HasTurnEndSkill(buff))
            {
                if (!isSeen)
                    ShowWithSide(unit, group);
                isSeen = true;
                yield return PlayTurnEndSkill(unit, buff);
            }
            if (unit.Alive()?.IsRunning() != true)
                yield break;
            if (buff.CheckEndTurnImmediate())
                unit.DeleteSkillBuff(buff, true);
        }
    }

    static void ShowWithSide(QorBattleController2 unit, TurnEndBuffUnitType group) => unit.AdjustBattleCamera(
        group == TurnEndBuffUnitType.Enemy ? CameraMode.AllEnemyAndCharacter : CameraMode.AllPlayerAndCharacter,
        0.3f, 0, null, false, false, Qor2DCameraController.EndLimitMode.None, false);

    static IEnumerator PlayTurnEndSkill(QorBattleController2 unit, QorBuff2 buff)
    {
        var skill = unit.mySkillManager.Alive()?.ExecParallelAssetPoolSkill(unit.GetTargetPoint(), Quaternion.Identity, 0, 0,
            buff.buffTurnEndSkillName, buff.BuffValue, buff.GetAttributeType(), PartsType.Body, false, 1, 0, Chance.Sure, 0, false);
        if (skill.Alive()?.Get<QorSkill2>() is { } running)
            yield return Wait.Seconds(Math.Clamp(running.intervalTime, ShortestTurnEndSkill, LongestTurnEndSkill));
    }

    /// <summary>Whether an effect acts at the end of this turn; some act only in certain turns.</summary>
    static bool IsDue(QorBattleController2 unit, QorBuff2 buff) => buff.buffType switch
    {
        BuffType.IronHeartDamage =>
            unit.GetReviveController() is { isIronHeartEnemy: true } revives && !revives.GetIronHeartAfter() && revives.GetIronHeartNow(),
        BuffType.Explosion => buff.restTurn == 1,
        _ => true,
    };

    /// <summary>The turn lasts at least so much longer.</summary>
    void SetTurnEndMinimumtime(float addTime) => turnEndMinimumTime = MathF.Max(turnEndMinimumTime, Time.Now + addTime);
}
