using System.Collections;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// The Hush of the Lantern Burrow: where no light falls, one sees only an outline with two eyes, and blows hardly find it. Some put out a lamp with each
/// of their turns.
/// </summary>
public class LightShyEnemyBattleController : QorEnemyBattleController2
{
    const string HomeKey = "hole_z";

    /// <summary>Units a second.</summary>
    const float Creeps = 1.6f;

    /// <summary>Share of a blow that it feels in the dark.</summary>
    public float feelsInDark = .3f;

    /// <summary>Each of its turns puts out the nearest lamp, so many seconds after it has begun; none with 0.</summary>
    public float sneezesAfter;

    /// <summary>Leaves a lamp alone that was lit just before, so that it also shines for the next throw.</summary>
    public bool isSlow;

    public string appearsSkillName = "";

    /// <summary>How it looks by light and without. None where it always looks the same.</summary>
    public SceneObject? lit, shade;

    [Passing]
    readonly List<LitPlace> places = [];

    /// <summary>Where it came in: unseen it creeps back there, however far it was thrown.</summary>
    float? home;

    public bool IsSeen { get; private set; } = true;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode != CharaMode.Standby)
            return;
        home ??= Transform.Position.Z;
        // Others who shine may have come in since.
        places.Clear();
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        battle.GetWaveStageScr().Alive()?.GetAllBelow(places, inactive: true);
        AddCarried(battle.enemyUnits);
        AddCarried(battle.gimmickUnits);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        var isSeen = IsLit() || !IsRunning();
        if (!isSeen && nowMode == CharaMode.Standby && !IsInHitStop() && home is { } hole && Transform.Position is var place && place.Z != hole)
            Transform.Position = place with { Z = place.Z + Math.Clamp(hole - place.Z, -Creeps * Time.Frame, Creeps * Time.Frame) };
        if (isSeen == IsSeen)
            return;
        IsSeen = isSeen;
        lit.Alive()?.SetActive(isSeen);
        shade.Alive()?.SetActive(!isSeen);
        if (isSeen && IsRunning())
            GoDirectSkill(appearsSkillName, false, false);
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage > 0 && !IsLit())
            Feel(feelsInDark, ref damage, ref attributeDamage);
        return null;
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        if (sneezesAfter > 0)
            StartRoutine(Sneeze());
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (home is { } hole)
            QorBattleResume.Instance.Alive()?.SetFloat(key + HomeKey, hole);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        home = QorBattleResume.Instance.Alive()?.GetFloat(key + HomeKey);
    }

    /// <summary>Where nothing could shine, nobody hides.</summary>
    protected bool IsLit()
    {
        if (places.Count == 0 || feelsInDark >= 1)
            return true;
        foreach (var place in places)
        {
            if (place.Alive()?.Shows(Transform.Position) == true)
                return true;
        }
        return false;
    }

    /// <summary>Units don't stand below their wave.</summary>
    void AddCarried(List<QorBattleController2> units)
    {
        foreach (var unit in units)
        {
            if (unit.Alive() is { } lamp)
                places.AddRange(lamp.GetAllBelow<LitPlace>(inactive: true));
        }
    }

    IEnumerator Sneeze()
    {
        yield return Wait.Seconds(sneezesAfter);
        HillLamp? nearest = null;
        foreach (var unit in QorBattleManager.Instance.gimmickUnits)
        {
            if (unit.Alive() is HillLamp { IsOn: true } lamp && (!isSlow || lamp.litIn != QorBattleManager.Instance.battleTurn)
                && (nearest == null || DistanceTo(lamp) < DistanceTo(nearest)))
                nearest = lamp;
        }
        nearest.Alive()?.OnSwitch(false, true, false);

        float DistanceTo(HillLamp lamp) => MathF.Abs(lamp.Transform.Position.Z - Transform.Position.Z);
    }
}
