namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>An enemy that returns to its own side after each attack. Subclasses may dodge, and counter hits that did no damage.</summary>
public abstract class BackSteppingEnemy : WrappedEnemy
{
    /// <summary>Chance to dodge, of 10000.</summary>
    public int m_DefBlockPower;

    /// <summary>Skill for a hit that was dodged or blocked.</summary>
    public string blockedSkillName = "";
    public bool blockedSkillIsMain;

    public QorBackPositionOverLine m_BackPositionOverLine = new();

    /// <summary>Kinds with another way back have it here.</summary>
    protected virtual QorBackPositionOverLine WayBack => m_BackPositionOverLine;

    protected override void StartStep()
    {
        base.StartStep();
        WayBack.Initialize(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        WayBack.GetAssetBundleNames(abnames);
    }

    public override int GetDefBlockPower() => m_DefBlockPower > 0 ? Math.Min(m_DefBlockPower, Chance.Sure) : base.GetDefBlockPower();

    public override void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition)
    {
        base.NotifyBlock(notifyBlockType, missPosition);
        if (blockedSkillName != "")
            GoDirectSkill(blockedSkillName, blockedSkillIsMain, false);
    }

    public override void GoNormalSkillSequence(int sequenceNo)
    {
        WayBack.EndHop();
        base.GoNormalSkillSequence(sequenceNo);
        WayBack.SetStartPosition(Transform.Position);
        StopRoutine(nameof(WayBack));
        StartRoutine(nameof(WayBack), WayBack.GetCoroutine());
    }

    /// <summary>A hop that ends must not make the unit hittable while it enters or after its death.</summary>
    public override void SetColliderHit(bool sw)
    {
        if (!sw || IsBattle())
            base.SetColliderHit(sw);
    }

    /// <summary>Called by name, as is the next one: each frame of the way back.</summary>
    public void OnUpdateForBackPositionOverLine(float value) => WayBack.NotifyUpdateForTween(value);

    public void OnCompleteForBackPositionOverLine() => WayBack.NotifyCompleteForTween();
}
