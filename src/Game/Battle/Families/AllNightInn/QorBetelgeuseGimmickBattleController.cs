using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>A part of it is only seen by some trades.</summary>
public class QorBetelgeuseGimmickBattleController : QorGimmickBattleController3
{
    public List<Job> m_VisibleByJobs = [];

    /// <summary>Places among the renderers of its body.</summary>
    public List<int> m_DestroyRendererIndexsWhenInvisible = [];

    /// <summary>It fades during a great skill, together with the units that the option names.</summary>
    public bool m_IsFadeTarget;
    public FadeTargetOption m_FadeTargetOption;

    public override bool isFadeTarget => m_IsFadeTarget;

    public override FadeTargetOption fadeTargetOption => m_FadeTargetOption;

    protected override void StartStep()
    {
        base.StartStep();
        if (!Sleeves.AreSeenBy(m_VisibleByJobs))
            GetAvatar()?.DestroyRenderer(m_DestroyRendererIndexsWhenInvisible);
    }
}
