using System.Collections;
using Vantoria.Engine.Physics;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Understudy: A member of a troupe, who wears another costume each time. It jumps out of sight, drops in at another door and dashes through its
/// opponents; the others wait in the wings meanwhile.
/// </summary>
public partial class QorClaraDollsEnemyBattleController : QorRevivalEnemyBattleController
{
    const string LookKey = "clara_skin_index";

    /// <summary>Greatest random offset of its start, so that the members don't set off from one line.</summary>
    const float Straggle = 1;

    /// <summary>Seconds for which it is invisible after the last dash.</summary>
    const float Pause = 1.5f;

    /// <summary>Shares of a dash after which it strikes, and after which it begins to fade; it fades in the same time.</summary>
    const float Blow = 0.5f, Fade = 0.2f;

    // One skill of each pair, A or B, is chosen at random.
    public string m_IdleMotionNameA = "", m_IdleMotionNameB = "";
    public string m_LeadEnterSkillNameA = "", m_LeadEnterSkillNameB = "";
    public string m_DropStartSkillNameA = "", m_DropStartSkillNameB = "";
    public string m_AttackStartSkillNameA = "", m_AttackStartSkillNameB = "";
    public string m_JumpStartSkillName = "";

    public QorSkillTargetSelector m_SkillTargetSelector = new();

    /// <summary>Its entrance: distance from which it sets off, seconds until it runs, and seconds of the run.</summary>
    public float m_StartLeadEnterLocalPositionZ;
    public float m_TimeFromEnterToLand, m_TimeRunForLeadEnter;

    /// <summary>Seconds before its jump in which the camera shows all units.</summary>
    public float m_WaitTimeForAutoCameraToAllCharacter;

    public float m_DropDistance, m_DropTime;

    /// <summary>Degrees in a second, between these two.</summary>
    public float[] m_DropRotationSpeedMinMax = [0, 0];

    public float m_TeleportFadeTime;

    /// <summary>How often it dashes, from how far, and at which speed.</summary>
    public int m_AttackCount;
    public float m_AttackDistanceToTarget, m_AttackSpeed;
    public EaseType m_AttackMoveEaseType;

    /// <summary>Offset towards the camera while it attacks, so that it is drawn in front of the others.</summary>
    public float m_AvatarModelOffsetX;

    /// <summary>Holds the model, so that it can turn about its middle.</summary>
    public Transform? m_ModelOffset;

    /// <summary>Prepared.</summary>
    public QorSkinChange[] m_ClaraDollsSkinChanger = [];

    /// <summary>It attacks, and all others wait.</summary>
    internal bool IsDashing { get; private set; }

    [Passing]
    internal int m_ClaraDollIndex = -1;

    [Lasts("clara_hp_flg", Late = true)]
    bool m_IsShowHpGauge;

    QorVadiroStage? stage;
    [Passing]
    int idleMotion;

    /// <summary>Where it stands between two attacks, while it is away from there.</summary>
    (Vector3 Place, Quaternion Turn)? home;

    /// <summary>Local position of its model while it stands.</summary>
    Vector3 modelPlace;

    bool isComingOn;

    /// <summary>Degrees in a second.</summary>
    float spin;

    protected override void editorSetup()
    {
        base.editorSetup();
        m_ClaraDollsSkinChanger = GetAllBelow<QorSkinChange>(inactive: true);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // Its line tells of lives, which it has only at higher ranks.
        if (m_ReviveController.CurrentRevivalCount == 0)
            hintText = 0;
        Attack.Ended += EndProcess;
        modelPlace = m_ModelOffset.Alive()?.LocalPosition ?? default;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (spin != 0 && !IsInHitStop())
            Transform.Rotation *= Maths.Euler(spin * Time.Frame, 0, 0);
    }

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        stage = QorBattleManager.Instance.Alive()?.nowStageScr.Alive() as QorVadiroStage;
        if (stage == null)
            return;
        SetUpClaraDoll(stage.GetUnusedClaraDollIndex());
        idleMotion = stage.GetIdleMotionIndex();
        SetBaseAnimation();
    }

    public override bool IsShowHpGauge() => m_IsShowHpGauge && base.IsShowHpGauge();

    /// <summary>It turns to the camera, independently of its targets.</summary>
    public override void SetDir(Vector3 dir) => base.SetDir(Vector3.UnitX);

    public override string GetLeadEnterSkillName() => Either(m_LeadEnterSkillNameA, m_LeadEnterSkillNameB);

    public override void GoLeadEnterSkill() => Attack.Play(StartLeadEnterByClaraDolls());

    public override void CancelLeadEnterSkill()
    {
        base.CancelLeadEnterSkill();
        StopSkillAnimation(true);
        EndAttack();
    }

    public override void GoNormalSkillSequence(int sequenceNo) => Attack.Play(StartAttackByClaraDolls());

    public override void Resume(string key)
    {
        base.Resume(key);
        if (m_ClaraDollIndex >= 0)
            QorBattleResume.Instance.Alive()?.SetInt(key + LookKey, m_ClaraDollIndex);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            SetUpClaraDoll(store.GetInt(key + LookKey));
    }

    void SetUpClaraDoll(int index)
    {
        if (GetAvatar() is not { } avatar || m_ClaraDollsSkinChanger.ElementAtOrDefault(index) is not { } look)
            return;
        look.ChangeSkin(avatar);
        m_ClaraDollIndex = index;
        Transform.LocalScale = new((GetSkillManager()?.GetSkillScale() ?? 1) * look.modelScale);
        avatar.AdjustEdgeSizeNow(true);
    }

    void SetBaseAnimation() => GetAvatar()?.SetBaseAnimation(idleMotion == 0 ? m_IdleMotionNameA : m_IdleMotionNameB);

    IEnumerator StartLeadEnterByClaraDolls()
    {
        (isComingOn, home) = (true, (Transform.Position, Transform.Rotation));
        Transform.Position += new Vector3(0, 0, m_StartLeadEnterLocalPositionZ + Rand.Aside.Range(0, Straggle));
        yield return Attack.WaitTime(stage.Alive()?.SetCameraFocusForStartLeadEnter(this) ?? 0);
        yield return Attack.WaitTime(stage.Alive()?.GetWaitTimeForStartLeadEnter() ?? 0);
        goSkill(GetLeadEnterSkillName(), true, false);
        yield return null;
        SetDisplay(true, false);
        yield return Attack.WaitTime(m_TimeFromEnterToLand);
        Attack.Mover.Move(Transform.Position, home.Value.Place, m_TimeRunForLeadEnter, EaseType.linear);
        yield return Attack.WaitTime(m_TimeRunForLeadEnter);
    }

    IEnumerator StartAttackByClaraDolls()
    {
        if (SearchTarget() is not { } target)
            yield break;
        home = (Transform.Position, Transform.Rotation);
        yield return Attack.WaitTime(m_WaitTimeForAutoCameraToAllCharacter);
        Attack.LeavePlane(takeGravity: false, takeCollider: true, m_AvatarModelOffsetX);
        if (goSkill(m_JumpStartSkillName, true, false)?.Get<QorSkill2>() is { } jump)
            yield return Attack.WaitTime(jump.intervalTime);
        Attack.SetVisible(false);
        SetDirMode(DirMode.Free, true);
        yield return Attack.WaitTime(stage.Alive()?.SetCameraFocusForDrop(this) ?? 0);
        yield return Drop();
        yield return Attack.WaitTime(m_TeleportFadeTime);

        var turn = Maths.Euler(Rand.Aside.Range(-180f, 180f), 0, 0);
        for (var i = 0; i < m_AttackCount && target != null; i++)
        {
            // Back from about where it went, as if it had turned round behind the scenes.
            turn = Maths.Euler(Rand.Aside.Range(-90f, 90f) + 180, 180, 0) * turn;
            yield return Dash(target, turn);
            target = SearchTarget();
        }

        ReturnHome();
        StopSkill();
        SetBaseAnimation();
        yield return Attack.WaitTime(Pause);
        yield return Attack.WaitTime(stage.Alive()?.SetCameraFocusForBack(this) ?? 0);
        Attack.SetVisible(true, m_TeleportFadeTime);
        yield return Attack.WaitTime(m_TeleportFadeTime);
    }

    /// <summary>Head over heels, from its door.</summary>
    IEnumerator Drop()
    {
        if (stage.Alive()?.GetDropPosition() is { } door && door != Vector3.Zero)
            Transform.Position = door;
        var side = Rand.Aside.Range(0, 2) * 2 - 1;
        Transform.Rotation = Maths.Euler(side * Rand.Aside.Range(0, 180f), 180, 0);
        spin = side * Rand.Aside.Range(m_DropRotationSpeedMinMax[0], m_DropRotationSpeedMinMax[1]);
        SetModelOffset(true);
        yield return Attack.WaitTime(stage.Alive()?.GetWaitTimeForDrop() ?? 0);
        Attack.Mover.Move(Transform.Position, Transform.Position - new Vector3(0, m_DropDistance, 0), m_DropTime, EaseType.linear);
        Attack.SetVisible(true);
        goSkill(Either(m_DropStartSkillNameA, m_DropStartSkillNameB), true, false);
        yield return Attack.WaitTime(m_DropTime - m_TeleportFadeTime);
        Attack.SetVisible(false, m_TeleportFadeTime);
        yield return Attack.WaitTime(m_TeleportFadeTime);
        spin = 0;
    }

    IEnumerator Dash(QorBattleController2 target, Quaternion turn)
    {
        while (stage.Alive()?.IsSomeoneAttacking == true)
            yield return null;
        HoldStage(true);
        var (middle, way) = (target.GetTargetPoint() with { X = 0 }, Vector3.Transform(Vector3.UnitZ, turn) * m_AttackDistanceToTarget);
        var time = 2 * m_AttackDistanceToTarget / m_AttackSpeed;
        var (from, to) = (AboveGround(middle - way), AboveGround(middle + way));
        (Transform.Position, Transform.Rotation) = (from, turn);
        goSkill(Either(m_AttackStartSkillNameA, m_AttackStartSkillNameB), true, false);
        Attack.SetVisible(true, time * Fade);
        Attack.Mover.Move(from, to, time, m_AttackMoveEaseType);
        yield return Attack.WaitTime(time * Blow);
        SelectNormalSkill();
        goSkill(GetNormalSkillName(normalSkillIndex), false, false);
        yield return Attack.WaitTime(time * (1 - Blow - Fade));
        Attack.SetVisible(false, time * Fade);
        yield return Attack.WaitTime(time * Fade);
        HoldStage(false);
        // The unit that has waited longest goes first.
        yield return null;
    }

    /// <summary>However the performance ended.</summary>
    void EndProcess()
    {
        spin = 0;
        HoldStage(false);
        ReturnHome();
        if (!isComingOn)
            return;
        (isComingOn, m_IsShowHpGauge) = (false, true);
        SetDisplay(true, false);
        stage.Alive()?.SetCameraFocusForEndLeadEnter(this);
    }

    void ReturnHome()
    {
        SetModelOffset(false);
        if (home is { } own)
            (Transform.Position, Transform.Rotation) = own;
        home = null;
        SetDirMode(DirMode.Front, true);
    }

    void HoldStage(bool on)
    {
        if (on != IsDashing)
            stage.Alive()?.IsSomeoneAttacking = on;
        IsDashing = on;
    }

    void SetModelOffset(bool on) => m_ModelOffset.Alive()?.LocalPosition = on ? modelPlace - new Vector3(0, ColliderHeight / 2, 0) : modelPlace;

    /// <summary>While it attacks, it turns about its middle; that must stay half its height above the ground.</summary>
    Vector3 AboveGround(Vector3 place) => place with { Y = Math.Max(place.Y, (home?.Place.Y ?? 0) + ColliderHeight / 2) };

    float ColliderHeight => GetAvatar()?.myColliders.ElementAtOrDefault(0) is CapsuleCollider body ? body.Height : 0;

    QorBattleController2? SearchTarget()
    {
        if (GetSkillManager() is not { } skills)
            return null;
        m_SkillTargetSelector.SearchTarget(Transform.Position, GetHitLayerMask(false, true, false, false), skills.GetSkillScale(), searchCoin: true);
        if (m_SkillTargetSelector.ChoiceTarget() is not (not 0 and var id))
            return null;
        SetEnemyTargetData(id);
        return UnitOf(id);
    }

    static string Either(string one, string other) => Rand.Aside.Range(0, 2) == 0 ? one : other;
}
