/*
 * Takes one picture from its start position to the centre and out to its end position, while the
 * base class does the fades and counts the display time. DispOn starts the way in,
 * completePlaneMove turns START into WAIT and may start the drift, and the base calls DispOff when
 * the time is up. The moves share the update name updatePlaneMove, so each replaces the one before
 * and starts from wherever the picture is.
 */
namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>A picture that slides in, may drift, and slides out on another side.</summary>
public class QorSkillBattleCutInElement : QorSkillBattleCutInElementBase
{
    public MoveInfo dispPlaneMoveInfo = new();

    public enum WAIT_TYPE
    {
        WAIT = 0,

        /// <summary>Drifts on.</summary>
        MOVE = 1,
    }

    public override void DispOn()
    {
        base.DispOn();
        var way = dispPlaneMoveInfo;
        updatePlaneMove(way.planeStartPosition);
        Move(way.planeCenterPosition, nameof(completePlaneMove), way.planeMoveEaseInType, way.planeMoveTime);
    }

    /// <summary>
    /// The way in and the way out both end here. Only START lets it act, so a picture that has left
    /// does not begin to drift.
    /// </summary>
    public override void completePlaneMove()
    {
        if (MoveState != MOVE_STATE.START)
            return;
        MoveState = MOVE_STATE.WAIT;
        var way = dispPlaneMoveInfo;
        if (way.WaitTYpe == WAIT_TYPE.MOVE)
            Move(way.planeCenterEndPosition, nameof(completeCenterPlaneMove), way.planeMoveEaseCenterType, way.planeWaitTime);
    }

    public override void DispOff()
    {
        // Sets MoveState to END before the move starts; completePlaneMove would otherwise take the
        // end of a very short move for an arrival at the centre.
        base.DispOff();
        var way = dispPlaneMoveInfo;
        Move(way.planeEndPosition, nameof(completePlaneMove), way.planeMoveEaseOutType, way.planeMoveTime);
    }

    void Move(Vector3 to, string complete, EaseType ease, float time) =>
        setMove(to, dispPlaneMoveInfo.planeMoveDelayTime, nameof(updatePlaneMove), complete, planeRenderer.Alive(), ease, time);

    public class MoveInfo
    {
        public Vector3 planeStartPosition, planeCenterPosition, planeEndPosition;

        /// <summary>Seconds before each move.</summary>
        public float planeMoveDelayTime;

        public float planeMoveTime;

        /// <summary>Seconds of the drift.</summary>
        public float planeWaitTime;

        public EaseType planeMoveEaseInType = EaseType.linear, planeMoveEaseOutType = EaseType.linear;
        public WAIT_TYPE WaitTYpe;
        public Vector3 planeCenterEndPosition;
        public EaseType planeMoveEaseCenterType = EaseType.linear;
    }
}
