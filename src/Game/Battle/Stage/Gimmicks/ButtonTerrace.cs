namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A step of the quarry, on which one of the Hush stands. Whoever sledges down from it strikes with its strength.</summary>
public class ButtonTerrace : QorGimmickBattleController2
{
    public string bumpSkillName = "";

    /// <summary>Units fly against a wall there, and skills find nothing.</summary>
    internal override bool TakesBlows => false;

    internal void Bump(Vector3 place) => GetSkillManager()?.StartBlow(bumpSkillName, place, Transform.Rotation,
        new(GetTopOwnerID(), GetID(), GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu(), 0));
}
