namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Bleached by the sun or blackened by soot: helps the party where the other side is at home, and fears no dark revenge.</summary>
public abstract partial class QorElementPlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>On which stages, and how.</summary>
    protected abstract (BattleStageType Stage, QorNpcBuff.Types Help) Against { get; }

    public override QorNpcBuff? GetSpecialBuffAbility() => HelpsOn(Against.Stage, Against.Help);

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) => addDamageData.IsDarkRevenge
            ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
}
