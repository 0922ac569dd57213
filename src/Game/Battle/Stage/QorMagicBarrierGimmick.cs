namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier that comes and goes. While it is there it softens hits on the enemies inside.</summary>
public partial class QorMagicBarrierGimmick : QorGimmickBattleController2
{
    /// <summary>Seconds by which it is announced.</summary>
    const float NoticeTime = 0.5f;

    /// <summary>Percent of the damage, by the level of the stage.</summary>
    public float[] damageCutRates = [];

    /// <summary>Seconds for which it is there, and for which it isn't; and where it begins in that.</summary>
    public float enableTime = 2, disableTime = 2, startTime;

    /// <summary>Effects of the barrier: before it comes, while it is there, when it goes, and where a guarded unit is hit.</summary>
    public string startAssetName = "", loopAssetName = "", endAssetName = "", hitSkillName = "";

    /// <summary>Percent of the damage.</summary>
    internal float damageCutRate;

    readonly List<QorBattleController2> enterBarrierEnemys = [];

    [Lasts("barrierTime", Late = true)]
    float timeCount;

    SceneObject? loop;
    bool isOn, isAnnounced;

    protected override Layer? ColliderLayer => Layer.SkillHit;

    protected override void StartStep()
    {
        base.StartStep();
        timeCount = startTime;
        SetColliderEnable(false);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (QorBattleManager.Instance.Alive() is not { battleState: QorBattleManager.BattleState.Battle, sceneTimeStopFlag: false } || !IsRunning())
            return;
        var cycle = enableTime + disableTime;
        timeCount += Time.Frame;
        if (timeCount > cycle)
            (timeCount, isAnnounced) = (timeCount - cycle, false);
        if (timeCount <= enableTime != isOn)
            Switch(!isOn);
        if (!isOn && !isAnnounced && timeCount >= cycle - NoticeTime)
        {
            isAnnounced = true;
            GoDirectSkill(startAssetName, false, false);
        }
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        Release();
    }

    protected override void TriggerStep(Collider other)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(other.BodyId) is not { myUnitType: UnitType.Enemy } unit
            || enterBarrierEnemys.Contains(unit))
            return;
        enterBarrierEnemys.Add(unit);
        unit.AddMagicBarrier(this);
    }

    protected override void TriggerPartingStep(Collider other)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(other.BodyId) is { } unit && enterBarrierEnemys.Remove(unit))
            unit.RemoveMagicBarrier(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([startAssetName, loopAssetName, endAssetName]);
    }

    public override void SetRankStatus(int rank)
    {
        base.SetRankStatus(rank);
        if (damageCutRates.Length > 0)
            damageCutRate = damageCutRates[Math.Clamp(rank - 1, 0, damageCutRates.Length - 1)];
    }

    public override void SetDeadMode()
    {
        base.SetDeadMode();
        if (isOn)
            Switch(false);
    }

    void Switch(bool on)
    {
        isOn = on;
        SetColliderEnable(on);
        loop.Alive()?.Get<QorSkill2>()?.EndSkill();
        loop = on ? GoDirectSkill(loopAssetName, false, false) : null;
        if (on)
            return;
        GoDirectSkill(endAssetName, false, false);
        Release();
    }

    void Release()
    {
        foreach (var unit in enterBarrierEnemys)
            unit.Alive()?.RemoveMagicBarrier(this);
        enterBarrierEnemys.Clear();
    }
}
