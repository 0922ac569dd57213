namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>Activates the panels of the dressing loft and their windows. Only active ones are drawn and get touches.</summary>
public class QorItemEquipUpGradeActhiveController : Component
{
    /// <summary>By <see cref="OBJECT_INDEX"/>; panels that aren't created yet are null.</summary>
    public SceneObject?[] AllObject = [];

    public enum OBJECT_INDEX
    {
        NONE = -1,
        STATUS = 0,
        EQUIP_CHANGE = 1,
        ITEM_UPGRADE = 2,
        SKILL_UPGRADE = 3,
        STATUS_POPUP = 4,
        PET_CHANGE = 5,
        PET_UPGRADE = 6,
        IMTE_CONFIRMATION = 7,
        UPGRADE_CONFIRMATION = 8,
        DRAM_REEL = 9,
        EQUIP_CHECK = 10,
        MATERIAL_SELECT = 11,
        PET_CONFIRMATION = 12,
        PET_PREVIEW = 13,
        MESSAGE = 14,
        PET_EVOLUTION = 15,
        ITEM_CONFIRMATION_CHECK = 16,
        HAMMER_SELECT = 17,
        HAMMER_CONFIRMATION = 18,
        UPGRADE_PERFORM_SELECT = 19,
        RECOMMEND_CONFIRM = 20,
        HAMMER_BELT = 21,
    }

    public void SetActive(OBJECT_INDEX index) => Switch(index, true);

    public void SetNotActive(OBJECT_INDEX index) => Switch(index, false);

    public void AllNotActhive()
    {
        foreach (var panel in AllObject)
            panel.Alive()?.SetActive(false);
    }

    internal SceneObject? Find(OBJECT_INDEX index) => AllObject.ElementAtOrDefault((int)index).Alive();

    void Switch(OBJECT_INDEX index, bool on) => Find(index)?.SetActive(on);
}
