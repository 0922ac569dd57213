/*
 * Declares checks on which stages and ranks are open, and lookups of rank and mission progress.
 * Each call ends in NotImplementedException before any argument is read. The void checks have no
 * return value, so a caller could learn of their outcome only through state.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public void CheckStageOpen() => throw new NotImplementedException();

    public bool CheckOpenRank6() => throw new NotImplementedException();

    public bool CheckOpenRank11() => throw new NotImplementedException();

    public bool CheckThereIsARankStage(int type) => throw new NotImplementedException();

    public bool CheckThereIsARankStageCasinoExcl(int type) => throw new NotImplementedException();

    public void CheckOpenTechnicalBattle(QorStageSelectManager sManager) => throw new NotImplementedException();

    public void CheckOpenUltimateBattle(QorStageSelectManager sManager) => throw new NotImplementedException();

    public int GetMaxStageRank(int sID) => throw new NotImplementedException();

    public int GetClearStageMissionPercent(int sID) => throw new NotImplementedException();

    /// <summary>
    /// The array is jagged: its rows are separate arrays that can differ in length or be null.
    /// </summary>
    public bool Check3StarClear(int[][] MissionClear, int max) => throw new NotImplementedException();

    public int GetUltimateScoreRank(int sID, int score) => throw new NotImplementedException();
}
