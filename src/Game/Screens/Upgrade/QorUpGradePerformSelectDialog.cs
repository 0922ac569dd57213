using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Asks before many things are hammered at once, and whether the player is in a hurry.</summary>
public class QorUpGradePerformSelectDialog : SlidingDialog
{
    public QorItemEquipUpgrade EquipScene;

    public Label? Text;

    /// <summary>Ticked: one short roll.</summary>
    public CheckBox? PerformUpGradeCheck;

    CallBack callBack = _ => { };

    public bool DrawUpGradePerformSelectDialog => isShowMove;

    public void SetUpGradePerformSelectDialog(CallBack cb, int text)
    {
        callBack = cb;
        Text.Alive()?.Text = Tables.GetText(text);
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.UPGRADE_PERFORM_SELECT);
        if (PerformUpGradeCheck != null)
            PerformUpGradeCheck.IsChecked = User.GetUpgradePerformSkipSetting();
        Open();
    }

    public void TapYesButton() => Answer(CallBackType.YES);

    public void TapNoButton() => Answer(CallBackType.NO);

    public void TapCheckButton() => User.SetUpgradePerformSkipSetting(PerformUpGradeCheck!.IsChecked);

    /// <summary>Called by the screen's back key; the caller isn't notified.</summary>
    public void CloseUpGradePerformSelectDialog() => Leave();

    protected override void Closed() => EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.UPGRADE_PERFORM_SELECT);

    void Answer(CallBackType type)
    {
        if (Leave())
            callBack(type);
    }

    /// <returns>False for a tap that doesn't count.</returns>
    bool Leave()
    {
        if (!CanTap || EquipScene.GetWaitBackEffect())
            return false;
        Close();
        EquipScene.StartWaitBackEffectOther();
        return true;
    }
}
