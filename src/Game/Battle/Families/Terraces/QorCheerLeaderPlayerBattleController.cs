/*
 * Lets idle friends face front and play their win skill during her own skill, then puts them back.
 * BesideSkill runs the sequence, and waving holds each friend with the direction it had before.
 * BackStateTargetUnits empties that list, either at the end of the sequence or when Attack raises
 * Ended, so friends don't stay turned if the sequence is cut short.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Jonquil: All friends wave before she blows.</summary>
public class QorCheerLeaderPlayerBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Seconds until they wave, and after they have turned back.</summary>
    public float m_StrikePoseTime, m_ReserveWaitTimeForEndTurn;

    /// <summary>Most seconds that she lets them wave: the next one's turn waits for her.</summary>
    public float longestWave = float.PositiveInfinity;

    /// <summary>She doesn't cheer under one of these effects.</summary>
    public BuffType[] m_DoNotGoWinSkillByBuffStatus = [];

    readonly List<(QorBattleController2 Friend, DirMode Looked)> waving = [];

    QorCheerLeaderPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorCheerLeaderPlayerBodyData>();

    protected override IEnumerator BesideSkill(int index) => StartOtherUnitsGoWinSkill();

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => BackStateTargetUnits(instantDirMode: true);
    }

    IEnumerator StartOtherUnitsGoWinSkill()
    {
        yield return WaitForSeconds(m_StrikePoseTime);
        // The call starts the waves at once; only its result, the seconds to wait, goes into the
        // pause.
        yield return WaitForSeconds(OtherUnitsGoWinSkill());
        if (waving.Count == 0)
            yield break;
        BackStateTargetUnits(instantDirMode: false);
        yield return WaitForSeconds(m_ReserveWaitTimeForEndTurn);
    }

    /// <returns>Seconds that the slowest one waves.</returns>
    float OtherUnitsGoWinSkill()
    {
        var longest = 0f;
        foreach (var friend in Battle?.playerUnits ?? [])
        {
            // Without body data the job test excludes nobody, since null is not true.
            if (friend == null || friend == this || !friend.IsBattle() || friend.nowMode != CharaMode.Standby
                || friend.IsBuff(m_DoNotGoWinSkillByBuffStatus) != BuffType.None || Body?.IsJobDoNotGoWinSkill(friend.charaJob) == true)
            {
                continue;
            }
            waving.Add((friend, friend.GetDirMode()));
            friend.SetDirMode(DirMode.Front, false);
            friend.GoWinSkill();
            // Waits for the later of both times: friends with 2 and 3 seconds, and 4 and 1, give
            // 4, which a longestWave of 2.5 cuts to 2.5.
            if (friend.GetSkillManager()?.GetRunningSkill() is { } wave)
                longest = MathF.Max(longest, MathF.Max(wave.endTime, wave.intervalTime));
        }
        return MathF.Min(longest, longestWave);
    }

    void BackStateTargetUnits(bool instantDirMode)
    {
        foreach (var (friend, looked) in waving)
        {
            if (friend == null)
                continue;
            friend.StopSkill();
            friend.GetAvatar()?.ResetFace();
            friend.SetDirMode(looked, instantDirMode);
        }
        // Makes a second call do nothing; otherwise Ended would stop these friends' skills again
        // after the sequence had already released them.
        waving.Clear();
    }
}
