using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>
/// Loads a pet, shows it and lets it go, to see that nothing of it stays behind.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorPetTest : Component
{
    const string AvatarName = "petABC";

    /// <summary>Seconds until it comes, and in which it is seen.</summary>
    const float Delay = 15, Shown = 5;

    static readonly Vector3 place = new(0, 1, 5);

    public int petId = 2500000;

    protected override void StartStep() => StartRoutine(petLoad());

    IEnumerator petLoad()
    {
        yield return Wait.Seconds(Delay);
        Log.Write("petLaod() start");
        yield return StartRoutine(Create());
        yield return Show();
    }

    /// <summary>Looks for the pet instead of waiting for its loading.</summary>
    public IEnumerator petLoad2()
    {
        yield return Wait.Seconds(Delay);
        Log.Write("petLaod() start");
        StartRoutine(Create());
        while (!QorAvatarManager.Instance.CheckAvatar(AvatarName))
            yield return null;
        yield return Show();
    }

    /// <summary>Lets it go while it is still being loaded.</summary>
    public IEnumerator petLoad3()
    {
        yield return Wait.Seconds(Delay);
        Log.Write("petLaod() start");
        StartRoutine(Create());
        yield return null;
        LetGo();
    }

    IEnumerator Create() => QorAvatarManager.Instance.CreatePetEmptyAvatar(Object, AvatarName, petId, place, Quaternion.Identity);

    IEnumerator Show()
    {
        QorAvatarManager.Instance.GetAvatar(AvatarName, true);
        yield return Wait.Seconds(Shown);
        LetGo();
    }

    void LetGo()
    {
        QorAvatarManager.Instance.DestroyAvatar(AvatarName);
        QorPatchManager.Instance.ReleaseAssetBundleObject(Object);
        Log.Write("petLaod() end");
    }
}
