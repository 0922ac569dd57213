/*
 * Opens a wave with the coroutine Begin, which waits for warnings and signs, then starts the
 * bonuses and the healing as routines of their own and goes on with the party and the enemies
 * while those two still run. Begin leaves in healTime how long the first shot has to wait;
 * WaitForHealing spends that time and sets it back to 0, so it belongs after Begin. Units are
 * checked with Alive() before they are used, since one may be gone after a wait.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>How a wave's first turn begins: the party is healed, its bonuses show, and the enemies are weakened.</summary>
[Passing]
internal sealed class FirstTurn(QorBattleManager battle)
{
    public const string DeckBonusSkill = "P_Common:DeckBuffSkill";

    const string HealSkill = "P_Common:Player_Heal_Hit";
    const string DressBonusSkill = "P_Common:PrincessBuff_";

    /// <summary>
    /// When both routines run, they start in the same pass of Begin, so the bonuses appear half a
    /// second before the healing. BonusDelay is waited a second time before the deck's bonus.
    /// </summary>
    const float HealDelay = 1, BonusDelay = 0.5f;

    /// <summary>Seconds until the hit points show the deck's effect.</summary>
    const float DeckHealTime = 2.2f;

    /// <summary>Told when a thief joins in.</summary>
    const int ThiefText = 4000343;

    readonly BattleField field = battle.Field;

    /// <summary>Seconds for which the first shot waits for the healing.</summary>
    float healTime;

    static QorBattleData2 Record => Run.BattleData;

    /// <summary>Some dresses, or members of the party, have something for everybody.</summary>
    public bool HasBonuses => Record.CheckPrincessBuff() || battle.PartyEffects.All.Count > 0;

    /// <summary>
    /// The switch binds tighter than the plus and picks just the ending: CoinUp gives
    /// P_Common:PrincessBuff_2, and a main effect that isn't listed gives the ending 1. The
    /// friend's dress has no say here.
    /// </summary>
    public static string BonusSkill => DressBonusSkill + Record.PlayerPrincessBuff.getMainType() switch
    {
        QorPrincessEquipItem.MainEffectType.CoinUp => "2",
        QorPrincessEquipItem.MainEffectType.AttackUp or QorPrincessEquipItem.MainEffectType.GoldBoxUp
            or QorPrincessEquipItem.MainEffectType.CriticalUp => "3",
        _ => "1",
    };

    public IEnumerator Begin()
    {
        battle.battleStageGUI.Alive()?.ShowWindow(true);
        if (battle.FinalSpell.IsExpected)
        {
            battle.ReCreateNPCBuffList(false);
            battle.FinalSpell.Warn();
            yield return Wait.Seconds(FinalSpell.MessageTime);
        }
        // The sign of any other wave passes below the party, who can be aimed meanwhile.
        while (battle.IsBattleWaveType(BattleWaveType.HatsuneMiku) && battle.Hints.IsWaveSignSeen)
            yield return null;
        if (battle.IsBattleWaveType(BattleWaveType.HatsuneMiku))
            battle.battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(true);
        if (!battle.firstWaveEndFlag)
        {
            battle.StartRoutine(ShowBonuses());
            // After a continue the bonuses may show again, but the voice doesn't greet a second
            // time.
            if (battle.totalContinueCount < 1)
                QorPrincessVoiceManager.Instance.Alive()?.PlayBattleStartVoice(1, 1);
        }

        healTime = 0;
        // A continue heals in whatever turn it comes. Otherwise it takes turn 1 of an extra wave,
        // and IsWithoutHealing can forbid it there; since && binds tighter than ||, it can't
        // forbid the healing after a continue.
        if (battle.continueFlag || battle.battleTurn == 1 && battle.IsExWaveBattle() && !IsWithoutHealing())
        {
            battle.StartRoutine(HealParty());
            // A party without an HP effect in its deck is healed too, but the shot doesn't wait
            // for that. The value has to be settled before the loop below, which hands it to each
            // unit.
            healTime = battle.PartyEffects.Has(QorDeckEffectData.EffectTypes.HP) ? DeckHealTime : 0;
        }
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 player)
                continue;
            battle.StartRoutine(player.NotifyBattleStart(battle.battleTurn, battle.continueFlag, healTime));
            player.waitForSkillFinish = false;
            player.DeleteFeature(UnitFeature.OneMoreAttack);
        }
        // The cut comes off the hit points that are left, so a second pass in the same wave would
        // take it twice. That is why a continue and a resumed turn are left out.
        if (!battle.continueFlag && battle.battleTurn == 1 && !battle.resumeRecoveryTurn)
            WeakenEnemies();
        if (battle.battleTurn == 1 && field.Supporters.Count > 0 && battle.IsBattleWaveType(BattleWaveType.Lupin))
            battle.Hints.Tell(ThiefText);
        battle.battleStageGUI.Alive()?.SetKickCount(Record.GetTotalShotCount(true));
        battle.Tutorial.startTutorialWaveStart();
    }

    public IEnumerator WaitForHealing()
    {
        // The time counts from this call, not from the start of the healing. With 0 no frame is
        // lost, and a second call passes at once.
        if (healTime > 0)
            yield return Wait.Seconds(healTime);
        healTime = 0;
    }

    /// <summary>Stages that set attributes or forbid to return take the healing before the extra wave away.</summary>
    bool IsWithoutHealing() =>
        battle.IsExistInPartySatanOrPuchiHerme() && (battle.BattleRules.HasAttributes || battle.IsNoneResurrectionBattle())
        || battle.BattleRules.HasOldAttributes && !battle.BattleRules.Attributes.IsForcedAttributeResurrectionBattle();

    IEnumerator HealParty()
    {
        yield return Wait.Seconds(HealDelay);
        // A copy is walked because the party can change during the waits, as when FormChange puts
        // another unit in a place. A unit that no longer runs is passed over without a wait.
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive()?.IsRunning() != true)
                continue;
            entry.mySkillManager.Alive()?.ExecParallelAssetSkill(HealSkill);
            yield return Wait.Seconds(TurnEnd.NextUnitTime);
        }
        yield return Wait.Seconds(0.3f);
        battle.PartyEffects.GiveHitPoints();
    }

    IEnumerator ShowBonuses()
    {
        if (!HasBonuses)
            yield break;
        yield return Wait.Seconds(BonusDelay);
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive()?.IsRunning() != true)
                continue;
            entry.mySkillManager.Alive()?.StartLent(BonusSkill, false, new());
            yield return Wait.Seconds(TurnEnd.NextUnitTime);
        }
        // Started but not awaited, so the deck's bonus below doesn't depend on how long this event
        // takes.
        if (battle.battleSystemGUI.Alive() is { } system)
            battle.StartRoutine(nameof(system.StartBuffEvent), system.StartBuffEvent());
        if (battle.PartyEffects.All.Count == 0)
            yield break;
        yield return Wait.Seconds(BonusDelay);
        // The skill's asset has to be there before StartLent asks for it below. Without a patch
        // manager the routine goes straight on.
        if (QorPatchManager.Instance.Alive() is { } patches)
            yield return battle.StartRoutine(patches.WaitLoadAssetBundleObject(battle.Object, DeckBonusSkill, false));
        // There is no wait between these units, so they show the deck's bonus together and the
        // list itself can be walked by index.
        for (var i = 0; i < field.Party.Count; i++)
        {
            if (field.Party[i].Alive()?.IsRunning() == true)
                field.Party[i].mySkillManager.Alive()?.StartLent(DeckBonusSkill, false, new());
        }
    }

    /// <summary>The princesses' clothes reduce the hit points of all enemies, but never to 0.</summary>
    void WeakenEnemies()
    {
        // Both dresses add up, and one with another main effect counts 0. Shares of 300 and 200
        // make 500, which is 5 percent: an enemy with at most 12,345 hit points loses 617, rounded
        // down.
        var share = Share(Record.PlayerPrincessBuff) + Share(Record.FriendPrincessBuff);
        if (share <= 0)
            return;
        for (var i = 0; i < field.Enemies.Count; i++)
        {
            if (field.Enemies[i].Alive() is not { } enemy)
                continue;
            // Hundredths of a percent.
            var cut = MathF.Floor(share / 100f / 100 * enemy.GetMaxHp());
            // An enemy that the cut would fell is spared the whole cut, not left with 1 hit point:
            // with 400 left of 10,000, a cut of 500 changes nothing.
            if (cut < 0 || enemy.hpPower - cut <= 0)
                continue;
            enemy.hpPower -= cut;
            // Nobody has struck: in a damage trial that would be a record before the first kick.
            Record.SubTotalHp(battle.nowWaveIndex, 0, (long)cut);
            battle.battleStageGUI.Alive()?.AddHp(-(long)cut);
        }

        static int Share(QorPrincessEquipItems worn) =>
            worn.getMainType() == QorPrincessEquipItem.MainEffectType.EnemyHPDown
                ? worn.getMainValue(QorPrincessEquipItem.MainEffectType.EnemyHPDown) : 0;
    }
}
