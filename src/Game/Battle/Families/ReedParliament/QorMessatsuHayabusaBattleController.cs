using System.Collections;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Darner: Is where its target looked a moment ago, and never where a blow lands.</summary>
public partial class QorMessatsuHayabusaBattleController : QorZedurePlayerBattleController
{
    public Vanishing Wings = new() { OffsetX = 25 };
    public VanishingStrike Strike = new();

    /// <summary>It gets away from a blow in the same way, but that is no attack for which the battle waits.</summary>
    bool isStriking;

    public override bool IsSkillInterval() => isStriking || base.IsSkillInterval();

    public override bool Is2ndAttackMode() => isStriking;

    protected override float WayOnward => Strike.WayBeside(this);

    public override void GoTapSkill(int index) => Begin(tapSkillNames ?? [], index);

    public override void GoNormalSkill(int index, bool isMain) => Begin([.. normalSkillNames], index);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        Wings.Avoids(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override IEnumerator NotifyBattleInitialize()
    {
        Wings.Reset();
        return base.NotifyBattleInitialize();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => isStriking = false;
    }

    void Begin(string[] skills, int index)
    {
        Attack.End();
        isStriking = true;
        Attack.Play(Strike.Strike(this, Wings, ByLevel(skills, index)));
    }
}
