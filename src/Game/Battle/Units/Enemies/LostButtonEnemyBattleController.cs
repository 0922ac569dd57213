namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// The Lost Button: Rolls through its own four holes, from one to the next, as a thread would. A light blow only sends it on; under a heavy one it stays,
/// and out of one of the upper holes it falls.
/// </summary>
public class LostButtonEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Seconds in which it is gone, and back again.</summary>
    const float Through = .35f;

    const float Smallest = .04f;

    /// <summary>So far from its hole it is out of it.</summary>
    const float Aside = .3f;

    /// <summary>Along the stage and up, from the first hole on; the way of a thread that sews a cross.</summary>
    public Vector2[] holes = [new(0, 0), new(3.4f, 2.8f), new(3.4f, 0), new(0, 2.8f)];

    /// <summary>Shares of a blow that it feels: of a light one, and of a heavy one in an upper hole.</summary>
    public float feelsLight = .4f, feelsFall = 1.7f;

    public string rollsSkillName = "", fallsSkillName = "";

    /// <summary>All of it but its name.</summary>
    public Transform? wheel;

    [Lasts("button_hole")]
    internal int hole;

    /// <summary>Place of the first hole.</summary>
    Vector3? first;

    [Lasts]
    int rolledAt = -1;

    /// <summary>Time on the way to another hole; below 0 while it sits in one.</summary>
    float rolling = -1;

    internal bool IsUp => holes[hole].Y > 0;

    protected override void FrameStep()
    {
        base.FrameStep();
        // Whoever pushes it has it leave its hole only for a moment.
        if (first == null || !IsRunning() || IsInHitStop() || mySkillManager.Alive()?.runMoving == true)
            return;
        var battle = QorBattleManager.Instance;
        if (rolling >= 0)
            Roll();
        else if (nowMode == CharaMode.Standby && rolledAt != battle.battleTurn)
        {
            // Struck or not, it is in the next one when the player takes aim.
            rolledAt = battle.battleTurn;
            GoTo((hole + 1) % holes.Length, rollsSkillName);
        }
        else if (nowMode == CharaMode.Standby && Vector3.Distance(Transform.Position, first.Value + Offset) > Aside)
            GoTo(hole, rollsSkillName);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (first != null || nowMode != CharaMode.Standby)
            return;
        first = Transform.Position - Offset;
        rolledAt = QorBattleManager.Instance.battleTurn;
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0)
            return null;
        var isHeavy = HeavyBlows.IsHeavy(hit.TopAssailantBc);
        var felt = !isHeavy ? feelsLight : IsUp ? feelsFall : 1;
        Feel(felt, ref damage, ref attributeDamage);
        if (rolling >= 0 || hit.TopAssailantBc.Alive() is not { } assailant || assailant != QorBattleManager.Instance.nowShotPlayer || !IsFirstBlow())
            return null;
        if (!isHeavy)
            GoTo((hole + 1) % holes.Length, rollsSkillName);
        else if (IsUp)
            // Out of the third it falls into the second, and out of the last into the first.
            GoTo(Array.FindIndex(holes, other => other.Y == 0 && other.X == holes[hole].X), fallsSkillName);
        return null;
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        first = Transform.Position - Offset;
    }

    Vector3 Offset => new(0, holes[hole].Y, holes[hole].X);

    void GoTo(int next, string skill)
    {
        (hole, rolling) = (next, 0);
        GoDirectSkill(skill, false, false);
    }

    /// <summary>Into itself, and out again elsewhere.</summary>
    void Roll()
    {
        var before = rolling;
        rolling += Time.Frame;
        if (before < Through && rolling >= Through)
            Transform.Position = first!.Value + Offset;
        var size = MathF.Max(MathF.Abs(rolling - Through) / Through, Smallest);
        if (rolling >= Through * 2)
            (rolling, size) = (-1, 1);
        wheel.Alive()?.LocalScale = new(size);
        wheel.Alive()?.LocalEuler = new(0, 0, size == 1 ? 0 : 360 * size);
    }
}
