using System.Collections;

namespace Vantoria.Game.Screens.Equipment.Hub;

// Some weapons evolve the player: the first time, the mirror fogs white, a bell is struck, and a stranger looks out.
public partial class QorItemEquipUpgrade
{
    public GrowingShow Grown;

    /// <summary>Until the fog is thick, the former figure stays visible.</summary>
    bool isFogging;

    /// <summary>Nothing can be tapped, and there is no way back.</summary>
    internal bool DrawTransEffect => Grown.IsShown;

    static bool IsAwakening(int job) =>
        (job > Run.MaxOriginalNPCID || Rules.IsSSSHeroJobID(job) || Rules.IsDouwaJobID(job)) && !User.GetPlayerTransmigrationEffectList(job);

    IEnumerator StartDrawTransEffect()
    {
        isFogging = true;
        yield return StartRoutine(Grown.Play(Turn, isReady: () => Figure.IsThere));
        Figure.Cheer();
    }

    void Turn()
    {
        isFogging = false;
        UpdateStatus();
    }
}
