using static System.MathF;

namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>A box that falls onto the stage, rattles more and more, and flies open.</summary>
public class TreasureBox : Component
{
    /// <summary>Seconds of the fall, from the opening until it has dropped out of sight, and until it rattles at its most.</summary>
    const float FallTime = 0.28f, LeaveAfter = 0.35f, LeaveTime = 0.5f, Patience = 1.2f;

    const float Height = 560;

    /// <summary>Models from wood to the rarest, and their lids.</summary>
    public SceneObject[] Looks = [];

    public Transform[] Lids = [];

    public string LandSound = "", OpenSound = "";

    float fellAt = float.MaxValue, openedAt = float.MaxValue;
    int look;
    bool hasLanded;

    public void Fall(int newLook)
    {
        look = Math.Clamp(newLook, 0, Looks.Length - 1);
        (fellAt, openedAt, hasLanded) = (Time.Now, float.MaxValue, false);
        for (var i = 0; i < Looks.Length; i++)
            Looks[i].SetActive(i == look);
        Object.SetActive(true);
        FrameStep();
    }

    public void Open()
    {
        openedAt = Time.Now;
        Sound(OpenSound);
    }

    public void Remove() => Object.SetActive(false);

    protected override void FrameStep()
    {
        float age = Time.Now - fellAt, open = Time.Now - openedAt, landed = age - FallTime;
        if (landed >= 0 && !hasLanded)
        {
            hasLanded = true;
            Sound(LandSound);
        }
        if (open > LeaveAfter + LeaveTime)
        {
            Remove();
            return;
        }
        var away = Max(0, open - LeaveAfter) / LeaveTime;
        var high = landed < 0 ? Height * (1 - age / FallTime * (age / FallTime)) : 0;
        Transform.LocalPosition = new(0, high - 900 * away * away, Transform.LocalPosition.Z);
        var dent = landed < 0 ? -0.12f : 0.3f * Exp(-9 * landed) * Cos(17 * landed);
        var eager = landed < 0 || open >= 0 ? 0 : Min(landed / Patience, 1);
        Transform.LocalScale = new(1 + dent * 0.5f, 1 - dent + 0.05f * eager * Abs(Sin(age * 17)), 1);
        Transform.LocalEuler = new(0, 0, 6 * eager * eager * Sin(age * 41));
        var closed = open < 0 ? 1 : Exp(-8 * open) * Cos(12 * open);
        // The lid jumps a little before it gives way.
        Lids[look].LocalEuler = new(-112 * (1 - closed) - 9 * eager * eager * Abs(Sin(age * 23)), 0, 0);
    }

    static void Sound(string path)
    {
        if (path != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(path, 1, 1);
    }
}
