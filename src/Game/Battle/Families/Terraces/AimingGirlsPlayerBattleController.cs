namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Kinds that stand on this one may aim before they strike.</summary>
public abstract class AimingGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Null for units that use the ordinary attack.</summary>
    protected virtual AimedStrike? Aimed => null;

    public override bool IsAlwaysLockHorizon() => !(Aimed != null && nowMode.IsStriking()) && base.IsAlwaysLockHorizon();

    public override void GoTapSkill(int index)
    {
        if (Aimed?.Begin(this, Girls) == false)
            return;
        base.GoTapSkill(index);
        // The skill turns it back when it is time.
        if (Aimed != null)
            FixedRightTransform();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Aimed?.Begin(this, Girls) != false)
            base.GoNormalSkill(index, isMain);
    }

    /// <summary>Called by the skill, as is the next one.</summary>
    public void OnTapSkillSetupRotation() => Aimed?.TurnBack(this);

    public void OnSkillTimeNotifyReceiver() => Aimed?.ThrowBack(this);
}
