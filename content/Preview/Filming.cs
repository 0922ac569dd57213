using System.Collections;

namespace Vantoria.Content.Preview;

/// <summary>Takes ten pictures a second of what the player sees, from a battle's first shot on.</summary>
internal sealed class Filming : Component
{
    const float Interval = .1f;

    readonly List<Picture> pictures = [];
    float start, next;

    /// <summary>Seconds.</summary>
    public float Length => start > 0 ? Time.Now - start : 0;

    protected internal override void StartStep() => StartRoutine(Take());

    /// <summary>Writes all of them into a folder.</summary>
    public void Keep(string folder, string name)
    {
        Directory.CreateDirectory(folder);
        for (var i = 0; i < pictures.Count; i++)
            File.WriteAllBytes(Path.Combine(folder, $"{name} {i:000}.png"), pictures[i].ToPng());
        Console.WriteLine($"{pictures.Count} pictures in {folder}");
    }

    IEnumerator Take()
    {
        while (QorBattleManager.Instance is not { nowShotPlayer.nowMode: CharaMode.Pull })
            yield return null;
        start = Time.Now;
        while (true)
        {
            yield return Wait.FrameEnd;
            if (Time.Now < next)
                continue;
            next = Time.Now + Interval;
            pictures.Add(Picture.FromScreen());
        }
    }
}
