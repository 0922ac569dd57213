/*
 * Times a frame with 100 bullets in the air, half of them moving in a line and half steered.
 * Prepare makes the managers and a floor, and lets TidyUp place the first bullets. Round only runs
 * a frame; TidyUp then refills the slots of bullets that are gone. Both kinds get their layer,
 * body and skill manager from Arm.
 */
namespace Vantoria.Bench.Battle;

/// <summary>A hundred flying shots: straight ones and homing ones.</summary>
sealed class FlyingBullets() : RunBenchmark("Frame with 100 bullets in flight", 1)
{
    const int Count = 100, CornersOfOne = 40;

    readonly QorBattleController2?[] bullets = new QorBattleController2[Count];
    readonly Vector3[] corners = new Vector3[Count * CornersOfOne];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorDynamicStatusManager>();
        // Only the bullets are measured.
        Run.Make<QorBattleManager>().Enabled = false;
        new SceneObject("Floor").At(0, -1, 0).With<BoxCollider>(floor => floor.Size = new(10, 1, 1000));
        TidyUp();
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Maths.Normal(corners[i] + Vector3.UnitZ);
    }

    /// <summary>No bullet flies for ever; the first frames of a new one are not measured.</summary>
    public override void TidyUp()
    {
        // With no empty slot it returns at once, so the extra frames below run only after new
        // bullets were placed.
        if (!Array.Exists(bullets, bullet => bullet == null))
            return;
        // The index decides both kind and place, so a new bullet takes over the part of the one
        // before it: even slots fly straight, odd ones are steered.
        for (var i = 0; i < Count; i++)
            bullets[i] = bullets[i].Alive() ?? Place(i % 2 == 0 ? Straight() : Steered(), i);
        Run.Frames(3);
    }

    static QorBattleController2 Place(QorBattleController2 bullet, int i)
    {
        // Spreads the bullets over ten heights and ten depths. The integer division drops the
        // remainder: bullet 37 starts at y 8, z 3.
        bullet.Transform.Position = new(0, 1 + i % 10, i / 10);
        return bullet;
    }

    QorBulletBattleController2 Straight()
    {
        var bullet = Run.Make<QorBulletBattleController2>(Arm);
        bullet.SetLineMove(0.1f);
        return bullet;
    }

    QorExBulletBattleController Steered() => Run.Make<QorExBulletBattleController>(bullet =>
    {
        Arm(bullet);
        (bullet.moveType, bullet.moveSpeed, bullet.enterWaitTime) = (QorExBulletBattleController.MoveType.StraightZ, 5, 0);
        (bullet.collisionMoveStop, bullet.collisionRadius, bullet.collisionTarget) = (true, 0.2f, new() { hitEnemy = true });
    });

    static void Arm(QorBattleController2 bullet)
    {
        bullet.Object.Layer = (int)Layer.PlayerBullet;
        bullet.myRigidbody = bullet.Object.With<RigidBody>(body => body.UseGravity = false);
        bullet.mySkillManager = bullet.Object.With<QorSkillManager2>(skills => skills.myBattleController = bullet);
    }
}
