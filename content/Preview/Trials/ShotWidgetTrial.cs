/*
 * Leads a disabled unit through its shot modes by hand, so that one widget at a time can be
 * watched. Each step goes through Turn, which sets the mode, raises the change with the mode
 * before it, and on Set binds a widget that does not have the unit yet.
 */
namespace Vantoria.Content.Preview.Trials;

/// <summary>A unit that is pulled and let go by buttons, with a dial or a choice beside it.</summary>
public class ShotWidgetTrial : Component
{
    public SceneObject[] widgets = [];

    QorPlayerBattleController2 unit = null!;
    QorBattleShotUIBase? widget;
    int shown = -1;

    protected internal override void StartStep()
    {
        unit = Object.Child("Unit").With<QorPlayerBattleController2>(unit => unit.Enabled = false);
        Next();
    }

    public void Next()
    {
        // Starting from -1, the first call shows widget 0; after the last it begins again. There
        // must be at least one.
        shown = (shown + 1) % widgets.Length;
        if (widget != null)
            Destroy(widget.Object);
        widget = Instantiate(widgets[shown], Transform)!.Get<QorBattleShotUIBase>()!;
        widget.Object.Transform.LocalScale = new(2, 2, 1);
        Turn(CharaMode.RouletteWait);
        Turn(CharaMode.Set);
    }

    public void Pull()
    {
        if (unit.nowMode != CharaMode.Set)
            Turn(CharaMode.Set);
        Turn(CharaMode.Pull);
    }

    public void GiveUp() => Turn(CharaMode.Set);

    public void LetGo()
    {
        Turn(CharaMode.ShotWait);
        Turn(CharaMode.Shot);
    }

    void Turn(CharaMode mode)
    {
        var before = unit.nowMode;
        unit.nowMode = mode;
        unit.OnChangedCharaMode.Raise(before);
        if (mode == CharaMode.Set && widget!.userBC != unit)
            widget.SetUser(unit);
    }
}
