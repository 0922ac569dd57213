/*
 * Receives what units, skills and the stage report, and passes it to whoever reacts: Tally for
 * damage, blocks, healing and coins, Tricks for what the player has achieved, Drops and TurnEnd
 * for a fallen unit, and the GUI for taps and targets. Some reports are filtered first, so not
 * every call has an effect. Where a GUI is missing, its reaction is skipped and the rest still
 * happens.
 */
namespace Vantoria.Game.Battle.Manager;

// What units, skills and the stage tell of themselves.
public partial class QorBattleManager
{
    public void NotifyDamage(QorBattleController2? assailant, QorBattleController2 injured, float damage, float attributeDamage, long truedamage,
        Vector3 hitpos, bool dead, QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth) =>
        Tally.NoteDamage(assailant, injured, damage, attributeDamage, truedamage, hitpos, dead, criticalData, animeTypeDamageGUI, breakRebirth);

    /// <inheritdoc cref="Manager.Tally.ShowBlock"/>
    public void ShowBlock(Vector3 hitpos, bool isMissed = false) => Tally.ShowBlock(hitpos, isMissed);

    public void NotifyBlock(QorBattleController2 bc, Vector3 hitpos, bool isMissed = false) => Tally.NoteBlock(bc, hitpos, isMissed);

    internal void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead)
    {
        // The |= keeps an earlier success: a weak hit on an enemy followed by an ordinary one
        // leaves the mark true. Weak hits on other units don't count.
        Tricks.HitsWeakSpots |= hit.Weak && struck.myUnitType == UnitType.Enemy;
        Tally.ShowBlow(struck, damage, hit, dead);
    }

    public void NotifySkillBuff(QorBattleController2 bc, BuffType buffType, int buffRank, float buffPower, Vector3 hitpos, bool critical)
    {
        // An ordinary buff shows nothing here, and its type, rank and power are not looked at.
        if (critical)
            Tally.NoteCriticalEffect(bc, hitpos);
    }

    public void NotifyRecovery(QorBattleController2 bc, float addhp, float tureAddHp, Vector3 hitpos, QorCriticalData? criticalData) =>
        Tally.NoteHealing(bc, addhp, tureAddHp, hitpos, criticalData);

    public void NotifyStageCoin(StageCoin coinType, int waveIndex, int coinIndex, Vector3 worldPos) =>
        Tally.NoteCoin(coinType, waveIndex, coinIndex, worldPos);

    public void NotifyDropCoin(int coinvalue, Vector3 worldPos) => Tally.ShowCoins(coinvalue, worldPos);

    public void NotifyOutOfField(QorBattleController2 bc, CharaMode oldmode, bool deadHeart)
    {
        // A heart needs all of this: it was asked for, the unit is a player's, the rules don't
        // bring the fallen back, the unit was not called, and it was not already beaten in the
        // mode before its fall.
        if (!deadHeart || bc is not QorPlayerBattleController2 player || BattleRules.BringsFallenBack || player.IsCalled() || oldmode.IsBeaten())
            return;
        // The turn's end is put off first, which gives the heart its time.
        TurnEnd.Delay(deadDropIntervalTime);
        Drops.PutHeart(player.Transform.Position, true, player.GetDeadDropItemAssetName());
    }

    public void NotifyStageItem(StageItem itemType, int itemIndex, Vector3 worldPos)
    {
        if (itemType == StageItem.SweetsItem)
            battlePrincessSkillGUI.Alive()?.AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType.GetDonutNum);
    }

    public void NotifyTapSkill()
    {
        Tricks.Taps = true;
        battleShotLineManagerGUI.Alive()?.Tap();
    }

    public void NotifyHitSkill() => battleShotLineManagerGUI.Alive()?.ResetTarget();

    public void NotifyCameraPositionForcus(bool enemyArea)
    {
        // Outside the Battle state, or when the camera is not on the enemies' area, the head infos
        // stay as they are.
        if (battleState == BattleState.Battle && enemyArea)
            HeadInfo.Show(weakPointDelay: 0.5f);
    }

    public void NortifySetupNextWaveState()
    {
        // Goes through a copy, because a unit that joins or leaves playerUnits during its reaction
        // would otherwise break the loop with an exception.
        foreach (var unit in playerUnits.ToArray())
        {
            if (unit.Alive() is QorPlayerBattleController2 player)
                player.NortifySetupNextWaveState();
        }
    }
}
