/*
 * Holds two optional buttons and a tap type; the coroutine ends at once without waiting, and the
 * rotation call has no effect.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Runs the treasure challenges of the map.</summary>
[StillToCome]
public class QorTreasureChallengeSystemContoller : Component
{
    public QorTreasureChallengeButton? LimitedTimeOfferButton;
    public QorTreasureChallengeButton? NewUserButton;

    internal TreasureChallengType TapType;

    public IEnumerator InitTreasureChallengeSystem() { yield break; }

    public void InitTreasureChallengeButtonRotation() { }
}
