using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>
/// Icicle: Wears a coat of ice and throws it off at her foes. Nothing of that comes back, and soon another one has grown. With the icicle that is made
/// for her she throws a larger one, and also when she is tapped.
/// </summary>
public class QorFateSaberPlayerBattleController : QorFatePlayerBattleController
{
    /// <summary>The node of her body on which it hangs.</summary>
    public const string Coat = "Coat";

    /// <summary>A scale of 0 has no normals.</summary>
    const float Gone = .01f;

    /// <summary>By skill level: the throw, and those with the weapon that is made for her.</summary>
    public string[] exculiburSkillNames = new string[5], ownTapSkillNames = new string[5], ownSkillNames = new string[5];

    /// <summary>She needs no weapon for it.</summary>
    public bool alwaysThrows;

    /// <summary>Seconds from the beginning of her blow until the coat is off, and until another one grows.</summary>
    public float attackEnableTime = .25f, attackDisableTime = 4.25f;

    /// <summary>The same when she has won or is greeted.</summary>
    public float winEnableTime, winDisableTime = 1.6f;

    /// <summary>Seconds in which it goes, and in which it grows.</summary>
    public float invisibleAirFadeOutTime, invisibleAirFadeInTime = 1;

    bool Throws => alwaysThrows || IsEquippingSpecialWeapon();

    public override string GetTapSKillName(int index) =>
        IsEquippingSpecialWeapon() && ByLevel(ownTapSkillNames, index) is { Length: > 0 } own ? own : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        IsEquippingSpecialWeapon() && ByLevel(ownSkillNames, index) is { Length: > 0 } own ? own
            : Throws ? ByLevel(exculiburSkillNames, index) : base.GetNormalSkillName(index);

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        if (Throws)
            ThrowOff(attackEnableTime, attackDisableTime);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        if (Throws)
            ThrowOff(attackEnableTime, attackDisableTime);
    }

    public override void GoEventSkill(int index, bool isWaitLoading)
    {
        EnableInvisibleAir(true, 0);
        base.GoEventSkill(index, isWaitLoading);
        ThrowOff(winEnableTime, winDisableTime);
    }

    public override void GoWinSkill()
    {
        ThrowOff(winEnableTime, nowMode == CharaMode.Win ? float.PositiveInfinity : winDisableTime);
        base.GoWinSkill();
    }

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        ThrowOff(0, float.PositiveInfinity);
    }

    public override void GoBattleRecoveryDeadSkill()
    {
        base.GoBattleRecoveryDeadSkill();
        EnableInvisibleAir(false, 0);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        EnableInvisibleAir(true, invisibleAirFadeInTime);
        SetInvalidReflectDamage(nowMode.IsStriking() && Throws);
    }

    void ThrowOff(float off, float on)
    {
        StopRoutine(nameof(WithoutCoat));
        StartRoutine(nameof(WithoutCoat), WithoutCoat(off, on));
    }

    IEnumerator WithoutCoat(float off, float on)
    {
        yield return WaitForSeconds(off);
        EnableInvisibleAir(false, invisibleAirFadeOutTime);
        if (float.IsInfinity(on))
            yield break;
        yield return WaitForSeconds(on - off);
        EnableInvisibleAir(true, invisibleAirFadeInTime);
    }

    void EnableInvisibleAir(bool enable, float time)
    {
        if (GetAvatar()?.GetNode(Coat) is not { } coat)
            return;
        var size = enable ? Vector3.One : new Vector3(Gone);
        Tween.Stop(coat.Object);
        if (time <= 0)
            coat.LocalScale = size;
        else if (coat.LocalScale != size)
            Tween.Scale(coat.Object, new() { To = size, Time = time, Ease = EaseType.easeOutQuad });
    }
}
