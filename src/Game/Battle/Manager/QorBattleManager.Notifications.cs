namespace Vantoria.Game.Battle.Manager;

// Notifications from units, skills and the stage, and their consequences: the battle's record, numbers on the screen, drops.
public partial class QorBattleManager
{
    const float HpBarTime = 3;

    /// <summary>Seconds until a dead unit's heart appears.</summary>
    const float DeadHeartDelay = 0.8f;

    static readonly (GamblerSlotType Result, DropItemType Drop)[] gambleDrops =
    [
        (GamblerSlotType.ROYAL_BOX, DropItemType.GoldBox),
        (GamblerSlotType.WEPON_FEVER, DropItemType.ExpWeapon),
        (GamblerSlotType.DRESS_FEVER, DropItemType.ExpPrincess),
        (GamblerSlotType.ACCESORY_FEVER, DropItemType.ExpAcce),
        (GamblerSlotType.GOODS_FEVER, DropItemType.ExpPrincessAcce),
        (GamblerSlotType.GOLDEN_TIME, DropItemType.Coin),
        (GamblerSlotType.G_PLATINUM_BOX, DropItemType.PlatinumBox),
        (GamblerSlotType.G_RED_BOX, DropItemType.SilverBox),
        (GamblerSlotType.G_WOOD_BOX, DropItemType.WoodBox),
        (GamblerSlotType.G_GOLDEN_TIME, DropItemType.Coin),
        (GamblerSlotType.EVO_G_JEWEL, DropItemType.JewelBox),
        (GamblerSlotType.EVO_G_RAGBAG, DropItemType.RagBag),
    ];

    public void NotifyDamage(QorBattleController2? assailant, QorBattleController2 injured, float damage, float attributeDamage, long truedamage,
        Vector3 hitpos, bool dead, QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth)
    {
        if (damage == 0)
            return;
        NoteChange();
        var amount = UtilFunc.ToLong(damage);
        if (injured.myUnitType == UnitType.Enemy)
        {
            if (dead && injured is QorEnemyBattleController2 enemy)
                NoteFallenEnemy(enemy);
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
            if (injured is QorPlayerBattleController2 player && !BattleRules.BringsFallenBack)
            {
                TurnEnd.Delay(deadDropIntervalTime);
                StartRoutine(spawnDeadHeartItem(player, DeadHeartDelay, player.GetDeadDropItemAssetName()));
            }
        }
        ScoreAttackJudgeNoDamageStageClear(injured);
    }

    void NoteFallenEnemy(QorEnemyBattleController2 enemy)
    {
        BattleRecord.SetQuestDeadFlag(nowWaveIndex, enemy.popID);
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

    public void NotifyBlock(QorBattleController2 bc, Vector3 hitpos, bool isMissed = false)
    {
        ShowBlock(hitpos, isMissed);
        if (bc.myUnitType == UnitType.Player && IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddAvoidCount();
    }

    public void NotifySkillBuff(QorBattleController2 bc, BuffType buffType, int buffRank, float buffPower, Vector3 hitpos, bool critical)
    {
        if (!critical || battleDamageManagerGUI == null)
            return;
        battleDamageManagerGUI.AddCritical(hitpos);
        CountCritical(bc);
    }

    public void NotifyOutOfField(QorBattleController2 bc, CharaMode oldmode, bool deadHeart)
    {
        if (!deadHeart || bc is not QorPlayerBattleController2 player || BattleRules.BringsFallenBack || player.IsCalled() || oldmode.IsBeaten())
            return;
        TurnEnd.Delay(deadDropIntervalTime);
        spawnDeadHeartItem(player.Transform.Position, true, player.GetDeadDropItemAssetName());
    }

    public void NotifyRecovery(QorBattleController2 bc, float addhp, float tureAddHp, Vector3 hitpos, QorCriticalData? criticalData)
    {
        NoteChange();
        ShowNumber(null, QorBattleDamageGUI.DamageType.Recovery, addhp, 0, hitpos + new Vector3(0, 1.5f, 0), criticalData,
            QorBattleDamageGUI.AnimeType.None, false, struck: bc);
        if (bc.myUnitType == UnitType.Enemy)
        {
            BattleRecord.RecoveryTotalHp(nowWaveIndex, UtilFunc.ToLong(addhp), UtilFunc.ToLong(tureAddHp));
            battleStageGUI.Alive()?.AddHp(UtilFunc.ToLong(tureAddHp));
        }
        battleHpManagerGUI.Alive()?.ShowId(bc.GetID(), HpBarTime);
        if (criticalData?.IsCriticalAttack() == true)
            CountCritical(bc);
    }

    public void NotifyDropItem(int popid, int coinValue, List<QorDropItem> dropItems, QorBattleController2? assailant, bool isPopUp)
    {
        foreach (var item in dropItems)
        {
            if (item.Type is DropItemType.AncientBox or DropItemType.AncientBoxPresent or DropItemType.AncientBoxEgg01
                or DropItemType.AncientBoxEgg02)
                continue;
            var type = BattleRecord.GetDropItemType(nowWaveIndex, popid, item.Index, coinValue, item.IsStolen);
            if (type == DropItemType.Coin)
                item.setCoin(coinValue);
            else
                item.setDropItemType(type);
        }
        StartRoutine(waitDropItem(dropItems, assailant, isPopUp));
    }

    public void NotifyGambleSlotItem(int result, int num, Vector3 pos)
    {
        var slot = (GamblerSlotType)result;
        if (slot is GamblerSlotType.PRINCESS_MIRACLE or GamblerSlotType.OH_MY_GOD or GamblerSlotType.G_PRINCESS_MIRACLE or GamblerSlotType.G_NONE_503
            or GamblerSlotType.G_NONE_506 or GamblerSlotType.G_OH_MY_GOD)
        {
            return;
        }
        var coins = slot switch
        {
            GamblerSlotType.GOLDEN_TIME => BattleRecord.gamblerGoldenTimeValue,
            GamblerSlotType.G_GOLDEN_TIME => BattleRecord.GamblerGirlsSlotData.CrownValue,
            _ => 0,
        };
        Drop(Array.Find(gambleDrops, drop => drop.Result == slot).Drop, num, pos, coins);
    }

    public void NotifyAddCoin(int num, int value, Vector3 pos) => Drop(DropItemType.Coin, num, pos, value);

    /// <summary>Boxes that the battle's record already has: they are only seen.</summary>
    public void NotifyWonBox(DropItemType box, int num, Vector3 pos) => Drop(box, num, pos, 0);

    /// <summary>Called once per battle at most.</summary>
    public void NotifyRare10DressDropItem(Vector3 pos)
    {
        var record = BattleRecord;
        if (record.PrincessDreamDropGet >= 1)
            return;
        record.PrincessDreamDropGet = 1;
        var items = new List<QorDropItem>();
        if (record.PlayerPrincessDreamCount >= 1 || record.FriendPrincessDreamCount >= 1)
        {
            foreach (var id in record.rare_ten_dress_drop_id ?? [])
            {
                if (id > 0)
                    items.Add(new(DropItemType.rare10DressDrop, pos, 0, false));
            }
        }
        StartRoutine(waitDropItem(items, null, false));
    }

    public void NotifyStageCoin(StageCoin coinType, int waveIndex, int coinIndex, Vector3 worldPos)
    {
        NoteChange();
        var coins = BattleRecord.GetStageCoin(nowWaveIndex, coinType);
        var value = Math.Min(BattleRecord.GetStageCoinValue(waveIndex, coinType), int.MaxValue);
        battleDamageManagerGUI.Alive()?.AddDamage(null, QorBattleDamageGUI.DamageType.Coin, value, 0, worldPos, null,
            QorBattleDamageGUI.AnimeType.None, false);
        if (battleStageGUI.Alive() is { } stageGui)
        {
            if (coins > 0)
                stageGui.AddCoin(coins);
            if (coinType == StageCoin.Tiara == CheckTiaraMode(waveIndex))
            {
                stageGui.DispCrownCount();
                stageGui.AddCrownCount();
            }
        }
        if (coinType == StageCoin.Tiara)
            BattleRecord.RemoveStageTiara(waveIndex, coinIndex);
        else if (coinType is StageCoin.TypeA or StageCoin.TypeB)
            BattleRecord.RemoveStageCoin(waveIndex, coinIndex);
        battlePrincessSkillGUI.Alive()?.AddRare10CountPlayerFriend(QorPrincessDressSkillData.Rare10DressConditionsType.GetCoinNum);
    }

    public void NotifyDropCoin(int coinvalue, Vector3 worldPos) => battleDamageManagerGUI.Alive()?.AddDamage(
        null, QorBattleDamageGUI.DamageType.Coin, coinvalue, 0, worldPos, null, QorBattleDamageGUI.AnimeType.None, false);

    public void NotifyStageItem(StageItem itemType, int itemIndex, Vector3 worldPos)
    {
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
        if (battleState == BattleState.Battle && enemyArea)
            HeadInfo.Show(weakPointDelay: 0.5f);
    }

    public void NortifySetupNextWaveState()
    {
        foreach (var unit in playerUnits.ToArray())
        {
            if (unit.Alive() is QorPlayerBattleController2 player)
                player.NortifySetupNextWaveState();
        }
    }

    QorBattleDamageGUI.DamageType KindOfNumber(float damage, UnitType injured) => damage < 0 ? QorBattleDamageGUI.DamageType.Recovery
        : injured is UnitType.Enemy or UnitType.Gimmick ? QorBattleDamageGUI.DamageType.EnemyDamage
        : nowRankType == BattleRankType.Ultimate ? QorBattleDamageGUI.DamageType.UltimatePlayerDamage
        : QorBattleDamageGUI.DamageType.PlayerDamage;

    void ShowNumber(QorBattleController2? assailant, QorBattleDamageGUI.DamageType kind, float damage, float attributeDamage, Vector3 place,
        QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeType, bool breakRebirth, float share = 0,
        QorBattleController2? struck = null) =>
        battleDamageManagerGUI.Alive()?.AddDamage(assailant, kind, UtilFunc.ToLong(MathF.Abs(damage)), UtilFunc.ToLong(attributeDamage), place,
            criticalData, animeType, breakRebirth, share, struck);

    void CountCritical(QorBattleController2 unit)
    {
        if (unit.myUnitType == UnitType.Player && IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddCriticalHitCount();
    }

    void Drop(DropItemType type, int num, Vector3 pos, int coinValue)
    {
        var items = new List<QorDropItem>();
        for (var i = 0; i < num; i++)
            items.Add(new(type, pos, coinValue, ignoreCoinBuff: true));
        StartRoutine(waitDropItem(items, null, true));
    }
}
