/*
 * Takes reports of hits, healing, coins and skills and passes their consequences to the battle's
 * record, the gauges and the numbers on the screen. NotifyDamage is the main path: it books the
 * hit by the kind of unit struck, shows the number and the unit's bar, then handles a death.
 * Damage and healing share ShowNumber, which expects the kind of number to be settled by its
 * caller. Critical hits and avoided blows are counted only in a score attack outside its extra
 * waves.
 */
namespace Vantoria.Game.Battle.Manager;

// Notifications from units, skills and the stage, and their consequences: the battle's record, numbers on the screen.
public partial class QorBattleManager
{
    /// <summary>
    /// Handed to the bar manager with the unit's id, after damage as well as after healing.
    /// </summary>
    const float HpBarTime = 3;

    public void NotifyDamage(QorBattleController2? assailant, QorBattleController2 injured, float damage, float attributeDamage, long truedamage,
        Vector3 hitpos, bool dead, QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth)
    {
        // A hit of 0 leaves no trace: no number, no bar and no death handling, even if dead is
        // set.
        if (damage == 0)
            return;
        NoteChange();
        var amount = UtilFunc.ToLong(damage);
        if (injured.myUnitType == UnitType.Enemy)
        {
            // Comes before the number is shown, so that won is already set when the last blow is
            // drawn.
            if (dead && injured is QorEnemyBattleController2 enemy)
                NoteFallenEnemy(enemy);
            // Counts as a blow only if it really harms and comes from a player's unit. Negative
            // damage, which is shown as recovery, and hits without a living assailant are left
            // out, but still reach NoteEnemyDamage.
            if (damage > 0 && assailant.Alive()?.myUnitType == UnitType.Player)
                BattleRecord.CountBlow(amount);
            NoteEnemyDamage(amount, truedamage, criticalData?.IsCriticalAttack() == true);
        }
        else if (injured.myUnitType == UnitType.Player)
            BattleRecord.DamageToPlayerTypeTotalHp(nowWaveIndex, amount, truedamage, assailant, injured);

        ShowNumber(assailant, KindOfNumber(damage, injured.myUnitType), damage, attributeDamage, PlaceOfNumber(injured, hitpos),
            criticalData, animeTypeDamageGUI, breakRebirth, BlowShow.ShareOf(injured, damage), injured);
        battleHpManagerGUI.Alive()?.ShowId(injured.GetID(), HpBarTime);
        if (dead)
        {
            battleShotLineManagerGUI.Alive()?.DelWeakPoint(injured.GetID());
            // A fallen player unit leaves a heart, and the end of the turn is delayed for the
            // drop. Under rules that bring the fallen back, neither happens.
            if (injured is QorPlayerBattleController2 player && !BattleRules.BringsFallenBack)
            {
                TurnEnd.Delay(deadDropIntervalTime);
                Drops.LeaveHeart(player);
            }
        }
        // Called for every hit that gets this far; the method itself ignores units that aren't the
        // player's.
        ScoreAttackJudgeNoDamageStageClear(injured);
    }

    void NoteFallenEnemy(QorEnemyBattleController2 enemy)
    {
        BattleRecord.SetQuestDeadFlag(nowWaveIndex, enemy.popID);
        // Only the last enemy of the field decides this: won tells a finished battle from a
        // finished wave, and other deaths leave it unchanged.
        if (Field.IsLastEnemy(enemy))
            won = BattleRecord.CheckWaveClear(nowWaveIndex) ? BlowShow.Weight.BattleWon : BlowShow.Weight.WaveWon;
    }

    /// <summary>For the wave's record, its gauge and the score.</summary>
    /// <param name="lost">Hit points that the enemy has really lost.</param>
    void NoteEnemyDamage(long damage, long lost, bool isCritical)
    {
        BattleRecord.SubTotalHp(nowWaveIndex, damage, lost);
        if (battleStageGUI.Alive() is { } stageGui)
        {
            // The damage trial counts the full damage, while the gauge below moves only by what
            // was lost: a hit of 500 that takes 120 adds 500 to the counter and -120 to the gauge.
            if (Run.IsDamageTrialStage())
            {
                stageGui.DispDamageCount();
                stageGui.AddDamageCount(damage);
            }
            stageGui.AddHp(-lost);
        }
        if (isCritical && IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddCriticalHitCount();
    }

    /// <summary>An effect has taken the whole hit. The unit didn't avoid it, so it isn't counted.</summary>
    public void ShowBlock(Vector3 hitpos, bool isMissed = false) =>
        battleDamageManagerGUI.Alive()?.AddBlock(hitpos + new Vector3(0, Rand.Aside.Range(0f, 1), 0), isMissed);

    /// <summary>
    /// Use this instead of ShowBlock when the unit itself avoided the hit, because it also counts
    /// the avoidance for the score.
    /// </summary>
    public void NotifyBlock(QorBattleController2 bc, Vector3 hitpos, bool isMissed = false)
    {
        ShowBlock(hitpos, isMissed);
        if (bc.myUnitType == UnitType.Player && IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddAvoidCount();
    }

    public void NotifySkillBuff(QorBattleController2 bc, BuffType buffType, int buffRank, float buffPower, Vector3 hitpos, bool critical)
    {
        // Buffs that aren't critical pass without any sign. Without the number display, a critical
        // one isn't counted either.
        if (!critical || battleDamageManagerGUI == null)
            return;
        battleDamageManagerGUI.AddCritical(hitpos);
        CountCritical(bc);
    }

    public void NotifyOutOfField(QorBattleController2 bc, CharaMode oldmode, bool deadHeart)
    {
        // A heart is left only by a player unit that was neither called in nor already beaten in
        // its old mode, and only where the fallen don't come back. Every condition must hold
        // before the turn is delayed.
        if (!deadHeart || bc is not QorPlayerBattleController2 player || BattleRules.BringsFallenBack || player.IsCalled() || oldmode.IsBeaten())
            return;
        TurnEnd.Delay(deadDropIntervalTime);
        Drops.PutHeart(player.Transform.Position, true, player.GetDeadDropItemAssetName());
    }

    public void NotifyRecovery(QorBattleController2 bc, float addhp, float tureAddHp, Vector3 hitpos, QorCriticalData? criticalData)
    {
        NoteChange();
        // The number floats 1.5 above the place of the hit. No assailant is given; the healed unit
        // is passed as the one struck.
        ShowNumber(null, QorBattleDamageGUI.DamageType.Recovery, addhp, 0, hitpos + new Vector3(0, 1.5f, 0), criticalData,
            QorBattleDamageGUI.AnimeType.None, false, struck: bc);
        if (bc.myUnitType == UnitType.Enemy)
        {
            // The record takes both amounts, the gauge only the second: a call with 300 and 80
            // shows 300 on the screen and raises the gauge by 80.
            BattleRecord.RecoveryTotalHp(nowWaveIndex, UtilFunc.ToLong(addhp), UtilFunc.ToLong(tureAddHp));
            battleStageGUI.Alive()?.AddHp(UtilFunc.ToLong(tureAddHp));
        }
        battleHpManagerGUI.Alive()?.ShowId(bc.GetID(), HpBarTime);
        if (criticalData?.IsCriticalAttack() == true)
            CountCritical(bc);
    }

    public void NotifyStageCoin(StageCoin coinType, int waveIndex, int coinIndex, Vector3 worldPos)
    {
        NoteChange();
        var coins = BattleRecord.GetStageCoin(nowWaveIndex, coinType);
        // Capped at 2147483647, so a larger coin value is shown as that number.
        var value = Math.Min(BattleRecord.GetStageCoinValue(waveIndex, coinType), int.MaxValue);
        battleDamageManagerGUI.Alive()?.AddDamage(null, QorBattleDamageGUI.DamageType.Coin, value, 0, worldPos, null,
            QorBattleDamageGUI.AnimeType.None, false);
        if (battleStageGUI.Alive() is { } stageGui)
        {
            if (coins > 0)
                stageGui.AddCoin(coins);
            // Compares two truths: the crown counter rises for a tiara in tiara mode and for any
            // other coin outside it. A tiara outside that mode, or an ordinary coin within it,
            // leaves the counter alone.
            if (coinType == StageCoin.Tiara == CheckTiaraMode(waveIndex))
            {
                stageGui.DispCrownCount();
                stageGui.AddCrownCount();
            }
        }
        // Tiaras and coins are removed by separate calls, so coinIndex must belong to the kind
        // that was picked up. Kinds not named here are not removed.
        if (coinType == StageCoin.Tiara)
            BattleRecord.RemoveStageTiara(waveIndex, coinIndex);
        else if (coinType is StageCoin.TypeA or StageCoin.TypeB)
            BattleRecord.RemoveStageCoin(waveIndex, coinIndex);
        battlePrincessSkillGUI.Alive()?.AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType.GetCoinNum);
    }

    /// <summary>
    /// Shows the number and nothing more; booking the coins is up to the caller.
    /// </summary>
    public void NotifyDropCoin(int coinvalue, Vector3 worldPos) => battleDamageManagerGUI.Alive()?.AddDamage(
        null, QorBattleDamageGUI.DamageType.Coin, coinvalue, 0, worldPos, null, QorBattleDamageGUI.AnimeType.None, false);

    public void NotifyStageItem(StageItem itemType, int itemIndex, Vector3 worldPos)
    {
        // Only sweets have a consequence here: they advance a condition of dress skills. Other
        // items are ignored.
        if (itemType == StageItem.SweetsItem)
            battlePrincessSkillGUI.Alive()?.AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType.GetDonutNum);
    }

    public void NotifyTapSkill()
    {
        isTapUsed = true;
        battleShotLineManagerGUI.Alive()?.Tap();
    }

    public void NotifyHitSkill() => battleShotLineManagerGUI.Alive()?.ResetTarget();

    public void NotifyCameraPositionForcus(bool enemyArea)
    {
        // Outside the Battle state, or when the camera isn't on the enemy area, the head
        // information isn't called up.
        if (battleState == BattleState.Battle && enemyArea)
            HeadInfo.Show(weakPointDelay: 0.5f);
    }

    public void NortifySetupNextWaveState()
    {
        // Walks over a copy, so a unit that changes playerUnits while being told doesn't break the
        // loop.
        foreach (var unit in playerUnits.ToArray())
        {
            if (unit.Alive() is QorPlayerBattleController2 player)
                player.NortifySetupNextWaveState();
        }
    }

    /// <summary>
    /// The sign is tested first: -50 on an enemy is Recovery, not EnemyDamage. Gimmicks share the
    /// enemies' kind, and the Ultimate rank matters only for the remaining units.
    /// </summary>
    QorBattleDamageGUI.DamageType KindOfNumber(float damage, UnitType injured) => damage < 0 ? QorBattleDamageGUI.DamageType.Recovery
        : injured is UnitType.Enemy or UnitType.Gimmick ? QorBattleDamageGUI.DamageType.EnemyDamage
        : nowRankType == BattleRankType.Ultimate ? QorBattleDamageGUI.DamageType.UltimatePlayerDamage
        : QorBattleDamageGUI.DamageType.PlayerDamage;

    /// <summary>
    /// The sign is dropped here because the kind already carries it: -50 is drawn as 50 in the
    /// manner of a recovery.
    /// </summary>
    void ShowNumber(QorBattleController2? assailant, QorBattleDamageGUI.DamageType kind, float damage, float attributeDamage, Vector3 place,
        QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeType, bool breakRebirth, float share = 0,
        QorBattleController2? struck = null) =>
        battleDamageManagerGUI.Alive()?.AddDamage(assailant, kind, UtilFunc.ToLong(MathF.Abs(damage)), UtilFunc.ToLong(attributeDamage), place,
            criticalData, animeType, breakRebirth, share, struck);

    /// <summary>
    /// For criticals of healing and buffs, where the player's unit is the one that receives them.
    /// Criticals against enemies are counted in NoteEnemyDamage.
    /// </summary>
    void CountCritical(QorBattleController2 unit)
    {
        if (unit.myUnitType == UnitType.Player && IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddCriticalHitCount();
    }
}
