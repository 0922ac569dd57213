using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Tumble Aloft: Rolls in, bounces three times and rolls out. With his own tap one bounce is enough.</summary>
public partial class Qor651PlayerBattleController : MasterPlayerBattleController
{
    internal const int Bounces = 3;
    const int OwnBounces = 1;

    /// <summary>Beyond the edges of the stage.</summary>
    const float Margin = 4;

    /// <summary>
    /// By skill level, ahead and behind: the skill with which he rolls in. Each for a tap and for later turns, for the player and for party members.
    /// </summary>
    public string[] tapStartSkillNames = [], tapStartSkillNames_L = [];
    public string[] attackStartSkillNames = [], attackStartSkillNames_L = [];
    public string[] npcTapStartSkillNames = [], npcTapStartSkillNames_L = [];
    public string[] npcAttackStartSkillNames = [], npcAttackStartSkillNames_L = [];

    /// <summary>The first bounce, and the others.</summary>
    public string[] attackSkillNames = [], attackSkillNames_L = [];
    public string[] attack2ndSkillNames = [], attack2ndSkillNames_L = [];

    /// <summary>Seconds before the first bounce, between two, and before he rolls out.</summary>
    public float attackSkillWaitTime, attackSkillIntervalWaitTime, endSkillWaitTime;

    public string endSkillName = "", endSkillName_L = "";

    /// <summary>Of the way back: seconds, and how high its arc is.</summary>
    public float rollOutTime, rollOutHeight;

    /// <summary>The same with his own tap.</summary>
    public string[] shinTapStartSkillNames = [], shinTapStartSkillNames_L = [];
    public string[] shinAttackStartSkillNames = [], shinAttackStartSkillNames_L = [];
    public string[] shinTapSkillNames = [], shinTapSkillNames_L = [];
    public string[] shinAttackSkillNames = [], shinAttackSkillNames_L = [];

    /// <summary>Has been tapped, and looks ahead until he stands.</summary>
    bool isSkill;

    /// <summary>Whose heads he bounces on.</summary>
    TargetRow heads = null!;

    public override void GoTapSkill(int index) => Begin(index, isTap: true);

    public override void GoNormalSkill(int index, bool isMain) => Begin(index, isTap: false);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode != CharaMode.Standby || !isSkill)
            return;
        isSkill = false;
        ResetDirLockTime();
        SetDirMode(DirMode.Free, true);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        heads = new(this);
        Attack.Ended += () =>
        {
            waitForSkillFinish = false;
            heads.Clear();
        };
    }

    void Begin(int index, bool isTap)
    {
        if (Battle?.CheckStageOut(Transform.Position) != false)
            return;
        Attack.End();
        isSkill |= isTap;
        waitForSkillFinish = true;
        Attack.Play(Skill651Trigger(index, isTap));
    }

    IEnumerator Skill651Trigger(int index, bool isTap)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, Margin) != false)
            yield break;
        var (hasOwnTap, home) = (IsEquippedSpecialWeapon(), Transform.Position);
        ChooseHead(0);
        FixedTargetLeftRightTransform(targetPos);
        yield return Go(StartOf(hasOwnTap, isTap));
        yield return WaitTime(attackSkillWaitTime);
        for (var bounce = 0; bounce < (hasOwnTap ? OwnBounces : Bounces) && !IsDecided; bounce++)
        {
            if (bounce > 0)
                yield return WaitTime(attackSkillIntervalWaitTime);
            ChooseHead(bounce);
            yield return Go((hasOwnTap, isTap, bounce) switch
            {
                (true, true, _) => (shinTapSkillNames, shinTapSkillNames_L),
                (true, false, _) => (shinAttackSkillNames, shinAttackSkillNames_L),
                (_, _, 0) => (attackSkillNames, attackSkillNames_L),
                _ => (attack2ndSkillNames, attack2ndSkillNames_L),
            });
        }
        // Others may act while he rolls out.
        Attack.IsAwaited = waitForSkillFinish = false;
        yield return WaitTime(endSkillWaitTime);
        // He rolls out backwards, to where he came from: elsewhere there may be a board above, or the edge of the picture.
        FixedTargetLeftRightTransform(2 * Transform.Position - home);
        Attack.SetGravity(false);
        Attack.Mover.Move(Transform.Position, home, rollOutTime, EaseType.easeOutQuad);
        Attack.Mover.Arc(rollOutHeight, rollOutTime);
        yield return SkillIgnition(CheckRightDirection() ? endSkillName : endSkillName_L);
        // A foe may stand there by now.
        Battle?.EscaleColisionCharacter(this);
        SetDirMode(DirMode.TargetEnemy, true);

        void ChooseHead(int bounce)
        {
            if (heads.At(bounce) is { } head)
                SetEnemyTargetData(head.GetID());
        }

        IEnumerator Go((string[] Right, string[] Left) names) => SkillIgnition(ByLevel(CheckRightDirection() ? names.Right : names.Left, index));
    }

    (string[] Right, string[] Left) StartOf(bool hasOwnTap, bool isTap) => (hasOwnTap, IsCompanion, isTap) switch
    {
        (true, _, true) => (shinTapStartSkillNames, shinTapStartSkillNames_L),
        (true, _, false) => (shinAttackStartSkillNames, shinAttackStartSkillNames_L),
        (_, false, true) => (tapStartSkillNames, tapStartSkillNames_L),
        (_, false, false) => (attackStartSkillNames, attackStartSkillNames_L),
        (_, true, true) => (npcTapStartSkillNames, npcTapStartSkillNames_L),
        (_, true, false) => (npcAttackStartSkillNames, npcAttackStartSkillNames_L),
    };
}
