namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// The Great Knot: Three loops lie over each other. The first to be loosened is the one on top; a throw at one that lies below another pulls all of them
/// tight again. Companions who lie around it loosen theirs in their turns: behind it nobody can be thrown directly. With its last loop open it lies there
/// undone, until it has tied itself up.
/// </summary>
public class GreatKnotEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Shares of a blow that it feels tied, with each loop that is open more, and undone.</summary>
    public float tiedFeels = .6f, eachLoop = .15f, undoneFeels = 1.6f;

    /// <summary>Turns for which it stays undone.</summary>
    public int rests = 3;

    public string opensSkillName = "", tightensSkillName = "", undoneSkillName = "";

    /// <summary>From which side each loop is reached, in the order in which they lie.</summary>
    public Side[] order = [Side.Above, Side.Right, Side.Left];

    /// <summary>In the same order.</summary>
    public Transform?[] loops = [];

    [Lasts("loops_open")]
    internal int open;

    [Lasts("ties_at")]
    int tiesAt;

    public enum Side
    {
        Left = 0,
        Above = 1,
        Right = 2,
    }

    internal bool IsUndone => open == order.Length;

    /// <summary>At the end of the stage nobody could get behind it.</summary>
    internal override bool HoldsOn => true;

    public override void ResetData()
    {
        base.ResetData();
        open = 0;
        ShowLoops();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0 || hit.TopAssailantBc.Alive() is not { } assailant)
            return null;
        var battle = QorBattleManager.Instance;
        if (IsUndone && battle.battleTurn >= tiesAt)
            Tie();
        if (!IsUndone && assailant.myUnitType == UnitType.Player)
            Pull(SideOf(assailant), assailant == battle.nowShotPlayer && IsFirstBlow());
        var felt = IsUndone ? undoneFeels : tiedFeels + eachLoop * open;
        Feel(felt, ref damage, ref attributeDamage);
        return null;
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        open = Math.Clamp(open, 0, order.Length);
        ShowLoops();
    }

    /// <summary>Whoever comes down on it is above, also a little beside its middle.</summary>
    internal Side SideOf(QorBattleController2 unit)
    {
        var from = unit.GetTargetPoint() - GetTargetPoint();
        return from.Y > MathF.Abs(from.Z) ? Side.Above : from.Z < 0 ? Side.Left : Side.Right;
    }

    void Pull(Side side, bool isThrow)
    {
        if (side != order[open])
        {
            // A loop that is open gives way. For whoever has not begun yet nothing is lost.
            if (!isThrow || order.AsSpan(0, open).Contains(side))
                return;
            QorBattleManager.Instance.Hints.TellAgain(hintText);
            if (open > 0)
                Tie();
            return;
        }
        open++;
        ShowLoops();
        if (IsUndone)
            tiesAt = QorBattleManager.Instance.battleTurn + rests;
        GoDirectSkill(IsUndone ? undoneSkillName : opensSkillName, false, false);
    }

    void Tie()
    {
        open = 0;
        ShowLoops();
        GoDirectSkill(tightensSkillName, false, false);
    }

    /// <summary>A loop that is open hangs down, wide and limp.</summary>
    void ShowLoops()
    {
        for (var i = 0; i < loops.Length; i++)
            loops[i].Alive()?.LocalScale = i < open ? new(1.25f, .45f, 1) : Vector3.One;
    }
}
