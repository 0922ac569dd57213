namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>A thing on the belt, with its gauge below it.</summary>
public class BeltPlace : Component
{
    public IconPlace Icon;
    public GrowthGauge Growth;

    internal void Show(HammerThing? thing)
    {
        Object.SetActive(thing != null);
        if (thing != null)
            Icon.Show(thing.Item, User.GetItemLevel(thing.Item));
    }

    internal void ShowGrowth(HammerThing thing, bool isNext)
    {
        float needed = Math.Max(thing.Needed, 1);
        // An item that needs no material is ready from the start.
        Growth.Show(thing.Needed == 0 ? 1 : thing.Had / needed, (thing.Gauge - thing.Had) / needed);
        Icon.Icon.Alive()?.SelectIconSet(isNext);
    }
}
