using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Stronger talismans: each takes several hits before it tears, their colour tells how many, and hits are thrown back.</summary>
public class QorOnmyoujiSystem2 : QorOnmyoujiSystem
{
    const string HitPointKey = "Onmyouji_OfudaHp";

    /// <summary>Hit points of one talisman, by skill level.</summary>
    public int[] ofudaMaxHitPoint = [];

    /// <summary>How strongly an enemy throws hits back, by the stage's rank.</summary>
    public float[] ReflectPowerRate = [];

    /// <summary>Whole, half torn, almost torn.</summary>
    public Color[] ofudaColors = [Color.White, new(1, 0.5f, 0.5f), new(1, 0, 0)];

    /// <summary>Seconds from one colour to the next.</summary>
    public float ofudaHpAnimTime = 0.5f;

    /// <summary>Shown when a hit is thrown back, to the right and to the left.</summary>
    public string reflectDamageSkillName = "", reflectDamageSkillNameLeft = "";

    /// <summary>Hit points of the talisman that takes hits now.</summary>
    internal float ofudaNowHitPoint;

    /// <summary>The colour to which the ring changes or has changed.</summary>
    [Passing]
    int shownColor;

    protected override BuffType Talisman => BuffType.SuperOnmyouji;

    public override void RestartSkillPreView(QorPlayerBattleController2 pbc, int skilllv)
    {
        base.RestartSkillPreView(pbc, skilllv);
        SetSelfReflectBuff(pbc.nowMode, pbc);
    }

    public override void RestoreOfuda(QorBattleController2 bc, int num, int skilllv)
    {
        base.RestoreOfuda(bc, num, skilllv);
        SetSelfReflectBuff(bc.nowMode, bc);
    }

    /// <summary>Ordinary hits do not wear this effect down, so it is done here.</summary>
    public override void RemoveOfuda(QorBattleController2 bc)
    {
        if (bc.GetBuff(Talisman) is { repeatCount: > 0 } buff)
            buff.repeatCount--;
        bc.NotifyChangeBuff();
    }

    /// <summary>Throws hits back, unless the battle is over.</summary>
    public void SetSelfReflectBuff(CharaMode mode, QorBattleController2 bc)
    {
        if (mode is not (CharaMode.Win or CharaMode.Lose))
            bc.BeginToReflect();
    }

    /// <summary>The talisman is whole again when the unit gets ready.</summary>
    public void RestartOfudaHp(QorBattleController2 bc, int skilllv)
    {
        if (bc.nowMode == CharaMode.Enter || bc.nowMode.IsInLine())
        {
            ofudaNowHitPoint = MaxHitPoint(skilllv);
            shownColor = 0;
            Paint(ofudaColors[0]);
        }
        SetSelfReflectBuff(bc.nowMode, bc);
    }

    /// <param name="AddPercent">A hit that takes a share of hit points counts as one point.</param>
    public void ofudaAddDamage(QorAddDamageData addDamage, QorBattleController2 bc, int skilllv, bool AddPercent)
    {
        ofudaNowHitPoint -= AddPercent ? 1 : addDamage.Atk;
        if (ofudaNowHitPoint <= 0 && CountOn(bc) > 0)
            Tear(bc, skilllv);
    }

    /// <summary>Removes one talisman at once, and with the last one the effect.</summary>
    public void RemoveOfudaHP(QorBattleController2 bc, int skilllv)
    {
        if (CountOn(bc) > 0)
            Tear(bc, skilllv);
        // Also removes the effect when a hit has already used up the last talisman.
        if (CountOn(bc) == 0)
            bc.DeleteSkillBuff(Talisman, true);
    }

    /// <summary>Coroutine that the unit starts after a hit: shows the hit points left of the talisman.</summary>
    public IEnumerator ofudaHpAnimation(int animeCount)
    {
        if (shownColor == animeCount)
            yield break;
        shownColor = animeCount;
        // After a crash the ring is still empty.
        if (Paper is not { } paper)
            yield break;
        var (from, to) = (paper.Color, ofudaColors[animeCount]);
        for (var time = 0f; time < ofudaHpAnimTime && shownColor == animeCount; time += Time.Frame)
        {
            Paint(Maths.Lerp(from, to, time / ofudaHpAnimTime));
            yield return null;
        }
        if (shownColor == animeCount)
            Paint(to);
    }

    /// <summary>Writes the talisman's remaining hit points into the snapshot of the battle.</summary>
    internal override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetFloat(key + HitPointKey, ofudaNowHitPoint);
    }

    internal override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive()?.GetFloat(key + HitPointKey) is { } stored and not 0)
            ofudaNowHitPoint = stored;
    }

    /// <summary>It is as worn as the others.</summary>
    protected override void Dress(SceneObject thing)
    {
        if (shownColor > 0)
            PaperOf(thing)?.Color = ofudaColors[shownColor];
    }

    Material? Paper => PaperOf(ofudas.FirstOrDefault());

    int MaxHitPoint(int skilllv) => ofudaMaxHitPoint.ElementAtOrDefault(skilllv - 1);

    void Tear(QorBattleController2 bc, int skilllv)
    {
        RemoveOfuda(bc);
        bc.React(buffBreakSkillName, isMain: false);
        ofudaNowHitPoint = MaxHitPoint(skilllv);
    }

    void Paint(Color color)
    {
        foreach (var ofuda in ofudas)
            PaperOf(ofuda)?.Color = color;
    }

    static Material? PaperOf(SceneObject? ofuda) => ofuda.Alive()?.GetBelow<Renderer>()?.Material.Alive();
}
