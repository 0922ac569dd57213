/*
 * Plays the opening of a stage as routines. The area variant first lightens the area from
 * EraseColor to DrawColor, then starts the stage variant, which shows the picture, makes the stage
 * tappable and reports to sManager.StageOpened. A touch sets isHurried, which ends the remaining
 * waits of the stage variant but skips none of its steps. Init must have set sManager before
 * either start.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Effects at the opening of a stage or of a whole area.
public partial class QorStageIcon
{
    const float AreaTime = 1;

    /// <summary>The player has seen enough of the opening.</summary>
    bool isHurried;

    public void StartOpenEffect()
    {
        Object.SetActive(true);
        UpdateImageState(false);
        StartRoutine(OpenStageEffect());
    }

    public void StartOpenAreaEffect() => StartRoutine(StartAreaMaterialEffect(StageID / 100));

    /// <summary>The area brightens; then its stage appears.</summary>
    IEnumerator StartAreaMaterialEffect(int area)
    {
        var map = sManager.StageIconBaseScript;
        map.SkillManager.ElementAtOrDefault(area - 1).Alive()?.ExecMainAssetSkill("P_GUI_Skill:AreaUnLockSkill");
        var light = new QorAnimeLinearFloat(null, map.EraseColor, map.DrawColor, AreaTime, QorAnimeBase.LoopMode.None);
        while (light.Update())
        {
            map.SetAreaColor(area, light.getValue());
            yield return Wait.FrameEnd;
        }
        // The loop leaves without applying the value of the Update that ended it, so it is applied
        // here.
        map.SetAreaColor(area, light.getValue());
        StartOpenEffect();
    }

    IEnumerator OpenStageEffect()
    {
        // A touch during an earlier opening would otherwise cut these waits too.
        isHurried = false;
        QorInputManager.inputTouchDownEvent += Hurry;
        SkillManager.Alive()?.ExecMainAssetSkill("P_GUI_Skill:StageUnLockSkill");
        yield return Look(1.9f);

        UpdateImageState(true);
        var burst = sManager.StageIconBaseScript.Burst;
        if (burst != null)
        {
            burst.Transform.Position = ImageBaseScale.Transform.Position;
            burst.Play();
        }
        ImageBaseScale.Transform.LocalScale = new(0.00000001f, 0.00000001f, 1);
        ImageBaseScale.Enabled = true;
        yield return Look(0.5f);

        // Must precede UpdateColliderState, which leaves a stage without a Closed object
        // untappable while OpenStage is false.
        OpenStage = true;
        UpdateColliderState(true);
        CheckStageBuff();
        yield return Look(0.5f);
        QorInputManager.inputTouchDownEvent -= Hurry;
        sManager.StageOpened();
    }

    IEnumerator Look(float seconds)
    {
        var end = Time.Now + seconds;
        while (Time.Now < end && !isHurried)
            yield return null;
    }

    void Hurry(Vector2 position) => isHurried = true;

    /// <summary>
    /// An icon disabled halfway may not reach the removal in OpenStageEffect. Removing an absent
    /// handler does nothing.
    /// </summary>
    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Hurry;
}
