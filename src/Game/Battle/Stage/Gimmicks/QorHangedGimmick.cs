using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hangs until it is cut down.</summary>
public class QorHangedGimmick : QorGimmickBattleController2
{
    const string DeadKey = "is_dead", TurnKey = "rot_x";

    /// <summary>Hangs on when it is broken, or falls at the beginning.</summary>
    public bool DisableBreak, SoonBreak;

    /// <summary>Height of its lower end above the ground, and how far it reaches to both sides.</summary>
    public float lowerEnd = 2.55f, reach = 1;

    HingeJoint? mHingeJoint;

    protected override void CreationStep()
    {
        base.CreationStep();
        mHingeJoint = Object.Get<HingeJoint>();
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (SoonBreak)
            SeparateObject();
    }

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (dead && !DisableBreak)
            SeparateObject();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetBool(key + DeadKey, IsDead());
        QorBattleResume.Instance.Alive()?.SetFloat(key + TurnKey, Transform.LocalEuler.X);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (DisableBreak || QorBattleResume.Instance.Alive() is not { } store || !store.GetBool(key + DeadKey))
            return;
        SeparateObject();
        Transform.LocalEuler = Transform.LocalEuler with { X = store.GetFloat(key + TurnKey) };
    }

    /// <summary>Whoever stands below it has his name over his own face, and not over the thing: it can be struck, too.</summary>
    internal Vector3 ClearOf(Vector3 barPoint)
    {
        const float halfBar = .65f, name = .5f;
        var highest = Transform.Position.Y + lowerEnd - name;
        return IsDead() || MathF.Abs(barPoint.Z - Transform.Position.Z) > reach + halfBar ? barPoint : barPoint with { Y = MathF.Min(barPoint.Y, highest) };
    }

    void SeparateObject()
    {
        Destroy(mHingeJoint);
        mHingeJoint = null;
    }
}
