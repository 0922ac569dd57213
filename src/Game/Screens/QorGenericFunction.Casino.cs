/*
 * Declares the casino queries, which take a stage id and hand back names, flags or a JSON list.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public void SetCasinoIconSPrite(int _stageID, Sprite CasinoIcon) => throw new NotImplementedException();

    public string GetCasinoStageName(int _stageID) => throw new NotImplementedException();

    /// <summary>
    /// The out argument comes before the stage id here, the reverse of the usual order in this
    /// class.
    /// </summary>
    public bool CheckInSessionCasinoCampain(out int text, int StageID) => throw new NotImplementedException();

    public bool CheckInSessionCasinoCampain(int StageID) => throw new NotImplementedException();

    public JsonList CasinoAdmissionLimitCheck(int stageID, out int flg, out string stage) => throw new NotImplementedException();
}
