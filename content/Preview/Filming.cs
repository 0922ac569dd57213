using System.Collections;

namespace Vantoria.Content.Preview;

/// <summary>Takes pictures of what the player sees, from a battle's first shot on.</summary>
internal sealed class Filming : Component
{
    /// <summary>Seconds between them.</summary>
    public float Interval = .05f;

    /// <summary>Where they go, each with its number after this.</summary>
    public string Path = "";

    float start, next;
    int taken;

    /// <summary>Seconds.</summary>
    public float Length => start > 0 ? Time.Now - start : 0;

    protected internal override void StartStep() => StartRoutine(Take());

    IEnumerator Take()
    {
        while (QorBattleManager.Instance is not { nowShotPlayer.nowMode: CharaMode.Pull })
            yield return null;
        next = start = Time.Now;
        while (true)
        {
            yield return Wait.FrameEnd;
            if (Time.Now < next)
                continue;
            next += Interval;
            File.WriteAllBytes($"{Path} {taken++:0000}.png", Picture.FromScreen().ToPng());
        }
    }
}
