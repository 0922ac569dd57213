/*
 * Declares setters for stage status and coin ratios, and conversions of ratios to int. Each throws
 * NotImplementedException, so nothing is stored and the three list setters leave no status behind
 * for later calls.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    /// <summary>
    /// The annotation lets callers pass null without a compiler warning.
    /// </summary>
    public void SetStageStatusStr(JsonList? arr) => throw new NotImplementedException();

    public void SetEventStageStatusStr(JsonList? arr) => throw new NotImplementedException();

    public void SetEventStageStatusStrforBattleResult(JsonList? arr) => throw new NotImplementedException();

    public void SetNormalStageCoinRatio(string ratio) => throw new NotImplementedException();

    public int RatioCoinComvartintFromfloat(JsonTable? ht, int Default, string key) => throw new NotImplementedException();

    public int GetCoinRatio(string str, int val) => throw new NotImplementedException();

    public void SaveOpenTecnicalBattleFlag() => throw new NotImplementedException();

    public void CheckOpenSuddenlyTecnical() => throw new NotImplementedException();
}
