namespace Vantoria.Game.Battle.Manager;

// Small questions about the running battle.
public partial class QorBattleManager
{
    /// <summary>Jobs that give more boxes.</summary>
    readonly Job[] m_ThiefBoxDoubleJob = [Job.FemaleMonaka];
    readonly Job[] m_ThiefBoxPlusOneJob = [Job.MM2020Osaka];

    /// <summary>The party gets more platinum boxes.</summary>
    public bool CheckPlatinumBoxPlusOneInBattleParty() => HasNpcBuff(QorNpcBuff.Types.YukiMiku2013PlatinumBoxPlusOne)
        || HasNpcBuff(QorNpcBuff.Types.VadirolMirai2013HatsuneMiku) || HasNpcBuff(QorNpcBuff.Types.VadirolMirai2016HatsuneMiku);

    public bool CheckJewelBoxPlusOneInBattleParty => HasNpcBuff(QorNpcBuff.Types.JewelPlus);

    public bool CheckRagbagPlusOneInBattleParty => HasNpcBuff(QorNpcBuff.Types.RagBagPlus);

    public bool CheckThiefBoxDoubleInBattleParty() => CountInBattleParty(m_ThiefBoxDoubleJob) > 0;

    public int CountThiefBoxPlusOneInBattleParty() => CountInBattleParty(m_ThiefBoxPlusOneJob);

    public int GetTiaraTicketBetNum() => Tickets.Bet;

    public int GetUseContinueTicketNum() => Tickets.ContinueTicketsLeft;

    public int GetItemReplaceRandSeed() => Report.seed;

    internal static bool IsTreasureShip => Run.SelectBattleType is BattleType.TreasureShip or BattleType.ExTreasureShip;

    public bool CheckWin() => Field.AreEnemiesBeaten;

    /// <summary>Nothing is left to attack.</summary>
    public bool CheckWinGeneral() => Goal.IsReached;

    public bool IsExWaveBattle() => BattleRecord.CheckExWave(nowWaveIndex);

    /// <summary>Skills of the units also look for the stage's coins.</summary>
    public bool CheckCoinSearch() => Run.SelectBattleType
        is BattleType.TreasureShip or BattleType.ExTreasureShip or BattleType.ChaseTreasureShip;

    /// <summary>A ship whose foes are gone.</summary>
    internal bool HasOnlyCoinsLeft => CheckCoinSearch() && CheckAliveEnemyCount() == 0;

    /// <summary>What a blow for these layers can touch: where only coins are left, it is meant for them.</summary>
    internal static int WithCoins(int mask) =>
        Layers.Has(mask, (int)Layer.Enemy) && Instance.Alive()?.HasOnlyCoinsLeft == true ? mask | 1 << (int)Layer.StageCoin : mask;

    /// <summary>Where there are coins, too, those are counted.</summary>
    internal static bool CheckTiaraMode(int waveIndex) => BattleRecord.GetStageTiaraCount(waveIndex) > 0 && BattleRecord.GetStageCoinCount(waveIndex) == 0;

    /// <summary>Accessories that the princess has put up on the stage take their values again.</summary>
    public void SetInstallationEquipParam()
    {
        var user = QorUserStatusManager.Instance;
        var hasPlaced = user.UsePrincessAppearance
            ? IsPlaced(user.GetPrincessAppearanceGoods(0)) || IsPlaced(user.GetPrincessAppearanceGoods(1))
            : IsPlaced(user.GetPrincessAcceItemId(0)) || IsPlaced(user.GetPrincessAcceItemId(1));
        if (!hasPlaced || princessUnit.Alive() is not { } princess)
            return;
        foreach (var placed in princess.GetAllBelow<QorAvatarNormalInstallationEquip>())
            placed.InitParam();

        static bool IsPlaced(int id) =>
            id >= 1 && User.GetItemCategory(id) == (int)ItemCategory.PRINCESS_ACCSE_INST;
    }

    public bool IsSpecialDialogOpen() => Choice.IsFree;

    static int CountInBattleParty(Job[] jobs)
    {
        var record = QorDynamicStatusManager.Instance.Alive()?.BattleData;
        return record is null ? 0 : jobs.Sum(job => Math.Max(record.CheckJobInBattleParty((int)job), 0));
    }

    static bool HasNpcBuff(QorNpcBuff.Types type) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.NpcBuffs?.Exists(buff => buff.Type == type) ?? false;

    public bool IsExistInPartySatanOrPuchiHerme() => IsExistInParty((int)Job.Satan) || IsExistInParty((int)Job.PuchiHerme);

    /// <inheritdoc cref="EffectGroups.ShownFor"/>
    public QorBuff2? CheckOverlapBuffTYpe(BuffType type, List<QorBuff2> buffs) => EffectGroups.ShownFor(type, buffs);

    /// <summary>Revives a unit that has just lost its last hit point; false when it can't revive.</summary>
    public bool Revive(QorBattleController2? bc)
    {
        if (bc == null)
            return false;
        var guts = bc.GetGutsSystem().Alive();
        return bc.GetReviveController() is { } revives && revives.Revive(bc) || guts != null && guts.RevivalCheckResult;
    }

    /// <summary>The line that shows where a shot will fly costs a ticket, except where it is free.</summary>
    internal void setCostNavigatingTickets()
    {
        if (!IsNavigationFree)
            Tickets.PayAimingGuide();
    }

    internal bool CheckShotNavigation() => Tickets.AimingGuide > 0 || IsNavigationFree;

    /// <summary>True on the first stages, after a continue and in tests.</summary>
    bool IsNavigationFree => debugNoTutorialCheck || totalContinueCount > 0 || nowAreaNo == 1 && nowStageLv == 1;
}
