namespace Vantoria.Bench.Models;

/// <summary>A dressed model goes and comes back, as units and helpers do between battles.</summary>
sealed class ParkedModel() : PackedParty("Model parked and taken out again", 0.2)
{
    readonly bool[] active = new bool[40];

    // The unit's body in the physics, its ears for the finger, the routine of the blinking eyes.
    public override long GarbageMark => 2048;

    public override void Round()
    {
        var avatars = QorAvatarManager.Instance;
        avatars.RecycleAvatar(Members[0]);
        avatars.GetAvatar(Members[0].avatarName, true);
    }

    public override void PlainRound()
    {
        for (var i = 0; i < 100; i++)
            active.AsSpan().Fill(i % 2 == 0);
    }

    public override void TidyUp() => Run.Frames(1);
}
