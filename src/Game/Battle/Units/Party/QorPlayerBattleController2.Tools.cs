namespace Vantoria.Game.Battle.Units.Party;

// Some tools bring a skill, which takes the place of the unit's own.
public partial class QorPlayerBattleController2
{
    /// <summary>How far its search boxes look for the unit's own skill; null while no tool has changed them.</summary>
    float[]? usualSight;

    /// <summary>What its class does around its own skill is left out then.</summary>
    protected bool HasToolSkill => GetAvatar()?.GetNowEquip()?.SkillSight > 0;

    public override void NotifyChangeEquip()
    {
        base.NotifyChangeEquip();
        var sight = GetAvatar()?.GetNowEquip()?.SkillSight ?? 0;
        if (sight == 0 && usualSight == null)
            return;
        usualSight ??= Array.ConvertAll(enemySeartchBoxs, box => box.Alive()?.maxSearchLength ?? 0);
        for (var i = 0; i < usualSight.Length; i++)
            enemySeartchBoxs[i].Alive()?.maxSearchLength = sight > 0 ? sight : usualSight[i];
    }
}
