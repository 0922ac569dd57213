/*
 * Fills one slot of the list: a null thing hides the slot, otherwise exactly one of secret cover,
 * face and item icon is switched on and the caption is set.
 */
namespace Vantoria.Game.Screens.WorldMap;

/// <summary>One item, trade or companion in the list of recommendations. Missing ones are dark.</summary>
public class AdvisedThing : Component
{
    static readonly Color lacking = new(0.2f, 0.2f, 0.2f, 1);

    public IconPlace Icon;
    public QorBattleRouletteIcon Face;
    public Label Caption;

    /// <summary>Shown instead of items that are still secret.</summary>
    public SceneObject Secret;

    internal void Show(QorEquipRecommendController.EquipRecommendItem? thing)
    {
        Object.SetActive(thing != null);
        if (thing == null)
            return;
        // Being usable outweighs Hideflg: a flagged thing that is usable appears with its ordinary
        // picture in white, and only a flagged one that isn't usable gets the cover.
        var isSecret = thing.Hideflg && !thing.IsUsable;
        var isPerson = thing.IsChara || thing.IsNpc;
        var colour = thing.IsUsable ? Color.White : lacking;
        Secret.SetActive(isSecret);
        Face.Object.SetActive(isPerson && !isSecret);
        Icon.Object.SetActive(!isPerson && !isSecret);
        if (Face.Object.Active)
        {
            Face.SetIconJob(thing.ItemID, thing.IsNpc);
            Face.iconSprite.Alive()?.Color = colour;
        }
        else if (Icon.Object.Active)
        {
            Icon.Show(thing.ItemID);
            Icon.Icon.Alive()?.SetColor(colour);
        }
        // Runs for secret things too. Only IsChara leads to the job text, so an NPC is named like
        // an item.
        Caption.Text = thing.IsChara ? Rules.GetJobCategoryText(thing.ItemID) : Tables.GetItemNameFromID(thing.ItemID);
    }
}
