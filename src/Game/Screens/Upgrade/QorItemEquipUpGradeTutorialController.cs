using ARROW_TYPE = Vantoria.Game.Ui.QorTutorialsArrow.ARROW_TYPE;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;
using STATUS_TYPE = Vantoria.Game.Screens.Equipment.Status.QorItemEquipStatus.STATUS_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// Tutorials of the dressing loft, each shown once: a finger shows how to put on a weapon, an accessory and a dress, and help pages explain pets and
/// the hammer.
/// </summary>
public class QorItemEquipUpGradeTutorialController : Component
{
    const int PetHelp = 1018, PetUpGradeHelp = 1020, HammerHelp = 76, OrderHelp = 1088, DreamHelp = 75;

    /// <summary>From this level on the lesson shows no pointing hand.</summary>
    const int Experienced = 10;

    /// <summary>Kinds of equipment with a tutorial of their own.</summary>
    static readonly (ITEM_CATEGORY Kind, SlotMark Lesson)[] wearing =
        [
            (ITEM_CATEGORY.WEAPON, SlotMark.WeaponLesson), (ITEM_CATEGORY.ACCSE, SlotMark.AccessoryLesson),
            (ITEM_CATEGORY.PRINCESS, SlotMark.DressLesson),
        ];

    public QorItemEquipUpgrade EquipScene;
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>Index of the running tutorial in <see cref="wearing"/>; its length for none.</summary>
    int step = wearing.Length;

    /// <summary>What the player wears of each kind in <see cref="wearing"/>.</summary>
    readonly int[] worn = new int[wearing.Length];

    Transform? shown;

    /// <summary>The player wants to see how a skill grows, or a thing: the finger shows where, and teaches nothing else on this visit.</summary>
    TutorialsType2 offered;

    /// <summary>What the anvil takes in that lesson; 0 in others.</summary>
    int ready;

    /// <summary>Everything that the finger shows can be done now, and some of it is new to the player.</summary>
    internal static bool CanTeach => User.GetLevel() < Experienced && Array.Exists(wearing, one => !IsKnown(one.Lesson))
        && Array.TrueForAll(wearing, one => IsKnown(one.Lesson) || HasOther(one.Kind, User.GetDeckInfo(Run.SelectDeck - 1)));

    ITEM_CATEGORY Taught => ready != 0 && User.GetEquipItemCategory(ready, out var kind) ? kind : wearing[step].Kind;

    /// <summary>The player has come to what the finger shows.</summary>
    bool IsOfferSeen => offered == TutorialsType2.SkillUpgrade ? EquipScene.SceneType == SCENE_TYPE.SKILL
        : EquipScene.SceneType == SCENE_TYPE.UPGRADE || User.GetItemInfo(ready) is not { itemLevel: 0 }
            || EquipScene.EquipChange.Alive()?.ItemConfirmationDialog.UpGradeSubConfirmationDialog.DrawUpGradeConfirmationDialog == true;

    /// <summary>Leads to the skill; null while something covers it.</summary>
    Transform? SkillButton => EquipScene.SceneType == SCENE_TYPE.STATUS && EquipScene.Status.StatusType == STATUS_TYPE.PLAYER
        ? EquipScene.Status.PlayerStatus.LearnButton.Alive()?.Transform : null;

    /// <summary>The loft has opened.</summary>
    internal void CheckTutorials()
    {
        (offered, Run.LoftLesson) = (Run.LoftLesson, TutorialsType2.None);
        ready = offered == TutorialsType2.ItemUpgrade ? FindReady() : 0;
        step = offered == TutorialsType2.None && User.GetLevel() < Experienced ? -1 : wearing.Length;
        for (var i = 0; i < wearing.Length; i++)
            worn[i] = WornOf(i);
        GoOn();
        TutorialsArrow.DisabledArrow();
        shown = null;
    }

    /// <summary>Called when the deck's pet becomes visible.</summary>
    internal void DrawPetTutorial() => Explain(PetHelp, TutorialsType2.Supporter);

    /// <summary>The baskets have opened.</summary>
    internal void DrawPetUpGradeTutorial() => Explain(PetUpGradeHelp, TutorialsType2.SupporterUpGrade);

    /// <summary>A hammer is asked for.</summary>
    /// <param name="go">Called after the help, or at once.</param>
    internal static void DrawHammerTutorial(Action go)
    {
        if (IsKnown(SlotMark.HammerLesson))
            go();
        else
            QorPopUpManager.Instance.DrawHelp(HammerHelp, () =>
            {
                Learn(SlotMark.HammerLesson);
                go();
            });
    }

    /// <summary>Something was put on. The first dress that summons a helper is explained, and the first that dreams.</summary>
    internal static void DrawOrderTutorial(int thing)
    {
        if (Rules.HasOrder(thing))
            ExplainDress(OrderHelp, SlotMark.OrderLesson);
        else if (Rules.HasDream(thing))
            ExplainDress(DreamHelp, SlotMark.DreamLesson);
    }

    static void ExplainDress(int help, SlotMark lesson)
    {
        if (!IsKnown(lesson))
            QorPopUpManager.Instance.DrawHelp(help, () => Learn(lesson));
    }

    protected override void FrameStep()
    {
        if (step >= wearing.Length && offered == TutorialsType2.None)
            return;
        LearnChanges();
        if (IsOfferSeen)
            (offered, ready) = (TutorialsType2.None, 0);
        var next = EquipScene.IsBusy ? null
            : offered == TutorialsType2.SkillUpgrade ? SkillButton
            : ready != 0 || step < wearing.Length ? Next()
            : null;
        if (next == shown)
            return;
        shown = next;
        if (next == null)
            TutorialsArrow.DisabledArrow();
        else
            TutorialsArrow.PointAt(ARROW_TYPE.LEFT, next);
    }

    /// <summary>Things that are worn learn, so one of them is ready first, and lies nearest.</summary>
    int FindReady()
    {
        var things = User.InventoryInfoDict.Values.Where(thing => thing.itemMaster == 1 && User.GetEquipItemCategory(thing.itemId, out _)).ToList();
        return (things.Find(thing => Array.IndexOf(worn, thing.itemId) >= 0) ?? things.FirstOrDefault())?.itemId ?? 0;
    }

    /// <summary>Whoever changes a thing before the finger has come to it needn't do it again.</summary>
    void LearnChanges()
    {
        for (var i = step; i < wearing.Length; i++)
        {
            if (WornOf(i) == worn[i])
                continue;
            worn[i] = WornOf(i);
            Learn(wearing[i].Lesson);
            if (i == step)
                GoOn();
        }
    }

    int WornOf(int kind) => new DeckSlot(wearing[kind].Kind).In(EquipScene.SelectDeckInfo);

    /// <summary>To the next thing that can be changed and has never been.</summary>
    void GoOn()
    {
        if (step >= wearing.Length)
            return;
        var deck = EquipScene.SelectDeckInfo;
        step++;
        while (step < wearing.Length && (IsKnown(wearing[step].Lesson) || !HasOther(Taught, deck)))
            step++;
    }

    static bool HasOther(ITEM_CATEGORY kind, QorDeckInfo deck)
    {
        var slot = new DeckSlot(kind);
        return User.InventoryInfoDict.Values.Any(thing => thing.itemNum > 0 && slot.Takes(thing.itemId) && !slot.IsWorn(deck, thing.itemId)
            && (kind != ITEM_CATEGORY.WEAPON || Rules.KnowsTrade(User.GetItemCategory(thing.itemId))));
    }

    static bool IsKnown(SlotMark lesson) => lesson.Value != 0;

    static void Learn(SlotMark lesson)
    {
        lesson.Value = 1;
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

    /// <summary>The mirror, the hook, a thing that is not worn, and the button that puts it on; or a thing that can grow, and the anvil.</summary>
    Transform? Next()
    {
        var status = EquipScene.Status;
        if (EquipScene.SceneType == SCENE_TYPE.STATUS)
        {
            var isForPrincess = Taught is ITEM_CATEGORY.PRINCESS or ITEM_CATEGORY.PRINCESS_ACCSE;
            return status.StatusType == (isForPrincess ? STATUS_TYPE.PRINCESS : STATUS_TYPE.PLAYER) ? status.Things[(int)Taught].Transform
                : status.Mirrors.Tabs[isForPrincess ? 1 : 0].Transform;
        }
        if (EquipScene.SceneType != SCENE_TYPE.CHANGE || EquipScene.EquipChange.Alive() is not { Picks.IsOn: false } list
            || list.ItemCategory != Taught)
            return null;
        if (list.ItemConfirmationDialog.DrawItemConfirmationDialog)
        {
            var card = list.ItemConfirmationDialog;
            var button = ready != 0 ? card.UpGradeButton.Object : card.EquipButton;
            return button.ActiveSelf && (ready == 0 || card.SelectItemID == ready) ? button.Transform : null;
        }
        if (list.CategoryList[list.Pages.Page].IsLearned && list.Pages.Front.Alive() is { } grid)
        {
            foreach (var icon in grid.Shown.Values)
            {
                if ((ready != 0 ? icon.iconId == ready : icon.iconId != worn[step]) && grid.IsInWindow(icon))
                    return icon.Transform;
            }
        }
        // The other weapons are on other pages.
        return list.Pages.ArrowR.Alive()?.Transform;
    }
}
