namespace Vantoria.Game.Battle.Cameras;

/// <summary>A figure behind the battle, for which the stage's gimmicks fade too. Available to template authors; no template uses it yet.</summary>
public class QorBattleEvaBG : QorBattleMikuBG
{
    public GimmickFadeMode characterFadeGimmick;

    protected override void setCharacterFade(bool sw, FadeInfo colInfo)
    {
        base.setCharacterFade(sw, colInfo);
        SetGimmickFade(sw, colInfo, characterFadeGimmick);
    }
}
