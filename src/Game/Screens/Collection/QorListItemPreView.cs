namespace Vantoria.Game.Screens.Collection;

/// <summary>Details of one item: a weapon is shown in its owner's hands, a dress on the princess, others alone.</summary>
public class QorListItemPreView : PocketSheet
{
    const int OwnedText = 2095603, MissingText = 2095604;

    public void SettingItemPreview(QorCollectionObjectInfo thing)
    {
        var (id, owned) = (thing.dataId, thing.dataObject);
        Book.Figure.TryOn(id);
        Skill.Offer(ShownSkill.Of(id, own: true));
        // Owned items show where they were found, missing items where they can be found.
        Info.Show(id, owned, owned == null ? [Text(MissingText), .. ThingFacts.Origin(id)]
            : [owned.itemNum != 1 ? Text(OwnedText, owned.itemNum) : "", .. ThingFacts.PetInWords(id, owned.itemLevel)]);
        if (owned == null)
            Info.Darken();
        Open();
    }
}
