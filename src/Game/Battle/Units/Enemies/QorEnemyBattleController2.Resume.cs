/*
 * Saves the hit points of the enemy's parts and its spring's strength to the battle's store, and
 * reads them back. Despite its name, Resume is the writing side and Recovery the reading one.
 * Separately, StartStep calls UpdatePrivateRaidData in certain battles, to take drops, lives and
 * hit points from the enemy's record in the plan.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

// An enemy's values in a snapshot, and in a battle that other players continue.
public partial class QorEnemyBattleController2
{
    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        // A part the enemy lacks is written as 0, and fractions are cut off.
        store.SetLong(JoinedNames.Of(key, "parts1_hp"), (long)(partsStatus1?.hpPower ?? 0));
        store.SetLong(JoinedNames.Of(key, "parts2_hp"), (long)(partsStatus2?.hpPower ?? 0));
        store.SetLong(JoinedNames.Of(key, "parts3_hp"), (long)(partsStatus3?.hpPower ?? 0));
        if (mySpringJoint.Alive() is { } joint)
            store.SetFloat(JoinedNames.Of(key, "springPower"), joint.Spring);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        partsStatus1?.hpPower = store.GetLong(key + "parts1_hp");
        partsStatus2?.hpPower = store.GetLong(key + "parts2_hp");
        partsStatus3?.hpPower = store.GetLong(key + "parts3_hp");
        if (mySpringJoint.Alive() is { } joint)
            joint.Spring = store.GetFloat(key + "springPower");
    }

    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        ChangeState(false);
    }

    /// <summary>Takes over how others have left the enemy.</summary>
    void UpdatePrivateRaidData()
    {
        if (PopInfo is not { } pop)
            return;
        var lives = GetReviveController();
        // Negative means nothing to take over, here and below; 0 is a real value. With 2, the next
        // drop released has index 2, so the first two don't fall again.
        if (pop.NowDropCountForRecovery >= 0)
            OffsetDropCount = pop.NowDropCountForRecovery;
        if (pop.NowReviveHpCountForRecovery >= 0)
            lives?.CurrentRevivalCount = pop.NowReviveHpCountForRecovery;
        Restore(partsStatus1, pop.NowParts1HpForRecovery);
        Restore(partsStatus2, pop.NowParts2HpForRecovery);
        Restore(partsStatus3, pop.NowParts3HpForRecovery);
        if (pop.TotalHpForRecovery >= 0)
        {
            // At least 1, so a recorded total of 0 doesn't start the enemy dead.
            hpPower = Math.Max(lives?.CalculateNowHp(this, pop.TotalHpForRecovery) ?? pop.TotalHpForRecovery, 1);
            // Negative once hurt: 300 left of 1000 gives -700, which lowers the wave's sum.
            var lost = (long)(hpPower - GetMaxHp());
            // A battle that is taken up again has the wave's sum in its snapshot.
            if (lost < 0 && !QorBattleManager.Instance.resumeRecoveryFlag)
                State?.BattleData.AddTotalHp(QorBattleManager.Instance.nowWaveIndex, lost, 0);
        }
        RecoveryPartsDead();
        // Reads the drop count, so it has to follow the offset set above.
        calcNextHpPercent();

        static void Restore(QorPartsStatusData2? parts, int hp)
        {
            if (hp >= 0)
                parts?.hpPower = hp;
        }
    }
}
