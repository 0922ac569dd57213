using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Thaw: Melts when he is defeated, and stands again in the next turn. His marks on foes disappear when he leaves.</summary>
public class QorBanPlayerBattleController : ReturningPlayerBattleController
{
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode is CharaMode.Out or CharaMode.LoseAWave)
            QorThiefPlayerBattleController2.RemoveMarksOf(this);
    }
}
