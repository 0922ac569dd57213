namespace Vantoria.Game.Battle.Hud;

/// <summary>A window of the battle, which turns with the screen.</summary>
public partial class QorBattleGUIBase : Component
{
    internal bool isShow;

    public virtual void ShowWindow(bool sw) => throw new NotImplementedException();

    /// <summary>Plays the window's tweens without opening or closing it.</summary>
    public void StartAnimation(bool sw) => throw new NotImplementedException();

    public virtual void SetActive(bool sw) => throw new NotImplementedException();

    public void EnableButton() => throw new NotImplementedException();

    public void DisableButton() => throw new NotImplementedException();

    public bool IsOpen() => isShow;

    public virtual void ChangeScreenRotation(ScreenRotation sr) => throw new NotImplementedException();

    /// <summary>The ways in which a window can be shown.</summary>
    public enum ScreenRotation
    {
        All = 0,
        H = 1,
        V = 2,
    }
}
