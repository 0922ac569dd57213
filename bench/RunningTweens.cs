/*
 * Measures a frame with 500 position tweens and 500 value tweens, which swing back and forth and
 * so don't run out during the measurement. The value tweens report to a TweenedGauge by the name
 * of its method. The plain work eases as many vectors in a simple loop.
 */
namespace Vantoria.Bench;

/// <summary>A full list of effects, gauges and numbers moves at once: half by tweeners, half by value tweens that call by name.</summary>
sealed class RunningTweens() : RunBenchmark("Frame with 1,000 running tweens", 0.3)
{
    const int Count = 500;

    readonly Vector3[] plain = new Vector3[2 * Count];
    float passed;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        for (var i = 0; i < Count; i++)
        {
            // Durations from 0.5 to 1.1 in seven steps keep the tweens from all turning around in
            // the same frame.
            var moved = PositionTween.Begin(new SceneObject("Moved"), 0.5f + i % 7 * 0.1f, new(i, 0, 0));
            (moved.Style, moved.Method) = (TweenStyle.PingPong, TweenMethod.EaseInOut);

            var gauge = new SceneObject("Gauge").With<TweenedGauge>();
            Tween.Value(gauge.Object,
                new() { From = 0f, To = 1f, Time = 0.5f + i % 7 * 0.1f, Loop = LoopType.pingPong, OnUpdate = nameof(TweenedGauge.Show) });
        }
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        passed = (passed + 0.02f) % 1;
        // The cosine eases from 0 to 1: a passed time of 0.5 gives 0.5, and 0.25 only about 0.15.
        for (var i = 0; i < plain.Length; i++)
            plain[i] = new Vector3(i, 0, 0) * ((1 - MathF.Cos(MathF.PI * passed)) / 2);
    }
}

public sealed class TweenedGauge : Component
{
    float value;

    internal void Show(float value) => this.value = value;

    public override string ToString() => $"{value:P0}";
}
