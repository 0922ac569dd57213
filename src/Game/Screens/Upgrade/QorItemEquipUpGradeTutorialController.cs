using ARROW_TYPE = Vantoria.Game.Ui.QorTutorialsArrow.ARROW_TYPE;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;
using STATUS_TYPE = Vantoria.Game.Screens.Equipment.Status.QorItemEquipStatus.STATUS_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// What the dressing loft teaches, each thing once: a finger shows how another weapon is put on, and pages of help tell about pets and the hammer.
/// </summary>
public class QorItemEquipUpGradeTutorialController : Component
{
    const int PetHelp = 1018, PetUpGradeHelp = 1020, HammerHelp = 76, OrderHelp = 1088;

    /// <summary>With the slot of the record; remembered on this device.</summary>
    const string WeaponLesson = "loftlesson", HammerLesson = "hmh", OrderLesson = "dpsh";

    /// <summary>From this level on nobody needs a finger.</summary>
    const int Experienced = 10;

    public QorItemEquipUpgrade EquipScene;
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>The first weapon, until there is another one.</summary>
    int first;

    Transform? shown;

    /// <summary>The loft has opened. Who has only one weapon can't change it.</summary>
    internal void CheckTutorials()
    {
        var isNeeded = !IsKnown(WeaponLesson) && User.GetLevel() < Experienced
            && User.InventoryInfoDict.Keys.Count(item => Rules.WeaponCategoryCheck(User.GetItemCategory(item))) > 1;
        first = isNeeded ? EquipScene.SelectDeckInfo.WeaponID : 0;
        TutorialsArrow.DisabledArrow();
        shown = null;
    }

    /// <summary>One sees the pet that comes along.</summary>
    internal void DrawPetTutorial() => Explain(PetHelp, TutorialsType2.Supporter);

    /// <summary>The baskets have opened.</summary>
    internal void DrawPetUpGradeTutorial() => Explain(PetUpGradeHelp, TutorialsType2.SupporterUpGrade);

    /// <summary>A hammer is asked for.</summary>
    /// <param name="go">Called after the help, or at once.</param>
    internal static void DrawHammerTutorial(Action go)
    {
        if (IsKnown(HammerLesson))
            go();
        else
            QorPopUpManager.Instance.DrawHelp(HammerHelp, () =>
            {
                Learn(HammerLesson);
                go();
            });
    }

    /// <summary>Something was put on. The first dress in which the princess can call somebody is explained.</summary>
    internal static void DrawOrderTutorial(int thing)
    {
        if (!IsKnown(OrderLesson) && Rules.GetPrincessSkillNeedKickCount(thing, 0) > 0)
            QorPopUpManager.Instance.DrawHelp(OrderHelp, () => Learn(OrderLesson));
    }

    protected override void FrameStep()
    {
        if (first == 0)
            return;
        if (EquipScene.SelectDeckInfo.WeaponID != first)
        {
            Learn(WeaponLesson);
            first = 0;
        }
        var next = first == 0 || EquipScene.IsBusy ? null : Next();
        if (next == shown)
            return;
        shown = next;
        if (next == null)
            TutorialsArrow.DisabledArrow();
        else
            TutorialsArrow.PointAt(ARROW_TYPE.LEFT, next);
    }

    static bool IsKnown(string lesson) => Preferences.GetInt(lesson + User.SelectSlot) != 0;

    static void Learn(string lesson)
    {
        Preferences.SetInt(lesson + User.SelectSlot, 1);
        Preferences.Save();
    }

    static void Explain(int page, TutorialsType2 lesson)
    {
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial) || User.GetTutorialsList(lesson)
            || !User.InventoryInfoDict.Keys.Any(item => Rules.SupporterCategoryCheck(User.GetItemCategory(item))))
            return;
        QorPopUpManager.Instance.DrawHelp(page, () =>
        {
            User.SetTutorialsList(lesson);
            QorNetWorkAPI.Instance.SaveUserTutorial(_ => { });
        });
    }

    /// <summary>The hook, a weapon that is not worn, and the button that puts it on.</summary>
    Transform? Next()
    {
        if (EquipScene.SceneType == SCENE_TYPE.STATUS)
            return EquipScene.Status.StatusType == STATUS_TYPE.PLAYER ? EquipScene.Status.Things[0].Transform : null;
        if (EquipScene.SceneType != SCENE_TYPE.CHANGE || EquipScene.EquipChange.Alive() is not { ItemCategory: ITEM_CATEGORY.WEAPON, Picks.IsOn: false } list)
            return null;
        if (list.ItemConfirmationDialog.DrawItemConfirmationDialog)
            return list.ItemConfirmationDialog.EquipButton.ActiveSelf ? list.ItemConfirmationDialog.EquipButton.Transform : null;
        if (list.Pages.Front.Alive() is { } grid)
        {
            foreach (var icon in grid.Shown.Values)
            {
                if (icon.iconId != first)
                    return icon.Transform;
            }
        }
        // The other weapons hang on other pages.
        return list.Pages.ArrowR.Alive()?.Transform;
    }
}
