namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>A window that the player leaves by one button, which comes when everything has been shown.</summary>
public abstract class NextButtonGUI : QorBattleGUIBase
{
    public SceneObject? NextButton;
    public ScaleTween? NextButtonTween;

    public bool nextButtonPermitFlag { get; private set; }

    protected abstract BattleMenu Next { get; }

    public void EnableNextButton(bool flag, bool anim)
    {
        NextButton.Alive()?.SetActive(flag);
        if (anim)
            NextButtonTween.Alive()?.Restart();
        nextButtonPermitFlag = flag;
    }

    public void TapNextButton()
    {
        if (nextButtonPermitFlag)
            pushButton(Next, 0);
    }
}
