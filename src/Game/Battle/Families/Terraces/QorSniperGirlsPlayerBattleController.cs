namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Lark: Never loses sight of the one.</summary>
public class QorSniperGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public override void updateEnemySearch()
    {
        if (nowMode is CharaMode.TapSkill or CharaMode.SecondSkill or CharaMode.FrontBackStep)
            SearchingTarget();
        else
            base.updateEnemySearch();
    }
}
