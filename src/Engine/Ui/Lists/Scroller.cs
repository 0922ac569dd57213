namespace Vantoria.Engine.Ui.Lists;

/// <summary>
/// How the place of a list moves: with the finger, on after it, and back when it was pulled past its end.
/// </summary>
struct Scroller
{
    /// <summary>Seconds in which the speed falls by half after the release.</summary>
    const float HalfLife = 0.12f;

    /// <summary>Seconds of the drag's end that count for the speed of the release.</summary>
    const float Memory = 0.04f;

    /// <summary>Units a second, at which it stands.</summary>
    const float Slowest = 8;

    /// <summary>Part of the drag that a list follows past its end.</summary>
    const float Give = 1f / 3;

    /// <summary>Spring-back rate: after t seconds e^(−SpringBack × t) of the overscroll is left.</summary>
    const float SpringBack = 14;

    const float Near = 0.2f;

    internal Vector2 Speed;

    Vector2 lowest, highest;

    /// <summary>Position under the finger, without the resistance past the ends.</summary>
    Vector2 pulled;

    Vector2 pulledBefore;

    /// <summary>Position set last; if the present one differs, other code has moved the list.</summary>
    Vector2 last;

    internal bool IsHeld { get; private set; }

    /// <summary>Held, gliding or springing back.</summary>
    internal bool IsMoving { get; private set; }

    /// <summary>A list that goes anywhere.</summary>
    internal void Free() => (lowest, highest) = (new(float.NegativeInfinity), new(float.PositiveInfinity));

    /// <summary>Sets the ends by the ways from here at which content and view are flush: at its lower and at its upper end.</summary>
    internal void LimitFrom(Vector2 place, Vector2 toLower, Vector2 toUpper)
    {
        (lowest.X, highest.X) = Ends(place.X, toLower.X, toUpper.X, (lowest.X, highest.X));
        (lowest.Y, highest.Y) = Ends(place.Y, toLower.Y, toUpper.Y, (lowest.Y, highest.Y));
    }

    readonly (float, float) Ends(float place, float toLower, float toUpper, (float, float) before)
    {
        // At rest a gap beside the content is meant so, and short content stays where it is. On the move it may be the give past an end.
        if (!IsMoving)
            return (place + Math.Min(toLower, 0), place + Math.Max(toUpper, 0));
        return toLower <= toUpper ? (place + toLower, place + toUpper) : before;
    }

    internal void Hold(Vector2 place)
    {
        Speed = default;
        last = place;
        // It may still be on its way back from beyond an end: there it stays under the finger.
        var inside = Vector2.Clamp(place, lowest, highest);
        pulled = pulledBefore = inside + (place - inside) / Give;
        IsHeld = IsMoving = true;
    }

    /// <summary>The finger moved by so much: gives the place to show.</summary>
    internal Vector2 Pull(Vector2 by)
    {
        pulled += by;
        var inside = Vector2.Clamp(pulled, lowest, highest);
        return last = inside + (pulled - inside) * Give;
    }

    /// <summary>Lets it glide on with a part of its speed.</summary>
    internal void Release(float momentum)
    {
        IsHeld = false;
        Speed *= momentum;
    }

    /// <summary>Glides by so much in all.</summary>
    internal void Push(Vector2 place, Vector2 by)
    {
        if (!IsMoving)
            Speed = default;
        Speed += by * MathF.Log(2) / HalfLife;
        last = place;
        IsMoving = true;
    }

    internal void Stop()
    {
        Speed = default;
        IsHeld = IsMoving = false;
    }

    /// <summary>Moves on by a frame: gives the place to show.</summary>
    internal Vector2 Step(Vector2 place, float time)
    {
        if (place != last)
        {
            // Other code has moved the list: its position wins, and a drag goes on from there.
            if (!IsHeld)
            {
                Stop();
                return place;
            }
            pulled += place - last;
            pulledBefore += place - last;
            last = place;
        }
        if (time <= 0)
            return place;
        if (IsHeld)
        {
            Speed = Vector2.Lerp((pulled - pulledBefore) / time, Speed, MathF.Pow(0.5f, time / Memory));
            pulledBefore = pulled;
            return place;
        }

        var kept = MathF.Pow(0.5f, time / HalfLife);
        place += Speed * (HalfLife / MathF.Log(2) * (1 - kept));
        Speed = Speed.Length() * kept < Slowest ? default : Speed * kept;

        var inside = Vector2.Clamp(place, lowest, highest);
        var over = place - inside;
        if (over != Vector2.Zero)
        {
            Speed = new(over.X == 0 ? Speed.X : 0, over.Y == 0 ? Speed.Y : 0);
            over = over.Length() < Near ? default : over * MathF.Exp(-SpringBack * time);
            place = inside + over;
        }
        IsMoving = over != Vector2.Zero || Speed != Vector2.Zero;
        return last = place;
    }
}
