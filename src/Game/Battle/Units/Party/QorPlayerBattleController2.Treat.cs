namespace Vantoria.Game.Battle.Units.Party;

// What some carry all the time.
public partial class QorPlayerBattleController2
{
    /// <summary>Sweet stuff of one of the planets, which is on the unit from the beginning on: humbugs from there stay soft under its blows.</summary>
    public BuffType treat;

    /// <summary>Most effects end when somebody falls.</summary>
    void TakeTreat()
    {
        if (treat != BuffType.None && GetBuff(treat) == null)
            SetSkillBuff(treat, QorBuff2.RestTurnTypes.Default, 1, 0, skillLevel, "", "", "", "", "", "", 0, AttributeType.None, NewAttributeType.None);
    }
}
