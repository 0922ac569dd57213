/*
 * Fills a row with face, name, level and trait icons, through ShowPlayer for the player or
 * ShowMember for a companion. Both end in Write and ShowTraits, where 0 means nothing to show:
 * level 0 blanks its label and job 0 leaves the traits empty. Trait icons are recycled before new
 * ones are made and when the row is disabled, so a row can be refilled at will.
 */
namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A member of a party, and his traits.</summary>
public class FormationRow : Component
{
    /// <summary>Face of a companion.</summary>
    public MemberPlace? Face;

    /// <summary>Face of the player.</summary>
    public QorBattleRouletteIcon? PlayerFace;

    public Label Who, Level;
    public QorCharacteristicInfo Traits;

    internal void ShowPlayer(int weapon)
    {
        // Without a weapon the job is 0, so the attribute is -1 and level and traits stay empty;
        // only the name remains.
        var job = weapon > 0 ? User.GetJobFromWeaponID(weapon) : 0;
        PlayerFace.Alive()?.SetIconJob(job, false);
        PlayerFace.Alive()?.SetAttribute(job > 0 && Rules.CheckOpenRank6() ? Rules.GetCharaAttributeID(job) : -1);
        Write(User.getUserName(), weapon > 0 ? User.GetLevel() : 0);
        ShowTraits(job, weapon, isPlayer: true);
    }

    /// <param name="member">0 for a place that is free.</param>
    internal void ShowMember(int member)
    {
        Face.Alive()?.Show(member);
        // A companion without an item entry counts as level 1. A free place gets 1 here too, but
        // Write receives 0 for it.
        var level = User.GetItemInfo(member)?.itemLevel ?? 1;
        Write(member > 0 ? Tables.GetItemNameFromID(member) : "", member > 0 ? level : 0);
        ShowTraits(member, Rules.GetNPCWeapon(member, level), isPlayer: false);
    }

    protected override void DisableStep() => Traits.RecycleCharacteristicIcon();

    void Write(string who, int level) => (Who.Text, Level.Text) = (who, level > 0 ? "Lv " + level : "");

    void ShowTraits(int job, int weapon, bool isPlayer)
    {
        Traits.RecycleCharacteristicIcon();
        if (job > 0)
            Traits.CreateCharacteristicInfo(job, weapon, QorCharacteristicInfo.LIST_TYPE.TwoRows, isPlayer, state: true,
                isFriend: false, isRanking: false);
    }
}
