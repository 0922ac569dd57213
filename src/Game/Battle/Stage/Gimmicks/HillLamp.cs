namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// A lamp of the Lantern Burrow. There is one flame for all of them: it hops to the lamp that a throw has struck, and the one before goes dark.
/// </summary>
public class HillLamp : QorFrontierSwitchGimmickBattleController
{
    /// <summary>What it lights, there while it burns.</summary>
    public LitPlace? light;

    /// <summary>Kick in which it was lit.</summary>
    [Passing]
    internal int litIn;

    public override void OnSwitch(bool on, bool useSkill, bool instant)
    {
        base.OnSwitch(on, useSkill, instant);
        light.Alive()?.Object.SetActive(on);
        if (!on || instant)
            return;
        litIn = QorBattleManager.Instance.battleTurn;
        TakeFlame(QorBattleManager.Instance, this);
    }

    /// <summary>It is somewhere else now: the lamps that burn go dark.</summary>
    internal static void TakeFlame(QorBattleManager battle, HillLamp? to)
    {
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit.Alive() is HillLamp { IsOn: true } lamp && lamp != to)
                lamp.OnSwitch(false, true, false);
        }
    }
}
