/*
 * Creates the marks of weak points and keeps them in one list, through which they are shown,
 * timed, hidden and destroyed together, or destroyed for one unit by its id. A new mark starts
 * hidden, so ShowWeakPoint or ShowWeakPointTimer has to follow.
 */
namespace Vantoria.Game.Battle.Hud.Aiming;

// The marks of weak points.
public partial class QorBattleShotLineManagerGUI
{
    /// <summary>At the origin of the world: the marks place themselves there.</summary>
    public Transform? weakPointParent;

    public SceneObject? weakPointTemplate;

    readonly List<QorBattleWeakPointGUI> weakScrs = [];

    public void AddWeakPoint(QorBattleController2 unit, Transform target)
    {
        if (Instantiate(weakPointTemplate, weakPointParent)?.Get<QorBattleWeakPointGUI>() is not { } mark)
            return;
        mark.SetTarget(unit, target);
        mark.Init();
        weakScrs.Add(mark);
    }

    public void DelWeakPoint(int id)
    {
        // Runs backwards because RemoveAt moves the later marks down by one. It goes on after a
        // match, since several marks may carry the id of the same unit.
        for (var i = weakScrs.Count - 1; i >= 0; i--)
        {
            if (weakScrs[i].linkId != id)
                continue;
            Destroy(weakScrs[i].Alive()?.Object);
            weakScrs.RemoveAt(i);
        }
    }

    public void DelAllWeakPoint()
    {
        foreach (var mark in weakScrs)
            Destroy(mark.Alive()?.Object);
        weakScrs.Clear();
    }

    public void ShowWeakPoint()
    {
        foreach (var mark in weakScrs)
            mark.Alive()?.Show();
    }

    public void HideWeakPoint()
    {
        foreach (var mark in weakScrs)
            mark.Alive()?.Hide();
    }

    public void ShowWeakPointTimer(float disptime, float delaytime)
    {
        foreach (var mark in weakScrs)
            mark.Alive()?.Restart(disptime, delaytime);
    }
}
