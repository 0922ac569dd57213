using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Moves and turns an object between given positions. For a unit it uses the unit's own mover, which pauses during hit stops.</summary>
public class QorVadiroMove
{
    Mover mover = new();

    public Vector3 moveStartPos => mover.StartPosition;

    public Vector3 moveEndPos => mover.EndPosition;

    /// <summary>Interpolated position on the straight way, without arc and offset.</summary>
    public Vector3 moveNowPos => mover.NowPosition;

    /// <summary>Added to every place that a move gives.</summary>
    public float moveXOffset { get => mover.OffsetX; set => mover.OffsetX = value; }

    public void Init(SceneObject? obj)
    {
        if (obj.Alive() is { } moved)
            mover = moved.Get<QorBattleController2>()?.Attack.Mover ?? new(moved);
    }

    public void StartMove(Vector3 spos, Vector3 epos, float movetime, EaseType easeType) => mover.Move(spos, epos, movetime, easeType);

    /// <summary>Rises for half of the height's time and falls for the other half, however long the way takes.</summary>
    public void StartMoveWithHeight(Vector3 spos, Vector3 epos, float movetime, EaseType easeType, float height, float heightTime)
    {
        mover.Move(spos, epos, movetime, easeType);
        mover.SineArc(height, heightTime);
    }

    public void StartRotation(Quaternion sq, Quaternion eq, float mtime, EaseType easeType) => mover.Turn(sq, eq, mtime, easeType);

    public void StartRotation(Transform t, Vector3 dir, float mtime, EaseType easeType) =>
        StartRotation(t.Rotation, Maths.Look(dir), mtime, easeType);

    public void StopMove() => mover.StopAll();

    public void ResetData()
    {
        StopMove();
        moveXOffset = 0;
    }
}
