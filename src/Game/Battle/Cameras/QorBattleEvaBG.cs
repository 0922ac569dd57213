namespace Vantoria.Game.Battle.Cameras;

/// <summary>A figure behind the battle, for which the stage's gimmicks fade too. For whoever builds templates; none uses it so far.</summary>
public class QorBattleEvaBG : QorBattleMikuBG
{
    public GimmickFadeMode characterFadeGimmick;

    protected override void setCharacterFade(bool sw, FadeInfo colInfo)
    {
        base.setCharacterFade(sw, colInfo);
        SetGimmickFade(sw, colInfo, characterFadeGimmick);
    }
}
