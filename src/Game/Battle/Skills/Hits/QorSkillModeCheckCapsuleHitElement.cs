namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Spares units that are busy with certain things.</summary>
public class QorSkillModeCheckCapsuleHitElement : QorSkillCapsuleHitElement
{
    public CharaMode[] ignoreModeList = [];

    protected override bool MayStrike(QorBattleController2 unit) => base.MayStrike(unit) && !ignoreModeList.Contains(unit.nowMode);
}
