using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A woman of the Terraces who unfolds, plays a row of skills, and ends her turn after the last one.</summary>
public abstract class ChainedSkills : QorMagicGirlsPlayerBattleController
{
    /// <summary>The battle is won or the unit has left it: remaining skills of the row are not played.</summary>
    protected bool IsOver => !IsRunning() || attackCancel;

    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        if (!IsRunning() || Battle?.CheckStageOut(Transform.Position) != false)
            return;
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (atkType, index);
        Attack.Play(Strike(index));
    }

    protected abstract IEnumerator Strike(int index);

    /// <summary>The skill of her trade, for a tap or for later turns.</summary>
    protected string? OwnSkill(int index) => IsVadiroTapSkill() ? GetTapSKillName(index) : GetNormalSkillName(index);

    /// <summary>Plays a skill and waits until the next one may follow. A missing one costs no time.</summary>
    protected IEnumerator Play(string? skill)
    {
        if (ExecSkill(true, skill) is { } played)
            yield return waitTime(played.intervalTime);
    }
}
