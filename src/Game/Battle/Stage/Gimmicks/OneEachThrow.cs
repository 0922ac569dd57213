namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Only a unit that flies into it knocks it off, and only one with each throw: which one is the question.</summary>
public abstract class OneEachThrow : QorGimmickBattleController2
{
    /// <summary>The turn in which it was knocked off.</summary>
    int offAt = -1;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        addDamageData.TopAssailantBc.Alive()?.nowMode is CharaMode.Shot or CharaMode.HitSkill && !IsAnotherOff()
            ? base.execDamage(GetMaxHp(), 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, 0)
            : QorDamageData.Refused(NotifyBlockType.None);

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        offAt = QorBattleManager.Instance.battleTurn;
    }

    bool IsAnotherOff()
    {
        var battle = QorBattleManager.Instance;
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit is OneEachThrow other && other.offAt == battle.battleTurn)
                return true;
        }
        return false;
    }
}
