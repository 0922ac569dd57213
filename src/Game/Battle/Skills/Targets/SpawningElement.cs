namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>
/// Brings skills, units and things into the battle. All that they take from the owner is read when they appear, with its effects of that moment.
/// </summary>
public abstract class SpawningElement : QorSkillBaseElement2
{
    /// <summary>Nothing lands on steeper ground: cosine of 30 degrees.</summary>
    protected const float SteepestLanding = 0.866f;

    /// <summary>Rule for choosing the next of several assets.</summary>
    public enum SpawnMode
    {
        Loop = 0,

        /// <summary>The last one again and again.</summary>
        Clamp = 1,
        Random = 2,
    }

    /// <summary>Area of the search, relative to the searching unit.</summary>
    public enum SearchAreaMode
    {
        Whole = 0,
        ForwardOnly = 1,
        BackOnly = 2,
        UpOnly = 3,
        DownOnly = 4,
    }

    /// <summary>Scale of the skill's manager.</summary>
    protected float SkillScale => parentSkillManagerScr.Alive()?.skillScaleSize ?? 1;

    protected static int NextIndex(SpawnMode mode, int index, int count) => mode switch
    {
        SpawnMode.Loop => (index + 1) % count,
        SpawnMode.Clamp => Math.Min(index + 1, count - 1),
        SpawnMode.Random => Rand.Range(0, count),
        _ => index,
    };

    /// <summary>A turn in the plane of the battle, up to so many degrees to either side.</summary>
    protected static Quaternion RandomTurn(float degrees) =>
        degrees == 0 ? Quaternion.Identity : Maths.AngleAxis(Rand.Range(-degrees, degrees), Vector3.UnitX);

    /// <summary>The element's place within its skill, around the owner.</summary>
    protected Vector3 SeenFrom(Transform owner, Vector3 scale) => owner.Position + owner.DirectionToWorld(Transform.LocalPosition) * scale;

    /// <summary>Where a child skill starts: the element's place in the world, or its place within its skill as seen from the owner.</summary>
    protected (Vector3 Position, Quaternion Rotation) FindPlace(bool inWorldSpace) =>
        !inWorldSpace && parentSkillManagerScr.Alive()?.Transform is { } owner
            ? (SeenFrom(owner, parentSkill!.Transform.LocalScale), owner.Rotation * Transform.LocalRotation)
            : (Transform.Position, Transform.Rotation);

    /// <summary>Random offset from the middle of the box that the element's scale defines.</summary>
    protected Vector3 SomewhereInBox(bool inDepth = false)
    {
        var half = Transform.LocalScale / 2;
        var up = Rand.Range(-half.Y, half.Y) * Transform.Up;
        var ahead = Rand.Range(-half.Z, half.Z) * Transform.Forward;
        return up + ahead + (inDepth ? Rand.Range(-half.X, half.X) * Transform.Right : Vector3.Zero);
    }

    /// <summary>The unit with this id; null for 0.</summary>
    protected static QorBattleController2? UnitOf(int id) => id == 0 ? null : QorSkillPoolManager.Instance.GetBattleController(id);

    /// <summary>The unit with this id, or who comes after it when it is a foe who has fallen meanwhile.</summary>
    protected int OrNext(int target) => parentBattleController.Alive()?.NextAfter(target)?.GetID() ?? target;

    /// <summary>Null for anything but a template.</summary>
    protected SceneObject? FindTemplate(string? name) =>
        string.IsNullOrEmpty(name) ? null : QorPatchManager.Instance.GetAssetBundleObject(Object, name) as SceneObject;

    protected SceneObject? Create(SceneObject template, Vector3 position, Quaternion rotation) =>
        QorObjectPoolManager.Instance.CreatePooled(Object, template, position, rotation);

    /// <summary>A unit that fights for the owner. Null when the asset makes none.</summary>
    protected QorBattleController2? MakeUnit(string? name, Vector3 position, Quaternion rotation, bool throughWalls, bool copyAtkPower)
    {
        if (FindTemplate(name) is not { } template || Create(template, position, rotation).Alive()?.Get<QorBattleController2>() is not { } unit)
            return null;
        Join(unit);
        TakeSide(unit, parentSkillManagerScr.Alive(), throughWalls);
        TakeStrength(unit, parentBattleController.Alive(), copyAtkPower);
        return unit;
    }

    /// <summary>Starts a skill with the owner's attack power, also when another unit runs it.</summary>
    protected SceneObject? StartSkill(string name, Vector3 position, Quaternion rotation, int targetId, bool isMain = false, float atkPowerRate = 1,
        QorSkillManager2? by = null)
    {
        if (parentSkillManagerScr.Alive() is not { } manager || parentBattleController.Alive() is not { } owner)
            return null;
        if (by == null)
            by = manager;
        var (top, id, atk) = (GetTopOwnerID(), manager.uniqueID, owner.GetAtkPower() * atkPowerRate);
        var started = isMain
            ? by.ExecMainAssetPoolSkill(position, rotation, top, id, name, atk, owner.GetAtkAttribute(), owner.GetAtkCriticalPower(),
                owner.GetAtkHitRitu(), targetId)
            : by.ExecParallelAssetPoolSkill(position, rotation, top, id, name, atk, owner.GetAtkAttribute(), owner.GetAtkCriticalPower(),
                owner.GetAtkHitRitu(), targetId);
        // Its owner's own moment may be over by now.
        started.Alive()?.Get<QorSkill2>()?.BelongTo(parentSkill!.moment, atk, owner.sentIn != null);
        return started;
    }

    /// <summary>Lets a started skill stay with a unit.</summary>
    protected static void Follow(SceneObject? skill, QorBattleController2 unit) =>
        skill.Alive()?.Get<QorObjectTracer2>()?.SetTraceTarget(unit.GetTargetTransform(), null, LinkMode.CenterTrace, null, false, 0, true);

    /// <summary>The same wherever that goes, with a turn of its own.</summary>
    protected static void Follow(QorSkill2 skill, Transform node)
    {
        if (skill.myObjectTracer.Alive() is not { } tracer)
            return;
        // Otherwise its manager would let it follow the owner.
        skill.linkMode = LinkMode.Custom;
        tracer.SetTraceTarget(node, null, true, false, 0, false, ignoreRotProcess: true);
    }

    protected static void KeepSide(QorSkillTargetSelector found, Vector3 center, SearchAreaMode side, bool isRight) =>
        found.ExtractTargetHalfSide(center, side switch
        {
            SearchAreaMode.ForwardOnly => isRight ? QorSkillTargetSelector.ExtractHalfMode.Right : QorSkillTargetSelector.ExtractHalfMode.Left,
            SearchAreaMode.BackOnly => isRight ? QorSkillTargetSelector.ExtractHalfMode.Left : QorSkillTargetSelector.ExtractHalfMode.Right,
            SearchAreaMode.UpOnly => QorSkillTargetSelector.ExtractHalfMode.Up,
            SearchAreaMode.DownOnly => QorSkillTargetSelector.ExtractHalfMode.Down,
            _ => QorSkillTargetSelector.ExtractHalfMode.None,
        });

    /// <summary>A new unit belongs to the battle, and to the chain that caused it.</summary>
    protected void Join(QorBattleController2 unit)
    {
        if (unit.mySkillManager.Alive() is { } skills)
            skills.topOwnerID = GetTopOwnerID();
        EnterBattle(unit);
    }

    protected static void EnterBattle(QorBattleController2 unit)
    {
        if (QorBattleManager.Instance.Alive()?.battleObjectsNode.Alive() is { } node)
            unit.Transform.Parent = node;
    }

    /// <summary>Puts the unit on its maker's physics layer, which decides its side.</summary>
    protected static void TakeSide(QorBattleController2 unit, QorSkillManager2? maker, bool throughWalls)
    {
        if (maker != null)
            unit.Object.Layer = maker.Object.Layer;
        if (throughWalls && unit.Object.Layer == (int)Layer.Player)
            unit.Object.Layer = (int)Layer.PlayerBullet;
    }

    protected static void SetScale(QorBattleController2 unit, float scale)
    {
        unit.Transform.LocalScale = new(scale);
        if (unit.mySkillManager.Alive() is { } skills)
            skills.skillScaleSize = scale;
    }

    protected void TakeStrength(QorBattleController2 unit, QorBattleController2? owner, bool copyAtkPower)
    {
        if (owner == null)
            return;
        if (copyAtkPower)
        {
            unit.TakeAttack(owner, parentSkill!.moment);
            unit.atkPower *= parentSkill.sentShare;
        }
        unit.hitRituPower = owner.GetAtkHitPower();
        // Gimmicks have no owner.
        if (unit.myUnitType == UnitType.Gimmick)
            return;
        unit.SetParentBattleController(owner);
        unit.attributeType = owner.GetAtkAttribute();
    }

    /// <summary>Adds the owner's velocity to a thrown unit.</summary>
    protected void TakeVelocity(QorBattleController2 unit, float share)
    {
        if (parentSkillManagerScr.Alive()?.GetRigidbody() is { } thrower && unit.myRigidbody.Alive() is { IsKinematic: false } body)
            body.Velocity = thrower.Velocity * share;
    }
}
