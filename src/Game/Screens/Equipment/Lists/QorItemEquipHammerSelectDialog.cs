/*
 * Offers gold and iron hammers, and hands the chosen kind with its limit of things to the callback
 * given to SetUpDialog. ShowHammers fills both choices, and CountAgain has it run again through
 * the request for the smith's info. Both hammer buttons end in Choose, which either refuses and
 * leaves this window open, or closes it and calls back.
 */
using Vantoria.Game.Screens.Upgrade.Hammer;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks for the hammer with which many things are improved at once.</summary>
public class QorItemEquipHammerSelectDialog : SlidingDialog
{
    const int SelectionText = 2017060, NoHammerText = 2095807;

    /// <summary>Things that one blow may improve.</summary>
    internal const int GoldHammerMax = 30, IronHammerConstMax = 3;

    public QorItemEquipUpgrade EquipScene;
    public HammerChoice Gold, Iron;

    /// <summary>Tells when there are iron ones again.</summary>
    public QorUpGradeHammerConfirmationDialog HammerConfirmationDialog;

    Action<UPGRADE_TYPE, int> choose = (_, _) => { };

    public bool DrawHammerSelectDialog => isShowMove;

    /// <summary>The smith's days let an iron hammer strike more.</summary>
    static int IronHammerMax => EventValue("item_select_count") is > 0 and var more ? more : IronHammerConstMax;

    static int IronHammers => User.IronHammerCanUseCount + User.EventIronHammerCanUseCount;

    /// <param name="chosen">Hears which hammer it is, and how many things it may improve.</param>
    public void SetUpDialog(Action<UPGRADE_TYPE, int> chosen)
    {
        choose = chosen;
        ShowHammers();
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.HAMMER_SELECT);
        Open();
    }

    /// <summary>The day has changed while the player looked at them.</summary>
    internal void CountAgain() => EquipScene.EquipChange!.NetWorkForHammer.StartPostGetBlacksmithInfo(ShowHammers);

    void ShowHammers()
    {
        // WhyNoHammer gives 0 when nothing stands in the way, otherwise the text that Choose shows
        // as the reason.
        var helps = EquipScene.EquipChange!.WhyNoHammer() == 0;
        Gold.Show(User.GoldHammerNum, helps, Words(GoldHammerMax), isSpecial: false);
        // An item_select_count of 5 gives a limit of 5 and marks the iron hammer as special; 0
        // keeps the limit of 3, and then only a positive hammer_count marks it.
        Iron.Show(IronHammers, helps, Words(IronHammerMax), IronHammerMax > IronHammerConstMax || EventValue("hammer_count") > 0);

        static string Words(int most) => Tables.GetText(SelectionText).Replace("%p0", most.ToString());
    }

    public void TapGoldHammerButton() => Choose(UPGRADE_TYPE.GOLDHAMMER, User.GoldHammerNum, GoldHammerMax);

    public void TapIronHammerButton() => Choose(UPGRADE_TYPE.IRONHAMMER, IronHammers, IronHammerMax);

    public void TapCancelButton() => CloseHammerSelectDialog();

    /// <summary>The back key, too.</summary>
    public void CloseHammerSelectDialog()
    {
        // While the confirmation lies on top, the back key presses its yes button and this window
        // stays.
        if (HammerConfirmationDialog.DrawUpGradeHammerConfirmationDialog)
            HammerConfirmationDialog.TapYesButton();
        else if (CanTap)
            Close();
    }

    protected override void Closed() => EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.HAMMER_SELECT);

    static int EventValue(string column) => Tables.GetIntFromLabel("mst_blacksmith_event", User.IronHammerEventInfo, column);

    void Choose(UPGRADE_TYPE hammer, int left, int most)
    {
        if (!CanTap || EquipScene.GetWaitBackEffect())
            return;
        // Tested before WhyNoHammer, so a lack of iron hammers leads to their own window even when
        // there is another reason to refuse.
        if (left < 1 && hammer == UPGRADE_TYPE.IRONHAMMER)
        {
            HammerConfirmationDialog.SetUpGradeHammerConfirmationDialog();
            return;
        }
        // Only gold can be short here, and that outranks WhyNoHammer: with 0 left NoHammerText is
        // shown, with 2 left WhyNoHammer decides.
        if ((left < 1 ? NoHammerText : EquipScene.EquipChange!.WhyNoHammer()) is not 0 and var refusal)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), refusal, null);
            return;
        }
        Close();
        // Called right after Close and not from Closed, so the callback can't rely on
        // HAMMER_SELECT being inactive yet.
        choose(hammer, most);
    }
}
