using Vantoria.Game.Screens.Upgrade.Hammer;

namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>Shared by the dressing loft and its panels.</summary>
public abstract class QorItemEquipUpgradeParamater : BorrowingRoom
{
    /// <summary>Opens and closes panels and the windows before them.</summary>
    public QorItemEquipUpGradeActhiveController ActhiveController;

    /// <summary>Stands before the mirror, and tries on the items that a panel selects.</summary>
    public RoomFigure Figure;

    public QorBackButton BackButtonScr;
    public QorHelpButton HelpButton;
    public QorItemEquipUpGradeTutorialController Lessons;
    public Label Gold;

    /// <summary>The card below all panels.</summary>
    public QorItemEquipStatus Status;

    /// <summary>A note on the wall about discounts on upgrades.</summary>
    public QorItemEquipUpgradeSupporterTicker SupporterEicker;

    // Panels over the status. Missing ones have no buttons either.
    public QorItemEquipChange? EquipChange;
    public QorItemEquipSkillUpGrade? SkillUpGrade;
    public QorItemUpGrade? ItemUpGrade;
    public HammerBelt? HammerBelt;
    public QorPetChange? PetChange;

    /// <summary>Asks on the panel where the item was improved.</summary>
    public QorItemEquipCheckDialog EquipCheck;

    public QorPetUpGrade? PetUpGrade;
    public QorPetEvelution? PetEvelution;

    /// <summary>The visible part of the loft.</summary>
    public enum SCENE_TYPE
    {
        STATUS = 0,
        CHANGE = 1,
        UPGRADE = 2,
        SKILL = 3,
        PET = 4,
        PET_UPGRADE = 5,
        PET_EVOLITION = 6,
        HAMMER = 7,
    }

    /// <summary>Hooks for equipment.</summary>
    public enum ITEM_TYPE
    {
        WEAPON = 0,
        ACCSE = 1,
        PRINCESS = 2,
        P_ACCSE_1 = 3,
        P_ACCSE_2 = 4,
    }

    internal SCENE_TYPE SceneType { get; private protected set; }

    /// <summary>The dressed deck, the player's or one of the party screen. Panels change it by <see cref="QorItemEquipUpgrade.Wear"/>.</summary>
    internal QorDeckInfo SelectDeckInfo { get; private protected set; } = new();

    /// <summary>Index of the deck.</summary>
    internal int SelectDeckIndex { get; private protected set; }
}
