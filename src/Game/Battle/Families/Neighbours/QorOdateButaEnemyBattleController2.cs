/*
 * Ties the height of a model to the hit points its unit has lost. Init derives the height per
 * point and must run again whenever the maximum changes, as SetStatus and RecoveryAfter see to.
 * Damage starts a short tween, and SetHeight then places the model by the hit points themselves.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Climbing Frog: Climbs its pole the higher, the weaker it gets.</summary>
public partial class QorOdateButaEnemyBattleController2 : QorEnemyBattleController2
{
    const float ClimbTime = 0.1f;

    /// <summary>Model that climbs the tree, along its own z axis.</summary>
    public SceneObject? butaRoot;

    /// <summary>Height of the model when the unit has no hit points left.</summary>
    public float treeHeigth;

    float heightPerHP;

    TweenRun? climb;

    public void Init()
    {
        // With treeHeigth 5 and 200 hit points each lost point is worth 0.025; a maximum of zero
        // gives 0 and avoids the division.
        heightPerHP = GetMaxHp() > 0 ? treeHeigth / GetMaxHp() : 0;
        SetHeight();
    }

    public void SetHeight()
    {
        if (MathF.Floor(GetMaxHp() - hpPower) is > 0 and var lost && butaRoot.Alive()?.Transform is { } frog)
            frog.LocalPosition = frog.LocalPosition with { Z = heightPerHP * lost };
    }

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        RiseButa(turedamage);
    }

    void RiseButa(float steps)
    {
        if (butaRoot.Alive() is not { } frog)
            return;
        // Two tweens would write the same Z, so the old one stops and the new one starts from the
        // height reached.
        climb?.Stop();
        var start = frog.Transform.LocalPosition;
        climb = Tween.Value(frog, new()
        {
            Name = nameof(RiseButa), From = start.Z, To = Math.Min(start.Z + heightPerHP * steps, treeHeigth), Time = ClimbTime,
            Ease = EaseType.easeOutExpo,
            Updated = height => frog.Transform.LocalPosition = start with { Z = height }, Completed = SetHeight,
        });
    }

    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        Init();
    }

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        Init();
    }
}
