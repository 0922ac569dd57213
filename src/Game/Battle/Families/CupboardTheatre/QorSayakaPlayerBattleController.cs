using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Trapdoor: Down one hatch and up another, right through his foe, and the same again from behind. Then he catches his breath; with the hatch that is
/// made for him a piece of scenery rolls in meanwhile.
/// </summary>
public class QorSayakaPlayerBattleController : Puppet
{
    /// <summary>Seconds until scenery comes that has no skill to wait for.</summary>
    const float ShortWait = 0.5f;

    const float BodyInPicture = 10;

    public HatchLeap normalLeap = new(), tapLeap = new() { magicJumpWaitTime = 0, magicJumpMoveVector = new(0, 4, -4) };
    public EaseType magicJumpMoveEaseType, magicJumpRotEaseType;

    /// <summary>The hatch out of which he comes, and how many seconds before he does it is seen.</summary>
    public string magicJumpEffectSkillName = "";
    public float magicCircleOffsetTime;

    public float dashMoveSpeed;

    /// <summary>Beyond his foe when he has eaten sweets.</summary>
    public float dashExtendLength = 1;

    /// <summary>By skill level. It begins so many seconds before he arrives.</summary>
    public string[] dashAttackHitSkillName = [];
    public float dashAttackHitDelayTime = 0.05f;

    /// <summary>Skills of the run behind the foe, into the next hatch.</summary>
    public string dashAttackEndSkillName = "", magicJumpEffect02SkillName = "";
    public float dashEndLength, dashEndMoveTime;
    public EaseType dashEndEaseType;

    /// <summary>Degrees by which that one leans, and seconds until it is seen.</summary>
    public float secondAttackPentagramAngle = 45, secondAttackPentagramStartTime;

    public string secondAttackSkillName = "";

    /// <summary>By skill level.</summary>
    public string[] secondAttackHitSkillName = [];

    /// <summary>Place of the second strike: above the foe, and before it.</summary>
    public Vector3 secondAttackShiftLength;

    public float secondAttackRotTime, secondAttackDelayTime, secondAttackMoveTime, secondAttackWaitTime;
    public EaseType secondAttackMoveEaseType;
    public float secondAttackHeight = 1, secondAttackHeightTime;

    public ArcLanding Landing = new() { landingAddHeightBy1m = 0 };

    /// <summary>By skill level: the skill with which he heals himself.</summary>
    public string[] rijeneSkillName = [];
    public float rijeneDelayTime, rijeneWaitTime;

    public Scenery octavia = new();

    /// <summary>Id of the chosen target, kept also when that is gone.</summary>
    [Passing]
    int attackTargetId;
    Vector3 attackTargetPos;

    /// <summary>The part of his chase that is in it.</summary>
    Vector3 chased;

    protected override IEnumerable<IEnumerator> Scenes()
    {
        if (!FindsFoe(weakPoint: false))
        {
            yield return LookAbout();
            yield break;
        }
        (attackTargetId, attackTargetPos, chased) = (hookTargetId, hookTargetPosition with { X = 0 }, Chase);
        Attack.OwedSkill = Now(rijeneSkillName);
        yield return GoDown();
        // Each hatch is for whoever still stands.
        ChooseAnother();
        yield return ComeUp();
        ChooseAnother();
        yield return StrikeFromBehind();
        if (CheckSpecualWeapon())
        {
            yield return Land(Landing);
            yield return RollIn();
            yield break;
        }
        yield return GoHome(Landing);
        yield return CatchBreath();
    }

    protected override void EndAct()
    {
        base.EndAct();
        StopRoutine(nameof(OpenHatch));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [normalLeap.magicJumpAttackSkillName, tapLeap.magicJumpAttackSkillName, octavia.octaviaSummonSkillName,
            octavia.octaviaAssetName]);
    }

    /// <summary>Away from his foe, so that he has a run-up.</summary>
    IEnumerator GoDown()
    {
        EnterStage();
        yield return waitHitStop();
        var leap = IsVadiroTapSkill() ? tapLeap : normalLeap;
        ExecSkill(true, leap.magicJumpAttackSkillName);
        yield return waitTime(leap.magicJumpWaitTime);

        var from = Transform.Position;
        var to = from + Along(leap.magicJumpMoveVector * SkillScale);
        var ahead = Maths.Normal(attackTargetPos - to with { X = 0 });
        startMove(from, to, leap.magicJumpMoveTime, magicJumpMoveEaseType);
        if (ahead != Vector3.Zero)
            startRotation(Transform, ahead, leap.magicJumpMoveTime, magicJumpRotEaseType);
        ShowHatch(leap.magicJumpMoveTime + magicCircleOffsetTime, magicJumpEffectSkillName, to, ahead);
        yield return waitTime(leap.magicJumpMoveDashStartTime);
    }

    IEnumerator ComeUp()
    {
        Vector3 from, ahead;
        do
        {
            from = Transform.Position;
            ahead = Maths.Normal((attackTargetPos - from) with { X = 0 });
            var beyond = powerUpSweets ? dashExtendLength : 0;
            var time = (Vector3.Distance(from, attackTargetPos) + beyond) / dashMoveSpeed;
            startMove(from, attackTargetPos + ahead * beyond, time, EaseType.linear);
            yield return waitTime(time - dashAttackHitDelayTime);
        }
        while (ChooseAnother());
        StrikeAt(attackTargetPos, dashAttackHitSkillName);
        yield return waitTime(dashAttackHitDelayTime);

        ExecSkill(true, dashAttackEndSkillName);
        from = Transform.Position;
        var to = from + ahead * dashEndLength;
        startMove(from, to, dashEndMoveTime, dashEndEaseType);
        var back = Maths.Normal(attackTargetPos - to);
        ShowHatch(secondAttackPentagramStartTime, magicJumpEffect02SkillName, to,
            Vector3.Transform(back, Maths.AngleAxis(secondAttackPentagramAngle, back.Z >= 0 ? -Vector3.UnitX : Vector3.UnitX)));
        yield return waitTime(dashEndMoveTime);
    }

    IEnumerator StrikeFromBehind()
    {
        ExecSkill(true, secondAttackSkillName);
        do
        {
            var (from, size) = (Transform.Position, SkillScale);
            var aside = Maths.Normal(from - attackTargetPos) * secondAttackShiftLength.Z;
            var to = attackTargetPos + new Vector3(0, secondAttackShiftLength.Y, aside.Z) * size;
            startRotation(Transform, to.Z >= from.Z ? Vector3.UnitZ : -Vector3.UnitZ, secondAttackRotTime, EaseType.easeOutQuad);
            yield return waitTime(secondAttackDelayTime);
            startMoveWithHeight(from, to, secondAttackMoveTime, secondAttackMoveEaseType, secondAttackHeight * size, secondAttackHeightTime);
            yield return waitTime(secondAttackMoveTime);
        }
        while (ChooseAnother());
        StrikeAt(Transform.Position, secondAttackHitSkillName);
        yield return waitTime(secondAttackWaitTime);
    }

    IEnumerator CatchBreath()
    {
        yield return waitTime(rijeneDelayTime);
        Breathe();
        yield return waitTime(rijeneWaitTime);
    }

    IEnumerator RollIn()
    {
        ChooseAnother();
        Breathe();
        var length = ExecSkill(true, octavia.octaviaSummonSkillName)?.intervalTime ?? ShortWait;
        yield return waitTime(octavia.octaviaSummonDelayTime);

        var isRight = CheckRightDirection();
        var size = MathF.Min(SkillScale, octavia.octaviaMaxScale) * octavia.octaviaBaseScl;
        var place = attackTargetPos + octavia.octaviaSummonOffset with { Z = octavia.octaviaSummonOffset.Z * (isRight ? 1 : -1) } * size;
        if (spawnBullet(octavia.octaviaAssetName, place, Maths.Look(Vector3.UnitX), true, true) is { } scenery)
        {
            scenery.Transform.LocalScale = new(size);
            scenery.SetEnemyTargetData(attackTargetId);
            // The scenery comes in sideways and then turns towards him.
            new Mover(scenery.Object).Turn(scenery.Transform.Rotation, Maths.Look(isRight ? -Vector3.UnitZ : Vector3.UnitZ),
                octavia.octaviaRotationTime,
                octavia.octaviaRotationEaseType);
        }
        AdjustBattleCameraPosition(octavia.octaviaCameraFocusTime, mine: true, place + new Vector3(0, octavia.octaviaCameraBodyY * size, 0),
            octavia.octaviaCameraBodySize * size, attackTargetPos, BodyInPicture, octavia.octaviaCameraFocusSize,
            usePositionCamera: true, freeY: true,
            limitOff: false, Qor2DCameraController.EndLimitMode.None, enablePreView: false);
        yield return waitTime(length - octavia.octaviaSummonDelayTime);
    }

    void Breathe()
    {
        goSkill(Attack.OwedSkill, false, false);
        Attack.OwedSkill = null;
    }

    /// <summary>When somebody has felled the present target; one who was only thrown away is followed.</summary>
    /// <returns>He has to go to another foe.</returns>
    bool ChooseAnother()
    {
        attackTargetPos += ChaseSince(ref chased);
        if (UnitOf(attackTargetId)?.IsBattle() == true)
            return false;
        var chosen = octavia.octaviaTargetSelector;
        chosen.SearchTarget(Transform.Position,
            GetHitLayerMask(hitFriend: false, hitEnemy: true, hitGimmick: false, includeWeakPoint: false), SkillScale,
            QorSkillTargetSelector.SearchMode.SearchCoin);
        if (chosen.ChoiceTarget() is not (var id and not 0) || UnitOf(id) is not { } next)
            return false;
        (attackTargetId, attackTargetPos) = (id, next.GetTargetPoint() with { X = 0 });
        // A coin is never in battle: he would go on from one to the next for ever.
        return next.IsBattle();
    }

    void StrikeAt(Vector3 place, string[] names) => GoDirectSkill(Now(names), false, place, Transform.Rotation, 1);

    void ShowHatch(float delay, string skill, Vector3 place, Vector3 ahead) => StartRoutine(nameof(OpenHatch), OpenHatch(delay, skill, place, ahead));

    IEnumerator OpenHatch(float delay, string skill, Vector3 place, Vector3 ahead)
    {
        yield return waitTime(delay);
        GoDirectSkill(skill, false, place, ahead == Vector3.Zero ? Transform.Rotation : Maths.Look(ahead), 1);
    }

    /// <summary>His leap into the first hatch.</summary>
    public class HatchLeap
    {
        public string magicJumpAttackSkillName = "";

        /// <summary>Seconds until he leaps, in the air, and from then until he comes up again.</summary>
        public float magicJumpWaitTime = 0.5f, magicJumpMoveTime, magicJumpMoveDashStartTime;

        /// <summary>Away from his foe when z is below 0.</summary>
        public Vector3 magicJumpMoveVector;
    }

    /// <summary>The scenery that rolls in with the hatch made for him.</summary>
    public class Scenery
    {
        public string octaviaAssetName = "", octaviaSummonSkillName = "";

        /// <summary>Offset from his foe.</summary>
        public Vector3 octaviaSummonOffset;

        /// <summary>Scale of the scenery, and the greatest one when he has grown.</summary>
        public float octaviaBaseScl = 1, octaviaMaxScale = 1.3f;

        public float octaviaSummonDelayTime;

        public float octaviaRotationTime = 0.3f;
        public EaseType octaviaRotationEaseType = EaseType.easeOutQuad;

        /// <summary>Seconds in which the picture shows both, its room around them, and how much of the scenery must be seen.</summary>
        public float octaviaCameraFocusTime = 0.1f, octaviaCameraFocusSize, octaviaCameraBodySize, octaviaCameraBodyY;

        public QorSkillTargetSelector octaviaTargetSelector = new();
    }
}
