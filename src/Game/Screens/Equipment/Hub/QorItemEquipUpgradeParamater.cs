using Vantoria.Game.Screens.Upgrade.Hammer;

namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>What the dressing loft shares with its panels.</summary>
public abstract class QorItemEquipUpgradeParamater : RoomScreen
{
    /// <summary>Opens and closes panels and the windows before them.</summary>
    public QorItemEquipUpGradeActhiveController ActhiveController;

    /// <summary>Stands before the mirror, and tries on what a panel wants to see.</summary>
    public RoomFigure Figure;

    public QorBackButton BackButtonScr;
    public QorHelpButton HelpButton;
    public QorItemEquipUpGradeTutorialController Lessons;
    public Label Gold;

    /// <summary>What all panels lie over.</summary>
    public QorItemEquipStatus Status;

    /// <summary>Pinned to the wall: what improves more cheaply these days.</summary>
    public QorItemEquipUpgradeSupporterTicker SupporterEicker;

    // The panels that lie over the status. Those that are not there have no buttons either.
    public QorItemEquipChange? EquipChange;
    public QorItemEquipSkillUpGrade? SkillUpGrade;
    public QorItemUpGrade? ItemUpGrade;
    public HammerBelt? HammerBelt;
    public QorPetChange? PetChange;

    /// <summary>Asks on the panel where the item was improved.</summary>
    public QorItemEquipCheckDialog EquipCheck;

    public QorPetUpGrade? PetUpGrade;
    public QorPetEvelution? PetEvelution;

    /// <summary>What is seen of the loft.</summary>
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

    /// <summary>Its place among the decks.</summary>
    internal int SelectDeckIndex { get; private protected set; }
}
