/*
 * Lets one Vanishing object decide whether damage or a buff reaches the unit; what it avoids is
 * refused before the base sees it. Its state is reset at battle start and again for each next
 * wave.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Mizzle: Is mist where a blow would land, and comes down somewhere else.</summary>
public class QorMerlinPlayerBattleController : Qor7SinPlayerBattleController
{
    public Vanishing Mist = new();

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        Mist.Avoids(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    /// <summary>
    /// A bad buff inside the magic barrier is refused first, so Mist isn't asked about it.
    /// </summary>
    public override bool CheckAddBuff(BuffType bufftype) =>
        !(QorBuff2.IsBadBuff(bufftype) && IsInMagicBarrier()) && !Mist.Avoids(this, bufftype) && base.CheckAddBuff(bufftype);

    public override IEnumerator NotifyBattleInitialize()
    {
        // Runs at the call itself, not at the first step of the returned enumerator.
        Mist.Reset();
        return base.NotifyBattleInitialize();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Attack.End();
        Mist.Reset();
    }
}
