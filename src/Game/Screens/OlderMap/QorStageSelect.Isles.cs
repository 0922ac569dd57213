/*
 * Finds the scene object that stands for an event stage, and declares the calls for the isles,
 * their figures and the effects after a battle. IsleOf only reads state that the whole class
 * shares: the two stage lists, the top stage of each, and the EventStageIcon dictionary. Lists and
 * top stages must therefore agree before it is asked. The other methods throw
 * NotImplementedException when called and touch none of that state.
 */
using System.Collections;

namespace Vantoria.Game.Screens.OlderMap;

// The isles, who stands on them, and what is seen there after a battle.
public partial class QorStageSelect
{
    /// <summary>Several events may share an isle.</summary>
    internal SceneObject? IsleOf(int stage)
    {
        // Stages of a list share the icon of its top stage, so the number is swapped before the
        // lookup. With 501 and 502 in WeakStageIDList and WeakStageTopID at 501, asking for 502
        // looks up 501. A stage in both lists goes by the weak one, as that is tested first; a
        // stage in neither is looked up by its own number. While a top stage is still unset, its
        // list looks up 0.
        var icon = WeakStageIDList.Contains(stage) ? WeakStageTopID : LimitStageIDList.Contains(stage) ? LimitStageTopID : stage;
        // GetValueOrDefault gives null for a number without an icon where the indexer would throw,
        // so callers have to be ready for a null result.
        return EventStageIcon.GetValueOrDefault(icon).Alive();
    }

    public void InitStageIcon() => throw new NotImplementedException();

    /// <summary>
    /// There is no yield in the body, so this is a plain method and not an iterator: the exception
    /// comes at the call itself, not at the first MoveNext.
    /// </summary>
    public IEnumerator CreateEventStageIcon() => throw new NotImplementedException();

    public bool CheckCreateEventIcon(int ID, int type, JsonTable stage, int stageId) => throw new NotImplementedException();

    public BattleType GetEventStageType(int sID) => throw new NotImplementedException();

    public void CheckEventStagePosition() => throw new NotImplementedException();

    public void SetStartStagePotition() => throw new NotImplementedException();

    public void CreateModel(bool re) => throw new NotImplementedException();

    public void UpdateModel(bool isRestart) => throw new NotImplementedException();

    public void SetModelPos(float x, float y, float z) => throw new NotImplementedException();

    public void startFirstOpenStage() => throw new NotImplementedException();

    public void startOpenStage() => throw new NotImplementedException();

    public void FinIconOpenEffect() => throw new NotImplementedException();

    /// <summary>
    /// The move controller has a method of the same name that returns nothing. This one returns an
    /// IEnumerator, and neither calls the other.
    /// </summary>
    public IEnumerator EfffectMoveLevelBasePosition() => throw new NotImplementedException();

    public void startResultEffect() => throw new NotImplementedException();

    public IEnumerator ResultEffectFunction() => throw new NotImplementedException();

    public void PlayerEndSkill() => throw new NotImplementedException();
}
