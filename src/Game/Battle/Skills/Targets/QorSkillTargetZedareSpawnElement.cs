/*
 * Spawns one unit per run, taking assets and places in turn, and aims it if it is a bullet.
 * RunElement sets the indices back on the first run, asks ChooseTarget for a target and calls
 * SpawnBullet, which places, turns and scales the unit. The indices must be advanced before
 * SpawnBullet, as it reads them. In an area search a shot may also get the routine startReTarget,
 * which replaces a fallen target through ChoiceAreaTarget.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Gives each of its shots the next target, and later another one when that has fallen.</summary>
public partial class QorSkillTargetZedareSpawnElement : SpawningElement
{
    /// <summary>Seconds between two looks for a new target.</summary>
    const float LookInterval = 0.1f;

    /// <summary>Used in turn.</summary>
    public string[] spawnAssetNames = [];

    /// <summary>Towards the camera, or away from it.</summary>
    public float spawnOffsetX, targetOffsetX;

    public bool copyAtkPower = true;

    /// <summary>A greater skill has faster shots.</summary>
    public bool powerUpSpeed;

    public bool isTargetDirectionSpawn;

    /// <summary>Shots fly to where the target is now.</summary>
    public bool isLockTargetPosition;

    /// <summary>Parts of the owner's model, used in turn; without them, <see cref="spawnNodes"/>.</summary>
    public string[] spawnNodeNames = [];
    public Transform?[] spawnNodes = [];

    /// <summary>Degrees, to either side.</summary>
    public float randomXAngle;

    /// <summary>Fewest and most degrees out of the plane of the battle.</summary>
    public Vector2 randomYAngleMinMax;
    public RandomAngleMode randomYMode;

    public ReTargetMode reTargetMode;

    /// <summary>Seconds after which a shot looks for a new target, and for how long; the first one also for all without their own.</summary>
    public float[] reTargetTimes = [], reTargetEndTimes = [];

    int nodesIndex, spawnsIndex;

    public enum RandomAngleMode
    {
        LeftRight = 0,
        Left = 1,
        Right = 2,
    }

    public enum ReTargetMode
    {
        None = 0,
        TargetDead = 1,
    }

    public override void GetAssetBundles(List<string> list) => list.AddRange(spawnAssetNames);

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() == null)
            return;
        if (runFrameCount <= 1)
        {
            if (targetMode == TargetMode.AreaSearch)
                SearchArea();
            // Also needed without an area search, since weakIndex counts the weak points of the
            // owner's target, too.
            enemysIndex = weakIndex = nodesIndex = spawnsIndex = -1;
        }
        var id = ChooseTarget(out var targetPos, out var targetNode);
        var nodes = spawnNodeNames.Length > 0 ? spawnNodeNames.Length : spawnNodes.Length;
        // Nodes and assets turn independently: three nodes and two assets give the pairs 0-0, 1-1,
        // 2-0, 0-1. FindNode must prefer the same array as this count, or the index could run past
        // its end.
        if (nodes > 0)
            nodesIndex = (nodesIndex + 1) % nodes;
        if (spawnAssetNames.Length == 0)
            return;
        spawnsIndex = (spawnsIndex + 1) % spawnAssetNames.Length;
        SpawnBullet(id, targetPos, targetNode, spawnAssetNames[spawnsIndex]);
    }

    void SpawnBullet(int targetId, Vector3 targetPos, Transform? targetNode, string spawnBullet)
    {
        var place = FindNode() ?? Transform;
        var (position, rotation) = (place.Position, place.Rotation);
        // The turn from the element's forward to the target goes on top of the place's own
        // rotation, so a place that faces as the element does ends up facing the target.
        if (isTargetDirectionSpawn)
            rotation = Maths.FromTo(Transform.Forward, targetPos - position) * rotation;
        // Products apply from right to left: the random turns come after the aiming and spread the
        // shots around it.
        rotation = Maths.AngleAxis(TurnAside(), Vector3.UnitY) * RandomTurn(randomXAngle) * rotation;
        if (FindTemplate(spawnBullet) is not { } template
            || Create(template, position + new Vector3(spawnOffsetX, 0, 0), rotation).Alive()?.Get<QorBattleController2>() is not { } unit)
        {
            return;
        }
        Join(unit);
        TakeSide(unit, parentSkillManagerScr.Alive(), false);
        SetScale(unit, SkillScale);
        TakeStrength(unit, parentBattleController, copyAtkPower);
        if (unit is not QorExBulletBattleController shot)
            return;

        Aim(shot, targetId, targetPos, targetNode);
        shot.SetTargetOffset(new(targetOffsetX, 0, 0));
        if (powerUpSpeed)
            shot.moveSpeed *= SkillScale;
        // The times are read now because spawnsIndex moves on with the next run. A time of 0 means
        // no new target.
        if (targetMode == TargetMode.AreaSearch && reTargetMode != ReTargetMode.None && TimeOf(reTargetTimes) is > 0 and var wait)
            StartRoutine(startReTarget(shot, wait, TimeOf(reTargetEndTimes)));
    }

    void Aim(QorExBulletBattleController shot, int id, Vector3 place, Transform? node)
    {
        // Without a node the shot gets a fixed point, too. The id is stored either way, as
        // ReTargetBullet asks for it to see whether the target still runs.
        if (isLockTargetPosition || node == null)
            shot.SetTargetPosition(place);
        else
            shot.SetTargetTransform(node);
        shot.SetEnemyTargetData(id);
    }

    Transform? FindNode()
    {
        if (spawnNodeNames.Length > 0)
            return parentBattleController.Alive()?.myAvatar.Alive()?.GetNode(spawnNodeNames[nodesIndex]);
        return spawnNodes.Length > 0 ? spawnNodes[nodesIndex].Alive() : null;
    }

    float TurnAside()
    {
        if (randomYAngleMinMax == Vector2.Zero)
            return 0;
        var angle = Rand.Range(randomYAngleMinMax.X, randomYAngleMinMax.Y);
        // With 15 degrees drawn, Left gives -15 while CheckRightDirection holds and 15 otherwise;
        // Right is the reverse.
        var isTurned = randomYMode switch
        {
            RandomAngleMode.LeftRight => Rand.Range(0, 2) == 1,
            RandomAngleMode.Left => parentBattleController!.CheckRightDirection(),
            _ => !parentBattleController!.CheckRightDirection(),
        };
        return isTurned ? -angle : angle;
    }

    /// <summary>
    /// With three assets and the times 2 and 5, the third asset gets 2.
    /// </summary>
    float TimeOf(float[] times) => times.Length == 0 ? 0 : times[spawnsIndex < times.Length ? spawnsIndex : 0];

    IEnumerator startReTarget(QorExBulletBattleController ebc, float rtime, float endTime)
    {
        // Hit stop holds this wait but not the later looks. If the skill manager goes, the wait
        // ends early and one look still follows.
        for (; rtime > 0 && parentSkillManagerScr.Alive() is { } manager; rtime -= manager.IsHitStop() ? 0 : Time.Frame)
            yield return null;
        ReTargetBullet(ebc);
        for (; endTime > 0 && ebc != null; endTime -= LookInterval)
        {
            yield return Wait.Seconds(LookInterval);
            ReTargetBullet(ebc);
        }
    }

    void ReTargetBullet(QorExBulletBattleController ebc)
    {
        if (ebc == null || UnitOf(ebc.GetEnemyTargetID())?.IsRunning() == true)
            return;
        // Bounded, since each call gives 0 once all have fallen; the shot then keeps its old aim.
        // An empty list makes no call, as ChoiceAreaTarget needs. Tries move the cycle on for the
        // following shots as well.
        for (var i = 3 * searchEnemys.Count; i > 0; i--)
        {
            if (ChoiceAreaTarget(out var place, out var node) is var id and not 0)
            {
                Aim(ebc, id, place, node);
                return;
            }
        }
    }
}
