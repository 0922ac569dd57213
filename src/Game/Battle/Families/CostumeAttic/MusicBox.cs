using System.Collections;

namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Out of it comes one of several tin figures, and does the work. Which one it was last can be seen on its lid.</summary>
public class MusicBox
{
    /// <summary>Along the stage, from the box.</summary>
    const float FarthestWork = 6;

    /// <summary>The figures, and for each the costume in which its owner has it on the lid.</summary>
    public string[] m_SummonStarSpiritAssetNames = [], keyCostumeNames = [];

    /// <summary>Place from its owner in which a figure begins: ahead when z is above 0.</summary>
    public Vector3 m_SummonStarSpiritOffsetPosition;

    internal void Shut(QorBattleController2 unit) => unit.GetAvatar()?.ResetCostume();

    /// <param name="figure">Index in the lists.</param>
    /// <param name="start">Skill that winds it up.</param>
    /// <param name="end">Skill after the figure's performance.</param>
    internal void Play(QorBattleController2 unit, int figure, string? start, string? end) => unit.Attack.Play(Steps(unit, figure, start, end));

    IEnumerator Steps(QorBattleController2 unit, int figure, string? start, string? end)
    {
        unit.GetAvatar()?.ChangeCostume(keyCostumeNames.ElementAtOrDefault(figure));
        yield return Whole(start);
        if (unit.IsBattle() && Summon(unit, figure) is { } tin)
        {
            // The figure's first skill begins in the next frame.
            do
                yield return null;
            while (tin.Alive()?.IsSkillInterval() == true);
        }
        yield return Whole(end);

        IEnumerator Whole(string? skill) => unit.Attack.WaitTime(unit.goSkill(skill, true, false)?.Get<QorSkill2>()?.intervalTime ?? 0);
    }

    QorBattleController2? Summon(QorBattleController2 unit, int figure)
    {
        // Tapped in flight, she may have passed her foe while she wound the box.
        if (unit is QorPlayerBattleController2 { isTargetPos: true } flying)
            flying.FixedTargetLeftRightTransform(flying.targetPos);
        var (offset, isRight) = (m_SummonStarSpiritOffsetPosition * (unit.GetSkillManager()?.skillScaleSize ?? 1), unit.CheckRightDirection());
        if (!isRight)
            offset.Z = -offset.Z;
        var place = unit.Transform.Position + offset;
        if (unit is QorPlayerBattleController2 member)
            place = member.LevelWithAim(place, FarthestWork, offset.Y);
        if (unit.spawnBullet(m_SummonStarSpiritAssetNames.ElementAtOrDefault(figure), place,
            Maths.Look(isRight ? Vector3.UnitZ : -Vector3.UnitZ), copyAtkPower: true, usePowerUp: true) is not { } summoned)
        {
            return null;
        }
        summoned.SetEnemyTargetData(unit.GetEnemyTargetID());
        summoned.GetAvatar()?.AdjustEdgeSizeNow(true);
        return summoned;
    }
}
