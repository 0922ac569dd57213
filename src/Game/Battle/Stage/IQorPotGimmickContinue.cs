namespace Vantoria.Game.Battle.Stage;

/// <summary>A gimmick that holds units: it lets them go while a lost battle is continued, because the party is made anew.</summary>
public interface IQorPotGimmickContinue
{
    void StartContinue();

    void EndContinue();
}
