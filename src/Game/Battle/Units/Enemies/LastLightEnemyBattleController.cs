using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// The Last Light: It is the lamp for everybody. The throw that strikes it puts it out, and whoever was thrown sits in the dark; until it burns again,
/// only other lamps show where it is. As it wakes, it takes the flame back from them.
/// </summary>
public class LastLightEnemyBattleController : LightShyEnemyBattleController
{
    /// <summary>Kicks until it burns again.</summary>
    public int rests = 4;

    /// <summary>On whoever has put it out.</summary>
    public string darkSkillName = "";

    /// <summary>Its own.</summary>
    public LitPlace? light;

    [Lasts("burns_at")]
    int burnsAt;

    protected override void FrameStep()
    {
        if (light.Alive() is { } own && QorBattleManager.Instance.Alive() is { } battle)
        {
            if (own.Object.ActiveSelf != battle.battleTurn >= burnsAt)
            {
                own.Object.SetActive(battle.battleTurn >= burnsAt);
                if (own.Object.ActiveSelf)
                    HillLamp.TakeFlame(battle, to: null);
            }
            // Its halo stays behind it, wherever it turns.
            if (own.Transform.Rotation != Quaternion.Identity)
                own.Transform.Rotation = Quaternion.Identity;
        }
        base.FrameStep();
    }

    protected override QorDamageData AnswerHit(QorDamageData result, in QorAddDamageData hit)
    {
        var battle = QorBattleManager.Instance;
        if (result.DamageValue > 0 && battle.battleTurn >= burnsAt && hit.TopAssailantBc.Alive() is { } thrown && thrown == battle.nowShotPlayer)
        {
            burnsAt = battle.battleTurn + rests;
            thrown.GoDirectSkill(darkSkillName, false, false);
        }
        return base.AnswerHit(result, hit);
    }
}
