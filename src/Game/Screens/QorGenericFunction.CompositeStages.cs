/*
 * Declares lookups for composite stages, addressed either by a pair of stage and group or by the
 * single id of a child stage. The pair is two ints, so its order matters and the compiler can't
 * check it.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CheckCompositeStage(int stageID) => throw new NotImplementedException();

    public List<int> GetCompositeStageList(int stageID) => throw new NotImplementedException();

    public int GetCompositStageDataID(int stage, int group) => throw new NotImplementedException();

    public int GetCompositStageDataTextID(int stage, int group) => throw new NotImplementedException();

    public List<int> GetCompositStageDataStageID(int stage, int group) => throw new NotImplementedException();

    /// <summary>
    /// Goes the other way from the lookups above: it takes the child's own id and needs no group.
    /// </summary>
    public int GetCompositStageDataParentID(int cStageId) => throw new NotImplementedException();

    public bool GetCompositStageDataEventLimit(int stage, int group) => throw new NotImplementedException();

    public bool CheckLimitedTimeOfferStageID(int stageId) => throw new NotImplementedException();

    public bool CheckLimitedTimeOfferChildID(int cStageId) => throw new NotImplementedException();
}
