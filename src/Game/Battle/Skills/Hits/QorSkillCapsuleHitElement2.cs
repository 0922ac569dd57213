namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Can strike its owner alone.</summary>
public class QorSkillCapsuleHitElement2 : QorSkillCapsuleHitElement
{
    /// <summary>Hits only the owner.</summary>
    public bool dontHitNotOwner;

    protected override bool MayStrike(QorBattleController2 unit) =>
        base.MayStrike(unit) && !(dontHitNotOwner && parentBattleController.Alive() != null && !IsOwner(unit));
}
