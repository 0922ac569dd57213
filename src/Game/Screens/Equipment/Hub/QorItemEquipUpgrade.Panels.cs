using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;
using EquipmentPage = Vantoria.Game.Screens.Equipment.Lists.EquipmentPage;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Hub;

// The ways between the panels.
public partial class QorItemEquipUpgrade
{
    /// <summary>Index, parent panel, title and help page of each panel.</summary>
    static readonly Dictionary<SCENE_TYPE, (OBJECT_INDEX Index, SCENE_TYPE Below, int Title, int Help)> panels = new()
    {
        [SCENE_TYPE.CHANGE] = (OBJECT_INDEX.EQUIP_CHANGE, SCENE_TYPE.STATUS, 2002000, 3),
        [SCENE_TYPE.UPGRADE] = (OBJECT_INDEX.ITEM_UPGRADE, SCENE_TYPE.CHANGE, 2002000, 4),
        [SCENE_TYPE.HAMMER] = (OBJECT_INDEX.HAMMER_BELT, SCENE_TYPE.CHANGE, 2017056, 76),
        [SCENE_TYPE.SKILL] = (OBJECT_INDEX.SKILL_UPGRADE, SCENE_TYPE.STATUS, 2012000, 7),
        [SCENE_TYPE.PET] = (OBJECT_INDEX.PET_CHANGE, SCENE_TYPE.STATUS, 4000224, 41),
        [SCENE_TYPE.PET_UPGRADE] = (OBJECT_INDEX.PET_UPGRADE, SCENE_TYPE.PET, 2017031, 41),
        [SCENE_TYPE.PET_EVOLITION] = (OBJECT_INDEX.PET_EVOLUTION, SCENE_TYPE.PET, 2017147, 49),
    };

    ILoftPanel? OpenPanel => SceneType == SCENE_TYPE.STATUS ? null : PanelOf(SceneType)?.Get<ILoftPanel>();

    /// <summary>Whether there is such a panel. Without it, the buttons that lead there are not shown.</summary>
    internal bool HasPanel(SCENE_TYPE type) => PanelOf(type) != null;

    /// <summary>Opens the list of equipment for the tapped hook.</summary>
    public void TapChangeEquipButton(SceneObject hook)
    {
        if (!IsBusy)
            DrawEquipChange((ITEM_TYPE)Array.FindIndex(Status.Things, thing => thing.Object == hook));
    }

    /// <summary>From things that are full to one that still learns.</summary>
    public void TapLearner()
    {
        if (!IsBusy && Learning.Next() is { } next)
            DrawEquipChange((ITEM_TYPE)new EquipmentPage(next.Category, 0).Kind, next.Category, next.Item);
    }

    /// <summary>The theatre with the skill of the trade.</summary>
    public void TapSkillUpGradeButton()
    {
        const int tooEarly = 20000040;
        if (IsBusy || SkillUpGrade.Alive() is not { } theatre)
            return;
        if (User.GetLevel() < Run.DrawSkillUpGradeLevel)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), tooEarly,
                new JsonList { Run.DrawSkillUpGradeLevel.ToString() });
            return;
        }
        Open(SCENE_TYPE.SKILL);
        theatre.Init(User.GetJobFromWeaponID(SelectDeckInfo.WeaponID));
    }

    /// <summary>Opens the list of equipment for a hook.</summary>
    /// <param name="itemCategory">Category of the first page; 0 for that of the worn item.</param>
    /// <param name="thing">Hangs there, and is seen whatever the filter says.</param>
    public void DrawEquipChange(ITEM_TYPE type, int itemCategory = 0, int thing = 0)
    {
        if (EquipChange.Alive() is not { } list)
            return;
        Open(SCENE_TYPE.CHANGE);
        list.PrincessAccseNo = type == ITEM_TYPE.P_ACCSE_2 ? 1 : 0;
        var category = type is ITEM_TYPE.P_ACCSE_1 or ITEM_TYPE.P_ACCSE_2 ? ITEM_CATEGORY.PRINCESS_ACCSE : (ITEM_CATEGORY)type;
        if (itemCategory == 0)
            list.ChangeItemCategory(category);
        else
            list.ChangeItemCategory(category, itemCategory, thing);
    }

    /// <summary>The baskets.</summary>
    public void TapChangePetButton()
    {
        if (IsBusy || PetChange.Alive() is not { } pets)
            return;
        Open(SCENE_TYPE.PET);
        pets.UpdatePetChange();
        Lessons.DrawPetUpGradeTutorial();
    }

    /// <summary>The anvil, for one thing of the list.</summary>
    public void DrawItemUpGrade(int id)
    {
        Open(SCENE_TYPE.UPGRADE);
        ItemUpGrade.Alive()?.SetUpGradeScene(id);
    }

    /// <summary>The belt, with everything that is marked in the list.</summary>
    public void DrawItemUpGradeForHammer()
    {
        Open(SCENE_TYPE.HAMMER);
        HammerBelt.Alive()?.SetUpGradeSceneForHammer();
    }

    public void DrawSupporterItemUpGrade(int id)
    {
        Open(SCENE_TYPE.PET_UPGRADE);
        PetUpGrade.Alive()?.SetUpGradeScene(id);
    }

    public void DrawSupporterEvolution(int id)
    {
        Open(SCENE_TYPE.PET_EVOLITION);
        PetEvelution.Alive()?.SetEvolutionScene(id);
    }

    /// <summary>Out of the open panel, to the one below it.</summary>
    public void TapSecondBackButton()
    {
        if (SceneType != SCENE_TYPE.STATUS)
            Close(panels[SceneType].Below);
    }

    /// <summary>Moves out all panels, so that the status is visible.</summary>
    /// <returns>False while a panel is busy.</returns>
    public bool BackStatusForUpGrade()
    {
        if (OpenPanel?.IsAtWork == true)
            return false;
        Close(SCENE_TYPE.STATUS);
        return true;
    }

    /// <summary>Changes the title to that of the panel's content.</summary>
    void UpdateBackButtonTitle(int id) => BackButtonScr.SetTitleLabel(id);

    /// <summary>Selects the help page of the visible panel.</summary>
    internal void UpdateHelpButton() => HelpButton.SetHelpID(SceneType switch
    {
        SCENE_TYPE.STATUS => Status.StatusType switch
        {
            QorItemEquipStatus.STATUS_TYPE.PLAYER => 2,
            QorItemEquipStatus.STATUS_TYPE.PRINCESS => 10,
            QorItemEquipStatus.STATUS_TYPE.PRINCESS_CLOTH => 58,
            _ => 41,
        },
        SCENE_TYPE.CHANGE or SCENE_TYPE.UPGRADE => panels[SceneType].Help + PagesAfterWeapons(EquipChange!.ItemCategory),
        _ => panels[SceneType].Help,
    });

    /// <summary>Each kind of thing has a page about wearing it, and behind that one about improving it.</summary>
    static int PagesAfterWeapons(ITEM_CATEGORY kind) => kind switch
    {
        ITEM_CATEGORY.ACCSE => 2,
        ITEM_CATEGORY.PRINCESS => 6,
        ITEM_CATEGORY.PRINCESS_ACCSE => 8,
        _ => 0,
    };

    SceneObject? PanelOf(SCENE_TYPE type) => ActhiveController.Find(panels[type].Index);

    void Open(SCENE_TYPE type)
    {
        SceneType = type;
        PanelOf(type)?.Get<LoftSlide>()?.Open();
        ShowHeading();
        Rest();
    }

    void Close(SCENE_TYPE below)
    {
        while (SceneType != below)
        {
            OpenPanel?.TapBackButton();
            PanelOf(SceneType)?.Get<LoftSlide>()?.Close();
            SceneType = panels[SceneType].Below;
        }
        ShowHeading();
        Rest();
    }

    void ShowHeading()
    {
        const int loft = 2095810;
        UpdateBackButtonTitle(SceneType == SCENE_TYPE.STATUS ? loft : panels[SceneType].Title);
        UpdateHelpButton();
        // The list has tabs of its own in their place, and where something is improved or a stage recommends pets there are none.
        Status.Mirrors.Object.SetActive(SceneType is SCENE_TYPE.STATUS or SCENE_TYPE.SKILL || SceneType == SCENE_TYPE.PET && Advice == null);
        // They would be seen above the card of the anvil.
        EquipChange.Alive()?.Kinds.Object.SetActive(Advice == null && SceneType is not (SCENE_TYPE.UPGRADE or SCENE_TYPE.HAMMER));
        switch (SceneType)
        {
            case SCENE_TYPE.SKILL:
                SupporterEicker.SetupSkillUpGradeTicker();
                break;
            case SCENE_TYPE.CHANGE or SCENE_TYPE.UPGRADE or SCENE_TYPE.HAMMER:
                SupporterEicker.SetupItemUpGradeTicker();
                break;
            case SCENE_TYPE.PET or SCENE_TYPE.PET_UPGRADE or SCENE_TYPE.PET_EVOLITION:
                SupporterEicker.SetupSupporterTicker();
                break;
            default:
                SupporterEicker.InitTicker();
                break;
        }
    }
}
