using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Prop: Holds still until the line is tight: nothing else begins before.</summary>
public class QorRizirerHooverPlayerBattleController : QorRozorizPlayerBattleController2
{
    public override QorNpcBuff? GetSpecialBuffAbility() => new(QorNpcBuff.Types.SuicideAttackDarknessEnemy, 0, charaJob, charaNpcFlag: true);

    public override bool Is2ndAttackMode() => base.Is2ndAttackMode() || IsSkillInterval();

    public override bool IsTapSkillInterval() => CurrentDeviceMoveMode != DeviceMoveMode.None || IsSkillInterval();
}
