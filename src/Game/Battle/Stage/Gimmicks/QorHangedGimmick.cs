using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hangs until it is cut down.</summary>
public class QorHangedGimmick : QorGimmickBattleController2
{
    const string DeadKey = "is_dead", TurnKey = "rot_x";

    /// <summary>Hangs on when it is broken, or falls at the beginning.</summary>
    public bool DisableBreak, SoonBreak;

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

    void SeparateObject()
    {
        Destroy(mHingeJoint);
        mHingeJoint = null;
    }
}
