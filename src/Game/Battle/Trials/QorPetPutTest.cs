/*
 * Loads a pet, enters it as a pet unit and then waits for a master to follow. PutAvatar sets bc
 * before that wait, so GetBC can already give a pet that has no master.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Puts a pet into a test scene, beside the first player's unit that comes there.</summary>
public class QorPetPutTest : PutTest
{
    /// <summary>The pet's.</summary>
    public string enemyAssetPath = "";

    public float petScale = 1;

    QorPetBattleController? bc;

    public QorPetBattleController? GetBC() => bc;

    protected override bool CanPut => enemyAssetPath != "";

    protected override IEnumerator PutAvatar()
    {
        yield return StartRoutine(Load(enemyAssetPath, "ペット読み込み失敗!->"));
        if (ava.Alive()?.GetBattleController() is not QorPetBattleController pet)
            yield break;
        bc = pet;
        SetScale(pet, petScale);
        Enter(pet, UnitType.Pet);
        pet.SetDisplay(true, false);
        ava!.Transform.Parent = Transform;

        // The player's unit may come later than the pet, so each pass looks again below this
        // object's parent, and yields when it finds none.
        while (pet.masterBattleController == null)
        {
            if (Transform.Parent.Alive()?.Object.GetBelow<QorPlayerBattleController2>() is { } master)
            {
                pet.ChangeMyMaster(master);
                pet.Init();
                yield break;
            }
            yield return null;
        }
    }
}
