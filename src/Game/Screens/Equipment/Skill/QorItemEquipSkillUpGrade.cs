using System.Collections;

namespace Vantoria.Game.Screens.Equipment.Skill;

/// <summary>The theatre of the dressing loft. Each level is bought at once and sent to the server before anything else.</summary>
public class QorItemEquipSkillUpGrade : SkillTheatre, ILoftPanel
{
    public QorItemEquipUpgrade EquipScene;

    protected override bool IsBusy => EquipScene.IsBusy;

    protected override int NowLevel => User.GetSkillLevel(JobID - 1);

    protected override long NowGold => User.Gold;

    protected override int Weapon => EquipScene.SelectDeckInfo.WeaponID;

    bool ILoftPanel.IsAtWork => !IsLoaded;

    public void TapBackButton() => EndSkillUpGrade();

    protected override void Buy(long price, int level) => StartRoutine(Learn(price, level));

    IEnumerator Learn(long price, int level)
    {
        var answer = Post(EquipScene, price, level);
        yield return answer;
        UpdateBuyButton();
        if (!answer.IsGranted)
            yield break;
        EquipScene.UpdateStatus();
        yield return StartRoutine(PlayAnew());
    }
}
