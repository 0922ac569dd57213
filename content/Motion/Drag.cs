namespace Vantoria.Content.Motion;

/// <summary>Hair and cape hang on springs and would rather stay where they were.</summary>
internal sealed class Drag
{
    Vector3 place, speed;
    bool hasStarted;

    /// <summary>Degrees by which the thing stays behind a goal that moves on by one step.</summary>
    public Vector3 Follow(Vector3 goal, float stiffness, float damping, float step)
    {
        const int parts = 4;
        if (!hasStarted)
            (place, hasStarted) = (goal, true);
        for (var i = 0; i < parts; i++)
        {
            speed += ((goal - place) * stiffness * stiffness - speed * 2 * damping * stiffness) * step / parts;
            place += speed * step / parts;
        }
        return place - goal;
    }

    /// <summary>Never reaches the most.</summary>
    public static Vector3 Limit(Vector3 v, float most) => v * (most / (most + v.Length()));
}
