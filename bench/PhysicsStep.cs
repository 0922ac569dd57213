/*
 * Builds the same crowd twice, once from engine components and once in a bare Jitter world, and
 * measures a single step of each. AddBox and AddUnit put each shape into both worlds, and Kick
 * gives both the same impulses, so the two lists of units must keep the same order. The triggers
 * and the listeners exist on the engine's side only, so their cost shows in the ratio. TidyUp
 * kicks again at intervals to keep the bodies moving.
 */
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Vantoria.Bench;

/// <summary>A physics step of a crowded battle, beside the bare library's step over the same shapes.</summary>
// 60 units are pushed around between 300 boxes; every second one has a trigger that records the units in it.
sealed class PhysicsStep() : RunBenchmark("Physics: one step of 60 bodies, 300 fixed and 30 trigger colliders", mark: 0.4)
{
    const int Units = 60, StepsBetweenKicks = 25;

    readonly List<Engine.Physics.RigidBody> units = [];
    readonly List<Jitter2.Dynamics.RigidBody> plainUnits = [];
    readonly World plain = new() { SolveMode = SolveMode.Deterministic, NarrowPhaseFilter = new CleanNormals() };
    /// <summary>
    /// The fixed seed repeats the boxes and kicks in each run, as long as the order of the draws
    /// stays the same.
    /// </summary>
    RandState random = new(5);
    int steps;

    public override long GarbageMark => 100;

    public override void Prepare()
    {
        base.Prepare();
        // The floor: boxes two deep, side by side from z = -101 to 99, with their tops at y = 0.
        // With the 197 loose boxes, two walls and a ceiling that makes 300.
        for (var i = 0; i < 100; i++)
            AddBox(new(0, -0.5f, i * 2 - 100), new(10, 1, 2));
        for (var i = 0; i < 197; i++)
            AddBox(new(0, random.Range(6f, 36f), random.Range(-100f, 100f)), new(4, 1, 3));
        AddBox(new(0, 30, -62), new(10, 100, 2));
        AddBox(new(0, 30, 62), new(10, 100, 2));
        AddBox(new(0, 45, 0), new(10, 2, 200));
        // The units start at heights 2, 3.5 and 5 in turn, from z = -56 to 56.1, and so between
        // the walls at -62 and 62.
        for (var i = 0; i < Units; i++)
            AddUnit(new(0, 2 + i % 3 * 1.5f, i * 1.9f - 56), hasArea: i % 2 == 0);
        Kick();
    }

    /// <summary>
    /// Steps the core directly, not a whole frame, to match the single step of the plain world.
    /// </summary>
    public override void Round() => PhysicsWorld.Core.Step();

    public override void PlainRound() => plain.Step(Time.PhysicsFrame, multiThread: false);

    public override void TidyUp()
    {
        if (++steps % StepsBetweenKicks == 0)
            Kick();
    }

    public override void End()
    {
        plain.Dispose();
        base.End();
    }

    void Kick()
    {
        // The kick is drawn once and given to both bodies; a draw for each world would let the two
        // crowds drift apart from the start.
        for (var i = 0; i < Units; i++)
        {
            // A sixth of them flies, the others are pushed along and bump into each other.
            var kick = i % 6 == 0 ? new Vector3(0, 6, random.Range(-10f, 10f)) : new(0, 0, random.Range(-1f, 1f));
            units[i].AddImpulse(kick);
            plainUnits[i].ApplyImpulse(new(kick.X, kick.Y, kick.Z));
        }
    }

    void AddBox(Vector3 position, Vector3 size)
    {
        var o = new SceneObject();
        o.Transform.Position = position;
        o.Add<BoxCollider>().Size = size;

        var body = plain.CreateRigidBody();
        body.Position = new(position.X, position.Y, position.Z);
        body.AddShape(new BoxShape(size.X, size.Y, size.Z));
        // A new Jitter body is dynamic; without this the boxes would fall.
        body.MotionType = MotionType.Static;
    }

    void AddUnit(Vector3 position, bool hasArea)
    {
        var o = new SceneObject { Layer = 31 };
        o.Transform.Position = position;
        var unit = o.Add<Engine.Physics.RigidBody>();
        // Leaves movement along y and z and rotation about x, the same three axes that the plain
        // body is allowed below.
        unit.Freeze = Freeze.PositionX | Freeze.RotationY | Freeze.RotationZ;
        var capsule = o.Add<CapsuleCollider>();
        (capsule.Radius, capsule.Height) = (0.4f, 1.2f);
        o.Add<Listener>();
        units.Add(unit);
        if (hasArea)
        {
            var area = new SceneObject { Layer = 27 };
            // The area takes its local place from the unit, so it is centred on it and moves
            // along.
            area.Transform.SetParent(o.Transform, keepWorld: false);
            var trigger = area.Add<SphereCollider>();
            (trigger.Radius, trigger.IsTrigger) = (1.2f, true);
        }

        var body = plain.CreateRigidBody();
        body.Position = new(position.X, position.Y, position.Z);
        // Jitter's length leaves out the round ends: a height of 1.2 less two radii of 0.4 gives
        // 0.4.
        body.AddShape(new CapsuleShape(0.4f, 0.4f));
        body.AllowedMotion = MotionAxes.LinearY | MotionAxes.LinearZ | MotionAxes.AngularX;
        plainUnits.Add(body);
    }

    /// <summary>Without it the bare library divides by rounding along frozen axes, and its bodies end at NaN.</summary>
    sealed class CleanNormals : INarrowPhaseFilter
    {
        public bool Filter(RigidBodyShape a, RigidBodyShape b, ref JVector onA, ref JVector onB, ref JVector normal, ref float depth)
        {
            // A part of 0.000003 becomes 0, one of 0.002 stays. The filter returns true, so it
            // changes normals but rejects no contact.
            normal = new(Clean(normal.X), Clean(normal.Y), Clean(normal.Z));
            return true;
        }

        static float Clean(float part) => MathF.Abs(part) < 1e-5f ? 0 : part;
    }

    /// <summary>
    /// Its handlers only count, so they add little of their own to the cost of delivering the
    /// events.
    /// </summary>
    sealed class Listener : Component
    {
        int touches;

        protected internal override void ContactStep(Contact c) => touches++;

        protected internal override void TouchingStep(Contact c) => touches++;

        protected internal override void TriggerTouchingStep(Collider other) => touches++;
    }
}
