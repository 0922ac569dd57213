/*
 * Moves its object along a cubic curve from its place to a given end, then hands the stored data
 * to the callback and destroys the object. startMove fixes the end points and two random control
 * points; each frame then only works out the position from the elapsed time.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>Flies on a random curve and reports its arrival. Available to template authors; no template uses it yet.</summary>
public class QorIconMoveEffectController : Component
{
    const float Depth = -1;

    public float totalMoveTime = 5;

    Vector3 startPos, endPos, offPos1, offPos2;
    ST_BATTLE_RESULT_EFFECT_HIT_DATA reciveData;
    float moveTimer;
    EffectHitMessage? hitMessage;

    public void startMove(ST_BATTLE_RESULT_EFFECT_HIT_DATA reciveData, Vector3 endPos, EffectHitMessage message)
    {
        (this.reciveData, this.endPos, hitMessage) = (reciveData, endPos, message);
        startPos = Transform.Position = Transform.Position with { Z = Depth };
        // The first control point lies 1 to 1.5 above the start and the second as far below the
        // first, which bends the path upwards early on.
        offPos1 = new(startPos.X + Rand.Aside.Range(-1.5f, 1.5f), startPos.Y + Rand.Aside.Range(1, 1.5f), 0);
        offPos2 = new(offPos1.X + Rand.Aside.Range(-1.5f, 1.5f), offPos1.Y + Rand.Aside.Range(-1.5f, -1), 0);
    }

    public static Vector3 bSplineCurve(Vector3 on1, Vector3 on2, Vector3 off, float t) =>
        (on1 * (1 - t) * (1 - t) + off * 2 * t * (1 - t) + on2 * t * t) with { Z = 0 };

    static Vector3 pejuCurve(Vector3 on1, Vector3 on2, Vector3 off1, Vector3 off2, float t)
    {
        var rest = 1 - t;
        return (on1 * rest * rest * rest + off1 * 3 * t * rest * rest + off2 * 3 * t * t * rest + on2 * t * t * t) with { Z = 0 };
    }

    protected override void FrameStep()
    {
        moveTimer += Time.Frame;
        if (moveTimer < totalMoveTime)
        {
            // The sine makes the flight start fast and slow down: at half the time it has reached
            // about 0.71 of the curve's parameter.
            Transform.Position = pejuCurve(startPos, endPos, offPos1, offPos2,
                MathF.Sin(moveTimer * MathF.PI / 2 / totalMoveTime)) with { Z = Depth };
            return;
        }
        Enabled = false;
        hitMessage?.Invoke(reciveData);
        Destroy(Object);
    }
}
