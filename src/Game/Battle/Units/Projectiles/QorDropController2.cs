namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A dropped item: it lies there for a while or flies to its collector, and counts when it disappears.</summary>
public partial class QorDropController2 : QorAssetBundleCollection
{
    /// <summary>Share of the way to the collector that is left after each frame.</summary>
    const float PullLeft = 0.92f;

    /// <summary>Distance to the collector at which it has arrived.</summary>
    const float ArrivalDistance = 0.5f;

    public DropItemType dropType;

    /// <summary>Played where it goes.</summary>
    public string deadSkillName = "";

    /// <summary>Seconds.</summary>
    public float destroyTime = 3;

    /// <summary>Delay before it flies, so that players see the item; in real time, because game time may stand still.</summary>
    public double m_WaitPullMilliseconds = 1500, m_WaitPullMillisecondsForCoin = 500;

    /// <summary>Distance from which it shrinks; with 0 or less it keeps its size.</summary>
    public float m_ScalingDistance = 3;

    /// <summary>Prepared.</summary>
    public QorSkillManager2? mySkillManager;
    public RigidBody? myRigidbody;
    public Renderer? myRenderer;

    /// <summary>Coins shown when it goes.</summary>
    internal int dispCoin;

    internal bool m_IsProgrammableUpdate;

    Transform? m_OwnerTransform;
    double m_CurrentWaitPullMilliseconds;

    /// <summary>Game time at which it goes.</summary>
    float m_DestroyTime;

    double pullTime;
    Vector3? startScale;
    Vector3 initScale;
    bool initKinematic;

    protected override void CreationStep()
    {
        base.CreationStep();
        initScale = Transform.LocalScale;
        initKinematic = myRigidbody.Alive()?.IsKinematic == true;
    }

    protected override void StartStep() => m_DestroyTime = Time.Now + destroyTime;

    protected override void FrameStep()
    {
        if (Time.Now >= m_DestroyTime)
            destroyObject();
        else if (m_IsProgrammableUpdate)
            FlyToOwner();
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        mySkillManager = Object.Get<QorSkillManager2>();
        myRigidbody = Object.Get<RigidBody>();
        myRenderer = Object.GetBelow<Renderer>(inactive: true);
    }

    public void OnObjectSpawn(int id) => m_DestroyTime = Time.Now + destroyTime;

    /// <summary>The next one begins where this one began.</summary>
    public void OnObjectDespawn(int id)
    {
        (m_OwnerTransform, m_IsProgrammableUpdate, startScale, dispCoin, m_DestroyTime) = (null, false, null, 0, 0);
        Transform.LocalScale = initScale;
        if (myRigidbody.Alive() is not { } body)
            return;
        body.IsKinematic = initKinematic;
        if (!initKinematic)
            body.Stop();
    }

    public void SetDispCoin(int coin) => dispCoin = coin;

    public void SetDisp(bool sw) => myRenderer.Alive()?.Enabled = sw;

    /// <summary>Sets the collector to which the item flies.</summary>
    public void setOwnerTransform(QorBattleController2? battleController, DropItemType dropItemType)
    {
        if (battleController == null)
            return;
        m_OwnerTransform = battleController.Transform;
        m_CurrentWaitPullMilliseconds = dropItemType == DropItemType.Coin ? m_WaitPullMillisecondsForCoin : m_WaitPullMilliseconds;
        m_IsProgrammableUpdate = true;
        pullTime = Time.SteadyNow + m_CurrentWaitPullMilliseconds / 1000;
    }

    void destroyObject()
    {
        if (!string.IsNullOrEmpty(deadSkillName))
            mySkillManager.Alive()?.ExecMainAssetPoolSkill(deadSkillName);
        if (dispCoin > 0)
            QorBattleManager.Instance.Alive()?.NotifyDropCoin(dispCoin, Transform.Position);
        QorObjectPoolManager.Instance.Alive()?.Despawn(Object);
    }

    void FlyToOwner()
    {
        if (Time.SteadyNow < pullTime || m_OwnerTransform.Alive() is not { } owner || myRigidbody.Alive() is not { } body)
            return;
        startScale ??= Transform.LocalScale;
        body.IsKinematic = true;
        Transform.Position = Maths.Lerp(owner.Position, Transform.Position, PullLeft);
        if (m_ScalingDistance <= 0)
            return;
        var distance = Vector3.Distance(owner.Position, Transform.Position);
        if (distance < ArrivalDistance)
            (Transform.LocalScale, m_IsProgrammableUpdate) = (Vector3.Zero, false);
        else if (distance <= m_ScalingDistance)
            Transform.LocalScale = startScale.Value * (distance / m_ScalingDistance);
    }
}
