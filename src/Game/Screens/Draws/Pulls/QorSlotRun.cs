using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One pull at a bell's rope: pays it, lets bundles drop, opens them, and gives the loft back.</summary>
public partial class QorSlotRun : Component
{
    /// <summary>Darkens the loft's board while the bell is rung.</summary>
    public QorMaskAnimation? ma;

    /// <summary>Where bundles hang: the first place is for a single one, the others for many.</summary>
    public Transform?[] itemPositions = [];

    public SceneObject? slotItemPrefab, newItemGetPrefab;

    /// <summary>Heard when the bundles open.</summary>
    public string soundEndAssetPath = "";
    public float soundEndVolume = 1;

    /// <summary>What came, in the server's order.</summary>
    internal readonly List<ResultSlotItemData> m_ResultSlotItemDatas = [];

    /// <summary>The rolls of the patient bell.</summary>
    internal List<List<ResultSlotItemData>> slotRedrawRedumeItemDatas = [];

    internal readonly List<SlotRedrawChangeItemData> slotRedrawChangeItemDatas = [];

    /// <summary>Whose skills were shown since the rope was pulled: once is enough.</summary>
    internal readonly List<int> slotRedrawOnceSeenSkillPreviewList = [];

    internal readonly List<QorSlotItem> slotItemList = [];

    /// <summary>The last request came to nothing.</summary>
    internal bool serverError;

    /// <summary>A help page about growing beyond oneself follows the pull.</summary>
    internal bool DrawTransmigrationTutorial;
    internal int TutorialID;

    /// <summary>The pull waits for the reveal, a list or a choice in front of it.</summary>
    public bool ItemGetEndPerform { get; internal set; }

    /// <summary>As <see cref="ItemGetEndPerform"/>, for a further roll during which the pull itself waits.</summary>
    public bool RedrawEndPerform { get; internal set; }

    /// <param name="num">How many bundles are asked for.</param>
    public IEnumerator StartSlot(int num) => throw new NotImplementedException();

    public void ItemGetPerformEnd() => ItemGetEndPerform = false;

    public void RedrawPerformEnd() => RedrawEndPerform = false;

    /// <summary>One thing that came.</summary>
    /// <param name="IsNew">The player had none before.</param>
    /// <param name="IsAdditional">The eleventh of ten.</param>
    internal sealed record ResultSlotItemData(bool IsNew, int ItemId, bool IsAdditional, int ItemNum = 0);

    /// <summary>What the server has changed into something else, because the player can't have more of it.</summary>
    internal sealed record SlotRedrawChangeItemData(bool IsNew, int BeforeItemId, int AfterItemId, int ItemNum);
}
