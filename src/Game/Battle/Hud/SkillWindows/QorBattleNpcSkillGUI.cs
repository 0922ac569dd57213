namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>The button of the skills that members have ready for the player's call.</summary>
public partial class QorBattleNpcSkillGUI : SkillButtons
{
    const string Sign = "npc_battle_skill_icon";

    static readonly Color waitColor = new(.55f, .55f, .6f, 1);

    /// <summary>The whole button; parties without such a skill have none.</summary>
    public SceneObject? button;

    public Collider? skillButton1;
    public Sprite? iconSprite;

    /// <summary>Rings around the sign while a skill is ready.</summary>
    public Sprite? skillFlashSprite;

    public QorTweenValuToOnUpdate? skillFlashTween;

    /// <summary>Lights up over the sign when the button comes in with a skill that is ready.</summary>
    public Sprite? additiveFlashIconSprite;

    public ColorTween? flashIconTween;

    protected override void CreationStep()
    {
        base.CreationStep();
        Offer(false);
        if (iconSprite != null && QorDynamicStatusManager.Instance.Alive()?.PrincessSkillIconAtlas.Alive() is { } atlas)
            (iconSprite.Atlas, iconSprite.SpriteName) = (atlas, Sign);
    }

    protected override void StartStep() => Battle?.battleNpcSkillGUI = this;

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battleNpcSkillGUI == this)
            battle.battleNpcSkillGUI = null;
    }

    /// <summary>At the beginning of a battle every skill is ready; one that was interrupted goes on as it was.</summary>
    public void InitBattleNpcSkillDisply(bool resumeRecoveryFlag)
    {
        if (Battle is not { } battle)
            return;
        if (!resumeRecoveryFlag)
            battle.BattleNpcSkillSubKickCountInit();
        SetExecAnim();
        Offer(battle.playerUnits.Exists(unit => unit.Alive()?.GetBattleNpcSkillComponent().Alive() != null));
    }

    /// <summary>Shows whether a skill is ready.</summary>
    public void SetExecAnim()
    {
        var isReady = Battle?.IsBattleNpcSkillReady() == true;
        iconSprite.Alive()?.Color = isReady ? Color.White : waitColor;
        if (skillFlashTween == null)
            return;
        Tween.Stop(skillFlashTween.Object);
        flashIconTween.Alive()?.Enabled = false;
        if (isReady)
        {
            skillFlashTween.PlayValuTo();
            flashIconTween.Alive()?.Restart();
            return;
        }
        skillFlashSprite.Alive()?.Alpha = 0;
        additiveFlashIconSprite.Alive()?.Alpha = 0;
    }

    public void TapSkillButton1()
    {
        if (TakesTouch)
            pushButton(BattleMenu.NpcSkillWindowOpen, 0);
    }

    private protected override bool CheckSkillExec() => QorBattlePrincessSkillGUIWindow.CheckSkillExec();

    private protected override void Appear()
    {
        base.Appear();
        SetExecAnim();
        if (Battle is { } battle && battle.IsBattleNpcSkillReady())
            battle.Tutorial.StartSkillReady();
    }

    void Offer(bool sw)
    {
        button.Alive()?.SetActive(sw);
        skillButton1.Alive()?.Enabled = sw;
    }
}
