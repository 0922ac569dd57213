using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>An enemy that is invincible for a moment after some hits.</summary>
public abstract class BrieflyShieldedEnemy : QorRevivalEnemyBattleController
{
    /// <summary>Seconds, which don't pass while the world holds its breath; 0 for never.</summary>
    public float MutekiTime;

    public string MutekiStartSkillName = "", MutekiEndSkillName = "";

    /// <summary>Skill for a hit on the shield.</summary>
    public string MutekiDamageSkillName = "";

    /// <summary>Invincible by itself, not by something else.</summary>
    bool isMutekiEnable;

    protected override void DisableStep()
    {
        base.DisableStep();
        isMutekiEnable = false;
    }

    /// <summary>Nothing else ends it before its time.</summary>
    public override void SetMuteki(bool sw) => base.SetMuteki(sw || isMutekiEnable);

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit) =>
        IsRunning() && IsMuteki() ? Refuse(isMutekiEnable ? MutekiDamageSkillName : "", hit) : null;

    /// <param name="isSilent">Without the skills that show it.</param>
    protected void StartMuteki(float seconds, bool isSilent = false)
    {
        if (seconds <= 0)
            return;
        StopRoutine(nameof(ExecMuteki));
        StartRoutine(nameof(ExecMuteki), ExecMuteki(seconds, isSilent));
    }

    IEnumerator ExecMuteki(float seconds, bool isSilent)
    {
        isMutekiEnable = true;
        SetMuteki(true);
        // The blow itself is seen first.
        while (IsInHitStop())
            yield return null;
        if (!isSilent)
            React(MutekiStartSkillName, isMain: false);
        yield return WaitForSeconds(seconds);
        isMutekiEnable = false;
        SetMuteki(false);
        if (!isSilent)
            React(MutekiEndSkillName, isMain: false);
    }
}
