using System.Collections;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Takes pictures of the screen during a battle, from its first shot on.</summary>
internal sealed class Filming : Component
{
    /// <summary>Seconds between them.</summary>
    public float Interval = .05f;

    /// <summary>Path of the pictures without their numbers.</summary>
    public string Path = "";

    /// <summary>Seconds.</summary>
    const float Ahead = .06f;

    float start, next;
    int taken;

    /// <summary>Seconds.</summary>
    public float Length => start > 0 ? Time.Now - start : 0;

    /// <summary>The next frame is worth drawing. New letters are drawn into their sheets first.</summary>
    public bool IsDue => start > 0 && Time.Now > next - Ahead;

    protected internal override void StartStep() => StartRoutine(Take());

    IEnumerator Take()
    {
        while (QorBattleManager.Instance is not { nowShotPlayer.nowMode: CharaMode.Pull })
            yield return null;
        next = start = Time.Now;
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(Path)!);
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
