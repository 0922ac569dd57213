namespace Vantoria.Game.Battle.Cameras;

/// <summary>The background of a great attack that also lets the stage's gimmicks fade. For whoever builds templates; none uses it so far.</summary>
public class QorBattleUltimateBG2 : QorBattleUltimateBG
{
    public GimmickFadeMode characterFadeGimmick;

    protected override void setCharacterFade(bool sw, FadeInfo colInfo)
    {
        base.setCharacterFade(sw, colInfo);
        SetGimmickFade(sw, colInfo, characterFadeGimmick);
    }
}
