/*
 * Two separate pauses, both kept by Standstill: one for a hit, begun with a time, and one that
 * halts time until it is let go. Nothing is stored here, so each query gives the state at the
 * moment of the call.
 */
namespace Vantoria.Game.Battle.Manager;

// Pauses of the whole battle.
public partial class QorBattleManager
{
    internal bool sceneStopFlag => Standstill.IsHit;

    internal bool sceneTimeStopFlag => Standstill.IsTimeStopped;

    internal bool disableTimeStopTheSearchGimmick
    {
        get => Standstill.BlindsSearchers;
        set => Standstill.BlindsSearchers = value;
    }

    public bool IsSceneStop() => Standstill.IsHit;

    public void StartSceneStop(float time) => Standstill.BeginHit(time);

    internal void EndSceneStop() => Standstill.EndHit();

    public bool IsSceneTimeStop() => Standstill.IsTimeStopped;

    /// <summary>Stops everybody but the caller until it calls the end.</summary>
    public void StartTimeStop() => Standstill.StopTime();

    public void EndTimeStop() => Standstill.LetTimeGo();

    /// <summary>
    /// False only while time is stopped and searchers are blinded as well; a hit pause alone leaves
    /// it true.
    /// </summary>
    public bool CheckSearchGimmickRunning() => !(sceneTimeStopFlag && disableTimeStopTheSearchGimmick);
}
