using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Thistle: One of four further blades follows each cut, as luck and the foe will have it. With her own weapon she cuts twice.</summary>
public partial class QorKengouPlayerBattleController : MasterPlayerBattleController
{
    /// <summary>Ends a row in the numbers of the body.</summary>
    public const float DELIMIT_DATA = -99999;

    /// <summary>Towards the eye, while a blade follows.</summary>
    const float Before = 3;

    /// <summary>Seconds from a cut to the blade that follows it, and with her own weapon from there to the next cut.</summary>
    public float delayAtNormalSkill, delayAtTapSKill, delayAtEvoNormalSkill, delayAtEvoTapSKill;

    /// <summary>By skill level.</summary>
    public string[] the3rdSwordSkillNames = new string[5], the4thSwordSkillNames = new string[5], the5thSwordSkillNames = new string[5],
        the6thSwordSkillNames = new string[5];

    /// <summary>By skill level: how much more likely the fourth one is.</summary>
    public float[] deathDamageRate = [1, 1, 1, 2, 2];

    public SafeJump Home = new();

    /// <summary>By kind of foe, in percent. They differ from body to body.</summary>
    [Passing]
    float[][] buffRateTable = [], buffEvoRateTable = [];

    /// <summary>Skills of the weapon that is made for her.</summary>
    public enum ExSkillIndex
    {
        PursuitAtack = 0,
        PoisonSutanAtack = 1,
        DeathAtack = 2,
    }

    protected override bool FacesGiants => true;

    public override void GoTapSkill(int index)
    {
        Attack.End();
        base.GoTapSkill(index);
        Attack.Play(ExtraSkill(index, isTap: true));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Attack.End();
        base.GoNormalSkill(index, isMain);
        Attack.Play(ExtraSkill(index, isTap: false));
    }

    /// <summary>Chooses the next blade, for a random number from 0 to 100 and the blades' chances in percent.</summary>
    /// <param name="fourth">Chance of the fourth blade.</param>
    internal static T Draw<T>(float luck, float fourth, float[] chances, T the3rd, T the4th, T the5th, T the6th) =>
        luck < fourth ? the4th : luck < fourth + chances[1] ? the5th : luck < fourth + chances[1] + chances[2] ? the6th : the3rd;

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetInvalidReflectDamage(false);
    }

    IEnumerator ExtraSkill(int index, bool isTap)
    {
        if (buffRateTable.Length == 0)
            SetBodyData();
        SetInvalidReflectDamage(true);
        Attack.LeavePlane(takeGravity: true, takeCollider: true, Before);
        yield return WaitTime(isTap ? delayAtTapSKill : delayAtNormalSkill);
        Follow();
        if (IsEquippedSpecialWeapon())
        {
            yield return WaitTime(isTap ? delayAtEvoTapSKill : delayAtEvoNormalSkill);
            if (Target() != null)
            {
                goSkill(isTap ? GetTapSKillName(index) : GetNormalSkillName(index), true, false);
                yield return WaitTime(isTap ? delayAtTapSKill : delayAtNormalSkill);
                Follow();
            }
        }
        yield return Home.Leave(this);

        void Follow()
        {
            if (Target() is { } target)
                goSkill(GetExecExtraSkillName(index, target), false, false);
        }
    }

    void SetBodyData()
    {
        if (GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorVadiroPlayerBodyData>().Alive() is { } numbers)
            (buffRateTable, buffEvoRateTable) = (RowsOf(numbers.fdatas), RowsOf(numbers.fdatas2));
    }

    /// <summary>Another one when the first has fallen.</summary>
    QorBattleController2? Target()
    {
        if (UnitOf(targetId)?.IsRunning() != true)
            SearchingTarget();
        return UnitOf(targetId) is { } target && target.IsRunning() ? target : null;
    }

    string GetExecExtraSkillName(int index, QorBattleController2 target)
    {
        var luck = Rand.Range(0f, 100f);
        if (IsEquippedSpecialWeapon())
        {
            return buffEvoRateTable.ElementAtOrDefault(target.stunResistNo) is not { } own ? ""
                : SpecialWeaponData!.GetExpantionSkillName((int)(luck < own[2] ? ExSkillIndex.DeathAtack
                    : luck < own[2] + own[1] ? ExSkillIndex.PoisonSutanAtack : ExSkillIndex.PursuitAtack), index);
        }
        if (buffRateTable.ElementAtOrDefault(target.stunResistNo) is not { } row)
            return "";
        // The weaker the foe, the more likely this is the end.
        var fourth = MathF.Min(GetAtkPower() / target.hpPower * deathDamageRate[Math.Min(index, deathDamageRate.Length - 1)], row[3]);
        return ByLevel(Draw(luck, fourth, row, the3rdSwordSkillNames, the4thSwordSkillNames, the5thSwordSkillNames, the6thSwordSkillNames), index);
    }

    static float[][] RowsOf(float[]? numbers)
    {
        List<float[]> rows = [];
        for (var rest = (numbers ?? []).AsSpan(); rest.Length > 0;)
        {
            var end = rest.IndexOf(DELIMIT_DATA);
            rows.Add([.. end < 0 ? rest : rest[..end]]);
            rest = end < 0 ? [] : rest[(end + 1)..];
        }
        return [.. rows];
    }
}
