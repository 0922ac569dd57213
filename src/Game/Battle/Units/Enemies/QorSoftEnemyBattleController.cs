using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Hard until it was knocked often enough. Then it is soft for a few seconds, and everything goes through.</summary>
public class QorSoftEnemyBattleController : QorRevivalEnemyBattleController, QorIBuffCountUpdater
{
    /// <summary>Job whose bursts count as one knock, however often they touch.</summary>
    const int JobOfBursts = 240;

    const float BarTime = 3;

    const int AllHoldStillText = 4000354;

    /// <summary>Seconds for which it is soft. They don't pass while it is stunned.</summary>
    public float NankaTime = 3;

    /// <summary>Skills: a knock without damage, growing soft, and growing hard.</summary>
    public string MutekiDamageSkillName = "", NankaStartSkillName = "", NankaEndSkillName = "";

    /// <summary>Knocks that it takes, by the level of the stage.</summary>
    public int[] nankaCountList = [];

    [Lasts("nankaEnemyCnt")]
    internal int nankaCnt;

    bool isNankaEnable;

    int Knocks => nankaCountList.ElementAtOrDefault((QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1) - 1);

    /// <summary>The unit stays invincible until enough hits have softened it, even if other invincibility ends.</summary>
    protected bool IsHard => !isNankaEnable;

    /// <summary>Its line asks for knocks, and some companions stop the time for theirs.</summary>
    protected override int VainText => QorBattleManager.Instance.Alive()?.sceneTimeStopFlag == true ? AllHoldStillText : 0;

    protected override void EnableStep()
    {
        base.EnableStep();
        StartRoutine(ExecSoft());
    }

    public override void SetMuteki(bool sw) => base.SetMuteki(sw || IsHard);

    public override bool CheckAddBuff(BuffType bufftype) =>
        base.CheckAddBuff(bufftype) && !(QorBuff2.IsBadBuff(bufftype) && (IsMuteki() || IsInMagicBarrier()));

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (!IsRunning() || !IsMuteki())
            return null;
        var battle = QorBattleManager.Instance;
        battle.battleHpManagerGUI.Alive()?.ShowId(GetID(), BarTime);
        if (!battle.sceneTimeStopFlag && !(hit.TopAssailantBc.Alive()?.charaJob == JobOfBursts && IsInHitStop()))
            nankaCnt--;
        return Refuse(MutekiDamageSkillName, hit, isInVain: false);
    }

    public void UpdateBuffCount(QorBattleHpGUI gui)
    {
        if (gui.hpAnimation.Alive() is not { } bar)
            return;
        bar.ShowSoftCountIcon(nankaCnt > 0);
        bar.SetSoftCount(nankaCnt);
    }

    IEnumerator ExecSoft()
    {
        Harden();
        while (!IsBattle())
            yield return null;
        while (true)
        {
            while (nankaCnt > 0 || !IsRunning())
                yield return null;
            isNankaEnable = isZeroDef = true;
            SetMuteki(false);
            GoDirectSkill(NankaStartSkillName, false, false);

            for (var left = NankaTime; left > 0 && IsRunning(); left -= StandsStill ? 0 : Time.Frame)
                yield return null;
            var patience = new Patience();
            while (IsRunning() && IsSkillInterval() && patience.With(this))
                yield return null;
            Harden();
            if (!IsRunning())
                continue;
            DeleteBadBuff();
            GoDirectSkill(NankaEndSkillName, false, false);
        }
    }

    bool StandsStill => IsInHitStop() || QorBattleManager.Instance.Alive()?.sceneTimeStopFlag == true || GetBuff(BuffType.Stun) != null
        || GetBuff(BuffType.Faint) != null || GetBuff(BuffType.Hypnosis) != null;

    void Harden()
    {
        isNankaEnable = isZeroDef = false;
        SetMuteki(true);
        nankaCnt = Knocks;
    }

    void DeleteBadBuff()
    {
        foreach (var type in buffStatus.Select(buff => buff.buffType).Where(QorBuff2.IsBadBuff).Distinct().ToArray())
            DeleteSkillBuff(type, true);
    }
}
