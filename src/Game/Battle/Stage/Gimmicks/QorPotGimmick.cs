using System.Collections;
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A lift: in each turn of the gimmicks it goes to its next height, with all that stands on it.</summary>
public class QorPotGimmick : QorGimmickBattleController2
{
    const string PlaceKey = "player_setting_y", HeightsKey = "heights";

    /// <summary>Units a second, at most, and how much of that it gains in a second.</summary>
    public float Speed = 6, Acceleration = 6;

    /// <summary>Heights in the world.</summary>
    public float[] YPositionVariations = [];
    public MoveTypes MoveType = MoveTypes.None;

    /// <summary>The place of the members' line, which moves along with the pot.</summary>
    public SceneObject? AttachedPlayerSetting;

    internal readonly QorIndexSelector heights = new();

    /// <summary>Physics tells them anew after a crash.</summary>
    [Passing]
    readonly Dictionary<RigidBody, int> riders = [];

    [Passing]
    float speed, goal;

    DescentPath? path;

    public enum MoveTypes
    {
        Loop = 0,
        Clamp = 1,

        /// <summary>Never the same twice in a row.</summary>
        Random1 = 2,

        /// <summary>Each one once before any comes again.</summary>
        Random2 = 3,
        None = 100,
    }

    protected override Layer? ColliderLayer => Layer.Default;

    bool IsMoving => speed > 0;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (IsMoving)
            (path ??= new(this, rollSpeed: 6)).Clear();
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!IsMoving || IsInHitStop())
            return;
        var left = goal - Transform.Position.Y;
        // Braking distance: slows down to arrive softly.
        speed = Math.Min(speed + Acceleration * Time.PhysicsFrame,
            Math.Min(Speed, MathF.Sqrt(2 * Acceleration * Math.Abs(left)) + Acceleration * Time.PhysicsFrame));
        var step = Math.Clamp(left, -speed * Time.PhysicsFrame, speed * Time.PhysicsFrame);
        var way = new Vector3(0, step, 0);
        Transform.Position += way;
        AttachedPlayerSetting.Alive()?.Transform.Position += way;
        foreach (var rider in riders.Keys)
        {
            if (rider != null && !rider.IsKinematic)
                rider.Transform.Position += way;
        }
        if (step == left)
            speed = 0;
    }

    protected override void ContactStep(Contact c)
    {
        if (c.Body is { } body)
            riders[body] = riders.GetValueOrDefault(body) + 1;
    }

    protected override void PartingStep(Contact c)
    {
        if (c.Body is { } body && riders.TryGetValue(body, out var touches) && (riders[body] = touches - 1) < 1)
            riders.Remove(body);
    }

    public override void ResetData()
    {
        base.ResetData();
        SetMuteki(true);
        heights.selectMode = MoveType == MoveTypes.None ? QorIndexSelector.SelectMode.Loop : (QorIndexSelector.SelectMode)MoveType;
        heights.Init(YPositionVariations.Length);
        // Skips the first height, at which it stands already.
        heights.ChoiceIndex();
    }

    public override IEnumerator WaitForUpdatingByGimmickTurn()
    {
        if (MoveType == MoveTypes.None || YPositionVariations.Length < 2 || !IsRunning())
            yield break;
        goal = YPositionVariations[heights.ChoiceIndex()];
        if (Maths.Near(goal, Transform.Position.Y))
            yield break;
        speed = Acceleration * Time.PhysicsFrame;
        var patience = new Patience();
        while (IsMoving && patience.With(this))
            yield return null;
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetString(key + HeightsKey, heights.State);
        if (AttachedPlayerSetting.Alive() is { } place)
            QorBattleResume.Instance.Alive()?.SetFloat(key + PlaceKey, place.Transform.Position.Y);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        heights.State = store.GetString(key + HeightsKey) ?? "";
        if (AttachedPlayerSetting.Alive() is { } place)
            place.Transform.Position = place.Transform.Position with { Y = store.GetFloat(key + PlaceKey) };
    }
}
