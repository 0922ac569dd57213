namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>A thing in a stack, which moves up and then flies to where it is counted.</summary>
public abstract class StackedIcon : Component
{
    /// <summary>Offset that draws the flying icon in front.</summary>
    static readonly Vector3 inFront = new(0, 0, -2);

    /// <summary>Template of the object that flies instead of the icon.</summary>
    public SceneObject? movePrefab;

    /// <summary>Tells by how much drops were increased.</summary>
    public SceneObject? DropIncreaseRate;
    public Label? labelRate;

    bool isMoving;
    Vector3 startPos, movePos;
    float moveTime, moveTimer;

    public void startMove(Vector3 pos, float time)
    {
        (startPos, movePos, moveTime, moveTimer) = (Transform.LocalPosition, pos, time, 0);
        isMoving = true;
    }

    internal static void Fly(SceneObject? template, Vector3 from, Vector3 to, SceneObject receiver, string arrival, int data, int effectType,
        bool isHurried = false)
    {
        if (Instantiate(template) is { } flight && flight.Get<QorHomingSkill>() is { } homing)
        {
            // It is no part of the page, which may slide away under it, but drawn with it.
            flight.SetLayerTree(receiver.Layer);
            (flight.Transform.Position, flight.Transform.LocalScale) = (from + inFront, Vector3.One);
            homing.SetNotifyFunction(receiver, arrival, data);
            homing.GoMove(to, effectType);
            if (isHurried)
                homing.Hurry();
            return;
        }
        // Without a flight it arrives at once: nothing that was won may be lost.
        receiver.Send(arrival, data);
    }

    protected void ShowRate(int rate)
    {
        if (rate <= 1 || DropIncreaseRate.Alive() is not { } badge)
            return;
        badge.SetActive(true);
        labelRate.Alive()?.Text = rate.ToString();
    }

    protected override void FrameStep()
    {
        if (!isMoving)
            return;
        moveTimer += Time.Frame;
        isMoving = moveTimer < moveTime;
        Transform.LocalPosition = isMoving ? Maths.Lerp(startPos, movePos, MathF.Sin(moveTimer / moveTime * MathF.PI / 2)) : movePos;
    }
}
