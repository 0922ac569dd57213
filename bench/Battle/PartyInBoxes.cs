/*
 * Times a frame of six fighters in box form. Prepare puts the packed world in place first, then
 * makes the managers, dresses the party and switches its units to Set. After 30 more frames it
 * throws unless all members are in box form. Round just runs a frame.
 */
using Vantoria.Content.Preview;

namespace Vantoria.Bench.Battle;

/// <summary>Units that wait for their turn in box form, at their marks in the line.</summary>
sealed class PartyInBoxes() : RunBenchmark("Frame with a party of six who hover in their box form", 0.3)
{
    static readonly string[] guests = ["Lilac", "Poppy", "Saffron", "Prompt", "Trapdoor", "Curtsey"];

    readonly Vector4[] values = new Vector4[12 * 60];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        BattleGround.PutBesideProgram(PackedWorld.Folder);
        base.Prepare();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorObjectPoolManager>();
        Run.Make<QorDynamicStatusManager>();
        // Only the units are measured.
        var battle = Run.Make<QorBattleManager>(Vantoria.Content.Managers.Shots.Fill);
        (battle.Enabled, battle.battleState) = (false, QorBattleManager.BattleState.Battle);
        var party = new Party(PackedWorld.Folder);
        // The fighters stand two units apart, from z 0 to z 10.
        for (var i = 0; i < guests.Length; i++)
            party.AddFighter(guests[i], new(0, 2, 2 * i));
        // The loop below uses each member's controller without a null check, so it has to come
        // after this wait.
        party.WaitUntilDressed();
        Run.Frames(2);
        foreach (var member in party.Members)
        {
            var unit = member.GetBattleController()!;
            unit.SetNowMode(CharaMode.Set);
            // Gravity would pull a hovering unit down from its height of 2 during the frames
            // below.
            unit.GetRigidbody()!.UseGravity = false;
        }
        Run.Frames(30);
        if (!party.Members.TrueForAll(member => member.GetBattleController() is QorVadiroPlayerBattleController { IsSoulGem: true }))
            throw new InvalidOperationException("A member of the party has no box");
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        for (var i = 0; i < 30; i++)
            values.AsSpan().Fill(new(i));
    }
}
