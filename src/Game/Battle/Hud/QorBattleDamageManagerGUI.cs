/*
 * Takes the battle's calls for damage numbers, blocks, criticals and break effects, each placed by
 * a world position. As a QorBattleGUIBase it is drawn only while it is set active and also belongs
 * to the way the screen is held; setActive remembers the wish, and changeDisp applies it again
 * after a turn.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>Numbers that rise from units that are hit.</summary>
public partial class QorBattleDamageManagerGUI : QorBattleGUIBase
{
    public void AddDamage(QorBattleController2? assailant, QorBattleDamageGUI.DamageType dtype, long damage, long attributeDamage, Vector3 worldPos,
        QorCriticalData? criticalData, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth) => throw new NotImplementedException();

    public void AddBlock(Vector3 worldPos) => throw new NotImplementedException();

    public QorBattleBreakBuffGUI? AddBreakBuff(Vector3 worldPos, BuffType buffType) => throw new NotImplementedException();

    public void AddCritical(Vector3 worldPos) => throw new NotImplementedException();

    public QorBattleTotalDamageManagerGUI? battleTotalDamageManager;

    /// <summary>Numbers are made ahead of the battle, for nobody to see.</summary>
    internal bool warmupFlag;

    public void PrePoolTemplates() => throw new NotImplementedException();

    public void DelAllDamage() => throw new NotImplementedException();
}
