namespace Vantoria.Game.Battle.Cameras;

/// <summary>The background of a great attack that also fades the stage's gimmicks. Available to template authors; no template uses it yet.</summary>
public class QorBattleUltimateBG2 : QorBattleUltimateBG
{
    public GimmickFadeMode characterFadeGimmick;

    protected override void setCharacterFade(bool sw, FadeInfo colInfo)
    {
        base.setCharacterFade(sw, colInfo);
        SetGimmickFade(sw, colInfo, characterFadeGimmick);
    }
}
