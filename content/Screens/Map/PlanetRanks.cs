/*
 * Builds the card on which the player picks one of five ranks for a planet's stage. Add makes the
 * list component, fills the card from top to bottom and creates the cells with Cell; each cell
 * knows its list and receives its own taps. Honeys is shared with the result card on the map, so
 * its order ties pictures and counts together in both places.
 */
namespace Vantoria.Content.Screens.Map;

/// <summary>The ranks of a planet's stage, with the honey of each and its bonuses.</summary>
internal static class PlanetRanks
{
    const int Ranks = 5;

    /// <summary>Light, amber and dark, in the order in which a planet names them.</summary>
    public static readonly string[] Honeys = ["ic_honey", "ic_honey_amber", "ic_honey_dark"];

    /// <summary>
    /// The pitch is 5 more than the width of a cell, which is the gap between neighbours. Five
    /// cells take 4 * 101 + 96 = 500.
    /// </summary>
    const float CellWidth = 96, CellHeight = 138, Pitch = 101;

    public static QorFrontierRankList Add(SceneObject o, QorStageSelectManager map) =>
        o.Child("PlanetRanks").At(0, 0, -1000).With<QorFrontierRankList>(list =>
        {
            list.sManager = map;
            list.Object.Card(Kit.CardWidth, "", card =>
            {
                list.StageName = card.Heading;
                var row = card.Strip("Ranks", CellHeight);
                // Ranks count from 1 but the array from 0, so rank 1 is at index 0.
                list.frontierLevelBase = [.. Enumerable.Range(1, Ranks).Select(rank => Cell(row, list, rank))];
                card.Text("Stronger", ("Higher ranks: stronger foes, more honey", "ランクが上がるほど、敵は強く、蜜は多い"), size: 22, ink: Ink.Soft);
                list.bonusChallengeNumText = card.Text("Left", "", size: 22);
                list.Caption = card.Text("Caption", ("More honey for", "蜜が増える条件"), size: 22, ink: Ink.Soft);
                list.bonusText = card.Message("Terms", "", 6, 20);
            });
            list.Object.OpeningShield(-100);
        });

    /// <summary>
    /// The middle rank, 3, stands at 0, rank 1 at -202 and rank 5 at 202. The 3 belongs to five
    /// ranks and has to change along with Ranks.
    /// </summary>
    static QorFrontierLevelBase Cell(SceneObject row, QorFrontierRankList list, int rank) =>
        row.Child("FrontierLevelBase" + rank).At((rank - 3) * Pitch, 0).With<QorFrontierLevelBase>(cell =>
        {
            var o = cell.Object;
            cell.FrontierRankList = list;
            o.Touch(CellWidth, CellHeight, cell, nameof(cell.TapFrontierLevelBase));
            o.Box("btn_ok", 0, 0, CellWidth, CellHeight, 0, "Base");
            o.Text("Rank", rank.ToString(), 0, 42, 40, Ink.White);
            // Some stages give a little of each.
            cell.Honeys = [.. Honeys.Select((honey, i) => o.Pic(honey, 0, -4, 44, 44, 2 + i).Object)];
            cell.SweetsNum = o.Text("Honey", "", 0, -44, 26, Ink.Number, 80);
            // A half-clear veil over the whole cell at depth 4. Badge and tick have depth 5 and
            // stay bright above it.
            cell.BG_Mask = o.Child("Closed", closed => closed.Box("btn_quiet", 0, 0, CellWidth, CellHeight, 4).Color = new(.55f, .5f, .6f, .72f));
            // Sticks out 6 to the right and 5 above the cell. The tick below takes nearly the same
            // corner, so the two would overlap if both were shown.
            cell.NewIcon = o.Box("badge", 40, 60, 28, 28, 5, "New").Object;
            cell.ClearIcon = o.Pic("check", 34, 54, 32, 32, 5, "Done").Object;
            cell.Opening = o.Grows(new(.6f, .6f, 1), Vector3.One, .4f, TweenMethod.BounceIn);
            o.With<ButtonScale>();
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        });
}
