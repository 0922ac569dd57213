using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Shows a skill on a stage of its own, again and again.
public partial class QorBattleManager
{
    /// <summary>By job id the job whose preview is shown in its place.</summary>
    public int[] skillPreViewJobChangeTable = [];

    internal bool npcPreView;

    /// <summary>The circle turns while the preview loads.</summary>
    internal bool preViewLoadingCircle;

    /// <summary>Ends the name of the preview's stage.</summary>
    internal string preViewSuffix = "";

    /// <summary>How many variants of the skill there are.</summary>
    internal int preViewLoopCount = 1;

    /// <summary>The variant shown, from 0.</summary>
    internal int preViewStartSkillNo;

    /// <summary>The preview can be used.</summary>
    internal bool InitSkillPreView = true;

    /// <summary>The part of the screen that a preview fills.</summary>
    internal Collider? screenBoxCollider;

    public delegate void UpdateSkillPreviewLabelEventHandler(int jobId, int equipItemId, int previewLoopIndex, int skillLv);

    public event UpdateSkillPreviewLabelEventHandler UpdateSkillPreviewLabelCallback = (_, _, _, _) => { };

    public int preViewEquipItemID { get; set; }

    public int PreviewStartSkillNo => preViewStartSkillNo;

    public int GetpreViewEquipItemID() => preViewEquipItemID;

    public bool IsSkillPreView() => battleMode == BattleMode.Preview;

    public void StartSkillPreview(int job, int lv, bool npc, int equipItemID, Collider? screenBox, SkillPreviewType skillPreviewType, int skillNo = 0) =>
        throw new NotImplementedException();

    internal IEnumerator startPreViewState() => throw new NotImplementedException();

    internal IEnumerator setupPreViewStage(bool isDestroyBattle) => throw new NotImplementedException();

    internal IEnumerator loadPreViewStage(int job, string suffix, int skilllv, int stageLayer, bool isDestroyBattle) => throw new NotImplementedException();

    void UpdateSkillPreviewLabel() => UpdateSkillPreviewLabelCallback(nowStageID, preViewEquipItemID, preViewStartSkillNo, nowStageLv);
}
