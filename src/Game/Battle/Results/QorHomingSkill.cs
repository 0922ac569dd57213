using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>Flies in a bow to where a reward is counted, tells that it has come, and is gone.</summary>
public class QorHomingSkill : Component
{
    /// <summary>Degrees to both sides of the way that leads off.</summary>
    const float StartTurn = 60;

    const float Arrived = 0.05f, TellDelay = 0.01f, FadingTime = 1;

    /// <summary>Seconds that remain for the arrival of a late flight.</summary>
    const float ArrivingTime = 0.2f;

    /// <summary>Longest time that callers wait for a flight.</summary>
    internal const float LongestFlight = 5;

    /// <summary>Skill of each kind of flight; empty for none.</summary>
    public string[] moveSkillAssetPath = [];

    public bool isAutoStart;
    public Transform? targetTransform;

    /// <summary>World units and turns in a second, both growing.</summary>
    public float moveSpeed = 1, rotSpeed, rotSpeedAdd, moveSpeedAdd;

    /// <summary>Transform that is moved; null for this object.</summary>
    public Transform? myTransform;

    public QorSkillManager2? mySkillManager;

    /// <summary>The flying object, and the effect at its arrival.</summary>
    public SceneObject? body, burst;

    bool isMove;
    Vector3 targetPosition, moveDir;
    SceneObject? notifyObject;
    string notifyFunction = "";
    int notifyData;

    public void SetNotifyFunction(SceneObject? obj, string func, int data) => (notifyObject, notifyFunction, notifyData) = (obj, func, data);

    public void GoMove(Transform? target, int effectType)
    {
        if (target.Alive() is { } place)
            GoMove(place.Position, effectType);
        else
            Destroy(Object, LongestFlight);
    }

    public void GoMove(Vector3 tarpos, int effectType)
    {
        Destroy(Object, LongestFlight);
        CallLater(nameof(EndLateFlight), LongestFlight - ArrivingTime);
        if (myTransform == null)
            myTransform = Transform;
        (targetPosition, isMove) = (tarpos, true);
        var away = Maths.Normal((myTransform.Position - targetPosition) with { Z = 0 });
        moveDir = Vector3.Transform(away, Maths.AngleAxis(Rand.Range(-StartTurn, StartTurn), Vector3.UnitZ));
        if (mySkillManager.Alive() is { } skills && effectType < moveSkillAssetPath.Length && moveSkillAssetPath[effectType] != "")
            skills.ExecMainAssetSkill(moveSkillAssetPath[effectType]);
    }

    public bool IsEnd() => !isMove;

    /// <summary>The player doesn't want to wait for it.</summary>
    internal void Hurry()
    {
        // Straight on: at this speed a bow would lead past the goal.
        const float fast = 12, straight = 1000;
        moveSpeed = MathF.Max(moveSpeed, fast);
        rotSpeed = straight;
    }

    /// <summary>The flight's content must not be lost, so it arrives in any case.</summary>
    void EndLateFlight()
    {
        if (!isMove)
            return;
        isMove = false;
        StartRoutine(Arrive());
    }

    protected override void StartStep()
    {
        if (isAutoStart)
            GoMove(targetTransform, 0);
    }

    protected override void FrameStep()
    {
        if (!isMove)
            return;
        var way = (targetPosition - myTransform!.Position) with { Z = 0 };
        var distance = way.Length();
        if (distance <= Arrived)
        {
            isMove = false;
            StartRoutine(Arrive());
            return;
        }
        moveDir = Turn(moveDir, way / distance, Math.Clamp(Time.Frame * rotSpeed, 0, 1));
        myTransform.Position += moveDir * Math.Min(distance, Time.Frame * moveSpeed);
        rotSpeed += rotSpeedAdd * Time.Frame;
        moveSpeed += moveSpeedAdd * Time.Frame;
    }

    IEnumerator Arrive()
    {
        yield return Wait.Seconds(TellDelay);
        mySkillManager.Alive()?.EndSkill();
        body.Alive()?.SetActive(false);
        burst.Alive()?.SetActive(true);
        if (notifyFunction != "")
            notifyObject.Alive()?.SendNeeded(notifyFunction, notifyData);
        Destroy(Object, FadingTime);
    }

    /// <summary>A part of the turn from one heading to another.</summary>
    static Vector3 Turn(Vector3 from, Vector3 to, float part)
    {
        var angle = float.RadiansToDegrees(MathF.Atan2(from.X * to.Y - from.Y * to.X, from.X * to.X + from.Y * to.Y));
        return from == Vector3.Zero ? to : Vector3.Transform(from, Maths.AngleAxis(angle * part, Vector3.UnitZ));
    }
}
