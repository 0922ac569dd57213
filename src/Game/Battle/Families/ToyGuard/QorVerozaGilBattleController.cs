using System.Collections;

namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>Tuft: Fades when he shows off, and is seen again as soon as that is over.</summary>
public partial class QorVerozaGilBattleController : QorVerozaBattleController
{
    /// <summary>Seconds.</summary>
    public float FadeInTimeOnWinSkillEnd;

    public override void GoWinSkill()
    {
        base.GoWinSkill();
        StopRoutine(nameof(ResetAlphaOnSkillEnd));
        StartRoutine(nameof(ResetAlphaOnSkillEnd), ResetAlphaOnSkillEnd(GetSkillManager()?.GetRunningSkill()));
    }

    public override void SetWinStartPosition(Vector3 tarpos)
    {
        base.SetWinStartPosition(tarpos);
        BeSeen();
    }

    /// <summary>Felled in the middle of it he is not left half there.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!IsRunning())
            BeSeen();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleRetry.Add(BeSeen);
        OnContinue.Add(_ => BeSeen());
    }

    void BeSeen()
    {
        StopRoutine(nameof(ResetAlphaOnSkillEnd));
        SetAlphaAnimation(1, 0, false);
    }

    IEnumerator ResetAlphaOnSkillEnd(QorSkill2? skill)
    {
        while (skill.Alive() is { isEnd: false })
            yield return Wait.FrameEnd;
        SetAlphaAnimation(1, FadeInTimeOnWinSkillEnd, false);
    }
}
