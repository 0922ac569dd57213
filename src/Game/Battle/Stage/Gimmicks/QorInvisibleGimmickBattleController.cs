using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Visible, with its bullets, only when certain jobs are in the party.</summary>
public class QorInvisibleGimmickBattleController : QorGimmickBattleController3
{
    /// <summary>Told where the party is lent: nobody can bring along who would see it.</summary>
    const int UnseenText = 4000353;

    public List<Job> m_VisibleByJobs = [];

    /// <summary>Hit rate against units that see it, of 10000; below 0 for the gimmick's own.</summary>
    public int m_AccuracyRateWhenVisible;

    /// <summary>Seconds until it is seen, and in which it appears.</summary>
    public float m_WaitTimeAfterEnterSkill = 0.3f, m_VisibleAlphaAnimationTime = 0.3f;

    public bool m_IsFadeTarget;
    public FadeTargetOption m_FadeTargetOption;

    [Lasts("isDoneEnterSkill")]
    bool m_IsDoneEnterSkill;

    public override FadeTargetOption fadeTargetOption => m_FadeTargetOption;

    public override bool isFadeTarget => m_IsDoneEnterSkill && m_IsFadeTarget;

    protected override void StartStep()
    {
        base.StartStep();
        if (hintText > 0 && !IsVisible() && QorBattleManager.Instance.Alive()?.IsFixedDeckStage() == true)
            hintText = UnseenText;
    }

    public override void GoEnterSkill()
    {
        base.GoEnterSkill();
        m_IsDoneEnterSkill = true;
        if (IsVisible())
            StartRoutine(ProcessAfterEnterSkill());
        else
            SetVisible(false);
    }

    public override int GetAtkHitRitu() => m_AccuracyRateWhenVisible >= 0 && IsVisible() ? m_AccuracyRateWhenVisible : base.GetAtkHitRitu();

    public override void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        if (IsVisible())
            base.SetAlphaAnimation(alpha, animeTime, no2);
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (!IsVisible())
            UnitOf(bulletID)?.GetAvatar()?.GetAvatarBody()?.SetActiveRenderersAll(false);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (m_IsDoneEnterSkill)
            SetVisible(IsVisible());
    }

    public bool IsVisible() => QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record
        && m_VisibleByJobs.Exists(job => record.CheckJobInBattleParty((int)job) >= 1);

    public void SetVisible(bool isVisible)
    {
        if (GetAvatar() is not { } avatar)
            return;
        // Each new colour, such as that of a blow, enables the renderers.
        avatar.GetAvatarBody()?.SetActiveRenderersAll(isVisible);
        if (isVisible)
            avatar.SetAlphaAnimation(1, m_VisibleAlphaAnimationTime, false);
    }

    IEnumerator ProcessAfterEnterSkill()
    {
        // The name of a boss covers the first wave for a moment.
        var title = QorBattleManager.Instance.Alive() is { FirstWaveEndFlag: false } battle ? battle.firstWaveBossTelopWaitTime : 0;
        yield return Wait.Seconds(m_WaitTimeAfterEnterSkill + title);
        SetVisible(true);
    }
}
