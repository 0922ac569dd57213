using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>
/// An attack in numbered modes, each a routine of its own. It is told to the unit's <see cref="ScriptedAttack"/>, which keeps it in step with hit
/// stops and puts everything back: the unit has nothing to do for it from frame to frame.
/// </summary>
public class QorBattleCommon
{
    QorBattleController2? parentBattleController;
    int nowMode;
    float itemHitRadius = 2;

    readonly List<ModeInfo> modeInfos = [];
    QorVadiroPlayerBodyData? vadiroPlayrBodyData;
    [Passing]
    bool vadiroPlayerBodyDataFlag;

    /// <summary>Gives a new routine each time.</summary>
    public delegate IEnumerator coroutineFunc();

    public enum AttackType
    {
        None = 0,
        TapSkill = 1,
        NormalSkill = 2,
    }

    public AttackType attackType { get; set; }

    /// <summary>Index of the unit's skill, and its level.</summary>
    public int attackSkillIndex { get; set; }

    public int attackSkillLv { get; set; }

    public void Init(QorBattleController2? owner)
    {
        parentBattleController = owner;
        owner.Alive()?.Attack.Ended += Forget;
    }

    /// <summary>Adds the coroutine of a mode; the first one for each mode counts.</summary>
    public void AddMode(int modeId, coroutineFunc? coroutineIE) => modeInfos.Add(new(modeId, coroutineIE));

    /// <summary>Ends the present mode. A mode without a routine ends the attack: nothing would ever leave it.</summary>
    public void ChangeMode(int modeId)
    {
        if (Attack is not { } attack)
            return;
        if (modeInfos.Find(info => info.ModeId == modeId)?.CoroutineIE is not { } steps)
        {
            attack.End();
            return;
        }
        nowMode = modeId;
        attack.Play(steps());
    }

    public void StartAttack(int startModeId, AttackType atkType, int skillIndex, int skillLv)
    {
        (attackType, attackSkillIndex, attackSkillLv) = (atkType, skillIndex, skillLv);
        SetupVadiroBodyData();
        ChangeMode(startModeId);
    }

    /// <param name="modeId">0, unless something comes after the attack.</param>
    public void EndAttack(int modeId) => ChangeMode(modeId);

    public bool IsAttack() => nowMode != 0;

    public bool IsTapSkill() => attackType == AttackType.TapSkill;

    public bool IsNormalSkill() => attackType == AttackType.NormalSkill;

    /// <summary>Hands the unit's movement from physics over to the steps of its attack.</summary>
    /// <param name="offsetX">Distance by which the model moves towards the camera.</param>
    public void StartMove(bool gravity, bool collision, bool itemHit, float offsetX)
    {
        if (Attack is not { } attack)
            return;
        attack.LeavePlane(!gravity, !collision, Math.Max(offsetX, 0));
        attack.StandStill();
        if (itemHit)
            attack.TakeItems(QorPlayerBattleController2.ItemCheckMode.Line, itemHitRadius);
    }

    /// <summary>Gravity and collider are restored at the latest with the end of the attack.</summary>
    public void EndMove(bool gravity, bool collision) => Attack?.ReturnToPlane(gravity, collision);

    /// <param name="searchID">0: the present target of a player's unit.</param>
    /// <param name="trace">Follows the target when it moves.</param>
    public bool SetHookTarget(Vector3 searchPos, int searchID, bool weakPoint, bool trace, HookRotationMode traceRotationMode)
    {
        if (Attack?.Hook is not { } hook || !hook.Catch(searchID, weakPoint, searchPos, GetVadiroPlayerBodyData()))
        {
            ResetHookTarget();
            return false;
        }
        (hook.IsTraced, hook.RotationMode) = (trace, traceRotationMode);
        return true;
    }

    void ResetHookTarget() => Attack?.Hook.Release();

    public bool IsHookTarget() => GetHookTarget() != 0;

    public int GetHookTarget() => Attack?.Hook.TargetId ?? 0;

    public Vector3 GetHookTargetPosition() => Attack?.Hook.Position ?? Vector3.Zero;

    /// <summary>Runs a skill with the unit's attack power.</summary>
    public QorSkill2? ExecSkill(bool main, string? skillName) => parentBattleController.Alive()?.goSkill(skillName, main, false)?.Get<QorSkill2>();

    /// <summary>-1 when there is no such skill.</summary>
    public float ExecSkillReturnIntervalTime(bool main, string? skillName) => ExecSkill(main, skillName)?.intervalTime ?? -1;

    /// <summary>Puts a skill where the hook is, and lets it follow.</summary>
    public void TraceHookTarget(QorSkill2? skill, bool hookTrace, bool rotationFix, float offsetX)
    {
        if (skill == null || Attack?.Hook is not { TargetId: not 0 } hook)
            return;
        (skill.Transform.Position, skill.skillTargetId) = (hook.Position, hook.TargetId);
        if (!hookTrace || hook.Target == null)
            return;
        var tracer = skill.Object.Get<QorObjectTracer2>() ?? skill.Object.Add<QorObjectTracer2>();
        tracer.SetTraceTarget(hook.Target, null, true, offsetX != 0, new Vector3(offsetX, 0, 0), rotationFix);
    }

    public IEnumerator WaitTime(float time) => Attack?.WaitTime(time) ?? Nothing();

    public IEnumerator WaitHitStop() => Attack?.WaitHitStop() ?? Nothing();

    /// <summary>Breaks the attack off.</summary>
    public void ResetData() => Attack?.End();

    /// <summary>Looked for once: most bodies have none.</summary>
    void SetupVadiroBodyData()
    {
        if (vadiroPlayerBodyDataFlag || parentBattleController.Alive() is not { } unit)
            return;
        vadiroPlayerBodyDataFlag = true;
        vadiroPlayrBodyData = unit.GetAvatar()?.GetAvatarBody()?.Object.Get<QorVadiroPlayerBodyData>();
    }

    QorVadiroPlayerBodyData? GetVadiroPlayerBodyData()
    {
        SetupVadiroBodyData();
        return vadiroPlayrBodyData.Alive();
    }

    ScriptedAttack? Attack => parentBattleController.Alive()?.Attack;

    static IEnumerator Nothing() => Array.Empty<object>().GetEnumerator();

    void Forget() => (nowMode, attackType, attackSkillIndex, attackSkillLv) = (0, AttackType.None, 0, 0);

    sealed record ModeInfo(int ModeId, coroutineFunc? CoroutineIE);
}
