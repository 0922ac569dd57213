/*
 * Sends out bullets from a routine that runs while the component is enabled, each from a random
 * place in the box and at a random angle. A bullet is listed in spawnObjects while it is under
 * way; when its glide is over, Complete switches it off and moves it to poolObjects, where
 * TakeBullet looks before it creates a new one. StartTimeStop holds back the routine and pauses
 * the bullets under way, and EndTimeStop releases both.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Throws things through the scenery, such as falling stars: for the eye only.</summary>
public class QorStageBulletSpawn : Component
{
    /// <summary>Glides with a <see cref="QorTransformController"/>.</summary>
    public SceneObject? bulletPrefab;

    /// <summary>Size of the box around it in which they begin.</summary>
    public Vector3 spawnArea;

    /// <summary>Degrees by which their ways differ from its own direction.</summary>
    public Vector3 spawnRandomAngleMin, spawnRandomAngleMax;

    /// <summary>Least and most.</summary>
    public Vector2 moveLengthMinMax;

    public float bulletDestroyTime = 3;

    /// <summary>Number of bullets each time the spawner is switched on; below 0 without end.</summary>
    public int spawnCount;

    /// <summary>Least and most seconds.</summary>
    public Vector2 spawnIntervalMinMax;

    readonly List<SceneObject> spawnObjects = [], poolObjects = [];
    bool isTimeStop;

    protected override void CreationStep() => isTimeStop = false;

    protected override void EnableStep() => StartRoutine(startSpawnLoop());

    protected override void DisableStep() => StopRoutines();

    /// <summary>
    /// The count is local, so each time the component is enabled the full number is thrown again. A
    /// spawnCount of 0 throws none.
    /// </summary>
    IEnumerator startSpawnLoop()
    {
        for (var count = 0; spawnCount < 0 || count < spawnCount; count++)
        {
            // Checked only when a bullet is due. An interval that runs out during the stop
            // therefore yields one bullet afterwards, not a backlog.
            while (isTimeStop)
                yield return null;
            Spawn();
            var interval = Rand.Aside.Range(spawnIntervalMinMax.X, spawnIntervalMinMax.Y);
            if (interval > 0)
                yield return Wait.Seconds(interval);
            else if (spawnCount < 0)
                yield return null;
        }
    }

    void Spawn()
    {
        if (bulletPrefab == null)
            return;
        CalcSpawnPosRot(out var pos, out var rot);
        var bullet = TakeBullet(bulletPrefab, pos, rot);
        bullet.Transform.Parent = Transform;
        spawnObjects.Add(bullet);
        if (bullet.Get<QorTransformController>() is not { } glide)
            return;
        var length = Rand.Aside.Range(moveLengthMinMax.X, moveLengthMinMax.Y);
        // The way runs along the bullet's own forward axis: unturned, with a length of 10, it ends
        // 10 further along Z. Reused bullets need both ends set anew before the glide is
        // initialized and run.
        glide.SetFromAndToPosition(pos, pos + Vector3.Transform(Vector3.UnitZ, rot) * length);
        glide.SetCompleteTarget(Object, nameof(Complete));
        glide.Initialize();
        glide.RunProcess();
    }

    SceneObject TakeBullet(SceneObject template, Vector3 pos, Quaternion rot)
    {
        if (poolObjects.Count == 0)
            return Instantiate(template, pos, rot)!;
        var bullet = poolObjects[^1];
        poolObjects.RemoveAt(poolObjects.Count - 1);
        bullet.SetActive(true);
        (bullet.Transform.Position, bullet.Transform.Rotation) = (pos, rot);
        foreach (var system in bullet.GetAllBelow<ParticleSystem>())
        {
            // A reused bullet's particles may still be in the state of its last flight, so they
            // are stopped and started again.
            system.Stop();
            system.Play();
        }
        return bullet;
    }

    void CalcSpawnPosRot(out Vector3 pos, out Quaternion rot)
    {
        // The box is centred on the spawner: a spawnArea of (4, 2, 0) gives X from -2 to 2, Y from
        // -1 to 1 and Z 0, before ToWorld.
        var half = spawnArea / 2;
        pos = Transform.ToWorld(Between(-half, half));
        rot = Transform.Rotation * Maths.Euler(Between(spawnRandomAngleMin, spawnRandomAngleMax));

        static Vector3 Between(Vector3 min, Vector3 max) =>
            new(Rand.Aside.Range(min.X, max.X), Rand.Aside.Range(min.Y, max.Y), Rand.Aside.Range(min.Z, max.Z));
    }

    /// <summary>A bullet has arrived.</summary>
    void Complete(SceneObject param)
    {
        spawnObjects.Remove(param);
        param.SetActive(false);
        poolObjects.Add(param);
    }

    public virtual void StartTimeStop()
    {
        isTimeStop = true;
        PauseParticle(true);
    }

    public virtual void EndTimeStop()
    {
        isTimeStop = false;
        PauseParticle(false);
    }

    void PauseParticle(bool sw)
    {
        // Bullets in the pool are left out: they are switched off, and TakeBullet restarts their
        // particles.
        foreach (var bullet in spawnObjects)
        {
            if (bullet == null)
                continue;
            foreach (var system in bullet.GetAllBelow<ParticleSystem>())
            {
                if (sw)
                    system.Pause();
                else
                    system.Play();
            }
            if (sw)
                Tween.Pause(bullet);
            else
                Tween.Resume(bullet);
        }
    }
}
