/*
 * Shows an object on an enemy while the unit holds a buff of one type, and starts a skill when
 * that buff is gone. Buff changes switch the object, while the late step repaints it when the
 * avatar's colour has changed.
 */
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Has something over its head for as long as one effect lasts.</summary>
public class QorGriamoreEnemyBattleController : QorRankUpEnemyBattleController
{
    public BuffType buffType = BuffType.ATField;

    public string shieldBrokenSkillName = "";
    public SceneObject? shieldObject;

    /// <summary>Of that thing, as of the unit.</summary>
    [Passing]
    Color color = Color.White;

    protected override void LateStep()
    {
        base.LateStep();
        if (shieldObject.Alive() is { } shield && GetAvatar()?.GetNowModelColor() is { } now && now != color)
            QorAvatarManager.Paint(shield, color = now);
    }

    public override void NotifyChangeBuff(bool isShow, BuffType[]? deleteBuffs)
    {
        base.NotifyChangeBuff(isShow, deleteBuffs);
        // The object's own active state tells whether anything changed, so changes to other buffs
        // don't start the broken skill again.
        var isHeld = GetBuff(buffType) != null;
        if (shieldObject.Alive() is not { } shield || shield.ActiveSelf == isHeld)
            return;
        if (isHeld)
            shield.SetActive(true);
        else
            BreakShield();
    }

    void BreakShield()
    {
        // Hidden before the skill starts: a buff change reported meanwhile finds both states equal
        // and returns.
        shieldObject.Alive()?.SetActive(false);
        goSkill(shieldBrokenSkillName, false, false);
    }
}
