namespace Vantoria.Bench.Models;

/// <summary>A full party with its base motion and a colour that comes and goes.</summary>
sealed class StandingModels() : PackedParty("Frame with 8 dressed models that change their colour", 0.5)
{
    readonly Vector4[] values = new Vector4[8 * 60];

    // A figure blinks now and then.
    public override long GarbageMark => 64;

    public override void Prepare()
    {
        base.Prepare();
        while (Members.Count < 8)
            AddMember();
        foreach (var member in Members)
        {
            member.SetBaseAnimation("idle");
            member.SetColorPingPong("glow", Color.White, new(1, .6f, .6f), 1);
        }
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        for (var i = 0; i < 100; i++)
            values.AsSpan().Fill(new(i));
    }
}
