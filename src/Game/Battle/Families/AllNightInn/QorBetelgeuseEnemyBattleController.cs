using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Coat With Too Many Sleeves: Has more hands than most people see. A companion of this trade in the party makes all visible.</summary>
public class QorBetelgeuseEnemyBattleController : QorRevivalEnemyBattleController
{
    public List<Job> m_VisibleByJobs = [];

    /// <summary>Indices of its body's renderers: those that only some trades see, and those that are hidden first when it falls.</summary>
    public List<int> m_InvisibleHandSkinnedMeshRendererIndexs = [], m_IdleHandSkinnedMeshRendererIndexs = [];

    /// <summary>Seconds.</summary>
    public float m_FadeOutTimeDelayForIdleHand, m_FadeOutTimeForIdleHand;

    public bool IsVisible() => Sleeves.AreSeenBy(m_VisibleByJobs);

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        if (IsVisible())
            StartRoutine(nameof(FadeOutIdleHands), FadeOutIdleHands());
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (IsVisible())
            return;
        foreach (var thrown in UnitOf(bulletID)?.Object.GetAllBelow<Renderer>(inactive: true) ?? [])
            thrown.Enabled = false;
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (!IsVisible())
            GetAvatar()?.DestroyRenderer(m_InvisibleHandSkinnedMeshRendererIndexs);
    }

    IEnumerator FadeOutIdleHands()
    {
        yield return Wait.Seconds(m_FadeOutTimeDelayForIdleHand);
        for (var left = 1f; left > 0; left -= Time.Frame / m_FadeOutTimeForIdleHand)
        {
            foreach (var place in m_IdleHandSkinnedMeshRendererIndexs)
            {
                if (GetAvatar()?.GetAvatarBody()?.myRenderers.ElementAtOrDefault(place).Alive() is { Material: { } material })
                    QorAvatarManager.Paint(material, material.Color with { A = left });
            }
            yield return null;
        }
    }
}
