using System.Collections;

namespace Vantoria.Game.Ui.Rooms;

// What the player looks at is tried on.
public partial class RoomFigure
{
    /// <summary>Pets come with everything that they are, which takes its time.</summary>
    string pet = "";

    /// <summary>Shows a companion or a pet, or lets whoever a thing is for carry or wear it.</summary>
    /// <returns>False for what is on nobody: who stood there stays.</returns>
    internal bool TryOn(int item)
    {
        var category = Tables.GetIntFromLabel("itemdatas", item, "category");
        if (category == (int)ItemCategory.CHARA)
            ShowMember(item, Rules.GetNPCDefaultWeapon(item, 1));
        else if (Rules.WeaponCategoryCheck(category))
            Carry(item);
        else if (Rules.CheckPrincessDressCategory(category))
            ShowPrincess(item, 0);
        else if (Rules.CheckPrinncessAccseCategory(category))
            ShowPrincess(User.GetPrincessItemId(), item);
        else if (Rules.SupporterCategoryCheck(category))
            ShowPet(item);
        else
            return false;
        return true;
    }

    internal void ShowPet(int id)
    {
        if (shown == (Kind.Pet, id, 0))
            return;
        Remove();
        shown = (Kind.Pet, id, 0);
        if (Figures is { } figures)
            StartRoutine(FetchPet(figures, id, pet = figures.CreateAutoAvatarName()));
    }

    void Carry(int weapon)
    {
        var job = User.GetJobFromWeaponID(weapon);
        if (Run.CharacterIDList.Contains(job))
            ShowMember(job, weapon);
        else
            ShowPlayer(job, weapon);
    }

    IEnumerator FetchPet(QorAvatarManager figures, int id, string name)
    {
        yield return figures.StartRoutine(figures.CreatePetEmptyAvatar(Object, name, id, Vector3.Zero, Quaternion.Identity));
        if (pet == name)
            Place(figures.GetAvatar(name, true));
    }
}
