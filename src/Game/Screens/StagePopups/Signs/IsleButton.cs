namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>A small button on an isle that comes and goes. A longer press drags the map.</summary>
public abstract class IsleButton : Component
{
    public float JudgeTapSecond = 0.5f;

    internal QorStageSelectManager sManager;
    internal int StageID;

    /// <summary>-1 while nothing is pressed.</summary>
    float TapStartTime = -1;

    public void PressScreen()
    {
        TapStartTime = Time.SteadyNow;
        sManager.StageIconBaseMoveManager.PressScreen();
    }

    public void TapRankingButton(SceneObject button)
    {
        QorStageIcon.Release(sManager, button, TapStartTime, JudgeTapSecond, _ =>
        {
            // Only the middle isle reacts, because its neighbours are partly visible.
            if (sManager.sMiscellaneous.CheckActiveStage(StageID))
                Open();
        });
        TapStartTime = -1;
    }

    protected abstract void Open();
}
