namespace Vantoria.Game.Screens.Collection;

/// <summary>One thing of the book: a weapon in the hands of who carries it, a dress on the warden, all others by themselves.</summary>
public class QorListItemPreView : PocketSheet
{
    const int OwnedText = 2095603, MissingText = 2095604;

    public void SettingItemPreview(QorCollectionObjectInfo thing)
    {
        var (id, owned) = (thing.dataId, thing.dataObject);
        OfferSkill(0);
        TryOn(id, Tables.GetIntFromLabel("itemdatas", id, "category"));
        Open(id, owned?.itemLevel ?? 0, Tables.GetItemNameFromID(id), ThingFacts.KindOf(id),
            [.. ThingFacts.Of(id, owned), owned == null ? Text(MissingText) : owned.itemNum > 1 ? Text(OwnedText, owned.itemNum) : ""]);
        if (owned == null)
            Darken();
    }

    void TryOn(int id, int category)
    {
        if (Rules.WeaponCategoryCheck(category))
            Carry(id);
        else if (Rules.CheckPrincessDressCategory(category))
            Book.Figure.ShowPrincess(id, 0);
        else if (Rules.CheckPrinncessAccseCategory(category))
            Book.Figure.ShowPrincess(User.GetPrincessItemId(), id);
    }

    /// <summary>Whoever can carry the weapon takes it.</summary>
    void Carry(int weapon)
    {
        var job = User.GetJobFromWeaponID(weapon);
        var isMember = Run.CharacterIDList.Contains(job);
        if (isMember)
            Book.Figure.ShowMember(job, weapon);
        else
            Book.Figure.ShowPlayer(job, weapon);
        var level = isMember ? User.GetItemInfo(job) == null ? 1 : Rules.GetNPCSkillLevel(job) : User.GetSkillLevel(job - 1);
        OfferSkill(job, Math.Max(level, 1), isMember, weapon);
    }
}
