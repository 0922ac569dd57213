namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Goes dark with the stage, or not, as its template says.</summary>
public class QorGriamoreGimmickBattleController : QorGimmickBattleController2
{
    public bool m_IsFadeTarget;
    public FadeTargetOption m_FadeTargetOption;

    public override bool isFadeTarget => m_IsFadeTarget;

    public override FadeTargetOption fadeTargetOption => m_FadeTargetOption;
}
