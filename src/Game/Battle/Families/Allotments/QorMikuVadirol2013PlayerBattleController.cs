namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Rhubarb: Slaps with a leaf, and takes no step for a coin.</summary>
public class QorMikuVadirol2013PlayerBattleController : QorHatsunePlayerBattleController
{
    public override void GoStepSkill()
    {
        if (UnitOf(targetId) is not QorCoinBattleController2)
            base.GoStepSkill();
    }

    /// <summary>The leaf may swing out over the edge.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.TapSkill || oldmode == CharaMode.TapSkill)
            disableOutCheck = nowMode == CharaMode.TapSkill;
    }
}
