namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>The owner lights up in the colour of the attack that has hit it.</summary>
public sealed class StruckLightElement : QorSkillAvatarColorElement
{
    protected override Color Shown =>
        QorBattleManager.Instance.Alive()?.blowShow.Alive()?.LookOf(QorSkillPoolManager.Instance.GetBattleController(parentSkill!.topOwnerID))?.light
            ?? changeColor;
}
