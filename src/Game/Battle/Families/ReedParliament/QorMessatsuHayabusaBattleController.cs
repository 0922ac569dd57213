/*
 * Leaves attack and evasion to two helpers: Strike runs the blow of a tap or normal skill and is
 * given Wings, which also decides in AddDamage whether a hit is refused. A new skill first ends
 * the attack in progress.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Darner: Is where its target looked a moment ago, and never where a blow lands.</summary>
public partial class QorMessatsuHayabusaBattleController : QorZedurePlayerBattleController
{
    public Vanishing Wings = new() { OffsetX = 25 };
    public VanishingStrike Strike = new();

    protected internal override float WayOnward => Strike.WayBeside(this);

    public override void GoTapSkill(int index) => Begin(tapSkillNames ?? [], index);

    public override void GoNormalSkill(int index, bool isMain) => Begin([.. normalSkillNames], index);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        Wings.Avoids(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override IEnumerator NotifyBattleInitialize()
    {
        // Happens at the call itself, before the returned enumerator takes its first step, since
        // this method has no yield.
        Wings.Reset();
        return base.NotifyBattleInitialize();
    }

    void Begin(string[] skills, int index)
    {
        Attack.End();
        Attack.Play(Strike.Strike(this, Wings, ByLevel(skills, index)));
    }
}
