namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>The worn item, above the list of equipment.</summary>
public class WornThing : Component
{
    /// <summary>Tells what may hang here while nothing does.</summary>
    public int FreeText = 2095804;

    /// <summary>The card tells the skill of the trade in another place.</summary>
    public bool IsBesideSkill;

    /// <summary>What hangs here only adorns the princess.</summary>
    public bool IsForShow;

    public IconPlace Icon;
    public Label ItemName;
    public QorMixedCheckItemParam Param;

    /// <summary>Shown instead of an icon when the slot is empty.</summary>
    public Sprite NonAccseIcon;

    float nameHeight;

    protected override void CreationStep() => nameHeight = ItemName.Transform.LocalPosition.Y;

    internal void Show(int item) => Show(item, User.GetItemInfo(item));

    /// <param name="thing">The item with the levels of its wearer.</param>
    protected void Show(int item, QorInventoryInfo? thing)
    {
        NonAccseIcon.Enabled = item <= 0;
        // Without lines below it the name moves to the middle.
        ItemName.Transform.LocalPosition = ItemName.Transform.LocalPosition with { Y = item <= 0 ? Icon.Transform.LocalPosition.Y : nameHeight };
        if (item <= 0)
        {
            Icon.Clear();
            ItemName.Text = Tables.GetText(FreeText);
            Param.Show(0, []);
            return;
        }
        Icon.Show(item, thing);
        ItemName.Text = Tables.GetItemNameFromID(item);
        var facts = IsForShow ? ThingFacts.ForShow : ThingFacts.Of(item, thing);
        Param.Show(item, IsBesideSkill ? facts.Except([ThingFacts.SkillWith(item)]) : facts);
    }
}
