/*
 * Builds a small battle with physics in which units can fly, fall and hit each other without a
 * picture. The constructor makes the managers, the battle, the camera and a floor, in that order;
 * Unit and Enemy then add bodies that are already entered in the lists of the battle. Movement
 * goes on in the plane of height and Z, which the camera sees from the side. Whoever creates a
 * FieldRun must dispose of it, which ends the run beneath.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>A battle without a screen: a floor, a camera that looks at it, and units with real bodies. One beat is a frame of the game.</summary>
sealed class FieldRun : IDisposable
{
    /// <summary>
    /// Forty frames make a second, so waits in tests can be counted in beats of 25 milliseconds.
    /// </summary>
    public const float Beat = 1 / 40f;

    public FieldRun()
    {
        Run = new(new() { FrameTime = Beat });
        Run.Make<QorInputManager>();
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorSkillPoolManager>();
        Battle = Run.MakeBattle();
        Battle.Field.Node = new SceneObject("Objects").Transform;
        // Turns are not played here.
        Battle.Enabled = false;
        Camera = Run.Make<Qor2DCameraController>(camera =>
        {
            camera.isQuickAdjust = true;
            // A Size of 8 is half the height of the picture: from y = 5 it shows heights from -3
            // to 13.
            camera.nowCamera = camera.Object.With<Camera>(lens => (lens.Orthographic, lens.Size, lens.IsMain) = (true, 8, true));
            camera.Object.At(-20, 5, 0).Transform.LookAt(new(0, 5, 0));
        });
        Battle.battleCameraScr = Camera;
        // Centred at -1 and 2 high, the floor has its top at exactly 0. It reaches from Z -60 to
        // 140.
        Box("Floor", -1, 40, 2, 200);
    }

    public HeadlessRun Run { get; }

    public QorBattleManager Battle { get; }

    public Qor2DCameraController Camera { get; }

    public void Dispose() => Run.Dispose();

    public SceneObject Box(string name, float y, float z, float height, float length)
    {
        var box = new SceneObject(name).At(0, y, z);
        box.With<BoxCollider>(collider => collider.Size = new(10, height, length));
        return box;
    }

    /// <summary>A unit on the launch mark.</summary>
    public T Unit<T>(Action<T>? set = null) where T : QorBattleController2
    {
        // The capsule is 1.4 high, so a centre at 0.7 puts its foot on the floor. X and rotation
        // are frozen to keep it in the plane. The settings of the caller run last and can override
        // all of this.
        var unit = Run.Make<T>(unit =>
        {
            var o = unit.Object.At(0, 0.7f, 0);
            o.Layer = (int)Layer.Player;
            unit.myRigidbody = o.With<RigidBody>(body => body.Freeze = Freeze.PositionX | Freeze.Rotation);
            o.With<CapsuleCollider>(body => (body.Radius, body.Height) = (0.7f, 1.4f));
            unit.mySkillManager = o.With<QorSkillManager2>(skills => (skills.myBattleController, skills.myRigidbody) = (unit, unit.myRigidbody));
            unit.disableOutCheck = true;
            set?.Invoke(unit);
        });
        unit.myUnitType = UnitType.Player;
        Battle.playerUnits.Add(unit);
        return unit;
    }

    public LikedEnemy Enemy(float z)
    {
        // The body is kinematic, so blows and gravity do not move it from the given Z, and tests
        // can rely on its place.
        var enemy = Run.Make<LikedEnemy>(unit =>
        {
            var o = unit.Object.At(0, 0, z);
            o.Layer = (int)Layer.Enemy;
            unit.myRigidbody = o.With<RigidBody>(body => body.IsKinematic = true);
            o.With<SphereCollider>(ball => ball.Radius = 1);
            unit.mySkillManager = o.With<QorSkillManager2>(skills => (skills.myBattleController, skills.myRigidbody) = (unit, unit.myRigidbody));
            unit.disableOutCheck = true;
        });
        enemy.myUnitType = UnitType.Enemy;
        enemy.nowMode = CharaMode.Standby;
        Battle.enemyUnits.Add(enemy);
        return enemy;
    }
}

/// <summary>An enemy of the attribute that a unit may look for.</summary>
sealed class LikedEnemy : QorEnemyBattleController2
{
    /// <summary>
    /// Read at every call of GetDefAttribute, so a test may change the attribute in the middle of a
    /// flight.
    /// </summary>
    public bool Wanted { get; set; }

    public override AttributeType GetDefAttribute() => Wanted ? AttributeType.Par : AttributeType.None;
}
