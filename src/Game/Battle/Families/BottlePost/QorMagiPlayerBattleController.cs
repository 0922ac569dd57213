namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>A companion who came with the Bottle Post. His running effects end when he leaves the stage.</summary>
public partial class QorMagiPlayerBattleController : ArmedPlayerBattleController
{
    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    public override QorNpcBuff? GetSpecialBuffAbility() => HelpsOn(BattleStageType.MagiYorishiro, QorNpcBuff.Types.SuicideAttackMagiToYorishiro);
}
