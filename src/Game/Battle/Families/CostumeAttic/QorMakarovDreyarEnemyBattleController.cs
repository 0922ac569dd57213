namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Trunk: In a battle that is taken up again it begins one of its first two tricks anew.</summary>
public class QorMakarovDreyarEnemyBattleController : QorFairyTailEnemyBattleController
{
    const int Tricks = 2;

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (normalSkillIndex is >= 0 and < Tricks)
            GoDirectSkill(GetNormalSkillName(normalSkillIndex));
    }
}
