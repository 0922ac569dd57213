using Vantoria.Game.Screens.Upgrade.Hammer;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Equipment.Lists;

// With a hammer many things are improved at once. Until it falls, a tap marks them instead of trying them on.
public partial class QorItemEquipChange
{
    const int TooEarlyText = 20000038, AllText = 2017043, FewerText = 2017041, NothingPickedText = 2095988, FinishedText = 20000133;

    public SceneObject HammerButton;
    public HammerTray Hammer;

    public QorItemEquipHammerSelectDialog HammerSelectDialog;
    public QorUpGradePerformSelectDialog UpGradePerformSelectDialog;
    public QorItemEquipUpGradeNetWorkForHammer NetWorkForHammer;

    /// <summary>The last thing that was marked or cleared.</summary>
    (int Item, float Until) tapped;

    internal HammerPicks Picks { get; } = new();

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    public void TapHammerSelectButton()
    {
        if (IsBusy)
            return;
        if (User.GetLevel() < Run.DrawItemUpGradeLevel)
            Say(TooEarlyText, $"{Run.DrawItemUpGradeLevel}");
        else
            QorItemEquipUpGradeTutorialController.DrawHammerTutorial(() =>
                NetWorkForHammer.StartPostGetBlacksmithInfo(() => HammerSelectDialog.SetUpDialog(SetHammerType)));
    }

    public void TapHammerCancelButton()
    {
        if (!IsBusy)
            InitHammer();
    }

    /// <summary>Nothing is marked any more, and the hammer waits.</summary>
    public void TapHammerClearButton()
    {
        if (IsBusy)
            return;
        Picks.Begin(Picks.UpgradeType, Picks.HammerMax);
        ShowPicks();
    }

    public void TapHammerUpgradeButton()
    {
        if (IsBusy)
            return;
        if (Picks.Items.Count == 0)
            PopUps.Hint(NothingPickedText);
        // The price of rare items is asked when their materials are chosen.
        else if (Picks.Items.Exists(item => HammerThing.NeedsMaterials(User.GetItemInfo(item)!)))
            EquipScene.DrawItemUpGradeForHammer();
        else
            UpGradePerformSelectDialog.SetUpGradePerformSelectDialog(UpgradePerformSelectCallBack,
                Picks.Items.Count < Picks.HammerMax && IsAnythingLeft ? FewerText : AllText);
    }

    /// <summary>The hammer is put back: things are tried on again.</summary>
    void InitHammer()
    {
        Picks.End();
        ShowPicks();
        // Out of sight it has given its icon back.
        ShowNow();
    }

    /// <summary>Everything under the hammer is done.</summary>
    internal void FinishEquipChangeForHammer()
    {
        InitHammer();
        AllResetScene();
    }

    /// <summary>From now on taps mark items for the hammer.</summary>
    internal void SetHammerType(UPGRADE_TYPE hammer, int most)
    {
        Picks.Begin(hammer, most);
        ShowPicks();
    }

    void ShowPicks()
    {
        HammerButton.SetActive(!IsAdvised && !Picks.IsOn);
        NowEquip.Object.SetActive(!Picks.IsOn);
        RemoveIcon.Shade.SetActive(Picks.IsOn);
        Hammer.Show(Picks, (int)ItemCategory);
        if (Pages.Front.Alive() is not { } grid)
            return;
        foreach (var (place, icon) in grid.Shown)
            Mark(icon, CategoryList[Pages.Page], CategoryList[Pages.Page].Things.Items[place]);
    }

    /// <summary>Dims items that can't be upgraded any more, and those for which the jar holds too little.</summary>
    void Mark(QorItemIcon icon, EquipmentPage page, QorItemClass thing)
    {
        var isPicked = Picks.Items.Contains(thing.itemId);
        // Things of one trade look alike: what the player comes for has a frame.
        icon.SelectIconSet(isPicked || !Picks.IsOn && thing.itemId == sought);
        icon.CheckIconSet(!Picks.IsOn && new DeckSlot(page.Kind).IsWorn(Deck, thing.itemId));
        icon.SetGrayMask(!page.IsLearned || Picks.IsOn && !isPicked && !CanLieUnderHammer(thing));
    }

    bool CanLieUnderHammer(QorItemClass thing) =>
        User.GetItemInfo(thing.itemId) is { } owned && !HammerPicks.IsFinished(owned) && Picks.CanTeach(owned);

    /// <summary>Something that is not marked could be improved, too.</summary>
    bool IsAnythingLeft => CategoryList.Exists(page =>
        page.IsLearned && page.Things.Items.Exists(thing => !Picks.Items.Contains(thing.itemId) && CanLieUnderHammer(thing)));

    /// <returns>Text that says why no hammer would help; 0 if one does.</returns>
    internal int WhyNoHammer()
    {
        const int allFinished = 2017061, jarsTooEmpty = 2095969;
        return CheckAllItemAchievementMax() ? allFinished : IsAnythingLeft ? 0 : jarsTooEmpty;
    }

    void Pick(int item)
    {
        // The second of two quick clicks would take the first one back.
        if (item == tapped.Item && Time.SteadyNow < tapped.Until)
            return;
        tapped = (item, Time.SteadyNow + SecondClick.Seconds);
        var thing = User.GetItemInfo(item)!;
        if (HammerPicks.IsFinished(thing))
        {
            PopUps.Hint(FinishedText);
            return;
        }
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        if (Picks.Toggle(thing) is not 0 and var refusal)
            Say(refusal);
        ShowPicks();
    }

    void UpgradePerformSelectCallBack(CallBackType answer)
    {
        if (answer == CallBackType.YES)
            NetWorkForHammer.StartPostBlacksmith(Picks, Picks.Items, [.. Picks.Items.Select(_ => new QorSelectItemDetail())], 0,
                FinishEquipChangeForHammer);
    }

    static void Say(int text, params ReadOnlySpan<string> values)
    {
        JsonList? words = values.Length == 0 ? null : [.. values];
        PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), text, words);
    }
}
