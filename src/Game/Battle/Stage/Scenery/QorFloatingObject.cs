using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Floats, and carries the units that lie on it.</summary>
public class QorFloatingObject : Component
{
    /// <summary>Seconds for which it lies still when a battle is taken up again.</summary>
    const float SettlingTime = 1;

    /// <summary>Speed at which a unit below it lifts it; a greater one would throw it into the air with all who lie on it.</summary>
    const float LiftingSpeed = 1;

    /// <summary>Depth at which the water carries its whole weight. With 0 it lies still on the surface, also under a unit.</summary>
    public float floatHeight = 0.5f;

    /// <summary>Height of the floating point above the object's origin.</summary>
    public float centerOffset;

    /// <summary>Damping of the bobbing.</summary>
    public float bounceDamp = 0.2f;

    /// <summary>Keeps the object from sinking below its starting height.</summary>
    public bool limitStartY;

    /// <summary>Told by the stage.</summary>
    public float waterLevel;

    readonly Dictionary<RigidBody, int> riders = [];

    Collider[] hulls = [];
    RigidBody? myRigidbody;
    float startPositionY, oldWaterLevel, fixTime;

    protected override void CreationStep()
    {
        myRigidbody = Get<RigidBody>();
        (startPositionY, oldWaterLevel) = (Transform.Position.Y, waterLevel);
        if (myRigidbody.Alive() is { } body)
        {
            body.Freeze = Freeze.PositionX | Freeze.PositionZ | Freeze.RotationX | Freeze.RotationY | Freeze.RotationZ;
            body.MaxDepenetrationVelocity = LiftingSpeed;
        }
        else
            Enabled = false;
        hulls = GetAllBelow<Collider>(inactive: true);
        // An enemy that was knocked into it stands fast, and would hold it below the water with all who lie on it. A felled one would hold it up in
        // the air.
        LetThrough(Layers.Mask((int)Layer.Enemy, (int)Layer.Dead));
    }

    void LetThrough(int layers)
    {
        foreach (var hull in hulls)
            hull.LetsThrough |= layers;
    }

    /// <summary>Companions who fell are hidden where they lay, and stand fast, too.</summary>
    void PassFallen()
    {
        foreach (var rider in riders.Keys)
        {
            if (rider.Alive() is { IsKinematic: true } && QorSkillPoolManager.Instance.GetBattleController(rider.Object.Id)?.IsDead() == true)
                LetThrough(Layers.Mask((int)Layer.NoneDraw));
        }
    }

    protected override void PhysicsStep()
    {
        if (myRigidbody.Alive() is not { } body)
            return;
        if (QorBattleManager.Instance.Alive()?.resumeRecoveryFlag == true || Time.Now < fixTime)
        {
            // It is put where it lay in this water, which must not lift it once more.
            oldWaterLevel = waterLevel;
            return;
        }
        body.IsKinematic = floatHeight <= 0;
        if (body.IsKinematic)
        {
            var surface = waterLevel - centerOffset;
            Transform.Position = Transform.Position with { Y = limitStartY ? Math.Max(surface, startPositionY) : surface };
            return;
        }
        PassFallen();
        // Nothing else touches one that lies in calm water.
        if (waterLevel != oldWaterLevel)
            body.WakeUp();
        var height = Transform.Position.Y + centerOffset;
        Rise(waterLevel - oldWaterLevel, height);
        oldWaterLevel = waterLevel;
        var isLowest = limitStartY && Transform.Position.Y <= startPositionY;
        var lift = 1 - (height - waterLevel) / floatHeight;
        if (lift <= 0)
            return;
        var force = -PhysicsWorld.Gravity * (body.Mass * (Math.Min(lift, 2) - bounceDamp * body.Velocity.Y));
        if (!isLowest || force.Y > 0)
            body.AddForce(force);
    }

    protected override void ContactStep(Contact c)
    {
        if (c.Body is { } body)
            riders[body] = riders.GetValueOrDefault(body) + 1;
    }

    protected override void PartingStep(Contact c)
    {
        if (c.Body is { } body && riders.TryGetValue(body, out var touches) && (riders[body] = touches - 1) < 1)
            riders.Remove(body);
    }

    public void FixedWaterLevel(float fixy)
    {
        Transform.Position = Transform.Position with { Y = fixy };
        (oldWaterLevel, fixTime) = (waterLevel, Time.Now + SettlingTime);
        if (myRigidbody.Alive() is not { } body)
            return;
        body.Stop();
        body.IsKinematic = true;
    }

    /// <summary>Lifts the object with the water, as far as it floats: nothing bounces on a boat that rises.</summary>
    void Rise(float change, float height)
    {
        if (change == 0 || (change > 0 ? height >= waterLevel : height <= waterLevel || (limitStartY && Transform.Position.Y <= startPositionY)))
            return;
        var way = new Vector3(0, change, 0);
        Transform.Position += way;
        foreach (var rider in riders.Keys)
        {
            if (rider != null && !rider.IsKinematic)
                rider.Transform.Position += way;
        }
    }
}
