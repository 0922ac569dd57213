using static System.MathF;

namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>The middle of a reveal: a rosette of felt with a light, and the item that jumps out of it or out of a box.</summary>
public class RevealStage : Component
{
    /// <summary>So much the rosette gives at the knock of a star.</summary>
    const float Dent = 0.045f;

    /// <summary>Seconds until the light before an arrival is at its brightest.</summary>
    const float Gathering = 1.2f;

    /// <summary>Seconds in which a tool is swung.</summary>
    const float SwingTime = 0.7f;

    const int RanksOfRosette = 2;

    public Sprite Rosette, Rays, Shine;

    /// <summary>Pictures of the rosette, from plain to precious, each for so many ranks.</summary>
    public string[] Rosettes = [];

    public RevealStars Stars;

    /// <summary>The jumping item. Its model is loaded while the headline comes in; until then its icon is shown.</summary>
    public Transform Body;

    public ThingToy Toy;
    public Sprite Icon;

    /// <summary>Where a figure has its feet; all others are put into the middle.</summary>
    public float Floor = -125;

    public TreasureBox Box;

    /// <summary>Scraps of felt at its arrival, and from the top of the screen for rare items.</summary>
    public ParticleSystem Burst, Rain;

    Vector3 sun, rays, shine;
    float openedAt, arrivedAt, rejoicedAt, struckAt;
    bool comesOutOfBox, hops;

    /// <param name="box">The look of the box that it lies in; below 0 there is none.</param>
    public void Open(int item, int icon, int rank, int box = -1)
    {
        (openedAt, arrivedAt, rejoicedAt, struckAt) = (Time.Now, float.MaxValue, float.MaxValue, float.MaxValue);
        Rosette.SpriteName = Rosettes[Math.Clamp(rank / RanksOfRosette, 0, Rosettes.Length - 1)];
        QorIconManager2.Instance.Alive()?.ApplyIcon(Icon, icon);
        Icon.Enabled = false;
        // Invisibly small but active, because inactive objects load nothing.
        Body.LocalScale = new(0.001f);
        // Nothing of the last one is seen while the next is on its way.
        Toy.Remove();
        Toy.Show(item);
        comesOutOfBox = box >= 0;
        if (comesOutOfBox)
            Box.Fall(box);
        else
            Box.Remove();
        FrameStep();
    }

    public void Arrive()
    {
        if (arrivedAt <= Time.Now)
            return;
        arrivedAt = Time.Now;
        Burst.Play();
        if (comesOutOfBox)
            Box.Open();
    }

    /// <summary>Something hits the thing, and it gives.</summary>
    public void Strike() => struckAt = Time.Now;

    /// <summary>Its best gesture: figures cheer, tools are swung, everything else hops.</summary>
    public void Rejoice(bool isRare)
    {
        if (rejoicedAt <= Time.Now)
            return;
        rejoicedAt = Time.Now;
        hops = !Toy.Rejoice();
        if (isRare)
            Rain.Play();
    }

    protected override void CreationStep() =>
        (sun, rays, shine) = (Rosette.Transform.LocalScale, Rays.Transform.LocalScale, Shine.Transform.LocalScale);

    protected override void FrameStep()
    {
        float here = Time.Now - arrivedAt, joy = Time.Now - rejoicedAt, turn = Time.Now - openedAt;
        var grown = here < 0 ? 0 : 1 - Exp(-9 * here) * Cos(12 * here);
        if (here >= 0)
            grown += Dent * Exp(-14 * (Time.Now - Stars.LastKnock));
        if (joy >= 0)
            grown += 0.12f * Exp(-5 * joy) * Cos(15 * joy);
        Show(Rosette, sun * grown, turn * 7);
        // Light gathers before anything is there.
        var waiting = here < 0 ? 0.45f * Min(turn / Gathering, 1) : 0;
        Show(Rays, rays * Max(grown, waiting), turn * -11);
        Show(Shine, shine * grown, 0);
        Rays.Alpha = here < 0 ? waiting : joy < 0 ? 0.45f : 0.45f + 0.4f * Exp(-0.7f * joy);
        if (here >= 0)
            MoveBody(here, joy);
    }

    static void Show(Sprite sheet, Vector3 size, float turn)
    {
        sheet.Enabled = size.X > 1;
        (sheet.Transform.LocalScale, sheet.Transform.LocalEuler) = (size, new(0, 0, turn));
    }

    void MoveBody(float here, float joy)
    {
        Icon.Enabled = !Toy.IsThere;
        var floor = Toy.IsThere && Toy.IsFigure ? Floor : 0;
        // It stretches on its way out, and gives where it lands.
        var land = Exp(-7 * here) * Cos(14 * here);
        var hop = joy < 0 || !hops ? 0 : Abs(Sin(joy * 8)) * Exp(-1.6f * joy);
        var rise = comesOutOfBox ? -120 * Exp(-8 * here) : 0;
        Body.LocalPosition = new(0, floor + rise + 80 * hop, Body.LocalPosition.Z);
        var struck = Time.Now - struckAt;
        var dent = struck < 0 ? 0 : Exp(-11 * struck) * Cos(22 * struck);
        var tall = 0.1f * (Exp(-6 * here) * Sin(20 * here) + hop) - 0.3f * dent;
        Body.LocalScale = new(1 - land - tall * 0.5f, 1 - land * 0.8f + tall, 1 - land);
        var swing = joy < 0 || !Toy.IsTool ? 0 : joy < SwingTime ? -75 * Sin(joy / SwingTime * Tau) : 0;
        Body.LocalEuler = new(0, Toy.IsFigure ? 0 : 18 * Sin(here * 1.4f), swing);
    }
}
