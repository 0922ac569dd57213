namespace Vantoria.Game.Ui;

/// <summary>A skill to preview: the job that shows it, and its level.</summary>
/// <param name="IsMember">A companion, and not the player in his trade.</param>
internal readonly record struct ShownSkill(int Job, int Level, bool IsMember, int Weapon)
{
    /// <summary>Level at which a skill is shown that the player has not learned; heroes have only one.</summary>
    const int Usual = 5, OfHeroes = 1;

    /// <summary>Skill of a companion, or of the bearer of a weapon; null for all other items.</summary>
    /// <param name="own">At the skill level of the player's own companion.</param>
    public static ShownSkill? Of(int item, bool own)
    {
        var isWeapon = User.GetItemCategory(item) != (int)ItemCategory.CHARA;
        var (job, weapon) = isWeapon ? (ThingFacts.CarrierOf(item), item) : (item, Rules.GetNPCDefaultWeapon(item, 1));
        if (job <= 0)
            return null;
        var isMember = !isWeapon || Run.CharacterIDList.Contains(job);
        return new(job, own ? OwnLevel(job, isMember) : Rules.IsSSSHeroJobID(job) ? OfHeroes : Usual, isMember, weapon);
    }

    static int OwnLevel(int job, bool isMember) =>
        Math.Max(!isMember ? User.GetSkillLevel(job - 1) : User.GetItemInfo(job) == null ? 1 : Rules.GetNPCSkillLevel(job), 1);
}
