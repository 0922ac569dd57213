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
        Assert.True(Stored(pet));
        pet.GoFirstTimeOnlySkill(0);
        Assert.False(Stored(pet));

        bool Stored(QorFirstTimeOnlySkillPetBattleController before)
        {
            before.Resume("pet_");
            var after = run.Unit<QorFirstTimeOnlySkillPetBattleController>(UnitType.Player);
            after.isFastTimeOnlySkill = !before.isFastTimeOnlySkill;
            after.Recovery("pet_");
            return after.isFastTimeOnlySkill;
        }
    }
}
