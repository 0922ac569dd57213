/*
 * Moves a system's particles step by step. Advance hands the scaled time to Move, which ages and
 * moves the living in Grow, bears new ones in Emit and Bear, and last measures how far they reach.
 * The living fill the first Count places of an array borrowed from ParticleRooms, which goes back
 * once the system is off and empty. Begin sets the random sequence, the clock and the start delay
 * from which the steps go on.
 */
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Particles;

public sealed partial class ParticleSystem
{
    const float ShortestRound = 0.01f, WarmUpStep = 0.1f;

    Particle[] particles = [];
    RandState chance;
    /// <summary>
    /// Seconds into the round, seconds of start delay still to wait, and the fraction of a birth
    /// carried over to the next piece.
    /// </summary>
    float time, delay, owed;
    Vector3 lastPlace;

    /// <summary>The oldest first.</summary>
    internal ReadOnlySpan<Particle> Particles => particles.AsSpan(0, Count);

    /// <summary>No particle is drawn farther from the node.</summary>
    internal float Reach { get; private set; }

    /// <summary>Size factor of a particle at a share of its life; 1 is its size at birth.</summary>
    internal float SizeAt(float life)
    {
        if (!SizeOverLife.Enabled)
            return 1;
        return SizeOverLife.Curve is { Keys.Length: > 0 } curve ? curve.At(life) * SizeOverLife.XMultiplier : SizeOverLife.XMultiplier;
    }

    /// <summary>False without a window: births and deaths are counted, but nothing is placed.</summary>
    static bool IsSeen => Gpu.IsOpen;

    /// <summary>
    /// Never 0: times are divided by it, and a looping Emit needs pieces longer than nothing to
    /// come to its end.
    /// </summary>
    float Round => MathF.Max(Duration, ShortestRound);

    void Begin()
    {
        chance = new RandState(Id);
        (time, owed, lastPlace) = (0, 0, Transform.Position);
        delay = StartDelay.At(0, chance.Value());
        if (!Prewarm || !Loop)
            return;
        delay = 0;
        // Calls Move directly, so neither Paused nor SimulationSpeed affects the warm-up.
        for (float passed = 0; passed < Round; passed += WarmUpStep)
            Move(WarmUpStep);
    }

    void Advance(float seconds)
    {
        if (!Paused && (isOn || Count > 0))
            Move(seconds * SimulationSpeed);
    }

    void Move(float seconds)
    {
        // Also keeps the division by seconds below from failing.
        if (seconds <= 0)
            return;
        // Must come before Emit: newborn particles already have their age within this step and
        // would otherwise age twice.
        Grow(seconds);
        var place = Transform.Position;
        if (isOn)
        {
            // The delay may end within the step: of 0.5 seconds with 0.3 left to wait, 0.2 remain
            // for births.
            var waited = MathF.Min(delay, seconds);
            delay -= waited;
            // The distance becomes births per second: 2 units in 0.5 seconds at 3 per unit make a
            // rate of 12.
            Emit(seconds - waited, Vector3.Distance(lastPlace, place) * RatePerUnit / seconds, place);
            // The end of the round isn't enough: the last particle must have died too.
            if (!Loop && time >= Round && Count == 0)
                isOn = false;
        }
        lastPlace = place;
        if (!isOn && Count == 0)
            GiveBack();
        if (IsSeen)
            Measure();
    }

    void Grow(float seconds)
    {
        var moves = IsSeen;
        var (gravity, center) = (PhysicsWorld.Gravity, Transform.Position);
        if (!InWorld)
            (gravity, center) = (Transform.DirectionToLocal(gravity), default);
        // Drag 2 over 0.1 seconds keeps 0.8 of the speed. Without the lower limit a long step
        // would turn the particle back.
        var kept = MathF.Max(0, 1 - Drag * seconds);
        var swirl = Maths.AngleAxis(Swirl * seconds, InWorld ? Transform.Right : Vector3.UnitX);
        var left = 0;
        // Closes the gaps of the dead in place: left never overtakes the particle being read, so
        // nothing unread is overwritten.
        foreach (ref var p in particles.AsSpan(0, Count))
        {
            p.Age += seconds;
            if (p.Age >= p.Life)
                continue;
            if (moves)
            {
                p.Way = (p.Way + (gravity * p.Gravity + Force) * seconds) * kept;
                p.Place += p.Way * seconds;
                p.Turn += Spin.At(p.Age / p.Life, p.Chance) * seconds;
                if (Swirl != 0)
                    (p.Place, p.Way) = (center + Vector3.Transform(p.Place - center, swirl), Vector3.Transform(p.Way, swirl));
            }
            // In their order: of two that cover each other the same one stays in front.
            particles[left++] = p;
        }
        Count = left;
    }

    void Emit(float seconds, float movedRate, Vector3 place)
    {
        // A frame may reach over the end of a round; each piece of it has its own rate and bursts.
        for (var left = seconds; left > 0 && (Loop || time < Round);)
        {
            // With 0.3 seconds to go at 0.9 of a looping round of 1, the pieces are 0.1 and 0.2
            // long. What is left after a piece adds to the age of those born in it.
            float piece = MathF.Min(left, Round - time), until = time + piece;
            left -= piece;
            if (EmissionOn)
            {
                // At 25 per second, 0.1 seconds make 2.5: two are born and 0.5 stays owed.
                owed += (Rate.At(time / Round, chance.Value()) + movedRate) * piece;
                var due = (int)owed;
                owed -= due;
                // Spreads births evenly: four in a last piece of 0.2 seconds get the ages 0.15,
                // 0.1, 0.05 and 0.
                for (var i = 1; i <= due; i++)
                    Bear(left + piece * (due - i) / due, seconds, place);
                // The start of a piece counts and its end doesn't, so a burst on the border
                // between two pieces goes off once, and one at the very end of the round not at
                // all.
                foreach (var burst in Bursts)
                    for (var i = 0; i <= burst.Repeat; i++)
                        if (burst.Time + i * burst.Interval is var at && at >= time && at < until)
                            for (var n = chance.Range(burst.Min, Math.Max(burst.Min, burst.Max) + 1); n > 0; n--)
                                Bear(left + until - at, seconds, place);
            }
            time = Loop && until >= Round ? 0 : until;
        }
    }

    /// <param name="age">Seconds since its birth within this frame.</param>
    void Bear(float age, float frame, Vector3 place)
    {
        // Births beyond the maximum are lost, not made up for later.
        if (Count >= Maximum)
            return;
        // Before the reference below is taken, which would otherwise point into the array just
        // given back.
        if (Count == particles.Length)
            Widen();
        ref var p = ref particles[Count];
        // Emit moves time on only after the piece, so all births of one piece share this value.
        var t = Math.Clamp(time / Round, 0, 1);
        if (!IsSeen)
            p = new Particle { Age = age, Life = StartLifetime.Largest() };
        else
        {
            var (at, way) = Origin();
            // Only x of the node's scale counts. With ParticleScale.Shape it spreads the places of
            // birth but leaves speed and size alone.
            var scale = Scale == ParticleScale.Own ? Transform.LocalScale.X : Transform.WorldScale.X;
            var size = Scale == ParticleScale.Shape ? 1 : scale;
            way *= StartSpeed.At(t, chance.Value());
            if (InWorld)
            {
                // A fast node leaves its particles along its way, not in heaps.
                var from = Vector3.Lerp(place, lastPlace, age / frame);
                (at, way) = (from + Transform.DirectionToWorld(at * scale), Transform.DirectionToWorld(way * size));
            }
            else if (Scale == ParticleScale.Shape)
                at *= scale;
            // Each value takes the next number of the same sequence, so changing their order
            // changes every later birth.
            p = new Particle
            {
                Place = at + way * age,
                Way = way,
                Age = age,
                Life = StartLifetime.At(t, chance.Value()),
                Size = StartSize.At(t, chance.Value()) * (InWorld ? size : 1),
                Gravity = GravityModifier.At(t, chance.Value()),
                Turn = StartRotation.At(t, chance.Value()),
                Chance = chance.Value(),
                Color = Maths.Lerp(StartColor, StartColor2, chance.Value()),
            };
        }
        // One that has outlived its life within the step isn't counted, and the next birth
        // overwrites it.
        if (p.Age < p.Life)
            Count++;
    }

    void Widen()
    {
        // Take returns more room than Count: 16 places for 0, 32 for 16. The copy has to precede
        // GiveBack, after which another system may take the old array.
        var wider = ParticleRooms.Take(Count);
        Particles.CopyTo(wider);
        GiveBack();
        particles = wider;
    }

    void GiveBack()
    {
        // The empty array was never borrowed. Replacing the field afterwards prevents giving the
        // same room back twice.
        if (particles.Length > 0)
            ParticleRooms.GiveBack(particles);
        particles = [];
    }

    /// <summary>Where a particle begins and which way it goes, in the node's space.</summary>
    (Vector3 Place, Vector3 Way) Origin()
    {
        switch (Shape)
        {
            case EmitShape.Cone:
                {
                    // The root spreads births evenly over the disc: a quarter of them fall within
                    // half the radius. The same share tilts the way, from straight ahead in the
                    // middle to Angle at the rim.
                    float around = chance.Range(0, MathF.Min(Arc, 360)) * MathF.PI / 180, outwards = MathF.Sqrt(chance.Value());
                    var (sin, cos) = MathF.SinCos(around);
                    var (away, along) = MathF.SinCos(Angle * outwards * MathF.PI / 180);
                    return (new Vector3(cos, sin, 0) * Radius * outwards, new Vector3(cos * away, sin * away, along));
                }
            case EmitShape.Sphere:
                {
                    // An even z gives even directions over the sphere, and the cube root below
                    // fills its volume evenly: 0.125 leads to half the radius.
                    float z = chance.Range(-1f, 1f), flat = MathF.Sqrt(1 - z * z);
                    var (sin, cos) = MathF.SinCos(chance.Range(0, MathF.Tau));
                    var way = new Vector3(cos * flat, sin * flat, z);
                    return (way * Radius * MathF.Cbrt(chance.Value()), way);
                }
            case EmitShape.Circle:
                {
                    var (sin, cos) = MathF.SinCos(chance.Range(0, Arc) * MathF.PI / 180);
                    var way = new Vector3(0, sin, cos);
                    return (way * Radius, way);
                }
            case EmitShape.Box:
                return (new Vector3(chance.Value() - 0.5f, chance.Value() - 0.5f, chance.Value() - 0.5f) * Box, Vector3.UnitZ);
            case EmitShape.Line:
                return (new Vector3(0, 0, chance.Range(-Radius, Radius)), Vector3.UnitY);
            default:
                return (default, Vector3.UnitZ);
        }
    }

    void Measure()
    {
        var center = InWorld ? Transform.Position : default;
        // Takes the curve's peak instead of each particle's present factor, so Reach may be too
        // large for the moment.
        var growth = !SizeOverLife.Enabled ? 1
            : SizeOverLife.XMultiplier * (SizeOverLife.Curve is { Keys.Length: > 0 } curve ? MinMax.Peak(curve) : 1);
        Reach = 0;
        foreach (ref readonly var p in Particles)
            Reach = MathF.Max(Reach, Vector3.Distance(p.Place, center) + p.Size * growth);
    }
}
