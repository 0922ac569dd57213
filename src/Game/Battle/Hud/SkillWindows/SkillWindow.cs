using System.Collections;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>A window that tells of a skill and lets the player use it.</summary>
public abstract class SkillWindow : QorBattleGUIBase
{
    /// <summary>Unfolds the window, whose object is switched off while it is closed.</summary>
    public Tweener? panelTweenScale;

    public Collider? okButton;

    /// <summary>Stands in the button's place while it cannot be used.</summary>
    public SceneObject? pekeSprite;

    /// <summary>Open, or about to be.</summary>
    internal bool openFlag;

    /// <summary>True from opening until the closing animation has ended.</summary>
    internal bool skillWindowOpenFlg;

    /// <summary>The skill was started from this opening.</summary>
    internal bool onceFlg;

    /// <summary>Skill that shows the window's effects in the battle's camera.</summary>
    QorSkill2? playQorSkill;

    private protected static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    private protected abstract bool MayStayOpen { get; }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += GoBack;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (openFlag && !MayStayOpen)
            Close();
    }

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= GoBack;

    public void Close()
    {
        if (!openFlag)
            return;
        openFlag = false;
        panelTweenScale.Alive()?.Play(false);
    }

    public void TapCancelButton() => Close();

    public bool IsSkillPlay() => playQorSkill.Alive() is { } skill && !skill.IsEnd();

    private protected void Unfold()
    {
        openFlag = skillWindowOpenFlg = true;
        playQorSkill = null;
        panelTweenScale.Alive()?.Object.SetActive(true);
        panelTweenScale.Alive()?.Play();
    }

    /// <summary>The battle gets its touches back once nothing of the window is seen.</summary>
    private protected void EndFolding(BattleMenu closed)
    {
        if (openFlag || !skillWindowOpenFlg)
            return;
        panelTweenScale.Alive()?.Object.SetActive(false);
        skillWindowOpenFlg = onceFlg = false;
        pushButton(closed, 0);
    }

    private protected void SetOkButtonDisp(bool isActive)
    {
        pekeSprite.Alive()?.SetActive(!isActive);
        if (okButton.Alive() is not { } button)
            return;
        button.Enabled = isActive;
        button.Object.SetActive(isActive || pekeSprite == null);
    }

    /// <summary>The skill has the camera until it has ended; then the battle can be interrupted again.</summary>
    private protected bool Plays(QorBattleManager battle, Func<SceneObject?> start)
    {
        battle.SetCameraControl(false);
        playQorSkill = start()?.Get<QorSkill2>();
        if (playQorSkill == null)
        {
            battle.SetCameraControl(true);
            return false;
        }
        StartRoutine(GiveBack(battle));
        return true;
    }

    IEnumerator GiveBack(QorBattleManager battle)
    {
        do
            yield return Wait.FrameEnd;
        while (IsSkillPlay());
        // Dropped, because the pool may reuse the skill for another unit.
        playQorSkill = null;
        battle.ResumeSnapshot(false, true);
        battle.SetCameraControl(true);
    }

    void GoBack()
    {
        if (!openFlag)
            return;
        QorSoundManager2.Instance?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Close();
    }
}
