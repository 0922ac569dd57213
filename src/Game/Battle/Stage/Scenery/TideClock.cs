namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>The tide of one wave. It turns after each throw, and shows before the throw how high the water will stand then.</summary>
public class TideClock : QorNumaWaterLevel
{
    /// <summary>The mark lies on the sand where it will be dry.</summary>
    const float OnSand = .14f;

    /// <summary>From this height on the water covers whoever sits on the ground.</summary>
    public float deep = 1;

    /// <summary>Points to the hour on the dial, which has one for each level.</summary>
    public Transform? hand;

    /// <summary>Floats where the water will be next, with a sign for its way.</summary>
    public Transform? mark;
    public SceneObject? rises, falls;

    /// <summary>The water itself, which reaches from its surface to the sand, and its depth when it is painted in full.</summary>
    public Transform[] bodies = [];
    public float fullDepth = 1;

    /// <summary>What the water covers, such as the dreams of a crab.</summary>
    public SceneObject[] onlyDry = [];

    (float Now, float Next, int Hour)? shown;

    /// <summary>Changes that are left out because the lock is shut.</summary>
    int held;

    public bool IsHigh => nowWaterLevel >= deep;

    /// <summary>The last change laid the ground bare.</summary>
    public bool HasFallen { get; private set; }

    public bool IsHeld => held > 0;

    public float Next => IsHeld || numaWaterLevels.Length == 0 ? nowWaterLevel : numaWaterLevels[NextIndex];

    /// <summary>Of the water as one sees it, also while it moves.</summary>
    public float Surface => numaWaterTransforms.Length > 0 ? numaWaterTransforms[0].Position.Y : nowWaterLevel;

    protected override void FrameStep()
    {
        base.FrameStep();
        var depth = MathF.Max(Surface / fullDepth, 0);
        foreach (var water in bodies)
        {
            if (water.LocalScale.Y != depth)
                water.LocalScale = new(1, depth, 1);
        }
        if (shown != (nowWaterLevel, Next, NextIndex))
            Show();
    }

    /// <summary>The lock is shut: the next changes are left out.</summary>
    public void Hold(int changes = 1) => held = changes;

    public override float NextLevel()
    {
        var wasHigh = IsHigh;
        if (IsHeld)
            held--;
        else
            base.NextLevel();
        HasFallen = wasHigh && !IsHigh;
        return nowWaterLevel;
    }

    public override void Resume(JsonTable ht, string key)
    {
        base.Resume(ht, key);
        ht[key + "held"] = held;
    }

    public override void Recovery(JsonTable ht, string key)
    {
        base.Recovery(ht, key);
        held = ht.Int(key + "held");
    }

    void Show()
    {
        shown = (nowWaterLevel, Next, NextIndex);
        hand.Alive()?.LocalEuler = new(NextIndex * 360f / Math.Max(numaWaterLevels.Length, 1), 0, 0);
        if (mark.Alive() is { } line)
            line.Position = line.Position with { Y = MathF.Max(Next, OnSand) };
        foreach (var covered in onlyDry)
            covered.Alive()?.SetActive(!IsHigh);
        rises.Alive()?.SetActive(Next > nowWaterLevel);
        falls.Alive()?.SetActive(Next < nowWaterLevel);
    }
}
