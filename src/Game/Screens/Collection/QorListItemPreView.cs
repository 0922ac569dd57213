namespace Vantoria.Game.Screens.Collection;

/// <summary>One thing of the book: a weapon in the hands of who carries it, a dress on the warden, all others by themselves.</summary>
public class QorListItemPreView : PocketSheet
{
    const int OwnedText = 2095603, MissingText = 2095604;

    public void SettingItemPreview(QorCollectionObjectInfo thing)
    {
        var (id, owned) = (thing.dataId, thing.dataObject);
        Book.Figure.TryOn(id);
        Skill.Offer(ShownSkill.Of(id, own: true));
        // Owned items show where they were found, missing items where they can be found.
        Info.Show(id, owned, owned == null ? [Text(MissingText), .. ThingFacts.Origin(id)] : owned.itemNum > 1 ? [Text(OwnedText, owned.itemNum)] : []);
        if (owned == null)
            Info.Darken();
        Open();
    }
}
