using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Has one companion after another play its skills among the foes of a battle, from either side of them.</summary>
internal sealed class Rehearsal(QorBattleManager battle)
{
    /// <summary>From the nearest foe.</summary>
    public const float Distance = 2.4f;

    /// <summary>Seconds until a skill has ended. Skills with a choice take longer, and need a pause afterwards.</summary>
    const float Usual = 4, Longest = 15, Rest = 1.5f;

    /// <summary>Seconds in which a companion turns round, and the camera finds everybody.</summary>
    const float Turning = .4f, CameraTime = .1f;

    /// <summary>Turns until it is his again.</summary>
    const int Party = 4;

    public QorBattleManager Battle => battle;

    /// <summary>Where the foes stood when the battle began.</summary>
    public List<Vector3> Places { get; } = battle.enemyUnits.ConvertAll(foe => foe.Transform.Position);

    /// <summary>Of light or of the dark, as they came.</summary>
    public Dictionary<QorBattleController2, int> Sides { get; } = battle.enemyUnits.ToDictionary(foe => foe, foe => foe.GetDefNewAttribute());

    /// <summary>Begins a battle for a party of such companions, in which all blows of a kind are equally hard.</summary>
    /// <param name="give">Gives them other weapons than their usual ones.</param>
    public static Rehearsal Begin(BattleGround ground, int stage, int level, UnitDef[] party, Action<UnitDef[]>? give = null)
    {
        BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
        give?.Invoke(party);
        var battle = ground.Begin(stage, level, hasHelper: false);
        BlowPictures.UntilReady(battle);
        HideWeakSpots(battle);
        return new(battle);
    }

    /// <summary>The foes are where they were, and stay: the next skill needs them, too.</summary>
    public void RestoreFoes(float health)
    {
        foreach (var (foe, place) in battle.enemyUnits.Zip(Places))
        {
            foe.Transform.Position = place;
            // Whoever weakens foes would help those who come after him.
            foe.ResetAllSkillBuff(true);
            foe.AddFeature(UnitFeature.InvalidInstantDeath);
            foe.hpMaxPower = health;
            ((QorEnemyBattleController2)foe).bossEnemy = true;
            foe.hpPower = foe.GetMaxHp();
        }
    }

    /// <summary>The player may have the same trade.</summary>
    public QorPlayerBattleController2 Member(UnitDef who) =>
        battle.playerUnits.OfType<QorPlayerBattleController2>().First(unit => unit.isNpc && unit.GetJob() == who.Job);

    /// <summary>As in a battle: nobody jumps out of the picture.</summary>
    void ShowAll() =>
        battle.battleCameraScr.Alive()?.SetAutoCameraToAllCharacter(CameraTime, null, 3, false, false, Qor2DCameraController.EndLimitMode.None, true);

    /// <summary>With them it would depend on a hand's breadth how hard a blow is.</summary>
    public static void HideWeakSpots(QorBattleManager battle)
    {
        foreach (var foe in battle.enemyUnits)
            for (var part = PartsType.Parts1; part <= PartsType.Parts3; part++)
                foe.GetAvatar()?.InactiveWeakPoint(part);
    }

    /// <summary>For those who look at the picture's edges first, after the party has moved.</summary>
    public void WaitForCamera()
    {
        ShowAll();
        for (var end = Time.Now + 2 * CameraTime; Time.Now < end;)
            BlowPictures.StepUnseen();
    }

    /// <summary>Beside the foes a board may rise, and below it nobody can stand.</summary>
    public static Vector3 OnTop(Vector3 place)
    {
        const float high = 3, body = .6f;
        return PhysicsWorld.SphereCast(place + new Vector3(0, high, 0), body, -Vector3.UnitY, out var top, high - body, Layers.Mask((int)Layer.Default),
            TriggerHits.Ignore) ? place + new Vector3(0, high - top.Distance - body, 0) : place;
    }

    /// <param name="eachFrame">Called as long as the skill lasts.</param>
    public void Play(QorPlayerBattleController2 unit, bool isTap, bool isFromRight, Action eachFrame, float distance = Distance) =>
        PlayAt(unit, isTap, OnTop(isFromRight ? Places.MaxBy(place => place.Z) + new Vector3(0, 0, distance)
            : Places.MinBy(place => place.Z) - new Vector3(0, 0, distance)), eachFrame);

    public void PlayAt(QorPlayerBattleController2 unit, bool isTap, Vector3 from, Action eachFrame)
    {
        unit.Transform.Position = from;
        ShowAll();
        // Flights lead to the right, also past the last foe; whoever stands turns to the foes.
        unit.SetDir(new(0, 0, 1));
        unit.FixedLeftRightDirection();
        unit.SearchingTarget();
        unit.SetNowMode(isTap ? CharaMode.Shot : CharaMode.Standby);
        if (!isTap)
        {
            // Some do good to whoever acts after them.
            foreach (var member in battle.playerUnits)
                member.SetAttackOrder(member == unit ? 0 : 1);
            unit.ResetDirLockTime();
            var place = unit.Transform.Position;
            for (var turned = Time.Now + Turning; Time.Now < turned;)
                BlowPictures.StepUnseen();
            // Meanwhile he has set off for his place in the row.
            unit.Transform.Position = place;
        }
        unit.SetNowMode(isTap ? CharaMode.TapSkill : CharaMode.SecondSkill);
        if (isTap)
            unit.GoTapSkill();
        else
            unit.GoNormalSkill();
        var (latest, end) = (Time.Now + Longest, Time.Now + Usual);
        while (Time.Now < end)
        {
            BlowPictures.StepUnseen();
            if (unit.IsTapSkillInterval() && Time.Now < latest)
                end = MathF.Max(end, Time.Now + Rest);
            eachFrame();
        }
        if (unit.Object.Active)
        {
            unit.SetNowMode(CharaMode.Standby);
            EndRound(unit);
        }
    }

    /// <summary>Until his next turn the others have theirs, and what he has called fades meanwhile.</summary>
    public void EndRound(QorPlayerBattleController2 unit)
    {
        for (var turn = 0; turn < Party; turn++)
        {
            unit.NotifyTurnEnd();
            foreach (var called in battle.summonUnits.ToArray().OfType<QorSummonBattleController2>())
            {
                called.AddBattleTurn();
                if (called.CheckDestroy())
                    called.RunDestroy();
            }
        }
    }
}
