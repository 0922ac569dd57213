/*
 * Turns each hit, healing, block or coin into entries in the battle's record, changes of the
 * gauges and a floating number. Callers report an event through the Note methods, which split it
 * by the type of the unit. For a hit, NoteDamage must run before ShowBlow: it may leave in a field
 * that the last enemy fell, and ShowBlow passes that on and clears it. Displays that are gone are
 * skipped.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>What a blow, a healing or a coin means: for the battle's record, for its gauges, and for the number that one sees.</summary>
internal sealed class Tally(QorBattleManager battle)
{
    const float HpBarTime = 3;

    /// <summary>Height of a number above the struck unit's head, and its largest distance from the point of the hit.</summary>
    const float AboveHead = .75f, FarthestFromBlow = 2.6f;

    readonly BattleField field = battle.Field;

    /// <summary>Weight of the hit that is being reported, when it has defeated the last enemy.</summary>
    BlowShow.Weight? won;

    /// <summary>
    /// Looked up at each use, so no reference to an earlier battle's data is kept.
    /// </summary>
    static QorBattleData2 Record => Run.BattleData;

    QorBattleDamageManagerGUI? Numbers => battle.battleDamageManagerGUI.Alive();

    /// <param name="lost">Hit points that the unit has really lost.</param>
    public void NoteDamage(QorBattleController2? assailant, QorBattleController2 injured, float damage, float attributeDamage, long lost,
        Vector3 hitpos, bool isDead, QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeType, bool breakRebirth)
    {
        // Zero damage leaves no trace, not even a number. Negative damage goes on and is shown as
        // recovery.
        if (damage == 0)
            return;
        battle.NoteChange();
        // The full force of the blow, as opposed to what was lost. A blow of 500 on an enemy with
        // 120 hit points left has amount 500 and lost 120: the record gets both, the gauge falls
        // by 120.
        var amount = UtilFunc.ToLong(damage);
        if (injured.myUnitType == UnitType.Enemy)
        {
            // The fall is noted before the damage is, and may set the weight that ShowBlow needs.
            if (isDead && injured is QorEnemyBattleController2 enemy)
                NoteFallenEnemy(enemy);
            // Only real damage dealt by a living unit of the player counts as a blow; damage
            // without an assailant does not.
            if (damage > 0 && assailant.Alive()?.myUnitType == UnitType.Player)
                Record.CountBlow(amount);
            NoteEnemyDamage(amount, lost, criticalData?.IsCriticalAttack() == true);
        }
        else if (injured.myUnitType == UnitType.Player)
            Record.DamageToPlayerTypeTotalHp(battle.nowWaveIndex, amount, lost, assailant, injured);

        // Gimmicks get a number too, though neither branch above enters them in the record.
        ShowNumber(assailant, KindOfNumber(damage, injured.myUnitType), damage, attributeDamage, PlaceOfNumber(injured, hitpos),
            criticalData, animeType, breakRebirth, BlowShow.ShareOf(injured, damage), injured);
        battle.battleHpManagerGUI.Alive()?.ShowId(injured.GetID(), HpBarTime);
        if (isDead)
        {
            battle.battleShotLineManagerGUI.Alive()?.DelWeakPoint(injured.GetID());
            // A heart is left only where the rules don't bring the fallen back. The end of the
            // turn is delayed to give it time to drop.
            if (injured is QorPlayerBattleController2 player && !battle.BattleRules.BringsFallenBack)
            {
                battle.TurnEnd.Delay(battle.deadDropIntervalTime);
                battle.Drops.LeaveHeart(player);
            }
        }
        battle.ScoreAttack.NoteDamage(injured);
    }

    /// <summary>Once the damage is noted, and so whether it has ended the wave.</summary>
    public void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool isDead)
    {
        battle.blowShow.Alive()?.Show(struck, damage, hit, isDead, won);
        // Cleared even if no display took it, or the next hit would be shown as the winning one.
        won = null;
    }

    /// <summary>An effect has taken the whole hit. The unit didn't avoid it, so it isn't counted.</summary>
    public void ShowBlock(Vector3 hitpos, bool isMissed) => Numbers?.AddBlock(hitpos + new Vector3(0, Rand.Aside.Range(0f, 1), 0), isMissed);

    public void NoteBlock(QorBattleController2 unit, Vector3 hitpos, bool isMissed)
    {
        ShowBlock(hitpos, isMissed);
        // Avoided hits count only for the player's units, and only while the score attack counts.
        if (unit.myUnitType == UnitType.Player && battle.ScoreAttack.Counts)
            Record.ultimateInfo.AddAvoidCount();
    }

    public void NoteCriticalEffect(QorBattleController2 unit, Vector3 hitpos)
    {
        if (Numbers is not { } numbers)
            return;
        numbers.AddCritical(hitpos);
        CountCritical(unit);
    }

    /// <param name="gained">Hit points that the unit has really got.</param>
    public void NoteHealing(QorBattleController2 unit, float amount, float gained, Vector3 hitpos, QorCriticalData? criticalData)
    {
        battle.NoteChange();
        // The number shows the full healing, while the gauge below rises only by what was gained:
        // healing 300 with 80 missing shows 300 and adds 80.
        ShowNumber(null, QorBattleDamageGUI.DamageType.Recovery, amount, 0, hitpos + new Vector3(0, 1.5f, 0), criticalData,
            QorBattleDamageGUI.AnimeType.None, false, struck: unit);
        // Only enemies have a total in the record and on the stage gauge that healing must raise.
        if (unit.myUnitType == UnitType.Enemy)
        {
            Record.RecoveryTotalHp(battle.nowWaveIndex, UtilFunc.ToLong(amount), UtilFunc.ToLong(gained));
            battle.battleStageGUI.Alive()?.AddHp(UtilFunc.ToLong(gained));
        }
        battle.battleHpManagerGUI.Alive()?.ShowId(unit.GetID(), HpBarTime);
        if (criticalData?.IsCriticalAttack() == true)
            CountCritical(unit);
    }

    /// <summary>Somebody has taken a coin of the stage.</summary>
    public void NoteCoin(StageCoin kind, int wave, int index, Vector3 place)
    {
        battle.NoteChange();
        var coins = Record.GetStageCoin(battle.nowWaveIndex, kind);
        // The shown value is capped at the largest int.
        ShowCoins(Math.Min(Record.GetStageCoinValue(wave, kind), int.MaxValue), place);
        if (battle.battleStageGUI.Alive() is { } stageGui)
        {
            if (coins > 0)
                stageGui.AddCoin(coins);
            // Both comparisons must agree: a tiara counts in tiara mode, and any other kind counts
            // outside it. A TypeA coin in tiara mode compares false with true and adds nothing.
            if (kind == StageCoin.Tiara == QorBattleManager.CheckTiaraMode(wave))
            {
                stageGui.DispCrownCount();
                stageGui.AddCrownCount();
            }
        }
        // Removed only after its values have been read above. Kinds other than these three stay in
        // the record.
        if (kind == StageCoin.Tiara)
            Record.RemoveStageTiara(wave, index);
        else if (kind is StageCoin.TypeA or StageCoin.TypeB)
            Record.RemoveStageCoin(wave, index);
        battle.battlePrincessSkillGUI.Alive()?.AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType.GetCoinNum);
    }

    public void ShowCoins(long value, Vector3 place) =>
        Numbers?.AddDamage(null, QorBattleDamageGUI.DamageType.Coin, value, 0, place, null, QorBattleDamageGUI.AnimeType.None, false);

    void NoteFallenEnemy(QorEnemyBattleController2 enemy)
    {
        // The flag is set before the record is asked below whether the wave is clear.
        Record.SetQuestDeadFlag(battle.nowWaveIndex, enemy.popID);
        // If other enemies are left, the weight stays as it was. For the last one, a positive
        // answer from the record means the battle is won, otherwise just the wave.
        if (field.IsLastEnemy(enemy))
            won = Record.CheckWaveClear(battle.nowWaveIndex) ? BlowShow.Weight.BattleWon : BlowShow.Weight.WaveWon;
    }

    /// <summary>For the wave's record, its gauge and the score.</summary>
    void NoteEnemyDamage(long damage, long lost, bool isCritical)
    {
        Record.SubTotalHp(battle.nowWaveIndex, damage, lost);
        if (battle.battleStageGUI.Alive() is { } stageGui)
        {
            // The trial's counter takes the full damage, beyond the enemy's last hit point, unlike
            // the gauge below.
            if (Run.IsDamageTrialStage())
            {
                stageGui.DispDamageCount();
                stageGui.AddDamageCount(damage);
            }
            stageGui.AddHp(-lost);
        }
        if (isCritical && battle.ScoreAttack.Counts)
            Record.ultimateInfo.AddCriticalHitCount();
    }

    /// <summary>
    /// The sign is tested first, so negative damage is recovery for enemies as well. The rank
    /// matters only for units that are neither enemy nor gimmick.
    /// </summary>
    QorBattleDamageGUI.DamageType KindOfNumber(float damage, UnitType injured) => damage < 0 ? QorBattleDamageGUI.DamageType.Recovery
        : injured is UnitType.Enemy or UnitType.Gimmick ? QorBattleDamageGUI.DamageType.EnemyDamage
        : battle.nowRankType == BattleRankType.Ultimate ? QorBattleDamageGUI.DamageType.UltimatePlayerDamage
        : QorBattleDamageGUI.DamageType.PlayerDamage;

    static Vector3 PlaceOfNumber(QorBattleController2 struck, Vector3 hitpos)
    {
        if (struck.GetAvatar() is not { } avatar)
            return hitpos;
        // With the hit at height 1, a head point at 2 gives 2.75, while one at 5 gives 5.75 and is
        // cut to 3.6. A head below the hit gives the height of the hit.
        var head = avatar.GetHpPoint().Y + AboveHead;
        // Sideways the number stands in the middle of the stage, and in depth halfway between hit
        // and target point: 4 and 6 give 5.
        return new(0, Math.Clamp(head, hitpos.Y, hitpos.Y + FarthestFromBlow), (hitpos.Z + avatar.GetTargetPoint().Z) / 2);
    }

    /// <summary>
    /// The sign is dropped because the kind already carries it: -250 appears as a recovery of 250.
    /// </summary>
    void ShowNumber(QorBattleController2? assailant, QorBattleDamageGUI.DamageType kind, float damage, float attributeDamage, Vector3 place,
        QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeType, bool breakRebirth, float share = 0,
        QorBattleController2? struck = null) =>
        Numbers?.AddDamage(assailant, kind, UtilFunc.ToLong(MathF.Abs(damage)), UtilFunc.ToLong(attributeDamage), place,
            criticalData, animeType, breakRebirth, share, struck);

    /// <summary>
    /// Serves critical effects and critical healing; critical hits on enemies are counted in
    /// NoteEnemyDamage.
    /// </summary>
    void CountCritical(QorBattleController2 unit)
    {
        if (unit.myUnitType == UnitType.Player && battle.ScoreAttack.Counts)
            Record.ultimateInfo.AddCriticalHitCount();
    }
}
