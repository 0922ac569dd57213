using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Thaw: Melts, and has frozen again with the next turn. What he has left on foes is gone when he is.</summary>
public class QorBanPlayerBattleController : ReturningPlayerBattleController
{
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode is CharaMode.Out or CharaMode.LoseAWave)
            QorThiefPlayerBattleController2.RemoveMarksOf(this);
    }
}
