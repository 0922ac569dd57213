using System.Collections;

namespace Vantoria.Game.Screens.Equipment.Hub;

// Some weapons evolve the player: the first time, the mirror fogs white, a bell is struck, and a stranger looks out.
public partial class QorItemEquipUpgrade
{
    const float FogTime = 0.6f;

    /// <summary>Seconds for which the bell is heard, and after which the show goes on without a loaded figure.</summary>
    const float BellTime = 1.2f, Patience = 10;

    const string Stroke = "P_SE_Draw_Cord_4";

    /// <summary>Over everything, and white.</summary>
    public QorMaskAnimation Transma;

    /// <summary>Until the fog is thick, the former figure stays visible.</summary>
    bool isFogging;

    /// <summary>Nothing can be tapped, and there is no way back.</summary>
    internal bool DrawTransEffect { get; private set; }

    static bool IsAwakening(int job) =>
        (job > Run.MaxOriginalNPCID || Rules.IsSSSHeroJobID(job) || Rules.IsDouwaJobID(job)) && !User.GetPlayerTransmigrationEffectList(job);

    IEnumerator StartDrawTransEffect()
    {
        DrawTransEffect = isFogging = true;
        Transma.StartMask(FogTime, 1, Color.White);
        yield return Wait.Seconds(FogTime);
        isFogging = false;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Stroke, 1, 1);
        UpdateStatus();
        var end = Time.Now + Patience;
        yield return Wait.Seconds(BellTime);
        while (!Figure.IsThere && Time.Now < end)
            yield return null;
        Transma.CloseMask(FogTime, Color.White);
        yield return Wait.Seconds(FogTime);
        DrawTransEffect = false;
    }
}
