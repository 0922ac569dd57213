namespace Vantoria.Game.Screens.Title;

/// <summary>A page of the menu for everything else; some are shown in a battle too, where there is no such menu.</summary>
public class QorOtherBase : Component
{
    /// <param name="mainScene">The menu; none in a battle.</param>
    public virtual void Init(QorOtherMainScene? mainScene) => Show();

    public virtual void TapBackButton() => QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_SE01_006", 1, 1);

    public virtual void ProcessStart() { }

    public void Show()
    {
        Object.SetActiveTree(true);
        ProcessStart();
    }

    public void Hide() => Object.SetActiveTree(false);
}
