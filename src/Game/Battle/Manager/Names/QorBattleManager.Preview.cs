namespace Vantoria.Game.Battle.Manager;

// A skill that is shown outside of any battle, under the names by which screens and units ask for it.
public partial class QorBattleManager
{
    /// <summary>Indexed by job id: the job whose preview is shown instead.</summary>
    public int[] skillPreViewJobChangeTable = [];

    public delegate void UpdateSkillPreviewLabelEventHandler(int jobId, int equipItemId, int previewLoopIndex, int skillLv);

    public event UpdateSkillPreviewLabelEventHandler UpdateSkillPreviewLabelCallback
    {
        add => Preview.Changed += value;
        remove => Preview.Changed -= value;
    }

    internal bool InitSkillPreView => Preview.IsReady;

    internal int preViewStartSkillNo => Preview.Variant;

    public int preViewEquipItemID
    {
        get => Preview.Weapon;
        set => Preview.Weapon = value;
    }

    public int GetpreViewEquipItemID() => Preview.Weapon;

    public bool IsSkillPreView() => battleMode == BattleMode.Preview;

    public void StartSkillPreview(int job, int lv, bool npc, int equipItemID, Collider? screenBox, SkillPreviewType skillPreviewType,
        int skillNo = 0) => Preview.Begin(job, lv, npc, equipItemID, screenBox, skillPreviewType, skillNo);
}
