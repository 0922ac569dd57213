namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>An enemy that goes back to its own side after each attack.</summary>
public abstract class BackSteppingEnemy : QorEnemyBattleController2
{
    public QorBackPositionOverLine m_BackPositionOverLine = new();

    protected override void StartStep()
    {
        base.StartStep();
        m_BackPositionOverLine.Initialize(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        m_BackPositionOverLine.GetAssetBundleNames(abnames);
    }

    public override void GoNormalSkillSequence(int sequenceNo)
    {
        m_BackPositionOverLine.EndHop();
        base.GoNormalSkillSequence(sequenceNo);
        m_BackPositionOverLine.SetStartPosition(Transform.Position);
        StopRoutine(nameof(m_BackPositionOverLine));
        StartRoutine(nameof(m_BackPositionOverLine), m_BackPositionOverLine.GetCoroutine());
    }

    /// <summary>Who comes in or has fallen can't be hit, whoever ends a hop.</summary>
    public override void SetColliderHit(bool sw)
    {
        if (!sw || IsBattle())
            base.SetColliderHit(sw);
    }

    /// <summary>By name, as the next one: the way back in each frame.</summary>
    public void OnUpdateForBackPositionOverLine(float value) => m_BackPositionOverLine.NotifyUpdateForTween(value);

    public void OnCompleteForBackPositionOverLine() => m_BackPositionOverLine.NotifyCompleteForTween();
}
