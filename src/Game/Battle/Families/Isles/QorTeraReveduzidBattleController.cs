using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hazel: Swings a part of itself at foes, at each in the colour that it likes least, and answers blows in the same way.</summary>
public partial class QorTeraReveduzidBattleController : QorZedureFlightPlayerBattleController
{
    /// <summary>Seconds in which it looks where it swings.</summary>
    const float LookTime = 3;

    /// <summary>Seconds from a hit to the counter-attack; the longer time is for units that a skill is moving.</summary>
    const float AnswerTime = 0.1f, LateAnswerTime = 0.9f;

    /// <summary>Node of the body that it swings. One that has none only plays its skill.</summary>
    public string attackNodeName = "";

    /// <summary>Node that is hidden while the unit is defeated.</summary>
    public string HexagonNodeName = "";

    /// <summary>Degrees and seconds of a swing, and seconds before it.</summary>
    public float attackRotationAngle, attackRotationTime, attackNodeRotationStartWait;

    /// <summary>Between the direction of the foe and the middle of a swing.</summary>
    public float attackRotationOffsetAngle = 180;

    /// <summary>Effects beside each swing, also of one that has grown by sweets.</summary>
    public string normalAttackEffectName = "", powerUpAttackEffectName = "";

    /// <summary>Attribute of its attack against foes without one.</summary>
    public AttributeType baseAttackAttribute = AttributeType.Goo;

    public ColourSkills gooSkills = new(), chokiSkills = new(), parSkills = new(), noneSkills = new();

    public QorCounterSkillSystem counter = new();
    public bool isCounterAttackLookEnemy = true;

    [Passing]
    int currentTargetId;

    bool isPartsAttackRotation, isWaitStartCounterAttack;

    /// <summary>By skill level. To the left it does the same where there are no others.</summary>
    public class ColourSkills
    {
        public string[] attack = [], leftAttack = [], counter = [], leftCounter = [];

        internal IEnumerable<string> All => [.. attack, .. leftAttack, .. counter, .. leftCounter];

        internal string Of(int index, bool isCounter, bool toTheRight)
        {
            var names = isCounter ? Side(leftCounter, counter) : [];
            if (names.Length == 0)
                names = Side(leftAttack, attack);
            return names.Length == 0 ? "" : names[Math.Clamp(index, 0, names.Length - 1)];

            string[] Side(string[] left, string[] right) => !toTheRight && left.Length > 0 ? left : right;
        }
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        currentTargetId = targetId;
        base.GoNormalSkill(index, isMain);
        Swing();
    }

    public override void GoTapSkill(int index)
    {
        currentTargetId = targetId;
        base.GoTapSkill(index);
        Swing();
    }

    public override string GetTapSKillName(int index) => GetAttackSkillName(index, currentTargetId, false);

    public override string? GetNormalSkillName(int index) => GetAttackSkillName(index, currentTargetId, false);

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        var isThrown = skillForceEnhancePower > 0 || skillForceZEnhancePower > 0 || secondForcePower > 0 || secondForceZPower > 0;
        var damage = base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
        if (damage.DamageValue != 0 && !IsDead() && !IsSwinging && addDamageData.TopAssailantBc.Alive() is { } assailant
            && counter.UseCounterSkill(this, assailant, addDamageData.AttackFeature))
        {
            (currentTargetId, isWaitStartCounterAttack) = (assailant.GetID(), true);
            StartRoutine(nameof(Answer), Answer(isThrown ? LateAnswerTime : AnswerTime));
        }
        return damage;
    }

    /// <summary>A unit that is about to answer a blow skips the animation of being hurt.</summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        IsSwinging ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void battleChangeMode(CharaMode oldmode)
    {
        if (nowMode is CharaMode.Dead or CharaMode.DeadOut)
            StopAttackPartsRotation();
        // Whatever it was before: between waves nobody hears that it has got up.
        GetAvatar()?.GetNode(HexagonNodeName)?.LocalScale = nowMode == CharaMode.Dead ? Vector3.Zero : Vector3.One;
        base.battleChangeMode(oldmode);
    }

    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        StopAttackPartsRotation();
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    /// <summary>Name of the attack in the colour that beats the foe's, where colours count.</summary>
    string GetAttackSkillName(int index, int targetId, bool isCounter)
    {
        var skills = noneSkills;
        if (UnitOf(targetId) is { } target && Battle?.IsAttributeBattle() == true)
        {
            var colour = target.GetBadAttribute();
            skills = (colour is AttributeType.Goo or AttributeType.Choki or AttributeType.Par ? colour : baseAttackAttribute) switch
            {
                AttributeType.Goo => gooSkills,
                AttributeType.Choki => chokiSkills,
                AttributeType.Par => parSkills,
                _ => noneSkills,
            };
        }
        return skills.Of(index, isCounter, CheckRightDirection());
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([.. gooSkills.All, .. chokiSkills.All, .. parSkills.All, .. noneSkills.All, normalAttackEffectName, powerUpAttackEffectName]);
    }

    bool IsSwinging => isPartsAttackRotation || isWaitStartCounterAttack;

    void Swing()
    {
        goSkill(powerUpSweets ? powerUpAttackEffectName : normalAttackEffectName, false, false);
        SetDirLock(LookTime);
        if (!isPartsAttackRotation && GetAvatar()?.GetNode(attackNodeName) is { } part)
            StartRoutine(nameof(rotateAttackParts), rotateAttackParts(part));
        else
            isWaitStartCounterAttack = false;
    }

    IEnumerator rotateAttackParts(Transform part)
    {
        isPartsAttackRotation = true;
        var rest = part.LocalRotation;
        try
        {
            yield return WaitForSeconds(attackNodeRotationStartWait);
            for (var swept = 0f; swept < attackRotationAngle && IsRunning();)
            {
                yield return null;
                if (IsInHitStop())
                    continue;
                swept = MathF.Min(swept + attackRotationAngle / attackRotationTime * Time.Frame, attackRotationAngle);
                // Must run after the body's clip, which moves this part, too.
                part.Rotation = Maths.AngleAxis(attackRotationOffsetAngle - attackRotationAngle / 2 + swept, -Vector3.UnitX) * Aim(part);
            }
            while (IsSkillInterval() && IsRunning())
                yield return null;
        }
        finally
        {
            if (part != null)
                part.LocalRotation = rest;
            isPartsAttackRotation = isWaitStartCounterAttack = false;
            ResetDirLockTime();
            if (isCounterAttackLookEnemy)
                SetDirMode(DirMode.TargetEnemy, false);
        }
    }

    Quaternion Aim(Transform part)
    {
        var way = UnitOf(currentTargetId) is { } target ? (target.GetTargetPoint() - part.Position) with { X = 0 } : Vector3.Zero;
        return Maths.Look(way.LengthSquared() > 0 ? way : new(0, 0, CheckRightDirection() ? 1 : -1));
    }

    void StopAttackPartsRotation()
    {
        StopRoutine(nameof(Answer));
        StopRoutine(nameof(rotateAttackParts));
        isWaitStartCounterAttack = false;
    }

    IEnumerator Answer(float waitTime)
    {
        yield return WaitForSeconds(waitTime);
        if (!IsRunning() || UnitOf(currentTargetId) is not { } assailant || !assailant.IsRunning())
        {
            isWaitStartCounterAttack = false;
            yield break;
        }
        if (isCounterAttackLookEnemy)
            FixedTargetLeftRightTransform(assailant.GetTargetPoint());
        goSkill(GetAttackSkillName(skillLevel - 1, currentTargetId, true), true, false)?.Get<QorSkill2>()?.SetSkillTargetId(currentTargetId);
        Swing();
    }
}
