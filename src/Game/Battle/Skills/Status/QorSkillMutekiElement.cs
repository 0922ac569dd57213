namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Nothing can harm its unit while the skill runs, or for a given time.</summary>
public class QorSkillMutekiElement : QorSkillBaseElement2
{
    public bool isMuteki;

    /// <summary>Blows go through the unit.</summary>
    public bool disableCollider;

    /// <summary>The unit may leave the stage.</summary>
    public bool disableOutCheck;

    public bool enableOnSkillPreview;

    /// <summary>Seconds in which the unit stands still for the weight of a blow don't count.</summary>
    public bool resetStateAfterKeepTime;

    /// <summary>Seconds; null while nothing was changed.</summary>
    float? left;

    public override void RunElement()
    {
        if (!IsLive || left != null || parentBattleController == null || (IsSkillPreView() && !enableOnSkillPreview))
            return;
        left = keepTime;
        Protect(true);
    }

    public override void UpdateElement()
    {
        base.UpdateElement();
        if (!resetStateAfterKeepTime || left is not > 0 || parentSkillManagerScr.Alive()?.IsHitStop() == true)
            return;
        left -= Time.Frame;
        if (left <= 0)
            Protect(false);
    }

    public override void EndElement()
    {
        base.EndElement();
        if (left != null)
            Protect(false);
        left = null;
    }

    public override void Recycle()
    {
        base.Recycle();
        left = null;
    }

    void Protect(bool on)
    {
        if (parentBattleController.Alive() is not { } unit)
            return;
        if (isMuteki)
            unit.SetMuteki(on);
        if (disableCollider)
            unit.SetColliderHit(!on);
        if (disableOutCheck)
            unit.disableOutCheck = on;
    }
}
