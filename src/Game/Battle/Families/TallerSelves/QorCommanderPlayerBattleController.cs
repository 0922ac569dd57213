namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Tam of the Crane: Something heavy drops on the foe that it watches.</summary>
public partial class QorCommanderPlayerBattleController : QorEvolvedPlayerBattleController
{
    public QorCharacterCommander chrCommander = new();

    /// <summary>Game time at which its tap skill is over.</summary>
    float skillEndTime;

    public override bool IsWaitForSkillFinish() => Time.Now < skillEndTime || base.IsWaitForSkillFinish();

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        if (GetSkillManager()?.GetRunningSkill() is { } skill)
            skillEndTime = Time.Now + skill.endTime;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode is CharaMode.Pull or CharaMode.ShotWait or CharaMode.Shot)
            chrCommander.ShowTopPriorityRange();
        else
            chrCommander.HideTopPriorityRange();
    }

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid) =>
        chrCommander.SearchTopPriorityTarget(out outpos, out outr, out outdist, out outtargetid)
        || base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);

    /// <summary>The bonus for hits at weak points counts for all hits.</summary>
    public override float AdjustWeakDamageRate(bool isWeakDamage, float weakDamageRate) => base.AdjustWeakDamageRate(true, weakDamageRate);

    protected override bool FindsWeakColourOf(QorBattleController2 target) => IsEquippedSpecialWeapon();
}
