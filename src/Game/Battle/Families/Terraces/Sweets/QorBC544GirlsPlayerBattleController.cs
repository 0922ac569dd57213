using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Jay: Makes foes drop items. Her marks on foes disappear when she leaves.</summary>
public class QorBC544GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public override void GoDeadSkill()
    {
        QorThiefPlayerBattleController2.RemoveMarksOf(this);
        base.GoDeadSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsBeaten())
            QorThiefPlayerBattleController2.RemoveMarksOf(this);
    }
}
