namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>A window of a screen outside of battles, which shows or hides it as a whole.</summary>
public class QorSceneGUIBase : TweenedWindow
{
    public Panel? myPanel;

    public override void editorSetup()
    {
        base.editorSetup();
        myPanel = Object.GetBelow<Panel>(inactive: true);
    }

    public virtual void ChangeScreenRotation(ScreenRotation sr)
    {
        if (targetScreenRotation != ScreenRotation.All)
            changeLayer((int)(sr == targetScreenRotation ? Layer.UI2D : Layer.NoneDraw));
    }

    void changeLayer(int l)
    {
        foreach (var part in myLayerObjects ?? [])
            part.Alive()?.Layer = l;
    }

    public override void setActive(bool sw)
    {
        activeFlag = sw;
        myPanel.Alive()?.Enabled = sw;
    }

    /// <summary>Heard from every button of the window.</summary>
    public void pushButton() => TakePress();
}
