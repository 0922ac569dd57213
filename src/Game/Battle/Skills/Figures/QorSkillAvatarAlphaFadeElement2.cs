namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Fades the owner, and can keep others from doing so.</summary>
public class QorSkillAvatarAlphaFadeElement2 : QorSkillBaseElement2
{
    public float targetAlpha;

    /// <summary>Seconds.</summary>
    public float alphaAnimationTime = 1;

    /// <summary>Later fades do nothing until an element without this has run.</summary>
    public bool isAlphaAnimationLock;

    public override void RunElement()
    {
        if (recoveryFlag || parentBattleController.Alive() is not { } unit)
            return;
        unit.SetAlphaAnimation(targetAlpha, alphaAnimationTime, false);
        unit.SetAlphaAnimationLock(isAlphaAnimationLock);
    }
}
