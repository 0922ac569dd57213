/*
 * Gives its companions a short way to the avatar's body data, null if a link is missing, and to
 * waiting through Attack.
 */
using System.Collections;
using Vantoria.Game.Battle.Families.CupboardTheatre;

namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>A companion of the Lost Property Office.</summary>
public partial class QorLT3BattleController : QorPlayerBattleController2
{
    public QorVadiroPlayerBodyData? getPlayerBodyData() => GetAvatar()?.GetAvatarBody()?.Object.Get<QorVadiroPlayerBodyData>();

    public IEnumerator waitTime(float time) => Attack.WaitTime(time);
}
