using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows the skill of one unit as soon as the game's tables are there; for test scenes.</summary>
public class QorPreviewTest : Component
{
    public int job = 1;
    public int skillLv = 1;

    /// <summary>Index of the unit's skill.</summary>
    public int skillNo;

    public bool npc;
    public bool equipWeapon;
    public int equipID;

    /// <summary>Takes the touches of the preview.</summary>
    public Collider? screenBox;

    protected override void StartStep() => StartRoutine(StartPreview());

    IEnumerator StartPreview()
    {
        yield return Wait.FrameEnd;
        yield return StartRoutine(QorDataTableManager.Instance.WaitAllLoading());
        var battle = QorBattleManager.Instance;
        battle.SetUpSpecialSkillDatas();
        QorBuff2.InitializeStatic();
        battle.StartSkillPreview(job, skillLv, npc, equipWeapon ? equipID : 0, screenBox, SkillPreviewType.PREVIEW_TEST, skillNo);
    }
}
