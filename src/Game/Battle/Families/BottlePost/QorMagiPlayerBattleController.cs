namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>Somebody who came with the Bottle Post. Whatever he has begun ends when he leaves the stage.</summary>
public partial class QorMagiPlayerBattleController : ArmedPlayerBattleController
{
    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    public override QorNpcBuff? GetSpecialBuffAbility() => HelpsOn(BattleStageType.MagiYorishiro, QorNpcBuff.Types.SuicideAttackMagiToYorishiro);
}
