namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Looks for the gap, shoots, and is thrown back by her own bow.</summary>
public class QorBC517GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public AimedStrike Aim = new();

    public override bool IsAlwaysLockHorizon() => !AimedStrike.IsStriking(nowMode) && base.IsAlwaysLockHorizon();

    public override void GoTapSkill(int index)
    {
        if (!Aim.Begin(this, Girls))
            return;
        base.GoTapSkill(index);
        // The skill turns it back when it is time.
        FixedRightTransform();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Aim.Begin(this, Girls))
            base.GoNormalSkill(index, isMain);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        Aim.Follow(this, oldmode);
    }

    /// <summary>Called by the skill, as is the next one.</summary>
    public void OnTapSkillSetupRotation() => Aim.TurnBack(this);

    public void OnSkillTimeNotifyReceiver() => Aim.ThrowBack(this);
}
