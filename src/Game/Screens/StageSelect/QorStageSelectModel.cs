/*
 * Creates, reuses and removes the figures of the party's pet and of the companion on a search.
 * Each has a remembered id: if it is unchanged, the present figure is only woken, otherwise the
 * old one is destroyed before the new one loads. Loading runs as a routine, so the figure is
 * fetched by name and checked only after the wait. The search figure also needs a destination on
 * this map and the controller that makes it walk.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Puts the party on the map: also the pet, and the companion that is away searching.</summary>
public partial class QorStageSelectModel : MapParty
{
    /// <summary>The only companion that would hide its search.</summary>
    const int LargeSearcher = 2501004;

    /// <summary>Position of the pet from the stage, and its rotation.</summary>
    static readonly Vector3 petPlace = new(-40, 55, -250), petTurn = new(12, 157, 0);

    /// <summary>Pets of the present figures; 0 for none.</summary>
    int OldSupporterID, OldSearchSupporterID;

    /// <summary>
    /// The cast requires the map of this party to be a QorStageSelectManager; another type throws.
    /// </summary>
    QorStageSelectManager sManager => (QorStageSelectManager)Map;

    /// <summary>The party comes back from the land of a planet.</summary>
    internal void ReturnToIsles()
    {
        UpdateModel();
        if (sManager.Pet.Alive() is { } pet)
            PutOnMap(pet);
        // Comes last, so that the renewed party and its pet are on the map when their places are
        // set.
        SetStartStagePotition();
    }

    /// <summary>The party's pet. While it searches, it is seen there, unless there is another of its kind.</summary>
    static int PetBesideParty => User.GetSupporterItemId() is var pet && QorDisappearSupporterUtl.IsAway(pet) ? 0 : pet;

    public IEnumerator CreatePetAvatar()
    {
        var supporter = PetBesideParty;
        // An unchanged pet only needs waking, since EndSceneMoveFunc switches it off. No pet
        // before and none now also ends here.
        if (supporter == OldSupporterID)
        {
            sManager.Pet.Alive()?.Object.SetActive(true);
            yield break;
        }
        DestoryPetAvata();
        // The id is noted before the loading, so another call for the same pet meanwhile doesn't
        // load it twice. The old figure had to go first, as both use the name "pet".
        OldSupporterID = supporter;
        if (supporter <= 0)
            yield break;
        yield return Figures.StartRoutine(Figures.CreatePetEmptyAvatar(Object, "pet", supporter, Vector3.Zero, Quaternion.Identity));
        sManager.Pet = Figures.GetAvatar("pet", true);
        if (sManager.Pet.Alive() is not { } pet)
            yield break;
        PutOnMap(pet);
        pet.SetScale(80 * PartySize, 80 * PartySize, 0.7f * PartySize);
        // A pet that asks for it gets its own angles on the map, any other the common petTurn.
        if (pet.GetBattleController() is QorPetBattleController { adjustRotateAtWorldMap: true } own)
            pet.Transform.LocalEuler = new(own.adjustAngle_x, own.adjustAngle_y, own.adjustAngle_z);
        else
            Rules.RotateObject(pet.Object, petTurn);
    }

    public void DestoryPetAvata()
    {
        if (sManager.Pet != null)
            Figures.DestroyAvatar("pet");
        sManager.Pet = null;
    }

    public IEnumerator CreateSearchPetAvatar()
    {
        // A token of -1 counts as no search, whatever companion the search data still names.
        var supporter = Run.SearchToken == -1 ? 0 : Run.SSD.SupporterID;
        if (supporter >= 1 && supporter == OldSearchSupporterID)
        {
            if (sManager.SearchPet.Alive() is { } same)
            {
                same.Object.SetActive(true);
                // The destination may have changed although the companion is the same, so it is
                // placed again.
                SetSearchPosition();
            }
            yield break;
        }
        if (sManager.SearchPet != null)
            DestorySearchPetAvata();
        // Ids below 1 are stored as 0, the mark for no figure.
        OldSearchSupporterID = Math.Max(supporter, 0);
        if (supporter < 1)
            yield break;
        yield return Figures.StartRoutine(Figures.CreatePetEmptyAvatar(Object, "SearchPet", supporter, Vector3.Zero, Quaternion.Identity));
        sManager.SearchPet = Figures.GetAvatar("SearchPet", true);
        if (sManager.SearchPet.Alive() is not { } pet)
            yield break;
        PutOnMap(pet);
        // It can be tapped.
        pet.Object.Layer = (int)Layer.UI2D;
        pet.Object.Add<BoxCollider>();
        // A tap is passed on by method name, so the text must match the method of the search
        // controller.
        var taps = pet.Object.Add<ButtonMessage>();
        (taps.Target, taps.FunctionName) = (sManager.SearchSupporterController.Alive()?.Object, "TapSearchSupporter");
        // The large companion gets 64 instead of 80, four fifths of the usual width and height.
        // The depth is the same for all.
        var size = (supporter == LargeSearcher ? 64 : 80) * PartySize;
        pet.SetScale(size, size, 0.7f * PartySize);
        // Must follow the creation, as it works on sManager.SearchPet. It may remove the new
        // figure again if the map has no such destination.
        SetSearchPosition();
    }

    /// <summary>Lets the searching companion walk at its destination; a map without that place doesn't show it.</summary>
    void SetSearchPosition()
    {
        if (sManager.SearchPet.Alive() is not { } pet)
            return;
        // A pet with another kind of controller gives null here; it is turned by 180 degrees and
        // the walker receives the null.
        var controller = pet.GetBattleController() as QorPetBattleController;
        Rules.RotateObject(pet.Object, controller == null
            ? new(0, 180, 0)
            : new Vector3(controller.IdolAdjustAngle_x, controller.IdolAdjustAngle_y, controller.IdolAdjustAngle_z));
        if (sManager.SearchSupporterController.Alive() is { } walker
            && sManager.StageIconBaseScript.SearchPointDic.TryGetValue(Run.SSD.SearchDestination, out var point))
        {
            // The figure is at its point before the walker receives that point and starts.
            pet.Transform.LocalPosition = point.Transform.LocalPosition;
            walker.SetSearchSupporterData(point, controller);
            walker.TrySearchSupporterController();
        }
        else
        {
            DestorySearchPetAvata();
            sManager.SearchSupporterController.Alive()?.StopSearchSupporterController();
        }
    }

    public void DestorySearchPetAvata()
    {
        if (sManager.SearchPet != null)
            Figures.DestroyAvatar("SearchPet");
        sManager.SearchPet = null;
        // The walking is stopped even if there was no figure to destroy.
        sManager.SearchSupporterController.Alive()?.StopSearchSupproterAction();
    }
}
