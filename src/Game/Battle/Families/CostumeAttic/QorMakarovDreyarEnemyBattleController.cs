namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Trunk: If the battle ended amid one of its first two tricks, it begins that one anew when the battle is taken up again.</summary>
public class QorMakarovDreyarEnemyBattleController : QorFairyTailEnemyBattleController
{
    const int Tricks = 2;

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (normalSkillIndex is >= 0 and < Tricks && (CharaMode?)QorBattleResume.Instance.Alive()?.GetInt(key + "mode") == CharaMode.SecondSkill)
            GoDirectSkill(GetNormalSkillName(normalSkillIndex));
    }
}
