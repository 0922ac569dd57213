using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>
/// How hard a party can strike at most. Only the game sees the blows of a battle, and in a contest players compare them: what one of them reports has to
/// be possible. Which of all effects a party can have at once is not known here, so an ordinary one never comes near.
/// </summary>
internal sealed class Reach(World world, Status status)
{
    /// <summary>
    /// Companions with all their copies and a weapon made for them are up to three times as strong as a player by his levels alone, and stronger at the
    /// beginning.
    /// </summary>
    const int OfCompanions = 5;

    /// <summary>
    /// Times the attack. The heaviest skills come to 14. With every effect at once that helps a party or weakens a foe, 220 were measured, and a critical
    /// blow on a weak point makes three times as much of it: 660.
    /// </summary>
    const int OfBlow = 700;

    /// <param name="stage">Some lend a party with levels of its own.</param>
    public long HeaviestBlow(Player player, Team party, int stage)
    {
        var lent = world["mst_fixed_deck_stage_datas"][stage];
        var level = party.Own.Party.Select(job => player.Things.GetValueOrDefault(job)?.Level ?? 0).Concat(lent.List("chara_{0}_lv"))
            .Append(Math.Max(lent.Int("hero_lv"), lent.Int("help_lv"))).Append(player.Level).Max();
        return OfBlow * (long)Math.Max(Math.Max(party.Own.Attack, party.Helper?.Attack ?? 0), OfCompanions * status.AttackAt(level));
    }
}
