namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Opal: Blows a bubble for the nearest, one for the next, one on her way past a foe, and a last large one.</summary>
public class QorGunmanGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    readonly ShotsInPassing bubbles = new();

    public override void GoTapSkill(int index) => Attack.Play(bubbles.ShootAll(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(bubbles.ShootAll(index, isTap: false));

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        bubbles.Answers(addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
}
