namespace Vantoria.Game.Battle.Units;

// Scripted attacks, which a unit plays in steps of its own, beside its skills.
public partial class QorBattleController2
{
    const float DeepestGround = 50;

    /// <summary>Whoever stands has his feet a little below the ground.</summary>
    const float Knees = .3f;

    ScriptedAttack? attack;

    /// <summary>The battle no longer waits for it, until it reports that it is free.</summary>
    internal bool isLate;

    /// <summary>Created at the first use: most units have none.</summary>
    public ScriptedAttack Attack => attack ??= new(this);

    /// <summary>For a moment of its attack.</summary>
    internal bool HasVanished => attack is { IsHidden: true };

    /// <summary>
    /// Pauses the unit's attack and its traits. The skill manager calls it, also when a kind of unit answers hit stops in its own way.
    /// </summary>
    internal void PauseAttack(bool on)
    {
        attack?.SetPaused(on);
        foreach (var trait in traits)
            trait.HitStop(on);
    }

    /// <summary>
    /// A skill has carried the unit somewhere, and it can be hit again. In a scripted attack that comes later: amid its foes it would be pushed away.
    /// </summary>
    internal void EndCarrying()
    {
        if (attack is not { HasNoCollider: true })
            SetColliderHit(true);
    }

    /// <summary>Whoever is carried falls ever faster all the while, and would fly off with that speed where it is let go.</summary>
    internal void Halt()
    {
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }

    /// <summary>Called when the wave is won or lost, in any mode of the unit.</summary>
    internal void EndAttack()
    {
        var (owed, start) = (attack?.OwedSkill, attack is { IsRunning: true } ? attack.Start : (Vector3?)null);
        attack?.End();
        if (!IsRunning())
            return;
        if (start is { } place && IsAstray)
        {
            Transform.Position = place;
            Halt();
        }
        goSkill(owed, false, false);
    }

    /// <summary>Above the picture or below the ground, from where only the rest of its attack would have brought it home.</summary>
    bool IsAstray => this is QorPlayerBattleController2
        && (QorBattleManager.Instance.Alive()?.ContainsScreen(Transform.Position) == false
            || !PhysicsWorld.RayCast(Transform.Position with { X = 0 } + new Vector3(0, Knees, 0), -Vector3.UnitY, out _, DeepestGround, WayToFoe.Ground));

    /// <summary>Ends the unit's action, because it has taken too long.</summary>
    internal void GiveUp()
    {
        isLate = true;
        EndAttack();
        StopSkill();
    }

    protected virtual bool IsBusy => IsSkillInterval() || Is2ndAttackMode();
}
