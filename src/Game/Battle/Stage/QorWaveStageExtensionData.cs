/*
 * Holds per-stage settings that QorWaveStage picks up in its CreationStep, which adds this
 * component with its defaults where the stage's object has none. Such a stage therefore has turn 2
 * for both attacks and no additional label.
 */
namespace Vantoria.Game.Battle.Stage;

/// <summary>Turns from which a stage's enemies and gimmicks attack, and a line more on its wave label.</summary>
public class QorWaveStageExtensionData : Component
{
    public int m_StartEnemyAttackBattleTurn = 2;
    public int m_StartGimmickAttackBattleTurn = 2;

    /// <summary>−1: none.</summary>
    public int m_AdditionalWaveLabelTextId = -1;

    public bool m_IsStartLineBreakAdditionalWaveLabelText;
    public Color m_AdditionalWaveLabelTextColor = Color.White;

    public int StartEnemyAttackBattleTurn => m_StartEnemyAttackBattleTurn;

    public int StartGimmickAttackBattleTurn => m_StartGimmickAttackBattleTurn;

    public bool IsStartLineBreakAdditionalWaveLabelText => m_IsStartLineBreakAdditionalWaveLabelText;

    public Color AdditionalWaveLabelTextColor => m_AdditionalWaveLabelTextColor;

    public bool ExistsAdditionalWaveLabelText() => m_AdditionalWaveLabelTextId != -1;

    /// <summary>
    /// Hands the id on unchecked, even −1, so ask ExistsAdditionalWaveLabelText first; without a
    /// data table manager the text is empty.
    /// </summary>
    public string GetAdditionalWaveLabelText() =>
        QorDataTableManager.Instance != null ? QorDataTableManager.Instance.GetText(m_AdditionalWaveLabelTextId) : "";
}
