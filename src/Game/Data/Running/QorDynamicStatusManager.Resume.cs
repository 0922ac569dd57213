namespace Vantoria.Game.Data.Running;

// An interrupted battle is continued from a snapshot; the casino and the draws have their own.
public partial class QorDynamicStatusManager
{
    const string DamageTrialKey = "DamageTrialMaxDamage";

    internal InterruptedBattle InterruptedBattle;
    internal bool isCasinoResume;
    internal bool isSlotRedrawResume;

    /// <summary>Writes the chosen battle and its record into the snapshot.</summary>
    public void Resume(JsonTable ht)
    {
        var s = new SnapshotPass(ht, Writes: true);
        Exchange(s);
        // Not in Exchange: the battle's record reads these back, also when the battle is given up.
        var (enemy, level, friendBonus, _) = Hunt;
        s.Int("SelectSubjugationEnemyLV", ref level);
        s.Int("SelectSubjugationEnemyID", ref enemy);
        s.Float("BattleFriendBonus", ref friendBonus);
        if (IsDamageTrialStage())
        {
            DamageTrialMaxDmage = Math.Max(DamageTrialMaxDmage, 0);
            ht[DamageTrialKey] = DamageTrialMaxDmage;
        }
        BattleData.Resume(ht);
    }

    /// <summary>Takes the battle back from a snapshot. A damaged one gives false and changes nothing.</summary>
    public bool Recovery(JsonTable ht)
    {
        var before = new JsonTable();
        Exchange(new(before, Writes: true));
        if (!Restore(ht))
        {
            Exchange(new(before, Writes: false));
            return false;
        }
        if (IsDamageTrialStage() && long.TryParse(ht.GetValueOrDefault(DamageTrialKey)?.ToString(), out var damage))
            UpdateDamageTrialMaxDamage(damage);
        return true;
    }

    bool Restore(JsonTable ht)
    {
        try
        {
            Exchange(new(ht, Writes: false));
        }
        catch (Exception e)
        {
            QorLogManager.Instance?.LogError("The battle snapshot is damaged: " + e.Message);
            return false;
        }
        return BattleData.Recovery(ht);
    }

    void Exchange(SnapshotPass s)
    {
        var required = s.Required;
        required.Flag("GetBattleFreeTicket", ref GetBattleFreeTicket);
        required.Flag("GetBattleRedTicket", ref GetBattleRedTicket);
        required.Int("SelectStageRatioEnt", ref SelectStageRatioEnt);
        required.Int("SelectStageRatioCoin", ref SelectStageRatioCoin);
        required.Enum("SelectBattleResult", ref SelectBattleResult);

        var optional = s.Optional;
        optional.Int("SelectFrinedSupporter", ref SelectFrinedSupporter);
        optional.Int("SelectFrinedSupporterLV", ref SelectFrinedSupporterLV);
        optional.Int("SelectFrinedSupporterAtk", ref SelectFrinedSupporterAtk);
        optional.Int("SelectFrinedSupporterHP", ref SelectFrinedSupporterHP);
        optional.Enum("SelectBattleType", ref SelectBattleType);
        optional.Flag("UseNavigationTicket", ref UseNavigationTicket);
        optional.Flag("isChallengeStage", ref isChallengeStage);
    }
}
