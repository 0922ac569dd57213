/*
 * Checks how a pet depends on its master: how it follows him over walls, gaps and cliffs, appears
 * and leaves with him, and keeps its one special skill over an interruption. The walking tests
 * build a stage of boxes along the z axis, move the master and let the simulation run until the
 * pet should have settled. They then compare its place with a spot 2 from the master. The Pet
 * helpers link the master before they call Init.
 */
using static Vantoria.Game.Battle.Units.Princess.QorPetBattleController;

namespace Vantoria.Game.Tests.Battle.Units;

public class PetTests
{
    [Fact]
    public void The_special_skill_of_a_pet_is_due_once_also_over_an_interruption()
    {
        using var run = new UnitRun();
        var pet = run.Unit<QorFirstTimeOnlySkillPetBattleController>(UnitType.Player);
        (pet.isFastTimeOnlySkill, pet.firstTimeOnlySkillNames) = (true, ["Greeting"]);

        // There is none for the second level.
        pet.GoFirstTimeOnlySkill(1);
        // Asking for a level without a name plays nothing and must not use up the one chance;
        // level 0 has one and does.
        Assert.True(Stored(pet));
        pet.GoFirstTimeOnlySkill(0);
        Assert.False(Stored(pet));

        bool Stored(QorFirstTimeOnlySkillPetBattleController before)
        {
            before.Resume("pet_");
            var after = run.Unit<QorFirstTimeOnlySkillPetBattleController>(UnitType.Player);
            // The new pet begins with the opposite value, so a flag that was not stored or not
            // read back is noticed.
            after.isFastTimeOnlySkill = !before.isFastTimeOnlySkill;
            after.Recovery("pet_");
            return after.isFastTimeOnlySkill;
        }
    }

    [Theory]
    [InlineData(MoveType.Flow, "")]
    [InlineData(MoveType.Ground, "")]
    [InlineData(MoveType.Ground, "wall")]
    [InlineData(MoveType.Ground, "hole")]
    [InlineData(MoveType.Ground, "cliff")]
    public void A_pet_gets_to_its_master_whatever_lies_between_them(MoveType way, string between)
    {
        using var run = new FieldRun();
        if (between == "wall")
            run.Box("Wall", 1, 10, 2, 2);
        if (between is "hole" or "cliff")
        {
            // The floor ends at z 5 and goes on behind a gap, as high or lower.
            Objects.Find("Floor")!.Transform.Position = new(0, -1, -95);
            run.Box("Beyond", between == "hole" ? -1 : -5, 60, 2, 100);
        }
        // A kinematic body keeps the master where the test puts him, so only the pet has to find
        // its way.
        var master = run.Unit<QorPlayerBattleController2>(unit => unit.myRigidbody!.IsKinematic = true);
        var pet = Pet(run, master, way);
        run.Run.Frames(5);

        master.Transform.Position = new(0, between == "cliff" ? -3.3f : 0.7f, 25);
        run.Run.Until(pet.IsArrived, 12);
        // Another second shows that the pet stays there and was not just passing by.
        run.Run.Seconds(1);
        Assert.Equal(23, pet.Transform.Position.Z, 0.5f);
        // A floating pet keeps 1 above its master at 0.7; a walking one stands 0.5 above its
        // ground, which beyond the cliff lies at -4.
        Assert.Equal(way == MoveType.Flow ? 1.7f : between == "cliff" ? -3.5f : 0.5f, pet.Transform.Position.Y, 0.4f);
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void A_pet_whose_master_leans_on_the_wall_stays_on_the_ground_before_him()
    {
        using var run = new FieldRun();
        // The wall's front is at z 12, so the master at 11.3 has no room for the pet behind him.
        run.Box("Wall", 6, 14, 12, 4);
        run.Battle.Field.Stage = run.Run.Make<QorStage2>(stage => stage.cameraScreenObject = new("Screen"));
        // The screen's box is 24 deep around the origin and ends at z 12 as well, where the wall
        // begins.
        run.Battle.Field.Stage.cameraScreenObject!.With<BoxCollider>(box => (box.IsTrigger, box.Size) = (true, new(1, 20, 24)));
        var master = run.Unit<QorPlayerBattleController2>(unit => unit.myRigidbody!.IsKinematic = true);
        var pet = Pet(run, master, MoveType.Ground);
        run.Run.Frames(5);

        master.Transform.Position = new(0, 0.7f, 11.3f);
        // He looks away from the wall, which puts the pet's place at 11.3 - 2 = 9.3.
        master.SetDir(-Vector3.UnitZ);
        run.Run.Seconds(8);

        Assert.Equal((9.3f, 0.5f), (pet.Transform.Position.Z, pet.Transform.Position.Y),
            (a, b) => MathF.Abs(a.Item1 - b.Item1) < .5f && MathF.Abs(a.Item2 - b.Item2) < .5f);
    }

    /// <summary>
    /// The crate reaches from z 9 to 11, so both places lie 0.3 outside an edge.
    /// </summary>
    [Theory]
    [InlineData(11.3f)]
    [InlineData(8.7f)]
    public void A_pet_beside_the_edge_of_a_crate_falls_to_the_ground(float place)
    {
        using var run = new FieldRun();
        run.Box("Crate", 1, 10, 2, 2);
        var master = run.Unit<QorPlayerBattleController2>(unit => unit.myRigidbody!.IsKinematic = true);
        // The master is 2 further on, so the pet is already where it belongs and has no reason to
        // walk off the edge.
        master.Transform.Position = new(0, 0.7f, place + 2);
        var pet = Pet(run, master, MoveType.Ground);
        // It begins just above the crate's top at 2 and must not stay hanging on its edge.
        pet.Transform.Position = new(0, 2.2f, place);

        run.Run.Seconds(2);
        Assert.Equal(0.5f, pet.Transform.Position.Y, 0.1f);
        Assert.Equal(place, pet.Transform.Position.Z, 0.4f);
    }

    [Fact]
    public void A_pet_goes_and_comes_with_its_master()
    {
        using var run = new FieldRun();
        var master = run.Unit<QorPlayerBattleController2>();
        var pet = Pet(run, master, MoveType.Flow);
        Assert.Same(pet, master.GetMyPet());

        master.SetNowMode(CharaMode.Dead);
        Assert.Equal(CharaMode.Dead, pet.nowMode);
        master.SetNowMode(CharaMode.Standby);
        Assert.Equal(CharaMode.Standby, pet.nowMode);

        var other = run.Unit<QorPlayerBattleController2>();
        pet.ChangeMyMaster(other);
        // Changing the master clears the link of the old one too, so no two masters share a pet.
        Assert.Equal((null, pet), (master.GetMyPet(), other.GetMyPet()));
    }

    [Fact]
    public void Nothing_wobbles_where_a_pet_has_gone()
    {
        using var run = new FieldRun();
        var master = run.Unit<QorPlayerBattleController2>();
        var pet = Pet<QorNicolaPetBattleController>(run, master, MoveType.Flow);
        pet.mySkillManager = pet.Object.With<QorSkillManager2>();
        pet.PuruPuruEffectNode = new("Bubbles");
        // The last step returns to Standby to show that the bubbles are only hidden and come back
        // with the pet.
        foreach (var (mode, isSeen) in ((CharaMode, bool)[])[(CharaMode.Standby, true), (CharaMode.Dead, false), (CharaMode.Standby, true)])
        {
            master.SetNowMode(mode);
            run.Run.Frames(2);
            Assert.Equal(isSeen, pet.PuruPuruEffectNode.Active);
        }
    }

    static QorPetBattleController Pet(FieldRun run, QorPlayerBattleController2 master, MoveType way) => Pet<QorPetBattleController>(run, master, way);

    static T Pet<T>(FieldRun run, QorPlayerBattleController2 master, MoveType way) where T : QorPetBattleController
    {
        var pet = run.Run.Make<T>(pet => pet.moveType = way);
        // The way of moving is set while the pet is being made; type and master follow before
        // Init, so Init already finds them.
        pet.myUnitType = UnitType.Pet;
        pet.ChangeMyMaster(master);
        pet.Init();
        return pet;
    }
}
