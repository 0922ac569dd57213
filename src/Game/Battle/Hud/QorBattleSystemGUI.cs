namespace Vantoria.Game.Battle.Hud;

/// <summary>The announcements of a battle: bonuses of the party, waves, bosses, and the hand that shows how to pull.</summary>
public partial class QorBattleSystemGUI : QorBattleGUIBase
{
    public QorWaveLabelGUI? waveGUI;
    public QorBattleTutorialGUI? tutorialGUI;
    public ShortPullHint? shortPull;
    public QorFreeLabelGUI? freeLabel;
    public Label? EnemyPopErrorLabel;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    protected override void StartStep()
    {
        Battle?.battleSystemGUI = this;
        Init();
        waveBossObject.Alive()?.SetActive(false);
        if (EnemyPopErrorLabel != null)
            (EnemyPopErrorLabel.Text, EnemyPopErrorLabel.Enabled) = ("", false);
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += HearTouch;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= HearTouch;

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battleSystemGUI == this)
            battle.battleSystemGUI = null;
    }

    /// <summary>The start of a battle: nothing is announced yet.</summary>
    public void Init()
    {
        HideBonuses();
        waveGUI.Alive()?.Init();
        StopTutorial();
    }

    public override void ChangeScreenRotation(ScreenRotation sr)
    {
        base.ChangeScreenRotation(sr);
        PlaceTapes(sr == ScreenRotation.H);
        waveGUI.Alive()?.subWaveLabel.Alive()?.ChangeScreenRotation(sr);
    }

    void HearTouch(Vector2 place) => EndBonuses();

    public void DispFreeMessage(string msg, float time) => freeLabel.Alive()?.DispMessage(msg, time);

    public void DispFreeMessage(string msg, float time, Color col) => freeLabel.Alive()?.DispMessage(msg, time, col);

    /// <summary>A hand shows how to pull (1) or to tap (2).</summary>
    /// <param name="offset">Offset from the target, or a position on the screen without one.</param>
    /// <param name="animeVec">Direction of the pull.</param>
    public void StartTutorial(int animeType, Transform? target, Vector3 offset, Vector3 animeVec) =>
        tutorialGUI.Alive()?.StartAnimation((QorBattleTutorialGUI.TutorialAnime)animeType, target, offset, animeVec);

    /// <summary>Takes away the hand that shows how to pull.</summary>
    public void StopTutorial() => tutorialGUI.Alive()?.StopAnimation();
}
