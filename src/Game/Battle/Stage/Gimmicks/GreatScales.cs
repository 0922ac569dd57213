using Vantoria.Game.Battle.Units.Enemies;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// Scales as tall as a house. The Hush stand on the far pan; what is knocked off its spring falls into the near one. As soon as that is as heavy, up fly
/// those on the other side, and come down hard.
/// </summary>
public class GreatScales : QorGimmickBattleController2
{
    /// <summary>Degrees of the beam at rest, and what is left of them when a single weight is missing.</summary>
    const float Rest = 18.7f, Nearly = 6;

    /// <summary>Of the beam: the pull to where it wants to be, and what is lost of its speed; degrees and degrees a second that nobody sees.</summary>
    const float Pull = 60, Loss = 7, Still = .1f;

    /// <summary>Middle of a thing above the pan in which it lies, beside the middle of the pan; and of each further pair above the one before.</summary>
    const float Lies = .45f, Aside = .42f, Pile = .7f;

    /// <summary>Units a second with which the far pan throws, and what they lose in a second.</summary>
    const float Throw = 12, Gravity = 25;

    /// <summary>Node of the beam, which turns, and those of the pans, which hang from its ends.</summary>
    public Transform? beam, near, far;

    /// <summary>One for each weight that it takes: they fill the holes of its button.</summary>
    public Transform?[] fillings = [];

    /// <summary>Places of the pans while the beam is level.</summary>
    public Vector3 nearLevel, farLevel;

    /// <summary>Half of the beam, and of a pan.</summary>
    public float arm = 2.5f, pan = 1.1f;

    /// <summary>What stands on the far pan weighs so much.</summary>
    public int needs = 3;

    public string tipsSkillName = "", landsSkillName = "";

    /// <summary>Where it costs something to take more than was needed.</summary>
    public string tooMuchSkillName = "";

    [Lasts("scales_load")]
    internal int load;

    readonly List<(QorBattleController2 Unit, float Speed)> flying = [];

    [Passing]
    readonly List<Transform> loaded = [];

    float degrees = Rest, speed;

    internal bool IsTipping => flying.Count > 0;

    /// <summary>The place where the Hush stand on it.</summary>
    internal Vector3 FarPlace => Transform.Position with { Y = 0, Z = Transform.Position.Z + arm };

    /// <summary>Only what weighs something changes it.</summary>
    internal override bool TakesBlows => false;

    protected override void StartStep()
    {
        base.StartStep();
        Show();
        ShowFillings();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (IsInHitStop())
            return;
        if (flying.Count > 0)
            Fly();
        Swing();
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        (degrees, speed) = (Wanted, 0);
        Show();
        ShowFillings();
    }

    internal bool Holds(Transform? thing) => thing != null && loaded.Contains(thing);

    /// <summary>It lay there when the battle was left, and has been weighed.</summary>
    internal void Keep(Transform thing)
    {
        thing.Position = NearPlace;
        Hold(thing);
    }

    void Hold(Transform thing)
    {
        thing.SetParent(near, keepWorld: true);
        loaded.Add(thing);
    }

    /// <summary>Where things land that fall into it.</summary>
    internal Vector3 NearPlace => (near.Alive()?.Position ?? Transform.Position)
        + new Vector3(0, Lies + loaded.Count / 2 * Pile, loaded.Count % 2 == 0 ? -Aside : Aside);

    /// <summary>Something has fallen into the near pan.</summary>
    internal void Take(int weight, Transform? thing)
    {
        if (thing.Alive() is { } lying)
            Hold(lying);
        load += weight;
        // It gives way under any weight, and under none.
        speed -= 24 * weight;
        ShowFillings();
        if (load >= needs)
            Tip();
    }

    void Tip()
    {
        if (load > needs && tooMuchSkillName != "")
            GoDirectSkill(tooMuchSkillName, false, false);
        load = 0;
        GoDirectSkill(tipsSkillName, false, false);
        foreach (var unit in QorBattleManager.Instance.enemyUnits)
        {
            if (StandsOnIt(unit))
                flying.Add((unit!, Throw));
        }
        speed = -400;
    }

    void Fly()
    {
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            var (unit, up) = flying[i];
            up -= Gravity * Time.Frame;
            flying[i] = (unit, up);
            var y = unit.Alive() is null ? 0 : MathF.Max(unit.Transform.Position.Y + up * Time.Frame, 0);
            unit.Alive()?.Transform.Position = unit.Transform.Position with { Y = y };
            if (y > 0 || up > 0)
                continue;
            flying.RemoveAt(i);
            (unit.Alive() as HeavyThumbEnemyBattleController).Alive()?.Lose();
        }
        if (flying.Count > 0)
            return;
        GetSkillManager()?.StartBlow(landsSkillName, FarPlace, Transform.Rotation,
            new(GetTopOwnerID(), GetID(), GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu(), 0));
        // They are bones of a skin: it would be drawn without them, too.
        foreach (var thing in loaded)
            thing.Alive()?.LocalScale = Vector3.Zero;
        loaded.Clear();
        ShowFillings();
    }

    /// <summary>The fuller the near pan, the more level it is.</summary>
    float Wanted => IsTipping ? -Rest : load == 0 ? Rest : Maths.Lerp(Rest, Nearly, load / MathF.Max(needs - 1, 1));

    void Swing()
    {
        var off = Wanted - degrees;
        if (MathF.Abs(off) + MathF.Abs(speed) < Still)
            return;
        speed += (off * Pull - speed * Loss) * Time.Frame;
        degrees = Math.Clamp(degrees + speed * Time.Frame, -Rest, Rest + 2);
        Show();
        if (flying.Count > 0)
            return;
        var ground = MathF.Max(arm * (MathF.Sin(Rest * MathF.PI / 180) - MathF.Sin(degrees * MathF.PI / 180)), 0);
        foreach (var unit in QorBattleManager.Instance.enemyUnits)
        {
            if (StandsOnIt(unit) && unit!.nowMode == CharaMode.Standby)
                unit.Transform.Position = unit.Transform.Position with { Y = ground };
        }
    }

    bool StandsOnIt(QorBattleController2? unit) => unit.Alive() is { } one && one.IsRunning() && MathF.Abs(one.Transform.Position.Z - FarPlace.Z) < pan;

    void Show()
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        beam.Alive()?.LocalEuler = new(0, 0, degrees);
        // To the player's right is the negative side of the model.
        var off = new Vector3(arm * (1 - cos), arm * sin, 0);
        near.Alive()?.LocalPosition = nearLevel + new Vector3(-off.X, off.Y, 0);
        far.Alive()?.LocalPosition = farLevel + new Vector3(off.X, -off.Y, 0);
    }

    void ShowFillings()
    {
        for (var i = 0; i < fillings.Length; i++)
            fillings[i].Alive()?.LocalScale = i < load || i >= needs ? Vector3.One : Vector3.Zero;
    }
}
