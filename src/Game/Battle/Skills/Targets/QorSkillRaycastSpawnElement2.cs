namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Begins a skill at the first thing that lies ahead.</summary>
public class QorSkillRaycastSpawnElement2 : SpawningElement
{
    /// <summary>Seconds between two looks, at least.</summary>
    const float ShortestInterval = 0.02f;

    public string spawnSkillName = "";

    /// <summary>How the element follows the owner's model.</summary>
    public LinkMode linkMode;
    public string linkNodeName = "";

    /// <summary>Towards the camera, or away from it.</summary>
    public float offsetX;

    public float range = 30;

    /// <summary>At the owner's target, however much higher or lower that is; without one straight ahead.</summary>
    public bool looksAtTarget;

    /// <summary>Once for each use of its skill.</summary>
    public bool spawnAtOnce = true;

    /// <summary>Layers; all at first.</summary>
    public int hitMask = -1;

    /// <summary>Prepared.</summary>
    public QorObjectTracer2? tracerScr;

    float nextTime;
    bool isDone;

    protected override void editorSetup()
    {
        base.editorSetup();
        tracerScr = Object.Get<QorObjectTracer2>();
    }

    public override void GetAssetBundles(List<string> list) => list.Add(spawnSkillName);

    public override void SetupElement()
    {
        base.SetupElement();
        if (tracerScr == null)
            tracerScr = Object.Get<QorObjectTracer2>();
        if (parentSkillManagerScr.Alive()?.myAvatar.Alive() is { } avatar)
            tracerScr.Alive()?.SetTraceTarget(avatar, Transform, linkMode, linkNodeName, false, 0, false);
        (nextTime, isDone) = (0, false);
    }

    public override void RunElement()
    {
        if (recoveryFlag || spawnSkillName == "" || isDone || nextTime > Time.Now)
            return;
        var ahead = looksAtTarget && parentBattleController.Alive() is { isTargetPos: true } owner
            ? owner.GetEnemyTargetPoint() - Transform.Position : Transform.Forward;
        ahead = Maths.Normal(ahead with { X = 0 });
        if (ahead == Vector3.Zero || !PhysicsWorld.RayCast(Transform.Position, ahead, out var hit, range, QorBattleManager.WithCoins(hitMask)))
            return;
        PlaySkill(hit.Point);
        nextTime = Time.Now + Math.Max(runIntervalTime, ShortestInterval);
    }

    void PlaySkill(Vector3 pos)
    {
        if (StartSkill(spawnSkillName, pos, Transform.Rotation, 0) is not { } skill)
            return;
        skill.Transform.LocalPosition = pos + new Vector3(offsetX, 0, 0);
        skill.Transform.LocalScale = new(SkillScale);
        isDone = spawnAtOnce;
    }
}
