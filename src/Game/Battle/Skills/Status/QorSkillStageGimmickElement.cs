/*
 * Finds one gimmick by name on the current stage and, depending on the mode, starts a normal or an
 * event skill on it or sets it dead.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Lets a gimmick of the stage act, or end.</summary>
public class QorSkillStageGimmickElement : QorSkillBaseElement2
{
    public string stageGimmickName = "";
    public GimmickControllMode gimmickControllMode;
    public int skillIndex;
    public bool isMainSkill = true;

    public enum GimmickControllMode
    {
        None = 0,
        NormalSkill = 1,
        EventSkill = 2,
        Dead = 3,
    }

    public override void RunElement()
    {
        // An empty name, a missing battle or stage, or a name the search doesn't find ends the run
        // without effect.
        if (!IsLive || stageGimmickName == ""
            || QorBattleManager.Instance.Alive()?.nowStageScr.Alive()?.SearchGimmick(stageGimmickName).Alive() is not { } gimmick)
        {
            return;
        }
        // The index and main flag count only for the two skill modes; None matches no case and
        // does nothing.
        switch (gimmickControllMode)
        {
            case GimmickControllMode.NormalSkill:
                gimmick.GoNormalSkill(skillIndex, isMainSkill);
                break;
            case GimmickControllMode.EventSkill:
                gimmick.GoEventSkill(skillIndex, isMainSkill, false);
                break;
            case GimmickControllMode.Dead:
                gimmick.SetGimmickDead();
                break;
        }
    }
}
