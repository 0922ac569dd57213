/*
 * Hides the units of the stage on the first live run and remembers each one it hid, so that
 * EndElement shows just those again. m_IsHide stops later runs from hiding once more, which also
 * means that units arriving afterwards stay visible. SetupElement clears it for the next use.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Hides all units on the stage until the skill is over.</summary>
public class QorSkillHideObjectElement : QorSkillBaseElement2
{
    const float FadeTime = 1;

    /// <summary>All but the owner.</summary>
    public bool m_WithoutMe;
    public bool m_FadeAnimation;

    bool m_IsHide;
    readonly List<QorBattleController2> m_HideObjects = [];

    public override void SetupElement()
    {
        base.SetupElement();
        m_IsHide = false;
    }

    public override void RunElement()
    {
        if (!IsLive || m_IsHide || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        m_IsHide = true;
        HideAll(battle.playerUnits);
        HideAll(battle.petUnits);
        HideObject(battle.princessUnit);
        HideAll(battle.enemyUnits);
        HideAll(battle.coinUnits);
        HideAll(battle.itemUnits);
    }

    public override void EndElement()
    {
        // A unit that has gone meanwhile becomes null here, and Show passes over it.
        foreach (var unit in m_HideObjects)
            Show(unit.Alive(), true);
        // Emptied so that a second call shows nothing again.
        m_HideObjects.Clear();
    }

    void HideAll<T>(List<T> units) where T : QorBattleController2
    {
        foreach (var unit in units)
            HideObject(unit);
    }

    void HideObject(QorBattleController2? bc)
    {
        // The fallen and the hidden would stand there afterwards.
        if (bc == null || (m_WithoutMe && bc == parentBattleController) || bc.GetAvatar()?.GetRendererLayer() == (int)Layer.NoneDraw)
            return;
        // Only units hidden here get into the list; one that was skipped is left alone at the end
        // too.
        Show(bc, false);
        m_HideObjects.Add(bc);
    }

    void Show(QorBattleController2? unit, bool sw)
    {
        if (unit == null)
            return;
        // A unit without an avatar can't fade and is switched at once, even with m_FadeAnimation.
        if (m_FadeAnimation && unit.GetAvatar() is { } avatar)
            avatar.SetAlphaAnimation(sw ? 1 : 0, FadeTime, false);
        else
            unit.SetDisplay(sw, false);
    }
}
