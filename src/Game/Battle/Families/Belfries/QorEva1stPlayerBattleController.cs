using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>
/// Steeple: Steps back from foes that are too near, strikes, and throws clappers as long as she has some. When she is felled her missing bell rings:
/// she gets up once in each battle, and is angry from then on.
/// </summary>
public partial class QorEva1stPlayerBattleController : QorEvaPlayerBattleController
{
    const string RampageKey = "_isRampage";

    /// <summary>By which she strikes harder when she is angry.</summary>
    const float Fury = 1.3f;

    /// <summary>Node of its bell, which is shown only while she is angry.</summary>
    public const string Bell = "MissingBell";

    /// <summary>Nearer foes make her step back so far.</summary>
    public float extraStepLength;

    public string extraBackStepSkillName = "", extraFrontStepSkillName = "";
    public float extraBackStepTime = .2f, extraFrontStepTime = .2f;
    public EaseType extraBackStepEase = EaseType.linear, extraFrontStepEase = EaseType.easeOutExpo;

    /// <summary>By skill level.</summary>
    public string[] gatlingSkillName = new string[5];

    /// <summary>Skills with the special weapon: leaving the stage, coming back, and by skill level the attack from above in between.</summary>
    public string exitSkillName = "", exitEndSkillName = "";
    public string[] rifleAttackSkillName = new string[5];
    public float exitStartTime = .21f, rifleExitTime, exitEndTime = .4f;
    public Vector3 rifleExitOffset;
    public EaseType exitEase = EaseType.easeOutExpo, exitEndEase = EaseType.easeInQuad;

    /// <summary>Skills of an angry tower; an empty one leaves the usual skill.</summary>
    public string rampageChangeSKillName = "", rampageFrontStepSkill = "", rampageBackStepSkill = "", rampageDamageSkillName = "",
        rampageWinSkillName = "",
        rampageDeadSkillName = "";
    public string[] rampageAttackSkillName = new string[5], rampageTapSkillName = new string[5];

    public ItemCheckData itemCheckData = new();

    internal RampageState rampageState;

    public enum RampageState
    {
        Normal = 0,
        WaitRampage = 1,
        Rampage = 2,
    }

    public bool IsRampageMode() => rampageState == RampageState.Rampage;

    public override void Init()
    {
        base.Init();
        SetRampageState(RampageState.Normal);
    }

    public override float GetAtkPower() => base.GetAtkPower() * (IsRampageMode() ? Fury : 1);

    public override void GoForwardStepSkill() => Go(rampageFrontStepSkill, base.GoForwardStepSkill);

    public override void GoBackStepSkill() => Go(rampageBackStepSkill, base.GoBackStepSkill);

    public override void GoWinSkill() => Go(rampageWinSkillName, base.GoWinSkill);

    public override void GoDeadSkill() => Go(rampageDeadSkillName, base.GoDeadSkill);

    public override string? getNormalDamageSkillName() =>
        IsRampageMode() && rampageDamageSkillName != "" ? rampageDamageSkillName : base.getNormalDamageSkillName();

    internal override bool GetsUp => base.GetsUp || rampageState == RampageState.Normal;

    /// <summary>By her bell only when no other unit revives her.</summary>
    public override IEnumerator StartResurrection() => base.GetsUp ? base.StartResurrection() : StartChangeRampageMode();

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetBool(key + RampageKey, rampageState != RampageState.Normal);
    }

    /// <summary>Late: by now the battle has begun, and she was calm.</summary>
    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive()?.GetBool(key + RampageKey) == true)
            SetRampageState(RampageState.Rampage);
    }

    protected override IEnumerator Strike(int index, bool isTap) =>
        IsEquippingSpecialWeapon() ? FromAbove(index) : StrikeAndThrow(index, isTap);

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () =>
        {
            SetMuteki(false);
            SetInvalidReflectDamage(false);
        };
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [rampageChangeSKillName, rampageFrontStepSkill, rampageBackStepSkill]);
    }

    IEnumerator StrikeAndThrow(int index, bool isTap)
    {
        var home = Transform.Position;
        var steps = !isTap && isTargetPos && targetDist < extraStepLength && Battle?.battleMode == QorBattleManager.BattleMode.Game;
        if (steps)
        {
            Attack.LeavePlane(takeGravity: true, takeCollider: true);
            yield return Step(extraBackStepSkillName, PlaceBehind(), extraBackStepTime, extraBackStepEase);
        }
        Attack.TakeItems(itemCheckData.Mode, itemCheckData.HitRadius);
        yield return IsRampageMode() ? Rage(index, isTap) : base.Strike(index, isTap);
        if (isTap)
            yield return WaitForLanding();
        goSkill(ByLevel(gatlingSkillName, index), true, false);
        yield return SkillEnd();
        if (steps)
            yield return Step(extraFrontStepSkillName, home, extraFrontStepTime, extraFrontStepEase);
    }

    IEnumerator Step(string skill, Vector3 place, float time, EaseType ease)
    {
        goSkill(skill, true, false);
        Attack.Mover.Move(Transform.Position, place, time, ease);
        return Attack.WaitMove();
    }

    /// <summary>On this side of a wall, or her clappers would strike that.</summary>
    Vector3 PlaceBehind()
    {
        const float middle = .8f, body = .5f;
        var (place, back) = (Transform.Position, new Vector3(0, 0, CheckRightDirection() ? -1 : 1));
        // A cast does not find what it touches at its start.
        var free = PhysicsWorld.SphereCast(place + new Vector3(0, middle, 0) - back * body, body, back, out var wall, body + extraStepLength,
            Layers.Mask((int)Layer.Default, (int)Layer.Gimmick), TriggerHits.Ignore) ? MathF.Max(wall.Distance - body, 0) : extraStepLength;
        return Battle?.ClampStageOutZ(place + back * free) ?? place;
    }

    /// <summary>Up and out of the picture; something comes down in her place, and then she does.</summary>
    IEnumerator FromAbove(int index)
    {
        SetInvalidReflectDamage(true);
        SetMuteki(true);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        goSkill(exitSkillName, true, false);
        yield return Attack.WaitTime(exitStartTime);
        var home = Transform.Position;
        // On a device held upright the picture reaches higher than she goes.
        Attack.SetVisible(false, rifleExitTime);
        yield return Go(home + rifleExitOffset, rifleExitTime, exitEase);

        if (UnitOf(targetId)?.IsRunning() != true)
            SearchingTarget();
        if (UnitOf(targetId) is { } target && target.IsRunning())
        {
            goSkillTarget(ByLevel(rifleAttackSkillName, index), true, targetId, 1,
                target.GetAimTransform(home, BodyData?.idList).Position with { X = 0 }, Quaternion.Identity);
            yield return Attack.WaitBlow();
        }
        // Others may act while she comes down.
        Attack.IsAwaited = false;
        Attack.SetVisible(true, exitEndTime / 2);
        yield return Go(home, exitEndTime, exitEndEase);
        goSkill(exitEndSkillName, true, false);

        IEnumerator Go(Vector3 place, float time, EaseType ease)
        {
            Attack.Mover.Move(Transform.Position, place, time, ease);
            return Attack.WaitMove();
        }
    }

    IEnumerator Rage(int index, bool isTap)
    {
        goSkill(ByLevel(isTap ? rampageTapSkillName : rampageAttackSkillName, index), true, false);
        return SkillEnd();
    }

    IEnumerator StartChangeRampageMode()
    {
        SetRampageState(RampageState.WaitRampage);
        EndDeathSkill();
        goSkill(rampageChangeSKillName, true, false);
        yield return base.StartResurrection();
        hpPower = GetMaxHp();
        SetRampageState(RampageState.Rampage);
    }

    void SetRampageState(RampageState state)
    {
        rampageState = state;
        GetAvatar()?.GetNode(Bell)?.Object.SetActive(state != RampageState.Normal);
        Battle?.ReCreateNPCBuffList(true);
    }

    void Go(string raging, Action usual)
    {
        if (IsRampageMode() && raging != "")
            goSkill(raging, true, false);
        else
            usual();
    }
}
